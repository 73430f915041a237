namespace Quarnvale;

/// <summary>An enamel plate over the bin, with a rule of the house in the player's language.</summary>
public static class EnamelSignBuilder
{
    private const string Rule = "SIGN_NO_REFUNDS";
    private const int Height = 26;
    private const int Margin = 11;

    /// <summary>Of the rust: this one leaves the letters free, over which a speck reads as an accent.</summary>
    private const int Seed = 4;

    // Painted once for all rooms of a process: that takes longer than all the rest of the room.
    private static readonly Dictionary<Translation.Language, Picture> Painted = [];

    public static GameObject Build()
    {
        var sign = new GameObject("Enamel Sign");
        var size = RoomPlan.EnamelSign.Size;
        var plate = new Material("Enamel sign") { Emission = Palette.Bone[2] * 0.12f };
        sign.Part("Plate", plate, static mesh => mesh.Panel(Vector3.Zero, RoomPlan.EnamelSign.Size.X, RoomPlan.EnamelSign.Size.Y), new(0, size.Y / 2, 0));
        sign.Part("Rim", Surfaces.Worn, static mesh => mesh
            .Paint(Palette.Iron[3], Palette.Iron[5]).Frame(new(0, RoomPlan.EnamelSign.Size.Y / 2, 0.01f), RoomPlan.EnamelSign.Size.X, RoomPlan.EnamelSign.Size.Y, 0.06f, 0.08f, 0.02f));
        sign.Add(new MatTextureSwitcher_Localizer
        {
            sharedMat = plate,
            textureEnglish = PlateIn(Translation.Language.English),
            textureChineseSimp = PlateIn(Translation.Language.ChineseSimplified),
            texturePortugueseBrazil = PlateIn(Translation.Language.PortugueseBrazil),
            textureJapanese = PlateIn(Translation.Language.Japanese),
            textureSpanish = PlateIn(Translation.Language.Spanish),
            textureKorean = PlateIn(Translation.Language.Korean),
            textureFrench = PlateIn(Translation.Language.French),
            textureGerman = PlateIn(Translation.Language.German),
            textureRussian = PlateIn(Translation.Language.Russian),
            textureItalian = PlateIn(Translation.Language.Italian),
        });
        return sign;
    }

    private static Picture PlateIn(Translation.Language language) =>
        Painted.TryGetValue(language, out var plate) ? plate : Painted[language] = Paint(language);

    /// <summary>As wide as its words; longer ones stand closer together on the same plate.</summary>
    private static Picture Paint(Translation.Language language)
    {
        var font = language == Translation.Language.Japanese ? Fonts.TextJapanese : Fonts.Heading;
        var words = Translation.Get(Rule, language);
        var width = PictureBuilder.WidthOf(font, words) + 2 * Margin;
        var paint = new PictureBuilder(width, Height, Seed)
            .Fill(Palette.Bone[2])
            .Mottle(Palette.Iron[6], 6, 0.5f)
            .Frame(2, 2, width - 4, Height - 4, Palette.Blood[2], Palette.Blood[2])
            .Letters(font, words, Margin, 17, Palette.Blood[2])
            .Rust(Palette.Brass[2], Palette.Brass[1], 0.08f);
        foreach (var left in (ReadOnlySpan<int>)[4, width - 7])
            paint.Rivet(left, Height / 2 - 1, Palette.Iron[6], Palette.Iron[4], Palette.Iron[1]);
        return paint.Build("Enamel sign", repeats: false);
    }
}
