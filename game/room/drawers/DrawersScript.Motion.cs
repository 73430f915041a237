/*
 * Moves the drawers once per frame while the game runs. Rattle keeps one clock for the four of
 * them, Slide reads it to jitter those that are shut and full, and LookInto sets off what a bone
 * in an open drawer causes: the unlocks and a single fright. ShowFlies then follows the charms as
 * they lie now. Opening and closing a drawer only flips drawerIsOpen; position and lamp catch up
 * here.
 */
using static Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

/// <remarks>What the drawers do by themselves: slide, rattle with what is in them, and draw flies to a bone.</remarks>
public sealed partial class DrawersScript
{
    private const float SlideSpeed = 10;
    private const float RattleSeconds = 0.5f;
    private const float RattleWidth = 0.2f;
    private const int CyclesPerRattleSound = 2;
    private const float RattleDistance = 8;
    private const float FliesHeight = 4;
    private const float MostScare = 20;

    private static readonly PowerupScript.Identifier[] Skeleton = [Skeleton_Head, Skeleton_Arm1, Skeleton_Arm2, Skeleton_Leg1, Skeleton_Leg2];

    protected override void Update()
    {
        if (!Tick.IsGameRunning)
            return;
        // Comes before Slide, which takes this frame's jitter from shakeTimer.
        Rattle();
        for (var drawer = 0; drawer < MAX_DRAWERS; drawer++)
        {
            Slide(drawer);
            if (drawerIsOpen[drawer])
                LookInto(drawer);
        }
        ShowKeys();
        ShowFlies();
    }

    private static bool IsFull(int drawer) => PowerupScript.GetDrawerPowerup(drawer).Exists();

    private static bool HoldsBone(int drawer) =>
        PowerupScript.GetDrawerPowerup(drawer) is { category: PowerupScript.Category.skeleton } bone && bone.Exists();

    /// <summary>Half a second of rattling, half a second of rest.</summary>
    private void Rattle()
    {
        // One timer serves both halves: it falls from 0.5 to 0 while things rattle, goes on to
        // -0.5 at rest, then starts over. It also runs when there is nothing to rattle.
        shakeTimer -= Tick.Time;
        if (shakeTimer >= -RattleSeconds)
            return;
        shakeTimer = RattleSeconds;
        // Written out for four drawers, so it has to change together with MAX_DRAWERS.
        if (!IsFull(0) && !IsFull(1) && !IsFull(2) && !IsFull(3))
            return;
        // Cycles count only while something lies in a drawer, so the sound comes with every second
        // one, about two seconds apart.
        if (++shakeSoundCounter < CyclesPerRattleSound)
            return;
        shakeSoundCounter = 0;
        Sound.Play3D("SoundDrawerWithItem", Transform.Position, RattleDistance);
    }

    private void Slide(int drawer)
    {
        var isOpen = drawerIsOpen[drawer];
        drawerLamps[drawer].SetActive(isOpen);
        var body = drawerTransforms[drawer];
        var z = body.LocalPosition.Z;
        // Covers a part of the remaining way, to 1 when open and to 0 when shut. The body's own z
        // is the only state.
        z += ((isOpen ? 1 : 0) - z) * Util.PartThisFrame(SlideSpeed);
        // The jitter fades with the timer, from 0.5 * 0.2 = 0.1 to each side down to none.
        var width = !isOpen && IsFull(drawer) ? Math.Max(shakeTimer, 0) * RattleWidth : 0;
        var position = width > 0 ? new Vector3(Chance.Range(-width, width), Chance.Range(-width, width), z) : new(0, 0, z);
        if (position != body.LocalPosition)
            body.LocalPosition = position;
    }

    private void LookInto(int drawer)
    {
        if (HasEasterEgg(drawer))
            hasSeenEasterEgg = true;
        if (!HoldsBone(drawer))
            return;
        if (!skeletonUnclockCalled_PerDrawer[drawer])
        {
            // Without this mark the pieces would be unlocked again on every frame that the drawer
            // stays open.
            skeletonUnclockCalled_PerDrawer[drawer] = true;
            using var oneSave = Data.HoldSaves();
            foreach (var piece in Skeleton)
                PowerupScript.Unlock(piece);
        }
        if (!skeletonHorrorSoundPlayed)
        {
            // Static, unlike the mark above: one fright for all drawers until the state is reset.
            skeletonHorrorSoundPlayed = true;
            StartRoutine(Scare(drawer));
        }
    }

    /// <summary>The view widens as long as the player keeps looking.</summary>
    private IEnumerator<Wait> Scare(int drawer)
    {
        const string violin = "SoundTensionViolinDown";
        Sound.Play(violin);
        CameraGame.FieldOfViewExtraDecaySpeedSet(FOV_EXTRA_TAG_SKELETON_HORROR, 10);
        var extra = 0f;
        while (Sound.IsPlayingOrPaused(violin))
        {
            if (drawerIsOpen[drawer])
            {
                // At 5 a second the limit of 20 is reached after four seconds. Shutting the drawer
                // keeps the value, and another look goes on from there.
                extra = Math.Min(extra + Tick.Time * 5, MostScare);
                CameraGame.FieldOfViewExtraSet(FOV_EXTRA_TAG_SKELETON_HORROR, extra);
            }
            else if (Sound.Find(violin) is { } sound)
            {
                sound.localVolume = Math.Max(0, sound.localVolume - Tick.Time * 0.5f);
            }
            yield return Wait.NextFrame;
        }
    }

    private void ShowFlies()
    {
        var isAnyoneFlying = false;
        for (var drawer = 0; drawer < MAX_DRAWERS; drawer++)
        {
            var flies = hasFlies[drawer] = HoldsBone(drawer);
            isAnyoneFlying |= flies;
            fliesDrawerHolders[drawer].SetActive(flies);
            fliesObjects[drawer].SetActive(flies);
            normalDrawerHolders[drawer].SetActive(!flies);
        }

        if (!isAnyoneFlying)
        {
            myFliesSound?.StopRequest();
            myFliesSound = null;
        }
        else if (myFliesSound is null || !Sound.IsPlaying("SoundDrawerFlies"))
        {
            // One gets used to them.
            myFliesSound = Sound.Play3D("SoundDrawerFlies", Transform.Position + new Vector3(0, FliesHeight, 0), Sound.DIST_SMALL, fliesVolume);
            // The first start is heard at 1, the next at 0.9, and from about the ninth on at 0.2.
            // It doesn't recover when the flies leave.
            fliesVolume = Math.Max(0.2f, fliesVolume - 0.1f);
        }
    }
}
