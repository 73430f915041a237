/*
 * Builds the tree of the statistics screen: a backdrop, and a holder with a layer each for the
 * plate, the charms and the texts. Build hangs everything from the middle of the picture, and at
 * the end passes the labels, areas and panels to StatsScript, which fills them. The two areas are
 * empty and without size; they only mark where the rows of charms and favours are laid out from.
 */
namespace Quarnvale;

/// <summary>An iron plate with the figures; charms come up on its right, favours on its left.</summary>
public static class StatsBuilder
{
    private const float BackdropDistance = 24;
    private const float PlateDistance = 20;
    private const float CharmsDistance = 12;
    private const float TextsDistance = 10;

    /// <summary>From the middle of the picture to the middle of a column.</summary>
    private const float ColumnPlace = 339;

    /// <summary>
    /// Half of it reaches inwards to 339 - 128 = 211, just clear of the plate, whose half is 207.
    /// </summary>
    private const float ColumnWidth = 256;
    private const float TitleHeight = 214;

    /// <summary>Where the first of a few rows stands.</summary>
    private const float RowsHeight = 100;

    private static readonly Vector2 Middle = new(0.5f);
    private static readonly Vector2 PlateSize = new(414, 504);
    /// <summary>
    /// Leaves 21 on each side of the plate: 414 - 372 and 504 - 462 are both 42.
    /// </summary>
    private static readonly Vector2 TextSize = new(372, 462);
    private static readonly Vector2 StampSize = new(48);

    public static GameObject Build()
    {
        var thing = GameObject.NewRect("Bill");
        thing.Rect.Stretch();
        var backdrop = thing.Layer("Backdrop", BackdropDistance);
        var holder = thing.Filling("Holder");
        var plate = holder.Layer("Plate", PlateDistance).Filling("Panel");
        Iron(plate.Hang("Plate", Middle, Vector2.Zero, PlateSize));
        // The charms have a layer of their own, while the favours hang among the texts.
        var charms = holder.Layer("Charms", CharmsDistance).Filling("Panel");
        var texts = holder.Layer("Texts", TextsDistance).Filling("Panel");

        var statistics = texts.Hang("Statistics", Middle, Vector2.Zero, TextSize).Line().Fitting();
        // The hint covers heights from -194 to -98, and the prompt under it from -231 to -201,
        // which is where the text area ends.
        var tooltip = texts.Hang("Hint", Middle, new(0, -146), new(TextSize.X, 96)).Line();
        (tooltip.Wraps, tooltip.Color, tooltip.AutoSize, tooltip.MinFontSize, tooltip.MaxFontSize) = (true, Palette.Enamel[4], true, 12, 24);
        // The script comes last because it is given parts from all the layers. The favour template
        // is the method itself and not one finished object: each call makes a new stamp.
        thing.Add(new StatsScript
        {
            statsHolder = holder,
            backdropHolder = backdrop,
            statsScaler = [plate, charms, texts],
            statsText = statistics,
            tooltipText = tooltip.GameObject.Add<LetterPlayer>(),
            promptText = texts.Hang("Prompt", Middle, new(0, -216), new(TextSize.X, 30)).Line(),
            charmsTitleText = Title(texts, "Charms Title", ColumnPlace),
            phoneTitleText = Title(texts, "Phone Title", -ColumnPlace),
            noCharmsText = Nothing(texts, "No Charms", ColumnPlace),
            noPhoneText = Nothing(texts, "No Favours", -ColumnPlace),
            charmsArea = charms.Hang("Charms Area", Middle, new(ColumnPlace, RowsHeight), Vector2.Zero).Rect,
            phoneAbilitiesArea = texts.Hang("Favours Area", Middle, new(-ColumnPlace, RowsHeight), Vector2.Zero).Rect,
            phoneAbilityTemplate = Stamp,
        });
        return thing;
    }

    private static void Iron(GameObject plate)
    {
        const int pixelSize = 2;
        plate.MenuPlate();
        // The border is taken off on both sides, so the iron fills only what the frame leaves
        // open.
        var size = PlateSize - new Vector2(2 * Textures.MenuPlateBorder * InterfaceParts.PixelSize);
        plate.Hang("Iron", Middle, Vector2.Zero, size).Add(new RawImage
        {
            Picture = Textures.Plates,
            UvRect = (0, 0, size.X / (Textures.Plates.Width * pixelSize), size.Y / (Textures.Plates.Height * pixelSize)),
            Color = Palette.Iron[3],
            IgnoresPointer = true,
        });
    }

    private static Label Title(GameObject panel, string name, float place)
    {
        var title = panel.Hang(name, Middle, new(place, TitleHeight), new(ColumnWidth, 30)).Heading();
        title.Color = Palette.Orange;
        title.GameObject.Add(new GraphicOutline { Width = InterfaceParts.PixelSize });
        return title;
    }

    private static Label Nothing(GameObject panel, string name, float place)
    {
        // With a height of 60 it reaches up to 198, right under the title, which ends at 199.
        var line = panel.Hang(name, Middle, new(place, 168), new(ColumnWidth, 60)).Line().Fitting();
        line.GameObject.Add(new GraphicOutline { Width = InterfaceParts.PixelSize });
        return line;
    }

    private static GameObject Stamp()
    {
        // Still without a sprite, place or scale; ShowAbilities sets these for each favour.
        var stamp = GameObject.NewRect("Favour");
        stamp.Rect.SizeDelta = StampSize;
        stamp.Add(new Image { IgnoresPointer = true });
        return stamp;
    }
}
