/*
 * Watches over things that don't belong to one phase: the background music, lost gamepads, the
 * particles near death, and the charms and achievements a run earns along the way. The methods
 * keep their state in fields between calls, such as the last gamepad count and the timer that
 * spaces out CheckUnlocks. UnlockOnce guards each charm with its own flag, whereas Grant is called
 * again for as long as its condition holds.
 */
using static Quarnvale.PlatformAPI.AchievementFullGame;

namespace Quarnvale;

/// <remarks>What is watched in every phase: music, gamepads, and what the run earns by the way.</remarks>
public sealed partial class GameplayMaster
{
    /// <summary>
    /// At -1 the first real count can't look like a loss.
    /// </summary>
    public int oldJoystickCount = -1;

    /// <summary>Gamepads before the last one was lost; -1 when none is missed.</summary>
    public int joysticDisconnectionCount = -1;

    public bool unlockCheckPerformed_PossessedPhone;
    public bool unlockCheckPerformed_EvilDeal;
    public bool unlockCheckPerformed_Wallet;
    public float unlockChecksCooldownTimer;

    private static void StopDiscs()
    {
        foreach (var (_, track) in PowerupScript.DiscTracks)
            Music.Stop(track);
    }

    /// <summary>Also while the game is paused.</summary>
    private void KeepMusicPlaying()
    {
        // Ambience already playing means there is nothing to do, so discs are looked at only while
        // it is silent.
        if (gamePhase == GamePhase.endingWithoutDeath || Music.IsPlaying(SceneMaster.AMBIENCE) || GraftEndingScript.IsEnabled())
            return;
        foreach (var (disc, track) in PowerupScript.DiscTracks)
        {
            if (!Music.IsPlaying(track))
                continue;
            // A disc that has left the drawer is stopped, but the method returns either way.
            // Ambience therefore starts on a later call, when no disc is found playing.
            if (!PowerupScript.IsInDrawer_Quick(disc))
                Music.Stop(track);
            return;
        }
        Music.PlayOutOfSilence(SceneMaster.AMBIENCE);
    }

    private void CheckGamepads()
    {
        var count = player!.devicePlayer.GamepadCount;
        if (count != oldJoystickCount)
        {
            // Going from 2 gamepads to 1 stores 2. Losing the other one as well stores 1, so
            // getting back to 1 is then enough to drop the message.
            if (count < oldJoystickCount)
                joysticDisconnectionCount = oldJoystickCount;
            oldJoystickCount = count;
        }
        if (count == joysticDisconnectionCount)
            joysticDisconnectionCount = -1;
        // The loss stays noted until the player is in the preparation phase with no dialogue, menu
        // or phone open. If the gamepad returns before that, nothing is said.
        if (joysticDisconnectionCount <= 0 || gamePhase != GamePhase.preparation
            || DialogueScript.IsEnabled() || ScreenMenuScript.IsEnabled() || PhoneUiScript.IsEnabled())
            return;
        // Cleared first, so that one loss brings one message.
        joysticDisconnectionCount = -1;
        DialogueScript.SetDialogue(false, "DIALOGUE_CONTROLLER_DISCONNECTED");
    }

    private void ShowDeathInTheRoom()
    {
        var isNear = deathCountDownStarted || gamePhase == GamePhase.death;
        // Switched only when the state differs, so the particles aren't set again on each call.
        if (deathRoomParticles.Exists() && deathRoomParticles.ActiveSelf != isNear)
            deathRoomParticles.SetActive(isNear);
    }

    /// <summary>Once a second.</summary>
    private void CheckUnlocks()
    {
        unlockChecksCooldownTimer -= Tick.Time;
        if (unlockChecksCooldownTimer > 0)
            return;
        // Adding a second instead of setting one keeps the overrun: -0.02 becomes 0.98, and the
        // checks don't drift. After a frame of several seconds they run on successive calls until
        // the timer is positive again.
        unlockChecksCooldownTimer++;

        var chanceOf666 = GameplayData.SixSixSix_ChanceGet_AsPercentage(true);
        var tickets = GameplayData.ThriskTicketsGet();
        UnlockOnce(PowerupScript.Identifier.PossessedPhone, chanceOf666 >= 7, ref unlockCheckPerformed_PossessedPhone);
        UnlockOnce(PowerupScript.Identifier.EvilDeal, chanceOf666 >= 7, ref unlockCheckPerformed_EvilDeal);
        UnlockOnce(PowerupScript.Identifier.Wallet, tickets >= 30, ref unlockCheckPerformed_Wallet);

        // Both have to run before the grants below, which read the flags for all cards.
        Data.GameData.AllCardsUnlockedCompute();
        Data.GameData.AllCardsHolographicCompute();
        Grant(Cultist, chanceOf666 >= 10);
        Grant(Rentier, GameplayData.InterestRateGet() >= 30);
        Grant(Manifesting, HighestSymbolChance() >= 60);
        Grant(FullCollection, Data.GameData.inst!._allCardsUnlocked);
        Grant(TheLordOfThePit, Data.GameData.inst!._allCardsHolographic);
        Grant(Scrooge, tickets >= 100);
    }

    /// <summary>
    /// With no symbol in the list the answer is 0, which is below the 60 that the achievement
    /// needs.
    /// </summary>
    private static float HighestSymbolChance() => GameplayData._mostProbableSymbols is [var symbol, ..]
        ? GameplayData.Symbol_Chance_GetAsPercentage(symbol, considerPowerups: true, considerScratchAndWin: true)
        : 0;

    private static void UnlockOnce(PowerupScript.Identifier charm, bool isEarned, ref bool isDone)
    {
        if (!isEarned || isDone)
            return;
        // Marked through the reference, so the caller's field remembers it even if the condition
        // lapses and comes true again.
        isDone = true;
        PowerupScript.Unlock(charm);
    }
}
