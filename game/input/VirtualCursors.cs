namespace Quarnvale;

/// <summary>
/// The game's own pointers, one a player, moved by the mouse or by the sticks. The system's pointer is hidden. A screen says
/// whether it wants a cursor at all; then the mouse shows it, and keys and gamepad hide it.
/// </summary>
public sealed partial class VirtualCursors : Survivor<VirtualCursors>
{
    /// <summary>Pixels a second under a fully tilted stick, before all other factors.</summary>
    private const float JOYSTICK_CURSOR_SPEED = 1440;

    private const float SENSITIVITY_MULT = 4;
    private const float SENSITIVITY_MULT_GAMEPAD = 0.5f;
    private const float SCALE_MULT = 4;

    /// <summary>Of the way to its target size, a second.</summary>
    private const float ScaleSpeed = 10;

    /// <summary>Of the screen's height: a hand that clicks moves the mouse by less.</summary>
    private const float LeastAim = 0.01f;

    /// <summary>Squared pixels: less is no movement.</summary>
    private const float LeastMovement = 9.9999994e-11f;

    private static readonly Vector2 Nowhere = new(float.PositiveInfinity);

    private static bool cursorSmartVisibility_EnableState = true;

    /// <summary>Builds a cursor: an image with a frame animator, in the middle of its parent.</summary>
    public Func<GameObject>? cursorImageTemplate;

    /// <summary>In every frame in which the mouse is used, and whenever keys or gamepad hide the cursor.</summary>
    public Action? onSmartVisibilitySwitch_On, onSmartVisibilitySwitch_Off;

    private readonly List<Cursor> cursors = [];
    private readonly Vector2 referenceResolution = new(1920, 1080);

    static VirtualCursors() => StaticState.OnReset(() => cursorSmartVisibility_EnableState = true);

    protected override int UpdateOrder => FrameOrder.VirtualCursors;

    protected override void Awake()
    {
        base.Awake();
        if (IsDestroyed)
            return;
        // Where a mouse stands in for a finger, it has to be seen.
        var isFinger = PlatformMaster.PlatformIsMobile();
        (Application.Host.CursorVisible, Application.Host.CursorLocked) = (isFinger, !isFinger);
        while (cursors.Count < Controls.MAX_PLAYERS_SUPPORTED)
        {
            var image = cursorImageTemplate!();
            image.Name = $"Cursor - player index: {cursors.Count}";
            Transform.Hang(image);
            cursors.Add(new(image) { IsVisible = Master.instance!.SHOW_CURSOR_ON_START });
        }
    }

    protected override void Update()
    {
        var screen = Application.WindowSize;
        for (var i = 0; i < cursors.Count; i++)
        {
            var cursor = cursors[i];
            (cursor.WasClicking, cursor.IsClicking) = (cursor.IsClicking, false);
            var wasVisible = cursor.IsVisible;
            Move(cursor, i, screen);
            Resize(cursor);
            if (cursorSmartVisibility_EnableState)
                SmartVisibility(cursor, i);
            cursor.IsVisible &= cursor.IsDesired;
            cursor.HasAppeared = cursor.IsVisible && !wasVisible;
            cursor.Image.Enabled = cursor.IsVisible && Controls.PlayerIsPlaying(i) && !IsFinger(i);
            if (cursor.Image.Enabled)
                cursor.IsClicking = Controls.MouseButton_HoldGet(i, Controls.MouseElement.LeftButton) || IsClickOfStick(cursor, i);
        }
    }

    /// <summary>A cursor crosses a large display as fast as a small one.</summary>
    private Vector2 GetMouseSpeedMultiplier_FromResolution() =>
        new Vector2(Application.Host.DisplayWidth, Application.Host.DisplayHeight) / referenceResolution;

    private float GetResolutionMaxDiffMult()
    {
        var difference = GetMouseSpeedMultiplier_FromResolution();
        return Math.Max(difference.X, difference.Y);
    }

    /// <summary>Pushing against the edge of the screen counts as movement.</summary>
    private void Move(Cursor cursor, int playerIndex, Vector2 screen)
    {
        var speed = GetMouseSpeedMultiplier_FromResolution() * Data.settings.VirtualCursorSensitivityGet(playerIndex) * SENSITIVITY_MULT;
        var moved = Vector2.Zero;
        var comesBack = false;
        if (Controls.MouseButton_PressedGet(playerIndex, Controls.MouseElement.LeftButton))
            cursor.LastPress = Tick.PassedTimeUnscaled;
        if (Input.Devices.RemotePointerPosition is { } held)
        {
            var place = held - screen / 2;
            if (Vector2.Distance(held, cursor.Parted) > LeastAim * screen.Y)
                (moved, cursor.Parted) = (place - cursor.Position, Nowhere);
            else if (Input.Devices.RemotePointerTaps && !cursor.IsOnOption && Tick.PassedTimeUnscaled - cursor.LastPress > Haste.Pause)
            {
                (cursor.Position, cursor.Unaimed, cursor.Parted) = (place, place, Nowhere);
                // Else the next tap at the same place would only show it. Who uses keys sees what they highlight.
                comesBack = Controls.GetPlayerByIndex(playerIndex) is { lastInputKindUsed: Controls.InputKind.Mouse };
            }
        }
        else if (!IsFinger(playerIndex))
            moved += speed * new Vector2(
                Controls.MouseAxis_ValueGet(playerIndex, Controls.MouseElement.axisX),
                Controls.MouseAxis_ValueGet(playerIndex, Controls.MouseElement.axisY));
        var stickSpeed = speed * JOYSTICK_CURSOR_SPEED * SENSITIVITY_MULT_GAMEPAD * Tick.Time;
        if (cursor.FollowsRightStick)
            moved += stickSpeed * Stick(playerIndex, Controls.JoystickElement.RightStickX, Controls.JoystickElement.RightStickY);
        if (cursor.FollowsLeftStick)
            moved += stickSpeed * Stick(playerIndex, Controls.JoystickElement.LeftStickX, Controls.JoystickElement.LeftStickY);
        (cursor.HadMoved, cursor.HasMoved) = (cursor.HasMoved, comesBack || moved.LengthSquared() >= LeastMovement);
        cursor.Position = Vector2.Clamp(cursor.Position + moved, -screen / 2, screen / 2);
        cursor.IsAimed |= Vector2.Distance(cursor.Position, cursor.Unaimed) > LeastAim * screen.Y;
    }

