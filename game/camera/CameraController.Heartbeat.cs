/*
 * Plays n double beats as a routine, each with two sounds and a shake, and each fainter than the
 * one before. heartbeatRoutine holds the running one, so that HeartbeatPlay can stop it before it
 * starts the next.
 */
namespace Quarnvale;

/// <remarks>A heartbeat that shakes the view and dies away.</remarks>
public sealed partial class CameraController
{
    private Routine? heartbeatRoutine;

    /// <summary>Starts over when one is already beating.</summary>
    public static void HeartbeatPlay(int n, float speed)
    {
        HeartbeatStop();
        if (instance.Exists())
            instance.heartbeatRoutine = instance.StartRoutine(Heartbeat(n, speed));
    }

    public static void HeartbeatPlay_Default() => HeartbeatPlay(7, 2);

    public static void HeartbeatPlay_Slow() => HeartbeatPlay(5, 1);

    public static void HeartbeatStop()
    {
        if (instance.Exists())
            instance.heartbeatRoutine?.Stop();
    }

    private static IEnumerator<Wait> Heartbeat(int n, float speed)
    {
        var volume = 1f;
        // Taken before n counts down: 4 beats have the volumes 1, 0.75, 0.5 and 0.25.
        for (var step = 1f / n; n > 0; n--)
        {
            Sound.Play("SoundHeartBeat1", volume);
            CameraGame.Shake(4 * volume * volume / 2.5f);
            yield return Wait.Seconds(0.175f);
            Sound.Play("SoundHeartBeat2", volume);
            volume -= step;
            // Speed shortens only this pause, not the gap inside a beat.
            yield return Wait.Seconds(0.75f / speed);
        }
    }
}
