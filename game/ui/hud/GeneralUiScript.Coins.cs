using GamePhase = Quarnvale.GameplayMaster.GamePhase;

namespace Quarnvale;

/// <remarks>The coins roll towards their true number in powers of ten, with the gain or loss beside them.</remarks>
public sealed partial class GeneralUiScript
{
    public const float COINS_SCREEN_KEEP_TIME = 3;
    public const float COINS_UPDATE_TIMER_RESET = 0.05f;

    /// <summary>After the whole difference came at once.</summary>
    public const float COINS_UPDATE_TIMER_RESET_LONG = 0.1f;

    // How long a change stands beside the old number before it rolls.
    private const float GainShownFor = 1;
    private const float LossShownFor = 0.05f;
    private const float LossShownForWhileGambling = 0.25f;

    private BigInteger coinsOld;
    private int spinsLeftOld;
    private float coinsAddTimer;

    /// <summary>The roll isn't over, or a step was asked for.</summary>
    private bool coinsUpdateAgain;

    private bool coinsInstantUpdate;
    private Vector2 coinsTextOffset;
    private float coinsScreenKeepTimer;

    /// <summary>The text without the line about spins.</summary>
    private string coinsLine = "";

    /// <summary>The counter takes a step in its next frame.</summary>
    public static void CoinsTextForceUpdate()
    {
        if (!instance.Exists())
            return;
        instance.coinsUpdateAgain = true;
        instance.coinsAddTimer = Math.Min(instance.coinsAddTimer, 0);
    }

    /// <summary>The same, and the whole difference at once.</summary>
    public static void CoinsTextInstantUpdate()
    {
        if (!instance.Exists())
            return;
        instance.coinsInstantUpdate = true;
        CoinsTextForceUpdate();
    }

    public static void CoinUiForceShow(float time)
    {
        if (instance.Exists())
            instance.coinsScreenKeepTimer = time;
    }

    /// <summary>The line about spins is written again.</summary>
    private void CoinsTextTranslate() => spinsLeftOld = -1;

    private void CoinsUpdate()
    {
        var hasStepped = CoinsStepTry();
        var spinsLeft = GameplayData.SpinsLeftGet();
        if (GameplayMaster.GetGamePhase() == GamePhase.gambling && (hasStepped || spinsLeft != spinsLeftOld))
        {
            textCoin!.Text = $"{coinsLine}\n{Translation.Get("DIALOGUE_SLOT_BET_WORD_SPINS_LEFT")} {spinsLeft}";
            spinsLeftOld = spinsLeft;
        }
        // A long number would cover the terminal's heading.
        var isShown = KeepShown(ref coinsScreenKeepTimer, COINS_SCREEN_KEEP_TIME, IsLookingAside() || TerminalScript.IsLoggedIn());
        Lay(coinsHolder!, COINS_HOLDER_DEFAULT_POSITION, isShown, textCoin!, coinsTextBackImage!, ref coinsTextOffset, COINS_TEXT_OFFSET);
    }

    /// <returns>Whether the text is new.</returns>
    private bool CoinsStepTry()
    {
        var difference = GameplayData.CoinsGet() - coinsOld;
        if (difference.IsZero && !coinsUpdateAgain)
            return false;
        coinsAddTimer -= Tick.Time;
        if (coinsAddTimer > 0)
            return false;

        coinsAddTimer += coinsInstantUpdate ? COINS_UPDATE_TIMER_RESET_LONG : COINS_UPDATE_TIMER_RESET;
        var amount = BigInteger.Abs(difference);
        var step = amount > int.MaxValue || coinsInstantUpdate ? difference : difference.Sign * RollStep((int)amount);
        coinsLine = $"{coinsOld.ToStringSmart()} {Strings.TEXT_SPRITE_COIN_SYMBOL_ORANGE_32}";
        if (!amount.IsZero)
            coinsLine += $"   {SignOf(difference.Sign)}{amount.ToStringSmart()}{Strings.TEXT_SPRITE_COIN_SYMBOL_ORANGE_32}";
        textCoin!.Text = coinsLine;

        coinsOld += step;
        if (!coinsUpdateAgain)
        {
            coinsAddTimer += difference.Sign > 0 ? GainShownFor
                : GameplayMaster.GetGamePhase() == GamePhase.gambling ? LossShownForWhileGambling
                : LossShownFor;
            coinsTextOffset.Y = step.Sign * Jump;
        }
        coinsUpdateAgain = !amount.IsZero;
        coinsInstantUpdate = false;
        return true;
    }

    /// <summary>How far a counter rolls in one step that still lacks so much.</summary>
    private static int RollStep(long amount) => amount switch
    {
        > 100_000_000 => 100_000_000,
        > 10_000_000 => 10_000_000,
        > 1_000_000 => 1_000_000,
        > 100_000 => 100_000,
        > 10_000 => 10_000,
        > 1_000 => 1_000,
        > 100 => 100,
        > 15 => 10,
        > 0 => 1,
        _ => 0,
    };

    private static char SignOf(int difference) => difference < 0 ? '-' : '+';
}
