/*
 * Builds a shelf and, on it, three complete sets of belongings, of which a room shows one. Build
 * makes the board and then calls Sleeper, Seamstress and Believer; each hangs its meshes and lamp
 * on an anchor of its own and returns that. The anchors go to a RoomScript, whose Start leaves one
 * of them active, picked by the count of good endings. Things are placed by plain numbers measured
 * from the shelf's middle, with the top of the board at height 0.
 */
namespace Quarnvale;

/// <summary>A shelf up in the corner, and what somebody left there who lived here before. Each room had somebody else.</summary>
public static class LodgersBuilder
{
    private const float HalfWidth = 2.4f;
    /// <summary>
    /// The board is 2 deep with its middle at 0, so this is its edge towards the room.
    /// </summary>
    private const float Front = -1;

    /// <summary>From the wrist up, its thumb first.</summary>
    private static readonly Vector2[] LeftGlove =
    [
        new(-0.12f, 0), new(-0.13f, 0.16f), new(-0.32f, 0.3f), new(-0.25f, 0.38f), new(-0.16f, 0.32f),
        new(-0.2f, 0.68f), new(-0.11f, 0.7f), new(-0.08f, 0.42f), new(-0.06f, 0.76f), new(0.03f, 0.76f), new(0.03f, 0.42f),
        new(0.08f, 0.72f), new(0.16f, 0.7f), new(0.12f, 0.4f), new(0.22f, 0.6f), new(0.28f, 0.55f), new(0.17f, 0.24f), new(0.13f, 0),
    ];

    public static GameObject Build()
    {
        var shelf = new GameObject("Lodger's Shelf");
        shelf.Part("Shelf", Surfaces.Worn, Shelf);
        // The order counts: RoomScript takes the good endings modulo the length, so after 4
        // endings 4 % 3 = 1 shows the Seamstress. Another entry shifts who appears from the third
        // ending on.
        shelf.Add(new RoomScript { movableDecroationsHolders = [Sleeper(shelf), Seamstress(shelf), Believer(shelf)] });
        return shelf;
    }

    private static void Shelf(MeshBuilder mesh)
    {
        // The middle lies half a thickness down, which puts the upper side at exactly 0, where the
        // three corners begin to stack.
        mesh.Paint(Palette.Brass[1], Palette.Brass[2]).Box(new(0, -0.12f, 0), new(2 * HalfWidth, 0.24f, 2), 0.04f);
        mesh.Paint(Palette.Iron[4], Palette.Iron[5]);
        foreach (var x in (ReadOnlySpan<float>)[-2, 2])
            mesh.Box(new(x, -0.3f, 0), new(0.14f, 0.14f, 2)).Tube([new(x, -0.3f, -0.8f), new(x, -0.8f, 1.05f)], 0.06f, 5);
        mesh.Hollow(0.4f);
    }

    /// <summary>Counted the days. The last group isn't full.</summary>
    private static GameObject Sleeper(GameObject shelf)
    {
        var corner = shelf.Anchor("Sleeper", Vector3.Zero);
        corner.Part("Bed", Surfaces.Worn, static mesh => mesh
            .Paint(Palette.Iron[4], Palette.Iron[6]).Tube([new(-2.2f, 0, -0.8f), new(-2.2f, 1.5f, -0.8f), new(-2.2f, 1.5f, 0.8f), new(-2.2f, 0, 0.8f)], 0.07f, 5)
            .Tube([new(-2.2f, 1, -0.8f), new(-2.2f, 1, 0.8f)], 0.05f, 5).Tube([new(2.25f, 0, -0.8f), new(2.25f, 0.9f, -0.8f), new(2.25f, 0.9f, 0.8f)], 0.07f, 5)
            // Sunk in so far that no lower edge looks down: light from below would reach it through the board.
            .Paint(Palette.Bone[1], Palette.Bone[2]).Box(new(0, 0.2f, 0), new(4.3f, 0.7f, 1.7f), 0.12f)
            .Paint(Palette.Bone[2]).At(new(-1.6f, 0.62f, 0), new(0, 8, 6)).Box(Vector3.Zero, new(0.9f, 0.46f, 1.3f), 0.12f).At(Vector3.Zero)
            // A blanket of patches, pushed back as by somebody who got up.
            .Paint(Palette.Holy[1], Palette.Holy[2]).Box(new(1, 0.6f, 0), new(2.3f, 0.26f, 1.8f), 0.1f).Box(new(1.1f, 0, -0.96f), new(1.9f, 1.5f, 0.14f), 0.05f)
            .Paint(Palette.Blood[2]).Box(new(0.6f, 0.1f, -1.04f), new(0.5f, 0.5f, 0.04f)).Paint(Palette.Enamel[3]).Box(new(1.5f, -0.3f, -1.04f), new(0.55f, 0.5f, 0.04f))
            .Paint(Palette.Brass[3]).Box(new(1.4f, 0.4f, -1.04f), new(0.45f, 0.4f, 0.04f)).Hollow(0.4f));
        corner.Part("Calendar", Surfaces.Glowing, static mesh =>
        {
            // 68 strokes: thirteen full groups of five and a last one of three, in two rows of
            // seven groups.
            const int days = 5 * 14 - 2;
            mesh.Paint(Palette.Bone[1] * 0.8f);
            for (var day = 0; day < days; day++)
            {
                // Day 37 is week 7, mark 2: the first group of the second row, and its third
                // stroke.
                var (week, mark) = (day / 5, day % 5);
                var at = new Vector3(-1.9f + week % 7 * 0.62f, 2.9f - week / 7 * 0.75f, 0.98f);
                // The tilt comes out as -4, 0, 4 and -2 degrees for the four upright strokes, the
                // same in each group. The fifth is longer and lies across them, its middle at
                // 0.15, halfway between the first stroke at 0 and the fourth at 0.3.
                if (mark < 4)
                    mesh.At(at + new Vector3(mark * 0.1f, 0, 0), new(0, 0, (day * 7 % 5 - 2) * 2)).Box(Vector3.Zero, new(0.035f, 0.48f, 0.02f));
                else
                    mesh.At(at + new Vector3(0.15f, 0, 0), new(0, 0, -52)).Box(Vector3.Zero, new(0.035f, 0.6f, 0.02f));
            }
        });
        // Hung on the corner and not on the shelf, so that it belongs to what RoomScript switches.
        corner.Lamp(Palette.Brass[5], 1.6f, 6, new(-0.6f, 2.6f, -1.8f));
        return corner;
    }

