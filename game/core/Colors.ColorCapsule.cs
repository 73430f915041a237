namespace Quarnvale;

public sealed partial class Colors
{
    /// <summary>A named colour with the forms in which texts use it.</summary>
    public sealed record ColorCapsule(Color color, string colorHTML, string colorRichTextString);
}
