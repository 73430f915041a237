/*
 * Each frame Update reads the mode keys, then the speed keys, and then lets Fly or FollowTrack
 * move the transform. SetMode prepares a mode before it takes effect: it clears the track progress
 * and sets the starting pose. Free flight keeps its pose in freePosition and freeRotation and
 * copies it to the transform, while tracks write to the transform directly; that is why a change
 * to free flight has to fill those two fields anew. speedMultiplier acts on both.
 */
namespace Quarnvale;

/// <summary>
/// For filming: flies freely, or along one of four tracks, and moves the camera on whose object it sits. Meanwhile rig, player
/// and pointing hold back. Only a start with --camera switches it on; then its own keys choose between flight and tracks.
/// </summary>
public sealed partial class CameraDebug : Singleton<CameraDebug>
{
    public const int PLAYER_INDEX = 0;

    /// <summary>A second.</summary>
    public const float SPEED_MULTIPLIER_VARIATION_SPEED = 0.5f;

    /// <summary>Degrees a second with the stick fully tilted.</summary>
    public const float GAMEPAD_CAMERA_MULTIPLIER = 90, MOUSE_CAMERA_MULTIPLIER = 90;

    private const float SlowestSpeed = 0.1f;
    private const float HighestSpeed = 5;

    /// <summary>
    /// Starts as disabled, the enum's zero, until SetMode is called.
    /// </summary>
    public Mode mode;

    /// <summary>Of flight and tracks alike.</summary>
    public float speedMultiplier = 1;

    public Vector3 freePosition;

    /// <summary>Angles, in degrees.</summary>
    public Vector3 freeRotation;

    /// <summary>Units a second.</summary>
    public float freeMovementSpeed = 4;

    private Controls.PlayerExt? player;

    /// <summary>Before anything films, as the rig whose work it does.</summary>
    protected override int UpdateOrder => FrameOrder.CameraController;

    public static bool IsEnabled() => instance.Exists() && instance.mode != Mode.disabled;

    /// <summary>Free flight starts where the room's camera is, a track at its first point.</summary>
    public static void SetMode(Mode mode)
    {
        // Until start-up is through the call is dropped without a message, and the mode stays as
        // it was.
        if (!PlatformMaster.IsInitialized())
            return;
        if (!instance.Exists())
        {
            Log.Error("CameraDebug.SetMode() - instance is null");
            return;
        }
        // Also when the same track is chosen again, which therefore starts over from its first
        // point.
        instance.ResetTrack();
        if (mode == Mode.free)
        {
            // Needs at least one camera in the list.
            var camera = CameraGame.list[0].Transform;
            (instance.freePosition, instance.freeRotation) = (camera.Position, camera.EulerAngles);
        }
        else if (mode != Mode.disabled)
        {
            // The difference of two enum values is a number: track2 (4) minus track0 (2) gives
            // track 2. A track without points leaves the camera where it is, and FollowTrack then
            // falls back to free flight.
            instance.GoToStart((int)(mode - Mode.track0));
        }
        instance.mode = mode;
    }

    public static void Close() => SetMode(Mode.disabled);

    protected override void Start() => player = Controls.GetPlayerByIndex(PLAYER_INDEX);

    protected override void Update()
    {
        // While disabled no key is read, so the keys can't switch the camera on.
        if (!PlatformMaster.IsInitialized() || mode == Mode.disabled)
            return;
        ChooseMode();
        ChooseSpeed();
        // The mode is looked at after ChooseMode, so a key takes effect in the frame in which it
        // is pressed.
        if (mode == Mode.free)
            Fly();
        else if (mode != Mode.disabled)
            FollowTrack((int)(mode - Mode.track0));
    }

    /// <summary>
    /// The checks don't exclude each other: with several keys in one frame the last one wins, so F1
    /// and F10 together end in free flight.
    /// </summary>
    private void ChooseMode()
    {
        if (IsPressed(Controls.KeyboardElement.F1, Controls.KeyboardElement.One, Controls.JoystickElement.DPadRight))
            SetMode(Mode.track0);
        if (IsPressed(Controls.KeyboardElement.F2, Controls.KeyboardElement.Two, Controls.JoystickElement.DPadDown))
            SetMode(Mode.track1);
        if (IsPressed(Controls.KeyboardElement.F3, Controls.KeyboardElement.Three, Controls.JoystickElement.DPadLeft))
            SetMode(Mode.track2);
        if (IsPressed(Controls.KeyboardElement.F4, Controls.KeyboardElement.Four, Controls.JoystickElement.DPadUp))
            SetMode(Mode.track3);
        if (IsPressed(Controls.KeyboardElement.F10, Controls.KeyboardElement.Zero, Controls.JoystickElement.Select))
            SetMode(Mode.free);
    }

