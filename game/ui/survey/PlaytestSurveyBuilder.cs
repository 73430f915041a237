/*
 * Builds the button's plate and label and hands both to PlaytestSurveyScript, which hides the
 * holder in Awake and rewrites the label when the language changes.
 */
namespace Quarnvale;

/// <summary>A button for testers, in the lower left corner.</summary>
public static class PlaytestSurveyBuilder
{
    public static GameObject Build()
    {
        var thing = GameObject.NewRect("Playtest Survey");
        thing.Rect.Stretch();
        var holder = thing.Hang("Holder", Vector2.Zero, new(14, 14), new(260, 44));
        holder.Plate();
        thing.Add(new PlaytestSurveyScript { holder = holder, buttonText = holder.Filling("Text").Line().Fitting() });
        return thing;
    }
}
