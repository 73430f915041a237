namespace Quarnvale;

/// <summary>The deck box: pick the card of the next run, or look at the collection.</summary>
public sealed partial class DeckBoxUI : Singleton<DeckBoxUI>
{
    public static void Open(UiKind uiKind) { }
    public static void Close() { }
    public static bool IsEnabled() => false;
    public static bool IsPickingCard() => false;
    public static void ForceClose_Death() { }
    public static bool IsForceClosing() => false;

    /// <summary>Moves the rest position of a trembling picture.</summary>
    public void SetShakeImageStartPosition(Image image, Vector2 startPosition) { }
}
