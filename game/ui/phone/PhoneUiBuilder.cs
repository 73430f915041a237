/*
 * Builds the whole screen of a call in code: the darkened background, the receiver model, the line
 * of dialogue, the two lamp buttons, the cards and the poll label. Build makes the parts, collects
 * the buttons in the order of their numbers, lets Link join them for steps with stick or keys, and
 * last hands the finished parts to a new PhoneUiScript. Button and Card give each PhoneUiButton
 * the number by which the buttons are sorted later, so numbers, list order and places on the
 * screen have to agree. Receiver only shapes the mesh.
 */
namespace Quarnvale;

/// <summary>
/// A call: over the darkened room lies the receiver, over that what is said and offered. Small screens look for the parts by their
/// names and lay them out anew.
/// </summary>
public static class PhoneUiBuilder
{
    private const float UnitsPerModelUnit = 178;
    /// <summary>
    /// The buttons stand 12 above the lower edge and are 39 high, so they end at 51 and the cards
    /// begin 11 above them.
    /// </summary>
    private const float CardsFoot = 62;
    private const float Gap = 10;

    /// <summary>A model hides flat pictures that stand farther away, and lies under nearer ones.</summary>
    private const float ShadeDistance = 20, ReceiverDistance = 12;

    private static readonly Vector2 Screen = new(960, 540);
    private static readonly Vector2 LineSize = new(660, 84);
    private static readonly Vector2 ButtonSize = new(228, 39);
    private static readonly Vector2 LowerRight = new(1, 0);

    public static GameObject Build()
    {
        var thing = GameObject.NewRect("Phone Call");
        thing.Rect.Stretch();
        var holder = thing.Filling("Holder");
        holder.Layer("Shade", ShadeDistance).Filling("Dark").Shade().Color = Palette.Iron[0].WithAlpha(0.72f);
        var receiver = holder.Layer("Models", ReceiverDistance).Hang("Receiver", new(0.5f), new(0, 172), Vector2.Zero);
        var rocker = receiver.Hang("Rocker", new(0.5f), Vector2.Zero, Vector2.Zero);
        // The scale sits on Rocker alone, so the place of Receiver stays in screen units.
        rocker.Transform.LocalScale = new(UnitsPerModelUnit);
        var model = rocker.Part("Model", Surfaces.Worn, Receiver);
        rocker.Add(new Outline { Color = Palette.Iron[0], Width = 2 * Outline.WidthsInUnit });

        var talk = holder.Hang("Talk", new(0.5f), Vector2.Zero, Screen);
        var plate = talk.Hang("Image", Vector2.One, new((LineSize.X - Screen.X) / 2, -122), LineSize);
        plate.Frame(Textures.DialoguePlate, Textures.DialogueBorder);
        plate.Filling("Pane", 8 * InterfaceParts.PixelSize).Picture(Textures.DialoguePane);
        // The plate is 660 wide on a screen of 960 and so starts at 150. The text starts at 174
        // and is 48 narrower and 28 lower, which leaves 24 free at the sides and 14 above and
        // below.
        var line = talk.Hang("Phone Dialogue Text", new(0, 1), new((Screen.X - LineSize.X) / 2 + 24, -122 - 14), LineSize - new Vector2(48, 28)).Line();
        (line.Wraps, line.AutoSize, line.MaxFontSize, line.MinFontSize) = (true, true, 24, 12);

        var goOn = plate.Hang("Go On", LowerRight, new(-6, 4), new(36, 30)).Line();
        // Starts dark; ShowGoOn lights it while a reply waits for a press.
        goOn.GameObject.SetActive(false);

        var cards = talk.Filling("Cards");
        // The place in this list must equal buttonIndex, 0 for back, 1 for reroll, then the cards,
        // because Link takes the buttons by it.
        var buttons = new List<PhoneUiButton>
        {
            Button(talk, "Back Capsule", 0, (ButtonSize.X + Gap) / -2, Palette.Blood[2], out var backText),
            Button(talk, "Reroll Capsule", 1, (ButtonSize.X + Gap) / 2, Palette.Enamel[2], out var rerollText),
        };
        for (var i = 0; i < GameplayData.PHONE_ABILITIES_NUM_MAX; i++)
            buttons.Add(Card(cards, i));
        Link(buttons);

        var poll = talk.Hang("Poll", new(0.5f, 0), new(0, 4), new(420, 30));
        var pollPlate = poll.Filling("Plate").Plate();
        // Comes last because the initializer needs the parts made above.
        thing.Add(new PhoneUiScript
        {
            holder = holder,
            phoneHolder = receiver,
            phoneRotatorHolder = rocker,
            uiHolder = talk,
            cardsHolder = cards.Rect,
            dialogueImage = plate.Rect,
            dialogueText = line.GameObject.Add<LetterPlayer>(),
            goOnPrompt = goOn,
            rerollButtonText = rerollText,
            backButtonText = backText,
            cornettaMeshRenderer = model.Get<MeshRenderer>(),
            cornettaMaterial_999 = PhoneBuilder.HolyLook(0.42f),
            twitchLabelHolder = poll,
            twitchLabelText = poll.Filling("Text").Line(),
            twitchLabelImage = pollPlate.GameObject.Rect,
        });
        return thing;
    }

