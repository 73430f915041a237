using Identifier = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

/// <summary>For and against the three sixes.</summary>
public static class ReligiousCharms
{
    public static readonly (Identifier, Action<MeshBuilder>)[] All =
    [
        (Identifier.HolyBible, HolyBible),
    ];

    public static void HolyBible(MeshBuilder mesh) => mesh
        .Book(Palette.Brass[1])
        .Paint(Palette.Brass[4], Palette.Brass[5])
        .Box(CharmParts.BookCover, new(0.06f, 0.3f, 0.05f), 0.008f).Box(CharmParts.BookCover + new Vector3(0, 0.05f, 0), new(0.2f, 0.06f, 0.05f), 0.008f);
}
