namespace Quarnvale;

/// <summary>
/// The slot machine's screens. The reels and all that flies over them stand in a little stage that only their own camera sees;
/// its picture is what the machine shows.
/// </summary>
public static class SlotScreenBuilder
{
    /// <summary>What the reels' camera sees: three lines of half a unit, with a little room.</summary>
    public static readonly Vector2 StageSize = new(2.4f, 1.6f);

    private const float ColumnWidth = 0.48f;

    /// <summary>From a cell's middle down to the foot on which its symbol stands.</summary>
    private const float FootOfCell = 0.25f;

    // About as many pixels as the screen covers in the picture of somebody who plays.
    private const int PixelsPerUnit = 180;

    /// <summary>Heights of a line in which each pixel of a letter covers six or four pixels of the screen.</summary>
    public const float ScoreLetters = 72f / PixelsPerUnit;
    public const float ScoreLettersOfLongTexts = 48f / PixelsPerUnit;

    // Distances from the reels' camera; the symbols stand at 20.
    private const float SymbolsDistance = 20;
    private const float FrontDistance = 10;
    private const float FireDistance = 15;
    private const float CellsDistance = 27;
    private const float ClothDistance = 29;

    public static void AddTo(GameObject thing, SlotMachineScript machine)
    {
        AddStage(thing, machine);
        AddScreen(thing, machine);
        AddTopScreen(thing, machine);
        AddPointing(thing, machine);
        machine.fontMaterial_ScoreYellow = new("Score yellow", Material.Unlit) { Color = new(1, 0.92f, 0.3f) };
        machine.fontMaterial_ScoreOrange = new("Score orange", Material.Unlit) { Color = new(1, 0.62f, 0.1f) };
    }

    /// <summary>
    /// The new symbols sit at the top of the strip, so a reel begins at 1 and ends at 0. It arrives a little early, sinks a
    /// fifth of a symbol below its place and is knocked back.
    /// </summary>
    public static float ReelCurve(float progress)
    {
        const float arrival = 0.95f;
        const float sink = 0.0075f;
        if (progress >= 1)
            return 0;
        if (progress >= arrival)
            return -sink * MathF.Sin(MathF.PI * (progress - arrival) / (1 - arrival));
        // Starts from rest, and reaches its place with the speed at which it then sinks.
        var part = progress / arrival;
        const float lastSpeed = MathF.PI * sink / (1 - arrival) * arrival;
        return 1 - part * part * (3 - 2 * part + lastSpeed * (part - 1));
    }

    private static void AddStage(GameObject thing, SlotMachineScript machine)
    {
        var stage = thing.Anchor("Reel Stage", SlotMachineBody.Screen);
        var eye = stage.Anchor("ScreenCamera", new(0, 0, -SymbolsDistance)).Add(new Camera
        {
            IsOrthographic = true,
            OrthographicSize = StageSize.Y / 2,
            Near = 1,
            Far = 40,
            Depth = -10,
            CullingMask = 1u << Layers.CAMERA_UI_2,
            Background = Palette.Iron[0],
            Target = new("Reels", (int)(StageSize.X * PixelsPerUnit), (int)(StageSize.Y * PixelsPerUnit)) { IsSmooth = true },
        });

        AddCloth(Canvas(stage, "Cloth", eye, ClothDistance));
        var behind = Canvas(stage, "Cells", eye, CellsDistance);
        AddReels(stage, eye, machine);
        var front = Canvas(stage, "Front", eye, FrontDistance);
        machine.slotMachineCanvas = front.Get<Canvas>()!;
        AddCells(behind, front, machine);
        AddFlash(Canvas(stage, "Fire", eye, FireDistance));
        front.Picture("Drums", Textures.SlotDrums, StageSize);
        AddPatternPictures(stage, machine);
        machine.coinsOnReels = SlotEffectsBuilder.CoinShowers(stage, new(0, StageSize.Y * 0.6f, -6), StageSize.X / 2, 0.5f);
        machine.templateSlotScoreText = ScoreText(front);
        stage.SetLayerOfTree(Layers.CAMERA_UI_2);
    }

    /// <summary>On a dark plate, for symbols in all colours dance behind it.</summary>
    private static Label ScoreText(GameObject canvas)
    {
        var text = canvas.Rect("Score Text", new(SlotMachineScript.WidestScoreText, ScoreLetters));
        text.Add(new Image { Color = Palette.Iron[0].WithAlpha(0.88f) });
        return text.Add(new Label
        {
            Font = Fonts.Heading,
            FontSize = ScoreLetters,
            Alignment = TextAlignment.Center,
            Anchor = TextAnchor.Middle,
        });
    }

