namespace Quarnvale;

/// <summary>Chooses between the decorations that change from one room to the next.</summary>
public sealed class RoomScript : Component
{
    public GameObject[] movableDecroationsHolders = [];

    protected override void Start()
    {
        if (!PlatformMaster.IsInitialized())
            return;
        for (var i = 0; i < movableDecroationsHolders.Length; i++)
            movableDecroationsHolders[i].SetActive(i == Data.GameData.inst!.goodEndingCounter % movableDecroationsHolders.Length);
    }
}
