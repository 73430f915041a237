namespace Quarnvale;

/// <remarks>What screens ask and wish. Without a cursor of that player nothing happens, and every answer is no, none or 0.</remarks>
public sealed partial class VirtualCursors
{
    public static void CursorDesiredVisibilitySet(int playerIndex, bool value) => Of(playerIndex)?.IsDesired = value;

    public static void CursorDesiredVisibilitySet(Controls.PlayerExt? player, bool value) =>
        CursorDesiredVisibilitySet(Controls.GetPlayerIndex(player), value);

    public static bool CursorDesiredVisibilityGet(int playerIndex) => Of(playerIndex) is { IsDesired: true };

    public static bool CursorDesiredVisibilityGet(Controls.PlayerExt? player) =>
        CursorDesiredVisibilityGet(Controls.GetPlayerIndex(player));

    /// <summary>Once, at the next update: until the mouse is used again.</summary>
    public static void CursorDesiredVisibility_AskToHide_Kindly(int playerIndex) => Of(playerIndex)?.IsAskedToHide = true;

    public static void CursorDesiredVisibility_AskToHide_Kindly(Controls.PlayerExt? player) =>
        CursorDesiredVisibility_AskToHide_Kindly(Controls.GetPlayerIndex(player));

    /// <summary>Keys and gamepad hide the cursor, the mouse shows it.</summary>
    public static void CursorSmartVisibility_EnableSet(bool enable) => cursorSmartVisibility_EnableState = enable;

    public static bool CursorSmartVisibility_EnableGet() => cursorSmartVisibility_EnableState;

    public static bool IsCursorVisible(int playerIndex, bool considerPlayingState = true) =>
        Of(playerIndex) is { IsVisible: true } && (!considerPlayingState || Controls.PlayerIsPlaying(playerIndex));

    public static bool IsCursorVisible(Controls.PlayerExt? player, bool considerPlayingState = true) =>
        IsCursorVisible(Controls.GetPlayerIndex(player), considerPlayingState);

    /// <summary>In this frame: before it the player couldn't see what it points at.</summary>
    public static bool CursorHasAppeared(int playerIndex) => Of(playerIndex) is { HasAppeared: true };

    /// <summary>At once; the target is eased toward.</summary>
    public static void CursorScale_Set(int playerIndex, float value) => Of(playerIndex)?.Scale = value;

    public static void CursorScale_Set(Controls.PlayerExt? player, float value) => CursorScale_Set(Controls.GetPlayerIndex(player), value);

    public static void CursorScale_SetAll(float value) => CursorScale_Set(0, value);

    public static void CursorTargetScale_Set(int playerIndex, float value) => Of(playerIndex)?.ScaleTarget = value;

    public static void CursorTargetScale_Set(Controls.PlayerExt? player, float value) =>
        CursorTargetScale_Set(Controls.GetPlayerIndex(player), value);

    public static void CursorTargetScale_SetAll(float value) => CursorTargetScale_Set(0, value);

    /// <param name="spriteName">An animation of the cursor.</param>
    public static void CursorSet(int playerIndex, string? spriteName)
    {
        if (Of(playerIndex) is { } cursor && !string.IsNullOrEmpty(spriteName) && Controls.PlayerIsPlaying(playerIndex))
            cursor.Animator.AnimationName = spriteName;
    }

    public static void CursorSet(Controls.PlayerExt? player, string? spriteName) => CursorSet(Controls.GetPlayerIndex(player), spriteName);

    public static void CursorSetAll(string? spriteName) => CursorSet(0, spriteName);

    public static void CursorSetDefault(int playerIndex) => CursorSet(playerIndex, CursorGetDeafault(playerIndex)?.Name);

    public static void CursorSetDefault(Controls.PlayerExt? player) => CursorSetDefault(Controls.GetPlayerIndex(player));

    public static void CursorSetDefaultAll() => CursorSetDefault(0);

    public static string? CursorNameGet(int playerIndex) => Of(playerIndex)?.Animator.AnimationName;

    public static string? CursorNameGet(Controls.PlayerExt? player) => CursorNameGet(Controls.GetPlayerIndex(player));

    public static FrameAnimation? CursorGet(int playerIndex) => Of(playerIndex)?.Animator.Animation;

