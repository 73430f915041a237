namespace Quarnvale;

/// <remarks>The box is as large as its texts, and stands where the thing that it is about stays visible.</remarks>
public sealed partial class ScreenMenuScript
{
    private const float OptionsSpacing = 27.5f;
    private const float FirstOptionBelowTop = 50;
    private const float SideMargins = 40;
    private const float LastOptionAboveFoot = 14;
    private const float MinFontSize = 2;
    private const float LargeScale = 1.5f;

    /// <summary>Lower lines are too narrow for a finger, however large the menu is drawn.</summary>
    private const float LeastForFinger = 50;

    /// <summary>Of the slot machine's screen, seen as the bet menu shows it.</summary>
    private const float SlotScreenWidth = 530;

    /// <summary>The plate's frame stays free, and a little between one option and the next.</summary>
    private static readonly Vector2 LampMargins = new(24, 2);

    public static float GetOptionsSpacing(float extraSpacing) => extraSpacing + OptionsSpacing;

    private void Arrange(bool resetCursor, Positioning positioning, float extraSpacing, float scaleFactor)
    {
        if (MobileMaster.IsFingerUsed)
            extraSpacing = Math.Max(extraSpacing, LeastForFinger / ScaleOnPhone(scaleFactor) - OptionsSpacing);
        var spacing = GetOptionsSpacing(extraSpacing);
        var isFixed = positioning == Positioning.slotMachineFixedMobile;
        Fit(titleText!, isFixed);
        var (width, top) = (titleText!.PreferredWidth, FirstOptionBelowTop);
        for (var i = 0; i < optionsTextArray.Length; i++)
        {
            var option = optionsTextArray[i];
            var rect = option.GameObject.Rect;
            rect.AnchoredPosition = rect.AnchoredPosition with { Y = -top };
            Fit(option, isFixed);
            if (i >= optionsCount)
                continue;
            width = Math.Max(width, option.PreferredWidth);
            // One that explains itself in further lines is so much higher.
            rect.SizeDelta = rect.SizeDelta with { Y = spacing + (isFixed ? 0 : option.PreferredHeight - option.FontSize) };
            top += rect.SizeDelta.Y;
        }
        var size = new Vector2(width + SideMargins, top + LastOptionAboveFoot);
        backImage!.GameObject.Rect.SizeDelta = size;
        // A click beside the box is one beside every option.
        for (var i = 0; i < optionsTextArray.Length; i++)
        {
            var rect = optionsTextArray[i].GameObject.Rect;
            rect.SizeDelta = rect.SizeDelta with { X = isFixed ? Math.Min(optionWidth, SlotScreenWidth / ScaleOnPhone(scaleFactor)) : size.X };
            var lamp = optionLamps[i].GameObject.Rect;
            (lamp.AnchoredPosition, lamp.SizeDelta) = (
                rect.AnchoredPosition - new Vector2(0, LampMargins.Y / 2), rect.SizeDelta - (isFixed ? LampMargins with { X = 0 } : LampMargins));
        }
        SetPositioning(size, positioning, resetCursor, scaleFactor);
    }

    private static void Fit(Label text, bool automatically) => (text.AutoSize, text.MinFontSize) = (automatically, MinFontSize);

    private void SetPositioning(Vector2 size, Positioning positioning, bool resetCursor, float scaleFactor)
    {
        var isMobile = PlatformMaster.PlatformIsMobile();
        var scale = isMobile ? ScaleOnPhone(scaleFactor) : positioning == Positioning.centerDownLittle ? ScaleOnSlotScreen(size.X) : 1;
        menuHolder!.Transform.LocalScale = new(scale, scale, 1);
        var backRect = backImage!.GameObject.Rect;
        var halfScreen = canvas!.ReferenceSize.Y / scale / 2;

        var height = size.Y;
        float shift, cursor;
        switch (positioning)
        {
            case Positioning.center: (shift, cursor) = (height / 2, OnFirstOption(height) * scale / canvas.ReferenceSize.Y); break;
            case Positioning.centerDownLittle: (shift, cursor) = (height / 2.5f, 0); break;
            case Positioning.centerTopALittlle: (shift, cursor) = (height / 2 + 40, 0); break;
            case Positioning.down: (shift, cursor) = (isMobile ? height - halfScreen + 10 : -height / 2 - 20, -0.2f); break;
            case Positioning.downDown: (shift, cursor) = (isMobile ? height - halfScreen : -height / 2 - 80, -0.3f); break;
            case Positioning.slotMachineFixedMobile:
                // The machine's own screen is the box; its middle lies a little above the picture's.
                backRect.SizeDelta = backRect.SizeDelta with { X = 0 };
                (shift, cursor) = (height / 2 + 4, -0.3f);
                break;
            default:
                Log.Error($"ScreenMenuScript: SetPositioning: position not handled: {positioning}");
                return;
        }
        positionShifter!.AnchoredPosition = new(0, shift);
        if (resetCursor)
            VirtualCursors.CursorPositionPictureSet(PLAYER_INDEX, new(0.5f, 0.5f + cursor), scaleZero: true);
    }

    /// <summary>How far above the box's middle: whoever clicks on without reading goes on with the run, and begins no other.</summary>
    private float OnFirstOption(float height) => height / 2 - FirstOptionBelowTop - optionsTextArray[0].GameObject.Rect.SizeDelta.Y / 2;

    /// <summary>The bet is chosen on the machine's empty screen: as large as letters stay sharp, and the screen has room.</summary>
    private static float ScaleOnSlotScreen(float width) => width * LargeScale <= SlotScreenWidth ? LargeScale : 1;

    private static float ScaleOnPhone(float scaleFactor)
    {
        if (scaleFactor != 1 || !MobileMaster.instance.Exists())
            return scaleFactor;
        var phone = MobileMaster.instance;
        return phone.GetDynamicScaleFactor(MobileMaster.DidLastUseTouchInput ? phone.maxScreenMenuScale : phone.maxScreenMenuScaleController);
    }
}
