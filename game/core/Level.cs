/*
 * Changes the current scene by its number, at once or through a routine. GoTo is where the other
 * moves arrive; for a background load it starts LoadSceneAsync, which shows the loading scene,
 * loads the target, waits for the loading screen and then lets the target begin. The load is kept
 * in loadingOperationReference, from which GetLoadingStatus takes its progress and through which
 * StartLoadedScene allows the activation. While that routine runs, GoTo turns down further
 * background loads.
 */
namespace Quarnvale;

/// <summary>Changes scenes: at once, or through the loading scene while the target is made in the background.</summary>
public static class Level
{
    private static int loadingSceneIndex;
    private static int _prevScene;
    private static float loadingStartDelay;
    private static float loadingEndDelay;
    private static bool autoTransitToLoadedScene = true;
    private static SceneLoad? loadingOperationReference;
    private static Routine? levelLoadingRoutine;

    /// <summary>
    /// The reset covers the events as well, so listeners from before it are no longer called.
    /// </summary>
    static Level() => StaticState.OnReset(() =>
    {
        (loadingSceneIndex, _prevScene, loadingStartDelay, loadingEndDelay, autoTransitToLoadedScene) = (0, 0, 0, 0, true);
        (loadingOperationReference, levelLoadingRoutine) = (null, null);
        (onSceneAwake, onSceneStart, onSceneEnd, onLoadingSceneStart, onLoadingSceneEnd) = (null, null, null, null, null);
    });

    public delegate void Ev();

    public enum SceneIndex
    {
        Loading = 0,
        Intro = 1,
        Game = 2,
    }

    // Raised by SceneMaster, the hub that every scene holds.
    public static Ev? onSceneAwake, onSceneStart, onSceneEnd, onLoadingSceneStart, onLoadingSceneEnd;

    /// <summary>
    /// Where no scene is current the loading scene's index stands in, so GoToNext then leads from 0
    /// to 1, the intro.
    /// </summary>
    public static int CurrentScene => Scenes.Current?.Index ?? loadingSceneIndex;

    public static SceneIndex CurrentSceneIndex => (SceneIndex)CurrentScene;

    /// <summary>The scene that was active when the last change was asked for.</summary>
    public static int PreviousScene => _prevScene;

    public static SceneIndex PreviousSceneIndex => (SceneIndex)_prevScene;

    /// <summary>0 to 1; 0 before the first load in the background.</summary>
    public static float GetLoadingStatus => loadingOperationReference?.Progress ?? 0;

    public static void GoTo(int sceneIndexToLoad, bool asyncLoad = true)
    {
        // Has to be read before the loading scene replaces the present one, or it would name the
        // loading scene.
        _prevScene = CurrentScene;
        if (!asyncLoad)
        {
            Scenes.Load(sceneIndexToLoad);
            return;
        }
        // The refused request is dropped, not queued; the caller has to ask again once the routine
        // has ended.
        if (levelLoadingRoutine is { IsRunning: true })
        {
            Log.Warning("Cannot start the loading of a scene as it looks like an other one is in act!");
            return;
        }
        // Runs on Master because that lives on through the scene changes which the routine itself
        // makes.
        levelLoadingRoutine = Master.instance!.StartRoutine(LoadSceneAsync(sceneIndexToLoad));
    }

    public static void GoTo(SceneIndex sceneIndexToLoad, bool asyncLoad = true) => GoTo((int)sceneIndexToLoad, asyncLoad);

    public static void GoToNext(bool asyncLoad = true) => GoTo(CurrentScene + 1, asyncLoad);

    public static void GoPrevious(bool asyncLoad = true) => GoTo(CurrentScene - 1, asyncLoad);

    public static void Restart(bool asyncLoad = true) => GoTo(CurrentScene, asyncLoad);

    public static void StartLoadedScene()
    {
        if (loadingOperationReference is not { } load)
        {
            Log.Warning("LEVEL SYS: cannot start loadied scene. There is no loading in action!");
            return;
        }
        // A call that comes too early is not remembered and has to be made again when the load is
        // ready.
        if (load.Progress < SceneLoad.ReadyProgress)
        {
            Log.Warning("LEVEL SYS: cannot start loaded scene yet... it's still loading!");
            return;
        }
        load.AllowActivation = true;
    }

    public static IEnumerator<Wait> LoadSceneAsync(int sceneIndexToLoad)
    {
        Scenes.Load(loadingSceneIndex);
        // The scene stands from the next frame on; its hub shows the cursor, so it is hidden after that.
        yield return Wait.NextFrame;
        VirtualCursors.CursorDesiredVisibilitySet(0, false);
        yield return Wait.Seconds(loadingStartDelay);

        // The field serves the progress display and StartLoadedScene; the local keeps the waits
        // below on this load even if a reset clears the field.
        var load = loadingOperationReference = Scenes.LoadInBackground(sceneIndexToLoad);
        while (load.Progress < SceneLoad.ReadyProgress)
            yield return Wait.NextFrame;
        // The waits come one after the other: the call to action is first asked when the
        // notifications no longer hold the loading, and the end delay begins after both.
        while (LoadingScreenNotifications.LoadingShouldWait())
            yield return Wait.NextFrame;
        while (LoadingScreenCallToAction.LoadingShouldWait())
            yield return Wait.NextFrame;
        yield return Wait.Seconds(loadingEndDelay);

        if (autoTransitToLoadedScene)
            StartLoadedScene();
        // Keeps the routine running until the target has taken over, so that GoTo refuses a second
        // background load until then.
        while (!load.IsDone)
            yield return Wait.NextFrame;
    }
}