    public static FrameAnimation? CursorGet(Controls.PlayerExt? player) => CursorGet(Controls.GetPlayerIndex(player));

    public static FrameAnimation? CursorGetDeafault(int playerIndex) => Of(playerIndex)?.Animator.defaultAnimation;

    public static FrameAnimation? CursorGetDeafault(Controls.PlayerExt? player) => CursorGetDeafault(Controls.GetPlayerIndex(player));

    /// <summary>Pixels from the middle of the screen.</summary>
    public static Vector2 CursorPositionGet(int playerIndex) => Of(playerIndex)?.Position ?? default;

    public static Vector2 CursorPositionGet(Controls.PlayerExt? player) => CursorPositionGet(Controls.GetPlayerIndex(player));

    /// <summary>Pixels from the lower left corner.</summary>
    public static Vector2 CursorPositionScreenGet(int playerIndex) => Of(playerIndex) is { } cursor ? Application.WindowSize / 2 + cursor.Position : default;

    public static Vector2 CursorPositionScreenGet(Controls.PlayerExt? player) => CursorPositionScreenGet(Controls.GetPlayerIndex(player));

    /// <summary>Fractions of the screen from the lower left corner.</summary>
    public static Vector2 CursorPositionNormalizedGet(int playerIndex) =>
        Of(playerIndex) is { } cursor ? cursor.Position / Application.WindowSize + new Vector2(0.5f) : default;

    public static Vector2 CursorPositionNormalizedGet(Controls.PlayerExt? player) =>
        CursorPositionNormalizedGet(Controls.GetPlayerIndex(player));

    /// <summary>Fractions of the game's picture from its lower left corner. On a screen of another shape black bars lie outside of it.</summary>
    public static Vector2 CursorPositionPictureGet(int playerIndex) => ScreenCoordinatesUtility.ScreenToPicture(CursorPositionScreenGet(playerIndex));

    /// <summary>From the middle, in the units of a canvas laid out for that resolution.</summary>
    public static Vector2 CursorPositionCenteredGet_ReferenceResolution(int playerIndex, Vector2 resolution)
    {
        if (Of(playerIndex) is not { } cursor)
            return default;
        var screen = Application.WindowSize;
        var shape = resolution.X / resolution.Y / (screen.X / screen.Y);
        return cursor.Position / screen * resolution * new Vector2(1 / Math.Min(shape, 1), Math.Max(shape, 1));
    }

    public static Vector2 CursorPositionCenteredGet_ReferenceResolution(Controls.PlayerExt? player, Vector2 resolution) =>
        CursorPositionCenteredGet_ReferenceResolution(Controls.GetPlayerIndex(player), resolution);

    /// <summary>The same as fractions: -0.5 to 0.5.</summary>
    public static Vector2 CursorPositionNormalizedCenteredGet_ReferenceResolution(int playerIndex, Vector2 resolution) =>
        CursorPositionCenteredGet_ReferenceResolution(playerIndex, resolution) / resolution;

    public static Vector2 CursorPositionNormalizedCenteredGet_ReferenceResolution(Controls.PlayerExt? player, Vector2 resolution) =>
        CursorPositionNormalizedCenteredGet_ReferenceResolution(Controls.GetPlayerIndex(player), resolution);

    /// <param name="normalizedPosition">Fractions from the middle: (0, 0) is the middle.</param>
    /// <param name="scaleZero">The cursor grows anew from nothing.</param>
    public static void CursorPositionNormalizedSet(int playerIndex, Vector2 normalizedPosition, bool scaleZero) =>
        CursorPositionScreenSet(playerIndex, normalizedPosition * Application.WindowSize, scaleZero);

    public static void CursorPositionNormalizedSet(Controls.PlayerExt? player, Vector2 normalizedPosition, bool scaleZero) =>
        CursorPositionNormalizedSet(Controls.GetPlayerIndex(player), normalizedPosition, scaleZero);

    /// <param name="place">Fractions of the game's picture from its lower left corner: the cursor comes to lie on what is seen there.</param>
    /// <param name="scaleZero">The cursor grows anew from nothing.</param>
    public static void CursorPositionPictureSet(int playerIndex, Vector2 place, bool scaleZero) =>
        CursorPositionScreenSet(playerIndex, ScreenCoordinatesUtility.PictureToScreen(place) - Application.WindowSize / 2, scaleZero);

