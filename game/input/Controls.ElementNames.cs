/*
 * Turns a key, mouse element or gamepad element into the text shown for it. Each of the three
 * lookups checks its range, uses the element's number as an index into a table of name keys, and
 * passes the prefixed key to Translation.Get. The keyboard table is worked out once from the
 * enum's own names by KeyboardNameKey; the mouse and gamepad tables are written by hand and have
 * to keep the order of their enums. For gamepads the platform also picks the column.
 */
using System.Text;

namespace Quarnvale;

/// <remarks>What the player reads for a key, a button or an axis, in his language.</remarks>
public sealed partial class Controls
{
    private const string UnknownElement = "Unknown";
    private const string KeyboardPrefix = "KEYBOARD_ELEMENT_NAME_";
    private const string MousePrefix = "MOUSE_ELEMENT_NAME_";
    private const string JoystickPrefix = "JOYSTICK_ELEMENT_NAME_";

    /// <summary>In the order of <see cref="KeyboardElement"/>.</summary>
    private static readonly string[] keyboardNameKeys = Array.ConvertAll(Enum.GetValues<KeyboardElement>(), KeyboardNameKey);

    /// <summary>
    /// Indexed by the number of the MouseElement, so a new element needs its entry at the same
    /// position. The prefix is joined on lookup, whereas keyboardNameKeys already contains it.
    /// </summary>
    private static readonly string[] mouseNameKeys =
        ["BUTTON_LEFT", "BUTTON_RIGHT", "BUTTON_MIDDLE", "AXIS_WHEEL_VERTICAL", "AXIS_WHEEL_HORIZONTAL", "AXIS_X", "AXIS_Y"];

    /// <summary>In the order of <see cref="JoystickElement"/>.</summary>
    private static readonly (string Xbox, string PlayStation, string Nintendo)[] joystickNameKeys =
    [
        ("XBOX_A",                  "PS_CROSS",              "NINTENDO_B"),
        ("XBOX_B",                  "PS_CIRCLE",             "NINTENDO_A"),
        ("XBOX_X",                  "PS_SQUARE",             "NINTENDO_Y"),
        ("XBOX_Y",                  "PS_TRIANGLE",           "NINTENDO_X"),
        ("XBOX_START",              "PS_OPTIONS",            "NINTENDO_PLUS"),
        ("XBOX_SELECT",             "PS_SHARE",              "NINTENDO_MINUS"),
        ("XBOX_HOME",               "PS_PS",                 "NINTENDO_HOME"),
        ("XBOX_LEFT_STICK_BUTTON",  "PS_LEFT_STICK_BUTTON",  "NINTENDO_LEFT_STICK_BUTTON"),
        ("XBOX_RIGHT_STICK_BUTTON", "PS_RIGHT_STICK_BUTTON", "NINTENDO_RIGHT_STICK_BUTTON"),
        ("XBOX_LEFT_SHOULDER",      "PS_L1",                 "NINTENDO_L"),
        ("XBOX_RIGHT_SHOULDER",     "PS_R1",                 "NINTENDO_R"),
        ("XBOX_UP",                 "PS_UP",                 "NINTENDO_UP"),
        ("XBOX_DOWN",               "PS_DOWN",               "NINTENDO_DOWN"),
        ("XBOX_LEFT",               "PS_LEFT",               "NINTENDO_LEFT"),
        ("XBOX_RIGHT",              "PS_RIGHT",              "NINTENDO_RIGHT"),
        ("XBOX_LEFT_STICK_X",       "PS_LEFT_STICK_X",       "NINTENDO_LEFT_STICK_X"),
        ("XBOX_LEFT_STICK_Y",       "PS_LEFT_STICK_Y",       "NINTENDO_LEFT_STICK_Y"),
        ("XBOX_RIGHT_STICK_X",      "PS_RIGHT_STICK_X",      "NINTENDO_RIGHT_STICK_X"),
        ("XBOX_RIGHT_STICK_Y",      "PS_RIGHT_STICK_Y",      "NINTENDO_RIGHT_STICK_Y"),
        ("XBOX_LEFT_TRIGGER",       "PS_L2",                 "NINTENDO_ZL"),
        ("XBOX_RIGHT_TRIGGER",      "PS_R2",                 "NINTENDO_ZR"),
    ];

    /// <summary>
    /// None itself counts as unknown, as the lower bound is exclusive. Enum.GetValues sorts by
    /// value, so the index fits only while the values of KeyboardElement run from 0 without gaps or
    /// duplicates.
    /// </summary>
    public static string KeyboardElementName(KeyboardElement element) =>
        element is > KeyboardElement.None and < KeyboardElement.Count ? Translation.Get(keyboardNameKeys[(int)element]) : UnknownElement;

    public static string MouseElementName(MouseElement element) =>
        element is >= 0 and < MouseElement.Count ? Translation.Get(MousePrefix + mouseNameKeys[(int)element]) : UnknownElement;

    /// <summary>As the maker of the platform's gamepads calls it.</summary>
    public static string JoystickElementName(JoystickElement element)
    {
        var platform = PlatformMaster.PlatformKindGet();
        if (platform is < 0 or >= PlatformMaster.PlatformKind.Count)
            return "undef joy name";
        if (element is < 0 or >= JoystickElement.Count)
            return UnknownElement;
        var names = joystickNameKeys[(int)element];
        // The switch binds tighter than the plus, so the column is chosen first and the prefix
        // then put in front. The first row gives JOYSTICK_ELEMENT_NAME_PS_CROSS on PS5 and
        // JOYSTICK_ELEMENT_NAME_NINTENDO_B on the Switch; a platform not named here gets the Xbox
        // names.
        return Translation.Get(JoystickPrefix + platform switch
        {
            PlatformMaster.PlatformKind.PS4 or PlatformMaster.PlatformKind.PS5 => names.PlayStation,
            PlatformMaster.PlatformKind.NintendoSwitch => names.Nintendo,
            _ => names.Xbox,
        });
    }

    /// <summary>"PageUp" has the text "..._PAGE_UP"; a few keys are written as one word.</summary>
    private static string KeyboardNameKey(KeyboardElement element)
    {
        var name = element.ToString();
        // The general rule would split these at the inner capital: CapsLock becomes CAPSLOCK here,
        // not CAPS_LOCK.
        if (element is KeyboardElement.CapsLock or KeyboardElement.ScrollLock or KeyboardElement.AltGr or KeyboardElement.SysReq)
            return KeyboardPrefix + name.ToUpperInvariant();
        var key = new StringBuilder(KeyboardPrefix);
        for (var i = 0; i < name.Length; i++)
        {
            // An underscore goes only between a small letter and a capital, so UpArrow gives
            // UP_ARROW, while a run of capitals stays together and a digit gets none.
            if (i > 0 && char.IsUpper(name[i]) && char.IsLower(name[i - 1]))
                key.Append('_');
            // Invariant, because in a Turkish culture the i of SingleQuote would become a dotted
            // capital and change the key.
            key.Append(char.ToUpperInvariant(name[i]));
        }
        return key.ToString();
    }
}
