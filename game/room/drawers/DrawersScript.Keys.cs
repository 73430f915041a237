/*
 * Shows the keys of unlocked drawers and plays the scene of a newly won one. ShowKeys notices an
 * unlocked drawer whose key is still hidden and starts TurnKey, which flies the key in, turns it
 * and asks the question; the reply starts Answer, and TurnKey waits for that to end. A filled slot
 * in keyAnimationRoutine means that a scene is running. The block on the camera passes from
 * TurnKey to Answer, and whichever holds it last lifts it.
 */
using static Quarnvale.GameplayMaster;

namespace Quarnvale;

/// <remarks>A won key flies into the lock, turns, and somebody asks whether the run shall go on.</remarks>
public sealed partial class DrawersScript
{
    private const float KeyOutAngle = -90;
    private const float KeyPause = 0.25f;
    private const float AnswerPause = 0.5f;
    private const float MenuDelay = 0.6f;
    private const float InputDelay = 0.5f;
    private const float SecondsPerLine = 5;

    /// <summary>Nothing in the room can be used meanwhile.</summary>
    public static bool IsKeyAnimationPlaying()
    {
        if (!instance.Exists())
            return false;
        foreach (var routine in instance.keyAnimationRoutine)
            if (routine is not null)
                return true;
        return false;
    }

    /// <summary>
    /// A start while this key's scene is still running is ignored.
    /// </summary>
    public void KeyAnimationStart(int keyIndex)
    {
        if (keyAnimationRoutine[keyIndex] is null)
            keyAnimationRoutine[keyIndex] = StartRoutine(TurnKey(keyIndex));
    }

    /// <summary>
    /// Yes means going on. The routine is stored because TurnKey looks for it once the question has
    /// closed.
    /// </summary>
    public void KeyAnimationAnswer_EndYes() => keyAnimationAnswerRoutine = StartRoutine(Answer(endsRun: false));

    public void KeyAnimationAnswer_EndNo() => keyAnimationAnswerRoutine = StartRoutine(Answer(endsRun: true));

    /// <summary>The run ends already: nothing is asked, and the camera stays free for the fall.</summary>
    private static bool _PlayTruncatedKeyAnimation() =>
        DeathCountdownHasStarted() || GetGamePhase() is GamePhase.death or GamePhase.endingWithoutDeath;

    private static void PlayAt(Transform key, string sound) => Sound.Play3D(sound, key.Position, Sound.DIST_SMALL);

    /// <summary>
    /// Sets the keys without a scene. Their active state then matches the unlocked drawers, so
    /// ShowKeys finds nothing new.
    /// </summary>
    private void PlaceKeys()
    {
        for (var drawer = 0; drawer < keyTransforms.Length; drawer++)
        {
            var isIn = drawerIsUnlocked[drawer];
            var key = keyTransforms[drawer];
            key.SetLocalXAngle(isIn ? 0 : KeyOutAngle);
            key.SetLocalZ(isIn ? KEY_INSERTED_Z_POS : KEY_OUT_Z_POS);
            key.GameObject.SetActive(isIn);
        }
    }

    private void ShowKeys()
    {
        // They would hang in the air before a drawer that is seen from above.
        var isAnyOpen = IsAnyDrawerOpened();
        for (var drawer = 0; drawer < MAX_DRAWERS; drawer++)
        {
            // Only the renderer is switched: the active state must stay, as it records which keys
            // have been shown already.
            keyMeshRenderers[drawer].Enabled = !isAnyOpen;
            var key = keyTransforms[drawer].GameObject;
            if (key.ActiveSelf == drawerIsUnlocked[drawer])
                continue;
            key.SetActive(drawerIsUnlocked[drawer]);
            // Locking a drawer just hides its key; only a key that appears gets the scene.
            if (key.ActiveSelf)
                KeyAnimationStart(drawer);
        }
    }

