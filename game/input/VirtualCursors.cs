namespace Quarnvale;

/// <summary>The game's own pointers, one a player, moved by the mouse or by the sticks. The system's pointer is hidden.</summary>
public sealed class VirtualCursors : Component
{
    private static bool cursorSmartVisibility_EnableState = true;

    public static VirtualCursors? instance;

    static VirtualCursors() => StaticState.OnReset(() => (instance, cursorSmartVisibility_EnableState) = (null, true));

    protected override int UpdatePlace => Place.VirtualCursors;

    public static void CursorDesiredVisibilitySet(int playerIndex, bool value) { }

    public static void CursorDesiredVisibilitySet(Controls.PlayerExt? player, bool value) =>
        CursorDesiredVisibilitySet(Controls.GetPlayerIndex(player), value);

    public static bool CursorDesiredVisibilityGet(int playerIndex) => false;

    public static bool CursorDesiredVisibilityGet(Controls.PlayerExt? player) =>
        CursorDesiredVisibilityGet(Controls.GetPlayerIndex(player));

    /// <summary>Once, at the next update: until the mouse is used again.</summary>
    public static void CursorDesiredVisibility_AskToHide_Kindly(int playerIndex) { }

    public static void CursorDesiredVisibility_AskToHide_Kindly(Controls.PlayerExt? player) =>
        CursorDesiredVisibility_AskToHide_Kindly(Controls.GetPlayerIndex(player));

    /// <summary>Keys and gamepad hide the cursor, the mouse shows it.</summary>
    public static void CursorSmartVisibility_EnableSet(bool enable) => cursorSmartVisibility_EnableState = enable;
    public static bool CursorSmartVisibility_EnableGet() => cursorSmartVisibility_EnableState;

    public static bool IsCursorVisible(int playerIndex, bool considerPlayingState = true) => false;

    public static bool IsCursorVisible(Controls.PlayerExt? player, bool considerPlayingState = true) =>
        IsCursorVisible(Controls.GetPlayerIndex(player), considerPlayingState);

    /// <summary>At once; the target is eased toward.</summary>
    public static void CursorScale_Set(int playerIndex, float value) { }
    public static void CursorScale_Set(Controls.PlayerExt? player, float value) => CursorScale_Set(Controls.GetPlayerIndex(player), value);
    public static void CursorScale_SetAll(float value) { }
    public static void CursorTargetScale_Set(int playerIndex, float value) { }

    public static void CursorTargetScale_Set(Controls.PlayerExt? player, float value) =>
        CursorTargetScale_Set(Controls.GetPlayerIndex(player), value);

    public static void CursorTargetScale_SetAll(float value) { }

    /// <param name="spriteName">An animation of the cursor.</param>
    public static void CursorSet(int playerIndex, string? spriteName) { }
    public static void CursorSet(Controls.PlayerExt? player, string? spriteName) => CursorSet(Controls.GetPlayerIndex(player), spriteName);
    public static void CursorSetAll(string? spriteName) { }
    public static void CursorSetDefault(int playerIndex) { }
    public static void CursorSetDefault(Controls.PlayerExt? player) => CursorSetDefault(Controls.GetPlayerIndex(player));
    public static void CursorSetDefaultAll() { }
    public static string? CursorNameGet(int playerIndex) => null;
    public static string? CursorNameGet(Controls.PlayerExt? player) => CursorNameGet(Controls.GetPlayerIndex(player));
    public static FrameAnimation? CursorGet(int playerIndex) => null;
    public static FrameAnimation? CursorGet(Controls.PlayerExt? player) => CursorGet(Controls.GetPlayerIndex(player));
    public static FrameAnimation? CursorGetDeafault(int playerIndex) => null;
    public static FrameAnimation? CursorGetDeafault(Controls.PlayerExt? player) => CursorGetDeafault(Controls.GetPlayerIndex(player));

    /// <summary>Pixels from the middle of the screen.</summary>
    public static Vector2 CursorPositionGet(int playerIndex) => default;
    public static Vector2 CursorPositionGet(Controls.PlayerExt? player) => CursorPositionGet(Controls.GetPlayerIndex(player));

    /// <summary>Pixels from the lower left corner.</summary>
    public static Vector2 CursorPositionScreenGet(int playerIndex) => default;
    public static Vector2 CursorPositionScreenGet(Controls.PlayerExt? player) => CursorPositionScreenGet(Controls.GetPlayerIndex(player));

    /// <summary>Fractions of the screen from the lower left corner.</summary>
    public static Vector2 CursorPositionNormalizedGet(int playerIndex) => default;

