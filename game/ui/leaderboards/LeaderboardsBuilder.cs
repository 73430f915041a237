/*
 * Builds the object tree of the leaderboards and hands its pieces to one LeaderboardsUIScript,
 * which fills and moves them later. Build hangs the plate, portrait, cup and texts into one
 * holder, so that the script can hide them together. Tab, Lamp and SmallTab make the buttons, and
 * Column makes one clipped text per column. Tabs, lamps and labels go over as three arrays in
 * which one index means the same board.
 */
using static Quarnvale.InterfaceParts;

namespace Quarnvale;

/// <summary>An enamel board of honour: a portrait and a cup above, four tabs, five columns.</summary>
public static class LeaderboardsBuilder
{
    private const float CupDistance = 8;
    private const float TabsHeight = 146;
    private const float TabStep = 146;
    private const float LastTab = 343;
    private const float ColumnsTop = 120;
    private const float LampMargin = 3 * PixelSize;

    private static readonly Vector2 Middle = new(0.5f);
    private static readonly Vector2 BoardSize = new(864, 516);
    private static readonly Vector2 TabSize = new(140, 36);
    private static readonly Vector2 SmallTabSize = new(49, 36);
    private static readonly Vector2 SignInSize = new(360, 48);

    public static GameObject Build()
    {
        var thing = GameObject.NewRect("Leaderboards");
        thing.Rect.Stretch();
        var holder = thing.Filling("Holder");
        holder.Hang("Board", Middle, Vector2.Zero, BoardSize).MenuPlate();
        var portrait = holder.Hang("Portrait", Middle, new(-364, 190), SizeOf(Textures.CrownedEye));
        portrait.Picture(Textures.CrownedEye);
        var description = holder.Hang("Description", Middle, new(0, 190), new(610, 30)).Line().Fitting();
        description.Color = Palette.Iron[6];

        var cupPanel = holder.Layer("Cup", CupDistance).Filling("Panel");
        var rotator = cupPanel.Hang("Rotator", Middle, Vector2.Zero, Vector2.Zero);
        var (tabs, lamps, labels) = (new RectTransform[4], new RectTransform[4], new Label[4]);
        for (var i = 0; i < tabs.Length; i++)
        {
            // Counts back from the last tab, so the row keeps its right end: with four tabs the
            // centres are 343 - 3 * 146 = -95, then 51, 197 and 343. Tabs are 140 wide, which
            // leaves gaps of 6.
            var place = new Vector2(LastTab - (tabs.Length - 1 - i) * TabStep, TabsHeight);
            tabs[i] = Tab(holder, $"Tab {i} Image", place, TabSize);
            // These lamps are siblings of their tabs, not children, so LayOutTabs has to move
            // both.
            lamps[i] = Lamp(holder, $"Tab {i} Cursor Img", place, TabSize);
            // Eight narrower than the tab, which leaves 4 free on either side; a long label
            // shrinks from size 24 to 12 at the least.
            labels[i] = holder.Hang($"Tab {i} Text", Middle, place, TabSize - new Vector2(8, 0)).Line();
            (labels[i].AutoSize, labels[i].MinFontSize, labels[i].MaxFontSize) = (true, 12, 24);
        }
        var rows = holder.Filling("Rows");
        var (back, backLamp, backImage) = SmallTab(holder, "Leaderboards Back Image", tabs[0], 1, Textures.WayBack);
        var (service, serviceLamp, serviceImage) = SmallTab(holder, "Native Leaderboards Image", tabs[0], 2, Textures.Cup);

        // The initializer fills the fields before Add receives the script, so they are set by the
        // time Awake measures the tabs.
        thing.Add(new LeaderboardsUIScript
        {
            holder = holder,
            imageShakerTr = portrait.Rect,
            textTitle = holder.Hang("Title", Middle, new(0, 220), new(620, 30)).Heading(),
            textDescription = description,
            textPrompts = holder.Hang("Prompts", Middle, new(0, -222), new(780, 30)).Line(),
            textScores_Positions = Column(rows, "Positions", -410, 48),
            textScores_PlayerNames = Column(rows, "Players", -356, 210),
            textScores_MemCards = Column(rows, "Cards", -140, 264),
            textScores_Seed = Column(rows, "Seeds", 132, 150),
            textScores_Deadline = Column(rows, "Deadlines", 296, 124),
            textScores_Syncing = holder.Hang("Syncing", Middle, Vector2.Zero, new(780, 30)).Line(),
            _notSignedInText = holder.Hang("Sign In", Middle, new(0, -30), SignInSize).Line(),
            tabLabels = labels,
            tabsRct = tabs,
            tabsCursRct = lamps,
            cupGObjNormalMode = rotator.Part("Cup", Surfaces.Worn, TrophyModels.Cup),
            cupGObjHardMode = rotator.Part("Skull Cup", Surfaces.Worn, TrophyModels.SkullCup),
            cupRotatorTr = rotator.Transform,
            cupPanel = cupPanel.Rect,
            rows = rows.Rect,
            _backButtonRectTransform = back,
            _backButtonHoverBackgroundRectTransform = backLamp,
            _backButtonImage = backImage,
            _nativeLeaderboardsButtonRectTransform = service,
            _nativeLeaderboardsButtonHoverBackgroundRectTransform = serviceLamp,
            _nativeLeaderboardButtonImage = serviceImage,
        });
        return thing;
    }

