namespace Quarnvale;

/// <summary>The one transition of the whole picture: fades in, and may lead to another scene.</summary>
public sealed class TransitionScript : Component
{
    public static TransitionScript? instance;

    /// <summary>-1: leads nowhere.</summary>
    public int targetSceneIndex = -1;

    public bool skipLoadingScreen;

    static TransitionScript() => StaticState.OnReset(() => instance = null);

    public static TransitionScript? To(int sceneIndex, bool skipLoadingScreen = false) => instance;

    public static TransitionScript? In() => instance;

#pragma warning disable CS0465 // No destructor is meant.
    /// <summary>Ends the transition: goes to its scene, or away.</summary>
    public void Finalize()
#pragma warning restore CS0465
    {
    }
}
