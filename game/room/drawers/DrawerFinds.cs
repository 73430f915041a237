/*
 * Models five odd things that can turn up in a drawer, as meshes put together from painted blocks,
 * boxes, cylinders and tubes. AddTo builds one hidden object per row of Things and returns them in
 * an array indexed by EasterEgg value; DrawersBuilder calls it for each drawer and hands the array
 * to DrawersScript, which shows a thing by that index. The shape methods measure upwards from y =
 * 0, where the thing lies, with the top of a page or cover at +z. Both books start from Book and
 * lay their ornaments on its cover.
 */
using EasterEgg = Quarnvale.DrawersScript.EasterEgg;

namespace Quarnvale;

/// <summary>What somebody may have left in a drawer, each no wider than a hand.</summary>
public static class DrawerFinds
{
    /// <summary>
    /// The order of rows is free, since AddTo files them by Kind, but every kind below Count needs
    /// a row: a missing one would leave a null in the array, and hiding all finds would fail on it.
    /// </summary>
    private static readonly (EasterEgg Kind, Action<MeshBuilder> Shape, float Yaw)[] Things =
    [
        (EasterEgg.VynilPlayer,     RecordPlayer,    -8),
        (EasterEgg.AsylumTools,     Instruments,     5),
        (EasterEgg.AdmissionDeal,   AdmissionPaper,  -12),
        (EasterEgg.FrankestainBook, PatchworkNovel,  9),
        (EasterEgg.PsychiatryBook,  NervesTextbook,  -6),
    ];

    /// <returns>All of them, hidden, by their kind.</returns>
    public static GameObject[] AddTo(GameObject floor)
    {
        // Count is 5, so the slots are 0 to 4; Undefined, 6, lies outside and must not be used as
        // an index.
        var finds = new GameObject[(int)EasterEgg.Count];
        foreach (var (kind, shape, yaw) in Things)
        {
            var find = finds[(int)kind] = floor.Part(kind.ToString(), Surfaces.Worn, shape);
            // A turn about the vertical alone, so the thing stays flat on the lining.
            find.Transform.LocalEulerAngles = new(0, yaw, 0);
            find.SetActive(false);
        }
        return finds;
    }

    private static void RecordPlayer(MeshBuilder mesh)
    {
        // A Block is placed by its underside: this case is 0.17 high, so what stands on it starts
        // at y = 0.17.
        mesh.Paint(Palette.Brass[1], Palette.Brass[3]).Block(0, 0, 0, 0.84f, 0.17f, 0.68f, 0.04f);
        mesh.Paint(Palette.Iron[1], Palette.Iron[4]).Cylinder(new(-0.09f, 0.17f, -0.02f), 0.28f, 0.03f, 14, 0.01f);
        // The second disc is narrower but higher, 0.17 against 0.19 in radius, so a rim 0.02 wide
        // stays visible around it.
        mesh.Paint(Palette.Iron[3]).Cylinder(new(-0.09f, 0.2f, -0.02f), 0.19f, 0.004f, 14).Paint(Palette.Iron[1]).Cylinder(new(-0.09f, 0.2f, -0.02f), 0.17f, 0.008f, 14);
        mesh.Paint(Palette.Blood[3]).Cylinder(new(-0.09f, 0.2f, -0.02f), 0.09f, 0.014f, 10).Paint(Palette.Iron[7]).Cylinder(new(-0.09f, 0.2f, -0.02f), 0.016f, 0.05f, 5);
        // The arm starts at 0.25, inside the post that ends at 0.17 + 0.09 = 0.26, so no gap shows
        // between them.
        mesh.Paint(Palette.Brass[4], Palette.Brass[5]).Cylinder(new(0.3f, 0.17f, 0.2f), 0.05f, 0.09f, 7)
            .Tube([new(0.3f, 0.25f, 0.2f), new(0.26f, 0.25f, -0.06f), new(0.09f, 0.23f, -0.14f)], 0.018f, 5);
        mesh.Paint(Palette.Bone[2]).Cylinder(new(0.32f, 0.17f, -0.2f), 0.04f, 0.03f, 6).Cylinder(new(0.32f, 0.17f, -0.09f), 0.03f, 0.03f, 6);
    }

    /// <summary>A hammer for knees, a mirror for mouths, tongs for whatever is left.</summary>
    private static void Instruments(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Iron[5], Palette.Iron[7]).Block(0, 0, 0, 0.94f, 0.03f, 0.66f, 0.01f);
        // Each turn draws one short and one long wall, mirrored by the sign. A Box is placed by
        // its centre, so the walls reach from 0.01 to 0.09 and overlap the plate.
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            mesh.Box(new(0.46f * side, 0.05f, 0), new(0.04f, 0.08f, 0.66f), 0.015f).Box(new(0, 0.05f, 0.32f * side), new(0.94f, 0.08f, 0.04f), 0.015f);
        mesh.Paint(Palette.Water[1]).Box(new(0, 0.035f, 0), new(0.84f, 0.012f, 0.56f));

