namespace Quarnvale;

/// <summary>The letters in which small pictures are drawn by hand, and the colour that each stands for in all of them.</summary>
public static class Inks
{
    public const string Signs = "kKgGw" + "mRr" + "nOoYy" + "dEe" + "uBb" + "pVv" + "TSs" + "l";

    public static readonly Color[] Colors =
    [
        Palette.Iron[0], Palette.Iron[3], Palette.Iron[5], Palette.Iron[6], Palette.Iron[7],
        Palette.Blood[1], Palette.Blood[2], Palette.Blood[3],
        Palette.Brass[1], Palette.Brass[2], Palette.Brass[3], Palette.Brass[4], Palette.Brass[5],
        Palette.Enamel[2], Palette.Enamel[3], Palette.Enamel[4],
        Palette.Water[1], Palette.Water[2], Palette.Water[3],
        Palette.Holy[1], Palette.Holy[2], Palette.Holy[3],
        Palette.Bone[0], Palette.Bone[1], Palette.Bone[2],
        Palette.Sweets[1],
    ];
}
