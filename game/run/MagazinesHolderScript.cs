namespace Quarnvale;

/// <summary>The rack by the toilet. Its magazine is in the rack or in the player's hands.</summary>
public sealed class MagazinesHolderScript : Component
{
    public static MagazinesHolderScript? instance;

    public GameObject? readableMagazine;

    static MagazinesHolderScript() => StaticState.OnReset(() => instance = null);

    protected override void Awake() => instance = this;

    protected override void Update()
    {
        if (PlatformMaster.IsInitialized() && readableMagazine!.ActiveSelf == MagazineUiScript.IsEnabled())
            readableMagazine.SetActive(!MagazineUiScript.IsEnabled());
    }

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
