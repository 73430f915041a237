/*
 * Builds the closed room: floor, walls, ceiling, beams and pipes as meshes, and four invisible
 * boxes that stop the player at the walls. Build calls the mesh methods with a piece or side
 * number, from which each works out its own part of the room. Floor, Wall and Ceiling bake their
 * shading into the colours through Corner and Feet, which depend on the point alone, so
 * neighbouring pieces match at their seams. Side 0 is the wall at positive z, and a quarter turn
 * leads from each to the next.
 */
namespace Quarnvale;

/// <summary>Walls, floor and ceiling of riveted iron, enamelled to the height of a hand.</summary>
public static class ShellBuilder
{
    private const float Half = RoomPlan.HalfWidth;
    private const float Rail = 4.7f;

    public static GameObject Build()
    {
        var shell = new GameObject("Shell");
        // In pieces: each reckons only with the lamps that reach it, and what stands behind the player isn't drawn.
        for (var piece = 0; piece < 4; piece++)
            shell.Part("Floor", Surfaces.Floor, Floor, piece);
        // Two pieces for each of the four walls, see Wall.
        for (var piece = 0; piece < 8; piece++)
            shell.Part("Wall", Surfaces.Walls, Wall, piece);
        shell.Part("Ceiling", Surfaces.Walls, Ceiling);
        shell.Part("Beams", Surfaces.Worn, CeilingBeams);
        for (var side = 0; side < 4; side++)
        {
            shell.Part("Beams", Surfaces.Worn, Beams, side);
            shell.Part("Pipes", Surfaces.Worn, Pipes, side);
            // Anchor takes place and turn separately, so the place has to be turned here as well.
            // The middle lies 1 behind the wall and the box is 2 thick, which puts its inner face
            // exactly on the wall.
            var wall = shell.Anchor("Wall", Vector3.Transform(new(0, RoomPlan.Ceiling / 2, Half + 1), Angles.ToRotation(new(0, side * 90, 0))), new(0, side * 90, 0));
            wall.Layer = Layers.COLLISION;
            // The 4 extra units let each box reach 2 past both corners, so no gap is left where
            // two meet.
            wall.Add(new BoxCollider { Size = new(Half * 2 + 4, RoomPlan.Ceiling, 2) });
        }
        return shell;
    }

    /// <summary>A quarter each.</summary>
    private static void Floor(MeshBuilder mesh, int piece)
    {
        mesh.TexturesPerUnit = 0.25f;
        var hole = RoomPlan.TrapdoorHalfWidth;
        // Whole-number division and remainder make a grid of two by two: piece 3 starts at 0, 0
        // and piece 0 at -Half, -Half.
        var (left, near) = (piece % 2 * Half - Half, piece / 2 * Half - Half);
        // Tiles of one unit, left out over the trapdoor. A half width of 1 would drop those
        // starting at -1 and 0, four in all; it has to be a whole number, or the hole comes out
        // lopsided. The first point given to Face lies on the side turned away from the player,
        // here below the floor.
        for (var x = left; x < left + Half; x++)
            for (var z = near; z < near + Half; z++)
                if (x < -hole || x >= hole || z < -hole || z >= hole)
                    mesh.Face(new(x, -1, z), Color.White, new(x, 0, z), new(x, 0, z + 1), new(x + 1, 0, z + 1), new(x + 1, 0, z));
        mesh.Tint((point, _) => Corner(point) * Feet(point));
    }

    /// <summary>Half a wall each, round the room.</summary>
    private static void Wall(MeshBuilder mesh, int piece)
    {
        mesh.TexturesPerUnit = 0.25f;
        var (enamel, iron) = (new Color(0.55f, 1.15f, 0.82f), new Color(0.72f, 0.8f, 0.9f));
        // Piece 5 is the right half of the wall turned by 180 degrees: 5 / 2 * 90 and 5 % 2.
        mesh.At(Vector3.Zero, new(0, piece / 2 * 90, 0));
        var left = piece % 2 * Half - Half;
        // Rows are one unit high, so the row from 4 to 5 is still enamel and the colour changes at
        // 5, a little above the rail.
        for (var x = left; x < left + Half; x++)
            for (var y = 0; y < RoomPlan.Ceiling; y++)
                mesh.Face(new(x, y, Half + 1), y < 4.5f ? enamel : iron, new(x, y, Half), new(x, y + 1, Half), new(x + 1, y + 1, Half), new(x + 1, y, Half));
        // Darker towards the floor as well: 0.55 at the bottom, full from a height of 2.
        mesh.Tint((point, _) => Corner(point) * (0.55f + 0.45f * Math.Clamp(point.Y / 2, 0, 1)));
    }

