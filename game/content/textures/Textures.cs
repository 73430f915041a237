/*
 * Lists the recipes for the pictures and paints the room's own surfaces. Each property paints at
 * its first request and keeps the result. The larger surfaces are built in layers: a ground
 * colour, then blotches and grain, then plates, tiles or bricks, and at the end a reduction to
 * palette colours. Later steps paint over earlier ones, so their order shapes the look.
 */
namespace Quarnvale;

/// <summary>Surfaces of the room. Each is painted when somebody first asks for it.</summary>
public static partial class Textures
{
    /// <summary>
    /// Filled when the class is initialised, but it holds only names and lambdas, so nothing is
    /// painted until a recipe is run. A new group of recipes has to be added here to be listed.
    /// </summary>
    public static readonly Recipe<Picture>[] All =
    [
        new("Worn", () => Worn),
        new("Velvet", () => Velvet),
        new("Boards", () => Boards),
        new("Plates", () => Plates),
        new("Floor", () => Floor),
        new("Shaft", () => Shaft),
        new("Tube", () => Tube),
        new("Halo", () => Halo),
        new("Palettes", () => Palettes),
        .. SignRecipes,
        .. InterfaceRecipes,
        .. PhoneRecipes,
        .. GraftingRecipes,
        .. MagazineRecipes,
        .. TerminalRecipes,
        .. TitleRecipes,
        .. StartUpRecipes,
        .. LeaderboardRecipes,
        .. SlotRecipes,
        .. TriggerRecipes,
        .. RoomRecipes,
        .. DoorRecipes,
        .. ValleyRecipes,
    ];

    /// <summary>Nearly white: wear and scratches over whatever colour a mesh has.</summary>
    public static Picture Worn => field ??= PaintWorn();

    public static Picture Velvet => field ??= new PictureBuilder(32, 32, 5)
        .Velvet(Color.Grey, Color.White, 4)
        .Build("Velvet");

    public static Picture Boards => field ??= new PictureBuilder(64, 64, 17)
        .Wood(Color.White * 0.5f, Color.White, 4)
        .Grain(0.08f)
        .Build("Boards");

    /// <summary>Four units of riveted wall; enamel and height come from the mesh colours.</summary>
    public static Picture Plates => field ??= PaintPlates();

    public static Picture Floor => field ??= PaintFloor();

    public static Picture Shaft => field ??= PaintShaft();

    /// <summary>A tube that is on: lines, a bright middle and dark corners.</summary>
    public static Picture Tube => field ??= new PictureBuilder(64, 48)
        .Each((x, y, _) => Color.White * (TubeLight(x / 63f, y / 47f) * (y % 2 == 0 ? 1 : 0.7f)))
        .Build("Tube", repeats: false);

    public static Picture Halo => field ??= new PictureBuilder(32, 32).Halo(2).Build("Halo", repeats: false);

    private static float TubeLight(float x, float y)
    {
        var (right, down) = (x * 2 - 1, y * 2 - 1);
        // Full light at the middle, about 0.48 halfway along a side and 0.25 in the corners, where
        // the Max stops the sum from falling below that.
        return 0.25f + 0.75f * Math.Max(0, 1 - right * right * 0.7f - down * down * 0.7f);
    }

    private static Picture PaintWorn()
    {
        var paint = new PictureBuilder(64, 64, 3)
            .Fill(Color.White * 0.92f)
            .Mottle(Color.White * 0.62f, 4, 0.7f)
            .Mottle(Color.White, 9, 0.35f, 1)
            .Grain(0.07f);
        for (var i = 0; i < 14; i++)
        {
            var (x, y) = (Noise.White(i, 1) * 64, Noise.White(i, 2) * 64);
            // A scratch runs 3 to 12 pixels to the right and rises or falls by at most half its
            // length, for noise between 0 and 1.
            var (length, slope) = (3 + Noise.White(i, 3) * 9, Noise.White(i, 4) - 0.5f);
            paint.Line(x, y, x + length, y + length * slope, Color.White.WithAlpha(0.5f));
            // The dark line one pixel lower makes the bright one look like the edge of a groove.
            paint.Line(x, y + 1, x + length, y + 1 + length * slope, Color.Black.WithAlpha(0.25f));
        }
        return paint.Build("Worn");
    }

