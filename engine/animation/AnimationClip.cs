namespace Quarnvale.Engine;

/// <summary>
/// A movement made by code: <paramref name="Pose"/> is given the animator's object and the time within the clip in seconds.
/// </summary>
public sealed record AnimationClip(string Name, float Length, Action<GameObject, float> Pose, bool Loop = false)
{
    /// <summary>
    /// What is called when the clip passes a time, in the order in which it stands here: each exactly once a run, even when one
    /// frame passes several. Earlier times stand first.
    /// </summary>
    public (float Time, Action<GameObject> Call)[] Events { get; init; } = [];
}
