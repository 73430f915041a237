/*
 * Holds the words that call a command, its description and an optional action; TryExecute runs the
 * action and returns false only when there is none.
 */
namespace Quarnvale;

public sealed partial class ConsolePrompt
{
    /// <param name="allowedEntries">The words that call it.</param>
    public sealed class Command(string[] allowedEntries, string description, Action? action)
    {
        public string[] AllowedEntries { get; } = allowedEntries;

        public string Description { get; } = description;

        public bool TryExecute()
        {
            action?.Invoke();
            return action is not null;
        }
    }
}