    private static void AddReels(GameObject stage, Camera eye, SlotMachineScript machine)
    {
        var reels = stage.Rect("Reels", StageSize);
        machine.columnsRectTr = new RectTransform[SlotMachineScript.MAX_COLUMNS];
        for (var x = 0; x < SlotMachineScript.MAX_COLUMNS; x++)
        {
            var column = reels.Rect($"Column {x}", new(ColumnWidth, SlotMachineScript.COLUMN_VERTICAL_UNIT)).Rect;
            column.AnchoredPosition = new(PlaceOfCell(x, 0).X, 0);
            column.LocalPosition = new(0, PlaceOfCell(x, 0).Y - FootOfCell, 0);
            machine.columnsRectTr[x] = column;
        }
        machine.spinAnimationCurve = ReelCurve;
        reels.Add(new ReelStreaksScript { reelsCamera = eye, reels = machine.columnsRectTr });
    }

    /// <summary>Light behind the cells that score, and the noise that stands in for a symbol while it changes.</summary>
    private static void AddCells(GameObject behind, GameObject front, SlotMachineScript machine)
    {
        const int cells = SlotMachineScript.MAX_COLUMNS * SlotMachineScript.MAX_LINES;
        machine.scoreSquares = new GameObject[cells];
        machine.replacementSquaresRectTr = new RectTransform[cells];
        for (var cell = 0; cell < cells; cell++)
        {
            var place = PlaceOfCell(cell % SlotMachineScript.SCORE_SQUARES_WIDTH, cell / SlotMachineScript.SCORE_SQUARES_WIDTH);
            var light = behind.Picture($"Score Square {cell}", Textures.SlotCell, new(ColumnWidth, SlotMachineScript.COLUMN_VERTICAL_UNIT));
            light.Color = Palette.Brass[4];
            var noise = front.Picture($"Replacement Square {cell}", Textures.SlotNoise, new(0.4f, 0.44f));
            light.GameObject.Rect.AnchoredPosition = noise.GameObject.Rect.AnchoredPosition = place;
            light.GameObject.SetActive(false);
            noise.GameObject.SetActive(false);
            (machine.scoreSquares[cell], machine.replacementSquaresRectTr[cell]) = (light.GameObject, noise.GameObject.Rect);
        }
    }

    /// <summary>A strip behind each reel, each at a pace of its own.</summary>
    private static void AddCloth(GameObject canvas)
    {
        var strips = new RawImage[SlotMachineScript.MAX_COLUMNS];
        for (var x = 0; x < strips.Length; x++)
        {
            strips[x] = canvas.Picture($"Strip {x}", Textures.SlotStrip, new(ColumnWidth, StageSize.Y));
            strips[x].GameObject.Rect.AnchoredPosition = new(PlaceOfCell(x, 0).X, 0);
            strips[x].UvRect = (0, x * 0.2f, 1, StageSize.Y / ColumnWidth / 2);
        }
        canvas.Add(new SlotBackgroundScript { rawImages = strips });
    }

    /// <summary>Over the symbols, except for sixes and nines: they stand before the fire.</summary>
    private static void AddFlash(GameObject canvas)
    {
        var first = canvas.Picture("Flash", null, StageSize);
        var second = canvas.Picture("Flash Above", null, StageSize);
        canvas.Add(new FlashScreenSlot { myImage = first, myImage2 = second });
    }

    private static void AddPatternPictures(GameObject stage, SlotMachineScript machine)
    {
        var holder = stage.Anchor("Pattern Pictures", new(0, 0, -5));
        machine.specialPatternImagesHolder = holder.Transform;
        machine.specialPSpriteRend_Eye = Sprite("Eye", Textures.SlotEye);
        machine.specialPSpriteRend_Above = Sprite("Above", Textures.SlotLightAbove);
        machine.specialPSpriteRend_Below = Sprite("Below", Textures.SlotDarkBelow);

        SpriteRenderer Sprite(string name, Picture picture) =>
            holder.Anchor(name, Vector3.Zero).Add(new SpriteRenderer { Sprite = new(name, picture), UnitsPer32Pixels = 0.7f });
    }

