/*
 * Checks the small helpers for numbers, fonts, versions, bits, directions and transforms, mostly
 * by tables of input and expected output. The two tests about written numbers change the culture
 * of the current thread and put it back in a finally block, because what they check depends on it.
 * The others need no set-up beyond the values they make.
 */
using System.Globalization;

namespace Quarnvale.Tests;

public sealed class UtilityTests
{
    /// <summary>
    /// From a million millions on, whatever the sign, the number is written with four decimals and
    /// an exponent: 1234450000000 is 1.23445 and rounds up to 1.2345. Separators and the decimal
    /// sign come from the current culture, such as the no-break spaces of French and Russian.
    /// </summary>
    [Theory]
    [InlineData("", "0", "0")]
    [InlineData("", "1234567", "1,234,567")]
    [InlineData("", "-999999999999", "-999,999,999,999")]
    [InlineData("", "1000000000000", "1.0000E+012")]
    [InlineData("", "-1000000000000", "-1.0000E+012")]
    [InlineData("", "1234450000000", "1.2345E+012")]
    [InlineData("fr-FR", "1234567", "1\u202F234\u202F567")]
    [InlineData("ru-RU", "1234567", "1\u00A0234\u00A0567")]
    [InlineData("de-DE", "1234450000000", "1,2345E+012")]
    public void Coins_are_shown_in_full_up_to_a_million_millions_as_the_system_writes_numbers(string language, string number, string shown)
    {
        var culture = CultureInfo.CurrentCulture;
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo(language);
        try
        {
            Assert.Equal(shown, BigInteger.Parse(number).ToStringSmart());
        }
        finally
        {
            CultureInfo.CurrentCulture = culture;
        }
    }

    [Theory]
    [InlineData("fa-IR")]
    [InlineData("ar-EG")]
    [InlineData("he-IL")]
    [InlineData("sv-SE")]
    public void Amounts_have_no_sign_that_the_fonts_lack(string language)
    {
        var culture = CultureInfo.CurrentCulture;
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo(language);
        try
        {
            // The game starts after the culture is set, so it runs under that language. The
            // finally block also clears the default for new threads, so that later tests don't
            // inherit one.
            using var game = HeadlessGame.Start(new() { Scene = Level.SceneIndex.Loading });
            Assert.All(new BigInteger(-1234567).ToStringSmart() + $"{-2.5f}", static sign => Assert.True(Fonts.Text.Has(sign), $"U+{(int)sign:X4}"));
        }
        finally
        {
            (CultureInfo.CurrentCulture, CultureInfo.DefaultThreadCurrentCulture) = (culture, null);
        }
    }

    /// <summary>
    /// Missing parts count as 0, so 5 is 5.0.0. In 1.2-beta.3 the middle part can't be read and
    /// becomes 0, which leaves 1.0.3 although the reading fails. A hyphen after the plus belongs to
    /// the build text.
    /// </summary>
    [Theory]
    [InlineData("1.4.0", true, "1.4.0", true)]
    [InlineData("1.3.99", true, "1.3.99", false)]
    [InlineData("1.2.3-rc+b7", true, "1.2.3-rc+b7", false)]
    [InlineData("1.5.3+b7-x", true, "1.5.3+b7-x", true)]
    [InlineData("5", true, "5.0.0", true)]
    [InlineData("1.2-beta.3", false, "1.0.3", false)]
    [InlineData("", false, "0.0.0", false)]
    public void Versions_are_read_and_compared(string text, bool isValid, string read, bool isAtLeast140)
    {
        Assert.Equal(isValid, SemanticVersion.TryParse(text, out var version));
        Assert.Equal((read, isAtLeast140), (version.ToString(), version >= new SemanticVersion(1, 4, 0)));
    }

    /// <summary>
    /// Raising a part sets the parts below it to 0 before their own change is added: 1.2.3 with 1,
    /// 2, 3 gives 2.2.3. A part stops at 0, as 3 - 9 shows.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 0, "1.3.0")]
    [InlineData(1, 2, 3, "2.2.3")]
    [InlineData(0, 0, -9, "1.2.0")]
    public void Versions_are_bumped(int major, int minor, int patch, string bumped)
    {
        var version = new SemanticVersion(1, 2, 3);
        version.ChangeVersionNumbers((major, minor, patch));
        Assert.Equal(bumped, version.ToString());
    }

    [Fact]
    public void Bits_count_modulo_32_and_arrays_become_bytes()
    {
        var number = 0;
        // Place 33 is place 1, whose value is 2. Below, rotating by 32 changes nothing for the
        // same reason.
        Assert.Equal(2, Bit.Set(ref number, 33, true));
        Assert.Equal(3u, Bit.ShiftRotateLeft(0x80000001, 1));
        Assert.Equal(7u, Bit.ShiftRotateRight(7, 32));
        // Four bytes make one int, the lowest first, so 0, 1, 0, 0 is 256.
        Assert.Equal([1, 256], Bit.BufferToArray<int>([1, 0, 0, 0, 0, 1, 0, 0], 4));
        Assert.Equal(12, Bit.BufferFromArray([1, 2, 3], 4).Length);
    }

    [Theory]
    [InlineData(0, 1, 0, 0, 1)]   // forward
    [InlineData(1, 0, 0, 1, 0)]   // right
    [InlineData(0, 1, 90, 1, 0)]  // forward, facing right
    [InlineData(1, 1, 0, 1, 1)]   // both keys
    [InlineData(0, 0, 30, 0, 0)]
    public void Walking_follows_where_one_faces(float x, float y, float facing, float toX, float toZ)
    {
        // With facing 0, x goes to X and y to Z; facing 90 turns forward to X. Both keys together
        // give a longer vector of (1, 1), not one of length 1.
        var way = Util.AxisToFpsVec3(new(x, y), facing);
        Assert.True(Vector3.Distance(new(toX, 0, toZ), way) < 1e-4f, $"{way}");
    }

    [Fact]
    public void Directions_and_speeds()
    {
        Assert.Equal(-90, Util.AxisToAngle2D(0, -1));
        var body = new Body2D { Velocity = new(0, 2) };
        // A velocity of (0, 2) points to 90 degrees, so 30 more make 120. The turn keeps the
        // length of 2, which is why adding 1 then gives 3.
        Assert.Equal(120, body.AddDirection(30), 3);
        Assert.Equal(3, body.AddSpeed(1), 3);
        // A body at rest has no direction to be sped up in, so it stays at 0.
        Assert.Equal(0, new Body().AddSpeed(5));
        Assert.Equal(int.MinValue, (-BigInteger.Pow(2, 40)).CastToInt());
        var thing = new GameObject("thing").Transform;
        thing.Position = new(1, 2, 3);
        // The tuple is filled from left to right, so SetX has moved the thing before Position is
        // read.
        Assert.Equal((5, new Vector3(5, 2, 3)), (thing.SetX(5), thing.Position));
    }
}
