using static Quarnvale.Strings;

namespace Quarnvale;

/// <remarks>The screen: what is owed, what is paid, and what that brings.</remarks>
public sealed partial class ATMScript
{
    private const float FlashSeconds = 0.75f;
    private const float FlashDegreesPerSecond = 1440;
    private const float RateForWolf = 30;

    private static readonly Color C_DEATH = new(1, 0, 0);
    private static readonly Color C_FLASH = Palette.Yellow;

    public void OnLanguageChange() => UpdateStrings(true);

    /// <summary>Writes what has changed, or everything.</summary>
    public void UpdateStrings(bool forceUpdate)
    {
        BigInteger rounds = GameplayData.RoundsLeftToDeadline();
        if (forceUpdate || rounds != roundsLeftOld)
        {
            roundsLeftOld = rounds;
            var text = Translated(SantizationKind.ui, rounds == 1 ? "ATM_ROUND_LEFT" : "ATM_ROUNDS_LEFT");
            textRoundsLeft!.Text = $"{TEXT_SPRITE_SKULL_ORANGE_32} {text} {TEXT_SPRITE_SKULL_ORANGE_32}";
        }
        if (forceUpdate)
            textLabelsReachDepositInterest!.Text =
                $"{Translation.Get("ATM_DEBT")}\n\n{Translation.Get("ATM_DEPOSIT_LABEL")}\n\n{Translation.Get("ATM_INTEREST_LABEL")}";

        var debt = GameplayData.DebtGet();
        if (forceUpdate || debt != debtOld)
        {
            debtOld = debt;
            textReachCoins!.Text = $"{debt.ToStringSmart()} {TEXT_SPRITE_COIN_SYMBOL_ORANGE_32}";
        }
        var deposit = GameplayData.DepositGet();
        var hasInterestChanged = forceUpdate || deposit != depositedOld;
        if (hasInterestChanged)
        {
            depositedOld = deposit;
            textDeposited!.Text = $"{deposit.ToStringSmart()} {TEXT_SPRITE_COIN_SYMBOL_ORANGE_32}";
            DebtTextFlash();
        }
        // Large interest takes memory whenever it is worked out, and follows from these two.
        var rate = GameplayData.InterestRateGet();
        if (hasInterestChanged || rate != interestOld)
        {
            (interestOld, hypoteticalInterestOld) = (rate, GameplayData.InterestEarnedHypotetically());
            textInterest!.Text = $"{rate:0.0}% ({hypoteticalInterestOld.ToStringSmart()}{TEXT_SPRITE_COIN_SYMBOL_ORANGE_32})";
            StandBelowRate(textInterest);
            if (rate >= RateForWolf)
                PowerupScript.Unlock(PowerupScript.Identifier.Wolf);
        }
    }

    /// <summary>Leaves three quarters of the line: enough for the coins, too little for the rate as well, which stays beside its label.</summary>
    private static void StandBelowRate(Label interest)
    {
        interest.Margin = default;
        interest.Margin = new(Math.Max(0, interest.GameObject.Rect.Size.X - 0.75f * interest.PreferredWidth), 0, 0, 0);
    }

    /// <summary>Rounds and debt turn red while death comes near.</summary>
    public void UpdateTextColor()
    {
        var color = GameplayMaster.DeathCountdownHasStarted() ? C_DEATH : C_ORANGE;
        Paint(textDeposited!, DepositFlashColor() ?? color);
        if (textRoundsLeft!.Color == color)
            return;
        textRoundsLeft.Color = textReachCoins!.Color = color;
        textLabelsReachDepositInterest!.Color = textInterest!.Color = C_ORANGE;
    }

    public void DebtTextFlash() => flashDepositTextTimer = FlashSeconds;

    public void DepositFlashUpdate() => Paint(textDeposited!, DepositFlashColor() ?? C_ORANGE);

    /// <returns>Nothing when the flash is over.</returns>
    private Color? DepositFlashColor()
    {
        flashDepositTextTimer -= Tick.Time;
        if (flashDepositTextTimer <= 0)
            return null;
        return Util.AngleSin(Tick.PassedTime * FlashDegreesPerSecond) switch
        {
            > 0.3f => C_FLASH,
            > -0.3f => C_ORANGE,
            _ => C_WHITISH_YELLOW,
        };
    }

    private static void Paint(Label text, Color color)
    {
        if (text.Color != color)
            text.Color = color;
    }
}
