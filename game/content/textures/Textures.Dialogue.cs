namespace Quarnvale;

/// <remarks>The box in which the room talks, and its two answers.</remarks>
public static partial class Textures
{
    /// <summary>Pixels of the dialogue plate's corners.</summary>
    public const int DialogueBorder = 12;

    /// <summary>Pixels of the corners of an answer and of its lamp.</summary>
    public const int AnswerBorder = 4;

    /// <summary>An iron frame with brass corners; <see cref="DialoguePane"/> lies in it.</summary>
    public static Picture DialoguePlate => field ??= PaintDialoguePlate();

    /// <summary>Dark glass that glows a little in the middle, like every tube in the room.</summary>
    public static Picture DialoguePane => field ??= new PictureBuilder(464, 72)
        .Each((x, y, _) =>
        {
            var light = TubeLight(x / 463f, y / 71f) * (y % 2 == 0 ? 1 : 0.7f);
            return Color.Lerp(Palette.Iron[0], Palette.Enamel[1], Math.Clamp(light * 0.75f - 0.15f, 0, 1));
        })
        .Build("Dialogue pane", repeats: false);

    public static Picture AnswerPlate => field ??= new PictureBuilder(12, 12)
        .Fill(Palette.Iron[0])
        .Frame(1, 1, 10, 10, Palette.Iron[5], Palette.Iron[3])
        .Build("Answer plate", repeats: false);

    /// <summary>Nearly white: the image gives the colour.</summary>
    public static Picture AnswerLamp => field ??= new PictureBuilder(12, 12)
        .Fill(Color.White * 0.8f)
        .Frame(0, 0, 12, 12, Color.White, Color.White * 0.5f)
        .Build("Answer lamp", repeats: false);

    private static Picture PaintDialoguePlate()
    {
        const int size = 32, corner = 10;
        var paint = new PictureBuilder(size, size, 6)
            .Fill(Palette.Iron[0])
            .Rect(1, 1, size - 2, size - 2, Palette.Iron[3])
            .Frame(1, 1, size - 2, size - 2, Palette.Iron[5], Palette.Iron[2])
            .Frame(4, 4, size - 8, size - 8, Palette.Iron[1], Palette.Iron[4])
            .Rect(5, 5, size - 10, size - 10, Palette.Iron[0]);
        foreach (var left in (int[])[0, size - corner])
            foreach (var top in (int[])[0, size - corner])
                paint.Rect(left, top, corner, corner, Palette.Iron[0])
                    .Rect(left + 1, top + 1, corner - 2, corner - 2, Palette.Brass[2])
                    .Frame(left + 1, top + 1, corner - 2, corner - 2, Palette.Brass[4], Palette.Brass[1])
                    .Rivet(left + 4, top + 4, Palette.Brass[5], Palette.Brass[3], Palette.Brass[0]);
        return paint.Build("Dialogue plate", repeats: false);
    }
}
