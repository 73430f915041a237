namespace Quarnvale.Engine;

/// <summary>
/// A movement made by code: <paramref name="Pose"/> is given the animator's object and the time within the clip in seconds.
/// </summary>
public sealed record AnimationClip(string Name, float Length, Action<GameObject, float> Pose, bool Loop = false)
{
    /// <summary>What is called when the clip passes a time: each exactly once a run, in order, even when one frame passes several.</summary>
    public (float Time, Action<GameObject> Call)[] Events { get; init; } = [];
}
