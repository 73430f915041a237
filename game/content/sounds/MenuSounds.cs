using static Quarnvale.SoundRecipe;

namespace Quarnvale;

/// <summary>Menus are worked like an old switchboard: keys, ratchets, relays.</summary>
internal static class MenuSounds
{
    internal static readonly SoundClip[] All =
    [
        //  name                       seconds  peak  recipe
        Row("SoundMenuSelect",            0.34, 0.50, Select),
        Row("SoundMenuSelectionChange",   0.09, 0.28, SelectionChange),
        Row("SoundMenuBack",              0.30, 0.45, Back),
        Row("SoundMenuError",             0.42, 0.55, Error),
        Row("SoundMenuPopUp",             0.50, 0.50, PopUp),
    ];

    /// <summary>A key goes down, and a small brass cup answers.</summary>
    private static void Select(SoundBuilder sound) => sound
        .Strike(0.000, Timbres.Wood, 620, 0.5)
        .Strike(0.028, Timbres.Wood, 210, 1.6, contact: 0.0015)
        .Strike(0.030, Timbres.Tin, 980, 0.35)
        .Strike(0.034, Timbres.Brass, 1175, 0.20, contact: 0.001, pace: 3)
        .Room(0.08);

    /// <summary>One tooth of a ratchet.</summary>
    private static void SelectionChange(SoundBuilder sound) => sound
        .Strike(0.000, Timbres.Wood, 1150, 1)
        .Strike(0.004, Timbres.Tin, 2300, 0.22, pace: 3)
        .Strike(0.012, Timbres.Wood, 760, 0.4);

    /// <summary>The key comes up again, with its spring.</summary>
    private static void Back(SoundBuilder sound) => sound
        .Spring(0.000, 0.006, 0.80, 0.35)
        .Strike(0.000, Timbres.Wood, 480, 0.8)
        .Strike(0.045, Timbres.Wood, 155, 1.5, contact: 0.002)
        .Strike(0.047, Timbres.Iron, 330, 0.30, pace: 4)
        .Room(0.08);

    /// <summary>A relay that can't hold rattles twice against its tin cover.</summary>
    private static void Error(SoundBuilder sound)
    {
        foreach (var start in (double[])[0, 0.15])
            for (var blow = 0; blow < 5; blow++)
                sound.Strike(start + blow * 0.0205, Timbres.Wood, 175 - 12 * blow, 1 - 0.12 * blow, contact: 0.001)
                     .Strike(start + blow * 0.0205 + 0.001, Timbres.Tongue, 131, 0.30, pace: 9)
                     .Strike(start + blow * 0.0205 + 0.002, Timbres.Tin, 880 - 20 * blow, 0.45 - 0.06 * blow, pace: 1.5);
        sound.Through(Timbres.Tin, 410, 0.5).Room(0.08);
    }

    /// <summary>A sign flaps up on a spring and stands.</summary>
    private static void PopUp(SoundBuilder sound) => sound
        .Breath(0.000, (500, 2600), 1.2, new(0.06, 0, 0.06), 0.12)
        .Spring(0.070, 0.009, 0.86, 0.35)
        .Strike(0.075, Timbres.Tin, 720, 0.9)
        .Strike(0.078, Timbres.Wood, 260, 0.9, contact: 0.001)
        .Strike(0.135, Timbres.Tin, 745, 0.30)
        .Strike(0.172, Timbres.Tin, 738, 0.12)
        .Room(0.10);
}