        // At moves and turns what is drawn after it until the next At, so each tool is laid out
        // straight along its own z and then put askew on the tray.
        mesh.At(new(-0.26f, 0.07f, 0), new(0, 8, 0)).Paint(Palette.Iron[6], Palette.Iron[7]).Tube([new(0, 0, -0.24f), new(0, 0, 0.14f)], 0.02f, 5)
            .Paint(Palette.Blood[2], Palette.Blood[3]).Box(new(0, 0.01f, 0.17f), new(0.22f, 0.07f, 0.1f), 0.03f);
        // The glass ends at 0.024 and its metal disc at 0.018, so the glass stands out, with a
        // metal rim around it.
        mesh.At(new(0.01f, 0.07f, 0), new(0, -6, 0)).Paint(Palette.Iron[6], Palette.Iron[7]).Tube([new(0, 0, -0.25f), new(0, 0, 0.1f)], 0.016f, 5)
            .Cylinder(new(0, -0.012f, 0.17f), 0.085f, 0.03f, 10).Paint(Palette.Water[3]).Cylinder(new(0, 0.012f, 0.17f), 0.062f, 0.012f, 10);
        // The two arms mirror each other in x and cross where x passes 0, nine tenths along the
        // first stretch: z = -0.17 + 0.9 * 0.23 = 0.037.
        mesh.At(new(0.27f, 0.07f, 0), new(0, 5, 0)).Paint(Palette.Iron[6], Palette.Iron[7])
            .Tube([new(-0.09f, 0, -0.17f), new(0.01f, 0, 0.06f), new(0.02f, 0, 0.25f)], 0.016f, 5).Tube([new(0.09f, 0, -0.17f), new(-0.01f, 0, 0.06f), new(-0.02f, 0, 0.25f)], 0.016f, 5)
            .Ring(new(-0.1f, 0, -0.22f), 0.05f, 0.014f, 8, 4).Ring(new(0.1f, 0, -0.22f), 0.05f, 0.014f, 8, 4);
        // Puts the frame back, or shapes drawn later with this builder would be placed like the
        // tongs.
        mesh.At(Vector3.Zero);
    }

    /// <summary>Signed, stamped, and the photograph is missing its face.</summary>
    private static void AdmissionPaper(MeshBuilder mesh)
    {
        // The upper sheet ends at 0.02. Marks 0.004 thick and centred on 0.022 lie right on it.
        const float paper = 0.022f;
        // The lower sheet is shifted and turned by 7 degrees, so its edges look out from under the
        // upper one.
        mesh.Paint(Palette.Bone[1], Palette.Bone[2]).At(new(0.03f, 0, 0.02f), new(0, 7, 0)).Block(0, 0, 0, 0.64f, 0.01f, 0.88f).At(Vector3.Zero);
        mesh.Paint(Palette.Bone[2], Palette.Iron[7]).Block(0, 0.01f, 0, 0.64f, 0.01f, 0.88f);
        mesh.Paint(Palette.Iron[1]).Box(new(0, paper, 0.36f), new(0.42f, 0.004f, 0.05f)).Box(new(-0.18f, paper, 0.18f), new(0.19f, 0.004f, 0.22f));
        mesh.Paint(Palette.Bone[1]).Cylinder(new(-0.18f, paper, 0.2f), 0.05f, 0.005f, 8).Box(new(-0.18f, paper + 0.002f, 0.11f), new(0.13f, 0.005f, 0.06f));
        mesh.Paint(Palette.Iron[4]);
        // Widths alternate between 0.28 and 0.23. The longest line starts at x = -0.03, clear of
        // the photograph, which ends at -0.085.
        for (var line = 0; line < 4; line++)
            mesh.Box(new(0.11f, paper, 0.27f - 0.06f * line), new(0.28f - 0.05f * (line % 2), 0.004f, 0.016f));
        // Each narrower line also moves left by half of what it loses, so all start at x = -0.25:
        // a width of 0.44 is centred on -0.03, one of 0.38 on -0.06.
        for (var line = 0; line < 5; line++)
            mesh.Box(new(-0.03f * (line % 3), paper, -0.02f - 0.06f * line), new(0.5f - 0.06f * (line % 3), 0.004f, 0.016f));
        mesh.Paint(Palette.Blood[3]).At(new Vector3(0.15f, paper + 0.003f, -0.28f), new Vector3(0, 20, 0), 0.9f).Ring(Vector3.Zero, 0.11f, 0.012f, 12, 3).Box(Vector3.Zero, new(0.17f, 0.008f, 0.045f)).At(Vector3.Zero);
        mesh.Paint(Palette.Water[1]).Tube([new(-0.25f, paper, -0.37f), new(-0.18f, paper, -0.33f), new(-0.14f, paper, -0.38f), new(-0.06f, paper, -0.34f), new(0, paper, -0.37f)], 0.007f, 3);
        // Reaches from z = 0.35 to 0.47, past the sheet's edge at 0.44, as a clip does.
        mesh.Paint(Palette.Iron[6]).Box(new(-0.24f, paper, 0.41f), new(0.03f, 0.012f, 0.12f));
    }

    /// <summary>A face of several people looks from the cover.</summary>
    private static void PatchworkNovel(MeshBuilder mesh)
    {
        Book(mesh, Palette.Enamel[1], Palette.Enamel[2]);
        // Half the thickness of an ornament of 0.01 above the cover at 0.2, so that such an
        // ornament rests on it.
        const float cover = 0.205f;
        mesh.Paint(Palette.Brass[4]).Box(new(0.02f, cover, 0.33f), new(0.42f, 0.01f, 0.05f)).Box(new(0.02f, cover, -0.35f), new(0.26f, 0.01f, 0.03f));
        // The two upper patches meet at x = 0.025, where the stitches of the seam are laid.
        mesh.Paint(Palette.Enamel[4]).Box(new(-0.07f, cover, 0.02f), new(0.19f, 0.012f, 0.42f)).Paint(Palette.Enamel[3]).Box(new(0.115f, cover, 0.05f), new(0.18f, 0.012f, 0.36f)).Paint(Palette.Bone[1]).Box(new(0.02f, cover + 0.002f, -0.17f), new(0.3f, 0.012f, 0.12f));
        // Eyes and mouth are raised further than the patches, whose tops would otherwise hide
        // them.
        mesh.Paint(Palette.Iron[0]).Box(new(-0.07f, cover + 0.008f, 0.07f), new(0.08f, 0.01f, 0.05f)).Box(new(0.11f, cover + 0.008f, 0.09f), new(0.06f, 0.01f, 0.06f)).Box(new(0.02f, cover + 0.01f, -0.14f), new(0.22f, 0.01f, 0.022f));
        // Stitches along the seam, and over the mouth.
        for (var i = 0; i < 5; i++)
            mesh.Box(new(0.026f, cover + 0.008f, 0.2f - 0.06f * i), new(0.07f, 0.01f, 0.014f)).Box(new(-0.07f + 0.045f * i, cover + 0.012f, -0.14f), new(0.014f, 0.01f, 0.07f));
        // The bolts touch the outer edges of the patches, at x = -0.165 and 0.205.
        mesh.Paint(Palette.Iron[5]).Box(new(-0.2f, cover, -0.08f), new(0.07f, 0.03f, 0.05f), 0.01f).Box(new(0.24f, cover, -0.08f), new(0.07f, 0.03f, 0.05f), 0.01f);
    }

    /// <summary>A brain with roots.</summary>
    private static void NervesTextbook(MeshBuilder mesh)
    {
        Book(mesh, Palette.Water[1], Palette.Water[2]);
        const float cover = 0.205f;
        mesh.Paint(Palette.Iron[7]).Box(new(0.02f, cover, 0.34f), new(0.44f, 0.01f, 0.07f)).Paint(Palette.Blood[2]).Box(new(0.02f, cover, -0.38f), new(0.5f, 0.01f, 0.04f));
        mesh.Paint(Palette.Holy[3]).Cylinder(new(0.02f, cover, 0.16f), 0.14f, 0.01f, 9).Box(new(0.02f, cover + 0.005f, 0.05f), new(0.12f, 0.01f, 0.08f));
        mesh.Paint(Palette.Holy[1]).Box(new(0.02f, cover + 0.012f, 0.17f), new(0.014f, 0.006f, 0.24f));
        // The folds on the right lie 0.02 lower than those on the left, so the halves don't mirror
        // each other.
        for (var i = 0; i < 3; i++)
            mesh.Box(new(-0.05f, cover + 0.012f, 0.24f - 0.07f * i), new(0.09f, 0.006f, 0.014f)).Box(new(0.09f, cover + 0.012f, 0.22f - 0.07f * i), new(0.09f, 0.006f, 0.014f));
        mesh.Paint(Palette.Brass[5]).Tube([new(0.02f, cover, 0.05f), new(0.02f, cover, -0.3f)], 0.014f, 4);
        for (var i = 0; i < 3; i++)
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                // Roots leave the cord in pairs and get shorter downwards: the first pair starts
                // at z = -0.02 and reaches 0.19 sideways, the third starts at -0.19 and reaches
                // 0.13.
                var z = -0.02f - 0.085f * i;
                mesh.Tube([new(0.02f, cover, z), new(0.02f + 0.09f * side, cover, z - 0.03f), new(0.02f + (0.19f - 0.03f * i) * side, cover, z - 0.09f)], 0.009f, 3);
            }
    }

    /// <summary>Lies on its back; the cover is at a height of 0.2.</summary>
    private static void Book(MeshBuilder mesh, Color cover, Color edges) => mesh
        .Paint(Palette.Bone[1], Palette.Bone[2]).Block(0.02f, 0.02f, 0, 0.56f, 0.16f, 0.82f)
        .Paint(cover, edges).Block(0, 0, 0, 0.64f, 0.025f, 0.88f, 0.01f).Block(0, 0.175f, 0, 0.64f, 0.025f, 0.88f, 0.01f).Block(-0.31f, 0, 0, 0.04f, 0.2f, 0.88f, 0.015f);
}
