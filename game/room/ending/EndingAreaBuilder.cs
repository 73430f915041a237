/*
 * Builds the walkable valley in code: Build makes one root far from the room, hangs meshes,
 * pillars, invisible walls and the lift on it, and returns it with its EndingAreaScript attached.
 * Each mesh has its own method that fills a MeshBuilder in the area's coordinates, with the spawn
 * point at the origin and the lift ahead on +z. The constants for the lift and the pipes are
 * shared by shapes, shading and walls, so a change to one moves them together.
 */
namespace Quarnvale;

/// <summary>
/// The floor of the drowned valley. The player comes out of a pillar and looks along +z: a row of dead lamps, and a warm light
/// at its end.
/// </summary>
public static class EndingAreaBuilder
{
    /// <summary>Farther from the room than anybody sees here.</summary>
    private static readonly Vector3 Place = new(0, 0, 1000);

    /// <summary>The air down there.</summary>
    public static readonly Color Haze = Color.Lerp(Palette.Water[1], Palette.Iron[5], 0.45f);

    /// <summary>
    /// Also the center of the ground's shading, so the dark patch moves along with the lift.
    /// </summary>
    private static readonly Vector3 Lift = new(0, 0, 121);
    private const float Aside = 19;
    private const float Behind = 138;
    private const float Pipe = 1.9f;

    /// <summary>
    /// The first stands right behind the spawn point, the others outside the side walls, where they
    /// are only seen. The index goes to PillarBuilder.Build as well, so another order gives the
    /// places to other pillars.
    /// </summary>
    private static readonly (Vector3 At, float Yaw)[] Pillars =
        [(new(0, 0, -15), 180), (new(-45, 0, 82), -28), (new(50, 0, 128), 21), (new(-43, 0, 206), -12)];

    public static GameObject Build()
    {
        var area = new GameObject("Ending Area");
        area.Transform.LocalPosition = Place;
        area.Part("Ground", Surfaces.Silt, Ground);
        area.Part("Dark", Surfaces.Glowing, Dark);
        area.Part("Pipes", Surfaces.Weathered, Pipes);
        area.Part("Dead Lamps", Surfaces.Weathered, DeadLamps);
        area.Part("Footprints", Surfaces.Glowing, Footprints);
        // At x = 34 it lies beyond the pipes, which run at 19, so the player can't reach it.
        area.Part("Boat", Surfaces.Weathered, Boat, new(34, -0.3f, 52)).Transform.LocalEulerAngles = new(0, 35, 24);
        area.Part("Light on the Floor", Surfaces.Beam, LightOnTheFloor);
        for (var i = 0; i < Pillars.Length; i++)
        {
            var pillar = PillarBuilder.Build(i);
            (pillar.Transform.LocalPosition, pillar.Transform.LocalEulerAngles) = (Pillars[i].At, new(0, Pillars[i].Yaw, 0));
            area.Transform.Hang(pillar);
        }
        AddWalls(area);

        // Made before the lift because LiftBuilder.Build takes it, and added to the area once the
        // lift hangs there.
        var script = new EndingAreaScript { spawnPoint = area.Anchor("Spawn Point", Vector3.Zero).Transform };
        var lift = LiftBuilder.Build(script);
        lift.Transform.LocalPosition = Lift;
        area.Transform.Hang(lift);
        area.Add(script);
        return area;
    }

    /// <summary>Nobody climbs over the pipes.</summary>
    private static void AddWalls(GameObject area)
    {
        // The walls run from z = -8 to 138: 146 long, with their middle at 146 / 2 - 8 = 65.
        var length = Behind + 8;
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            area.Anchor("Side", new(side * Aside, 0, length / 2 - 8)).Solid(new(2 * Pipe, 8, length));
        area.Anchor("End", new(0, 0, Behind)).Solid(new(2 * Aside, 8, 2 * Pipe));
        area.Anchor("Start", new(0, 0, -4.4f)).Solid(new(2 * Aside, 8, 2));
        // A trigger, so it stops nobody; it carries the concrete tag for the whole walk, from the
        // ground up to eye height.
        var floor = area.Anchor("Floor", new(0, RoomPlan.EyeHeight / 2, length / 2 - 8));
        floor.Tag = PlayerScript.CONCRETE_TAG;
        floor.Add(new BoxCollider { IsTrigger = true, Size = new(2 * Aside, RoomPlan.EyeHeight, length) });
    }

    private static void Ground(MeshBuilder mesh)
    {
        mesh.TexturesPerUnit = 1 / 9f;
        Disc(mesh, 0, 1, Color.White);
        // Darkest at the lift, with 0.4, and rising to 0.9 at a distance of 120, about as far as
        // the spawn point.
        mesh.Tint(static (point, _) => Palette.Iron[6] * (0.4f + 0.5f * Math.Clamp((point - Lift).Length() / 120, 0, 1)));
    }

