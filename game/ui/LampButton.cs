namespace Quarnvale;

/// <summary>An iron plate with a word and a lamp behind it that shines while the button is chosen.</summary>
public sealed record LampButton(GameObject Thing, Image Plate, Image Lamp, Label Text)
{
    /// <summary>Arguments as for <see cref="InterfaceParts.Hang"/>.</summary>
    public static LampButton AddTo(GameObject parent, string name, Vector2 point, Vector2 position, Vector2 size, Color lampColor)
    {
        var button = parent.Hang(name, point, position, size);
        var plate = button.Filling("Plate").Frame(Textures.AnswerPlate, Textures.AnswerBorder);
        var lamp = button.Filling("Lamp", 3 * InterfaceParts.PixelSize).Frame(Textures.AnswerLamp, Textures.AnswerBorder);
        lamp.Color = lampColor;
        var text = button.Filling("Title Text", 4).Line();
        (text.AutoSize, text.MaxFontSize, text.MinFontSize, text.Color) = (true, 24, 12, Palette.Iron[7]);
        return new(button, plate, lamp, text);
    }
}
