using static Quarnvale.SoundRecipe;

namespace Quarnvale;

/// <summary>Doors, buttons and whatever else stands in the room.</summary>
internal static class RoomSounds
{
    internal static readonly SoundClip[] All =
    [
        //  name                       seconds  peak  recipe
        Row("SoundRedButtonPress",        0.55, 0.70, RedButton),
        Row("SoundDoorLocked",            0.80, 0.60, DoorLocked),
    ];

    /// <summary>A mushroom of a button: down on its spring, then a fat contactor pulls in behind the panel.</summary>
    private static void RedButton(SoundBuilder sound) => sound
        .Strike(0.000, Timbres.Wood, 330, 1.0, contact: 0.002)
        .Spring(0.004, 0.012, 0.80, 0.35)
        .Strike(0.070, Timbres.Iron, 118, 1.7, contact: 0.0025, pace: 1.5)
        .Strike(0.071, Timbres.Wood, 240, 1.3, contact: 0.001)
        .Tone(0.072, 100, new(0.01, 0.12, 0.22), 0.05, SoundBuilder.Wave.Saw)
        .Room(0.15);

    /// <summary>The handle gives a little, and the bolt doesn't.</summary>
    private static void DoorLocked(SoundBuilder sound)
    {
        foreach (var (at, force) in ((double, double)[])[(0.000, 0.6), (0.110, 1.0), (0.245, 0.8)])
            sound.Strike(at, Timbres.Iron, 168, force * 1.5, contact: 0.002, pace: 1.3)
                 .Strike(at + 0.004, Timbres.Tin, 610, force * 0.55)
                 .Strike(at + 0.019, Timbres.Iron, 395, force * 0.40, pace: 2.5);
        sound.Room(0.25);
    }
}