    private void Resize(Cursor cursor)
    {
        if (cursor.Image.Enabled)
            cursor.Scale += (cursor.ScaleTarget - cursor.Scale) * Util.PartThisFrame(ScaleSpeed);
        var drawn = GetResolutionMaxDiffMult() * cursor.Scale * SCALE_MULT;
        cursor.Image.Transform.LocalScale = new(drawn, drawn, SCALE_MULT);
    }

    private void SmartVisibility(Cursor cursor, int playerIndex)
    {
        var isAsked = cursor.IsAskedToHide;
        cursor.IsAskedToHide = false;
        if (cursor.HasMoved || Controls.MouseButton_PressedGet(playerIndex, Controls.MouseElement.LeftButton))
        {
            cursor.IsVisible = true;
            onSmartVisibilitySwitch_On?.Invoke();
        }
        else if (isAsked || Controls.MenuDirectionalAny_PressedGet(playerIndex) || IsSelectedWithoutPointing(cursor, playerIndex))
        {
            cursor.IsVisible = false;
            onSmartVisibilitySwitch_Off?.Invoke();
        }
    }

    private static bool IsSelectedWithoutPointing(Cursor cursor, int playerIndex) =>
        Controls.ActionButton_PressedGet(playerIndex, Controls.InputAction.menuSelect)
        && Controls.GetPlayerByIndex(playerIndex)!.lastInputKindUsed switch
        {
            Controls.InputKind.Keyboard => true,
            Controls.InputKind.Joystick => !cursor.FollowsAnyStick,
            _ => false,
        };

    private static bool IsClickOfStick(Cursor cursor, int playerIndex) =>
        cursor.FollowsAnyStick
        && Controls.GetPlayerByIndex(playerIndex)!.lastInputKindUsed == Controls.InputKind.Joystick
        && Controls.ActionButton_PressedGet(playerIndex, Controls.InputAction.menuSelect);

    /// <summary>A finger on a phone needs no cursor.</summary>
    private static bool IsFinger(int playerIndex) =>
        playerIndex == 0 && MobileMaster.IsFingerUsed;

    private static Vector2 Stick(int playerIndex, Controls.JoystickElement x, Controls.JoystickElement y) =>
        new(Controls.JoystickAxis_ValueGet(playerIndex, x), Controls.JoystickAxis_ValueGet(playerIndex, y));

    private sealed class Cursor(GameObject thing)
    {
        internal Image Image { get; } = thing.Get<Image>()!;

        internal FrameAnimator Animator { get; } = thing.Get<FrameAnimator>()!;

        /// <summary>Pixels from the middle of the screen.</summary>
        internal Vector2 Position { get => thing.Rect.AnchoredPosition; set => thing.Rect.AnchoredPosition = value; }

        internal float Scale { get; set; } = 1;

        internal float ScaleTarget { get; set; } = 1;

        internal bool IsVisible { get; set; }

        /// <summary>In this frame.</summary>
        internal bool HasAppeared { get; set; }

        /// <summary>The screen wants a cursor.</summary>
        internal bool IsDesired { get; set; }

        internal bool IsAskedToHide { get; set; }

        internal bool HasMoved { get; set; }

        internal bool HadMoved { get; set; }

        /// <summary>
        /// Where a remote pointer stood when a screen put the cursor elsewhere. There the cursor stays until the player moves the pointer: who
        /// clicks on is not to choose what happens to be under it. Who taps may mean the same place again, after a pause.
        /// </summary>
        internal Vector2 Parted { get; set; } = Nowhere;

        /// <summary>There for whoever only clicks on: no pause takes it away.</summary>
        internal bool IsOnOption { get; set; }

        /// <summary>Of the left mouse button.</summary>
        internal double LastPress { get; set; }

        /// <summary>Where it stood when something appeared under it.</summary>
        internal Vector2 Unaimed { get; set; }

        internal bool IsAimed { get; set; } = true;

        internal bool IsClicking { get; set; }

        internal bool WasClicking { get; set; }

        internal bool FollowsRightStick { get; set; }

        internal bool FollowsLeftStick { get; set; }

        internal bool FollowsAnyStick => FollowsRightStick || FollowsLeftStick;
    }
}
