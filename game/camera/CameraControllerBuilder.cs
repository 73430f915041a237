namespace Quarnvale;

/// <summary>The camera that films the room, and the rig with its poses.</summary>
public static class CameraControllerBuilder
{
    /// <param name="background">What shows where nothing stands; in the room, the colour of its fog.</param>
    public static GameObject Camera(Color background)
    {
        var camera = new GameObject("Game Camera") { Tag = "MainCamera", Layer = Layers.CAMERA_1 };
        camera.Add(new Camera { CullingMask = ~Layers.AllInterface, Far = 60, Background = background });
        camera.Add(new PostProcessing());
        camera.Add(new RetroEffect());
        camera.Add(new SoundListener());
        camera.Add(new CameraGame { audioReverbFilter = camera.Add(new ReverbFilter { Level = SoundZonesBuilder.EchoOfRoom }) });
        camera.Transform.Position = RoomPlan.PlayerStart with { Y = RoomPlan.EyeHeight };
        return camera;
    }

    public static GameObject Rig()
    {
        var rig = new GameObject("CameraController");
        RoomPoses.Set(rig.Add<CameraController>());
        return rig;
    }
}
