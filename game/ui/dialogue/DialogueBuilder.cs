using static Quarnvale.InterfaceParts;

namespace Quarnvale;

/// <summary>The dialogue's box at the bottom of the picture; both answers hang on its lower rim.</summary>
public static class DialogueBuilder
{
    // From the middle of the canvas, as the pointer needs it for the answers.
    private static readonly Vector2 Middle = new(0.5f);
    private static readonly Vector2 Place = new(0, -164);
    private static readonly Vector2 Size = new(720, 132);
    private static readonly Vector2 TextSize = new(656, 96);
    private static readonly Vector2 GoOnPlace = new(330, -42);
    private static readonly Vector2 AnswerPlace = new(90, -240);
    private static readonly Vector2 AnswerSize = new(132, 39);

    public static GameObject Build()
    {
        var thing = GameObject.NewRect("Dialogue");
        thing.Rect.Stretch();
        var holder = thing.Filling("Dialogue Holder");
        var plate = holder.Hang("Plate", Middle, Place, Size);
        plate.Frame(Textures.DialoguePlate, Textures.DialogueBorder);
        plate.Filling("Pane", 8 * PixelSize).Picture(Textures.DialoguePane);
        var line = holder.Hang("Line", Middle, Place, TextSize);
        line.Text();
        var goOn = holder.Hang("Go On", Middle, Place + GoOnPlace, new(36, 30)).Line();
        goOn.GameObject.SetActive(false);
        var yes = Answer(holder, "Yes", AnswerPlace * new Vector2(-1, 1), Palette.Enamel[2]);
        var no = Answer(holder, "No", AnswerPlace, Palette.Blood[2]);

        thing.Add(new DialogueScript
        {
            holder = holder,
            goOnPrompt = goOn,
            linePlayer = line.Add<LetterPlayer>(),
            backImageRectTransform = plate.Rect,
            answer_Yes = yes,
            answer_No = no,
            answerPromptsPlayer_Yes = yes.GetInChildren<LetterPlayer>(),
            answerPromptsPlayer_No = no.GetInChildren<LetterPlayer>(),
            answerLamp_Yes = yes.GetInChildren<OpacityGroup>(),
            answerLamp_No = no.GetInChildren<OpacityGroup>(),
        });
        return thing;
    }

    /// <summary>The word stays bright on a lamp that is out, so that both can be read before one is chosen.</summary>
    private static GameObject Answer(GameObject holder, string name, Vector2 place, Color color)
    {
        var answer = holder.Filling(name);
        answer.Hang("Plate", Middle, place, AnswerSize).Frame(Textures.AnswerPlate, Textures.AnswerBorder);
        var lamp = answer.Hang("Lamp", Middle, place, AnswerSize - new Vector2(6 * PixelSize));
        lamp.Add<OpacityGroup>();
        lamp.Frame(Textures.AnswerLamp, Textures.AnswerBorder).Color = color;
        var word = answer.Hang("Word", Middle, place, AnswerSize);
        word.Text();
        word.Add<LetterPlayer>();
        return answer;
    }

    /// <summary>As large as is sharp; only what doesn't fit becomes smaller.</summary>
    private static void Text(this GameObject thing)
    {
        var label = thing.Line();
        (label.Wraps, label.AutoSize, label.MaxFontSize, label.MinFontSize) = (true, true, label.FontSize, 12);
        label.Color = Palette.Iron[7];
    }
}
