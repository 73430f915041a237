namespace Quarnvale;

/// <summary>How often the player has reached the good ending.</summary>
public sealed class GiantNumberOnTheWall : Component
{
    public Label? text;

    protected override void Start()
    {
        if (PlatformMaster.IsInitialized())
            text!.Text = $"{Data.GameData.inst!.goodEndingCounter:00}";
    }
}
