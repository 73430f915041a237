/*
 * Answers a long look steeply down or up with a changed field of view and a sound. FreeLook calls
 * ScareWhoStares after it has limited the pitch; that picks StareDown, StareUp or neither and
 * clears the timers of what isn't being looked at. Both directions share one field of view tag,
 * widening the view for the pit and narrowing it for the ceiling.
 */
namespace Quarnvale;

/// <remarks>Whoever stares into the pit or at the ceiling for long feels watched.</remarks>
public sealed partial class CameraController
{
    public const string FOV_EXTRA_TAG_LOOK_UP_DOWN = "LUDS";
    public const float CAM_FOV_SPD = 5;

    private const float StaringPitch = 65;
    private const float LookDownFovMost = 30;
    private const float LookUpFovMost = 20;
    private const float ScareFovFadePerSecond = 15;

    /// <summary>The ceiling stares back only from under the lamp.</summary>
    private const float ScareAreaHalfWidth = 2;

    private static readonly string[] PitSounds = ["SoundScaryPit1", "SoundScaryPit2", "SoundScaryPit3"];
    private static readonly Vector3 PitSoundPlace = new(0, -2.5f, 0);
    private static readonly Vector3 CeilingSoundPlace = new(0, 15, 0);

    /// <summary>
    /// Not cleared with the timers, so looking away and back doesn't play the sound again.
    /// </summary>
    private bool lookdDown_ScarySoundPlayed;
    private bool lookdUp_ScarySoundPlayed;
    private float lookDown_Timer;
    private float lookUp_Timer;
    private float lookDownFov;
    private float lookUpFov;
    private bool nowIgnorePositionForLookingUp;

    private void ScareWhoStares()
    {
        var camera = CameraGame.firstInstance!.Transform;
        var isNear = Math.Abs(camera.GetX()) < ScareAreaHalfWidth && Math.Abs(camera.GetZ()) < ScareAreaHalfWidth;
        if (freeCameraRotation.X > StaringPitch)
        {
            StareDown();
        }
        else
        {
            (lookDown_Timer, lookDownFov) = (0, 0);
            // After a second of staring the flag takes the place of isNear, so walking out from
            // under the lamp doesn't end it.
            if (freeCameraRotation.X < -StaringPitch && (isNear || nowIgnorePositionForLookingUp))
                StareUp();
            else
                ForgetLookingUp();
        }
        // Without a stare no extra is set, and what is left of the last one fades at this pace.
        CameraGame.FieldOfViewExtraDecaySpeedSet(FOV_EXTRA_TAG_LOOK_UP_DOWN, ScareFovFadePerSecond);
    }

    private void StareDown()
    {
        lookDown_Timer += Tick.Time;
        if (lookDown_Timer > 0.5f)
        {
            // Grows by 5 a second after the first half second: the full 30 is there after about
            // 6.5 seconds.
            lookDownFov = Math.Min(lookDownFov + CAM_FOV_SPD * Tick.Time, LookDownFovMost);
            if (!lookdDown_ScarySoundPlayed)
                Sound.Play3D(Util.Choose(PitSounds), PitSoundPlace, Sound.DIST_HIGH);
            lookdDown_ScarySoundPlayed = true;
        }
        ForgetLookingUp();
        CameraGame.FieldOfViewExtraSet(FOV_EXTRA_TAG_LOOK_UP_DOWN, lookDownFov);
    }

    private void StareUp()
    {
        lookUp_Timer += Tick.Time;
        if (lookUp_Timer > 1)
        {
            nowIgnorePositionForLookingUp = true;
            lookUpFov = Math.Min(lookUpFov + CAM_FOV_SPD * Tick.Time, LookUpFovMost);
        }
        if (lookUp_Timer > 2 && !lookdUp_ScarySoundPlayed)
        {
            Sound.Play3D("SoundScaryCeiling", CeilingSoundPlace, Sound.DIST_HIGH);
            lookdUp_ScarySoundPlayed = true;
        }
        // lookDownFov is 0 here, since ScareWhoStares cleared it before the call, so this only
        // narrows.
        CameraGame.FieldOfViewExtraSet(FOV_EXTRA_TAG_LOOK_UP_DOWN, lookDownFov - lookUpFov);
    }

    private void ForgetLookingUp() => (lookUp_Timer, nowIgnorePositionForLookingUp, lookUpFov) = (0, false, 0);
}
