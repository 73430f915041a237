/*
 * Builds the object tree of the intro in code and fills the fields that IntroScript expects from
 * its scene. Build makes the script first, passes it to the helpers, which hang their parts below
 * the root and store the references in it, and adds it to the root at the end. Nearly everything
 * is placed from the middle of its holder with y growing upwards, and IntroScript compares cursor
 * positions with these same numbers.
 */
namespace Quarnvale;

/// <summary>Everything that is said and asked before the room.</summary>
public static class IntroBuilder
{
    /// <summary>
    /// Must not be less than the count of Translation.LanguagesInOrder: IntroScript reaches a label
    /// for each language by its index and would run past the array.
    /// </summary>
    private const int Languages = 10;
    /// <summary>
    /// Must equal the constant of the same name in IntroScript, which works out from it where the
    /// list stands.
    /// </summary>
    private const float LanguageSpacing = 37;

    private static readonly Vector2 Center = new(0.5f);
    private static readonly Vector2 BoxSize = new(680, 340);

    public static GameObject Build()
    {
        var thing = GameObject.NewRect("Intro");
        thing.Rect.Stretch();
        var intro = new IntroScript();
        AddLanguages(thing, intro);
        AddPopUp(thing, intro);
        AddAutosaveWarning(thing, intro);
        intro.blackness = thing.Filling("Blackness", -2);
        intro.blackness.Add(new Image { Color = Palette.Iron[0], IgnoresPointer = true });
        // Hidden here because IntroScript.SetUp doesn't hide it; Blackness and PlayLogos switch it
        // on.
        intro.blackness.SetActive(false);
        (intro.developerIntroHolder, intro.developerVideoPlayer, intro.developerVideoRawImage) = Logo(thing, "Developer", new ThriskFilm());
        (intro.publisherIntroHolder, intro.publisherVideoPlayer, intro.publisherVideoRawImage) = Logo(thing, "Publisher", new LedgerFilm());
        // Last, so that the script has all its references before it belongs to an object.
        thing.Add(intro);
        return thing;
    }

    private static void AddLanguages(GameObject thing, IntroScript intro)
    {
        const float Top = 110;
        var holder = thing.Hang("Languages", Center, Vector2.Zero, Vector2.Zero);
        holder.Hang("Plate", Center, new(0, -35), new(380, 470)).MenuPlate();
        intro.languageSelectionHolder = holder.Rect;
        intro.languageTitle = holder.Hang("Title", Center, new(0, Top + 54), new(600, 36)).Heading(27);
        // Off until a language is highlighted. It hangs in the same holder as the labels, so
        // ChooseLanguage can copy a label's position to it unchanged.
        intro.languageLight = holder.Hang("Light", Center, Vector2.Zero, new(356, LanguageSpacing - 1)).Add(new Image { IgnoresPointer = true, Enabled = false });
        intro.languageLight.Color = Palette.Brass[2].WithAlpha(0.75f);
        intro.languagesButtons = new Label[Languages];
        // Rows go down from 110 in steps of 37: row 0 at 110, row 1 at 73, row 9 at -223.
        for (var i = 0; i < Languages; i++)
            intro.languagesButtons[i] = holder.Hang($"Language {i}", Center, new(0, Top - LanguageSpacing * i), new(320, LanguageSpacing)).Option();
    }

    private static void AddPopUp(GameObject thing, IntroScript intro)
    {
        intro.popUpHolder = thing.Filling("Pop-up");
        (intro.popupTitle, intro.popupDescr, intro.popupPrompt) = Box(intro.popUpHolder);
        // Each answer is 200 wide, so they reach from -250 to -50 and from 50 to 250 and never
        // overlap. Yes must stay on the left, because StepAnswer takes a push to the left for it.
        intro.popupAnswerPrompt_Yes = Answer(intro.popUpHolder, "Yes", -150);
        intro.popupAnswerPrompt_No = Answer(intro.popUpHolder, "No", 150);
    }

    private static void AddAutosaveWarning(GameObject thing, IntroScript intro)
    {
        intro.autosaveWarningHolder = thing.Filling("Autosave Warning");
        (intro.autosaveWarningTitle, intro.autosaveWarningBody, intro.autosaveWarningPrompt) = Box(intro.autosaveWarningHolder);
        var disk = InterfaceParts.SizeOf(Textures.SaveDisk) * 2;
        intro.autosaveWarningHolder.Hang("Disk", Center, new(0, 70), disk)
            .Picture(Textures.SaveDisk);
    }

    /// <summary>A title, a text below it, and what to press.</summary>
    private static (Label Title, Label Body, Label Prompt) Box(GameObject holder)
    {
        holder.Hang("Plate", Center, Vector2.Zero, BoxSize).MenuPlate();
        var title = holder.Hang("Title", Center, new(0, BoxSize.Y / 2 - 42), new(BoxSize.X - 40, 36)).Heading(27);
        var body = holder.Hang("Text", Center, new(0, 4), BoxSize - new Vector2(80, 120)).Line();
        (body.Wraps, body.Color) = (true, Palette.Bone[2]);
        // At the same height as the answers, 34 - 170 = -136. PopUpShow enables either this prompt
        // or the two answers, not both.
        var prompt = holder.Hang("Prompt", Center, new(0, 34 - BoxSize.Y / 2), new(BoxSize.X - 40, 36)).Line();
        return (title, body, prompt);
    }

    private static Label Answer(GameObject holder, string name, float x) =>
        holder.Hang(name, Center, new(x, 34 - BoxSize.Y / 2), new(200, 40)).Line();

    private static (GameObject Holder, FilmPlayer Player, RawImage Screen) Logo(GameObject thing, string name, Film film)
    {
        var holder = thing.Filling(name, -2);
        // Fills the holder behind the picture, which starts transparent and is faded in by
        // PlayLogo.
        holder.Add(new Image { Color = Palette.Iron[0], IgnoresPointer = true });
        var size = new Vector2(FilmScreen.Width, FilmScreen.Height) * InterfaceParts.PixelSize;
        var screen = holder.Hang("Screen", Center, Vector2.Zero, size).Add(new RawImage { IgnoresPointer = true });
        return (holder, holder.Add(new FilmPlayer { film = film, screen = screen }), screen);
    }
}
