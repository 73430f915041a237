using static Quarnvale.Strings;

namespace Quarnvale;

/// <remarks>The screen: what is owed, what is paid, and what that brings.</remarks>
public sealed partial class ATMScript
{
    private const float FlashSeconds = 0.75f;
    private const float FlashDegreesPerSecond = 1440;
    private const float RateForWolf = 30;

    /// <summary>In heights of its letters.</summary>
    private const float LongestBesideLabel = 5.3f;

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
            Arrange();
            if (rate >= RateForWolf)
                PowerupScript.Unlock(PowerupScript.Identifier.Wolf);
        }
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

    /// <summary>
    /// The labels stand in every second line of their column, each beside its value. Long interest would need smaller letters than
    /// its label there: then all others move up, and its coins get a line to themselves. Below that the keys hide the screen.
    /// </summary>
    private void Arrange()
    {
        var interest = textInterest!;
        interest.Margin = default;
        var isLong = interest.PreferredWidth / interest.MaxFontSize > LongestBesideLabel;
        var (head, letters, middle, values, digits) = isLong ? (0.26f, 0.2f, 0.035f, 1.3f, 0.31f) : (0.32f, 0.23f, -0.17f, 1.2f, 0.42f);
        var width = ATMBuilder.ScreenSize.X - 0.1f;
        var labels = width - values - 0.05f;
        var right = (width - values) / 2;
        Place(textRoundsLeft!, new(0, 0.83f - head / 2), new(width, head), head);
        Place(textLabelsReachDepositInterest!, new((labels - width) / 2, middle), new(labels, 5 * letters), letters);
        Place(textReachCoins!, new(right, middle + 2 * letters), new(values, digits), digits);
        Place(textDeposited!, new(right, middle), new(values, digits), digits);
        interest.Wraps = isLong;
        if (!isLong)
        {
            Place(interest, new(right, middle - 2 * letters), new(values, 0.32f), 0.32f);
            return;
        }
        Place(interest, new(0, middle - 2 * letters - 0.13f), new(width, 0.52f), 0.26f);
        // Three quarters of the text: enough for the coins, too little for the rate as well, which stays beside the label.
        interest.Margin = new(Math.Max(0, width - 0.75f * interest.PreferredWidth), 0, 0, 0);

        static void Place(Label text, Vector2 middle, Vector2 size, float letters)
        {
            (text.GameObject.Rect.AnchoredPosition, text.GameObject.Rect.SizeDelta) = (middle, size);
            (text.MaxFontSize, text.MinFontSize) = (letters, letters / 4);
        }
    }

    private static void Paint(Label text, Color color)
    {
        if (text.Color != color)
            text.Color = color;
    }
}