    private IEnumerator<Wait> TurnKey(int drawer)
    {
        // Remembers whether this routine still has to lift the camera block, even if the run ends
        // meanwhile.
        var holdsCamera = !_PlayTruncatedKeyAnimation();
        if (holdsCamera)
            CameraController.DisableReason_Add(DISABLE_CAMERA_REASON_DRAWER_UNLOCK);

        var key = keyTransforms[drawer];
        key.SetLocalZ(KEY_OUT_Z_POS);
        key.SetLocalXAngle(KeyOutAngle);
        // Each frame covers a share of the way that is left, so the key slows down and would
        // hardly arrive: the loop stops within 0.1 and the next step sets the exact place.
        while (key.GetLocalZ() > KEY_INSERTED_Z_POS + 0.1f)
        {
            key.AddLocalZ((KEY_INSERTED_Z_POS - key.GetLocalZ()) * Util.PartThisFrame(KEY_ANIM_LERP_SPEED));
            yield return Wait.NextFrame;
        }
        key.SetLocalZ(KEY_INSERTED_Z_POS);
        PlayAt(key, "SoundDrawerKeyEnter");
        yield return Wait.Seconds(KeyPause);

        PlayAt(key, "SoundDrawerKeyTurn");
        // Rises from -90 towards 0 and stops within 1 degree. This needs a signed angle: 270
        // instead of -90 would end the loop at once.
        while (key.GetLocalXAngle() < -1)
        {
            key.AddLocalXAngle(-key.GetLocalXAngle() * Util.PartThisFrame(KEY_ANIM_LERP_SPEED));
            yield return Wait.NextFrame;
        }
        key.SetLocalXAngle(0);

        // Checked again, since the run may have ended while the key was moving.
        if (!_PlayTruncatedKeyAnimation())
        {
            yield return Wait.Seconds(KeyPause);
            // Clears an earlier reply, so that the check after the question sees just the one to
            // this question.
            keyAnimationAnswerRoutine = null;
            DialogueScript.SetQuestionDialogue(false, KeyAnimationAnswer_EndYes, KeyAnimationAnswer_EndNo, "DIALOGUE_DRAWER_UNLOCK_END_QUESTION");
            DialogueScript.SetDialogueInputDelay(InputDelay);
            DialogueScript.SetNoIsFinal();
            yield return Wait.Until(static () => !DialogueScript.IsEnabled());
            // With a reply, Answer lifts the camera block; if the dialogue closed without one, it
            // is lifted below.
            if (keyAnimationAnswerRoutine is { } answer)
            {
                yield return Wait.For(answer);
                holdsCamera = false;
            }
        }
        if (holdsCamera)
            CameraController.DisableReason_Remove(DISABLE_CAMERA_REASON_DRAWER_UNLOCK);
        // Until this slot is free, IsKeyAnimationPlaying stays true.
        keyAnimationRoutine[drawer] = null;
    }

    /// <summary>The texts are named after the question whether the run shall end; the one that is asked is whether it goes on.</summary>
    private IEnumerator<Wait> Answer(bool endsRun)
    {
        DialogueScript.Close();
        PromptGuideScript.ForceClose(resetType: true);
        DiegeticMenuController.ActiveMenu?.SetDelay(MenuDelay);
        yield return Wait.Seconds(AnswerPause);

        if (endsRun)
        {
            Sound.Play("SoundTensionViolinLong");
            DialogueScript.SetDialogue(false, "DIALOGUE_DRAWER_UNLOCK_END_ANSWER_TO_YES");
            DialogueScript.SetAutoProgress(SecondsPerLine);
        }
        else
        {
            DialogueScript.SetDialogue(false, "DIALOGUE_DRAWER_UNLOCK_END_ANSWER_TO_NO");
        }
        yield return Wait.Until(static () => !DialogueScript.IsEnabled());
        // Waits for the text to close first, and lifts the camera block only after the death has
        // been started.
        if (endsRun)
            DieTry(DeathStep.lookAtTrapdoor, callLastChanceCallback: false);
        CameraController.DisableReason_Remove(DISABLE_CAMERA_REASON_DRAWER_UNLOCK);
    }
}
