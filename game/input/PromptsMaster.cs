/*
 * Turns an input element into a sprite name, a sprite or an inline text tag. The element's number
 * indexes a name array built once from a sheet prefix and a table of sheet numbers; sprites are
 * then looked up in TextSprites by that name, and tags are wrapped around it and cached. For
 * gamepads the platform picks the array first. Apart from these static lookups, the instance
 * drives a debug label that lists the held actions of player 0.
 */
using System.Text;

namespace Quarnvale;

/// <summary>The pictures of keys, mouse and gamepad buttons, for images and inside texts.</summary>
public sealed class PromptsMaster : Survivor<PromptsMaster>
{
    /// <summary>
    /// Stands behind the last real entry of each name array, so that the two closing enum values
    /// still give a name.
    /// </summary>
    private const string Generic = "prompts_sheet_generic_2";

    /// <summary>Numbers on the sheets, in the order of <see cref="Controls.KeyboardElement"/> ...</summary>
    private static readonly byte[] Keyboard =
    [
        86, 50, 56, 59, 61, 63, 65, 80, 82, 83, 84, 85, 87, 89, 90, 91, 92, 96, 98, 100, 105, 106, 108, 109, 110, 111, 112,
        40, 41, 42, 43, 44, 45, 46, 47, 48, 49, 40, 41, 42, 43, 44, 45, 46, 47, 48, 49, 26, 79, 55, 33, 38, 10, 39, 0, 1,
        18, 117, 10, 6, 64, 4, 62, 19, 20, 22, 32, 23, 24, 55, 38, 25, 33, 26, 27, 60, 27, 122, 39, 121, 97, 28, 29, 57, 30,
        31, 107, 34, 15, 54, 51, 53, 52, 2, 13, 16, 5, 3, 66, 67, 68, 69, 70, 71, 72, 73, 74, 75, 76, 77, 118, 119, 120, 17,
        11, 8, 9, 9, 12, 12, 14, 14, 104, 104, 104, 104, 14, 113, 7, 116, 116, 114,
    ];

    /// <summary>... of <see cref="Controls.MouseElement"/> ...</summary>
    private static readonly byte[] Mouse = [0, 3, 1, 5, 4, 2, 2];

    /// <summary>... and of <see cref="Controls.JoystickElement"/>.</summary>
    private static readonly byte[] Xbox = [22, 23, 27, 28, 29, 30, 31, 4, 9, 10, 11, 3, 7, 8, 1, 15, 16, 18, 20, 17, 21];

    /// <summary>
    /// Same length and order as the Xbox table, since one element value indexes them all. Both
    /// PlayStation tables point into the same sheet and differ only in the numbers.
    /// </summary>
    private static readonly byte[] PlayStation4 = [28, 23, 33, 39, 54, 52, 66, 50, 56, 46, 48, 8, 14, 16, 3, 18, 20, 42, 44, 58, 60];
    private static readonly byte[] PlayStation5 = [29, 24, 34, 40, 55, 53, 67, 51, 57, 47, 49, 9, 15, 17, 4, 19, 21, 43, 45, 59, 61];
    private static readonly byte[] NintendoSwitch = [1, 0, 17, 16, 24, 23, 22, 18, 19, 7, 9, 8, 12, 13, 6, 2, 3, 4, 5, 14, 15];

    /// <summary>
    /// Static fields are initialised in textual order, so the name arrays must stay below the
    /// number tables they read; above them they would be handed null.
    /// </summary>
    private static readonly string[] KeyboardNames = Names("prompts_sheet_keyboard_", Keyboard);
    private static readonly string[] MouseNames = Names("prompts_sheet_mouse_", Mouse);
    private static readonly string[] XboxNames = Names("prompts_sheet_xbox_", Xbox);
    private static readonly string[] PlayStation4Names = Names("prompts_sheet_playstation_", PlayStation4);
    private static readonly string[] PlayStation5Names = Names("prompts_sheet_playstation_", PlayStation5);
    private static readonly string[] NintendoSwitchNames = Names("prompts_sheet_nintendo_switch_", NintendoSwitch);

    /// <summary>
    /// Finished tags by sprite name, so that a prompt asked for repeatedly doesn't build its string
    /// anew.
    /// </summary>
    private static readonly Dictionary<string, string> Tags = [];

    /// <summary>For the developer; hidden until it is switched on.</summary>
    public Label? _debugActionStatesText;

    private readonly StringBuilder debugText = new();
    private bool debugEnabled;

