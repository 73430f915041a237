/*
 * Runs the queue of animations one at a time. Update starts the first waiting capsule through
 * _AnimationPlay, sets speed and effects while it plays, and ends it through _AnimationEnd unless
 * the clip's last event has done so. animationPlaying and currentlyAnimatedCapsule are set and
 * cleared together and tell the other methods whether a show is on. An open drawer or the phone
 * holds up all of Update, a dialogue only the next start.
 */
using AnimationKind = Quarnvale.PowerupTriggerAnimController.AnimationCapsule.AnimationKind;

namespace Quarnvale;

/// <remarks>The clip calls back at its middle, where it leaves, and at its end.</remarks>
public sealed partial class PowerupTriggerAnimController
{
    /// <summary>The animator's clip while nothing is shown.</summary>
    public const string IdleClip = "Empty";

    public const string PlayTrigger = "play";

    private const string ExitSound = "SoundPowerupTriggerExit";

    /// <summary>The press that started something must not also skip it.</summary>
    private const float FirstSkippable = 0.15f;

    /// <summary>
    /// Indexed by the number of the AnimationKind, so the order must match the enum: powerDown is 4
    /// and takes the fifth entry. A new kind needs an entry at its own number.
    /// </summary>
    private static readonly (string Sound, bool VariesPitch)[] EntranceSounds =
    [
        ("SoundPowerupTriggerEntrance", true),
        ("SoundPowerupUnlock",          false),
        ("SoundPowerupThrowAway",       false),
        ("SoundPowerupRecharge",        true),
        ("SoundPowerupPowerDown",       true),
        ("SoundCardAnimationTrigger",   true),
    ];

    private Color backImageColor = Color.Clear;

    /// <summary>Starts the next one that waits.</summary>
    public void _AnimationPlay()
    {
        if (animationPlaying)
            return;
        animationPlaying = true;
        // Needs a waiting capsule, which Update checks. Once it is out of the queue, AddAnimation
        // no longer raises its times, so the number shown and the number of events agree.
        var capsule = currentlyAnimatedCapsule = inLineAnimations[0];
        inLineAnimations.RemoveAt(0);
        var trigger = Translation.Get("POWERUP_KEYWORD_TRIGGER");
        triggerText!.Text = capsule.times > 1 ? $"{trigger} X{capsule.times}" : trigger;
        unlockText!.Text = Translation.Get("POWERUP_ANIMATION_UNLOCK_NEW_LABLE");
        myAnimator!.SetTrigger(PlayTrigger);
        if (capsule.powerup.Exists())
            MeshSet(capsule);
        else if (IsCard(capsule))
            CardSet(capsule);
        if (!ShouldHide())
        {
            var (sound, variesPitch) = EntranceSounds[(int)capsule.animationKind];
            Sound.Play(sound, 1, variesPitch ? AnyPitch() : 1);
        }
        if (!capsule.powerup.Exists())
            return;
        // With times at 3, this is raised once and both calls in the loop run three times. Cards
        // have returned above and raise nothing.
        Raise(OnAnimationStart, capsule);
        for (var time = 0; time < capsule.times; time++)
        {
            Raise(OnAnimationStart_Unresettable, capsule);
            PowerupScript.ClassicPlayingCards_AceOfSpades_ProcessActivation(true, capsule.powerup.identifier);
        }
    }

    public void _AnimationMidwaySound()
    {
        // Leaves normalTrigger, unlock and powerDown, and of those only charms that have a sound
        // of their own.
        if (currentlyAnimatedCapsule is { animationKind: not (AnimationKind.discard or AnimationKind.recharge_RedButton or AnimationKind.card) } capsule
            && capsule.powerup.Exists() && capsule.powerup.triggerSpecificSound is { } sound && !ShouldHide())
            Sound.Play(sound.Name);
    }

    public void _AnimationExitSound()
    {
        if (!ShouldHide())
            Sound.Play(ExitSound, 1, AnyPitch());
    }

    public void _AnimationEnd()
    {
        // The clip's last event and Update can both ask for the end of one show. The second call
        // finds no capsule here, so the listeners aren't told twice.
        if (currentlyAnimatedCapsule is not { } capsule)
            return;
        myAnimator!.Play(IdleClip);
        if (capsule.powerup.Exists())
        {
            MeshRemove(capsule);
            Raise(OnAnimationEnd, capsule);
            for (var time = 0; time < capsule.times; time++)
                Raise(OnAnimationEnd_Unresettable, capsule);
        }
        else if (IsCard(capsule))
        {
            CardRemove(capsule.runModifierCard);
        }
        animSpeedMultOverride = -1;
        // From 1.25 in steps of 0.05, the limit of 2 is reached after about 15 animations.
        animSpeedMultMax = Math.Min(animSpeedMultMax + ANIM_SPEED_INCREMENT, ANIM_SPEED_MAX);
        // Given back only after the listeners have run; otherwise an animation added by one of
        // them could take over this capsule while it is still being read.
        animationsPool.Add(capsule);
        animationPlaying = false;
        currentlyAnimatedCapsule = null;
        GoldenToiletStickerScript.RefreshVisualsStatic();
    }