    /// <summary>Sewed gloves. Only left ones.</summary>
    private static GameObject Seamstress(GameObject shelf)
    {
        var corner = shelf.Anchor("Seamstress", Vector3.Zero);
        corner.Part("Sewing Corner", Surfaces.Worn, static mesh =>
        {
            mesh.Paint(Palette.Iron[2], Palette.Brass[4]).Box(new(0.9f, 0.12f, -0.1f), new(1.9f, 0.24f, 0.9f), 0.05f)
                .Box(new(1.6f, 0.75f, -0.1f), new(0.4f, 1.1f, 0.5f), 0.08f).Box(new(0.95f, 1.2f, -0.1f), new(1.6f, 0.4f, 0.45f), 0.08f).Box(new(0.25f, 0.85f, -0.1f), new(0.26f, 0.6f, 0.3f), 0.05f)
                .Paint(Palette.Iron[6]).Box(new(0.25f, 0.4f, -0.1f), new(0.04f, 0.4f, 0.04f))
                .Paint(Palette.Brass[3], Palette.Brass[5]).At(new(1.9f, 1.05f, -0.1f), new(0, 0, 90)).Ring(Vector3.Zero, 0.34f, 0.06f, 10, 4).At(Vector3.Zero)
                .Paint(Palette.Blood[2]).Cylinder(new(1.1f, 1.4f, -0.1f), 0.11f, 0.3f, 7);
            // The line sags from 3.3 at the ends to 3.02 in the middle; the heights of the gloves
            // below are fitted to it by hand.
            mesh.Paint(Palette.Iron[6]).Tube([new(-HalfWidth, 3.3f, -0.7f), new(-1, 3.02f, -0.7f), new(1, 3.02f, -0.7f), new(HalfWidth, 3.3f, -0.7f)], 0.025f, 4);
            Color[] wools = [Palette.Blood[2], Palette.Water[2], Palette.Brass[3], Palette.Holy[2], Palette.Enamel[3], Palette.Bone[2]];
            // Eight gloves share six wools, so the last two repeat the first colours. A turn of
            // about 180 degrees lets the fingers hang down from the wrist, and i * 5 % 9 - 4 sways
            // each by another angle between -4 and 4.
            for (var i = 0; i < 8; i++)
                Glove(mesh, wools[i % wools.Length], new(-2 + i * 0.57f, 3.05f + 0.03f * Math.Abs(i - 3.5f), -0.7f), new(0, 0, 180 + i * 5 % 9 - 4));
            // A pile, tipped 78 degrees and so almost flat, in three heights and two depths. It
            // ends at x -0.1, just short of the sewing machine's base, which begins at -0.05.
            for (var i = 0; i < 7; i++)
                Glove(mesh, wools[(i + 2) % wools.Length], new(-1.9f + i * 0.3f, 0.1f + i % 3 * 0.13f, -0.5f + i % 2 * 0.4f), new(78, i * 47, 0));
            // These hang over the front edge: wrists level with the board, 0.08 before it, turned
            // from 170 to 191 degrees.
            for (var i = 0; i < 4; i++)
                Glove(mesh, wools[(i + 4) % wools.Length], new(-1.9f + i * 0.8f, 0.02f, Front - 0.08f), new(0, 0, 180 + i * 7 - 10));
        });
        corner.Lamp(Palette.Brass[5], 1.5f, 6, new(0, 2, -1.9f));
        return corner;
    }