    /// <summary>
    /// The name arrays never change and outlive a reset; only the tag cache is emptied.
    /// </summary>
    static PromptsMaster() => StaticState.OnReset(() => Tags.Clear());

    /// <summary>
    /// An element's value is the index: mouse element 2 reads 1 from its table and gives
    /// "prompts_sheet_mouse_1". With seven numbers, 7 and 8 give the generic name, and anything
    /// beyond throws.
    /// </summary>
    public static string GetSpriteName_Keyboard(Controls.KeyboardElement element) => KeyboardNames[(int)element];
    public static string GetSpriteName_Mouse(Controls.MouseElement element) => MouseNames[(int)element];

    /// <summary>
    /// Asks for the platform at each call, so nothing here holds on to an earlier answer.
    /// </summary>
    public static string GetSpriteName_Joystick(Controls.JoystickElement element) =>
        GetSpriteName_Joystick(element, PlatformMaster.PlatformKindGet());

    /// <summary>
    /// Every platform without a case of its own gets the Xbox pictures.
    /// </summary>
    public static string GetSpriteName_Joystick(Controls.JoystickElement element, PlatformMaster.PlatformKind platform) => platform switch
    {
        PlatformMaster.PlatformKind.PS4 => PlayStation4Names[(int)element],
        PlatformMaster.PlatformKind.PS5 => PlayStation5Names[(int)element],
        PlatformMaster.PlatformKind.NintendoSwitch => NintendoSwitchNames[(int)element],
        _ => XboxNames[(int)element],
    };

    public static Sprite? GetSprite_Keyboard(Controls.KeyboardElement element) => TextSprites.Find(GetSpriteName_Keyboard(element));
    public static Sprite? GetSprite_Mouse(Controls.MouseElement element) => TextSprites.Find(GetSpriteName_Mouse(element));
    public static Sprite? GetSprite_Joystick(Controls.JoystickElement element) => TextSprites.Find(GetSpriteName_Joystick(element));

    public static Sprite? GetSprite_Joystick(Controls.JoystickElement element, PlatformMaster.PlatformKind platform) =>
        TextSprites.Find(GetSpriteName_Joystick(element, platform));

    /// <summary>
    /// For mouse element 2 this is &lt;sprite name="prompts_sheet_mouse_1"&gt;, to be placed inside
    /// a text.
    /// </summary>
    public static string GetSpriteString_Keyboard(Controls.KeyboardElement element) => Tag(GetSpriteName_Keyboard(element));
    public static string GetSpriteString_Mouse(Controls.MouseElement element) => Tag(GetSpriteName_Mouse(element));
    public static string GetSpriteString_Joystick(Controls.JoystickElement element) => Tag(GetSpriteName_Joystick(element));

    public static string GetSpriteString_Joystick(Controls.JoystickElement element, PlatformMaster.PlatformKind platform) =>
        Tag(GetSpriteName_Joystick(element, platform));

    /// <summary>Shows for every action whether it is held.</summary>
    public void DebugEnableSet(bool value)
    {
        // The label starts inactive and the flag false, so a first call with false has nothing to
        // do.
        if (value == debugEnabled)
            return;
        debugEnabled = value;
        // The label must have been assigned before the first real switch.
        _debugActionStatesText!.GameObject.SetActive(value);
    }

    public bool DebugEnableGet() => debugEnabled;

    protected override void Update()
    {
        if (debugEnabled)
            DebugUpdate();
    }

    /// <summary>The two values after the last element, Count and Undefined, have the generic picture.</summary>
    private static string[] Names(string sheet, byte[] numbers) => [.. numbers.Select(number => sheet + number), Generic, Generic];

    private static string Tag(string name)
    {
        if (!Tags.TryGetValue(name, out var tag))
            Tags[name] = tag = $"<sprite name=\"{name}\">";
        return tag;
    }

    /// <summary>
    /// Rewrites the whole list in each frame while switched on, reusing one builder.
    /// </summary>
    private void DebugUpdate()
    {
        debugText.Clear().Append("Action States:\n");
        foreach (var action in Enum.GetValues<Controls.InputAction>())
        {
            // The map is checked first: an action for which player 0 has none in use shows 0
            // without its button being asked.
            var isHeld = Controls.MapFind_InUse(0, action) is not null && Controls.ActionButton_HoldGet(0, action);
            debugText.Append(action).Append(": ").Append(isHeld ? '1' : '0').Append('\n');
        }
        _debugActionStatesText!.Text = debugText.ToString();
    }
}
