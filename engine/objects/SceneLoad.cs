namespace Quarnvale.Engine;

/// <summary>A scene being loaded in the background.</summary>
public sealed class SceneLoad
{
    /// <summary>Where progress waits for <see cref="AllowActivation"/>.</summary>
    public const float ReadyProgress = 0.9f;

    internal SceneLoad(Scene scene, Task preparing) => (Scene, Preparing) = (scene, preparing);

    /// <summary>Set it to let the finished scene replace the present one, before the next frame.</summary>
    public bool AllowActivation { get; set; }

    public bool IsDone { get; internal set; }

    public float Progress => IsDone ? 1 : IsReady ? ReadyProgress : 0.45f;

    internal Scene Scene { get; }

    internal Task Preparing { get; }

    internal bool IsReady => Preparing.IsCompleted;
}
