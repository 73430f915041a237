/*
 * Makes two separate trees for the room: a camera with its picture and sound effects, and a rig
 * whose controller holds a pose to film from. Camera and pose both take the player's start raised
 * to eye height, so change the two together.
 */
namespace Quarnvale;

/// <summary>The camera that films the room, and the rig with its poses.</summary>
public static class RoomCamera
{
    /// <summary>
    /// 0x7C00 has bits 10 to 14 set; inverted, the mask leaves out those five layers and keeps the
    /// other 27.
    /// </summary>
    private const uint AllButInterface = ~0x7C00u;

    public static GameObject Camera()
    {
        var camera = new GameObject("Game Camera") { Tag = "MainCamera", Layer = Layers.CAMERA_1 };
        camera.Add(new Camera { CullingMask = AllButInterface, Far = 60 });
        camera.Add(new PostProcessing());
        camera.Add(new RetroEffect());
        camera.Add(new SoundListener());
        camera.Add(new CameraGame { audioReverbFilter = camera.Add(new ReverbFilter()) });
        camera.Transform.Position = RoomPlan.PlayerStart with { Y = RoomPlan.EyeHeight };
        return camera;
    }

    public static GameObject Rig()
    {
        var rig = new GameObject("CameraController");
        rig.Add(new CameraController
        {
            freeCamTransform = Pose(rig, "Free", RoomPlan.PlayerStart with { Y = RoomPlan.EyeHeight }, default),
        });
        return rig;
    }

    private static Transform Pose(GameObject rig, string name, Vector3 position, Vector3 angles)
    {
        var pose = new GameObject(name);
        (pose.Transform.LocalPosition, pose.Transform.LocalEulerAngles) = (position, angles);
        rig.Transform.Hang(pose);
        return pose.Transform;
    }
}
