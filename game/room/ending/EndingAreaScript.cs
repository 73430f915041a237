namespace Quarnvale;

/// <summary>What lies behind the exit door.</summary>
public sealed class EndingAreaScript : Singleton<EndingAreaScript>
{
    public Transform? spawnPoint;
    public Transform? liftTr;
    public GameObject? slotObj;
    public Collider[] slotColliders = [];

    /// <summary>Stands in place of the slot machine after the good ending.</summary>
    public GameObject? planciaObj;

    public Collider[] planciaColliders = [];

    public static void DetermineControlPanel() { }
}
