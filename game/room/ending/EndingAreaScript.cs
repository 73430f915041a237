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

    /// <summary>What the player can use here; each asks for the credits.</summary>
    public DiegeticMenuElement[] wayOut = [];

    /// <summary>As the run stands now, so before it is thrown away.</summary>
    public static void DetermineControlPanel()
    {
        if (!instance.Exists())
            return;
        var isGood = GameplayData.IsInGoodEndingCondition(considerKeyState: false);
        instance.slotObj!.SetActive(!isGood);
        instance.planciaObj!.SetActive(isGood);
        foreach (var collider in instance.slotColliders)
            collider.Enabled = !isGood;
        foreach (var collider in instance.planciaColliders)
            collider.Enabled = isGood;
    }

    protected override void Update()
    {
        var time = Tick.PassedTime;
        liftTr!.LocalPosition = new(0.1f * Util.AngleSin(45 * time), 0, 0.1f * Util.AngleSin(75 * time));
    }
}
