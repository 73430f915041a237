/*
 * Builds the object tree of the screen and hands its parts to a new DeckBoxUI. Build hangs texts,
 * cup and buttons at the corners and the middle, and adds the component last, when the parts it
 * refers to exist. The backdrop hangs directly on holder and the rest below an inner object, so
 * the contents can be hidden while the darkness stays.
 */
namespace Quarnvale;

/// <summary>The screen of the deck box: a row of cards, buttons below it, and in the corners what has been collected.</summary>
public static class DeckBoxUIBuilder
{
    /// <summary>
    /// MemoryPackDealBuilder uses both distances too, so a change here moves the layers of both
    /// screens.
    /// </summary>
    internal const float BackdropDistance = 20;
    internal const float CardsDistance = 12;

    private const float ButtonsHeight = -119;

    private static readonly Vector2 Middle = new(0.5f);
    private static readonly Vector2 TopLeft = new(0, 1);
    private static readonly Vector2 LowerLeft = Vector2.Zero;
    /// <summary>
    /// Y grows upwards, which is why offsets from the top corners are negative.
    /// </summary>
    private static readonly Vector2 TopRight = Vector2.One;

    public static GameObject Build()
    {
        var thing = GameObject.NewRect("Deck Box Screen");
        thing.Rect.Stretch();
        var holder = thing.Filling("Holder");
        holder.Layer("Backdrop", BackdropDistance).Filling("Darkness", -20).Add(new Image { Color = Palette.Iron[0].WithAlpha(0.78f), IgnoresPointer = true });
        var shown = holder.Filling("Behind Leaderboards");

        var instructionsPlate = shown.Hang("Image Instructions", TopLeft, new(12, -12), new(354, 62)).Plate();
        // Starts 12 further in than its plate and is 24 narrower, which leaves a margin of 12 on
        // both sides.
        var instructions = shown.Hang("Txt Instruction", TopLeft, new(24, -12), new(330, 62)).Line().Fitting();
        var completedPlate = shown.Hang("Image Completed Cards", TopRight, new(-12, -12), new(306, 62)).Plate();
        // Narrower than its plate by 72, to leave room for the cup on the left.
        var completed = shown.Hang("Text Completed Cards", TopRight, new(-24, -12), new(234, 62)).Line().Fitting();
        completed.Alignment = TextAlignment.Left;
        var cupHolder = shown.Hang("CupHolder", TopRight, new(-262, -22), new(48, 42));
        // The cup is a child of its own, so Update can turn it without touching the holder that
        // places it.
        var cup = cupHolder.Filling("Cup");
        cup.Picture(Textures.Cup);

        var (left, leftCursor, _) = Button(shown, "<", new(-138, ButtonsHeight), 48, "<");
        var (right, rightCursor, _) = Button(shown, ">", new(138, ButtonsHeight), 48, ">");
        // The word stays empty here; Write fills it in according to the mode.
        var (action, actionCursor, actionLabel) = Button(shown, "Action Button", new(0, ButtonsHeight), 210, "");

        var leaderboards = shown.Hang("Image Leaderboards", LowerLeft, new(12, 135), new(170, 45));
        leaderboards.Plate();
        var prompt = shown.Hang("Text Leaderboards", LowerLeft, new(20, 135), new(154, 45)).Line().Fitting();
        thing.Add(new DeckBoxUI
        {
            holder = holder,
            subHolder_ForLeaderboards = shown,
            imagesToShake = [instructionsPlate, completedPlate],
            cardsHolder = shown.Layer("Cards", CardsDistance).Rect,
            button_Left = left,
            button_Action = action,
            button_Right = right,
            buttonLeftCursor = leftCursor,
            buttonActionCursor = actionCursor,
            buttonRightCursor = rightCursor,
            textInstructions = instructions,
            textActionLabel = actionLabel,
            textCompletedCards = completed,
            textLeaderboardsPrompt = prompt,
            cupRotator = cup.Rect,
            _leaderBoardsButtonTransform = leaderboards.Rect,
            _leaderBoardsButtonOutline = leaderboards.Add(new GraphicOutline { Enabled = false, Width = 5, Color = actionCursor.Color }),
        });
        return thing;
    }

    private static (RectTransform Button, Image Cursor, Label Word) Button(GameObject shown, string name, Vector2 place, float width, string word)
    {
        var button = LampButton.AddTo(shown, name, Middle, place, new(width, 39), Palette.Brass[2]);
        button.Text.Text = word;
        return (button.Thing.Rect, button.Lamp, button.Text);
    }
}
