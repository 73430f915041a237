namespace Quarnvale.Engine;

/// <summary>
/// A part of the interface that can be pressed. It reads no devices: whoever does tells it what the pointer does and which way a
/// controller steps.
/// </summary>
public sealed class PushButton : Component
{
    private static int working;

    static PushButton() => StaticState.OnReset(() => (Selected, Hovered, working) = (null, null, 0));

    public event Action? Clicked;

    /// <summary>It became the button that a controller presses.</summary>
    public event Action? GotSelected;

    public event Action? PointerEntered;

    /// <summary>What a controller presses; at most one.</summary>
    public static PushButton? Selected { get; private set; }

    /// <summary>What the pointer is on.</summary>
    public static PushButton? Hovered { get; private set; }

    /// <summary>There is one to look for under the pointer.</summary>
    public static bool AreAny => working > 0;

    public bool IsInteractable { get; set; } = true;

    /// <summary>Where a controller's step leads.</summary>
    public PushButton? Up { get; set; }

    /// <inheritdoc cref="Up"/>
    public PushButton? Down { get; set; }

    /// <inheritdoc cref="Up"/>
    public PushButton? Left { get; set; }

    /// <inheritdoc cref="Up"/>
    public PushButton? Right { get; set; }

    /// <summary>The button that a part of the interface belongs to.</summary>
    public static PushButton? Of(Graphic? graphic) => graphic.Exists() ? graphic.GameObject.GetInParents<PushButton>() : null;

    public static void Select(PushButton? button)
    {
        if (Selected == button)
            return;
        Selected = button;
        button?.GotSelected?.Invoke();
    }

    public static void Hover(PushButton? button)
    {
        if (Hovered == button)
            return;
        Hovered = button;
        button?.PointerEntered?.Invoke();
    }

    public void Click()
    {
        if (IsInteractable && IsActiveAndEnabled)
            Clicked?.Invoke();
    }

    /// <param name="direction">Only its longer axis counts; y is up.</param>
    public void Step(Vector2 direction)
    {
        var next = Math.Abs(direction.X) > Math.Abs(direction.Y)
            ? direction.X > 0 ? Right : Left
            : direction.Y > 0 ? Up : Down;
        if (next is { IsActiveAndEnabled: true })
            Select(next);
    }

    protected override void OnEnable() => working++;

    protected override void OnDisable()
    {
        working--;
        if (Selected == this)
            Selected = null;
        if (Hovered == this)
            Hovered = null;
    }
}
