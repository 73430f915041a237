namespace Quarnvale;

/// <summary>How the game says no to what the player wants to do: a sound, and a short shake of the view.</summary>
public static class Refusal
{
    public static void Show()
    {
        Sound.Play("SoundMenuError");
        CameraGame.Shake(1);
    }

    /// <summary>By a device of the room.</summary>
    public static void ShowAt(Vector3 place)
    {
        Sound.Play3D("SoundMenuError", place, Sound.DIST_SMALL);
        CameraGame.Shake(1);
    }
}
