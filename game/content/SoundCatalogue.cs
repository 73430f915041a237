namespace Quarnvale;

/// <summary>Every sound effect by its name.</summary>
public static class SoundCatalogue
{
    public static IReadOnlyList<SoundClip> All { get; } =
    [
        .. MenuSounds.All,
        .. SlotSounds.All,
        .. CoinSounds.All,
        .. RoomSounds.All,
    ];
}
