/*
 * Lists the button pictures of three families of gamepads, each under the number it has in its
 * sheet. Every family adds its own face and menu buttons and leaves shoulders, triggers, sticks
 * and directions to Common, which takes their numbers as arguments. PlayStation serves two
 * generations with one list: next is added to each number, so the cross is 28 on the dark gamepad
 * and 29 on the pale one. Its base numbers must therefore leave the following number free. Within
 * a sheet no number may occur twice, as it is what tells the names apart.
 */
namespace Quarnvale;

public static partial class Prompts
{
    /// <summary>
    /// The four letters pass their own colours and so get the common rim, while the others take
    /// body, ink and edge from OnDark. Signs are painted over a button without a label. For number
    /// 30 the order matters: an outline, then a dark block from 6, 6, then a second outline on it,
    /// so that the front window hides the corner of the one behind. In the call to Common,
    /// sticks[1] is 15, which makes the left stick moved sideways prompts_sheet_xbox_15.
    /// </summary>
    private static Recipe<Sprite>[] Xbox =>
    [
        Prompt("xbox", 22, () => Button("A", Palette.Enamel[3], Palette.Iron[0])),
        Prompt("xbox", 23, () => Button("B", Palette.Blood[3], Palette.Iron[0])),
        Prompt("xbox", 27, () => Button("X", Palette.Water[2], Palette.Iron[0])),
        Prompt("xbox", 28, () => Button("Y", Palette.Brass[4], Palette.Iron[0])),
        Prompt("xbox", 29, () => Button("", OnDark).Rect(4, 4, 8, 2, Pale).Rect(4, 7, 8, 2, Pale).Rect(4, 10, 8, 2, Pale)),
        Prompt("xbox", 30, () => Button("", OnDark).Box(3, 4, 7, 6, Pale).Rect(6, 6, 7, 6, Dark).Box(6, 6, 7, 6, Pale)),
        Prompt("xbox", 31, () => Button("", OnDark).Disc(7.5f, 7.5f, 4, Pale).Disc(7.5f, 7.5f, 2, Dark)),
        .. Common("xbox", OnDark, "LB", "RB", "LT", "RT", 10, 11, 17, 21, sticks: [4, 15, 16, 9, 18, 20], cross: [3, 7, 8, 1]),
    ];

    /// <summary>
    /// The letters lie at other numbers than on the Xbox sheet, so numbers cannot be copied between
    /// the two. Number 22 is a house built in three steps: a roof whose tip is at 8, 5 and which
    /// widens downwards to nine pixels, walls of 6 by 5 over its lower part, and last a dark door
    /// of 2 by 3, which would vanish if it came before the walls.
    /// </summary>
    private static Recipe<Sprite>[] NintendoSwitch =>
    [
        Prompt("nintendo_switch", 1, () => Button("B", OnDark)),
        Prompt("nintendo_switch", 0, () => Button("A", OnDark)),
        Prompt("nintendo_switch", 17, () => Button("Y", OnDark)),
        Prompt("nintendo_switch", 16, () => Button("X", OnDark)),
        Prompt("nintendo_switch", 24, () => Button("", OnDark).Rect(3, 7, 10, 2, Pale).Rect(7, 3, 2, 10, Pale)),
        Prompt("nintendo_switch", 23, () => Button("", OnDark).Rect(3, 7, 10, 2, Pale)),
        Prompt("nintendo_switch", 22, () => Button("", OnDark).Arrow(8, 5, 0, -1, Pale, 5).Rect(5, 7, 6, 5, Pale).Rect(7, 9, 2, 3, Dark)),
        .. Common("nintendo_switch", OnDark, "L", "R", "ZL", "ZR", 7, 9, 14, 15, sticks: [18, 2, 3, 19, 4, 5], cross: [8, 12, 13, 6]),
    ];

    /// <summary>Two generations: dark gamepads, and pale ones with the next numbers.</summary>
    private static Recipe<Sprite>[] PlayStation(int next, Paint paint) =>
    [
        Prompt("playstation", 28 + next, () => Button("", paint).Cross(paint.Water)),
        Prompt("playstation", 23 + next, () => Button("", paint).Disc(7.5f, 7.5f, 5, Palette.Blood[3]).Disc(7.5f, 7.5f, 3.2f, paint.Body)),
        Prompt("playstation", 33 + next, () => Button("", paint).Rect(4, 4, 8, 8, paint.Holy).Rect(6, 6, 4, 4, paint.Body)),
        Prompt("playstation", 39 + next, () => Button("", paint).Triangle(paint.Enamel, paint.Body)),
        Prompt("playstation", 54 + next, () => Button("", paint)
            .Rect(5, 4, 6, 1, paint.Ink).Rect(5, 6, 6, 1, paint.Ink).Rect(5, 8, 6, 1, paint.Ink).Rect(7, 10, 2, 2, paint.Ink)),
        Prompt("playstation", 52 + next, () => Button("", paint).Rect(7, 6, 2, 6, paint.Ink).Arrow(8, 3, 0, -1, paint.Ink, 3).Rect(4, 11, 8, 1, paint.Ink)),
        Prompt("playstation", 66 + next, () => Button("", paint).Disc(7.5f, 7.5f, 4, paint.Ink).Disc(7.5f, 7.5f, 2, paint.Body)),
        .. Common("playstation", paint, "L1", "R1", "L2", "R2", 46 + next, 48 + next, 58 + next, 60 + next,
            sticks: [50 + next, 18 + next, 20 + next, 56 + next, 42 + next, 44 + next], cross: [8 + next, 14 + next, 16 + next, 3 + next]),
    ];

    /// <summary>What every gamepad has.</summary>
    /// <param name="sticks">The left one pressed, sideways and up; then the right one.</param>
    /// <param name="cross">Up, down, left, right.</param>
    private static Recipe<Sprite>[] Common(
        string sheet, Paint paint, string leftShoulder, string rightShoulder, string leftTrigger, string rightTrigger,
        int leftShoulderAt, int rightShoulderAt, int leftTriggerAt, int rightTriggerAt, int[] sticks, int[] cross) =>
    [
        Prompt(sheet, leftShoulderAt, () => Shoulder(leftShoulder, paint)),
        Prompt(sheet, rightShoulderAt, () => Shoulder(rightShoulder, paint)),
        Prompt(sheet, leftTriggerAt, () => Trigger(leftTrigger, paint)),
        Prompt(sheet, rightTriggerAt, () => Trigger(rightTrigger, paint)),
        Prompt(sheet, sticks[0], () => Stick("L", paint, StickUse.Pressed)),
        Prompt(sheet, sticks[1], () => Stick("L", paint, StickUse.Sideways)),
        Prompt(sheet, sticks[2], () => Stick("L", paint, StickUse.UpAndDown)),
        Prompt(sheet, sticks[3], () => Stick("R", paint, StickUse.Pressed)),
        Prompt(sheet, sticks[4], () => Stick("R", paint, StickUse.Sideways)),
        Prompt(sheet, sticks[5], () => Stick("R", paint, StickUse.UpAndDown)),
        Prompt(sheet, cross[0], () => DirectionPad(0, -1, paint)),
        Prompt(sheet, cross[1], () => DirectionPad(0, 1, paint)),
        Prompt(sheet, cross[2], () => DirectionPad(-1, 0, paint)),
        Prompt(sheet, cross[3], () => DirectionPad(1, 0, paint)),
    ];
}
