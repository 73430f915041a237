/*
 * Puts texts into the labels of a running headless game and measures them there, with the real
 * fonts and boxes. The first test switches the game through the languages; for each, Faults
 * measures the labels on show, then tries the texts that TextPlace.All assigns to labels, and
 * Fault judges one label at a time. The second test lays each dialogue line under the button that
 * goes on and looks for letters behind it. One game serves all languages of a test, so Faults has
 * to put back the labels it changes.
 */
namespace Quarnvale.Tests;

/// <summary>Measures every text in the labels that can hold it.</summary>
public sealed class TextFitTests
{
    /// <summary>Letters that fit their label by themselves stay at least as large, in parts of their usual size.</summary>
    private const float SmallestLetters = 0.7f, SmallestWideLetters = 0.5f;

    /// <summary>For a language that isn't finished: <c>TRANSLATION=German ./test --filter-class '*TextFit*'</c></summary>
    [Theory]
    [InlineData(Level.SceneIndex.Intro, false)]
    [InlineData(Level.SceneIndex.Game, false)]
    [InlineData(Level.SceneIndex.Game, true)]
    public void Every_text_fits_its_place(Level.SceneIndex scene, bool areLettersWide)
    {
        // Gathered over all languages and asserted once at the end, so that one run reports
        // everything.
        List<string> faults = [];
        using var game = HeadlessGame.Start(new() { Seed = 12345, Scene = scene });
        foreach (var language in LanguageFolder.ToCheck().Prepend(LanguageFolder.English))
        {
            // The folder's texts go in under the language's name before the game switches to it.
            // The switch needs a Translation.Language whose package name equals the folder's name;
            // without one, First throws.
            TextCatalogue.Replace(language.Name, language.Texts.Select(text => KeyValuePair.Create(text.Key, text.Value.Text)));
            Data.settings.dyslexicFontEnabled = areLettersWide;
            Translation.LanguageSet(
                Enum.GetValues<Translation.Language>().First(one => Translation.LanguagePackageNameGet(one) == language.Name));
            // Gives the labels time to take on the new language and font before they are measured.
            game.Run(seconds: 1);
            // Faults is lazy and reads the current language, so it must be run through here,
            // before the next turn of the loop.
            faults.AddRange(Faults().Select(fault => $"{language.Name}/{fault}"));
        }
        Assert.True(faults.Count == 0, $"{faults.Count} faults\n{string.Join('\n', faults)}");
    }

    [Fact]
    public void The_button_that_goes_on_covers_no_word()
    {
        List<string> covered = [];
        using var game = HeadlessGame.Start().InRoom();
        var (dialogue, call) = (DialogueScript.instance!, PhoneUiScript.instance!);
        // Each button is paired with the label it lies over and the beginning of the keys of the
        // texts shown there.
        foreach (var (button, words, keys) in new[]
            { (dialogue.goOnPrompt!, dialogue.linePlayer!, "DIALOGUE_"), (call.goOnPrompt!, call.dialogueText!, "ABILITY_REPLY_") })
        {
            // Set before measuring, since Covers takes the first letter of this text, the prompt's
            // picture, as the area of the button.
            button.Text = Controls.MapGetLastPrompt_TextSprite_FavorMouseOverKeyboard(0, Controls.InputAction.menuSelect)!;
            foreach (var language in LanguageFolder.ToCheck().Prepend(LanguageFolder.English))
                foreach (var (key, (_, text)) in language.Texts.Where(text => text.Key.StartsWith(keys, StringComparison.Ordinal)))
                    if (Covers(button, words.GameObject.Get<Label>()!, text))
                        covered.Add($"{language.Name}/{key}: {text}");
        }
        Assert.Empty(covered);
    }

