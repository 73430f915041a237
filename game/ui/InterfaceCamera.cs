namespace Quarnvale;

/// <summary>The camera over the room's, with the canvas on which all screens of a scene stand. Every scene holds one.</summary>
public static class InterfaceCamera
{
    private const float CanvasDistance = 10;

    /// <param name="screens">Later ones cover earlier ones.</param>
    public static GameObject Build(params ReadOnlySpan<Func<GameObject>> screens)
    {
        var thing = new GameObject("Interface Camera") { Layer = Layers.CAMERA_UI_GLOBAL };
        var camera = thing.Add(new Camera { Depth = 10, ClearsColor = false, CullingMask = 1u << Layers.CAMERA_UI_GLOBAL, Far = 30 });
        thing.Add<CameraPostProcessController>();

        var interfaces = GameObject.NewRect("Interface");
        var canvas = interfaces.Add(new Canvas { Where = Canvas.Standing.AtCamera, Camera = camera, PlaneDistance = CanvasDistance });
        thing.Transform.Hang(interfaces);
        foreach (var build in screens)
            interfaces.Transform.Hang(build());
        foreach (var layer in interfaces.GetAllInChildren<Canvas>())
            layer.Camera = camera;
        thing.SetLayerOfTree(Layers.CAMERA_UI_GLOBAL);
        thing.Add(new CameraUiGlobal { myCanvas = canvas });
        return thing;
    }
}
