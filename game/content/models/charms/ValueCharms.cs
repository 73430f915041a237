using Identifier = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

/// <summary>What makes symbols, patterns and whole spins worth more.</summary>
public static class ValueCharms
{
    public static readonly (Identifier, Action<MeshBuilder>)[] All =
    [
        (Identifier.RingBell, RingBell),
    ];

    public static void RingBell(MeshBuilder mesh) => mesh
        .Coat(Palette.Iron[1]).Cylinder(Vector3.Zero, 0.21f, 0.06f, 12, 0.016f)
        .Paint(Palette.Brass[4]).Lathe(new(0, 0.06f, 0), [new(0.175f, 0), new(0.17f, 0.07f), new(0.13f, 0.14f), new(0.06f, 0.18f)], 12)
        .Paint(Palette.Brass[5]).Band(new(0, 0.06f, 0), new(0.19f, 0.005f), new(0.172f, 0.035f), 12)
        .Paint(Palette.Blood[3]).Cylinder(new(0, 0.235f, 0), 0.045f, 0.055f, 8, 0.012f);
}
