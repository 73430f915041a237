/*
 * Gathers the prompt pictures of keyboard, mouse and gamepads into one list of recipes. Each entry
 * gives a sheet, a number and a function that draws; Prompt makes the name from the first two and
 * paints only when the recipe runs. The lists are computed anew at each read, so callers should
 * keep the result.
 */
namespace Quarnvale;

/// <summary>
/// The pictures of keys and buttons that prompts show, as high as a line of text. Their names are those that
/// <see cref="PromptsMaster"/> gives.
/// </summary>
public static partial class Prompts
{
    public static Recipe<Sprite>[] All =>
    [
        Prompt("generic", 2, () => Button("?", OnDark)),
        .. Keys.Select(key => Prompt("keyboard", key.Number, () => Cap(key.Label))),
        Prompt("keyboard", 104, () => Cap(" ").Rect(4, 3, 3, 3, Rim).Rect(8, 3, 3, 3, Rim).Rect(4, 7, 3, 3, Rim).Rect(8, 7, 3, 3, Rim)),
        .. Mouse, .. Xbox, .. PlayStation(0, OnDark), .. PlayStation(1, OnPale), .. NintendoSwitch,
    ];

    private static Recipe<Sprite>[] Mouse =>
    [
        Prompt("mouse", 0, () => MouseBody(MousePart.Left)),
        Prompt("mouse", 3, () => MouseBody(MousePart.Right)),
        Prompt("mouse", 1, () => MouseBody(MousePart.Wheel)),
        Prompt("mouse", 5, () => MouseBody(MousePart.Wheel, 8).Arrow(16, 3, 0, -1, Lit).Arrow(16, 12, 0, 1, Lit)),
        Prompt("mouse", 4, () => MouseBody(MousePart.Wheel, 12, 6).Arrow(1, 7, -1, 0, Lit).Arrow(22, 7, 1, 0, Lit)),
        Prompt("mouse", 2, () => MouseBody(MousePart.None, 12, 6).Arrow(1, 7, -1, 0, Lit).Arrow(22, 7, 1, 0, Lit)),
    ];

    /// <summary>
    /// Sheet and number together must be unique: mouse and 4 give prompts_sheet_mouse_4.
    /// </summary>
    private static Recipe<Sprite> Prompt(string sheet, int number, Func<PictureBuilder> paint)
    {
        var name = $"prompts_sheet_{sheet}_{number}";
        // A fresh builder comes from paint at each run.
        return new(name, () => new(name, paint().Build(name, repeats: false)));
    }
}
