namespace Quarnvale;

/// <summary>What the things in the room are made of: how each rings when it is hit at its lowest tone.</summary>
public static class Timbres
{
    // Of each tone in it: ratio to the lowest one, loudness, seconds.

    /// <summary>Thick and old. At its own height, about 3000 hertz, it is silent: ears tire there first.</summary>
    public static readonly Timbre Coin = new(
        (0.42, 0.42, 0.10),
        (0.61, 0.32, 0.13),
        (1.58, 0.42, 0.17),
        (2.24, 0.20, 0.10),
        (3.09, 0.12, 0.06));

    public static readonly Timbre Tin = new(
        (1.00, 0.45, 0.16),
        (1.37, 0.30, 0.12),
        (1.93, 0.34, 0.11),
        (2.41, 0.22, 0.08),
        (3.18, 0.20, 0.06),
        (4.47, 0.12, 0.04),
        (5.90, 0.08, 0.03));

    public static readonly Timbre Iron = new(
        (1.00, 0.70, 0.42),
        (1.51, 0.32, 0.26),
        (2.33, 0.30, 0.20),
        (3.09, 0.18, 0.14),
        (4.66, 0.14, 0.09),
        (6.20, 0.08, 0.05),
        (9.10, 0.05, 0.03));

    public static readonly Timbre Brass = new(
        (1.00, 0.55, 0.90),
        (2.01, 0.20, 0.60),
        (2.76, 0.28, 0.45),
        (5.40, 0.16, 0.22),
        (8.93, 0.06, 0.10));

    /// <summary>Also bone and the hard black stuff of telephones.</summary>
    public static readonly Timbre Wood = new(
        (1.00, 0.80, 0.055),
        (2.30, 0.34, 0.030),
        (3.90, 0.20, 0.018),
        (6.10, 0.10, 0.010));

    /// <summary>A steel tongue, as in relays and music boxes.</summary>
    public static readonly Timbre Tongue = new(
        (1.00, 0.80, 1.00),
        (6.27, 0.16, 0.18),
        (17.5, 0.05, 0.04));

    /// <summary>A tooth of a music box's comb: plucked, so its second tone starts nearly as loud as the first.</summary>
    public static readonly Timbre Comb = new(
        (1.00, 0.80, 1.30),
        (6.27, 0.65, 0.16),
        (17.5, 0.20, 0.03));

    // Throats: what the mouth adds, in hertz. Ring them at 1.
    public static readonly Timbre Ah = new(
        (700, 1.00, 0.022),
        (1150, 1.10, 0.020),
        (2600, 1.00, 0.014));

    public static readonly Timbre Oo = new(
        (320, 1.00, 0.028),
        (780, 0.70, 0.022),
        (2300, 0.30, 0.014));

    public static readonly Timbre Ee = new(
        (290, 1.00, 0.028),
        (2150, 3.00, 0.016),
        (2950, 2.20, 0.014));
}
