using static Quarnvale.SoundRecipe;

namespace Quarnvale;

/// <summary>The end of a deadline, and the way down.</summary>
internal static class DeathSounds
{
    internal static readonly SoundClip[] All =
    [
        //  name                                seconds  peak  recipe
        Row("SoundDeathApproachingAmbience",      27.00, 0.75, Approaching),
        Row("SoundDeathCountdownAlarm",            1.60, 0.40, CountdownAlarm),
        Row("SoundDeathCountdownReset",            2.40, 0.78, CountdownReset),
        Row("SoundDeathBell",                      6.00, 0.88, Bell),
        Row("SoundTensionViolinLong",             14.00, 0.32, ViolinLong),
        Row("SoundTensionViolinDown",              4.50, 0.43, ViolinDown),
        Row("SoundTrapdoorShake",                  0.90, 0.82, TrapdoorShake),
        Row("SoundTrapdoorOpen",                   1.80, 0.88, TrapdoorOpen),
        Row("SoundTrapdoorFallingWind",            9.00, 0.63, FallingWind),
        Row("SoundTrapdoorDeathHit",               3.20, 0.88, DeathHit),
        Row("SoundSkeletonImpact",                 2.20, 0.88, SkeletonImpact),
        Row("SoundTrashHorror",                    2.40, 0.50, TrashHorror),
    ];

    /// <summary>
    /// Twelve seconds of countdown and then the fall: a clock with one heavy second, organ pipes that are opened one after the
    /// other, each a little too near to the last.
    /// </summary>
    private static void Approaching(SoundBuilder sound)
    {
        foreach (var (at, hertz, loudness) in ((double, double, double)[])
            [(0.0, 36.7, 0.50), (0.5, 73.4, 0.30), (3.0, 77.8, 0.24), (6.0, 110, 0.20), (8.5, 116.5, 0.20), (11.0, 155.6, 0.16), (13.0, 164.8, 0.16), (15.0, 220, 0.12), (16.5, 233.1, 0.12)])
            sound.Tone(at, (hertz, 1.06 * hertz), new(4, 22 - at, 4), 0.6 * loudness, SoundBuilder.Wave.Triangle)
                 .Tone(at, (1.007 * hertz, 1.05 * hertz), new(6, 20 - at, 4), 0.5 * loudness, SoundBuilder.Wave.Saw);
        sound.LowPass((260, 2400));
        for (var second = 0; second < 25; second++)
        {
            var near = 0.25 + 0.03 * second;
            sound.Strike(second, Timbres.Wood, 410, 1.2 * near, contact: 0.001)
                 .Strike(second + 0.004, Timbres.Iron, 196, 0.7 * near, contact: 0.002)
                 .Strike(second + 0.5, Timbres.Wood, 330, 0.6 * near, contact: 0.001);
            if (second % 2 == 0)
                sound.Thud(second, 49, 0.9 * near);
        }
        sound.Breath(2, (180, 1100), 2, new(18, 2, 4), 0.22).Room(0.45);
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

    /// <summary>One stroke. It is for you.</summary>
    private static void Bell(SoundBuilder sound) => sound
        .Thud(0.00, 55, 1.0)
        .Bent(0.00, 110, 1.41, 2.6, new(0.004, 0, 5.4), 0.45)
        .Bent(0.00, 130.8, 2.76, 1.2, new(0.004, 0, 4.2), 0.25)
        .Strike(0.00, Timbres.Brass, 221, 0.50, contact: 0.002, pace: 0.25)
        .Tone(0.00, 55, new(0.01, 0.1, 5.2), 0.30)
        .Room(0.60);

    /// <summary>A saw and a bow. Somebody is in no hurry.</summary>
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
            sound.Thud(at, 72 + sound.Between(-6, 6), force)
                 .Strike(at + 0.012, Timbres.Iron, sound.Between(280, 420), 0.6 * force, contact: 0.001, pace: 1.5)
                 .Strike(at + 0.026, Timbres.Tin, sound.Between(500, 700), 0.3 * force);
        sound.Room(0.25);
    }

    /// <summary>The bolt shoots back. Then there is no floor.</summary>
    private static void TrapdoorOpen(SoundBuilder sound) => sound
        .Strike(0.00, Timbres.Iron, 480, 0.9, contact: 0.0006, pace: 2)
        .Relay(0.02, 520, 1.2)
        .Breath(0.10, (900, 160), 1.0, new(0.10, 0.10, 0.90), 0.35)
        .Tone(0.10, (410, 190), new(0.05, 0.02, 0.22), 0.08, SoundBuilder.Wave.Saw)
        .Thud(0.30, 58, 1.6)
        .Strike(0.30, Timbres.Iron, 131, 1.0, contact: 0.002, pace: 0.7)
        .Thud(0.37, 66, 1.0)
        .Strike(0.55, Timbres.Iron, 175, 0.35, contact: 0.002)
        .Room(0.50);

    /// <summary>The shaft goes by, faster and faster; now and then a girder.</summary>
    private static void FallingWind(SoundBuilder sound)
    {
        sound.Breath(0.0, (220, 1100), 0.8, new(1.5, 6.8, 0.5), 0.55)
             .Breath(0.0, (500, 2600), 5, new(2.5, 5.8, 0.5), 0.16)
             .Tone(0.0, (62, 35), new(1.0, 7.2, 0.5), 0.20, SoundBuilder.Wave.Triangle);
        for (var (at, wait) = (0.9, 0.85); at < 8.2; at += wait, wait = Math.Max(0.22, 0.88 * wait))
            sound.Breath(at, (1500, 240), 1.4, new(0.05, 0, 0.16), 0.60);
        sound.Room(0.35);
    }

    /// <summary>Water would have been kinder.</summary>
    private static void DeathHit(SoundBuilder sound) => sound
        .Thud(0.00, 44, 2.4)
        .Thud(0.03, 61, 1.6)
        .Strike(0.00, Timbres.Wood, 118, 2.0, contact: 0.004)
        .Strike(0.01, Timbres.Iron, 98, 1.2, contact: 0.003, pace: 0.5)
        .Breath(0.00, (1800, 180), 0.7, new(0.002, 0.03, 0.50), 0.80)
        .Coins(0.22, 1.10, 12, 0.22)
        .Drive(2.2)
        .Room(0.55);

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

    /// <summary>The bin has had worse, and says so.</summary>
    private static void TrashHorror(SoundBuilder sound) => sound
        .Strike(0.00, Timbres.Tin, 260, 1.0, contact: 0.001, pace: 0.6)
        .Strike(0.07, Timbres.Tin, 310, 0.6, pace: 0.8)
        .Voice(0.10, (98, 62), Timbres.Ah, new(0.12, 0.35, 1.30), 0.45)
        .Voice(0.14, (104, 55), Timbres.Oo, new(0.20, 0.30, 1.20), 0.35)
        .Breath(0.10, (1600, 300), 2, new(0.15, 0.20, 1.20), 0.16)
        .Through(Timbres.Tin, 190, 0.45)
        .Room(0.25);

    private static void Bow(SoundBuilder sound, double at, Glide hertz, double seconds, double loudness)
    {
        var swell = new Swell(0.35 * seconds, 0.35 * seconds, 0.30 * seconds);
        sound.Tone(at, hertz, swell, 0.40 * loudness, SoundBuilder.Wave.Saw)
             .Tone(at, (1.006 * hertz.From, 0.994 * hertz.To), swell, 0.35 * loudness, SoundBuilder.Wave.Saw)
             .Breath(at, (2.5 * hertz.From, 2.5 * hertz.To), 3, swell, 0.12 * loudness);
    }
}
