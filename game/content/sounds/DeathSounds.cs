using static Quarnvale.SoundRecipe;

namespace Quarnvale;

/// <summary>The end of a deadline, and the way down.</summary>
internal static class DeathSounds
{
    internal static readonly SoundClip[] All =
    [
        //  name                                seconds  peak  recipe
        Row("SoundDeathApproachingAmbience",      27.00, 0.89, Approaching),
        Row("SoundDeathCountdownAlarm",            1.60, 0.19, CountdownAlarm),
        Row("SoundDeathCountdownReset",            2.40, 0.78, CountdownReset),
        Row("SoundDeathBell",                      6.00, 0.88, Bell),
        Row("SoundTensionViolinLong",             14.00, 0.42, ViolinLong),
        Row("SoundTensionViolinDown",              4.50, 0.43, ViolinDown),
        Row("SoundTrapdoorShake",                  0.90, 0.48, TrapdoorShake),
        Row("SoundTrapdoorOpen",                   1.80, 0.90, TrapdoorOpen),
        Row("SoundTrapdoorFallingWind",            9.00, 0.55, FallingWind),
        Row("SoundTrapdoorDeathHit",               3.20, 0.90, DeathHit),
        Row("SoundSkeletonImpact",                 2.20, 0.88, SkeletonImpact),
        Row("SoundTrashHorror",                    2.40, 0.50, TrashHorror),
    ];

    /// <summary>
    /// Twelve seconds of countdown and then the fall: a clock with one heavy second, organ pipes that are opened one after the
    /// other, each a little too near to the last. It never stops growing before the hatch opens.
    /// </summary>
    private static void Approaching(SoundBuilder sound)
    {
        foreach (var (at, hertz, loudness) in ((double, double, double)[])
            [(0.0, 73.4, 0.16), (0.5, 110, 0.14), (3.0, 116.5, 0.14), (5.5, 146.8, 0.16), (7.5, 155.6, 0.18), (9.5, 220, 0.20), (11.5, 233.1, 0.24), (13.0, 311.1, 0.28), (14.5, 329.6, 0.30)])
            sound.Tone(at, (hertz, 1.06 * hertz), new(Math.Min(5, 17 - at), 20 - at, 4), 0.6 * loudness, SoundBuilder.Wave.Triangle)
                 .Tone(at, (1.007 * hertz, 1.05 * hertz), new(Math.Min(5, 17 - at), 20 - at, 4), 0.5 * loudness, SoundBuilder.Wave.Saw);
        sound.LowPass((700, 3600));
        for (var second = 0; second < 25; second++)
        {
            // More than half a decibel a second.
            var near = 0.35 * Math.Pow(1.075, Math.Min(second, 18));
            sound.Strike(second, Timbres.Wood, 620, 1.6 * near, contact: 0.0008)
                 .Strike(second + 0.004, Timbres.Iron, 392, 0.9 * near, contact: 0.001)
                 .Strike(second + 0.5, Timbres.Wood, 500, 0.8 * near, contact: 0.0008);
            if (second % 2 == 0)
                sound.Thud(second, 49, 0.7 * near);
        }
        sound.Breath(2, (180, 1400), 2, new(15, 5, 4), 0.30).Room(0.45);
    }

    /// <summary>Two reed horns that were bought cheaply, and apart.</summary>
    private static void CountdownAlarm(SoundBuilder sound)
    {
        foreach (var start in (double[])[0.00, 0.48])
            sound.Tone(start, (196, 233), new(0.03, 0.28, 0.10), 0.34, SoundBuilder.Wave.Saw)
                 .Tone(start, (277, 329), new(0.04, 0.27, 0.10), 0.28, SoundBuilder.Wave.Saw)
                 .Breath(start, 900, 2, new(0.02, 0.28, 0.12), 0.14)
                 .Relay(start, 600, 0.8);
        sound.Through(Timbres.Tin, 370, 0.5).LowPass(2400).LowPass(4000).Room(0.30);
    }

