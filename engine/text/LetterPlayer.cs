namespace Quarnvale.Engine;

/// <summary>Shows the text of the label on the same object letter by letter.</summary>
public sealed class LetterPlayer : Component
{
    private Label? label;
    private double due;

    public float LettersPerSecond { get; set; } = 40;

    /// <summary>Off: every text stands there whole at once.</summary>
    public bool UsesEffects { get; set; } = true;

    public bool AllLettersShown => Label.VisibleLetters < 0 || Label.VisibleLetters >= Label.LetterCount;

    /// <summary>Called for each letter that appears.</summary>
    public event Action<char>? LetterShown;

    private Label Label => label ??= GameObject.Get<Label>() ?? throw new InvalidOperationException($"{GameObject.Path} has no label to play.");

    public void ShowText(string text)
    {
        Label.Text = text;
        Label.VisibleLetters = UsesEffects ? 0 : -1;
        due = 0;
    }

    public void ShowAll() => Label.VisibleLetters = -1;

    protected override void Update()
    {
        if (AllLettersShown)
            return;
        due += Clock.Delta * LettersPerSecond;
        while (due >= 1 && !AllLettersShown)
        {
            due--;
            var letter = Label.CharacterAt(Label.VisibleLetters);
            Label.VisibleLetters++;
            LetterShown?.Invoke(letter);
        }
    }
}
