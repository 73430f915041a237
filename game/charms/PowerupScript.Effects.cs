using AnimationKind = Quarnvale.PowerupTriggerAnimController.AnimationCapsule.AnimationKind;

namespace Quarnvale;

/// <remarks>What many charms do in the same way.</remarks>
public sealed partial class PowerupScript
{
    /// <summary>
    /// A charm that works now and then tries its luck; after too many failures in a row it is sure to succeed. Every call draws and
    /// counts, so first ask whether the charm could do anything.
    /// </summary>
    /// <param name="failures">Saved with the run.</param>
    /// <param name="chance">Without anything that raises the <see cref="GameplayData.ActivationLuckGet">luck</see> of such tries.</param>
    private static bool Fires(Identifier charm, ref int failures, float chance, int mostFailures)
    {
        failures++;
        if (R.Rng_Powerup(charm)!.Value > GameplayData.ActivationLuckGet() * chance && failures <= mostFailures)
            return false;
        failures = 0;
        return true;
    }

    /// <summary>Luck for one spin: the one that begins, or the next.</summary>
    /// <param name="tag">A charm's new luck takes the place of what it gave before.</param>
    private static void GiveLuck(Identifier charm, string tag, float luck)
    {
        GameplayData.ExtraLuck_SetEntry(tag, luck, 1, applyPowerupLuck: true);
        PlayTriggeredAnimation(charm);
    }

    /// <summary>All that the reels show becomes the same.</summary>
    private static void ShowOneSymbolOnly(Identifier charm)
    {
        var kind = GameplayData.Symbol_GetRandom_BasedOnSymbolChance();
        SlotMachineScript.Symbol_ReplaceAllVisible(kind, SymbolScript.Modifier.none, pickRandomModifier: true);
        PlayTriggeredAnimation(charm);
    }

    /// <summary>In this round, and seen at once.</summary>
    private static void GiveSpins(int spins)
    {
        GameplayData.SpinsLeftAdd(spins);
        GeneralUiScript.CoinsTextForceUpdate();
    }

    /// <summary>Unhurried, for something happens elsewhere in the room meanwhile.</summary>
    /// <param name="onStart">Both hear of every animation until none waits any more.</param>
    private static void PlayTriggeredAnimation(
        Identifier charm, PowerupTriggerAnimController.PowerupEvent onStart, PowerupTriggerAnimController.PowerupEvent onEnd)
    {
        var animations = PowerupTriggerAnimController.instance!;
        animations.OnAnimationStart += onStart;
        animations.OnAnimationEnd += onEnd;
        PlayTriggeredAnimation(charm);
        PowerupTriggerAnimController.AnimationSetSpeed(1);
    }

    /// <summary>
    /// For a round that was saved at its beginning and goes on: what charms showed there came after the save, and others count it.
    /// Their effects are saved.
    /// </summary>
    public static void ShowRoundBeginning()
    {
        if (IsEquipped_Quick(Identifier.FruitBasket))
            PlayTriggeredAnimation(Identifier.FruitBasket);
        TenFingersHamsa_TriggerAnimationTry();
    }

    /// <summary>To what a charm changes, and back.</summary>
    /// <returns>Where it was.</returns>
    private static CameraController.PositionKind TurnCamera(CameraController.PositionKind to)
    {
        var from = CameraController.GetPositionKind();
        CameraController.SetPosition(to == CameraController.PositionKind.Undefined ? CameraController.PositionKind.Free : to, instant: false, 1);
        return from;
    }

    /// <summary>
    /// Fills the store with the first charms of a kind that the player may have and hasn't, and with any others where they run out.
    /// </summary>
    /// <param name="offer">One for each door of the store. Kept until the next time.</param>
    private static void RestockWith(List<PowerupScript> charms, PowerupScript?[] offer)
    {
        Array.Clear(offer);
        var count = 0;
        foreach (var charm in charms)
            if (count < offer.Length && charm.maxBuyTimes != MAX_BUY_TIMES_NEVER && IsUnlocked(charm.identifier)
                && !IsBanned(charm.identifier, charm.archetype) && charm is { equippedChached: false, inDrawerChached: false })
                offer[count++] = charm;
        StoreCapsuleScript.Restock(
            isFirstRestockOfDeadline: false, refreshPlacement: true, offer, isLoadingFromFile: false, saveAfterRestock: true);
    }

    /// <summary>For charms that only show that they were fired or equipped: what they are worth is asked elsewhere.</summary>
    private static void PlayTriggeredAnimation(PowerupScript powerup) => PlayTriggeredAnimation(powerup.identifier);

    /// <summary>How often the red button fired the charm since its timing last began.</summary>
    private static int TimesPressed(Identifier charm, bool considerEquippedState) =>
        Counts(charm, considerEquippedState) ? Math.Max(GameplayData.Powerup_ButtonBurnedOut_Get(charm), 0) : 0;

    /// <summary>Whether a charm's bonus is to be told: its description tells it also while the charm isn't equipped.</summary>
    private static bool Counts(Identifier charm, bool considerEquippedState) => !considerEquippedState || IsEquipped_Quick(charm);

    /// <summary>For charms that live on what others do.</summary>
    private static bool IsTriggerOfOther(Identifier charm, PowerupTriggerAnimController.AnimationCapsule capsule) =>
        capsule.animationKind == AnimationKind.normalTrigger && capsule.powerup.Exists() && capsule.powerup.identifier != charm;

    /// <summary>For handlers that wait until the player has seen the charm fire.</summary>
    private static bool IsTriggerOf(Identifier charm, PowerupTriggerAnimController.AnimationCapsule capsule) =>
        capsule.animationKind == AnimationKind.normalTrigger && capsule.powerup.Exists() && capsule.powerup.identifier == charm;
}