    /// <summary>A valve lets go, the weights roll back, and one clean chord says: not yet.</summary>
    private static void CountdownReset(SoundBuilder sound) => sound
        .Thud(0.00, 80, 0.7)
        .Breath(0.02, (3800, 900), 0.9, new(0.02, 0.08, 0.60), 0.22)
        .Ratchet(0.10, 14, 0.024, 1.08, (1100, 520), 0.30)
        .Tune(0.30, "D5+A5 . D6+F#6", 0.14, (at, hertz) => sound.Chime(at, hertz, 0.45))
        .Pipe(0.30, 146.83, 0.90, 0.26).Pipe(0.30, 220, 0.90, 0.22).Pipe(0.58, 369.99, 0.62, 0.18)
        .Room(0.35);

    /// <summary>One stroke of a large bell out of tune.</summary>
    private static void Bell(SoundBuilder sound) => sound
        .Thud(0.00, 55, 1.0)
        .Bent(0.00, 110, 1.41, 2.6, new(0.004, 0, 5.4), 0.45)
        .Bent(0.00, 130.8, 2.76, 1.2, new(0.004, 0, 4.2), 0.25)
        .Strike(0.00, Timbres.Brass, 221, 0.50, contact: 0.002, pace: 0.25)
        .Tone(0.00, 55, new(0.01, 0.1, 5.2), 0.30)
        .Room(0.60);

    /// <summary>Long strokes of a bow, each a little higher.</summary>
    private static void ViolinLong(SoundBuilder sound)
    {
        for (var turn = 0; turn < 7; turn++)
            Bow(sound, 1.7 * turn, (587.3 * Math.Pow(1.059, turn), 603 * Math.Pow(1.059, turn)), 2.6, 0.20 + 0.03 * turn);
        for (var turn = 0; turn < 3; turn++)
            Bow(sound, 4 * turn, (146.8 + 4 * turn, 155.6 + 4 * turn), 5.0, 0.30);
        sound.LowPass((1700, 3200)).LowPass(5000).Room(0.50);
    }

    /// <summary>The same bow slides off the string, all the way down.</summary>
    private static void ViolinDown(SoundBuilder sound)
    {
        sound.Strike(0, Timbres.Wood, 240, 0.8, contact: 0.002);
        Bow(sound, 0.00, (1174.7, 185), 3.6, 0.30);
        Bow(sound, 0.05, (1244.5, 174), 3.6, 0.28);
        Bow(sound, 0.10, (830.6, 110), 3.6, 0.26);
        sound.LowPass((4200, 900)).LowPass(5000).Room(0.45);
    }

    /// <summary>Both leaves jump on their hinges, and the bolt holds.</summary>
    private static void TrapdoorShake(SoundBuilder sound)
    {
        foreach (var (at, force) in ((double, double)[])[(0.00, 1.0), (0.09, 0.5), (0.17, 0.8), (0.27, 0.4), (0.33, 0.3)])
            sound.Thud(at, 72 + sound.Between(-6, 6), 0.6 * force)
                 .Strike(at + 0.008, Timbres.Iron, sound.Between(520, 760), 1.3 * force, contact: 0.0006, pace: 1.5)
                 .Strike(at + 0.026, Timbres.Tin, sound.Between(900, 1300), 0.7 * force);
        sound.Hinge(0.04, 620, 760, 0.30, 0.16).Room(0.25);
    }

    /// <summary>The bolt shoots back, the hinges cry out. Then there is no floor.</summary>
    private static void TrapdoorOpen(SoundBuilder sound) => sound
        .Latch(0.00, 1150, 1.4)
        .Relay(0.02, 520, 1.2)
        .Breath(0.10, (900, 160), 1.0, new(0.10, 0.10, 0.90), 0.35)
        .Hinge(0.06, 880, 410, 0.30, 0.40)
        .Thud(0.30, 58, 1.2)
        .Strike(0.30, Timbres.Iron, 393, 1.6, contact: 0.0008, pace: 0.8)
        .Strike(0.30, Timbres.Wood, 620, 1.6, contact: 0.0006, pace: 0.5)
        .Thud(0.37, 66, 0.8)
        .Strike(0.37, Timbres.Iron, 455, 0.9, contact: 0.0008)
        .Strike(0.55, Timbres.Iron, 350, 0.45, contact: 0.001)
        .Room(0.50)
        .Drive(1.8);

