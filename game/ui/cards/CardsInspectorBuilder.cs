/*
 * Builds the inspector's tree and hands its parts to CardsInspectorScript, which fills and moves
 * them. Holder and Panel are two levels because they are switched for different reasons: the
 * holder opens and closes the inspector, while the panel is hidden under the leaderboards without
 * the inspector counting as closed.
 */
namespace Quarnvale;

/// <summary>The plate below the cards that tells what the chosen one does.</summary>
public static class CardsInspectorBuilder
{
    private static readonly Vector2 BottomCenter = new(0.5f, 0);
    private static readonly Vector2 TopCenter = new(0.5f, 1);
    private static readonly Vector2 Size = new(700, 126);

    public static GameObject Build()
    {
        var thing = GameObject.NewRect("Cards Inspector");
        thing.Rect.Stretch();
        var holder = thing.Filling("Holder");
        var panel = holder.Filling("Panel");
        var plate = panel.Hang("Plate", BottomCenter, new(0, 4), Size).Frame(Textures.DialoguePlate, Textures.DialogueBorder);
        plate.GameObject.Filling("Pane", 8 * InterfaceParts.PixelSize).Picture(Textures.DialoguePane);
        // Same place and size as the plate but not its child: the script shakes the plate in each
        // frame, and the letters must stand still to be read.
        var texts = panel.Hang("Texts", BottomCenter, new(0, 4), Size);
        var title = texts.Hang("Title", TopCenter, new(0, -15), new(660, 20)).Heading();
        var description = texts.Hang("Description", TopCenter, new(0, -36), new(656, 72)).Line();
        (description.Wraps, description.Color) = (true, Palette.Iron[7]);
        (description.AutoSize, description.MaxFontSize, description.MinFontSize) = (true, description.FontSize, 12);
        var prompts = texts.Hang("Prompts", BottomCenter, new(0, 4), new(660, 12)).Line(12);
        thing.Add(new CardsInspectorScript
        {
            holder = holder,
            subHolder_4Leaderboards = panel,
            textImage = plate,
            titleText = Player(title),
            descriptionText = Player(description),
            promptsText = Player(prompts),
        });
        return thing;
    }

    /// <summary>
    /// The script writes through these players, not to the labels.
    /// </summary>
    private static LetterPlayer Player(Label label) => label.GameObject.Add(new LetterPlayer { LettersPerSecond = 150 });
}
