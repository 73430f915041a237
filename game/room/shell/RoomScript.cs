namespace Quarnvale;

/// <summary>Chooses between the decorations that change from run to run.</summary>
public sealed class RoomScript : Component
{
    public GameObject[] movableDecroationsHolders = [];
}
