/*
 * Holds the settings of three effects; they start inactive, and bloom alone has a preset strength.
 */
namespace Quarnvale.Engine;

/// <summary>Effects over one camera's finished picture.</summary>
public sealed class PostProcessing : Component
{
    public PictureEffect ChromaticAberration { get; } = new();

    public PictureEffect Bloom { get; } = new() { Intensity = 0.3f };

    public PictureEffect MotionBlur { get; } = new();
}
