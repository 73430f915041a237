namespace Quarnvale;

/// <remarks>
/// The screen, one unit wide: recipe on both sides, the graft between them, its price below. Whatever stands still has a canvas of
/// its own, so that nothing is written anew because a model turns or the heart beats.
/// </remarks>
public static partial class SurgeryMachineBuilder
{
    private const float SideColumn = 0.37f;

    /// <summary>Models on the screen are nearly flat, and stand no farther before it than that.</summary>
    private const float ModelDepth = 0.15f, ModelDistance = 0.045f;

    /// <summary>From so far before the middle of the screen, models look by this part farther from it than the glow behind them.</summary>
    private const float EyeDistance = 0.73f, Outwards = ModelDistance / EyeDistance;

    private static readonly Vector2 Whole = new(1, ScreenSize.Y / ScreenSize.X);

    private static void AddScreen(GameObject thing, SurgeryMachine machine)
    {
        var glass = thing.GlassForLayers(Screen, Whole, ScreenSize.X);

        machine.ecgScrollerImage = HeartTrace(glass);
        machine.text_idleTitle = glass.Layer("Idle").Print("Title", new(0, 0.13f), new(0.8f, 0.36f), 0.11f);
        machine.text_idleTitle.Wraps = true;
        machine.text_idleTitle.GameObject.Add<CrtTextEffect>();

        var screen = machine.surgeryUIHolder = glass.Hang("Screen", new(0.5f), Vector2.Zero, Whole);
        AddTexts(screen.Layer("Texts"), machine);
        AddModels(screen, machine);
    }

    private static void AddTexts(GameObject page, SurgeryMachine machine)
    {
        machine.text_DescrPrompt = page.PrintLines("Explanation", new(0, 0.31f), new(0.95f, 0.055f), 0.028f);
        machine.texts_MaterialLabels = [page.Print("Label (0)", new(-SideColumn, 0.245f), new(0.23f, 0.035f), 0.03f), page.Print("Label (1)", new(SideColumn, 0.245f), new(0.23f, 0.035f), 0.03f)];
        machine.ingredientGlows = new Image[GameplayData.GraftMaterialSlots];
        machine.text_ReceiptNames = new Label[GameplayData.GraftMaterialSlots];
        for (var i = 0; i < machine.text_ReceiptNames.Length; i++)
        {
            machine.ingredientGlows[i] = page.Glow(PlaceOfIngredient(i), new(0.22f, 0.19f), 0.45f);
            machine.text_ReceiptNames[i] = page.PrintLines($"Ingredient ({i})", PlaceOfIngredient(i) - new Vector2(0, 0.098f), new(0.215f, 0.058f), 0.03f);
        }
        machine.text_CharmName = page.PrintLines("Name", new(0, 0.045f), new(0.45f, 0.05f), 0.04f);
        machine.text_CharmName.Color = Palette.Iron[7];
        machine.text_CharmDescr = page.PrintLines("Description", new(0, -0.095f), new(0.45f, 0.215f), 0.032f);
        machine.text_CharmDescr.Color = Palette.Iron[6];

        Line(page, "Separator (0)", new(0, 0.275f), new(0.96f, 0.003f));
        Line(page, "Separator (1)", new(0, -0.215f), new(0.96f, 0.003f));
        Line(page, "Separator (2)", new(-0.25f, 0.03f), new(0.003f, 0.46f));
        Line(page, "Separator (3)", new(0.25f, 0.03f), new(0.003f, 0.46f));

        var arrows = page.Hang("Graft Arrows", new(0.5f), Vector2.Zero, Whole);
        machine.uiButton_Left = Arrow(arrows, "Left", -1);
        machine.uiButton_Right = Arrow(arrows, "Right", 1);
        arrows.Glow(new(0, 0.16f), new(0.4f, 0.24f), 0.8f);
        machine.uiButton_Select = page.Hang("Graft Button", new(0.5f), new(0, -0.28f), new(0.94f, 0.09f));
        machine.buttonImage = Plate(machine.uiButton_Select);
        machine.text_ButtonText = page.Print("Graft Button Text", new(0, -0.28f), new(0.9f, 0.06f), 0.045f);
    }

    private static void AddModels(GameObject screen, SurgeryMachine machine)
    {
        var strip = screen.Hang("Grafts", new(0.5f), new(0, 0.16f), Vector2.Zero);
        machine.charmsHolderRectTr = strip.Rect;
        Flatten(strip, 1);
        // It rests a little to the left.
        strip.Transform.LocalPosition += new Vector3(0.01f, 0, 0);
        machine.charmsMaterialsSpawnPoints = new Transform[GameplayData.GraftMaterialSlots];
        for (var i = 0; i < machine.charmsMaterialsSpawnPoints.Length; i++)
        {
            var place = screen.Hang($"Ingredient Model ({i})", new(0.5f), PlaceOfIngredient(i) * (1 - Outwards), Vector2.Zero);
            Flatten(place, 0.4f);
            machine.charmsMaterialsSpawnPoints[i] = place.Transform;
        }

        static void Flatten(GameObject place, float scale)
        {
            place.Transform.LocalScale = new(scale, scale, scale * ModelDepth);
            place.Transform.LocalPosition = new(0, 0, -ModelDistance);
        }
    }

    /// <summary>Two on the left, two on the right.</summary>
    private static Vector2 PlaceOfIngredient(int index) => new(index < 2 ? -SideColumn : SideColumn, index % 2 == 0 ? 0.15f : -0.075f);

    /// <summary>It runs in from the left, and out on the right, below the title.</summary>
    private static RawImage HeartTrace(GameObject glass)
    {
        var window = glass.Layer("Heart");
        window.Add<ClipRect>();
        var trace = window.Hang("Trace", new(0, 0.22f), Vector2.Zero, new(0.3f, 0.3f));
        return trace.Add(new RawImage { Picture = Textures.HeartTrace, IgnoresPointer = true });
    }

    private static GameObject Arrow(GameObject arrows, string name, int side)
    {
        var arrow = arrows.Hang(name, new(0.5f), new(side * 0.223f, 0.16f), new(0.034f, 0.08f));
        arrow.Add(new Image { Sprite = new(Textures.GraftArrow) });
        // The picture points to the right.
        arrow.Transform.LocalScale = new(side, 1, 1);
        return arrow;
    }

    private static Image Plate(GameObject button) =>
        button.Add(new Image { Sprite = new(Textures.GraftButton), Border = 3, BorderPixelSize = 0.003f });

    private static void Line(GameObject page, string name, Vector2 middle, Vector2 size) =>
        page.Hang(name, new(0.5f), middle, size).Add(new Image { Color = SurgeryMachine.ORANGE.WithAlpha(0.35f), IgnoresPointer = true });

    private static GameObject Rect(string name, Vector2 size)
    {
        var rect = GameObject.NewRect(name);
        rect.Rect.SizeDelta = size;
        return rect;
    }
}
