/*
 * Builds the plate and text of the vote for TwitchUiScript; the plate's size here is only a start,
 * since the script fits it to the words each time it shows some.
 */
namespace Quarnvale;

/// <summary>A plate with text at the left edge.</summary>
public static class TwitchUiBuilder
{
    public static GameObject Build()
    {
        var thing = GameObject.NewRect("Stream Poll");
        thing.Rect.Stretch();
        var holder = thing.Filling("Holder");
        var plate = holder.Hang("Plate", new(0, 0.5f), new(14, 60), new(300, 160));
        var text = plate.Filling("Text", 20).Line().Fitting();
        text.Alignment = TextAlignment.Left;
        thing.Add(new TwitchUiScript { holder = holder, back = plate.Plate(), text = text });
        return thing;
    }
}
