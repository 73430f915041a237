/*
 * Builds the short sounds of menus, dialogues and the title from struck, blown and sprung parts.
 * The table ties a clip name to its length, peak and recipe. A recipe is given a SoundBuilder and
 * returns nothing: its result is what it has put into that builder, at times counted in seconds
 * from the start of the clip. Movements that recur, such as a ratchet or a thud, come from
 * Gestures, which hands the builder back so that calls can be chained. Through, Drive and Room
 * stand last wherever they are used, after the parts they are to act upon.
 */
using static Quarnvale.SoundRecipe;

namespace Quarnvale;

/// <summary>Menus are worked like an old switchboard: keys, ratchets, relays.</summary>
internal static class MenuSounds
{
    /// <summary>
    /// The seconds here and the times inside a recipe are separate numbers that must be kept in
    /// step. FileDestroy, for example, strikes its last blow at 1.60 and has 2.20 seconds, which
    /// leaves 0.60 for the ringing; move that blow later and the row needs more time too. The
    /// recipes are only handed over here, not called, and each must fit the one shape that takes a
    /// builder and nothing else.
    /// </summary>
    internal static readonly SoundClip[] All =
    [
        //  name                       seconds  peak  recipe
        Row("SoundMenuSelect",            0.34, 0.41, Select, takes: 3),
        Row("SoundMenuSelectionChange",   0.09, 0.20, SelectionChange, takes: 4),
        Row("SoundMenuBack",              0.30, 0.27, Back),
        Row("SoundMenuError",             0.42, 0.34, Error),
        Row("SoundMenuPopUp",             0.50, 0.39, PopUp),
        Row("SoundMenuStart",             1.50, 0.88, Start),
        Row("SoundMenuFileDestroy",       2.20, 0.88, FileDestroy),
        Row("SoundSlotMenuShowUp",        0.60, 0.40, SlotShowUp),
        Row("SoundSlotMenuHover",         0.14, 0.30, SlotHover),
        Row("SoundSlotMenuSelect",        0.70, 0.47, SlotSelect),
        Row("SoundSlotMenuBack",          0.50, 0.38, SlotBack),
        Row("SoundDialogueStart",         0.40, 0.38, DialogueStart),
        Row("SoundDialogueNext",          0.22, 0.24, DialogueNext),
        Row("SoundDialogueClose",         0.32, 0.30, DialogueClose),
        Row("SoundQuickRestartTick",      0.16, 0.32, RestartTick),
        Row("SoundSeedNumberChange",      0.12, 0.32, NumberChange),
        Row("SoundSeedSelectionChange",   0.12, 0.23, SeedSelection),
        Row("SoundTitleImpact",           4.00, 0.65, TitleImpact),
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
        // Each rattle is five blows 0.0205 apart, so the first ends at 0.082 and a gap of 0.068
        // parts it from the second at 0.15. Every blow is lower and weaker than the one before:
        // the wood falls from 175 to 127 hertz and from force 1 to 0.52, the tin from 0.45 to
        // 0.21. The forces fall in a straight line, so a ninth blow would give the tin 0.45 -
        // 0.48, below zero.
        foreach (var start in (double[])[0, 0.15])
            for (var blow = 0; blow < 5; blow++)
                sound.Strike(start + blow * 0.0205, Timbres.Wood, 175 - 12 * blow, 1 - 0.12 * blow, contact: 0.001)
                     .Strike(start + blow * 0.0205 + 0.001, Timbres.Tongue, 131, 0.30, pace: 9)
                     .Strike(start + blow * 0.0205 + 0.002, Timbres.Tin, 880 - 20 * blow, 0.45 - 0.06 * blow, pace: 1.5);
        // Stands after both loops, so that all thirty strikes go through the same tin cover and
        // not each through its own.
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

    /// <summary>A coin for the music box, and it takes it.</summary>
    private static void Start(SoundBuilder sound) => sound
        .Strike(0.00, Timbres.Coin, 2850, 0.30, pace: 2)
        .Thud(0.09, 92, 0.9)
        .Ratchet(0.14, 8, 0.036, 0.92, (480, 820), 0.30)
        .Tune(0.34, "D5 A5 D6", 0.11, (at, hertz) => sound.Chime(at, hertz, 0.45))
        .Pipe(0.56, 146.83, 0.40, 0.20).Pipe(0.56, 220, 0.40, 0.16)
        .Room(0.25);

    /// <summary>A whole drawer of cards goes into the rollers.</summary>
    private static void FileDestroy(SoundBuilder sound)
    {
        // The motor starts under the first thud and climbs from 61 to 88 hertz. Its swell adds up
        // to 1.70 seconds, so it hums beneath the whole shredding and fades out after the last
        // thud.
        sound.Thud(0.00, 84, 1.0)
             .Tone(0.05, (61, 88), new(0.10, 1.20, 0.40), 0.16, SoundBuilder.Wave.Saw);
        // Makes 65 cuts, the last near 1.444. Pitch and loudness are drawn anew for each cut, and
        // without that the even step of 0.021 would be heard as a steady buzz.
        for (var at = 0.10; at < 1.45; at += 0.021)
            sound.Breath(at, sound.Between(1500, 5200), 1.2, new(0.002, 0.004, 0.020), sound.Between(0.15, 0.60))
                 .Strike(at, Timbres.Wood, sound.Between(500, 1100), 0.25);
        // The drawer lands about 0.16 after the last cut, a short silence that sets it apart. It
        // is lower and heavier than the first thud, 62 hertz against 84.
        sound.Thud(1.60, 62, 1.2).Strike(1.60, Timbres.Tin, 240, 0.5).Room(0.25);
    }

    /// <summary>Two enamel plates slide out of the machine and lock.</summary>
    private static void SlotShowUp(SoundBuilder sound) => sound
        .Breath(0.00, (700, 2200), 1.4, new(0.10, 0.02, 0.05), 0.18)
        .Ratchet(0.00, 7, 0.024, 0.95, (620, 900), 0.25)
        .Strike(0.17, Timbres.Iron, 262, 0.9, contact: 0.001, pace: 2)
        .Strike(0.17, Timbres.Wood, 300, 1.0, contact: 0.001)
        .Strike(0.22, Timbres.Iron, 294, 0.5, contact: 0.001, pace: 2)
        .Room(0.12);

    /// <summary>
    /// Nearly one tooth of Gestures.Ratchet, wood with a faint iron after it, but written out with
    /// fixed times and pitches, since Ratchet shifts each tooth by chance.
    /// </summary>
    private static void SlotHover(SoundBuilder sound) => sound
        .Strike(0.000, Timbres.Wood, 780, 0.9)
        .Strike(0.002, Timbres.Iron, 1180, 0.20, pace: 6);

    /// <summary>The plate goes in, and the hopper counts.</summary>
    private static void SlotSelect(SoundBuilder sound) => sound
        .Thud(0.00, 120, 0.7)
        .Strike(0.01, Timbres.Tin, 660, 0.40)
        .Coins(0.06, 0.18, 5, 0.18)
        .Chime(0.07, 880, 0.35, 1.6)
        .Room(0.12);

    /// <summary>
    /// SlotShowUp turned round: the teeth slow down by 1.12 and sink in pitch, where those speed up
    /// and rise. They fall at about 0.05, 0.076, 0.105, 0.138 and 0.174; the iron stop at 0.21
    /// comes roughly where a sixth would.
    /// </summary>
    private static void SlotBack(SoundBuilder sound) => sound
        .Spring(0.00, 0.010, 0.80, 0.35)
        .Strike(0.00, Timbres.Wood, 390, 0.8)
        .Ratchet(0.05, 5, 0.026, 1.12, (760, 520), 0.25)
        .Strike(0.21, Timbres.Iron, 196, 0.7, contact: 0.001, pace: 2)
        .Room(0.12);

    /// <summary>The flap of a speaking tube, and somebody who breathes in.</summary>
    private static void DialogueStart(SoundBuilder sound) => sound
        .Strike(0.000, Timbres.Tin, 590, 0.50, pace: 2)
        .Strike(0.002, Timbres.Wood, 430, 0.80)
        .Breath(0.030, (500, 1300), 4, new(0.12, 0.01, 0.10), 0.20);

    /// <summary>The carriage jumps to the next line.</summary>
    private static void DialogueNext(SoundBuilder sound) => sound
        .Ratchet(0.000, 4, 0.015, 1, (900, 1050), 0.35)
        .Strike(0.062, Timbres.Wood, 520, 0.9, contact: 0.0006);

    /// <summary>
    /// The reverse of DialogueStart: the breath comes first and falls in pitch, then the flap shuts
    /// at 0.070 while the breath is still fading.
    /// </summary>
    private static void DialogueClose(SoundBuilder sound) => sound
        .Breath(0.000, (1200, 480), 4, new(0.02, 0.01, 0.07), 0.16)
        .Strike(0.070, Timbres.Tin, 440, 0.55, pace: 2)
        .Strike(0.072, Timbres.Wood, 270, 1.0, contact: 0.001);

    /// <summary>A pocket watch that is held too near.</summary>
    private static void RestartTick(SoundBuilder sound) => sound
        .Strike(0.000, Timbres.Wood, 900, 0.9)
        .Strike(0.001, Timbres.Tongue, 1760, 0.16, pace: 14)
        .Strike(0.030, Timbres.Wood, 640, 0.5);

    /// <summary>A number wheel under a thumb.</summary>
    private static void NumberChange(SoundBuilder sound) => sound
        .Strike(0.000, Timbres.Wood, 700, 0.9)
        .Strike(0.011, Timbres.Brass, 1400, 0.20, pace: 9);

    /// <summary>
    /// Built like NumberChange, with a lower knock and tin in place of brass, so that moving
    /// between fields and turning a number can be told apart.
    /// </summary>
    private static void SeedSelection(SoundBuilder sound) => sound
        .Strike(0.000, Timbres.Wood, 540, 0.9, contact: 0.0008)
        .Strike(0.009, Timbres.Tin, 1050, 0.14, pace: 4);

    /// <summary>The sign comes down on its chains, and the valley hears it.</summary>
    private static void TitleImpact(SoundBuilder sound) => sound
        .Thud(0.00, 48, 2.0)
        .Strike(0.00, Timbres.Iron, 73.4, 1.6, contact: 0.003, pace: 0.35)
        .Strike(0.00, Timbres.Iron, 146.8, 0.9, contact: 0.001, pace: 0.5)
        .Bent(0.00, 73.42, 1.41, 2.0, new(0.004, 0, 3.6), 0.35)
        .Tune(0.06, "D3+A3+F4", 1, (at, hertz) => sound.Pipe(at, hertz, 1.60, 0.24))
        .Ratchet(0.10, 9, 0.060, 1.15, (900, 620), 0.20)
        .Drive(1.6)
        .Room(0.55);
}
