using Action = Quarnvale.Controls.InputAction;

namespace Quarnvale;

/// <summary>Brings the first player's cursor and menu actions to the buttons of the interface. On phones the cursor is the finger.</summary>
public sealed class QuarnvaleInputModule : Component
{
    /// <summary>Seconds until a held direction steps again.</summary>
    public const float REPEAT_DELAY = 0.5f;

    /// <summary>And from then on.</summary>
    public const float INPUT_ACTIONS_PER_SECOND = 10;

    private const int PLAYER_INDEX = 0;
    private const float DeadZone = 0.5f;

    private static long _muteUntilFrame = -1;

    private PushButton? pressed;
    private Vector2 _lastNavigationDirection;
    private double _lastNavigationTime;
    private int _consecutiveNavigationCount;

    static QuarnvaleInputModule() => StaticState.OnReset(() => _muteUntilFrame = -1);

    /// <summary>Ignores all input for so many frames.</summary>
    public static void Mute(int framesDuration) => _muteUntilFrame = Clock.Frame + framesDuration;

    protected override int UpdateOrder => FrameOrder.MobileMaster + 1;

    protected override void Update()
    {
        if (Clock.Frame < _muteUntilFrame || !PushButton.AreAny)
            return;
        var isPointing = VirtualCursors.IsCursorVisible(PLAYER_INDEX);
        if (isPointing)
            Point();
        if (!PushButton.Selected.Exists())
            return;
        if (isPointing)
            _consecutiveNavigationCount = 0;
        else if (Controls.IsPressed(Action.menuSelect))
            PushButton.Selected.Click();
        else
            Navigate(PushButton.Selected);
    }

    /// <summary>A click is pressed and let go on the same button.</summary>
    private void Point()
    {
        PushButton.Hover(PushButton.Of(Canvas.GraphicAt(VirtualCursors.CursorPositionPictureGet(PLAYER_INDEX), RenderingMaster.TargetForCameras)));
        if (Controls.IsPressed(Action.menuSelect))
            pressed = PushButton.Hovered;
        if (!Controls.ActionButton_ReleasedGet(PLAYER_INDEX, Action.menuSelect))
            return;
        if (pressed.Exists() && pressed == PushButton.Hovered)
            pressed.Click();
        pressed = null;
    }

    private void Navigate(PushButton selected)
    {
        var axes = new Vector2(
            Controls.ActionAxisPair_GetValue(PLAYER_INDEX, Action.menuMoveRight, Action.menuMoveLeft),
            Controls.ActionAxisPair_GetValue(PLAYER_INDEX, Action.menuMoveUp, Action.menuMoveDown));
        if (axes.LengthSquared() < DeadZone * DeadZone)
        {
            _consecutiveNavigationCount = 0;
            return;
        }
        var isSame = Vector2.Dot(axes, _lastNavigationDirection) > 0;
        var wait = isSame && _consecutiveNavigationCount == 1 ? REPEAT_DELAY : 1 / INPUT_ACTIONS_PER_SECOND;
        // Sums of frames fall a hair short of whole tenths.
        if (Clock.UnscaledTime < _lastNavigationTime + wait - 1e-6 || Math.Max(Math.Abs(axes.X), Math.Abs(axes.Y)) < DeadZone)
            return;
        selected.Step(axes);
        _consecutiveNavigationCount = isSame ? _consecutiveNavigationCount + 1 : 1;
        (_lastNavigationDirection, _lastNavigationTime) = (axes, Clock.UnscaledTime);
    }
}
