namespace Quarnvale;

/// <summary>Painted on by whoever counts.</summary>
public sealed class GiantNumberOnTheWall : Component
{
    public Label? text;

    protected override void Start()
    {
        if (PlatformMaster.IsInitialized())
            text!.Text = $"{Data.GameData.inst!.goodEndingCounter:00}";
    }
}
