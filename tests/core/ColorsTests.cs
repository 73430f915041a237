/*
 * Checks the lookup of colours by name and the materials that Colors repaints as time passes. The
 * constructor stands one component with materials the tests keep hold of; Step then moves the
 * clock by a number of frames of a given length, and the tests read the colours.
 */
namespace Quarnvale.Tests;

public sealed class ColorsTests : GameClockTest
{
    private readonly Material pausable = new("pausable"), unpausable = new("unpausable"), golden = new("golden");

    public ColorsTests() => Stand(new Colors
    {
        colors = [Color.Red, new(0, 0.5f, 1, 0)],
        colorNames = ["Rust", "sky"],
        rainbowMaterial_Pausable = pausable,
        rainbowMaterial_Unpausable = unpausable,
        goldenSymbolMaterial_Unpausable = golden,
    });

    /// <summary>
    /// A half becomes 80 in hex. An unknown name gives white with its own hash sign, yet the tag
    /// must still have just one.
    /// </summary>
    [Theory]
    [InlineData("RUST", "FF0000FF", "<color=#FF0000FF>")]
    [InlineData("Sky", "0080FF00", "<color=#0080FF00>")]
    [InlineData("none", "#ffffffff", "<color=#ffffffff>")]
    public void Names_are_found_in_any_case(string name, string html, string tag) =>
        Assert.Equal((html, tag), (Colors.GetColorHTML(name), Colors.GetColorRichTextString(name)));

    [Fact]
    public void One_rainbow_stops_with_the_game_and_the_other_slows_down_for_the_players_eyes()
    {
        // Half a second leads from red to cyan, half the circle. The next half second moves the
        // unpausable rainbow by only 0.125, a quarter of its speed, and the paused one not at all.
        Step(2, 0.25);
        Assert.Equal(Color.Cyan.Packed, pausable.Color.Packed);
        Tick.Paused = true;
        Data.SettingsData.inst.flashingLightsReducedEnabled = true;
        Step(2, 0.25);
        Assert.Equal(Color.Cyan.Packed, Colors.GetRainbowColor_Pausable().Packed);
        Assert.Equal(Color.FromHue(0.625f).Packed, unpausable.Color.Packed);
    }

    [Fact]
    public void Gold_still_flickers_after_a_day()
    {
        // 100,000 seconds, more than a day. Small steps must still change the colour although the
        // time has grown large.
        Step(400_000, 0.25);
        Step(1, 0.0625);
        Assert.Equal(new Color(1, 0.5f, 0), golden.Color);
        Step(1, 0.125);
        Assert.NotEqual(new Color(1, 0.5f, 0), golden.Color);
    }
}
