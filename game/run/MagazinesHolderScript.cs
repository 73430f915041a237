namespace Quarnvale;

public sealed class MagazinesHolderScript : Component
{
    public static MagazinesHolderScript? instance;

    public GameObject? readableMagazine;

    static MagazinesHolderScript() => StaticState.OnReset(() => instance = null);

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
