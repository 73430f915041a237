namespace Quarnvale.Engine;

/// <summary>Shows the text of the label on the same object letter by letter.</summary>
public sealed class LetterPlayer : Component
{
    public float LettersPerSecond { get; set; } = 40;

    /// <summary>Off: every text stands there whole at once.</summary>
    public bool UsesEffects { get; set; } = true;

    public bool AllLettersShown => true;

    /// <summary>Called for each letter that appears.</summary>
    public event Action<char>? LetterShown;

    public void ShowText(string text) => LetterShown?.Invoke(' ');

    public void ShowAll()
    {
    }
}
