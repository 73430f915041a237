/*
 * Builds the pages of the toy phone and wires them to a ToyPhoneUIScript. The script object is
 * made early, because the buttons take its methods as their actions, but it is added to the tree
 * last, when displays, buttons and links are in place. The cards only show past picks; input goes
 * through the three buttons.
 */
namespace Quarnvale;

/// <summary>The toy stands above; below it lie the stamps of one page, and three buttons.</summary>
public static class ToyPhoneUIBuilder
{
    /// <summary>
    /// Decides the length of abilityDisplays, by which the script divides the history into pages.
    /// </summary>
    private const int CardsOnPage = 3;
    private const float CardsFoot = 62;
    private const float Gap = 10;

    private static readonly Vector2 Screen = new(960, 540);
    private static readonly Vector2 LineSize = new(300, 96);
    private static readonly Vector2 ButtonSize = new(180, 39);
    private static readonly Vector2 NumberSize = new(48, 30);
    private static readonly Vector2 LowerMiddle = new(0.5f, 0);

    public static GameObject Build()
    {
        var thing = GameObject.NewRect("Toy Phone Pages");
        thing.Rect.Stretch();
        var holder = thing.Filling("Holder");
        var pages = holder.Hang("Pages", new(0.5f), Vector2.Zero, Screen);
        var plate = pages.Hang("Image", new(0, 1), new(28, -56), LineSize).Plate();
        var line = pages.Hang("Explanation", new(0, 1), new(28, -56), LineSize - new Vector2(24, 16)).Line();
        // The text is 24 narrower and 16 lower than the plate; moved by half of each, it keeps the
        // same margin on opposite sides.
        line.GameObject.Rect.AnchoredPosition += new Vector2(12, -8);
        line.Wraps = true;

        var script = new ToyPhoneUIScript { holder = holder, visualsAndButtonnsHolder = pages, explanationText = line.GameObject.Add<LetterPlayer>() };
        var cards = new FavourCard[CardsOnPage];
        for (var i = 0; i < CardsOnPage; i++)
            cards[i] = FavourCard.AddTo(pages, $"Favour {i}", LowerMiddle, new((i - (CardsOnPage - 1) / 2f) * (FavourCard.Size.X + Gap), CardsFoot));
        script.abilityDisplays = Array.ConvertAll(cards, Display);
        script.imagesToShake = [plate.GameObject.Rect, .. cards.Select(static card => card.Paper.GameObject.Rect)];

        // The second number is the place from left to right, the first the button's index; they
        // don't run in the same order. Index 0, the way back, also gets its own colour.
        script.previousButton = Button(pages, "Previous", 2, -1, script.ButtonRequest_PagePrevious);
        script.backButton = Button(pages, "Back", 0, 0, script.ButtonRequest_Exit);
        script.nextButton = Button(pages, "Next", 1, 1, script.ButtonRequest_PageNext);
        (script.previousButton.rightButton, script.backButton.rightButton) = (script.backButton, script.nextButton);
        (script.nextButton.leftButton, script.backButton.leftButton) = (script.backButton, script.previousButton);
        thing.Add(script);
        return thing;
    }

    private static ToyPhoneUIAbilityDisplay Display(FavourCard card)
    {
        card.Glow.Enabled = false;
        // Hangs a little over the upper left corner of the card; AbilitySet writes the number of
        // the pick into it.
        var number = card.Thing.Hang("Number", new(0, 1), new(-9, 12), NumberSize);
        number.Plate();
        return card.Thing.Add(new ToyPhoneUIAbilityDisplay
        {
            abilityTitleText = card.Title,
            abilityDescriptionText = card.Description,
            abilityPickNumberText = number.Filling("Text").Line(),
            abilityIconImage = card.Icon,
        });
    }

    /// <param name="place">From the middle one.</param>
    private static ToyPhoneUIButtonScript Button(GameObject pages, string name, int index, int place, Action action)
    {
        // With a width of 180 and a gap of 10, places -1, 0 and 1 lie at -190, 0 and 190.
        var button = LampButton.AddTo(pages, name, LowerMiddle, new(place * (ButtonSize.X + Gap), 12), ButtonSize, index == 0 ? Palette.Blood[2] : Palette.Water[1]);
        return button.Thing.Add(new ToyPhoneUIButtonScript
        {
            buttonIndex = index,
            highlightImage = button.Lamp,
            highlightSound = AssetMaster.GetSound("SoundMenuSelectionChange"),
            onSelect = action,
        });
    }
}
