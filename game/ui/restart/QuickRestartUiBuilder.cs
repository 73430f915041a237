/*
 * Builds the small plate with a text and a progress bar, and hands holder, bar and label to
 * QuickRestartUiScript, which widens the bar.
 */
namespace Quarnvale;

/// <summary>Fills under the cross while the player holds the restart key.</summary>
public static class QuickRestartUiBuilder
{
    private static readonly Vector2 Size = new(130, 50);

    public static GameObject Build()
    {
        var thing = GameObject.NewRect("Quick Restart");
        var holder = thing.Hang("Holder", new(0.5f), new(0, -90), Size);
        holder.Plate();
        var text = holder.Hang("Text", new(0.5f, 1), new(0, -6), new(Size.X, 24)).Line().Fitting();
        // The groove is 115 wide in a plate of 130, which leaves 7.5 on either side.
        var groove = holder.Hang("Groove", Vector2.Zero, new(7.5f, 7.5f), new(115, 12));
        groove.Add(new Image { Color = Palette.Iron[0], IgnoresPointer = true });
        // Starts with no width. At 1.5 from the edge it can grow to 115 - 3 = 112, the script's
        // FullWidth, so the two must change together.
        var bar = groove.Hang("Bar", Vector2.Zero, new(1.5f), new(0, 9)).Add(new Image { IgnoresPointer = true });
        thing.Add(new QuickRestartUiScript { holder = holder, foregroundImageBar = bar, restartText = text });
        return thing;
    }
}
