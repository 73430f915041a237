/*
 * Assembles the console's objects in code: a canvas, a holder over its upper half with the typed
 * line and the clipped output, and the frame rate. The labels are then handed to the ConsolePrompt
 * component, which fills them and switches the holder on and off.
 */
namespace Quarnvale;

/// <summary>Dark glass over the upper half of the window, plain on purpose: nobody takes it for a part of the room.</summary>
public static class ConsolePromptBuilder
{
    /// <summary>Only the pointer lies over it.</summary>
    private const int OverTheGame = 900;

    private const float FontSize = 12;
    private const float Margin = 8;
    private const float BesideCoins = 112;

    private static readonly Color Glass = new(0.01f, 0.02f, 0.03f, 0.88f);
    private static readonly Color Letters = new(0.78f, 0.82f, 0.84f);

    public static GameObject Build()
    {
        var console = GameObject.NewRect("Console");
        console.Add(new Canvas { Where = Canvas.Standing.Window, Order = OverTheGame });

        var holder = console.Filling("Holder");
        holder.Rect.AnchorMin = new(0, 0.5f);
        holder.Add(new Image { Color = Glass, IgnoresPointer = true });

        var input = Text(holder.Filling("Input Text", Margin));
        var output = holder.Filling("Output");
        // Shifted up and shortened to leave the bottom free for the typed line.
        output.Rect.AnchoredPosition = new(0, FontSize / 2);
        output.Rect.SizeDelta = new(-2 * Margin, -3 * FontSize - Margin);
        // The text stands on its bottom edge and may hold more lines than fit, so the oldest must
        // be cut off at the top.
        output.Add<ClipRect>();

        // A child of the console, not of the holder, so it can stay visible while the console is
        // closed.
        var rate = Text(console.Hang("Fps Text", new(0, 1), new(BesideCoins, -Margin / 2), new(100, FontSize)));
        rate.Anchor = TextAnchor.Top;
        rate.Wraps = false;

        console.Add(new ConsolePrompt
        {
            consoleHolder = holder,
            inputText = input,
            outputText = Text(output.Filling("Output Text")),
            fpsText = rate,
        });
        return console;
    }

    private static Label Text(GameObject thing) => thing.Add(new Label
    {
        Font = Fonts.TextEven,
        FontSize = FontSize,
        Anchor = TextAnchor.Bottom,
        Color = Letters,
        IgnoresPointer = true,
    });
}