    protected override void Update()
    {
        if (IsHeld())
            return;
        // The game waits for the end, so there is one whatever becomes of the clip.
        if (animationPlaying && (!myAnimator!.IsActiveAndEnabled || myAnimator.CurrentClip == IdleClip || myAnimator.NormalizedTime >= 1))
            _AnimationEnd();

        if (animationPlaying)
        {
            Pace();
            ModelEffects(currentlyAnimatedCapsule!, myAnimator!.NormalizedTime);
        }
        else if (inLineAnimations.Count > 0 && !DialogueScript.IsEnabled())
        {
            // The end is handled further up, so the next show can start in the same Update. Its
            // own end is first looked for in the next one, as its clip may not have replaced
            // IdleClip yet.
            _AnimationPlay();
        }
        Darken(animationPlaying ? MAX_BACK_ALPHA : 0);
        UnlockBadge();

        var isNeeded = HasAnimations();
        // A listener added while the queue is empty is dropped here unless its animation is queued
        // before this runs.
        if (!isNeeded)
            OnAnimationStart = OnAnimationEnd = null;
        myCamera!.Enabled = isNeeded;
        myCamera.Target = RenderingMaster.TargetForCameras;
    }

    private static bool IsHeld() => DrawersScript.IsAnyDrawerOpened() || PhoneUiScript.IsEnabled();

    private void Pace()
    {
        if (myAnimator!.NormalizedTime > FirstSkippable && Controls.IsPressed(Controls.InputAction.menuSelect))
            animSpeedMultOverride = ANIM_SPEED_SKIP;
        // An override above 0, from a skip or AnimationSetSpeed, beats the speed of the kind; -1
        // stands for none. The player's setting multiplies either.
        var target = animSpeedMultOverride > 0 ? animSpeedMultOverride : currentlyAnimatedCapsule!.animationKind switch
        {
            AnimationKind.discard => ANIM_SPEED_DISCARD,
            AnimationKind.unlock => ANIM_SPEED_UNLOCK,
            _ => animSpeedMultMax,
        };
        target *= Data.SettingsData.TransitionSpeedMapped_Get(Data.settings.transitionSpeed, 1, 4, 1, 3);
        // Goes part of the way to the target each frame, so a skip speeds up smoothly. The hidden
        // speed below bypasses this and applies at once.
        animSpeedMult += (target - animSpeedMult) * Util.PartThisFrame(ANIM_LERP_SPEED);
        myAnimator.Speed = ShouldHide() ? ANIM_SPEED_HIDDEN : animSpeedMult;
        // The exit sound follows the speed of the clip, also when that changes while it sounds.
        if (Sound.Find(ExitSound)?.myAudioSource is { } exit && exit.Exists())
            exit.Pitch = myAnimator.Speed;
    }

    private void Darken(float alpha)
    {
        // Closes a part of the remaining gap each frame, so the darkness comes and goes softly
        // instead of jumping.
        backImageColor = backImageColor.WithAlpha(backImageColor.A + (alpha - backImageColor.A) * Util.PartThisFrame(10));
        myBackImage!.Color = backImageColor;
    }

    /// <summary>Turned to the camera, on a turning ground, in two colours that take turns.</summary>
    private void UnlockBadge()
    {
        var isShown = IsShowingUnlockAnimation();
        unlockRotator!.GameObject.SetActive(isShown);
        if (!isShown)
            return;
        unlockRotator.EulerAngles = Util.AxisToAngle3D(unlockRotator.Position - myCamera!.Transform.Position) + new Vector3(0, 90, 0);
        // The sign of the wave picks the colour, so each one stays for half a wave.
        unlockText!.Material = Util.AngleSin(Tick.PassedTime * 1440) > 0 ? tmpMat_Orange : tmpMat_Yellow;
        unlockBackSprite!.Transform.LocalEulerAngles += new Vector3(0, 0, Tick.Time * 180);
    }

    /// <summary>
    /// The capsule is passed as an argument, so the static lambda captures nothing and needs no new
    /// closure for each call.
    /// </summary>
    private static void Raise(PowerupEvent? listeners, AnimationCapsule capsule) =>
        Listeners.Call(listeners, nameof(PowerupTriggerAnimController), capsule, static (listener, capsule) => listener(capsule));

    private static float AnyPitch() => Chance.Range(0.9f, 1.1f);
}
