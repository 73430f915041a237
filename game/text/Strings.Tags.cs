/*
 * Pairs each tag with a function that yields its replacement, in tables grouped by the kind of
 * text and the step they serve, and composes the longer replacements in the helpers below them.
 * Because the tables hold functions, prices, spins, prompts and translations are read when a
 * function runs and not when the class is loaded. Order counts, as text written for one tag can
 * contain a sign that another entry looks for. Two helpers return their own tag while their data
 * is not there, which leaves it standing in the text.
 */
namespace Quarnvale;

/// <remarks>What each tag becomes, in the order of replacement.</remarks>
public static partial class Strings
{
    /// <summary>
    /// The start prompt favours the mouse over the keyboard, whereas the movement prompts do the
    /// reverse.
    /// </summary>
    private static readonly (string, Func<string?>)[] StartTags =
    [
        ("[LANGUAGE]",            () => Translation.Get("YOUR_LANGUAGE_TRANSLATED")),
        ("[START_PROMPT]",        () => Controls.MapGetLastPrompt_TextSprite_FavorMouseOverKeyboard(PLAYER_INDEX, Controls.InputAction.menuSelect)),
    ];

    /// <summary>
    /// The single signs $, €, @ and # count as tags too, so a replacement that has to keep one of
    /// them must be inserted after these entries have run.
    /// </summary>
    private static readonly (string, Func<string?>)[] GeneralTags =
    [
        ("[INPUTS_MOVE]",             MovePrompts),
        ("[NOTIF_POWERUP_UNLOCKED]",  NotifiedCharm),
        ("[ROUNDS_LEFT_N]",           () => new BigInteger(GameplayData.RoundsLeftToDeadline()).ToStringSmart()),
        ("$",                         () => TEXT_SPRITE_COIN_SYMBOL_WHITE_64),
        ("€",                         () => TEXT_SPRITE_COIN_SYMBOL_ORANGE_64),
        ("@",                         () => TEXT_SPRITE_SPIN_SYMBOL_32),
        ("#",                         () => TEXT_SPRITE_DICE),
        ("[C_TICKET]",                () => TEXT_SPRITE_THRISK_TICKET),
        ("[C_TICKETS_X_ROUND]",       () => GameplayData.ThriskTickets_BonusRoundsLeft_Get().ToString()),
        ("[SKULL]",                   () => TEXT_SPRITE_SKULL_ORANGE_64),
        ("[BIG_EYE]",                 () => TEXT_SPRITE_BIG_EYE),
        ("[DEBT]",                    () => WithCoin(GameplayData.DebtGet())),
        ("[DEBT_NEXT]",               () => WithCoin(GameplayData.DebtGetExt(GameplayData.DebtIndexGet() + 1))),
        ("[K_S_MULT]",                () => Colored("yellow", "POWERUP_KEYWORD_SYMBOLS_MULTIPLIER")),
        ("[K_P_MULT]",                () => Colored("orange", "POWERUP_KEYWORD_PATTERN_MULTIPLIER")),
        ("[MEM_PACK_N]",              () => GameplayData.RunModifier_BonusPacksThisTime_Get().ToString()),
        ("[REWARD_DEBT_AMMOUNT]",     RewardDebt),
    ];

    /// <summary>
    /// Both bets are padded to the width of the large one: with costs of 50 and 100, -50 gets one
    /// space in front to match the four characters of -100. Both show 0 while the most spins
    /// buyable is 0 or less.
    /// </summary>
    private static readonly (string, Func<string?>)[] MenuTags =
    [
        ("[PHONE_REROLL_COST]",   PhoneRerollCost),
        ("[BET_MIDDLE]",          () => BetCost(GameplayData.SpinCostMid_Get)),
        ("[BET_MAX]",             () => BetCost(GameplayData.SpinCostMax_Get)),
        ("[SPINS_MID]",           MiddleSpins),
        ("[SPINS_MAX]",           MaximumSpins),
        ("[SKULL]",               () => TEXT_SPRITE_SKULL_ORANGE_64),
    ];

