/*
 * Feeds tagged texts to Sanitize and compares the whole result, so a change in one sprite, colour
 * or blank shows up. xUnit builds the class anew for each case, so each one gets its own run and
 * Dispose ends it afterwards. Expected values such as a debt of 75 come from the state of a new
 * run; tests that need other values write them to the run's record or GameplayData before they
 * call Sanitize. Two tests also set a temporary flag or charm first, and there the order of the
 * calls is itself what is tested.
 */
using static Quarnvale.Strings;

namespace Quarnvale.Tests;

public sealed class MarkupTests : IDisposable
{
    /// <summary>
    /// Const, because attribute arguments take only constants, and an interpolated string is one
    /// only if its parts are.
    /// </summary>
    private const string Coin = TEXT_SPRITE_COIN_SYMBOL_ORANGE_32;
    private const string Ticket = TEXT_SPRITE_THRISK_TICKET;

    private readonly Run run = new();

    public void Dispose() => run.Dispose();

    /// <summary>
    /// A tag that the kind doesn't know must come out unchanged, not vanish: ui leaves [S_LEMON]
    /// alone, powerupKeywords turns it into a picture but leaves [DEBT] and @. A # inside
    /// &lt;color=#b6c828&gt; stays, while the one between the tags becomes the dice.
    /// </summary>
    [Theory]
    [InlineData(SantizationKind.ui, "Pay [DEBT].", $"Pay 75 {Coin}.")]
    [InlineData(SantizationKind.ui, "[DEBT_NEXT]", $"200 {Coin}")]
    [InlineData(SantizationKind.ui, "[ROUNDS_LEFT_N][TAB]rounds", "3   rounds")]
    [InlineData(SantizationKind.ui, "$ € @ [C_TICKET]",
        $"{TEXT_SPRITE_COIN_SYMBOL_WHITE_64} {TEXT_SPRITE_COIN_SYMBOL_ORANGE_64} {TEXT_SPRITE_SPIN_SYMBOL_32} {Ticket}")]
    [InlineData(SantizationKind.ui, "[K_LUCK] [S_LEMON] [NOBODY]", "[K_LUCK] [S_LEMON] [NOBODY]")]
    [InlineData(SantizationKind.ui, "<color=#b6c828>#</color>", $"<color=#b6c828>{TEXT_SPRITE_DICE}</color>")]
    [InlineData(SantizationKind.powerupKeywords, "[DEBT] @ [S_LEMON] [S_SEVEN_BASE_VALUE]",
        $"[DEBT] @ {TEXT_SPRITE_SLOT_SYMBOL_LEMON} 7{Coin}")]
    [InlineData(SantizationKind.endStats, "$[C_TICKET]@", $"{TEXT_SPRITE_COIN_SYMBOL_WHITE_64}{Ticket}@")]
    [InlineData(SantizationKind.undefined, "[C_OLIVE]$[/C]", "<color=#b6c828>$</color>")]
    public void Each_kind_expands_its_own_tags(SantizationKind kind, string text, string expected) =>
        Assert.Equal(expected, Sanitize(kind, text));

    [Fact]
    public void Sixes_and_nines_are_coloured_as_often_as_ordered()
    {
        // The 1 counts calls of Sanitize, not hits: the next call colours both 666 and 999, and
        // the one after it colours nothing.
        SetTemporaryFlag_Sanitize666And999(1);
        // In 6666 the first three digits are coloured and the fourth is left over. The 666999
        // inside the colour tag must stay whole, or the tag would break.
        Assert.Equal(
            "<color=#666999><color=red>666</color>6</color> <color=yellow>999</color>",
            Sanitize(SantizationKind.ui, "<color=#666999>6666</color> 999"));
        Assert.Equal("666", Sanitize(SantizationKind.ui, "666"));
    }