    /// <param name="fromMiddle">How far its middle lies to the left of the screen's.</param>
    private static PhoneUiButton Button(GameObject talk, string name, int index, float fromMiddle, Color lampColor, out Label text)
    {
        // Positions count from the lower right corner. With fromMiddle 0 the right edge lies at
        // (228 - 960) / 2 = -366, which centres the button. Back passes -119 and stands right of
        // the middle, reroll passes 119 and stands left, with a gap of 10 between them.
        var button = LampButton.AddTo(talk, name, LowerRight, new((ButtonSize.X - Screen.X) / 2 - fromMiddle, 12), ButtonSize, lampColor);
        text = button.Text;
        return button.Thing.Add(new PhoneUiButton { buttonIndex = index, highlightImage = button.Lamp, vibrateImage = button.Plate });
    }

    /// <summary>
    /// Hangs one card and gives it both of its roles: a PhoneAbilityUiScript, numbered from 0, that
    /// shows the favour, and a PhoneUiButton, numbered from 2, that can be chosen.
    /// </summary>
    private static PhoneUiButton Card(GameObject cards, int index)
    {
        // Counted from the right because the anchor is the right corner: card 0 gets the largest
        // value and stands leftmost.
        var fromRight = GameplayData.PHONE_ABILITIES_NUM_MAX - 1 - index;
        // A row of n cards has only n - 1 gaps, hence the one Gap added back. Half of what the
        // screen has left over is the margin on each side.
        var margin = (Screen.X - GameplayData.PHONE_ABILITIES_NUM_MAX * (FavourCard.Size.X + Gap) + Gap) / 2;
        var card = FavourCard.AddTo(
            cards, $"Choice Capsule ({index})", LowerRight, new(-margin - FavourCard.Size.X / 2 - fromRight * (FavourCard.Size.X + Gap), CardsFoot));
        card.Thing.Add(new PhoneAbilityUiScript
        {
            abilityIndex = index,
            titleText = card.Title,
            descriptionText = card.Description,
            iconRenderer = card.Icon,
            lastAbilityImage = card.Thing.Hang("Last One", Vector2.One, new(7, 7), InterfaceParts.SizeOf(Textures.LastOne)).Picture(Textures.LastOne),
        });
        return card.Thing.Add(new PhoneUiButton
        {
            buttonIndex = PhoneUiButton.ABILITY_INDEX_OFFSET + index,
            highlightImage = card.Glow,
            vibrateImage = card.Paper,
        });
    }