    /// <summary>In pieces, so that the lamp leaves a pool of light in its middle.</summary>
    private static void Ceiling(MeshBuilder mesh)
    {
        const float piece = 2;
        const float height = RoomPlan.Ceiling;
        mesh.TexturesPerUnit = 0.25f;
        for (var x = -Half; x < Half; x += piece)
            for (var z = -Half; z < Half; z += piece)
                mesh.Face(new(x, height + 1, z), new(0.72f, 0.75f, 0.85f), new(x, height, z), new(x, height, z + piece), new(x + piece, height, z + piece), new(x + piece, height, z));
        // Height 0 switches off Corner's darkening below the ceiling, which would otherwise dim
        // this whole mesh to 0.7.
        mesh.Tint((point, _) => Corner(point with { Y = 0 }));
    }

    private static void Beams(MeshBuilder mesh, int side)
    {
        mesh.At(Vector3.Zero, new(0, side * 90, 0));
        Strip(mesh, 0, 0.5f, 0.18f, Palette.Iron[2], Palette.Iron[4]);
        Strip(mesh, Rail - 0.11f, Rail + 0.11f, 0.16f, Palette.Brass[2], Palette.Brass[4]);
        // Corner posts, and braces that carry the ceiling.
        mesh.Paint(Palette.Iron[3], Palette.Iron[5]).At(Vector3.Zero, new(0, side * 90 + 45, 0))
            .Box(new(0, 7.5f, Half * 1.414f), new(1.4f, 15, 1)).At(Vector3.Zero, new(0, side * 90, 0));
        // Two braces to a wall, at the same 4.4 as the beams in CeilingBeams. Their tops, from
        // 14.2 to 14.7, run into those beams, so the two have to move together.
        foreach (var x in (ReadOnlySpan<float>)[-4.4f, 4.4f])
            mesh.Profile(x, 0.36f, 0.06f, new(-Half, 10.4f), new(-Half + 0.4f, 10.6f), new(-Half + 0.7f, 12.4f), new(-Half + 2.4f, 14.2f), new(-Half + 2.4f, 14.7f), new(-Half, 14.7f));
        mesh.At(Vector3.Zero).Fade(0, 3, 0.5f);
    }

    private static void CeilingBeams(MeshBuilder mesh)
    {
        // The width of the room must be a multiple of this, or the last piece sticks out through
        // the wall.
        const float length = 4;
        mesh.Paint(Palette.Iron[3], Palette.Iron[5]);
        for (var from = -Half; from < Half; from += length)
        {
            var middle = from + length / 2;
            // Each step lays a piece of all four beams, two along z and two along x, so they cross
            // as a grid.
            foreach (var at in (ReadOnlySpan<float>)[-4.4f, 4.4f])
                mesh.Box(new(at, 14.6f, middle), new(0.5f, 0.8f, length)).Box(new(middle, 14.6f, at), new(length, 0.8f, 0.5f));
            mesh.Box(new(middle, 14.7f, 0), new(length, 0.6f, 0.5f));
        }
    }

    /// <summary>Runs along a whole wall: a front and a lit upper side.</summary>
    private static void Strip(MeshBuilder mesh, float from, float to, float thickness, Color front, Color upper)
    {
        // One point serves both faces because it lies behind the front and below the upper side.
        var (inner, behind) = (Half - thickness, new Vector3(0, from, Half));
        mesh.Face(behind, front, new(-Half, from, inner), new(-Half, to, inner), new(Half, to, inner), new(Half, from, inner));
        mesh.Face(behind, upper, new(-Half, to, inner), new(-Half, to, Half), new(Half, to, Half), new(Half, to, inner));
    }

