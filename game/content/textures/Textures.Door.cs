/*
 * Paints the view through the exit and the faces of the disk slot. A picture is painted when its
 * property is first read and then kept, so later reads return the same object. The asleep, awake,
 * hungry and furious faces start from the plate of DiskSlot, and Eye and Teeth draw on that same
 * builder, so later shapes cover earlier ones. The blessed face paints its own plate. DoorRecipes
 * pairs names with functions, so that reading the list paints nothing.
 */
namespace Quarnvale;

/// <remarks>The exit, and the slot beside it that has a face for each mood.</remarks>
public static partial class Textures
{
    private static Recipe<Picture>[] DoorRecipes =>
    [
        new("Outside", () => Outside),
        new("Disk slot asleep", () => DiskSlotAsleep),
        new("Disk slot awake", () => DiskSlotAwake),
        new("Disk slot hungry", () => DiskSlotHungry),
        new("Disk slot furious", () => DiskSlotFurious),
        new("Disk slot blessed", () => DiskSlotBlessed),
    ];

    /// <summary>What shows through the open exit: cold haze over a floor, and far away one warm light.</summary>
    public static Picture Outside => field ??= new PictureBuilder(48, 112, 9).Each(static (x, y, _) =>
        {
            const int horizon = 66;
            var haze = EndingAreaBuilder.Haze;
            var aside = Math.Abs(x - 23.5f) / 24;
            // The haze is strongest just above the horizon. In the middle it takes 52 rows upwards
            // to reach plain iron, at the sides about 39, because aside adds nearly a quarter
            // there. Below, the lower bound of 0.2 keeps the first eight rows in the middle
            // equally dark.
            var color = y < horizon ? Color.Lerp(haze * 1.25f, Palette.Iron[0], Math.Clamp((horizon - y) / 52f + aside * 0.25f, 0, 1))
                : Color.Lerp(haze * 0.8f, Palette.Iron[0], Math.Clamp((y - horizon) / 40f + aside * 0.35f, 0.2f, 1));
            // Something large stands out there.
            if (y <= horizon && x is (> 5 and < 14) or (> 38 and < 43))
                color = Color.Lerp(color, Palette.Iron[1], 0.6f);
            // The light sits at column 24, row 64. It is full only there, about 0.85 one pixel
            // away, and gone from three pixels on.
            var toLight = new Vector2(x - 24, y - horizon + 2).Length();
            return Color.Lerp(color, Palette.Brass[5], Math.Clamp(1.3f - toLight / 2.2f, 0, 1));
        })
        .Grain(0.03f).Build("Outside", repeats: false);

    /// <summary>Nobody has called, or everybody was answered.</summary>
    public static Picture DiskSlotAsleep => field ??= DiskSlot(Palette.Iron[4])
        .Rect(5, 13, 8, 1, Palette.Iron[0]).Rect(6, 14, 6, 1, Palette.Iron[0]).Rect(19, 13, 8, 1, Palette.Iron[0]).Rect(20, 14, 6, 1, Palette.Iron[0])
        .Rect(4, 24, 24, 3, Palette.Iron[6]).Rect(5, 25, 22, 1, Palette.Iron[0])
        .Build("Disk slot asleep", repeats: false);

    public static Picture DiskSlotAwake => field ??= Eye(DiskSlot(Palette.Iron[4]), 23, 13, Palette.Brass[4])
        .Rect(5, 13, 8, 1, Palette.Iron[0]).Rect(6, 14, 6, 1, Palette.Iron[0])
        .Rect(4, 24, 24, 4, Palette.Iron[6]).Rect(5, 25, 22, 2, Palette.Iron[0])
        .Build("Disk slot awake", repeats: false);

    public static Picture DiskSlotHungry => field ??= Teeth(Eye(Eye(DiskSlot(Palette.Iron[4]), 9, 12, Palette.Brass[4]), 23, 12, Palette.Brass[4]), 21, 9)
        .Build("Disk slot hungry", repeats: false);