    private static bool Covers(Label button, Label words, string text)
    {
        // The two labels have their own local units, so both sides are brought into world space
        // before they are compared.
        var (low, high) = button.LetterRect(0);
        (low, high) = (InWorld(button, low), InWorld(button, high));
        words.Text = Strings.Sanitize(Strings.SantizationKind.ui, text);
        for (var letter = 0; letter < words.LetterCount; letter++)
        {
            // Small letters are about as high.
            var (from, to) = words.LetterRect(letter);
            // One point stands for each letter: its right edge, 35% of the way from from.Y to
            // to.Y. In a letter that reaches from 0 to 10 that is 3.5. A point exactly on the
            // button's edge doesn't count as covered.
            var place = InWorld(words, new(to.X, float.Lerp(from.Y, to.Y, 0.35f)));
            if (place.X > low.X && place.X < high.X && place.Y > low.Y && place.Y < high.Y)
                return true;
        }
        return false;

        static Vector2 InWorld(Label label, Vector2 place) => Vector3.Transform(new(place, 0), label.Transform.LocalToWorld).AsVector2();
    }

    private static IEnumerable<string> Faults()
    {
        // Hidden labels are included because the places below are often on screens that aren't
        // open. The first loop then leaves out what isn't active.
        var labels = World.TopLevel.SelectMany(root => root.GetAllInChildren<Label>(includeInactive: true)).ToArray();
        foreach (var label in labels)
            if (label.GameObject.ActiveInHierarchy && label.GameObject.Transform is RectTransform && Fault(label) is { } fault)
                yield return $"{label.GameObject.Path}: {fault}: {label.Text}";
        foreach (var place in TextPlace.All)
        {
            // A place whose label isn't in this scene is passed over, as those of the Intro are in
            // the Game scene.
            if (Array.Find(labels, label => label.GameObject.Path.EndsWith(place.Label, StringComparison.Ordinal)) is not { } label)
                continue;
            // Kept to be put back after the last key, or the next language would find a test text
            // in the label. That happens only if the caller runs through the whole sequence, as
            // AddRange does.
            var (text, size) = (label.Text, label.GameObject.Rect.SizeDelta);
            if (place.Room is { } room)
                label.GameObject.Rect.SizeDelta = room;
            // The keys and file names come from the English folder, the words from Translation.Get
            // in the language now set.
            foreach (var (key, (file, _)) in LanguageFolder.English.Texts)
            {
                if (!place.Holds(key))
                    continue;
                // Around is filled in before Sanitize, so that its own signs, such as @, turn into
                // pictures and take up their width too.
                label.Text = Strings.Sanitize(Strings.SantizationKind.all, place.Around.Replace("{0}", Translation.Get(key)));
                if (Fault(label) is { } fault)
                    yield return $"{file}: {key}: {fault} in {place.Label}";
            }
            (label.Text, label.GameObject.Rect.SizeDelta) = (text, size);
        }
    }

    /// <summary>
    /// Returns the first fault it meets, or null if the text fits: letters shrunk too far, then
    /// width, then height.
    /// </summary>
    private static string? Fault(Label label)
    {
        var margins = new Vector2(label.Margin.Left + label.Margin.Right, label.Margin.Top + label.Margin.Bottom);
        var box = label.GameObject.Rect.Size - margins;
        var size = label.RenderedSize;
        var smallest = Data.settings.dyslexicFontEnabled ? SmallestWideLetters : SmallestLetters;
        // With a largest size of 40, letters may shrink to 28, or to 20 in the wide font. Labels
        // without AutoSize go straight on to the measurements below.
        if (label.AutoSize && label.RenderedFontSize < smallest * label.MaxFontSize)
            return $"letters shrink to {label.RenderedFontSize / label.MaxFontSize:0%}";
        // A thousandth is let through for rounding: a box of 500 takes up to 500.5, and a text of
        // 510 is reported as 2% too wide.
        if (size.X > box.X * 1.001f)
            return $"is {size.X / box.X - 1:0%} too wide";
        return size.Y > box.Y * 1.001f ? $"is {size.Y / box.Y - 1:0%} too high" : null;
    }
}
