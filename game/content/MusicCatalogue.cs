namespace Quarnvale;

/// <summary>Every track by its name. Add yours as a file in game/content/music/ and name its clip here.</summary>
public static class MusicCatalogue
{
    public static IReadOnlyList<SoundClip> All { get; } =
    [
        RoomAmbience.Clip,
        PillarsAmbience.Clip,
        ClockworkMarch.Clip,
        WellTango.Clip,
        LastWaltz.Clip,
        GraftingSong.Clip,
        SeaAndSeagulls.Clip,
    ];

    /// <summary>The first one that a player hears.</summary>
    public static SoundClip OfTheRoom => RoomAmbience.Clip;
}
