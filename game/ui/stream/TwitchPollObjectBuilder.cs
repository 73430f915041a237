/*
 * Builds the voting box and hands it to TwitchPollObject as both the holder to hide and the mesh
 * to blink.
 */
namespace Quarnvale;

/// <summary>A plain box on the wall.</summary>
public static class TwitchPollObjectBuilder
{
    public static GameObject Build()
    {
        var thing = new GameObject("Stream Poll Box");
        var box = thing.Part("Poll Box", Surfaces.Worn, static mesh => mesh.Paint(Palette.Holy[2]).Block(0, 0, 0, RoomPlan.PollBox.Size.X, RoomPlan.PollBox.Size.Y, RoomPlan.PollBox.Size.Z));
        // The instance is looked up at the press, so TwitchUiScript needn't exist yet when the box
        // is built.
        box.Selectable(PromptGuideScript.GuideType.twitchVote, static () => TwitchUiScript.instance!.CALLBACK_PoolCharms()).IllGiveYouAMenuLater = true;
        thing.Add(new TwitchPollObject { holder = box, matDefault = Surfaces.Worn, matBright = Surfaces.Glowing });
        return thing;
    }
}
