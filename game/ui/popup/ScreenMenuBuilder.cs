/*
 * Builds the menu's object tree and hands its parts to a ScreenMenuScript. Each level has one job:
 * Holder is scaled, and switched by opening and closing; Hider is switched while the menu waits
 * for the camera; Shifter carries the box to its place. Plate, lamps and options start with
 * provisional sizes that Arrange replaces on opening.
 */
namespace Quarnvale;

/// <summary>A title and a few options before the room.</summary>
public static class ScreenMenuBuilder
{
    /// <summary>
    /// Lamps and texts share one index in the script, so both arrays need this length.
    /// </summary>
    private const int Options = 8;

    private static readonly Vector2 TopCenter = new(0.5f, 1);
    /// <summary>
    /// The width is read in Awake as optionWidth and limits the options on the slot machine's
    /// screen.
    /// </summary>
    private static readonly Vector2 OptionSize = new(400, 27.5f);

    public static GameObject Build()
    {
        var thing = GameObject.NewRect("Pop-up Menu");
        thing.Rect.Stretch();
        var holder = thing.Filling("Holder");
        var hider = holder.Filling("Hider");
        // Wider than the picture: the menu is scaled on phones.
        var shadow = hider.Filling("Shadow", -20).Shade();
        var shifter = hider.Hang("Shifter", new(0.5f), Vector2.Zero, Vector2.Zero);
        var plate = shifter.Hang("Plate", TopCenter, Vector2.Zero, Vector2.Zero).MenuPlate();
        var title = shifter.Hang("Title", TopCenter, new(0, -16), new(400, 24)).Heading();
        // All of them before the first option: they lie behind the words.
        Image[] lamps = [.. Enumerable.Range(0, Options).Select(number => Lamp(shifter, number))];
        thing.Add(new ScreenMenuScript
        {
            menuHolder = holder,
            holderHider = hider,
            positionShifter = shifter.Rect,
            backShadowImage = shadow,
            backImage = plate,
            titleText = title,
            optionLamps = lamps,
            optionsTextArray = [.. Enumerable.Range(0, Options).Select(number => Option(shifter, number))],
        });
        return thing;
    }

    private static Image Lamp(GameObject shifter, int number)
    {
        var lamp = shifter.Hang($"Lamp {number}", TopCenter, Vector2.Zero, OptionSize).Frame(Textures.AnswerLamp, Textures.AnswerBorder);
        lamp.Color = Palette.Enamel[2];
        return lamp;
    }

    private static Label Option(GameObject shifter, int number)
    {
        var option = shifter.Hang($"Option {number}", TopCenter, Vector2.Zero, OptionSize);
        var text = option.Option();
        text.Anchor = TextAnchor.Middle;
        // Awake finds this on the option, and Show then passes the words to ShowText instead of
        // setting Text.
        option.Add(new LetterPlayer { LettersPerSecond = 90 });
        return text;
    }
}
