namespace Quarnvale;

/// <summary>A button on the terminal's screen.</summary>
public class TerminalButton : Component
{
    public const int PLAYER_INDEX = 0;

    private const float LitSeconds = 0.15f;
    private const float FlashingSpeed = 1440;

    // Set by the scene.
    public Image? ImageRenderer;
    public Color hoveredColor = Palette.Yellow;
    public Color nonHoveredColor = Palette.Orange;

    private bool _mouseOver;
    private bool _hovered;
    private bool _flash;
    private float hoveredColorTimer;

    /// <summary>A part of the picture that the player points at, from (0, 0) to (1, 1); nothing for whoever doesn't point.</summary>
    public static Vector2? Pointer()
    {
        if (MobileMaster.IsFingerUsed)
            return Input.Devices.Touches.Count == 1 ? MobileMaster.instance!.GetMouseNormalized(normalizeWithingGameAreaOnly: true, centerIsZeroZero: false) : null;
        if (VirtualCursors.IsCursorVisible(PLAYER_INDEX))
            return VirtualCursors.CursorPositionPictureGet(PLAYER_INDEX);
        return AimCrossScript.IsEnabled() ? AimCrossScript.Place : null;
    }

    public bool IsMouseOver() => Pointer() is { } place && GameObject.Rect.IsSeenAt(CameraGame.firstInstance!.myCamera!, place);

    /// <summary>A remote pointer arrives and clicks at once. A click that only brings the cursor into view means nothing.</summary>
    public bool IsMouseOnMe() => Input.Devices.RemotePointerTaps && Pointer() is not null ? IsActiveAndEnabled && IsMouseOver() : _mouseOver;

    /// <summary>The browser's choice is on this button.</summary>
    public void HoveredState_Set(bool state)
    {
        if (state && !_hovered)
            Controls.VibrationSet_PreferMax(Controls.GetPlayerByIndex(PLAYER_INDEX), 0.1f);
        _hovered = state;
        if (state)
            HoverColor();
    }

    public bool HoveredState_Get() => _hovered;

    /// <summary>Lights it up for a moment.</summary>
    public void HoverColor() => hoveredColorTimer = LitSeconds;

    public bool FlashState_Get() => _flash;

    public void FlashState_Set(bool state) => _flash = state;

    protected override void Update()
    {
        if (!PlatformMaster.IsInitialized())
            return;
        _mouseOver = IsMouseOver();
        if (!_hovered)
            hoveredColorTimer -= Tick.Time;
        var isLit = hoveredColorTimer > 0 || (_flash && Util.AngleSin(FlashingSpeed * Tick.PassedTime) > 0);
        ImageRenderer!.Color = isLit ? hoveredColor : nonHoveredColor;
    }

    protected override void OnDisable() => _mouseOver = false;
}