    private static void Dark(MeshBuilder mesh)
    {
        // Two units below the pillars' tops, so they pass through it and no top shows. It faces
        // down, toward the player.
        Disc(mesh, PillarBuilder.Height - 2, -1, Color.White);
        // It has no edge, and it is as dark as the pillars where they end in it.
        mesh.Tint(static (point, _) => Color.Lerp(Palette.Iron[0] * 0.5f, Haze, Math.Clamp((new Vector2(point.X, point.Z - 60).Length() - 165) / 135, 0, 1)));
    }

    /// <summary>So fine that the haze lies evenly on it.</summary>
    private static void Disc(MeshBuilder mesh, float height, int up, Color color)
    {
        // Fifteen rings of twenty faces around z = 60, the middle of the walk. Dark measures its
        // shading from that same point, so the two have to agree.
        const int sides = 20;
        ReadOnlySpan<float> radii = [0, 12, 26, 44, 66, 92, 120, 150, 180, 210, 240, 270, 300, 330, 360, 390];
        // The first argument of Face is a point behind the surface: one unit below for the ground,
        // one above for the dark.
        for (var ring = 1; ring < radii.Length; ring++)
            for (var side = 0; side < sides; side++)
                mesh.Face(new(0, height - up, 60), color, At(radii[ring - 1], side), At(radii[ring], side), At(radii[ring], side + 1), At(radii[ring - 1], side + 1));

        Vector3 At(float radius, int side)
        {
            var (sin, cos) = MathF.SinCos(side * MathF.Tau / sides);
            return new(radius * sin, height, 60 + radius * cos);
        }
    }

