namespace Quarnvale.Engine;

/// <summary>Neighbouring corners that are drawn with one texture.</summary>
public struct QuadRun
{
    public Picture? Picture;
    public RenderTarget? Target;
    public Material? Material;
    public int First;
    public int Count;
}
