/*
 * Numbers the keys that a map can bind. The explicit number at the start of each row fixes where
 * that row begins, so a key added inside a row moves the ones after it, and the last of them
 * shares its number with the start of the next row: a name added after Z would get 27, which is
 * Zero.
 */
namespace Quarnvale;

public sealed partial class Controls
{
    /// <summary>The numbers stand in saved control maps.</summary>
    public enum KeyboardElement
    {
        None = 0,
        A = 1, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
        Zero = 27, One, Two, Three, Four, Five, Six, Seven, Eight, Nine,
        Keypad_0 = 37, Keypad_1, Keypad_2, Keypad_3, Keypad_4, Keypad_5, Keypad_6, Keypad_7, Keypad_8, Keypad_9,
        Keypad_Dot = 47, Keypad_Slash, Keypad_Asterisk, Keypad_Minus, Keypad_Plus, Keypad_Enter, Keypad_Equals,
        Space = 54, Backspace, Tab, Clear, Return, Pause, Esc,
        ExclamationMark = 61, DoubleQuote, Hash, Dollar, Ampersand, SingleQuote, OpenParenthesis, CloseParenthesis, Asterisk,
        Plus = 70, Comma, Minus, Dot, Slash, Colon, Semicolon, LessThan, Equals, GreaterThan,
        QuestionMark = 80, At, OpenBracket, Backslash, CloseBracket, Caret, Underscore, BackQuote,
        Delete = 88, UpArrow, DownArrow, RightArrow, LeftArrow, Insert, Home, End, PageUp, PageDown,
        F1 = 98, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12, F13, F14, F15,
        Numlock = 113, CapsLock, ScrollLock, RightShift, LeftShift, RightControl, LeftControl, RightAlt, LeftAlt,
        RightCommand = 122, LeftCommand, LeftWindows, RightWindows, AltGr, Help, Print, SysReq, Break, Menu,
        /// <summary>
        /// Repair keeps stored values from 0 to 131, the number of Menu, and drops the rest.
        /// </summary>
        Count = 132,
        Undefined = 133,
    }
}
