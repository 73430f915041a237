namespace Quarnvale;

/// <summary>Every track by its name.</summary>
public static class MusicCatalogue
{
    public static IReadOnlyList<SoundClip> All { get; } =
    [
        RoomAmbience.Clip,
        PillarsAmbience.Clip,
    ];
}
