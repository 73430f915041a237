namespace Quarnvale.Engine;

/// <summary>
/// What lies below its object shows only inside its rectangle: a window onto a strip that moves behind it. It cuts what is
/// upright; turned parts vanish when their middle leaves. Meshes aren't cut.
/// </summary>
public sealed class ClipRect : Component;
