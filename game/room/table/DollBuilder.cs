/*
 * Builds the doll from two meshes and five named anchors. The head is a part of its own because
 * DollScript hides it while any bone is equipped; the torso stays. ItemOrganizerBuilder finds the
 * anchors by name once the doll is in the room.
 */
namespace Quarnvale;

/// <summary>A bare puppet on the wall; bones found in the run take the places of its limbs.</summary>
public static class DollBuilder
{
    public static GameObject Build()
    {
        var doll = new GameObject("Doll");
        doll.Part("Torso", Surfaces.Worn, Torso);
        // Neck, shoulders, then legs. ItemOrganizerBuilder needs one anchor for each of
        // MAX_SKELETONS_EQUIPPED, so the count must not fall below five, and index 0 must stay
        // where the head was.
        ReadOnlySpan<Vector3> places = [new(0, 2.28f, -0.1f), new(-0.6f, 2.12f, -0.1f), new(0.6f, 2.12f, -0.1f), new(-0.32f, 0.5f, -0.25f), new(0.32f, 0.5f, -0.25f)];
        for (var i = 0; i < places.Length; i++)
            doll.Anchor($"Bone {i}", places[i]);
        doll.Add(new DollScript { head = doll.Part("Head", Surfaces.Worn, Head, new(0.12f, 2.5f, -0.12f)) });
        return doll;
    }

    private static void Torso(MeshBuilder mesh)
    {
        // A board on the wall, a hook, strings, and a stitched body.
        mesh.Paint(Palette.Brass[0], Palette.Brass[2]).Box(new(0, 1.8f, 0.34f), new(1.7f, 3.5f, 0.1f), 0.04f);
        mesh.Paint(Palette.Iron[5]).Tube([new(0, 3.3f, 0.3f), new(0, 3.35f, -0.1f), new(0, 3.2f, -0.2f)], 0.05f, 5);
        mesh.Paint(Palette.Bone[2]).Tube([new(0, 3.25f, -0.15f), new(0, 2.3f, -0.05f)], 0.02f, 4).Tube([new(0, 3.25f, -0.15f), new(-0.6f, 2.1f, -0.05f)], 0.015f, 4).Tube([new(0, 3.25f, -0.15f), new(0.6f, 2.1f, -0.05f)], 0.015f, 4);
        // The points are radius and height above 1.05, so the neck ends at 1.05 + 1.25 = 2.3,
        // where the middle string arrives.
        mesh.Paint(Palette.Bone[1], Palette.Bone[2]).Lathe(new(0, 1.05f, 0.02f), [new(0.2f, 0), new(0.34f, 0.2f), new(0.26f, 0.6f), new(0.42f, 1.05f), new(0.14f, 1.25f)], 8);
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
            mesh.Ball(new(x * 0.5f, 2.12f, 0), 0.14f, 6).Ball(new(x * 0.22f, 0.98f, 0), 0.14f, 6);
        mesh.Paint(Palette.Blood[2]).Box(new(0, 1.75f, -0.33f), new(0.05f, 0.6f, 0.04f));
        // The stitches, at 1.52, 1.67, 1.82 and 1.97, cross a seam that runs from 1.45 to 2.05.
        // They lie 0.01 further forward, so that the faces don't coincide.
        for (var i = 0; i < 4; i++)
            mesh.Box(new(0, 1.52f + i * 0.15f, -0.34f), new(0.18f, 0.035f, 0.04f));
        mesh.KeepFront().Hollow(0.5f);
    }

    /// <summary>It hangs on its last thread.</summary>
    private static void Head(MeshBuilder mesh)
    {
        // The tilt holds for all that follows, so eyes and mouth lean with the ball. The head is
        // modelled about the origin; Build gives it its place.
        mesh.At(Vector3.Zero, new(18, 0, -24)).Paint(Palette.Bone[2], Palette.Bone[2]).Ball(Vector3.Zero, new Vector3(0.27f, 0.3f, 0.24f), 9)
            .Paint(Palette.Iron[0]).Ball(new(-0.1f, 0.04f, -0.22f), 0.055f, 6).Ball(new(0.1f, 0.04f, -0.22f), 0.055f, 6)
            .Paint(Palette.Blood[2]).Box(new(0, -0.11f, -0.23f), new(0.2f, 0.03f, 0.04f));
        for (var i = -1; i <= 1; i++)
            mesh.Box(new(i * 0.07f, -0.11f, -0.235f), new(0.022f, 0.08f, 0.04f));
    }
}
