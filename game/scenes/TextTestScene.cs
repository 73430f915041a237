/*
 * Build fills one page with five sentences, each as four lines of falling size, normal on the left
 * and spaced on the right. Page picks both sentences and fonts, and is read while the scene is
 * built, so a new value shows after the next build. Some of the left lines go to the controller to
 * be shaken.
 */
namespace Quarnvale;

/// <summary>
/// For developers: a sentence in every language and size. On the left as everybody reads it, on the right for readers whose
/// letters run together. Pages 1 and 2 show the letters of texts, 3 and 4 those of headings.
/// </summary>
public static class TextTestScene
{
    public static readonly Scene Scene = new(101, "Text test", Build);

    private const int OnPage = 5;
    private const float Left = 16;

    private static readonly float[] Sizes = [36, 24, 18, 12];

    private static readonly (string Sentence, bool IsJapanese)[] Sentences =
    [
        ("The floor waits.", false),
        ("地板很有耐心。",     false),
        ("O chão espera.",   false),
        ("床は待っている。",    true),
        ("¡El suelo oirá!",  false),
        ("바닥은 기다린다.",    false),
        ("Le sol a été là.", false),
        ("Der Boden hört.",  false),
        ("Пол терпелив.",    false),
        ("Il suolo è qui.",  false),
    ];

    static TextTestScene() => StaticState.OnReset(() => Page = 1);

    /// <summary>1 to 4.</summary>
    public static int Page { get; set; } = 1;

    private static IEnumerable<GameObject> Build()
    {
        var canvas = GameObject.NewRect("Texts");
        canvas.Add(new Canvas { Where = Canvas.Standing.Window });
        canvas.Filling("Background").Add(new Image { Color = Palette.Iron[1] });

        var trembling = new List<Transform>();
        for (var i = 0; i < OnPage; i++)
        {
            // Pages 1 and 3 take entries 0 to 4, pages 2 and 4 take 5 to 9: page 4 gives 3 % 2 * 5
            // = 5 for its first row. Sentences therefore has to hold twice OnPage.
            var (sentence, isJapanese) = Sentences[(Page - 1) % 2 * OnPage + i];
            var (normal, spaced) = Page > 2 ? (Fonts.Heading, Fonts.HeadingSpaced)
                : isJapanese ? (Fonts.TextJapanese, Fonts.TextJapaneseSpaced) : (Fonts.Text, Fonts.TextSpaced);
            // The four lines take 38 + 26 + 20 + 14 = 98 of the 108 between sentences, which
            // leaves a gap of 10; new sizes have to fit into that.
            var down = -i * 108f - 6;
            foreach (var size in Sizes)
            {
                var line = Line(canvas, sentence, normal, size, new(Left, down));
                Line(canvas, sentence, spaced, size, new(480 + Left, down));
                if (size == 24 && i % 2 == 0)
                    trembling.Add(line);
                down -= size + 2;
            }
        }
        // Rows 0, 2 and 4 gave their left line of size 24, so the multipliers are 0.5, 1 and 1.5,
        // in the same order as the transforms.
        canvas.Add(new TextRenderingSceneController
        {
            shakeThoseTransforms = [.. trembling],
            shakeMultipliers = [.. trembling.Select(static (_, place) => 0.5f * (place + 1))],
        });
        return [canvas];
    }

    private static Transform Line(GameObject canvas, string sentence, Font font, float size, Vector2 place)
    {
        var line = canvas.Hang(sentence, new(0, 1), place, new(464, size));
        line.Add(new Label { Text = sentence, Font = font, FontSize = size, Wraps = false, Color = Palette.Iron[7] });
        return line.Transform;
    }
}
