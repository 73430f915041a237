namespace Quarnvale;

/// <summary>What lies behind the exit door.</summary>
public sealed class EndingAreaScript : Component
{
    public static EndingAreaScript? instance;

    public Transform? spawnPoint;
    public Transform? liftTr;
    public GameObject? slotObj;
    public Collider[] slotColliders = [];

    /// <summary>Stands in place of the slot machine after the good ending.</summary>
    public GameObject? planciaObj;

    public Collider[] planciaColliders = [];

    static EndingAreaScript() => StaticState.OnReset(() => instance = null);

    public static void DetermineControlPanel() { }

    protected override void Awake() => instance = this;
}
