/*
 * Builds the magazine rack from a leaning frame with three shelves, four magazines for show and
 * one that can be read. The readable one is a part of its own, so that MagazinesHolderScript can
 * hide it while it is being read and leave the rest standing.
 */
using static Quarnvale.PromptGuideScript;

namespace Quarnvale;

/// <summary>Something to read by the toilet.</summary>
public static class MagazinesHolderBuilder
{
    public static GameObject Build()
    {
        var rack = new GameObject("Magazine Rack").Solid(RoomPlan.MagazineRack.Size);
        rack.Part("Rack", Surfaces.Worn, static mesh =>
        {
            mesh.Paint(Palette.Iron[4]);
            foreach (var x in (ReadOnlySpan<float>)[-0.56f, 0.56f])
                mesh.Tube([new(x, 0, -0.3f), new(x, 2, 0), new(x, 4.4f, 0.25f)], 0.06f, 5).Tube([new(x, 0, 0.35f), new(x, 2, 0)], 0.05f, 5);
            // Each shelf is 1.15 higher and 0.13 farther back than the one below, following the
            // lean of the legs.
            for (var shelf = 0; shelf < 3; shelf++)
                mesh.Paint(Palette.Iron[4]).Box(new(0, 1.1f + shelf * 1.15f, -0.22f + shelf * 0.13f), new(1.16f, 0.06f, 0.42f)).Box(new(0, 1.3f + shelf * 1.15f, -0.42f + shelf * 0.13f), new(1.16f, 0.06f, 0.04f));
            // Whole division gives the row and the remainder the column: 3 is row 1, column 1, on
            // the right of the second shelf, tilted by 8 degrees. The top shelf, at 3.4, stays
            // free for the readable one.
            for (var i = 0; i < 4; i++)
                mesh.At(new(i % 2 * 0.52f - 0.26f, 1.62f + i / 2 * 1.15f, -0.2f + i / 2 * 0.13f), new(7, 0, i * 5 - 7))
                    .Paint((i % 4) switch { 0 => Palette.Holy[2], 1 => Palette.Enamel[3], 2 => Palette.Water[2], _ => Palette.Blood[2] }).Box(Vector3.Zero, new(0.5f, 0.9f, 0.05f))
                    .Paint(Palette.Bone[2]).Box(new(0, 0.28f, -0.03f), new(0.4f, 0.14f, 0.02f));
            mesh.At(Vector3.Zero).KeepFront().Hollow(0.4f).Fade(0, 2, 0.5f);
        });
        // The one that can be read shows its cover.
        var magazine = rack.Part("Readable Magazine", Surfaces.Worn, static mesh => mesh.At(Vector3.Zero, new(7, 0, 0))
            .Paint(Palette.Brass[4], Palette.Brass[5]).Box(Vector3.Zero, new(0.85f, 1.05f, 0.07f), 0.02f)
            .Paint(Palette.Blood[2]).Box(new(0, 0.36f, -0.04f), new(0.7f, 0.2f, 0.02f))
            .Paint(Palette.Iron[1]).Box(new(0, -0.12f, -0.04f), new(0.6f, 0.55f, 0.02f))
            .Paint(Palette.Bone[2]).Ball(new(0, -0.08f, -0.05f), new Vector3(0.18f, 0.2f, 0.03f), 8), new(0, 4, 0));
        magazine.Selectable(GuideType.magazineRead, GameplayMaster.FCall_MagazineRead);
        rack.Lamp(Palette.Brass[4], 0.6f, 3.5f, new(0, 4.9f, -1.2f));
        // On the rack and not on the magazine, so that it keeps running while the magazine is
        // hidden and can bring it back.
        rack.Add(new MagazinesHolderScript { readableMagazine = magazine });
        return rack;
    }
}