    private static Picture PaintPlates()
    {
        var (light, middle, shadow) = (Palette.Iron[6], Palette.Iron[5], Palette.Iron[1]);
        var paint = new PictureBuilder(128, 128, 11)
            .Fill(Palette.Iron[4])
            .Mottle(Palette.Iron[3], 5, 0.9f)
            .Mottle(Palette.Iron[2], 3, 0.7f, 2)
            .Rust(Palette.Brass[1], Palette.Brass[0], 0.3f)
            .Streaks(Palette.Iron[1], 0.55f)
            .Grain(0.05f);
        for (var plate = 0; plate < 4; plate++)
        {
            // Two rows, the upper one moved by half a plate.
            var (left, top) = (plate % 2 * 64 + plate / 2 * 32, plate / 2 * 64);
            // Plates start at columns 0 and 64, then at 32 and 96. The last one reaches past
            // column 128, so the seam depends on how the builder treats columns beyond the side.
            // The rivets along top and bottom take the corners, at 5 and 57; those at the sides
            // start at 18, so none is drawn twice.
            paint.Frame(left, top, 64, 64, Palette.Iron[5], Palette.Iron[0])
                .Rivets(left + 5, top + 5, 13, 0, 5, light, middle, shadow)
                .Rivets(left + 5, top + 57, 13, 0, 5, light, middle, shadow)
                .Rivets(left + 5, top + 18, 0, 13, 3, light, middle, shadow)
                .Rivets(left + 57, top + 18, 0, 13, 3, light, middle, shadow);
        }
        // Comes last, so that the mixed shades of blotches, rust and grain are brought back to the
        // palette too.
        return paint.Quantise([.. Palette.Iron, .. Palette.Brass], 0.05f).Build("Plates");
    }

    private static Picture PaintFloor()
    {
        var paint = new PictureBuilder(128, 128, 23)
            .Fill(Palette.Iron[4])
            .Mottle(Palette.Iron[3], 6, 0.9f)
            .Mottle(Palette.Enamel[2], 4, 0.55f, 2)
            .Grain(0.08f);
        for (var tile = 0; tile < 16; tile++)
        {
            var (left, top) = (tile % 4 * 32, tile / 4 * 32);
            // Adding the row number moves the pattern by one tile in each row. Without it a row of
            // four would give stripes: tiles 0 and 4 would both be dark.
            var isDark = (tile + tile / 4) % 2 == 0;
            // Both colours are see-through, so the blotches underneath still show in the tiles.
            paint.Rect(left, top, 32, 32, (isDark ? Palette.Iron[1] : Palette.Bone[1]).WithAlpha(isDark ? 0.6f : 0.22f))
                .Frame(left, top, 32, 32, Palette.Iron[5].WithAlpha(0.7f), Palette.Iron[0]);
        }
        // Rust goes on after the tiles and so runs across their joints.
        return paint.Rust(Palette.Enamel[3], Palette.Enamel[1], 0.22f, 5).Quantise(Palette.All, 0.05f).Build("Floor");
    }

    private static Picture PaintShaft()
    {
        var paint = new PictureBuilder(64, 64, 31)
            .Fill(Palette.Water[1])
            .Mottle(Palette.Water[0], 4, 0.9f)
            .Mottle(Palette.Enamel[2], 3, 0.6f, 2)
            .Streaks(Palette.Water[3], 0.25f)
            .Grain(0.1f);
        // Bricks of 32 by 16, with odd rows moved by half a brick. The second brick there spans
        // columns 48 to 80, past the picture's 64.
        for (var row = 0; row < 4; row++)
            for (var brick = 0; brick < 2; brick++)
                paint.Frame(brick * 32 + row % 2 * 16, row * 16, 32, 16, Palette.Water[2], Palette.Iron[0]);
        return paint.Quantise(Palette.All, 0.05f).Build("Shaft");
    }
}