    /// <summary>The cards in a row, and under them "another offer" and "hang up".</summary>
    private static void Link(List<PhoneUiButton> buttons)
    {
        var (back, reroll) = (buttons[0], buttons[1]);
        (back.leftButton, reroll.rightButton) = (reroll, back);
        // The ends of the row have no neighbour, so a step outwards changes nothing. Cards 0 and 1
        // lead down to reroll, the others to back.
        for (var i = PhoneUiButton.ABILITY_INDEX_OFFSET; i < buttons.Count; i++)
        {
            buttons[i].leftButton = i > PhoneUiButton.ABILITY_INDEX_OFFSET ? buttons[i - 1] : null;
            buttons[i].rightButton = i + 1 < buttons.Count ? buttons[i + 1] : null;
            buttons[i].downButton = i < PhoneUiButton.ABILITY_INDEX_OFFSET + 2 ? reroll : back;
        }
        reroll.upButton = buttons[PhoneUiButton.ABILITY_INDEX_OFFSET];
        // Reads the third card, so PHONE_ABILITIES_NUM_MAX must be at least 3.
        back.upButton = buttons[PhoneUiButton.ABILITY_INDEX_OFFSET + 2];
    }

    /// <summary>Lies on its back, so that both shells show their holes. A coiled cord runs out of the picture.</summary>
    private static void Receiver(MeshBuilder mesh)
    {
        mesh.Paint(Palette.Iron[3], Palette.Iron[6]).Tube(
            [new(-0.98f, 0.1f, 0), new(-0.72f, 0.24f, 0), new(-0.3f, 0.3f, 0), new(0.3f, 0.3f, 0), new(0.72f, 0.24f, 0), new(0.98f, 0.1f, 0)], 0.13f, 8);
        mesh.Paint(Palette.Brass[3], Palette.Brass[5]);
        // The bands are a little thicker than the grip, 0.155 against 0.13, and tilt by 12 degrees
        // to opposite sides, as the grip falls off towards both ends.
        foreach (var x in (ReadOnlySpan<float>)[-0.55f, 0.55f])
            mesh.At(new(x, 0.27f, 0), new(0, 0, 90 - 12 * Math.Sign(x))).Cylinder(new(0, -0.04f, 0), 0.155f, 0.08f, 8);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // Its top looks to the viewer and a little down.
            mesh.At(new(side * 1.02f, 0.1f, 0.05f), new(-115, 0, 0));
            mesh.Paint(Palette.Iron[2], Palette.Iron[5]).Cylinder(new(0, -0.1f, 0), 0.24f, 0.2f, 10, 0.05f).Cylinder(new(0, 0.08f, 0), 0.32f, 0.14f, 12, 0.04f);
            mesh.Paint(Palette.Brass[3], Palette.Brass[4]).Ring(new(0, 0.1f, 0), 0.315f, 0.025f, 12, 4);
            mesh.Paint(Palette.Iron[0]);
            for (var hole = 0; hole < 7; hole++)
            {
                // Hole 0 is the middle one; the other six stand around it, 60 degrees apart at a
                // radius of 0.17.
                var (sin, cos) = hole == 0 ? (0, 0) : MathF.SinCos(hole * MathF.Tau / 6);
                mesh.Cylinder(new(sin * 0.17f, 0.2f, cos * 0.17f), 0.036f, 0.03f, 6);
            }
        }
        var cord = new Vector3[90];
        for (var i = 0; i < cord.Length; i++)
        {
            // Divided by one less than the count, so that the last point reaches exactly 1.
            var along = i / (cord.Length - 1f);
            var (sin, cos) = MathF.SinCos(along * MathF.Tau * 16);
            // Sixteen turns over 90 points give between five and six points a turn. The coil winds
            // around a line that sags from height 0.05 to about -0.09 and rises again to 0. It
            // ends near x = 2.75, which at 178 units is about 490 and so beyond the 480 of half a
            // screen.
            cord[i] = new(1.25f + along * 1.5f + 0.02f * sin, 0.05f - 0.5f * along + 0.45f * along * along + 0.055f * cos, 0.12f + 0.055f * sin);
        }
        // Goes back to the model's own origin, for the last shell was built moved and tilted.
        mesh.At(Vector3.Zero).Paint(Palette.Iron[2], Palette.Iron[4]).Tube(cord, 0.022f, 4);
    }
}