    /// <summary>
    /// The brows are drawn after the eyes because they cross their upper edges. The mouth fills
    /// rows 19 to 33 and so ends above the lower rivets at row 35.
    /// </summary>
    public static Picture DiskSlotFurious => field ??= Teeth(Eye(Eye(DiskSlot(Palette.Blood[1]), 9, 12, Palette.Blood[3]), 23, 12, Palette.Blood[3]), 19, 15)
        .Line(3, 5, 13, 10, Palette.Iron[0]).Line(3, 6, 13, 11, Palette.Iron[0]).Line(28, 5, 18, 10, Palette.Iron[0]).Line(28, 6, 18, 11, Palette.Iron[0])
        .Line(15, 2, 17, 9, Palette.Blood[0]).Line(17, 9, 14, 15, Palette.Blood[0])
        .Build("Disk slot furious", repeats: false);

    /// <summary>Gold leaf, and quiet.</summary>
    public static Picture DiskSlotBlessed => field ??= new PictureBuilder(32, 40, 6)
        .Fill(Palette.Brass[4]).Mottle(Palette.Brass[5], 5, 0.9f).Mottle(Palette.Brass[3], 7, 0.5f, 2)
        .Frame(0, 0, 32, 40, Palette.Iron[7], Palette.Brass[2]).Frame(2, 2, 28, 36, Palette.Brass[2], Palette.Iron[7])
        .Rect(11, 5, 10, 1, Palette.Iron[7]).Rect(9, 6, 2, 1, Palette.Iron[7]).Rect(21, 6, 2, 1, Palette.Iron[7]).Rect(11, 7, 10, 1, Palette.Iron[7])
        .Rect(6, 15, 6, 1, Palette.Brass[0]).Rect(5, 14, 1, 1, Palette.Brass[0]).Rect(12, 14, 1, 1, Palette.Brass[0])
        .Rect(20, 15, 6, 1, Palette.Brass[0]).Rect(19, 14, 1, 1, Palette.Brass[0]).Rect(26, 14, 1, 1, Palette.Brass[0])
        .Rect(6, 26, 20, 1, Palette.Brass[0]).Rect(5, 25, 1, 1, Palette.Brass[0]).Rect(26, 25, 1, 1, Palette.Brass[0])
        .Build("Disk slot blessed", repeats: false);

    /// <summary>
    /// Each call makes a new builder, so one face never draws on another's plate. The caller adds
    /// its features and has to call Build.
    /// </summary>
    private static PictureBuilder DiskSlot(Color plate) => new PictureBuilder(32, 40, 5)
        .Fill(plate).Mottle(plate * 0.6f, 5, 0.8f).Grain(0.08f)
        .Frame(0, 0, 32, 40, Palette.Iron[6], Palette.Iron[1])
        .Rivets(3, 3, 24, 0, 2, Palette.Iron[7], Palette.Iron[5], Palette.Iron[0]).Rivets(3, 35, 24, 0, 2, Palette.Iron[7], Palette.Iron[5], Palette.Iron[0])
        .Rect(12, 36, 8, 2, Palette.Iron[1]);

    private static PictureBuilder Eye(PictureBuilder face, int x, int y, Color color) => face
        .Disc(x, y, 5, Palette.Iron[0]).Disc(x, y, 4, color).Disc(x, y, 2.4f, Palette.Brass[5]).Rect(x - 1, y - 3, 2, 7, Palette.Iron[0]);

    private static PictureBuilder Teeth(PictureBuilder face, int top, int height)
    {
        face.Rect(3, top, 26, height, Palette.Iron[0]).Rect(4, top + 1, 24, height - 2, Palette.Blood[0]);
        for (var tooth = 0; tooth < 6; tooth++)
            for (var row = 0; row < height / 2; row++)
            {
                // A tooth narrows towards its tip by whole-number division: at height 9 the rows
                // are 4, 4, 3 and 2 wide, at height 15 they are 4, 4, 3, 3, 2, 2 and 1.
                var width = Math.Max(1, 4 - row * 8 / height);
                // The lower row of teeth mirrors the upper one. With the odd heights used here
                // both tips share the middle row, at height 9 the one at top + 4.
                face.Rect(4 + tooth * 4 + (4 - width) / 2, top + 1 + row, width, 1, Palette.Bone[2])
                    .Rect(4 + tooth * 4 + (4 - width) / 2, top + height - 2 - row, width, 1, Palette.Bone[2]);
            }
        return face;
    }
}
