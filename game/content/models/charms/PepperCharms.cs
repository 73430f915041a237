using Identifier = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

/// <summary>Hot ones: the same horn with a green cap, each with a colour and a sign of its own.</summary>
public static class PepperCharms
{
    public static readonly (Identifier, Action<MeshBuilder>)[] All =
    [
        (Identifier.HornChilyRed, mesh => mesh.Chili(Palette.Blood[2])),
    ];

    /// <summary>Hangs from its stalk, the tip curled up again.</summary>
    private static MeshBuilder Chili(this MeshBuilder mesh, Color skin, float thickness = 0.1f) => mesh
        .Horn(skin, thickness,
            new(-0.12f, 0.36f, 0), new(-0.125f, 0.27f, 0), new(-0.1f, 0.16f, 0), new(-0.03f, 0.07f, 0), new(0.07f, 0.035f, 0), new(0.16f, 0.06f, 0), new(0.22f, 0.14f, 0))
        .Paint(Palette.Enamel[3]).Lathe(new(-0.12f, 0.33f, 0), [new(thickness * 1.2f, 0), new(thickness * 1.05f, 0.05f), new(0.025f, 0.085f)], 8)
        .Tube([new(-0.12f, 0.39f, 0), new(-0.11f, 0.45f, 0), new(-0.05f, 0.49f, 0)], 0.025f, 6, 0.03f);
}
