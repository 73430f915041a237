/*
 * Works the developer console of a headless game through its keys and reads its answers from the
 * panel's text. OpenByKeys opens it and Execute types a line, each stepping the game, because
 * input and output are only handled in a step. The tests cover commands and scrolling, who hears
 * the keyboard while the console is open or closing, opening by an error, and the log shown to
 * developers.
 */
namespace Quarnvale.Tests;

public sealed class ConsolePromptTests
{
    /// <summary>
    /// Oldest first, so [^1] is the newest answer; blank lines are left out.
    /// </summary>
    private static string[] Lines => ConsolePrompt.instance!.outputText.Text.Split('\n', StringSplitOptions.RemoveEmptyEntries);

    [Fact]
    public void Help_lists_every_command_in_order()
    {
        using var game = HeadlessGame.Start().InRoom();
        OpenByKeys(game);
        Execute(game, "help  ");
        // The panel holds the newest 30 of 35; scrolled up by five, the first ones come into view.
        Assert.Equal("- Scroll ALL down console: Ctrl + Page Down", Lines[^1]);
        Assert.Equal("- wobbly polygons : Toggless wobbly polygons on and off", Lines[^6]);
        Assert.Equal(30, Lines.Length);
        game.Input.Hold(Controls.KeyboardElement.LeftControl);
        for (var i = 0; i < 5; i++)
        {
            game.Input.Press(Controls.KeyboardElement.UpArrow);
            // A step after each press, so that five presses scroll five lines.
            game.Step();
        }
        Assert.Equal(["0: help", "--------------------", "Available commands:", "- capture mode : Toggles the capture mode"], Lines[..4]);
        Assert.Empty(game.Errors);
    }

    [Theory]
    [InlineData("FAN VOLUME", "Fan Volume: 0")]
    [InlineData("fan", "Fan Volume: 0")]
    [InlineData("INVERT CAMERA Y", "Camera Y inverted: True")]
    [InlineData("crt prev", "Crt: full")]
    [InlineData("transitions", "Transition Speed: X2")]
    [InlineData("nonsense", "0: <color=red>Error: </color> Command not found: nonsense")]
    public void A_line_is_carried_out_however_it_is_written(string line, string answer)
    {
        using var game = HeadlessGame.Start().InRoom();
        // Known starting values, as the commands go on from them: the fan turns from 1 to 0, and
        // the filter before none is full, round the end of the list.
        Data.SettingsData.inst.fanVolume = 1;
        Data.SettingsData.inst.crtFilter = Data.SettingsData.CrtFilter.none;
        OpenByKeys(game);
        Execute(game, line);
        Assert.Equal(answer, Lines[^1]);
    }

    [Fact]
    public void Opened_by_its_keys_it_has_the_keyboard_to_itself()
    {
        using var game = HeadlessGame.Start().InRoom();
        SeedMenuScript.Open();
        OpenByKeys(game);
        // The seed menu lies open underneath and would take the 7 for a wheel and Space for a
        // choice.
        game.Input.Type("7");
        game.Input.Hold(Controls.KeyboardElement.Space);
        game.Step();
        Assert.All(SeedMenuScript.instance!.cypherButtonsInDecimalOrder, static wheel => Assert.Equal("0", wheel.text!.Text));
        Assert.False(Controls.ActionButton_HoldGet(0, Controls.InputAction.menuSelect));
        SeedMenuScript.Close();

        // The key that closes it, or is still down then, isn't heard either.
        game.Input.Hold(Controls.KeyboardElement.LeftControl);
        game.Input.Press(Controls.KeyboardElement.Tab);
        game.Step();
        Assert.False(ConsolePrompt.ConsoleIsEnabled());
        game.Step();
        Assert.False(Controls.ActionButton_HoldGet(0, Controls.InputAction.menuSelect));
        game.Input.Release(Controls.KeyboardElement.Space);
        game.Input.Release(Controls.KeyboardElement.LeftControl);
        game.Run(seconds: 0.1);
        // Only a new press, after the key was let go, reaches the game again.
        game.Input.Press(Controls.KeyboardElement.Space);
        game.Step();
        Assert.True(Controls.ActionButton_HoldGet(0, Controls.InputAction.menuSelect));
    }

    [Fact]
    public void An_error_opens_it_for_a_while_and_leaves_the_keyboard_to_the_player()
    {
        using var game = HeadlessGame.Start().InRoom();
        // Logged from several threads at once, so the order isn't fixed and only the number of
        // lines is checked. One error asks for 5 more seconds, and the console has to stay for the
        // longest.
        Parallel.For(0, 3, static i => ConsolePrompt.LogError($"{i}", "", extraTime: i == 0 ? 5 : 0));
        game.Step();
        Assert.True(ConsolePrompt.ConsoleIsEnabled());
        Assert.Equal(3, Lines.Length);
        // Had the console taken the keyboard, this line would end the game.
        game.Input.Devices.Type("quit\r");
        game.Run(seconds: 9.5);
        Assert.False(Application.IsQuitting);
        Assert.True(ConsolePrompt.ConsoleIsEnabled());
        game.Run(seconds: 6);
        Assert.False(ConsolePrompt.ConsoleIsEnabled());

        // In capture mode an error no longer opens the console.
        ConsolePrompt.captureMode = true;
        ConsolePrompt.LogError("unseen");
        game.Step();
        Assert.False(ConsolePrompt.ConsoleIsEnabled());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Developers_can_read_the_log_in_it(bool isForDevelopers)
    {
        using var game = HeadlessGame.Start(new HeadlessOptions { IsForDevelopers = isForDevelopers }).InRoom();
        OpenByKeys(game);
        Execute(game, "toggle log");
        Assert.Equal($"Debug interception: {isForDevelopers}", Lines[^1]);
        // Longer than the 512 characters that are kept. The coloured prefix takes 32 of them,
        // leaving 480 times x before the dots; the console then puts its own prefix in front.
        Log.Warning(new string('x', 600));
        game.Step();
        if (isForDevelopers)
            Assert.Equal($"<color=yellow>Warning: </color> <color=yellow>Warning: </color> {new string('x', 512 - 32)}...", Lines[^1]);
        else
            Assert.DoesNotContain("xxx", Lines[^1]);
    }

    /// <summary>
    /// The same keys close the console, so it has to be closed before this. Ctrl is let go in a
    /// step of its own, or what is typed next would count as a shortcut.
    /// </summary>
    private static void OpenByKeys(HeadlessGame game)
    {
        game.Input.Hold(Controls.KeyboardElement.LeftControl);
        game.Input.Press(Controls.KeyboardElement.Tab);
        game.Step();
        game.Input.Release(Controls.KeyboardElement.LeftControl);
        game.Step();
        Assert.True(ConsolePrompt.ConsoleIsEnabled());
    }

    /// <summary>
    /// The carriage return stands for Enter and sends the line. The console must have been opened
    /// by its keys, since one opened by an error doesn't listen.
    /// </summary>
    private static void Execute(HeadlessGame game, string line)
    {
        game.Input.Devices.Type(line + "\r");
        game.Step();
    }
}
