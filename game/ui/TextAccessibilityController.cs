namespace Quarnvale;

/// <summary>Stills the dancing letters of the text on the same object when the player prefers plain ones.</summary>
public sealed class TextAccessibilityController : Component
{
    public void Refresh() { }
}
