/*
 * Builds the HUD's object tree in code and hands its parts to a GeneralUiScript. Build makes the
 * root and a holder that fills it, lets Counter and Title make their subtrees, and at the end adds
 * the script with references to what it will move, fade or write to. Only starting values are set
 * here; the script's updates and coroutines change them afterwards.
 */
namespace Quarnvale;

/// <summary>The counters in the upper corners, the title, and the black that hides the room until somebody wakes up in it.</summary>
public static class GeneralUiBuilder
{
    private static readonly Vector2 TopLeft = new(0, 1);
    private static readonly Vector2 CounterSize = new(270, 60);

    public static GameObject Build()
    {
        var thing = GameObject.NewRect("HUD");
        thing.Rect.Stretch();
        var holder = thing.Filling("Holder");
        var coins = Counter(holder, "Coins", TopLeft);
        var tickets = Counter(holder, "Tickets", Vector2.One);
        var (title, prompt) = Title(holder);
        // Made after the counters and the title, which the black has to cover, and before the
        // backdrop, which has to lie over the black.
        var fade = holder.Filling("FadeImage", -2).Add(new Image { IgnoresPointer = true });
        var backdrop = holder.Filling("Backdrop");
        backdrop.Transform.Hang(Backdrop.Build());
        var version = holder.Hang("Version", Vector2.Zero, new(12, 8), new(600, 24)).Line();
        version.Alignment = TextAlignment.Left;

        // The initializer fills the fields before Add receives the script, whose Awake already
        // reads titleScreenHolder and fadeImage.
        thing.Add(new GeneralUiScript
        {
            holder = holder,
            fadeImage = fade,
            runMenuBackdrop = backdrop.Add<OpacityGroup>(),
            titleScreenHolder = title,
            textTitleStart = prompt,
            coinsHolder = coins.Holder,
            coinsTextBackImage = coins.Plate,
            textCoin = coins.Text,
            ticketsHolder = tickets.Holder,
            ticketsTextBackImage = tickets.Plate,
            textTickets = tickets.Text,
            textGameVersion = version,
        });
        return thing;
    }

    /// <summary>
    /// The corner places the holder, plate and text alike and also picks the alignment: X is 0 for
    /// the coins, so they read from the left, and 1 for the tickets, so they end at the right.
    /// </summary>
    private static (RectTransform Holder, Image Plate, Label Text) Counter(GameObject parent, string name, Vector2 corner)
    {
        // Begins above the picture.
        var holder = parent.Hang(name, corner, new(0, 100), CounterSize);
        // Starts without a size, because Lay eases the plate towards the size of the text in each
        // update.
        var plate = holder.Hang("Plate", corner, Vector2.Zero, Vector2.Zero).Plate();
        var text = holder.Hang("Text", corner, Vector2.Zero, CounterSize).Line();
        (text.Alignment, text.Anchor) = (corner.X > 0 ? TextAlignment.Right : TextAlignment.Left, TextAnchor.Top);
        // The plate is as high as the text with this margin, so that the letters stand in its middle.
        text.Margin = new(0, 0, 0, 6);
        // Lay turns AutoSize on for text that is too wide; with this limit the letters can shrink
        // but not grow.
        text.MaxFontSize = text.FontSize;
        return (holder.Rect, plate, text);
    }

    private static (GameObject Holder, Label Prompt) Title(GameObject parent)
    {
        var title = parent.Filling("Title");
        // The script bobs the whole title by up to 5 each way, shade included; the margin of 10 is
        // larger than that travel.
        title.Filling("Shade", -10).Picture(Textures.TitleShade);
        var size = InterfaceParts.SizeOf(Textures.Title);
        title.Hang("Name", new(0.5f, 1), new(0, -64), size).Picture(Textures.Title);
        var prompt = title.Hang("Prompt", new(0.5f, 0), new(0, 48), new(600, 48)).Line(36);
        prompt.GameObject.Add(new GraphicOutline { Width = InterfaceParts.PixelSize });
        return (title, prompt);
    }
}
