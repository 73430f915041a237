namespace Quarnvale.Engine;

/// <summary>A visible part of the interface. Its object has a <see cref="RectTransform"/> and stands under a <see cref="Canvas"/>.</summary>
public abstract class Graphic : Component
{
    public Color Color { get; set; } = Color.White;

    /// <summary>A pointer goes through it.</summary>
    public bool IgnoresPointer { get; set; }

    public Material? Material { get; set; }
}
