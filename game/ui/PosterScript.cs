namespace Quarnvale;

/// <summary>A poster that lists what symbols or patterns are worth now.</summary>
public sealed partial class PosterScript : Component
{
    public PosterKind posterKind;

    public static PosterScript? instance;

    static PosterScript() => StaticState.OnReset(() => instance = null);

    /// <summary>Rewrites the poster that was made last.</summary>
    public static void Initialize() { }
    public void RefreshText() { }

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