    /// <param name="screenPosition">Pixels from the middle.</param>
    /// <param name="scaleZero">The cursor grows anew from nothing.</param>
    public static void CursorPositionScreenSet(int playerIndex, Vector2 screenPosition, bool scaleZero)
    {
        if (Of(playerIndex) is not { } cursor)
            return;
        (cursor.Position, cursor.Parted, cursor.IsOnOption) = (screenPosition, Input.Devices.RemotePointerPosition ?? Nowhere, false);
        if (scaleZero)
            cursor.Scale = 0;
    }

    public static void CursorPositionScreenSet(Controls.PlayerExt? player, Vector2 screenPosition, bool scaleZero) =>
        CursorPositionScreenSet(Controls.GetPlayerIndex(player), screenPosition, scaleZero);

    /// <summary>To be called when it has been put onto the option that does no harm.</summary>
    public static void CursorOnOptionSet(int playerIndex) => Of(playerIndex)?.IsOnOption = true;

    /// <summary>
    /// Something new stands under the cursor. Until the player moves it, a click there may have been meant for what was there before.
    /// </summary>
    public static void CursorAimReset(int playerIndex)
    {
        if (Of(playerIndex) is { } cursor)
            (cursor.Unaimed, cursor.IsAimed) = (cursor.Position, false);
    }

    /// <summary>Fingers always are.</summary>
    public static bool CursorIsAimed(int playerIndex) => IsFinger(playerIndex) || Of(playerIndex) is { IsAimed: true };

    public static void JoystickCursor_RightStickEnabledSet(int playerIndex, bool canMove) => Of(playerIndex)?.FollowsRightStick = canMove;

    public static void JoystickCursor_RightStickEnabledSet(Controls.PlayerExt? player, bool canMove) =>
        JoystickCursor_RightStickEnabledSet(Controls.GetPlayerIndex(player), canMove);

    public static bool JoystickCursor_RightStickEnabledGet(int playerIndex) => Of(playerIndex) is { FollowsRightStick: true };

    public static bool JoystickCursor_RightStickEnabledGet(Controls.PlayerExt? player) =>
        JoystickCursor_RightStickEnabledGet(Controls.GetPlayerIndex(player));

    public static void JoystickCursor_LeftStickEnabledSet(int playerIndex, bool canMove) => Of(playerIndex)?.FollowsLeftStick = canMove;

    public static void JoystickCursor_LeftStickEnabledSet(Controls.PlayerExt? player, bool canMove) =>
        JoystickCursor_LeftStickEnabledSet(Controls.GetPlayerIndex(player), canMove);

    public static bool JoystickCursor_LeftStickEnabledGet(int playerIndex) => Of(playerIndex) is { FollowsLeftStick: true };

    public static bool JoystickCursor_LeftStickEnabledGet(Controls.PlayerExt? player) =>
        JoystickCursor_LeftStickEnabledGet(Controls.GetPlayerIndex(player));

    /// <summary>The left mouse button, or select while a stick moves the cursor.</summary>
    public static bool CursorClick_PressedGet(int playerIndex) => Of(playerIndex) is { IsClicking: true, WasClicking: false };

    public static bool CursorClick_PressedGet(Controls.PlayerExt? player) => CursorClick_PressedGet(Controls.GetPlayerIndex(player));

    public static bool CursorClick_ReleasedGet(int playerIndex) => Of(playerIndex) is { IsClicking: false, WasClicking: true };

    public static bool CursorClick_ReleasedGet(Controls.PlayerExt? player) => CursorClick_ReleasedGet(Controls.GetPlayerIndex(player));

    public static bool CursorClick_HoldGet(int playerIndex) => Of(playerIndex) is { IsClicking: true };

    public static bool CursorClick_HoldGet(Controls.PlayerExt? player) => CursorClick_HoldGet(Controls.GetPlayerIndex(player));

    public static void CursorHasMoved(int playerIndex, out bool hasMoved) => hasMoved = Of(playerIndex) is { HasMoved: true };

    public static void CursorHasMovedOld(int playerIndex, out bool hasMoved) => hasMoved = Of(playerIndex) is { HadMoved: true };

    private static Cursor? Of(int playerIndex) =>
        instance.Exists() && playerIndex >= 0 && playerIndex < instance.cursors.Count ? instance.cursors[playerIndex] : null;
}
