namespace Quarnvale;

/// <summary>Shakes texts, to see how they are drawn.</summary>
public sealed class TextRenderingSceneController : Component
{
    public Transform[] shakeThoseTransforms = [];
    public float[] shakeMultipliers = [];
    public float shakeScale = 1;
}
