namespace Quarnvale.Engine;

/// <summary>A visible part of the interface. Its object has a <see cref="RectTransform"/> and stands under a <see cref="Canvas"/>.</summary>
public abstract class Graphic : Component
{
    private static long changes;

    private Color color = Color.White;
    private Material? material;

    public Color Color { get => color; set => Change(ref color, value); }

    /// <summary>A pointer goes through it.</summary>
    public bool IgnoresPointer { get; set; }

    public Material? Material { get => material; set => Change(ref material, value); }

    /// <summary>New with every change of what it shows, and never the same as another one's.</summary>
    internal long Version { get; private set; } = NextVersion();

    /// <summary>It looks different in every frame, without a change from outside.</summary>
    protected internal virtual bool IsMoving => false;

    /// <summary>Hands over what it shows, in the coordinates of its own object.</summary>
    protected internal abstract void Draw(QuadPainter painter);

    protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        MarkChanged();
    }

    protected void MarkChanged() => Version = NextVersion();

    internal static long NextVersion() => ++changes;
}
