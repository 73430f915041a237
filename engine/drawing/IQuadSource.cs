namespace Quarnvale.Engine;

/// <summary>
/// Something that is drawn as flat quads: a canvas, a text or sprite standing in the room, particles. A component says with
/// <see cref="Drawing.Add(IQuadSource)"/> in OnEnable that it is there, and with <see cref="Drawing.Remove(IQuadSource)"/> in
/// OnDisable that it is gone.
/// </summary>
public interface IQuadSource
{
    /// <summary>Cameras whose mask lacks this layer never ask.</summary>
    int Layer { get; }

    /// <summary>
    /// Hands its quads over with <see cref="QuadList.Add"/>, or does nothing. Asked once for each camera that draws the layer,
    /// and once with no camera for what lies on the window itself, over everything; there a unit is a pixel, from the lower
    /// left corner. Keep the batch and refill it only when something changed: then nothing is uploaded anew.
    /// </summary>
    void AddQuads(QuadList list, Camera? camera);
}
