/*
 * Keeps a shared list of interface cameras, numbers each camera by its place in that list, and
 * empties the shared state on a static reset.
 */
namespace Quarnvale;

/// <summary>A player's own interface camera.</summary>
public sealed class CameraUi : Component
{
    public static readonly List<CameraUi> list = [];
    public static CameraUi? firstInstance;

    public Camera? myCamera;

    static CameraUi() => StaticState.OnReset(() =>
    {
        list.Clear();
        firstInstance = null;
    });

    /// <summary>
    /// Gives -1 for a camera that is not in the list, so check before using the result as an index.
    /// </summary>
    public int CameraIndex() => list.IndexOf(this);

    public void UpdateRenderingTexture()
    {
    }

    public void CullingMaskUpdate()
    {
    }

    public void _SplitScreenUpdate()
    {
    }
}
