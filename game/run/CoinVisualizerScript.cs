namespace Quarnvale;

/// <summary>One coin of a pile. It drops along recorded poses when shown.</summary>
public sealed class CoinVisualizerScript : Component
{
    public static readonly List<CoinVisualizerScript> all = [];

    public Transform? meshHolderTr;
    public bool pausable = true;

    /// <summary>The poses of the drop, from its beginning to rest; as many as <see cref="localEulers"/>.</summary>
    public List<Vector3> localPoints = [];

    public List<Vector3> localEulers = [];

    /// <summary>Drops a second.</summary>
    public float animationSpeed = 2;

    public float animationDelayTimer;
    public bool show;

    /// <summary>0 to 1.</summary>
    public float animationTimer;

    static CoinVisualizerScript() => StaticState.OnReset(all.Clear);

    public static void HideAll(CoinVisualizerScript[] coins) { }

    /// <summary>Shows the coins up to the index, each a little later than the one before, and hides those above.</summary>
    public static void ArrayCheckShow(
        CoinVisualizerScript[] coins, int maxIndex, float delayBetweenCoins, float delayAccelleration, string? audioClipName)
    {
    }

    public bool IsShowing() => show;

    public void Show(string? audioClipName, float soundDelay, float extraPitch) { }

    public void Hide(bool force) { }

    public void Record() { }

    public void DeleteLast() { }

    public void ClearAll() { }

    public void SetToLast() { }

    public void SetToFirst() { }

    protected override void Awake() => all.Add(this);

    protected override void OnDestroy() => all.Remove(this);
}
