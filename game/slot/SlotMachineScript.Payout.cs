/*
 * Closes a spin in two coroutines that share coinsReward. EvaluationEnd completes the reward with
 * spinExtraCoins and updates statistics and streaks; Payout then credits the coins, shows them
 * and, after the last spin of a round, runs CoinsFall. EvaluationEnd has to come first, or the
 * extra coins would miss the payout. After raising an event both wait in HandlersDone before they
 * go on.
 */
namespace Quarnvale;

/// <remarks>The end of a spin: what it counts, and the coins it pays.</remarks>
public sealed partial class SlotMachineScript
{
    public CoinVisualizerScript[] coinsVisualizers = [];

    private IEnumerator<Wait> EvaluationEnd()
    {
        if (_hasShown666)
        {
            GameplayData.Stats_SixSixSix_SeenTimes++;
            Data.GameData.inst!.persistentStat_666SeenTimes++;
        }
        Raise(OnScoreEvaluationEnd, nameof(OnScoreEvaluationEnd));
        ChargesRestore();
        CharmsUnlock();
        TopTextSet_666Or999_ChancesShow();
        // Added after the event, so extra coins that a handler has put there by the time Raise
        // returns are still paid.
        coinsReward += spinExtraCoins;
        AchievementsUnlock();
        yield return HandlersDone();

        // Read after the handlers are done. A reward of zero or less counts as a spin without
        // reward.
        if (coinsReward > 0)
            GameplayData.SpinsWithoutReward_Reset();
        else
            GameplayData.SpinsWithoutReward_Increase();
        // This streak grows when the spin lacks such a pattern: from 3 it goes to 4, and one hit
        // sets it to 0. The next streak works the other way round and grows with hits.
        GameplayData.ConsecutiveSpinsWithout5PlusPatterns_Set(
            scored.PatternsWith5PlusSymbols > 0 ? 0 : GameplayData.ConsecutiveSpinsWithout5PlusPatterns_Get() + 1);
        GameplayData.ConsecutiveSpinsWithDiamondTreasureOrSeven_Set(
            scored.PatternsWithTreasures > 0 ? GameplayData.ConsecutiveSpinsWithDiamondTreasureOrSeven_Get() + 1 : 0);
        if (hasJackpot)
        {
            PowerupScript.AllIn_TryTriggeringAnimation();
            // Counts spins, so several jackpots in one spin add 1.
            GameplayData.SpinsWithAtLeast1Jackpot_Set(GameplayData.SpinsWithAtLeast1Jackpot_Get() + 1);
        }
        Raise(OnScoreEvaluationEnd_Late, nameof(OnScoreEvaluationEnd_Late));
        yield return HandlersDone();
    }

    private IEnumerator<Wait> Payout()
    {
        _spinningBeforeCoinsReward = false;
        // Takes the coins of the patterns, not coinsReward, so spinExtraCoins stays out of this
        // total.
        if (has999)
            GameplayData.NineNineNne_TotalRewardEarned_Set(GameplayData.NineNineNne_TotalRewardEarned_Get() + _patternComputationResult_Coins);
        // The reward is booked even when it is not positive, but then it stays out of the
        // statistics.
        GameplayData.CoinsAdd(coinsReward, addToStats: coinsReward > 0);
        GameplayData.RoundEarnedCoinsAdd(coinsReward);
        if (Has666() || Has999())
        {
            GameplayData.Instance!._phone_bookSpecialCall = true;
            GameplayData.LastRoundHad666Or999 = true;
        }
        FeastSet(coinsReward);
        if (coinsReward > 0)
        {
            CoinsRain();
            SetTopScreenText($"+{coinsReward.ToStringSmart()} €", true);
            if (GetPatternsCount() > 1)
                SpinWinSetText(coinsReward);
        }
        else if (coinsReward == 0 && GetPatternsCount() == 0)
        {
            PlayHere("SoundSlotMachineNoWin");
        }
        // Looks at the whole round, so the coins fall even if the last spin itself won nothing.
        // OnSpinEnd waits until they have.
        if (GameplayData.RoundEarnedCoinsGet() > 0 && GameplayData.SpinsLeftGet() <= 0)
            yield return Wait.For(CoinsFall());
        Raise(OnSpinEnd, nameof(OnSpinEnd));
        yield return HandlersDone();
    }

    /// <summary>After the round's last spin everything it has earned drops into the plate.</summary>
    private IEnumerator<Wait> CoinsFall()
    {
        while (IsSpinWinTextPlaying())
        {
            // Stopping the text clears its routine, which ends this loop without another frame.
            if (Controls.ActionButton_PressedGet(player, Controls.InputAction.menuSelect)
                || Controls.ActionButton_PressedGet(player, Controls.InputAction.interact))
                SpinWinText_StopIfAny();
            else
                yield return Wait.NextFrame;
        }

        var coins = GameplayData.RoundEarnedCoinsGet().CastToInt();
        CameraController.SetPosition(CameraController.PositionKind.SlotCoinPlate_Fixed, false, 1);
        if (coins >= 5)
            Sound.Play3D("SoundCoinsMultipleFall", Audio3dPositionLow, Sound.DIST_SMALL, 1, Chance.Range(0.9f, 1.1f));
        // From five coins on, the single sound above replaces the sound passed here: 4 coins pass
        // SoundCoinFall, 5 pass null.
        CoinVisualizerScript.ArrayCheckShow(coinsVisualizers, coins - 1, 0.05f, 0.01f, coins < 5 ? "SoundCoinFall" : null);
        yield return Wait.Seconds(0.5);
        Sound.Play3D("SoundInterestRetrieved", Audio3dPositionLow, Sound.DIST_SMALL);
        CoinVisualizerScript.HideAll(coinsVisualizers);
        yield return Wait.Seconds(0.25);
        CameraController.SetPosition(CameraController.PositionKind.Slot_Fixed, false, 1);
    }
}
