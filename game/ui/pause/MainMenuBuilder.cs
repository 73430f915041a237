using static Quarnvale.InterfaceParts;

namespace Quarnvale;

/// <summary>The pause menu, before the camera of the room: its lines are things in the room that the player points at.</summary>
public static class MainMenuBuilder
{
    /// <summary>Nothing in the room comes so near.</summary>
    private const float Distance = 0.3f;

    /// <summary>A click farther outside closes the menu.</summary>
    private const float Width = 444;

    private const float LineHeight = 36;

    /// <summary>To the left, so that the drawer that it lies in can be seen. On a phone it fills the picture.</summary>
    private const float Aside = -246;
    private const float FirstLine = -78;
    private const float RuleBelowTop = -60;

    private static readonly Vector2 TopCenter = new(0.5f, 1);

    public static GameObject Build(Camera camera)
    {
        var thing = GameObject.NewRect("Pause Menu");
        // Only the canvas: the lines are pointed at like things in the room.
        thing.Layer = camera.GameObject.Layer;
        thing.Add(new Canvas { Where = Canvas.Standing.AtCamera, Camera = camera, PlaneDistance = Distance });
        var shade = thing.Filling("Shade", -20).Add(new Image());
        if (!PlatformMaster.PlatformIsMobile())
            shade.Sprite = new("Pause shade", Textures.PauseShade);
        var shifter = thing.Hang("Panel", new(0.5f), Vector2.Zero, Vector2.Zero);
        var plate = shifter.Hang("Plate", TopCenter, Vector2.Zero, new(Width, 0));
        plate.MenuPlate();
        var rule = plate.Hang("Rule", TopCenter, new(0, RuleBelowTop), new(Width - 96, PixelSize));
        rule.Add(new Image { Color = Palette.Brass[1], IgnoresPointer = true });
        var title = shifter.Hang("Title", TopCenter, new(0, -27), new(Width, 24)).Heading();
        var light = shifter.Hang("Light", TopCenter, Vector2.Zero, new(Width - 24, LineHeight)).Add(new Image { IgnoresPointer = true });
        light.Color = Palette.Brass[2].WithAlpha(0.75f);
        var stream = shifter.Hang("Stream", TopCenter, new(0, 30), new(Width, 24)).Line(12);

        var pause = new MainMenuScript
        {
            shifterTransform = shifter.Rect,
            shifterVisiblePos = new(PlatformMaster.PlatformIsMobile() ? 0 : Aside, 160, 0),
            // Out of the drawer.
            shifterHiddenPos = new(PlatformMaster.PlatformIsMobile() ? 0 : Aside, -300, 0),
            backgroundImage = shade,
            myCamera = camera,
            plate = plate.Rect,
            lineLight = light,
            titleText = title,
            twitchText = stream,
        };
        pause.menuElements = [.. Enumerable.Range(0, pause.CountLines()).Select(number => Line(shifter, number))];
        pause.optionTexts = [.. pause.menuElements.Select(static line => line.GameObject.Get<Label>()!)];
        pause.valueTexts = [.. pause.menuElements.Select(static line => Value(line.GameObject))];
        for (var i = 0; i < pause.menuElements.Length; i++)
        {
            var number = i;
            var line = pause.menuElements[i];
            line.onSelectCallback = () => pause.Select(number);
            line.up = i > 0 ? pause.menuElements[i - 1] : null;
            line.down = i < pause.menuElements.Length - 1 ? pause.menuElements[i + 1] : null;
        }
        pause.menuController = thing.Menu(
            new() { isMainMenuMenu = true, goBackWithButton = false, rightMouseCanSelect = true, firstElement = pause.menuElements[0] },
            [.. pause.menuElements]);
        thing.Add(pause);
        return thing;
    }

    /// <summary>What a setting is set to, at the right end of its line.</summary>
    private static Label Value(GameObject line)
    {
        var value = line.Filling("Value").Option();
        (value.Alignment, value.Margin) = (TextAlignment.Right, new(0, 0, MainMenuScript.ColumnMargin, 0));
        return value;
    }

    private static DiegeticMenuElement Line(GameObject shifter, int number)
    {
        var size = new Vector2(Width - 24, LineHeight);
        var line = shifter.Hang($"Line {number}", TopCenter, new(0, FirstLine - number * LineHeight), size);
        line.Option();
        line.Add(new BoxCollider { Center = new(0, -size.Y / 2, 0), Size = new(size, 1) });
        return line.Add(new DiegeticMenuElement
        {
            soundOnHover = AssetMaster.GetSound("SoundMenuSelectionChange"),
            audioPitchMin = 0.95f,
            audioPitchMax = 1.05f,
        });
    }
}