    private static RectTransform Tab(GameObject parent, string name, Vector2 place, Vector2 size)
    {
        var tab = parent.Hang(name, Middle, place, size);
        tab.Frame(Textures.AnswerPlate, Textures.AnswerBorder);
        return tab.Rect;
    }

    private static RectTransform Lamp(GameObject parent, string name, Vector2 place, Vector2 size)
    {
        // Takes the margin off both sides, hence twice. MeasureTabs later reads the difference in
        // width between lamp and tab and keeps it.
        var lamp = parent.Hang(name, Middle, place, size - new Vector2(2 * LampMargin));
        lamp.Frame(Textures.AnswerLamp, Textures.AnswerBorder).Color = Palette.Brass[2];
        return lamp.Rect;
    }

    /// <param name="place">Counted from the first tab to the left.</param>
    private static (RectTransform Tab, RectTransform Lamp, Image Image) SmallTab(GameObject holder, string name, RectTransform firstTab, int place, Picture picture)
    {
        // Lines up the left edges with the first tab, then steps left by a small tab and the usual
        // gap of 6: -95 - 70 + 24.5 = -140.5, less 55 for each place, gives -195.5 for place 1 and
        // -250.5 for place 2.
        var left = firstTab.AnchoredPosition.X - TabSize.X / 2 + SmallTabSize.X / 2 - place * (SmallTabSize.X + TabStep - TabSize.X);
        var tab = Tab(holder, name, new(left, TabsHeight), SmallTabSize);
        // A child of its tab at zero, so it moves along when LayOutTabs shifts the button.
        var lamp = Lamp(tab.GameObject, "Cursor", Vector2.Zero, SmallTabSize);
        return (tab, lamp, tab.GameObject.Hang("Picture", Middle, Vector2.Zero, SizeOf(picture)).Picture(picture));
    }

    /// <summary>A title that is too long is cut off: wrapped, it would push all rows below it out of line.</summary>
    private static Label Column(GameObject rows, string name, float left, float width)
    {
        // Hang gets the middle, while the callers give the left edge: -356 and a width of 210 make
        // -251. The window is 320 high, so a middle 160 below ColumnsTop puts its top at 120.
        var column = rows.Hang(name, Middle, new(left + width / 2, ColumnsTop - 160), new(width, 320));
        column.Add(new ClipRect());
        // Fills the clipping window, so the label's own width is the column's, which Fitted
        // measures cells against.
        var text = column.Filling("Text").Line();
        (text.Alignment, text.Anchor) = (TextAlignment.Left, TextAnchor.Top);
        return text;
    }
}
