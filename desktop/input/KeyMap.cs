/*
 * Pairs each raylib key with the engine's key for the same place. DesktopDevices goes through Rows
 * once a frame to set which keys are down, and again for each press that raylib has queued, to
 * strike the matching key. A key without a row never reaches the game through either way.
 */
using Raylib_cs;

namespace Quarnvale.Desktop;

/// <summary>The window's keys, which are named by their place on a US board, as ours are.</summary>
internal static class KeyMap
{
    /// <summary>
    /// Searched from start to end without stopping at a match, so the order of the rows doesn't
    /// matter, but an engine key should stand in one row only: a second row would set it again in
    /// the same frame and could undo the first.
    /// </summary>
    internal static readonly (KeyboardKey Theirs, Key Ours)[] Rows =
    [
        .. Row(KeyboardKey.A, Key.A, 26),
        .. Row(KeyboardKey.Zero, Key.Digit0, 10),
        .. Row(KeyboardKey.F1, Key.F1, 15),
        .. Row(KeyboardKey.Kp0, Key.Keypad0, 10),
        (KeyboardKey.Space, Key.Space),
        (KeyboardKey.Enter, Key.Enter),
        (KeyboardKey.Escape, Key.Escape),
        (KeyboardKey.Tab, Key.Tab),
        (KeyboardKey.Backspace, Key.Backspace),
        (KeyboardKey.Delete, Key.Delete),
        (KeyboardKey.Insert, Key.Insert),
        (KeyboardKey.Home, Key.Home),
        (KeyboardKey.End, Key.End),
        (KeyboardKey.PageUp, Key.PageUp),
        (KeyboardKey.PageDown, Key.PageDown),
        (KeyboardKey.Up, Key.Up),
        (KeyboardKey.Down, Key.Down),
        (KeyboardKey.Left, Key.Left),
        (KeyboardKey.Right, Key.Right),
        (KeyboardKey.LeftShift, Key.LeftShift),
        (KeyboardKey.RightShift, Key.RightShift),
        (KeyboardKey.LeftControl, Key.LeftControl),
        (KeyboardKey.RightControl, Key.RightControl),
        (KeyboardKey.LeftAlt, Key.LeftAlt),
        (KeyboardKey.RightAlt, Key.RightAlt),
        (KeyboardKey.LeftSuper, Key.LeftSuper),
        (KeyboardKey.RightSuper, Key.RightSuper),
        (KeyboardKey.KeyboardMenu, Key.Menu),
        (KeyboardKey.CapsLock, Key.CapsLock),
        (KeyboardKey.NumLock, Key.NumLock),
        (KeyboardKey.ScrollLock, Key.ScrollLock),
        (KeyboardKey.PrintScreen, Key.PrintScreen),
        (KeyboardKey.Pause, Key.Pause),
        (KeyboardKey.Apostrophe, Key.Apostrophe),
        (KeyboardKey.Comma, Key.Comma),
        (KeyboardKey.Minus, Key.Minus),
        (KeyboardKey.Period, Key.Period),
        (KeyboardKey.Slash, Key.Slash),
        (KeyboardKey.Semicolon, Key.Semicolon),
        (KeyboardKey.Equal, Key.Equal),
        (KeyboardKey.LeftBracket, Key.LeftBracket),
        (KeyboardKey.Backslash, Key.Backslash),
        (KeyboardKey.RightBracket, Key.RightBracket),
        (KeyboardKey.Grave, Key.Grave),
        (ExtraKeyBesideLeftShift, Key.International),
        (KeyboardKey.KpDecimal, Key.KeypadDecimal),
        (KeyboardKey.KpDivide, Key.KeypadDivide),
        (KeyboardKey.KpMultiply, Key.KeypadMultiply),
        (KeyboardKey.KpSubtract, Key.KeypadSubtract),
        (KeyboardKey.KpAdd, Key.KeypadAdd),
        (KeyboardKey.KpEnter, Key.KeypadEnter),
        (KeyboardKey.KpEqual, Key.KeypadEqual),
    ];

    /// <summary>European boards have it, and the library gives it no name.</summary>
    private const KeyboardKey ExtraKeyBesideLeftShift = (KeyboardKey)161;

    /// <summary>
    /// Counts up both enums side by side, so it holds only where each numbers its keys without a
    /// gap and in the same order. Row(Zero, Digit0, 10) pairs Zero + 3 with Digit0 + 3, and ends at
    /// + 9. Neither sum is checked against the enum's names: a member put in the middle of such a
    /// run would silently pair wrong keys.
    /// </summary>
    private static IEnumerable<(KeyboardKey, Key)> Row(KeyboardKey theirs, Key ours, int count) =>
        Enumerable.Range(0, count).Select(i => (theirs + i, ours + i));
}
