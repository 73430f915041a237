/*
 * Pins the numbers behind the saved keys and the names of the prompt pictures. No game is started:
 * the tests read the enum or ask PromptsMaster, and each row is a case of its own.
 */
namespace Quarnvale.Tests;

/// <summary>Control maps are saved as numbers: what a player has bound must still be the same key in the next version.</summary>
public sealed class SavedElementsTests
{
    /// <summary>
    /// A saved map holds the plain enum value, so these numbers must not move. If a new member
    /// pushed W from 23 to 24, a stored 23 would load as another key. The rows are spread over the
    /// enum, so a shift is caught near the place where it begins.
    /// </summary>
    [Theory]
    [InlineData(5, Controls.KeyboardElement.E)]
    [InlineData(23, Controls.KeyboardElement.W)]
    [InlineData(27, Controls.KeyboardElement.Zero)]
    [InlineData(50, Controls.KeyboardElement.Keypad_Minus)]
    [InlineData(53, Controls.KeyboardElement.Keypad_Equals)]
    [InlineData(60, Controls.KeyboardElement.Esc)]
    [InlineData(78, Controls.KeyboardElement.Equals)]
    [InlineData(87, Controls.KeyboardElement.BackQuote)]
    [InlineData(89, Controls.KeyboardElement.UpArrow)]
    [InlineData(97, Controls.KeyboardElement.PageDown)]
    [InlineData(107, Controls.KeyboardElement.F10)]
    [InlineData(117, Controls.KeyboardElement.LeftShift)]
    [InlineData(121, Controls.KeyboardElement.LeftAlt)]
    [InlineData(125, Controls.KeyboardElement.RightWindows)]
    [InlineData(130, Controls.KeyboardElement.Break)]
    [InlineData(131, Controls.KeyboardElement.Menu)]
    public void Keys_keep_their_numbers(int saved, Controls.KeyboardElement key) => Assert.Equal(saved, (int)key);

    /// <summary>
    /// Picture numbers do not follow the enum: Menu is saved as 131 but drawn with picture 114.
    /// Undefined takes a picture from the generic sheet.
    /// </summary>
    [Theory]
    [InlineData(Controls.KeyboardElement.A, "prompts_sheet_keyboard_50")]
    [InlineData(Controls.KeyboardElement.Keypad_7, "prompts_sheet_keyboard_47")]
    [InlineData(Controls.KeyboardElement.LeftArrow, "prompts_sheet_keyboard_52")]
    [InlineData(Controls.KeyboardElement.F15, "prompts_sheet_keyboard_120")]
    [InlineData(Controls.KeyboardElement.Menu, "prompts_sheet_keyboard_114")]
    [InlineData(Controls.KeyboardElement.Undefined, "prompts_sheet_generic_2")]
    public void Every_key_shows_its_own_picture(Controls.KeyboardElement key, string picture)
    {
        Assert.Equal(picture, PromptsMaster.GetSpriteName_Keyboard(key));
        Assert.Equal($"<sprite name=\"{picture}\">", PromptsMaster.GetSpriteString_Keyboard(key));
    }

    /// <summary>
    /// The same button differs by platform. Android uses the xbox sheet; PS4 and PS5 share one
    /// sheet, where the PS5 picture is the next number, 29 after 28 and 61 after 60.
    /// </summary>
    [Theory]
    [InlineData(PlatformMaster.PlatformKind.Android, "prompts_sheet_xbox_22", "prompts_sheet_xbox_21")]
    [InlineData(PlatformMaster.PlatformKind.PS4, "prompts_sheet_playstation_28", "prompts_sheet_playstation_60")]
    [InlineData(PlatformMaster.PlatformKind.PS5, "prompts_sheet_playstation_29", "prompts_sheet_playstation_61")]
    [InlineData(PlatformMaster.PlatformKind.NintendoSwitch, "prompts_sheet_nintendo_switch_1", "prompts_sheet_nintendo_switch_15")]
    public void Gamepads_show_the_buttons_of_their_maker(PlatformMaster.PlatformKind platform, string down, string trigger)
    {
        Assert.Equal(down, PromptsMaster.GetSpriteName_Joystick(Controls.JoystickElement.ButtonDown, platform));
        Assert.Equal(trigger, PromptsMaster.GetSpriteName_Joystick(Controls.JoystickElement.RightTrigger, platform));
    }
}