    /// <summary>
    /// The spin tags give bare numbers here, without the word, extra spins or tickets, and the
    /// _SHORT forms give the same numbers as the long ones.
    /// </summary>
    private static readonly (string, Func<string?>)[] ReducedMenuTags =
    [
        ("[PHONE_REROLL_COST]",   PhoneRerollCost),
        ("[SPINS_MID]",           () => GameplayData.GetHypotehticalMidSpinsBuyable().ToString()),
        ("[SPINS_MAX]",           () => GameplayData.GetHypotehticalMaxSpinsBuyable().ToString()),
        ("[SPINS_MID_SHORT]",     () => GameplayData.GetHypotehticalMidSpinsBuyable().ToString()),
        ("[SPINS_MAX_SHORT]",     () => GameplayData.GetHypotehticalMaxSpinsBuyable().ToString()),
        ("[SKULL]",               () => TEXT_SPRITE_SKULL_ORANGE_64),
    ];

    /// <summary>
    /// Gives the same results for these three tags as GeneralTags, so a change to one belongs in
    /// both tables.
    /// </summary>
    private static readonly (string, Func<string?>)[] CoinTags =
    [
        ("$",                     () => TEXT_SPRITE_COIN_SYMBOL_WHITE_64),
        ("€",                     () => TEXT_SPRITE_COIN_SYMBOL_ORANGE_64),
        ("[C_TICKET]",            () => TEXT_SPRITE_THRISK_TICKET),
    ];

    /// <summary>
    /// [C_OLIVE] has to come after the # entry of GeneralTags: it writes #b6c828, whose # would
    /// otherwise become a dice sprite. The colour it opens lasts until [/C].
    /// </summary>
    private static readonly (string, Func<string?>)[] FinalTags =
    [
        ("[C_OLIVE]",             () => "<color=#b6c828>"),
        ("[/C]",                  () => "</color>"),
        ("[10_SPACES]",           () => "          "),
        ("[3_SPACES]",            () => "   "),
        ("[5_SPACES]",            () => "     "),
        ("[TAB]",                 () => "   "),
        ("[2TABS]",               () => "      "),
        ("[4_TABS]",              () => "                "),
        ("[SPINS_SYMBOL_32]",     () => TEXT_SPRITE_SPIN_SYMBOL_32),
    ];

    private static string Colored(string color, string key) => $"<color={color}>{Translation.Get(key)}</color>";

    private static string WithCoin(BigInteger coins) => $"{coins.ToStringSmart()} {TEXT_SPRITE_COIN_SYMBOL_ORANGE_32}";

    /// <summary>
    /// Without a player the comparison is against null and fails, so the four prompts appear in the
    /// order up, left, down, right. A joystick gets only left and up.
    /// </summary>
    private static string MovePrompts() =>
        Controls.GetPlayerByIndex(PLAYER_INDEX)?.lastInputKindUsed == Controls.InputKind.Joystick
            ? MovePrompt(Controls.InputAction.moveLeft) + MovePrompt(Controls.InputAction.moveUp)
            : MovePrompt(Controls.InputAction.moveUp) + MovePrompt(Controls.InputAction.moveLeft)
                + MovePrompt(Controls.InputAction.moveDown) + MovePrompt(Controls.InputAction.moveRight);

    private static string? MovePrompt(Controls.InputAction action) =>
        Controls.MapGetLastPrompt_TextSprite_FavorKeyboardOverMouse(PLAYER_INDEX, action);

    /// <summary>A charm's name is expanded itself: what callers ordered for their own text stays for that.</summary>
    private static string NotifiedCharm()
    {
        var charm = PowerupScript.GetPowerup_Quick(Data.GameData._terminalNotificationStringPowerup);
        // With no charm to announce, the tag is replaced by itself and so stays in the text.
        if (!charm.Exists())
            return "[NOTIF_POWERUP_UNLOCKED]";
        // Kept as a pair, because both fields are cleared for the nested NameGet call and must be
        // put back right after it.
        var ordered = (temporaryInspectedPowerup, sanitize666999_Counter);
        (temporaryInspectedPowerup, sanitize666999_Counter) = (null, 0);
        var name = charm.NameGet(includeModTag: false, includeGraftIcon: false, sanitize: true);
        (temporaryInspectedPowerup, sanitize666999_Counter) = ordered;
        return $"<color=yellow>{name}</color>";
    }