    public static Vector2 CursorPositionNormalizedGet(Controls.PlayerExt? player) =>
        CursorPositionNormalizedGet(Controls.GetPlayerIndex(player));

    /// <summary>From the middle, in the units of a canvas laid out for that resolution.</summary>
    public static Vector2 CursorPositionCenteredGet_ReferenceResolution(int playerIndex, Vector2 resolution) => default;

    public static Vector2 CursorPositionCenteredGet_ReferenceResolution(Controls.PlayerExt? player, Vector2 resolution) =>
        CursorPositionCenteredGet_ReferenceResolution(Controls.GetPlayerIndex(player), resolution);

    /// <summary>The same as fractions: -0.5 to 0.5.</summary>
    public static Vector2 CursorPositionNormalizedCenteredGet_ReferenceResolution(int playerIndex, Vector2 resolution) => default;

    public static Vector2 CursorPositionNormalizedCenteredGet_ReferenceResolution(Controls.PlayerExt? player, Vector2 resolution) =>
        CursorPositionNormalizedCenteredGet_ReferenceResolution(Controls.GetPlayerIndex(player), resolution);

    /// <param name="normalizedPosition">Fractions from the middle: (0, 0) is the middle.</param>
    /// <param name="scaleZero">The cursor grows anew from nothing.</param>
    public static void CursorPositionNormalizedSet(int playerIndex, Vector2 normalizedPosition, bool scaleZero) { }

    public static void CursorPositionNormalizedSet(Controls.PlayerExt? player, Vector2 normalizedPosition, bool scaleZero) =>
        CursorPositionNormalizedSet(Controls.GetPlayerIndex(player), normalizedPosition, scaleZero);

    /// <param name="screenPosition">Pixels from the middle.</param>
    /// <param name="scaleZero">The cursor grows anew from nothing.</param>
    public static void CursorPositionScreenSet(int playerIndex, Vector2 screenPosition, bool scaleZero) { }

    public static void CursorPositionScreenSet(Controls.PlayerExt? player, Vector2 screenPosition, bool scaleZero) =>
        CursorPositionScreenSet(Controls.GetPlayerIndex(player), screenPosition, scaleZero);

    public static void JoystickCursor_RightStickEnabledSet(int playerIndex, bool canMove) { }

    public static void JoystickCursor_RightStickEnabledSet(Controls.PlayerExt? player, bool canMove) =>
        JoystickCursor_RightStickEnabledSet(Controls.GetPlayerIndex(player), canMove);

    public static bool JoystickCursor_RightStickEnabledGet(int playerIndex) => false;

    public static bool JoystickCursor_RightStickEnabledGet(Controls.PlayerExt? player) =>
        JoystickCursor_RightStickEnabledGet(Controls.GetPlayerIndex(player));

    public static void JoystickCursor_LeftStickEnabledSet(int playerIndex, bool canMove) { }

    public static void JoystickCursor_LeftStickEnabledSet(Controls.PlayerExt? player, bool canMove) =>
        JoystickCursor_LeftStickEnabledSet(Controls.GetPlayerIndex(player), canMove);

    public static bool JoystickCursor_LeftStickEnabledGet(int playerIndex) => false;

    public static bool JoystickCursor_LeftStickEnabledGet(Controls.PlayerExt? player) =>
        JoystickCursor_LeftStickEnabledGet(Controls.GetPlayerIndex(player));

    /// <summary>The left mouse button, or select while a stick moves the cursor.</summary>
    public static bool CursorClick_PressedGet(int playerIndex) => false;
    public static bool CursorClick_PressedGet(Controls.PlayerExt? player) => CursorClick_PressedGet(Controls.GetPlayerIndex(player));
    public static bool CursorClick_ReleasedGet(int playerIndex) => false;
    public static bool CursorClick_ReleasedGet(Controls.PlayerExt? player) => CursorClick_ReleasedGet(Controls.GetPlayerIndex(player));
    public static bool CursorClick_HoldGet(int playerIndex) => false;
    public static bool CursorClick_HoldGet(Controls.PlayerExt? player) => CursorClick_HoldGet(Controls.GetPlayerIndex(player));

    public static void CursorHasMoved(int playerIndex, out bool hasMoved) => hasMoved = false;

    public static void CursorHasMovedOld(int playerIndex, out bool hasMoved) => hasMoved = false;

    protected override void Awake()
    {
        if (instance.Exists())
        {
            GameObject.Destroy();
            return;
        }
        instance = this;
        (Application.Host.CursorVisible, Application.Host.CursorLocked) = (false, true);
    }

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
