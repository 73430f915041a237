/*
 * Draws every letter that a language's texts use and looks for those a reader couldn't make out in
 * a heading. Draw turns a letter into rows of # and dots; from these the test finds letters that
 * no heading font has, that are nearly solid, or that equal another one. Faults are gathered over
 * all languages and shown together.
 */
namespace Quarnvale.Tests;

/// <summary>Any text may become a heading. <c>./play --sheet letters</c> shows what is wrong with a letter.</summary>
public sealed class HeadingLettersTests
{
    private const int Rows = 20;

    /// <summary>A large letter with more ink than this part of its rectangle is a block.</summary>
    private const float MostInk = 0.7f;

    /// <summary>These look alike by nature.</summary>
    private static readonly string[] Twins = ["AА", "BВ", "CС", "EЕ", "HН", "MМ", "OО", "PР", "TТ", "XХ", "aа", "eе", "oо", "yу"];

    [Fact]
    public void Every_letter_of_every_language_can_be_read_in_a_heading()
    {
        Font[] fonts = [.. new[] { "Heading", "HeadingWide", "HeadingSimplified" }.Select(Alone)];
        List<string> faults = [];
        foreach (var language in LanguageFolder.ToCheck().Prepend(LanguageFolder.English))
        {
            // Starts anew for each language, so letters are compared only with others of the same
            // language.
            var known = new Dictionary<string, char>();
            foreach (var letter in language.Texts.Values.SelectMany(static text => text.Text).Distinct().Where(static letter => !char.IsWhiteSpace(letter)).Order())
            {
                var rows = Draw(letter);
                var (width, height) = (rows[0].Length, rows.Count(static row => row.Contains('#')));
                if (!fonts.Any(font => font.Has(letter)))
                    faults.Add($"{language.Name}: {letter} isn't drawn for headings");
                // Small signs such as dots and dashes may be solid, hence the least size of 10. A
                // letter of 12 by 14 has 168 pixels and is a block from 118 inked ones on.
                if (Math.Min(width, height) >= 10 && rows.Sum(static row => row.Count(static pixel => pixel == '#')) > MostInk * width * height)
                    faults.Add($"{language.Name}: {letter} is a block");
                var shape = string.Join('\n', rows);
                // Letters come in the order of their codes and the first of a shape is kept, so a
                // pair in Twins has to name the lower code first.
                if (!known.TryAdd(shape, letter) && !Twins.Contains($"{known[shape]}{letter}"))
                    faults.Add($"{language.Name}: {letter} looks like {known[shape]}");
            }
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>Without the fonts that help out.</summary>
    private static Font Alone(string name) => new(name, typeof(Fonts).Assembly.GetManifestResourceStream($"{name}.pxf")!);

    private static string[] Draw(char letter)
    {
        var width = PictureBuilder.WidthOf(Fonts.Heading, $"{letter}");
        var drawn = new PictureBuilder(width, Rows).Fill(Color.Clear).Letters(Fonts.Heading, $"{letter}", 0, 14, Color.White);
        return [.. Enumerable.Range(0, Rows).Select(y => string.Concat(Enumerable.Range(0, width).Select(x => drawn[x, y] == Color.White ? '#' : '.')))];
    }
}
