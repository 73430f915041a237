namespace Quarnvale;

/// <remarks>The small screen on top of the machine. What doesn't fit scrolls through it and comes round for ever.</remarks>
public sealed partial class SlotMachineScript
{
    private const int CharsOfScreen = 11;

    /// <summary>Of letters that are as wide as high.</summary>
    private const int WideCharsOfScreen = 5;

    private const float BetCostSeconds = 0.5f;

    // Set by the scene.
    public Label ledTextTop = null!;

    public bool flashWhite;

    /// <summary>0 to 1.</summary>
    public float flashTimer;

    public Color topTextColor_Orange = Palette.Orange;
    public Color topTextColor_White = Color.White;
    public string topScreenString = "";
    public string topScreenStringDouble = "";
    public int topScreenStringOffset;
    public float topScreenOffsetTimer;
    public BigInteger betCostOld = -1;
    public float betCostUpdateTimer;

    /// <summary>What the label shows, before its signs became pictures.</summary>
    private string? topScreenShown;

    // The last message about the price of a bet, and for what it was written.
    private string betCostMessage = "";
    private (int Spins, BigInteger Cost) betCostMessageFor = (-1, -1);

    /// <summary>The text that the message is in every language; nothing for mere numbers.</summary>
    private string? topScreenKey;

    public int TopScreenMaxChars => Data.SettingsData.inst.language
        is Translation.Language.Japanese or Translation.Language.ChineseSimplified or Translation.Language.Korean
            ? WideCharsOfScreen
            : CharsOfScreen;

    /// <summary>The same text again changes nothing. "€", "$" and "@" become pictures of coins and spins.</summary>
    public void SetTopScreenText(string text, bool flashWhite)
    {
        topScreenKey = null;
        if (text == topScreenString)
            return;
        topScreenStringOffset = 0;
        topScreenString = text;
        topScreenStringDouble = text + separator + text;
        this.flashWhite = flashWhite;
    }

    public void TopTextUpdate()
    {
        TopTextFlash();
        // What flashes shows for a moment only. It must be read at once, so it gets smaller letters instead of scrolling.
        ledTextTop.AutoSize = flashWhite;
        if (flashWhite || topScreenString.Length <= TopScreenMaxChars)
        {
            (topScreenStringOffset, topScreenOffsetTimer) = (0, 0);
            TopTextShow(topScreenString);
            return;
        }
        topScreenOffsetTimer -= Tick.Time;
        if (topScreenOffsetTimer <= 0)
            TopTextScroll();
    }

    public void TopTextSet_Spin() => TopTextSay("SLOT_TOP_SCREEN_SPIN");

    /// <summary>The round that is about to be played, out of those of the deadline.</summary>
    public void TopTextSet_RoundsOverMaxRounds() => SetTopScreenText(
        $"{Translation.Get("SLOT_TOP_SCREEN_ROUND")} {GameplayData.RoundsOfDeadline_PlayedGet() + 1}/{GameplayData.RoundsOfDeadline_TotalGet()}",
        false);

    /// <summary>What the big bet would cost now.</summary>
    public void TopTextSet_BetCost(bool forceUpdate)
    {
        var spins = GameplayData.GetHypotehticalMaxSpinsBuyable();
        var cost = GameplayData.SpinCostGet_Single() * spins;
        if (forceUpdate || betCostMessageFor != (spins, cost))
        {
            betCostMessage = $"{spins}@ {cost.ToStringSmart()}€";
            betCostMessageFor = (spins, cost);
        }
        if (!forceUpdate && cost == betCostOld && betCostMessage == topScreenString)
            return;
        SetTopScreenText(betCostMessage, false);
        betCostUpdateTimer -= Tick.Time;
        if (betCostUpdateTimer > 0 && !forceUpdate)
            return;
        betCostOld = cost;
        betCostUpdateTimer = BetCostSeconds;
    }

    /// <summary>What stands there is said again in the new language.</summary>
    public void TopTextTranslate()
    {
        if (topScreenKey is not null)
            TopTextSay(topScreenKey);
        UpdateTopText_BetCost();
    }

    public void UpdateTopText_BetCost()
    {
        if (_state == State.off)
            TopTextSet_BetCost(forceUpdate: false);
    }

    /// <summary>What the screen says while nothing else happens: the chance of a 666, once there is one.</summary>
    public void TopTextSet_666Or999_ChancesShow()
    {
        if (GameplayData.DebtIndexGet() >= GameplayData.SixSixSix_GetMinimumDebtIndex())
            SetTopScreenText($"666 #{GameplayData.SixSixSix_ChanceGet_AsPercentage(true):0.0}%", false);
        else if (IsSpinningBeforeCoinsReward())
            SetTopScreenText("...", false);
        else
            TopTextSet_Spin();
    }

    private void TopTextSay(string key)
    {
        SetTopScreenText(Translation.Get(key), false);
        topScreenKey = key;
    }

    private void TopTextFlash()
    {
        var isWhite = false;
        if (flashWhite)
        {
            flashTimer = Math.Clamp((flashTimer + 2 * Tick.Time) % 1, 0, 1);
            isWhite = Util.AngleSin(flashTimer * 360) > 0;
            topScreenString = isWhite ? topScreenString.Replace('€', '$') : topScreenString.Replace('$', '€');
        }
        ledTextTop.Color = isWhite ? topTextColor_White : topTextColor_Orange;
    }

    private void TopTextScroll()
    {
        topScreenOffsetTimer = TOP_SCREEN_UPDATE_INTERVAL;
        var turn = topScreenString.Length + separator.Length;
        if (topScreenStringOffset >= turn)
            topScreenStringOffset = 0;
        var end = Math.Min(topScreenStringOffset + TopScreenMaxChars, topScreenStringDouble.Length);
        TopTextShow(topScreenStringDouble[topScreenStringOffset..end]);
        topScreenStringOffset++;
        if (topScreenStringOffset < turn)
            return;
        topScreenStringOffset = 0;
        Raise(onTopText_LoopsAround_Temp, nameof(onTopText_LoopsAround_Temp));
        Raise(onTopText_LoopsAround_Permanent, nameof(onTopText_LoopsAround_Permanent));
        onTopText_LoopsAround_Temp = null;
    }

    private void TopTextShow(string text)
    {
        if (topScreenShown == text)
            return;
        topScreenShown = text;
        Strings.SetTemporaryFlag_Sanitize666And999(1);
        ledTextTop.Text = Strings.Sanitize(Strings.SantizationKind.ui, text);
    }
}
