/*
 * Builds the typed line character by character, draws it with a blinking caret and carries it out
 * on Enter. It is fed only while the console is open and has the keyboard, and each typed
 * character puts off the automatic closing. Execute finds the command, runs it at once and empties
 * the line.
 */
namespace Quarnvale;

/// <remarks>The line that is typed.</remarks>
public sealed partial class ConsolePrompt
{
    private const float CaretPeriod = 0.5f;

    private string inputString = "";

    /// <summary>The last one that was carried out; Up brings it back.</summary>
    private string inputStringOld = "";

    private float caretFlickerTimer;

    // What the prompt shows now.
    private string? promptedString;
    private bool isCaretShown;

    /// <summary>
    /// Nobody else hears the keyboard. Not so when an error opened the console: then the player is in the middle of something.
    /// </summary>
    public static bool HasKeyboard { get; private set; }

    private void Type(IInputDevices keys, bool isHeld)
    {
        // Left Ctrl with Up scrolls the output, so Up recalls the old line only while neither that
        // key nor C is held.
        if (!isHeld && keys.WentDown(Key.Up))
            (inputString, autoCloseTimer) = (inputStringOld, 0);
        var typed = keys.TypedText;
        foreach (var character in typed)
        {
            autoCloseTimer = 0;
            switch (character)
            {
                // Ctrl with Backspace can arrive as either character; both clear the whole line.
                case '\b' when keys.IsDown(Key.LeftControl) || keys.IsDown(Key.RightControl):
                case '\x7F':
                    inputString = "";
                    break;
                case '\b':
                    inputString = inputString.Length > 0 ? inputString[..^1] : "";
                    break;
                case '\r' or '\n':
                    Execute();
                    break;
                default:
                    if (!char.IsControl(character))
                        inputString += character;
                    break;
            }
        }
        ShowPrompt();
    }

    private void ShowPrompt()
    {
        caretFlickerTimer += (float)Clock.UnscaledDelta;
        if (caretFlickerTimer > CaretPeriod)
            caretFlickerTimer = 0;
        // Hidden for the first quarter of a second, shown for the second.
        var showsCaret = caretFlickerTimer > CaretPeriod / 2;
        if (showsCaret == isCaretShown && promptedString == inputString)
            return;
        (isCaretShown, promptedString) = (showsCaret, inputString);
        inputText.Text = $"> {inputString}{(showsCaret ? "_" : "")}";
    }

    private void Execute()
    {
        if (inputString.Length == 0)
            return;
        executionIndex++;
        inputString = inputString.ToLowerInvariant().TrimEnd(' ', '\t');
        if (!availableCommands.TryGetValue(inputString, out var command))
        {
            LogError($"Command not found: {inputString}", $"{executionIndex}: ");
        }
        else
        {
            // Echoed before the action runs, so that its output stands below; the numbers start at
            // 0.
            Append($"{executionIndex}: {inputString}");
            command.Action();
        }
        // A line of blanks passes the check above but is empty once trimmed; it must not wipe out
        // the line that Up recalls.
        if (inputString.Length > 0)
            inputStringOld = inputString;
        inputString = "";
    }
}
