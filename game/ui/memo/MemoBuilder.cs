/*
 * Builds the memo's objects and hands them to a MemoScript, which fills, shows and hides them.
 */
namespace Quarnvale;

/// <summary>A note in the lower left corner.</summary>
public static class MemoBuilder
{
    public static GameObject Build()
    {
        var thing = GameObject.NewRect("Memo");
        thing.Rect.Stretch();
        var holder = thing.Hang("Holder", Vector2.Zero, new(14, 64), Vector2.Zero);
        // Has no size yet: MemoScript.Write fits it to the text.
        var plate = holder.Hang("Plate", Vector2.Zero, Vector2.Zero, Vector2.Zero).Plate();
        var text = plate.GameObject.Filling("Text").Line();
        // The fields are set before the script is added, because its Awake already needs the
        // holder.
        thing.Add(new MemoScript { holder = holder, backImage = plate, memoText = text });
        return thing;
    }
}