    /// <summary>
    /// The outline is only moved and turned, never mirrored, so each glove stays a left one.
    /// </summary>
    private static void Glove(MeshBuilder mesh, Color wool, Vector3 wrist, Vector3 turn) =>
        mesh.Put(glove => glove.Paint(wool).Extrude(LeftGlove, 0.1f), wrist, turn);

    /// <summary>Won once, with three lemons.</summary>
    private static GameObject Believer(GameObject shelf)
    {
        var corner = shelf.Anchor("Believer", Vector3.Zero);
        corner.Part("Shrine", Surfaces.Worn, static mesh =>
        {
            // Three steps with their tops at 0.4, 0.8 and 1.2; the candles, coins and squeezed
            // lemons are set on these heights.
            mesh.Paint(Palette.Holy[1], Palette.Brass[4]).Box(new(0, 0.2f, 0.1f), new(3.4f, 0.4f, 1.6f), 0.06f).Box(new(0, 0.6f, 0.2f), new(2.2f, 0.4f, 1.2f), 0.06f).Box(new(0, 1, 0.3f), new(1.2f, 0.4f, 0.9f), 0.06f);
            mesh.Paint(Palette.Blood[2], Palette.Blood[3]).Box(new(0, 1.28f, 0.3f), new(0.95f, 0.2f, 0.8f), 0.09f);
            mesh.Paint(Palette.Bone[2]);
            // The foot of each candle is the top of what carries it: 0 for the board, 0.4 and 0.8
            // for the first two steps.
            foreach (var (x, y, height) in (ReadOnlySpan<(float, float, float)>)[(-1.45f, 0.4f, 0.7f), (1.45f, 0.4f, 0.45f), (-0.85f, 0.8f, 0.4f), (0.85f, 0.8f, 0.6f), (-2.1f, 0, 0.5f), (2.1f, 0, 0.8f)])
                mesh.Cylinder(new(x, y, -0.3f), 0.13f, height, 7, 0.03f);
            // The coins lie on the strip of the lowest step that the second leaves free, between z
            // -0.7 and -0.4.
            for (var i = 0; i < 7; i++)
                mesh.Coin(new(-1.2f + i * 0.4f, 0.46f + i * 5 % 3 * 0.02f, -0.62f), 0.15f);
            // Squeezed ones, in memory.
            mesh.Paint(Palette.Sweets[1] * 0.7f).Ball(new(-0.4f, 0.9f, -0.3f), new Vector3(0.17f, 0.1f, 0.15f), 6).Ball(new(0.45f, 0.9f, -0.3f), new Vector3(0.18f, 0.09f, 0.15f), 6);
        });
        corner.Part("Light", Surfaces.Glowing, static mesh =>
        {
            // The lemon's tips and leaf are placed in its own tilted space, so the turn of 14
            // degrees must stay in force until the last of them is drawn.
            mesh.Paint(Palette.Sweets[1]).At(new(0, 1.82f, 0.25f), new(0, 0, 14)).Ball(Vector3.Zero, new Vector3(0.62f, 0.46f, 0.46f), 10)
                .Ball(new(0.6f, 0, 0), new Vector3(0.16f, 0.13f, 0.13f), 6).Ball(new(-0.6f, 0, 0), new Vector3(0.12f, 0.1f, 0.1f), 6)
                .Paint(Palette.Enamel[4]).Box(new(-0.76f, 0.06f, 0), new(0.2f, 0.07f, 0.07f)).At(Vector3.Zero).Gleam();
            // Each height here is a candle's foot plus its length in the Shrine mesh, such as 0.4
            // + 0.7 = 1.1. Change both lists together, or a flame floats or sinks.
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-1.45f, 1.1f), (1.45f, 0.85f), (-0.85f, 1.2f), (0.85f, 1.4f), (-2.1f, 0.5f), (2.1f, 0.8f)])
                mesh.Flame(new(x, y, -0.3f), 0.3f);
            // Rays of tin.
            for (var ray = 0; ray < 12; ray++)
                mesh.At(new(0, 1.85f, 0.8f), new(0, 0, ray * 30)).Paint(ray % 2 == 0 ? Palette.Brass[4] : Palette.Brass[2]).Box(new(0, ray % 2 == 0 ? 1 : 0.9f, 0), new(0.09f, ray % 2 == 0 ? 0.66f : 0.4f, 0.04f));
            // The ring at 0.72 covers the inner ends of the rays, which begin at 0.67 and 0.7.
            mesh.At(new(0, 1.85f, 0.8f), new(90, 0, 0)).Paint(Palette.Brass[4]).Ring(Vector3.Zero, 0.72f, 0.04f, 16, 4).At(Vector3.Zero);
        });
        corner.Halo(Palette.Brass[4] * 0.4f, new(0, 1.8f, -0.5f), 4.4f, 4);
        corner.Lamp(Palette.Brass[5], 1.2f, 6, new(0, 2, -1.7f));
        return corner;
    }
}
