namespace Quarnvale;

/// <summary>Boxes that listen for the player: how the floor sounds there, and how the room answers.</summary>
public static class SoundZonesBuilder
{
    public const float EchoOfRoom = 0.16f;
    private const float EchoOfToilet = 0.34f;
    private const float EchoOfShaft = 0.28f;

    /// <summary>
    /// From corner to corner, x and z. The last one entered counts, so between two that differ there is more room than a player
    /// fills.
    /// </summary>
    private static readonly (Vector2 From, Vector2 To, float Echo)[] Echoes =
    [
        (new(-8, 3.4f),   new(8, 8),       EchoOfRoom),
        (new(-8, -2.5f),  new(-3.4f, 8),   EchoOfRoom),
        (new(-2.5f, -8),  new(8, -3.4f),   EchoOfRoom),
        (new(3.4f, -8),   new(8, 8),       EchoOfRoom),
        (new(-8, -8),     new(-5, -5),     EchoOfToilet),
        (new(-0.9f, -0.9f), new(0.9f, 0.9f), EchoOfShaft),
    ];

    public static GameObject Build()
    {
        var zones = new GameObject("Sound Zones");
        foreach (var (from, to, echo) in Echoes)
            zones.Zone("Echo", from, to).Add(new SoundFilterInfluencer { reverbLevel = echo });
        zones.Zone("Wet Floor", new(-8, -8), new(-4.4f, -4.4f)).Tag = PlayerScript.CONCRETE_TAG;
        zones.Zone("Bars", new(-1.2f, -1.2f), new(1.2f, 1.2f)).Add(new SoundAreaPlayer
        {
            clip = AssetMaster.GetSound("SoundTrapdoorCreak"),
            distance = Sound.DIST_SMALL,
            pitchVariance = 0.3f,
        });
        return zones;
    }

    /// <summary>As high as somebody who stands there.</summary>
    private static GameObject Zone(this GameObject zones, string name, Vector2 from, Vector2 to)
    {
        var (middle, size) = ((from + to) / 2, to - from);
        var zone = zones.Anchor(name, new(middle.X, 0, middle.Y));
        zone.Add(new BoxCollider { IsTrigger = true, Center = new(0, RoomPlan.EyeHeight / 2, 0), Size = new(size.X, RoomPlan.EyeHeight, size.Y) });
        return zone;
    }
}
