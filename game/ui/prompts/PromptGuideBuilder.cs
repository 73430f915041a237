/*
 * Builds the prompt line, as wide as its parent and standing on the lower edge, and gives the
 * parts to a PromptGuideScript.
 */
namespace Quarnvale;

/// <summary>The line at the bottom of the screen.</summary>
public static class PromptGuideBuilder
{
    private const float Bottom = 0;

    public static GameObject Build()
    {
        var thing = GameObject.NewRect("Prompt Line");
        (thing.Rect.AnchorMin, thing.Rect.AnchorMax, thing.Rect.Pivot) = (Vector2.Zero, new(1, 0), new(0.5f, 0));
        (thing.Rect.AnchoredPosition, thing.Rect.SizeDelta) = (new(0, Bottom), Vector2.Zero);

        // Plate and text share this parent so that the script can fade both through one
        // OpacityGroup.
        var holder = thing.Hang("Holder", Vector2.Zero, Vector2.Zero, Vector2.Zero);
        holder.Rect.Pivot = new(0.5f, 0);
        var plate = holder.Hang("Plate", new(0.5f), Vector2.Zero, Vector2.Zero).Plate();
        var text = holder.Filling("Text").Line();
        thing.Add(new PromptGuideScript { holder = holder, text = text, textBackImage = plate });
        return thing;
    }
}
