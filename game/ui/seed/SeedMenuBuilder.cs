/*
 * Builds the menu in which a seed is set digit by digit: a plate with title and description, ten
 * wheels, and a back and an OK button. Each wheel stands for one decimal place, from the highest
 * on the left to the ones on the right. The wheels and buttons are then linked into one row for
 * moving left and right, and everything is handed to SeedMenuScript.
 */
using static Quarnvale.InterfaceParts;

namespace Quarnvale;

/// <summary>Ten brass drums in an iron plate, as on a safe.</summary>
public static class SeedMenuBuilder
{
    private const int Wheels = 10;
    private const float Gap = 6;

    private static readonly Vector2 Middle = new(0.5f);
    private static readonly Vector2 PlateSize = new(576, 276);
    private static readonly Vector2 ButtonSize = new(168, 39);
    /// <summary>
    /// Taken from the picture, so the spacing of the wheels follows the texture.
    /// </summary>
    private static readonly Vector2 DrumSize = SizeOf(Textures.Drum);

    public static GameObject Build()
    {
        var thing = GameObject.NewRect("Seed Menu");
        thing.Rect.Stretch();
        var holder = thing.Filling("Holder");
        holder.Filling("Shade", -20).Shade();
        holder.Hang("Plate", Middle, Vector2.Zero, PlateSize).MenuPlate();
        var title = holder.Hang("Title", Middle, new(0, 100), new(PlateSize.X, 30)).Heading();
        var description = holder.Hang("Description", Middle, new(0, 66), new(PlateSize.X - 40, 30)).Line();
        (description.AutoSize, description.MinFontSize, description.MaxFontSize, description.Color) = (true, 12, 24, Palette.Iron[6]);

        var wheels = new SeedMenuButton[Wheels];
        // The place of the leftmost of ten digits. Dividing by 10 after each wheel gives the tenth
        // a place of 1, so this number and Wheels must change together.
        var place = 1_000_000_000u;
        for (var i = 0; i < Wheels; i++, place /= 10)
            wheels[i] = Wheel(holder, i, place);
        var back = Button(holder, "Back", -1);
        var ok = Button(holder, "OK", 1);
        (back.isBackButton, ok.isOkButton) = (true, true);
        // Left to right as the player walks through them, with back before the first wheel and OK
        // after the last.
        SeedMenuButton[] inOrder = [back, .. wheels, ok];
        // Links each neighbour in both directions, 11 pairs for 12 buttons. The outer ends, left
        // of back and right of OK, get no neighbour here.
        for (var i = 1; i < inOrder.Length; i++)
            (inOrder[i].leftButton, inOrder[i - 1].rightButton) = (inOrder[i - 1], inOrder[i]);

        thing.Add(new SeedMenuScript
        {
            holder = holder,
            titleText = title,
            descriptionText = description,
            buttons = inOrder,
            cypherButtonsInDecimalOrder = wheels,
            initialButton = wheels[0],
            okButton = ok,
            backButton = back,
        });
        return thing;
    }

    /// <summary>The lit drum is a little higher than the dark one.</summary>
    private static SeedMenuButton Wheel(GameObject holder, int index, uint place)
    {
        // Centres the row: index 0 lies 4.5 steps left of the middle and index 9 as far to the
        // right. The 2f matters, as whole numbers would give 4 and push the row aside.
        var wheel = holder.Hang($"Wheel {place}", Middle, new((index - (Wheels - 1) / 2f) * (DrumSize.X + Gap), 4), DrumSize);
        wheel.Filling("Drum").Picture(Textures.Drum);
        // Six units taller and raised by three, so the extra height appears at the top and the
        // lower edges meet.
        var lit = wheel.Hang("Cursor", Middle, new(0, 3), DrumSize + new Vector2(0, 6)).Picture(Textures.LitDrum);
        var window = wheel.Hang("Window", Middle, new(0, 0), DrumSize - new Vector2(0, 4 * PixelSize));
        // Cuts off whatever part of the neighbouring digits reaches beyond the window.
        window.Add(new ClipRect());
        var digit = Digit(window, "Digit", 0);
        return wheel.Add(new SeedMenuButton
        {
            decimalPlaceN = place,
            text = digit,
            nextText = Digit(digit.GameObject, "Next", SeedMenuButton.DigitHeight),
            previousText = Digit(digit.GameObject, "Previous", -SeedMenuButton.DigitHeight),
            cursorImage = lit,
        });
    }

    private static Label Digit(GameObject parent, string name, float height)
    {
        var digit = parent.Hang(name, Middle, new(0, height), new(DrumSize.X, SeedMenuButton.DigitHeight)).Heading(SeedMenuButton.DigitHeight);
        // The digit in the middle, at height 0, is opaque; its neighbours are paler.
        digit.Color = Palette.Iron[0].WithAlpha(height == 0 ? 1 : 0.45f);
        return digit;
    }

    /// <summary>
    /// The side is -1 for left or 1 for right. With these sizes the middle of the button lies 288 -
    /// 30 - 84 = 174 from the centre, which leaves 30 to the edge of the plate.
    /// </summary>
    private static SeedMenuButton Button(GameObject holder, string name, int side)
    {
        var button = LampButton.AddTo(holder, name, Middle, new(side * (PlateSize.X / 2 - 30 - ButtonSize.X / 2), -88), ButtonSize, Palette.Brass[2]);
        // These share the class of the wheels but hold no digit, so numbers are refused.
        return button.Thing.Add(new SeedMenuButton { acceptNumbers = false, text = button.Text, cursorImage = button.Lamp });
    }
}