    /// <summary>
    /// Held for a second, plus turns 1 into 1.5; from 1 to the limit of 5 takes eight seconds. The
    /// lower limit stays above zero, so flight and tracks can't stop or run backwards.
    /// </summary>
    private void ChooseSpeed()
    {
        var change = SPEED_MULTIPLIER_VARIATION_SPEED * Tick.Time;
        if (IsHeld(Controls.KeyboardElement.Plus, Controls.KeyboardElement.Keypad_Plus, Controls.JoystickElement.RightShoulder))
            speedMultiplier += change;
        if (IsHeld(Controls.KeyboardElement.Minus, Controls.KeyboardElement.Keypad_Minus, Controls.JoystickElement.LeftShoulder))
            speedMultiplier -= change;
        // Comes after plus and minus, and so overrules them when held together.
        if (IsHeld(Controls.KeyboardElement.Equals, Controls.KeyboardElement.Keypad_Equals, Controls.JoystickElement.RightStickButton))
            speedMultiplier = 1;
        speedMultiplier = Math.Clamp(speedMultiplier, SlowestSpeed, HighestSpeed);
    }

    private void Fly()
    {
        // Without a player the pattern doesn't match, and the mouse's value is used. The speed
        // multiplier quickens turning as well as moving.
        var turn = speedMultiplier * Tick.Time * (player is { lastInputKindUsed: Controls.InputKind.Joystick } ? GAMEPAD_CAMERA_MULTIPLIER : MOUSE_CAMERA_MULTIPLIER);
        freeRotation.X -= turn * Controls.ActionAxisPair_GetValue(player, Controls.InputAction.cameraUp, Controls.InputAction.cameraDown);
        freeRotation.Y += turn * Controls.ActionAxisPair_GetValue(player, Controls.InputAction.cameraRight, Controls.InputAction.cameraLeft);

        var isBoosted = Controls.KeyboardButton_HoldGet(player, Controls.KeyboardElement.LeftShift)
            || Controls.JoystickButton_HoldGet(player, Controls.JoystickElement.LeftStickButton);
        // Key and stick button don't add up: with the default values, boosted flight makes 4 * 1 *
        // 2 = 8 units a second, whichever is held.
        freePosition += (Move() + Rise()) * (Tick.Time * freeMovementSpeed * speedMultiplier * (isBoosted ? 2 : 1));

        // Keeps the angles from growing with every turn: if freeRotation has reached 365 and the
        // transform says 5, it goes back to 5.
        freeRotation = Near(freeRotation, Transform.EulerAngles);
        Transform.EulerAngles = freeRotation;
        Transform.Position = freePosition;
    }

    /// <summary>Where the camera looks, and sideways.</summary>
    private Vector3 Move()
    {
        // The push turns the direction away from the view, and its length sets the pace, so a
        // half-tilted stick flies at half speed. The pitch is scaled by the forward part: a push
        // straight to the side has none and stays level, even when the camera looks down. No push
        // returns early, as it has no direction.
        var push = new Vector2(
            Controls.ActionAxisPair_GetValue(player, Controls.InputAction.moveRight, Controls.InputAction.moveLeft),
            Controls.ActionAxisPair_GetValue(player, Controls.InputAction.moveUp, Controls.InputAction.moveDown));
        return push == default
            ? default
            : Util.AngleToAxis3D(freeRotation.Y + Util.AxisToAngle2D(push.X, -push.Y), -freeRotation.X * push.Y) * push.Length();
    }

    /// <summary>
    /// Key and trigger of one direction count once, and opposite ones cancel out to no movement.
    /// The angles include freeRotation, so the direction depends on the view.
    /// </summary>
    private Vector3 Rise()
    {
        var rise = 0;
        if (Controls.KeyboardButton_HoldGet(player, Controls.KeyboardElement.E) || IsPulled(Controls.JoystickElement.RightTrigger))
            rise++;
        if (Controls.KeyboardButton_HoldGet(player, Controls.KeyboardElement.Q) || IsPulled(Controls.JoystickElement.LeftTrigger))
            rise--;
        return rise == 0 ? default : Util.AngleToAxis3D(freeRotation.Y - rise * 90, rise * 90 + freeRotation.X);
    }

    private bool IsPressed(Controls.KeyboardElement key, Controls.KeyboardElement otherKey, Controls.JoystickElement button) =>
        Controls.KeyboardButton_PressedGet(player, key) || Controls.KeyboardButton_PressedGet(player, otherKey)
        || Controls.JoystickButton_PressedGet(player, button);

    private bool IsHeld(Controls.KeyboardElement key, Controls.KeyboardElement otherKey, Controls.JoystickElement button) =>
        Controls.KeyboardButton_HoldGet(player, key) || Controls.KeyboardButton_HoldGet(player, otherKey)
        || Controls.JoystickButton_HoldGet(player, button);

    /// <summary>
    /// The slightest pull counts in full; how far the trigger is pulled doesn't change the speed.
    /// </summary>
    private bool IsPulled(Controls.JoystickElement trigger) => Controls.JoystickAxis_ValueGet(player, trigger) > 0;

    /// <summary>The same angles, none of them more than half a turn from the other's.</summary>
    private static Vector3 Near(Vector3 angles, Vector3 others) => new(Near(angles.X, others.X), Near(angles.Y, others.Y), Near(angles.Z, others.Z));

    /// <summary>
    /// Shifts by one turn at most, so the result is near only if the two differ by no more than 540
    /// degrees. Near(10, 350) gives 370, Near(350, 10) gives -10, and a difference of exactly 180
    /// is left alone.
    /// </summary>
    private static float Near(float angle, float other) => angle - other > 180 ? angle - 360 : angle - other < -180 ? angle + 360 : angle;
}
