/*
 * Drives the death fall. While the pose is Falling, LookFromPose calls Fall each frame, which
 * speeds up deathFallSpeed, lowers the target that Approach then steers the camera to, and draws
 * the fog nearer. Whoever waits for the end asks DeathFallDone, which reads the same height.
 */
namespace Quarnvale;

/// <remarks>The fall through the trapdoor: ever faster, while the fog closes in.</remarks>
public sealed partial class CameraController
{
    /// <summary>Where the view waits while the statistics are read.</summary>
    private const float HeightBehindStatistics = -256;

    private const float PitchTowardsApocalypse = -170;
    private const float ShakeAtFullSpeed = 4;

    private const float deathCameraGravity = 24;
    private const float deathMaxFallSpeed = -32;
    private const float deathFallMaxHeight = -34;

    private float deathCameraY = 6;
    private float deathFallSpeed;
    private float fogStartDist = -1;
    private float fogEndDist = -1;

    public static bool DeathFallDone() => instance!.deathCameraY <= deathFallMaxHeight;

    private void Fall()
    {
        // Scales acceleration and top speed alike, so at a steady pace full speed comes after 32 /
        // 24 = 1.33 seconds, be it 1 or 4.
        var pace = GameplayMaster.restartQuickDeath ? 4 : Data.SettingsData.inst.transitionSpeed;
        var limit = deathMaxFallSpeed * pace;
        // Both speeds are zero or negative, so their quotient runs from 0 to 1.
        CameraGame.Shake(deathFallSpeed / limit * ShakeAtFullSpeed);
        deathFallSpeed = Math.Max(deathFallSpeed - pace * deathCameraGravity * Tick.Time, limit);
        var areStatisticsShown = StatsScript.IsEnabled();
        // The height behind the statistics lies below deathFallMaxHeight, so DeathFallDone is true
        // as soon as they show.
        deathCameraY = areStatisticsShown ? HeightBehindStatistics : deathCameraY + deathFallSpeed * Tick.Time;
        targetTransform!.SetY(deathCameraY);

        if (areStatisticsShown || GraftEndingScript.IsEnabled())
        {
            ResetFog();
        }
        else
        {
            var way = Math.Abs(deathFallSpeed) * Tick.Time;
            (Fog.Start, Fog.End) = (fogStartDist -= way, fogEndDist -= way);
        }
        if (Data.GameData.GraftApocalypseHasStuff())
            offsetEulers.X = PitchTowardsApocalypse;
    }

    private void ResetFog() =>
        (Fog.Start, Fog.End) = (fogStartDist, fogEndDist) = (fogStartDist_Default, fogEndDist_Default);
}
