/*
 * Handles presses at the ATM, moving coins into the deposit and picking up earned interest.
 * FCall_DepositTry tests its cases in a fixed order, so a press becomes a deal offer, a refusal, a
 * one-time warning or a payment, and only the payment reaches Deposit. Deposit and the interest
 * pickup both end by rebuilding the prompt. Refusals are shown at the ATM's own sound position.
 */
namespace Quarnvale;

/// <remarks>The ATM: pay, and be paid.</remarks>
public sealed partial class GameplayMaster
{
    /// <summary>
    /// The deposit has to exceed this: a total of exactly 1,000,000 grants nothing, 1,000,001 does.
    /// </summary>
    private static readonly BigInteger DepositForNotAnAddiction = 1_000_000;
    private static readonly BigInteger DepositForDedication = 1_000_000_000;

    /// <summary>
    /// Set with the first warning, so that the next press is judged by coins alone. It is static
    /// and doesn't go away with the scene's instance.
    /// </summary>
    public static bool _failsafeTriggered_OverDeposit;

    public static void FCall_DepositTry()
    {
        // A press during the delay is dropped without a refusal.
        if (ATMScript.IsDepositButtonDelayed())
            return;
        var coins = GameplayData.CoinsGet();
        var amount = GameplayData.NextDepositAmmountGet(forceDefault: false);
        if (DeckBoxScript.ItsMemoryCardTime() && GameplayData.RunModifier_DealIsAvailable_Get())
        {
            MemoryPackDealUI.DealPropose();
            // With the offer cleared, the next press gets past this branch and can pay.
            GameplayData.RunModifier_DealIsAvailable_Set(false);
        }
        else if (IsAtmClosed())
        {
            RefuseAtAtm();
        }
        else if (GameplayData.RoundsLeftToDeadline() > 0 && coins - amount < GameplayData.SpinCostMax_Get() && coins < GameplayData.DebtMissingGet()
            && DrawersScript.GetDrawersUnlockedNum() == 0 && !_failsafeTriggered_OverDeposit)
        {
            // With 10 coins, an amount of 8, a dearest spin of 3 and 50 still owed, 2 coins would
            // be left, too few for that spin, and the debt would stay open. The player is warned
            // and nothing is paid. Having fewer coins than the amount also ends here the first
            // time, since the difference is negative.
            _failsafeTriggered_OverDeposit = true;
            DialogueScript.SetDialogue(false, "DIALOGUE_FAILSAFE_OVER_DEPOSITING");
        }
        else if (coins >= amount)
        {
            Deposit(amount);
        }
        else
        {
            RefuseAtAtm();
        }
    }

    public static void FCall_InterestsGetTry()
    {
        // Zero is refused like a negative amount, so no pickup sound plays for nothing.
        if (GameplayData.InterestEarnedGet() <= 0)
        {
            RefuseAtAtm();
            return;
        }
        GameplayData.InterestPickUp();
        Sound.Play3D("SoundInterestRetrieved", ATMScript.instance!.Sound3dOffset, Sound.DIST_SMALL);
        RefreshPrompt(PromptGuideScript.GuideType.atm_GetRevenue);
    }

    /// <summary>A deal over memory cards may pay at any time.</summary>
    private static bool IsAtmClosed() =>
        ATMScript.DebtClearCutsceneIsPlaying()
        || (!MemoryPackDealUI.IsDealRunnning()
            && (PromptGuideScript.PreventDepositDuringFlashing() || RunModifierScript.MFunc_LivingOnTheEdge_DontAllowDeposit()));

    private static void Deposit(BigInteger amount)
    {
        var atm = ATMScript.instance!;
        GameplayData.CoinsAdd(-amount, addToStats: false);
        GameplayData.DepositAdd(amount);
        GeneralUiScript.CoinsTextInstantUpdate();
        Sound.Play3D("SoundCoinDeposit", atm.Sound3dOffset, Sound.DIST_SMALL);
        atm.InsertCoinAnimation();
        RefreshPrompt(PromptGuideScript.GuideType.atm_insertCoin);
        _failsafeTriggered_NeverDeposited = true;
        // The total is read after DepositAdd, so this payment counts towards both achievements.
        Grant(PlatformAPI.AchievementFullGame.ItsNotAnAddiction, GameplayData.DepositGet() > DepositForNotAnAddiction);
        Grant(PlatformAPI.AchievementFullGame.ItsDedication, GameplayData.DepositGet() > DepositForDedication);
    }

    private static void RefuseAtAtm() => Refusal.ShowAt(ATMScript.instance!.Sound3dOffset);

    /// <summary>Its numbers have changed, but the line only follows what the player points at.</summary>
    private static void RefreshPrompt(PromptGuideScript.GuideType type)
    {
        PromptGuideScript.ResetGuide();
        PromptGuideScript.SetGuideType(type);
    }
}
