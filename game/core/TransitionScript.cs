namespace Quarnvale;

/// <summary>
/// The one transition of the whole picture; it may lead to another scene. Its template holds this component disabled, and
/// switches it on when the picture has faded.
/// </summary>
public sealed class TransitionScript : Singleton<TransitionScript>
{
    private const string Template = "Transition";

    /// <summary>-1: leads nowhere.</summary>
    public int targetSceneIndex = -1;

    public bool skipLoadingScreen;

    /// <summary>A transition that already runs keeps its own target.</summary>
    public static TransitionScript? To(int sceneIndex, bool skipLoadingScreen = false)
    {
        if (instance.Exists())
            return instance;
        if (AssetMaster.GetPrefab(Template)?.Build() is not { } thing || thing.Get<TransitionScript>() is not { } transition)
            return null;
        (transition.targetSceneIndex, transition.skipLoadingScreen) = (sceneIndex, skipLoadingScreen);
        World.Add(thing);
        return transition;
    }

    public static TransitionScript? In() => To(-1);

#pragma warning disable CS0465 // No destructor is meant.
    /// <summary>Ends the transition: goes to its scene, or away.</summary>
    public void Finalize()
#pragma warning restore CS0465
    {
        if (targetSceneIndex < 0)
            GameObject.Destroy();
        else
            Level.GoTo(targetSceneIndex, asyncLoad: !skipLoadingScreen);
    }

    /// <summary>Asks for its scene until that scene takes this one's place.</summary>
    protected override void Update() => Finalize();
}
