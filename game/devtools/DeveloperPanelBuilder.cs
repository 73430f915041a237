/*
 * Lays out two developer panels from the shortcuts that their components offer. Each gets a shaded
 * holder, then its component, and last one button per shortcut, placed in a centred grid and wired
 * to the shortcut's action. The buttons are also linked to their neighbours, so that the choice
 * can move without a pointer.
 */
namespace Quarnvale;

/// <summary>The developers' panels: plates with a word each, as large as a finger, in columns.</summary>
public static class DeveloperPanelBuilder
{
    private const int Columns = 3;

    private static readonly Vector2 ButtonSize = new(220, 50);
    private static readonly Vector2 Cell = ButtonSize + new Vector2(10, 8);

    public static GameObject Shortcuts()
    {
        var thing = Screen("Mobile Debug Menu", out var holder);
        AddButtons(holder, thing.Add(new MobileDebugMenu { _root = holder }));
        return thing;
    }

    public static GameObject TouchPanel()
    {
        var thing = Screen("Debug Menu", out var holder);
        var panel = thing.Add(new DebugMenu
        {
            holder = holder,
            _inspectTimeDisplay = holder.Hang("Inspect Time", new(0, 0), new(40, 20), new(300, 24)).Line(),
            _tooltipDelayTimeDisplay = holder.Hang("Tooltip Delay", new(1, 0), new(-40, 20), new(300, 24)).Line(),
        });
        AddButtons(holder, panel);
        return thing;
    }

    private static GameObject Screen(string name, out GameObject holder)
    {
        var thing = GameObject.NewRect(name);
        thing.Rect.Stretch();
        holder = thing.Filling("Holder");
        holder.Filling("Shade").Add(new Image { Color = Palette.Iron[0].WithAlpha(0.85f) });
        return thing;
    }

    private static void AddButtons(GameObject holder, IDeveloperPanel panel)
    {
        var shortcuts = panel.Shortcuts;
        var buttons = new PushButton[shortcuts.Length];
        // Rounds up: 19 shortcuts give (19 + 2) / 3 = 7 rows.
        var rows = (shortcuts.Length + Columns - 1) / Columns;
        for (var i = 0; i < buttons.Length; i++)
        {
            // Centres the grid: with 7 rows, button 0 lies at (-1, 3) cells, or (-230, 174), and
            // button 18 at (-1, -3). i / Columns must stay an integer division, or the rows would
            // slant.
            var place = new Vector2(i % Columns - (Columns - 1) / 2f, (rows - 1) / 2f - i / Columns) * Cell;
            var look = LampButton.AddTo(holder, shortcuts[i].Word, new(0.5f), place, ButtonSize, Palette.Enamel[2]);
            (look.Text.Text, look.Plate.IgnoresPointer) = (shortcuts[i].Word, false);
            buttons[i] = look.Thing.Add(new PushButton());
            buttons[i].Clicked += shortcuts[i].Action;
            look.Thing.Add(new LampOfButton(buttons[i], look.Lamp));
        }
        // A second pass, since a button's neighbours must exist first.
        for (var i = 0; i < buttons.Length; i++)
        {
            // Left and Right run on across row ends; the first and the last button point to
            // themselves there.
            buttons[i].Left = buttons[Math.Max(i - 1, 0)];
            buttons[i].Right = buttons[Math.Min(i + 1, buttons.Length - 1)];
            // Where no button lies above or below, the link points to the button itself: of 19,
            // button 15 leads down to 18, but 16 stays.
            buttons[i].Up = buttons[i >= Columns ? i - Columns : i];
            buttons[i].Down = buttons[i + Columns < buttons.Length ? i + Columns : i];
        }
    }

    /// <summary>Shines while its button is chosen.</summary>
    private sealed class LampOfButton(PushButton button, Image lamp) : Component
    {
        protected override void Update() => lamp.Enabled = PushButton.Hovered == button || PushButton.Selected == button;
    }
}