    /// <summary>
    /// The debt is asked for only once PlatformMaster is initialized; until then the tag stays as
    /// it is.
    /// </summary>
    private static string RewardDebt() => PlatformMaster.IsInitialized()
        ? GameplayData.GetRewardDeadlineDebt().ToStringSmart() + TEXT_SPRITE_COIN_SYMBOL_ORANGE_64
        : "[REWARD_DEBT_AMMOUNT]";

    private static string PhoneRerollCost()
    {
        var cost = GameplayData.PhoneRerollCostGet();
        var price = $"-{cost}{TEXT_SPRITE_THRISK_TICKET}";
        // Red marks a price above the tickets held: a cost of 3 is red with 2 tickets and plain
        // with 3.
        return cost > GameplayData.ThriskTicketsGet() ? $"<color=red>{price}</color>" : price;
    }

    /// <summary>As wide as the large bet's, for the bets stand one below the other.</summary>
    private static string BetCost(Func<BigInteger> cost) => GameplayData.GetHypotehticalMaxSpinsBuyable() <= 0
        ? $"0 {TEXT_SPRITE_COIN_SYMBOL_ORANGE_32}"
        : $"{$"-{cost()}".PadLeft($"-{GameplayData.SpinCostMax_Get()}".Length)} {TEXT_SPRITE_COIN_SYMBOL_ORANGE_32}";

    /// <summary>Tickets for the small bet are promised only where it differs from the big one.</summary>
    private static string MiddleSpins()
    {
        var middle = GameplayData.GetHypotehticalMidSpinsBuyable();
        var extra = GameplayData.ExtraSpinsGet(usePowerups: true);
        var most = GameplayData.GetHypotehticalMaxSpinsBuyable();
        // This exit comes before the ticket bonus and the extra spins, so neither is shown when no
        // spin can be bought.
        if (most <= 0)
            return $"1 {SpinWord(1)}";
        var tickets = most >= 2 ? TicketBonus(GameplayData.ThriskTickets_BonusLittleBet_Get(considerPowerups: true)) : "";
        // Extra spins can be negative and use up the bought ones: 2 with an extra of -2 makes 0,
        // shown as a red 1.
        if (middle + extra < 1)
            return $"<color=red>1 {SpinWord(1)}</color>{tickets}";
        var shown = Math.Max(1, middle);
        // The word follows the number shown and not the sum: 3 with an extra of 2 reads 3 +2 and
        // then the plural.
        return $"{shown} {ExtraSpins(extra)}{SpinWord(shown)}{tickets}";
    }

    /// <summary>
    /// Unlike MiddleSpins it has no early exit, and its ticket bonus does not depend on how many
    /// spins can be bought.
    /// </summary>
    private static string MaximumSpins()
    {
        var most = GameplayData.GetHypotehticalMaxSpinsBuyable();
        var extra = GameplayData.ExtraSpinsGet(usePowerups: true);
        var tickets = TicketBonus(GameplayData.ThriskTickets_BonusBigBet_Get(considerPowerups: true));
        // With 2 or more spins a sum below 1 means that extra is negative, so the loss is shown as
        // well: 2 and -2 give a red 1 followed by -2.
        if (most + extra < 1)
            return $"<color=red>1 {(most >= 2 ? ExtraSpins(extra) : "")}{SpinWord(1)}</color>{tickets}";
        var shown = Math.Max(1, most);
        return $"{shown} {ExtraSpins(extra)}{SpinWord(shown)}{tickets}";
    }

    /// <summary>
    /// Singular for exactly 1; callers pass the number they display, which is at least 1.
    /// </summary>
    private static string SpinWord(int spins) =>
        Translation.Get(spins == 1 ? "DIALOGUE_SLOT_BET_WORD_SPIN" : "DIALOGUE_SLOT_BET_WORD_SPINS");

    /// <summary>
    /// A nonempty result ends in a space because the spin word follows directly, and zero gives
    /// nothing, so no double space appears. A negative number brings its own minus sign.
    /// </summary>
    private static string ExtraSpins(int extra) => extra switch
    {
        > 0 => $"<color=yellow>+{extra}</color> ",
        < 0 => $"<color=red>{extra}</color> ",
        _ => "",
    };

    /// <summary>
    /// Brings its own leading space, so with less than 1 ticket nothing trails the spin word.
    /// </summary>
    private static string TicketBonus(long tickets) => tickets >= 1 ? $" +{tickets}{TEXT_SPRITE_THRISK_TICKET}" : "";
}
