/*
 * Moves one coin's model through paired lists of positions and angles. ArrayCheckShow picks the
 * coins of a pile to show and gives each its delay; Update then counts that delay down, advances
 * animationTimer and lets Pose blend between neighbouring poses. Coins enter the shared list in
 * Awake, which also hides them, and leave it in OnDestroy.
 */
namespace Quarnvale;

/// <summary>One coin of a pile. It drops along recorded poses when shown.</summary>
public sealed class CoinVisualizerScript : Component
{
    public static readonly List<CoinVisualizerScript> all = [];

    private const float LeastDelay = 0.01f;
    private const float PitchPerCoin = 0.025f;

    public Transform? meshHolderTr;
    public bool pausable = true;

    /// <summary>The poses of the drop, from its beginning to rest; as many as <see cref="localEulers"/>.</summary>
    public List<Vector3> localPoints = [];

    /// <summary>
    /// Read at the same index as localPoints, so a shorter list would throw.
    /// </summary>
    public List<Vector3> localEulers = [];

    /// <summary>Drops a second.</summary>
    public float animationSpeed = 2;

    public float animationDelayTimer;
    public bool show;

    /// <summary>0 to 1.</summary>
    public float animationTimer;

    static CoinVisualizerScript() => StaticState.OnReset(all.Clear);

    public static void HideAll(CoinVisualizerScript[] coins)
    {
        foreach (var coin in coins)
            coin.Hide(force: false);
    }

    /// <summary>
    /// Shows exactly the coins up to the index. New ones drop one after the other from the highest index down, each a little
    /// sooner and higher in sound than the one before; those that show already stay.
    /// </summary>
    public static void ArrayCheckShow(
        CoinVisualizerScript[] coins, int maxIndex, float delayBetweenCoins, float delayAccelleration, string? audioClipName)
    {
        // With maxIndex 2, a delay of 0.1 and a step of 0.001, coins 2, 1 and 0 wait 0, 0.1 and
        // 0.199 seconds, with 0, 0.025 and 0.05 added to their pitch. A maxIndex of -1 hides the
        // whole pile.
        var (delay, pitch) = (0f, 0f);
        for (var i = coins.Length - 1; i >= 0; i--)
        {
            if (i > maxIndex)
            {
                coins[i].Hide(force: false);
                continue;
            }
            if (coins[i].show)
                continue;
            coins[i].Show(audioClipName, delayBetweenCoins, pitch);
            // Show leaves this timer alone, so the wait has to be set here.
            coins[i].animationDelayTimer = delay;
            pitch += PitchPerCoin;
            delay += delayBetweenCoins;
            // Without the floor, a long pile could bring the gap to zero or below, and later coins
            // would no longer fall after earlier ones.
            delayBetweenCoins = Math.Max(delayBetweenCoins - delayAccelleration, LeastDelay);
        }
    }

    public bool IsShowing() => show;

    public void Show(string? audioClipName, float soundDelay, float extraPitch)
    {
        if (show)
            return;
        (show, animationTimer) = (true, 0);
        meshHolderTr!.GameObject.SetActive(true);
        // A null or empty name drops the coin silently.
        if (!string.IsNullOrEmpty(audioClipName) && !IsTitleShowing())
            Sound.PlayDelayed(audioClipName, soundDelay, 1, Chance.Range(0.9f, 1.1f) + extraPitch);
        SetToFirst();
    }

    public void Hide(bool force)
    {
        // Awake needs force: show is still false then, and the model would otherwise stay visible.
        if (!show && !force)
            return;
        (show, animationTimer, animationDelayTimer) = (false, 0, 0);
        meshHolderTr!.GameObject.SetActive(false);
        SetToFirst();
    }

    /// <summary>Adds the model's present pose to the drop.</summary>
    public void Record()
    {
        localPoints.Add(meshHolderTr!.LocalPosition);
        localEulers.Add(meshHolderTr.LocalEulerAngles);
    }

    public void DeleteLast()
    {
        if (localPoints.Count == 0)
            return;
        // Both lists lose their last entry together, which keeps the pairs matched.
        localPoints.RemoveAt(localPoints.Count - 1);
        localEulers.RemoveAt(localEulers.Count - 1);
    }

    public void ClearAll()
    {
        Log.Message("Clearing all");
        localPoints.Clear();
        localEulers.Clear();
    }

    /// <summary>
    /// An empty list gives index -1 here, which SetTo never reads because it checks the count
    /// first.
    /// </summary>
    public void SetToLast() => SetTo(localPoints.Count - 1);

    public void SetToFirst() => SetTo(0);

    protected override void Awake()
    {
        all.Add(this);
        Hide(force: true);
    }

    protected override void Update()
    {
        if (!show || (pausable && !Tick.IsGameRunning) || !PlatformMaster.IsInitialized())
            return;
        if (animationDelayTimer > 0)
        {
            animationDelayTimer -= Tick.Time;
            return;
        }
        // Speed 2 completes the drop in half a second; the clamp then holds the coin at its last
        // pose.
        animationTimer = Math.Clamp(animationTimer + Tick.Time * animationSpeed, 0, 1);
        Pose();
    }

    protected override void OnDestroy() => all.Remove(this);

    private static bool IsTitleShowing() => GeneralUiScript.instance.Exists() && GeneralUiScript.instance.titleScreenShowing;

    private void SetTo(int pose)
    {
        if (localPoints.Count > 0)
            (meshHolderTr!.LocalPosition, meshHolderTr.LocalEulerAngles) = (localPoints[pose], localEulers[pose]);
    }

    private void Pose()
    {
        if (localPoints.Count == 0)
            return;
        var last = localPoints.Count - 1;
        // Five poses make four stretches: a timer of 0.3 gives 1.2, so the coin is a fifth of the
        // way from pose 1 to pose 2.
        var place = animationTimer * last;
        var from = (int)place;
        // At timer 1, from is already the last pose, and one further would run off the list.
        var to = Math.Min(from + 1, last);
        meshHolderTr!.LocalPosition = Vector3.Lerp(localPoints[from], localPoints[to], place - from);
        meshHolderTr.LocalEulerAngles = Vector3.Lerp(localEulers[from], localEulers[to], place - from);
    }
}
