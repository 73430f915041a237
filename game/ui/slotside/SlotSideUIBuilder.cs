/*
 * Builds the two prompts at the left and right edges, halfway up, and hands their parts to
 * SlotSideUIScript, which slides and fills them.
 */
namespace Quarnvale;

/// <summary>The keys that turn the view to what lies beside the slot machine.</summary>
public static class SlotSideUIBuilder
{
    private static readonly Vector2 Size = new(64, 44);

    public static GameObject Build()
    {
        var thing = GameObject.NewRect("Slot Side Prompts");
        thing.Rect.Stretch();
        // The margins have opposite signs so that both prompts stand inwards from their edge.
        var left = Side(thing, "Left", new(0, 0.5f), 16);
        var right = Side(thing, "Right", new(1, 0.5f), -16);
        thing.Add(new SlotSideUIScript
        {
            leftPromptHolder = left.Holder,
            leftPromptBackImage = left.Plate,
            leftPromptText = left.Text,
            rightPromptHolder = right.Holder,
            rightPromptBackImage = right.Plate,
            rightPromptText = right.Text,
        });
        return thing;
    }

    private static (RectTransform Holder, Image Plate, Label Text) Side(GameObject thing, string name, Vector2 point, float margin)
    {
        var holder = thing.Hang(name, point, new(margin, 0), Size);
        var plate = holder.Hang("Plate", new(0.5f), Vector2.Zero, Size).Plate();
        // The script slides the holder with all that is in it, but shakes only the plate, so the
        // text beside it stays readable.
        return (holder.Rect, plate, holder.Filling("Text").Line());
    }
}