    /// <summary>The shaft goes by, faster and faster, and closer; now and then a girder. Most falls last two seconds.</summary>
    private static void FallingWind(SoundBuilder sound)
    {
        sound.Breath(0.0, (320, 1500), 0.8, new(2.2, 6.1, 0.5), 0.70)
             .Breath(0.0, (700, 3000), 5, new(2.2, 6.1, 0.5), 0.30)
             .Tone(0.0, (62, 35), new(1.0, 7.2, 0.5), 0.16, SoundBuilder.Wave.Triangle);
        for (var (at, wait) = (0.45, 0.50); at < 8.2; at += wait, wait = Math.Max(0.20, 0.86 * wait))
            sound.Breath(at, (1900, 420), 1.4, new(0.05, 0, 0.16), Math.Min(1, 0.35 + 0.35 * at));
        sound.Room(0.35);
    }

    /// <summary>A body hits hard ground; some coins fall after it.</summary>
    private static void DeathHit(SoundBuilder sound) => sound
        .Thud(0.00, 44, 1.8)
        .Thud(0.03, 61, 1.2)
        .Strike(0.00, Timbres.Wood, 236, 2.4, contact: 0.002, pace: 0.5)
        .Strike(0.00, Timbres.Wood, 690, 3.2, contact: 0.0004, pace: 0.35)
        .Strike(0.02, Timbres.Wood, 980, 2.2, contact: 0.0004, pace: 0.4)
        .Strike(0.01, Timbres.Iron, 294, 1.4, contact: 0.001, pace: 0.5)
        .Breath(0.00, (2600, 360), 0.7, new(0.002, 0.05, 0.60), 1.60)
        .Coins(0.22, 1.10, 12, 0.30)
        .Room(0.55)
        .Drive(4);

    /// <summary>All the bones are there. They stand up at once.</summary>
    private static void SkeletonImpact(SoundBuilder sound)
    {
        for (var (at, bone, wait) = (0.0, 0, 0.075); bone < 13; bone++, at += wait, wait *= 0.87)
            sound.Strike(at, Timbres.Wood, 1250 - 62 * bone + sound.Between(-60, 60), 0.5 + 0.05 * bone, pace: 0.6);
        sound.Thud(0.52, 60, 1.8)
             .Strike(0.52, Timbres.Wood, 210, 1.5, contact: 0.001, pace: 0.4)
             .Bent(0.52, 155.6, 1.414, 2.0, new(0.004, 0, 1.4), 0.24)
             .Room(0.45);
    }

    /// <summary>The bin groans.</summary>
    private static void TrashHorror(SoundBuilder sound) => sound
        .Strike(0.00, Timbres.Tin, 260, 1.0, contact: 0.001, pace: 0.6)
        .Strike(0.07, Timbres.Tin, 310, 0.6, pace: 0.8)
        .Voice(0.10, (98, 62), Timbres.Ah, new(0.12, 0.35, 1.30), 0.45)
        .Voice(0.14, (104, 55), Timbres.Oo, new(0.20, 0.30, 1.20), 0.35)
        .Breath(0.10, (1600, 300), 2, new(0.15, 0.20, 1.20), 0.16)
        .Through(Timbres.Tin, 190, 0.45)
        .Room(0.25);

    /// <summary>Iron that turns on iron and was never oiled.</summary>
    private static SoundBuilder Hinge(this SoundBuilder sound, double at, double from, double to, double seconds, double loudness)
    {
        var swell = new Swell(0.2 * seconds, 0.5 * seconds, 0.3 * seconds);
        return sound.Tone(at, (from, to), swell, 0.5 * loudness, SoundBuilder.Wave.Saw)
                    .Tone(at, (1.43 * from, 1.39 * to), swell, 0.4 * loudness, SoundBuilder.Wave.Saw)
                    .Breath(at, (2.1 * from, 2.1 * to), 5, swell, 0.3 * loudness);
    }

    /// <summary>Two strings that never quite meet, neither of them on a note for long.</summary>
    private static void Bow(SoundBuilder sound, double at, Glide hertz, double seconds, double loudness)
    {
        var swell = new Swell(0.35 * seconds, 0.35 * seconds, 0.30 * seconds);
        sound.Tone(at, hertz, swell, 0.40 * loudness, SoundBuilder.Wave.Saw)
             .Tone(at, (1.006 * hertz.From, 0.994 * hertz.To), swell, 0.35 * loudness, SoundBuilder.Wave.Saw)
             .Breath(at, (2.5 * hertz.From, 2.5 * hertz.To), 3, swell, 0.12 * loudness);
    }
}