    /// <summary>Of one wall, from the one with the slot machine on round to the right.</summary>
    private static void Pipes(MeshBuilder mesh, int side)
    {
        // Unlike Beams, this doesn't turn the mesh: the coordinates are those of the room, written
        // out for each wall, and don't follow a change of its width.
        switch (side)
        {
            case 0:
                mesh.Paint(Palette.Blood[1]).Tube([new(-8, 12.4f, 7.6f), new(2.4f, 12.4f, 7.6f), new(2.7f, 12.1f, 7.6f), new(2.7f, 9.6f, 7.6f), new(2.3f, 9.2f, 7.4f), new(1.6f, 9.2f, 7)], 0.18f, 6);
                break;
            case 1:
                mesh.Paint(Palette.Brass[2]).Tube([new(7.2f, 15, 7.4f), new(7.2f, 13, 7.4f), new(7.2f, 12.6f, 7), new(7.2f, 12.6f, -6.6f), new(7.2f, 12.2f, -7.2f), new(7.2f, 0, -7.3f)], 0.32f, 8);
                mesh.Paint(Palette.Iron[4]).Tube([new(7.6f, 11.8f, 8), new(7.6f, 11.8f, -8)], 0.14f, 6);
                // Sleeves where lengths meet, and a wheel that nobody dares to turn.
                mesh.Paint(Palette.Brass[3], Palette.Brass[5]);
                // Turned to lie along the pipe; each starts 0.2 before its place and is 0.4 long,
                // so it sits centred.
                foreach (var z in (ReadOnlySpan<float>)[-4, 0, 4])
                    mesh.At(new(7.2f, 12.6f, z), new(90, 0, 0)).Cylinder(new(0, -0.2f, 0), 0.42f, 0.4f, 8, 0.06f);
                // The stem is 0.5 long and reaches from the wheel at -6.75 back into the middle of
                // the falling pipe, near -7.25.
                mesh.Paint(Palette.Blood[3]).At(new(7.2f, 9, -6.75f), new(90, 0, 0)).Ring(Vector3.Zero, 0.42f, 0.07f, 10, 5).Box(Vector3.Zero, new(0.8f, 0.08f, 0.1f)).Box(Vector3.Zero, new(0.1f, 0.08f, 0.8f)).Cylinder(new(0, -0.5f, 0), 0.08f, 0.5f, 6);
                break;
            case 2:
                mesh.Paint(Palette.Enamel[2]).Tube([new(-8, 13.2f, -7.4f), new(6.4f, 13.2f, -7.4f), new(6.8f, 13.6f, -7.4f), new(6.8f, 15, -7.4f)], 0.24f, 7);
                mesh.Paint(Palette.Iron[4]).Tube([new(-7.3f, 13.2f, -7.1f), new(-7.3f, 5.2f, -7.2f), new(-7, 4.6f, -7)], 0.16f, 6);
                break;
            default:
                mesh.Paint(Palette.Enamel[2]).Tube([new(-7.5f, 14, -8), new(-7.5f, 14, 8)], 0.26f, 7);
                break;
        }
    }

    /// <summary>Where walls meet it is darker.</summary>
    private static float Corner(Vector3 point)
    {
        // Distances to the nearest wall in each direction. The larger one counts, so it gets dark
        // only where both are small: 1 unit from both walls gives 0.55 + 0.45 * 0.4 = 0.73, while
        // the middle of a wall stays bright.
        var (x, z) = (Half - Math.Abs(point.X), Half - Math.Abs(point.Z));
        return (0.55f + 0.45f * Math.Clamp(Math.Max(x, z) / 2.5f, 0, 1)) * (0.7f + 0.3f * Math.Clamp(RoomPlan.Ceiling - point.Y, 0, 4) / 4);
    }

    /// <summary>Soft shadows under what stands on the floor.</summary>
    private static float Feet(Vector3 point)
    {
        var light = 1f;
        foreach (var spot in RoomPlan.OnTheFloor)
        {
            // Turned into the object's own frame, where its footprint lies straight and the
            // distance to its edge can be taken for x and z apart.
            var near = Vector3.Transform(point - spot.Position, Quaternion.Inverse(Angles.ToRotation(new(0, spot.Yaw, 0))));
            var (x, z) = (Math.Max(0, Math.Abs(near.X) - spot.Size.X / 2), Math.Max(0, Math.Abs(near.Z) - spot.Size.Z / 2));
            // 0.3 beneath the object, 0.65 at a distance of 0.7, full light from 1.4. The darkest
            // shadow wins instead of multiplying, so objects close together don't turn the floor
            // black.
            light = Math.Min(light, 0.3f + 0.7f * Math.Clamp(MathF.Sqrt(x * x + z * z) / 1.4f, 0, 1));
        }
        return light;
    }
}
