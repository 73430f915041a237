namespace Quarnvale;

/// <summary>
/// Every sound effect by its name. Add yours as a row in the table of its area in game/content/sounds/; a new table is named
/// here. Samples are made when somebody first listens.
/// </summary>
public static class SoundCatalogue
{
    public static IReadOnlyList<SoundClip> All { get; } =
    [
        .. MenuSounds.All,
        .. LogoSounds.All,
        .. SlotSounds.All,
        .. SlotWinSounds.All,
        .. CoinSounds.All,
        .. AtmSounds.All,
        .. DoorSounds.All,
        .. RoomSounds.All,
        .. CharmSounds.All,
        .. CharmVoices.All,
        .. PhoneSounds.All,
        .. ScreenSounds.All,
        .. CardSounds.All,
        .. DreadSounds.All,
        .. DeathSounds.All,
    ];
}
