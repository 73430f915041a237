/*
 * Builds a window canvas with a stretched text label under it, and hands that label to the
 * PromptsMaster on the same overlay object.
 */
namespace Quarnvale;

/// <summary>The list of held actions that developers can switch on.</summary>
public static class PromptsMasterBuilder
{
    public static GameObject Build()
    {
        var overlay = GameObject.NewRect("PromptsMaster");
        overlay.Add(new Canvas { Where = Canvas.Standing.Window });
        var list = GameObject.NewRect("Action States");
        list.Rect.Stretch(margin: 8);
        var text = list.Add(new Label { FontSize = 12, IgnoresPointer = true });
        // Matches the component's initial off state; otherwise switching off would return early
        // and leave it showing.
        list.SetActive(false);
        overlay.Transform.Hang(list);
        overlay.Add(new PromptsMaster { _debugActionStatesText = text });
        return overlay;
    }
}
