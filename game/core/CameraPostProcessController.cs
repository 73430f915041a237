namespace Quarnvale;

/// <summary>Marks a camera whose picture may go through the tube screen: the one on top does.</summary>
public sealed class CameraPostProcessController : Component
{
    public static readonly List<CameraPostProcessController> list = [];

    static CameraPostProcessController() => StaticState.OnReset(list.Clear);

    public static CameraPostProcessController? GetTopmostCamera() => null;
}
