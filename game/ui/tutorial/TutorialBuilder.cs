namespace Quarnvale;

/// <summary>Leads the player round the room; has no picture of its own.</summary>
public static class TutorialBuilder
{
    public static GameObject Build()
    {
        var thing = GameObject.NewRect("Tutorial");
        thing.Add(new TutorialScript { holder = thing.Filling("Holder") });
        return thing;
    }
}
