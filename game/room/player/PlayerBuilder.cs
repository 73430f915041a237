namespace Quarnvale;

/// <summary>Whoever plays: nothing to see, but something that bumps into things.</summary>
public static class PlayerBuilder
{
    /// <summary>Wide enough that what one bumps into can still be seen.</summary>
    public const float Width = 2.4f;

    public static GameObject Build()
    {
        var player = new GameObject("Player") { Tag = PlayerScript.TAG, Layer = Layers.PLAYER };
        player.Transform.Position = RoomPlan.PlayerStart;
        // Floors are flat wherever one walks, so nobody needs to fall onto them.
        player.Add(new Body { Collides = true, IsSmooth = true, FreezeRotation = true, StoppedBy = (1 << Layers.COLLISION) | (1 << Layers.COLLISION_TAGGED) });
        player.Add(new BoxCollider { Center = new(0, RoomPlan.EyeHeight / 2, 0), Size = new(Width, RoomPlan.EyeHeight, Width) });
        player.Add<PlayerScript>();
        return player;
    }
}