    /// <summary>
    /// The middle bet stakes half the coins, rounded down, and the highest bet stakes the lot;
    /// extra spins are then added. A total below one is raised to one and shown in red. With 4
    /// coins and -3 extra, the middle bet has 2 - 3 = -1 and so a red "1 spin", while the highest
    /// has 4 - 3 = 1 and still reads "4 -3 spins".
    /// </summary>
    [Theory]
    // Spins for all coins, extra spins; what the two bets promise.
    [InlineData(0, 0, $"0 {Coin}: 1 spin", $"0 {Coin}: <color=red>1 spin</color> +1{Ticket}")]
    [InlineData(0, 2, $"0 {Coin}: 1 spin", $"0 {Coin}: 1 <color=yellow>+2</color> spin +1{Ticket}")]
    [InlineData(1, 0, $"-0 {Coin}: <color=red>1 spin</color>", $"-1 {Coin}: 1 spin +1{Ticket}")]
    [InlineData(4, 0, $"-2 {Coin}: 2 spins +2{Ticket}", $"-4 {Coin}: 4 spins +1{Ticket}")]
    [InlineData(4, 2, $"-2 {Coin}: 2 <color=yellow>+2</color> spins +2{Ticket}", $"-4 {Coin}: 4 <color=yellow>+2</color> spins +1{Ticket}")]
    [InlineData(4, -3, $"-2 {Coin}: <color=red>1 spin</color> +2{Ticket}", $"-4 {Coin}: 4 <color=red>-3</color> spins +1{Ticket}")]
    [InlineData(4, -4, $"-2 {Coin}: <color=red>1 spin</color> +2{Ticket}", $"-4 {Coin}: <color=red>1 <color=red>-4</color> spin</color> +1{Ticket}")]
    public void Bets_say_what_they_cost_and_give(int coins, int extra, string small, string big)
    {
        // Multiplied by the cost of a spin, so that the parameter means how many spins the player
        // can pay for.
        GameplayData.CoinsSet(coins * GameplayData.SpinCostGet_Single());
        run.Record.extraSpins = extra;
        Assert.Equal(
            (small, big), (Sanitize(SantizationKind.menus, "[BET_MIDDLE]: [SPINS_MID]"), Sanitize(SantizationKind.menus, "[BET_MAX]: [SPINS_MAX]")));
    }

    [Fact]
    public void Lists_hold_what_is_in_play()
    {
        run.Record.symbolsAvailable = [SymbolScript.Kind.lemon, SymbolScript.Kind.six, SymbolScript.Kind.cherry];
        run.Record.patternsAvailable = [PatternScript.Kind.horizontal3, PatternScript.Kind.horizontal4, PatternScript.Kind.diagonal2];
        // The six is in play but missing from the expected list, as it has no picture. The
        // patterns are split by length and keep their order within each list: horizontal3 and
        // diagonal2 go to the first, horizontal4 to the second, whose tag asks for no values.
        Assert.Equal(
            $"{TEXT_SPRITE_SLOT_SYMBOL_LEMON}2{Coin},{TEXT_SPRITE_SLOT_SYMBOL_CHERRY}2{Coin}, "
                + $"{TEXT_SPRITE_SLOT_PATTERN_3_HOR}1,{TEXT_SPRITE_SLOT_PATTERN_2_DIAG}0.5, {TEXT_SPRITE_SLOT_PATTERN_4_HOR}",
            Sanitize(
                SantizationKind.powerupKeywords, "[ALL_SYMBOLS_W_VALUE] [ALL_PATTERNS_3LESS_W_VALUE] [ALL_PATTERNS_4MORE]",
                SanitizationSubKind.powerup_ShowAllSymbolsAndPatternsValues));
    }

    /// <summary>
    /// The same tag depends on the charm: [S_CURRENT] becomes the seven for GoldenSymbol_Seven.
    /// [DEBT_30%] is 30% of 75, which is 22.5 and shows as 22. [GLUTT] and [PT_T] stay as written
    /// for the charms they are tried with.
    /// </summary>
    [Theory]
    [InlineData(PowerupScript.Identifier.GoldenSymbol_Seven, "[S_CURRENT] [S_CURRENT_BASE_VAL]", $"{TEXT_SPRITE_SLOT_SYMBOL_SEVEN} 7{Coin}")]
    [InlineData(PowerupScript.Identifier.MoneyBriefCase, "[DEBT_30%] [GLUTT]", "22 [GLUTT]")]
    [InlineData(PowerupScript.Identifier.YellowStar, "[PT_J] [PT_T]", $"{TEXT_SPRITE_SLOT_PATTERN_JACKPOT} [PT_T]")]
    [InlineData(PowerupScript.Identifier._Graft_BlackHole, "[BLHOLECHARM]", "<color=grey>nothing yet</color>")]
    public void Charm_texts_show_the_values_of_their_charm(PowerupScript.Identifier charm, string text, string expected)
    {
        SetTemporaryInspectedPowerup(new GameObject("Charm").Add(new PowerupScript { identifier = charm }));
        // Comes first to show that a call with the ui kind neither uses the charm nor uses it up.
        Assert.Equal(text, Sanitize(SantizationKind.ui, text));
        Assert.Equal(expected, Sanitize(SantizationKind.powerupKeywords, text));
        // The call before has used up the charm, so the same text must now come out differently.
        Assert.NotEqual(expected, Sanitize(SantizationKind.powerupKeywords, text));
    }

    [Fact]
    public void What_has_no_picture_is_logged()
    {
        Assert.Equal("!", GetSpriteString_SlotMachineSymbol(SymbolScript.Kind.six));
        Assert.Null(Symbol_GetString(SymbolScript.Kind.six));
        Assert.Equal("!", GetSpriteString_SlotMachinePattern(PatternScript.Kind.count));
        // One entry for each of the three lookups above, so this has to come after them.
        Assert.Equal(3, run.Logged.Count);
    }
}
