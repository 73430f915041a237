using System.Globalization;

namespace Quarnvale;

/// <remarks>Small helpers on types of the engine and the language: how numbers are shown and narrowed.</remarks>
public static partial class ClassExtensions
{
    public const long E_NOTATION_THRESHOLD = 999_999_999_999;
    public const double E_NOTATION_THRESHOLD_AS_DOUBLE = E_NOTATION_THRESHOLD;

    /// <summary>Above it the library's own formats, which work out every digit, take too long for a frame.</summary>
    private const int SlowToPrintBits = 4096;

    /// <summary>In full with separators, or from a million millions on as a power of ten.</summary>
    public static string ToStringSmart(this BigInteger number)
    {
        if (number.GetBitLength() > SlowToPrintBits)
            return PowerOfTen(number);
        return number.ToString(number > E_NOTATION_THRESHOLD || number < -E_NOTATION_THRESHOLD ? "E4" : "n0");
    }

    public static string ToStringSmart(this double number, string defaultFormat, IFormatProvider formatProvider) =>
        number.ToString(Math.Abs(number) > E_NOTATION_THRESHOLD_AS_DOUBLE ? "E4" : defaultFormat, formatProvider);

    /// <summary>For narrow places: in full up to <paramref name="most"/>, then as a short power of ten.</summary>
    public static string ToStringShort(this BigInteger number, long most = 999_999_999) =>
        BigInteger.Abs(number) > most ? PowerOfTen(number, decimals: 2, "0").Replace("E+", "E", StringComparison.Ordinal) : number.ToStringSmart();

    public static int CastToInt(this BigInteger number) => (int)BigInteger.Clamp(number, int.MinValue, int.MaxValue);

    public static long CastToLong(this BigInteger number) => (long)BigInteger.Clamp(number, long.MinValue, long.MaxValue);

    public static int CastToInt(this long number) => (int)Math.Clamp(number, int.MinValue, int.MaxValue);

    /// <summary>As "E4" writes it, but from the logarithm.</summary>
    private static string PowerOfTen(BigInteger number, int decimals = 4, string exponentFormat = "000")
    {
        var logarithm = BigInteger.Log10(BigInteger.Abs(number));
        var exponent = Math.Floor(logarithm);
        var digits = Math.Round(Math.Pow(10, logarithm - exponent), decimals, MidpointRounding.AwayFromZero);
        if (digits >= 10)
        {
            digits /= 10;
            exponent++;
        }
        var format = NumberFormatInfo.CurrentInfo;
        return $"{(number.Sign < 0 ? format.NegativeSign : "")}{digits.ToString($"F{decimals}", format)}E{format.PositiveSign}{exponent.ToString(exponentFormat, format)}";
    }
}