    /// <summary>The mains of the valley. Dry.</summary>
    private static void Pipes(MeshBuilder mesh)
    {
        mesh.TexturesPerUnit = 1 / 8f;
        mesh.Paint(Palette.Iron[6]);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // Starts at x = 9 on either side, which leaves a gap for the pillar that the player
            // comes out of.
            var line = new List<Vector3> { new(side * 9, Pipe, -7), new(side * (Aside - 2), Pipe, -7), new(side * Aside, Pipe, -5) };
            for (var z = 10f; z < Behind - 5; z += 15)
                line.Add(new(side * Aside, Pipe, z));
            // Both sides end at x = 0, so the two pipes meet behind the lift and close the way.
            line.AddRange([new(side * Aside, Pipe, Behind - 2), new(side * (Aside - 2), Pipe, Behind), new(0, Pipe, Behind)]);
            mesh.Tube([.. line], Pipe, 8);
            // Collars, halfway between the points of the straight run. Turned by 90 degrees they
            // lie along the pipe, and the last At puts the builder back, or the second pipe would
            // be drawn out of place.
            for (var z = 2.5f; z < Behind; z += 15)
                mesh.At(new(side * Aside, Pipe, z), new(90, 0, 0)).Cylinder(new(0, -0.5f, 0), Pipe + 0.35f, 1, 8).At(Vector3.Zero);
        }
        // Light from above without a lamp: 0.85 on top, 0.4 at the sides, 0.12 underneath.
        mesh.Tint(static (point, normal) => Math.Max(0.12f, 0.4f + 0.45f * normal.Y));
    }

    /// <summary>Street lamps that no longer shine, nearly all of them leaning a little.</summary>
    private static void DeadLamps(MeshBuilder mesh)
    {
        mesh.TexturesPerUnit = 1 / 8f;
        for (var i = 0; i < 8; i++)
        {
            // Lamps alternate, even ones at +x, with their arms toward the middle. The lean looks
            // random but is the same in every build: -4.5 degrees for the first, -0.9 for the
            // second, 0 for the fifth.
            var (side, lean) = (1 - i % 2 * 2, (i * 37 % 11 - 5) * 0.9f);
            mesh.At(new(side * 7, 0, 9 + i * 14), new(0, 0, lean)).Paint(Palette.Iron[4]).Box(new(0, 0.4f, 0), new(1.2f, 0.8f, 1.2f), 0.15f)
                .Tube([new(0, 0.6f, 0), new(0, 9, 0), new(-side * 0.6f, 10, 0), new(-side * 2, 10.2f, 0)], 0.18f, 6)
                .Lathe(new(-side * 2, 9, 0), [new(0.9f, 0), new(0.75f, 0.3f), new(0.25f, 0.8f), new(0.12f, 1.2f)], 8)
                .Paint(Palette.Water[0]).Ball(new(-side * 2, 8.9f, 0), 0.42f, 6);
        }
        mesh.At(Vector3.Zero).Tint(static (_, normal) => Math.Max(0.15f, 0.42f + 0.35f * normal.Y - 0.1f * normal.Z));
    }

    /// <summary>They lead halfway and end there, both feet side by side.</summary>
    private static void Footprints(MeshBuilder mesh)
    {
        const int steps = 26;
        for (var i = 0; i <= steps; i++)
        {
            var side = i % 2 * 2 - 1;
            // The last two prints share z = 6 + 2.1 * 25 = 58.5, one for each foot.
            var z = 6 + 2.1f * Math.Min(i, steps - 1);
            // The track sways by 0.7 to each side. The cosine turns the feet along with it: the
            // steepest slope, 0.7 / 9, is a little over 4 degrees. The 7 turns the toes outward.
            mesh.At(new(side * 0.55f + 0.7f * MathF.Sin(z / 9), 0.15f, z), new(0, side * 7 + 4 * MathF.Cos(z / 9), 0));
            Print(mesh, 0.25f, 0.27f, 0.42f);
            Print(mesh, -0.42f, 0.22f, 0.26f);
        }
        mesh.At(Vector3.Zero);
    }

    /// <summary>
    /// One oval, called once for the ball of the foot and once for the smaller heel behind it.
    /// </summary>
    private static void Print(MeshBuilder mesh, float ahead, float width, float length)
    {
        Span<Vector3> outline = stackalloc Vector3[8];
        for (var i = 0; i < outline.Length; i++)
        {
            // Half a step of offset puts a flat edge at toe and heel instead of a corner.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / outline.Length);
            outline[i] = new(width * sin, 0, ahead + length * cos);
        }
        mesh.Face(new(0, -1, ahead), Palette.Iron[1], outline);
    }

    /// <summary>It has been lying there since there was water.</summary>
    private static void Boat(MeshBuilder mesh)
    {
        mesh.TexturesPerUnit = 1 / 8f;
        // Half the boat's width at the rim, from the pointed bow at z = -6 to the stern at 6.8.
        ReadOnlySpan<float> widths = [0, 1.7f, 2.3f, 2.2f, 1.6f];
        for (var i = 1; i < widths.Length; i++)
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                var (from, to, a, b) = ((i - 1) * 3.2f - 6, i * 3.2f - 6, side * widths[i - 1], side * widths[i]);
                mesh.Face(new(0, 2, (from + to) / 2), Palette.Blood[2], new(a, 2.6f, from), new(b, 2.6f, to), new(b * 0.5f, 0, to), new(a * 0.5f, 0, from));
                // The same corners as the face before, but with the reference point outside, so
                // this one is seen from within.
                mesh.Face(new(side * 9, 2, (from + to) / 2), Palette.Brass[1], new(a, 2.6f, from), new(b, 2.6f, to), new(b * 0.5f, 0, to), new(a * 0.5f, 0, from));
                // The boards lie at 1.1 of 2.6. The hull widens from 0.5 to 1 over that height, so
                // there it is 0.5 + 0.5 * 1.1 / 2.6 = 0.71 wide.
                mesh.Face(new(0, 0, (from + to) / 2), Palette.Brass[1], new(0, 1.1f, from), new(0, 1.1f, to), new(b * 0.71f, 1.1f, to), new(a * 0.71f, 1.1f, from));
            }
        // The bench sits at the widest rib. The stern board repeats the hull's last cross-section,
        // 1.6 at the rim and 0.8 below, so that no gap is left.
        mesh.Paint(Palette.Brass[2]).Box(new(0, 1.9f, 0.4f), new(3.7f, 0.2f, 0.9f))
            .At(new(0, 0, 6.8f)).Extrude([new(-0.8f, 0), new(0.8f, 0), new(1.6f, 2.6f), new(-1.6f, 2.6f)], 0.2f).At(Vector3.Zero)
            .Tint(static (_, normal) => 0.5f + 0.3f * normal.Y);
    }

    /// <summary>The wet floor has it too, all the way to the player.</summary>
    private static void LightOnTheFloor(MeshBuilder mesh)
    {
        // High enough that it doesn't flicker from afar, where corners jump farther than the ground is below.
        ReadOnlySpan<(float Z, float HalfWidth, float Height)> strip = [(28, 1.6f, 0.3f), (60, 2.4f, 0.3f), (90, 3.4f, 0.3f), (112, 4.8f, 0.3f), (116, 5, 0.05f)];
        for (var i = 1; i < strip.Length; i++)
        {
            var (from, to) = (strip[i - 1], strip[i]);
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                mesh.Face(new(0, -1, from.Z), Color.White, new(0, from.Height, from.Z), new(0, to.Height, to.Z), new(side * to.HalfWidth, to.Height, to.Z), new(side * from.HalfWidth, from.Height, from.Z));
        }
        // Only the middle line has x = 0 exactly, so the light fades out toward both edges. Along
        // z it grows from 0 at 28 to 0.55 at 116, with 0.2 at 60.
        mesh.Tint(static (point, _) => Palette.Brass[4] * (point.X != 0 ? 0 : Math.Clamp((point.Z - 28) / 88, 0, 1) * 0.55f));
    }
}