    /// <summary>The glass that one looks at: the reels' picture, or else the title, and messages over them.</summary>
    private static void AddScreen(GameObject thing, SlotMachineScript machine)
    {
        var glass = thing.Rect("Screen Canvas", StageSize);
        glass.Transform.LocalPosition = SlotMachineBody.Screen - new Vector3(0, 0, 0.03f);
        glass.Transform.LocalScale = new(SlotMachineBody.ScreenSize.X / StageSize.X);
        glass.Add(new Canvas { Where = Engine.Canvas.Standing.InRoom });

        machine.gameUiHolder = glass.Rect("Game", StageSize);
        machine.mainScreenRendererImage = machine.gameUiHolder.Picture("Reels", null, StageSize);
        machine.mainScreenRendererImage.Target = thing.GetInChildren<Camera>()!.Target;
        machine.titleScreenRawImage = glass.Picture("Title", Textures.SlotTitle, StageSize - new Vector2(0, 0.06f));

        (machine.noMoreSpinsScreenHolder, machine.textNoMoreCoins) =
            Message("No More Spins", StageSize, Palette.Blood[0].WithAlpha(0.93f), 0.4f);
        machine.textNoMoreCoins.Color = Palette.Blood[3];
        (machine.spinWinScreenHolder, machine.textSpinWin) =
            Message("Spin Win", new(StageSize.X, 0.74f), Palette.Iron[0].WithAlpha(0.82f), 0.28f);
        glass.Picture("Glass", Textures.SlotGlass, StageSize);

        (GameObject, Label) Message(string name, Vector2 size, Color ground, float letters)
        {
            var holder = glass.Rect(name, size);
            holder.Add(new Image { Color = ground });
            foreach (var side in (ReadOnlySpan<float>)[-0.5f, 0.5f])
            {
                var edge = holder.Rect("Edge", new(size.X, 0.025f));
                edge.Add(new Image { Color = Palette.Brass[4] });
                edge.Rect.AnchorMin = edge.Rect.AnchorMax = new(0.5f, 0.5f + side);
                edge.Rect.AnchoredPosition = new(0, side * -0.025f);
            }
            holder.SetActive(false);
            return (holder, Text(holder, "Text", letters, size - new Vector2(0.2f, 0.04f)));
        }
    }

    private static void AddTopScreen(GameObject thing, SlotMachineScript machine)
    {
        var strip = thing.Rect("Top Screen Canvas", SlotMachineBody.TopScreenSize);
        strip.Transform.LocalPosition = SlotMachineBody.TopScreen + new Vector3(0, 0.035f, -0.02f);
        strip.Add(new Canvas { Where = Engine.Canvas.Standing.InRoom });
        const float letters = 0.43f;
        machine.ledTextTop = Text(strip, "Text", letters, SlotMachineBody.TopScreenSize);
        (machine.ledTextTop.Wraps, machine.ledTextTop.MaxFontSize, machine.ledTextTop.MinFontSize) = (false, letters, letters / 4);
    }

    private static void AddPointing(GameObject thing, SlotMachineScript machine)
    {
        machine.screenCollider = thing.Anchor("Screen Collider", SlotMachineBody.Screen);
        machine.screenCollider.Add(new BoxCollider { Size = new(SlotMachineBody.ScreenSize, 0.1f) });
        machine.screenCollider.Add(new ScreenColliderController());
    }

    /// <summary>Middle of a cell on the stage.</summary>
    private static Vector2 PlaceOfCell(int column, int line) => new(
        (column - SlotMachineScript.MAX_COLUMNS / 2) * ColumnWidth,
        (SlotMachineScript.MAX_LINES / 2 - line) * SlotMachineScript.COLUMN_VERTICAL_UNIT);

    private static GameObject Canvas(GameObject stage, string name, Camera eye, float distance)
    {
        var canvas = stage.Rect(name, StageSize);
        canvas.Add(new Canvas
        {
            Where = Engine.Canvas.Standing.AtCamera,
            Camera = eye,
            PlaneDistance = distance,
            ReferenceSize = StageSize,
        });
        return canvas;
    }

    private static GameObject Rect(this GameObject parent, string name, Vector2 size) => parent.Hang(name, new(0.5f), Vector2.Zero, size);

    private static RawImage Picture(this GameObject parent, string name, Picture? picture, Vector2 size) =>
        parent.Rect(name, size).Add(new RawImage { Picture = picture });

    private static Label Text(GameObject parent, string name, float letters, Vector2 size)
    {
        var text = parent.Rect(name, size);
        text.Add(new GraphicOutline { Width = letters / 12 });
        return text.Add(new Label
        {
            Font = Fonts.Heading,
            FontSize = letters,
            Alignment = TextAlignment.Center,
            Anchor = TextAnchor.Middle,
        });
    }
}
