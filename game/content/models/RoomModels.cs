namespace Quarnvale;

/// <summary>The things that stand in the room.</summary>
public static class RoomModels
{
    public static readonly Recipe<GameObject>[] All =
    [
    ];
}
