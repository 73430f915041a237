/*
 * Plays a headless game with a fixed seed and checks how charms change the worth of symbols and
 * patterns, the coins a spin pays and the counters that charms keep. The usual path is Take to
 * equip charms, BeginRound, Rig to choose the grid the spin will show, Spin, and then Values or
 * GameplayData to read the outcome. Where no spin is needed, tests call the round events, the
 * drawer, the ticket handler or the trigger animation directly. Much of what they read is static,
 * so each test relies on the game that was started for it.
 */
using static Quarnvale.PowerupScript;
using static Quarnvale.PowerupScript.Identifier;
using static Quarnvale.Tests.CharmTable;
using Kind = Quarnvale.SymbolScript.Kind;
using Pattern = Quarnvale.PatternScript.Kind;

namespace Quarnvale.Tests;

public sealed class SymbolValueCharmTests : IDisposable
{
    /// <summary>
    /// Grids are three rows of five symbols, one letter each, with a blank between rows. Here the
    /// middle row begins with exactly three of a kind.
    /// </summary>
    private const string LineOfThree = "LTBD$ CCCBD LD$7L";
    private const string LineOfFour = "LTBD$ CCCCD LD$7L";
    private const string Eye = "BLLLB LLBLL BLLLB";

    /// <summary>
    /// xUnit makes a new instance for each test case, so every data row gets its own game, and the
    /// fixed seed makes chance fall the same way each time.
    /// </summary>
    private readonly HeadlessGame game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();

    /// <summary>
    /// Runs after each test case, so a test also fails when its expectations hold but the game
    /// logged an error on the way.
    /// </summary>
    public void Dispose()
    {
        Assert.Empty(game.Errors);
        game.Dispose();
    }

#pragma warning disable format
    /// <summary>
    /// Untouched values are 2 for a lemon and 1 for a line. Each charm meets a grid that leaves
    /// both alone and one that raises something: Rorschach keeps the line at 1 for three in a row
    /// and lifts it to 2 for four.
    /// </summary>
    [Theory]
    [InlineData(Mushrooms,               LineOfThree, 2,  1)]
    [InlineData(Mushrooms,               FifteenLemons,     18, 1)]
    [InlineData(Rorschach,               LineOfThree, 2,  1)]
    [InlineData(Rorschach,               LineOfFour,  2,  2)]
    [InlineData(AbstractPainting,        LineOfFour,  2,  1)]
    [InlineData(AbstractPainting,        Eye,         2,  2)]
    [InlineData(Pareidolia,              FifteenLemons,     2,  1)]
    [InlineData(Pareidolia,              Eye,         2,  2)]
    [InlineData(PlayingCard_HeartsAce,   LineOfThree, 2,  1)]
    [InlineData(PlayingCard_HeartsAce,   FifteenLemons,     4,  1)]
#pragma warning restore format
    public void After_a_spin_a_lemon_and_a_line_of_three_are_worth(Identifier charm, string grid, int lemon, double line)
    {
        Take(charm);
        game.BeginRound();
        Rig(() => grid);
        game.Spin();
        Assert.Equal((lemon, line), Values());
    }

    /// <summary>
    /// The same two charms give different sums in another order. The numbers fit one that adds and
    /// one that doubles: (1 + 1) * 2 = 4 against 1 * 2 + 1 = 3 for the line, and (2 + 2) * 2 = 8
    /// against 2 * 2 + 2 = 6 for the lemon.
    /// </summary>
    [Theory]
    [InlineData(Rorschach, AbstractPainting, 2, 4)]
    [InlineData(AbstractPainting, Rorschach, 2, 3)]
    [InlineData(PlayingCard_HeartsAce, VineSoupShroom, 8, 1)]
    [InlineData(VineSoupShroom, PlayingCard_HeartsAce, 6, 1)]
    public void What_came_first_to_the_table_is_doubled_by_what_came_later(Identifier first, Identifier second, int lemon, double line)
    {
        Take(first, second);
        game.BeginRound(spins: 1);
        Rig(() => FifteenLemons);
        game.Spin();
        Assert.Equal((lemon, line), Values());
        // What the charms added to patterns lasts for the round only, so the line must be back at
        // its plain 1.
        Round.Machine.OnRoundEnd!();
        Assert.Equal(1, Values().Line);
    }

    /// <summary>
    /// The grid has no pattern, so the growth from (2, 1) to (6, 3) over four spins comes from the
    /// engines alone. Throwing both away must not take it back.
    /// </summary>
    [Fact]
    public void What_engines_brought_stays_when_they_leave()
    {
        Take(LocomotiveSteam, LocomotiveDiesel);
        game.BeginRound();
        Rig(() => Nothing);
        (int, double)[] expected = [(2, 1), (2, 1), (4, 2), (6, 3)];
        foreach (var values in expected)
        {
            game.Spin();
            Assert.Equal(values, Values());
        }
        ThrowAway(LocomotiveSteam, isInitializationCall: false);
        ThrowAway(LocomotiveDiesel, isInitializationCall: false);
        Assert.Equal((6, 3), Values());
    }

    [Fact]
    public void Only_a_spin_without_patterns_tries_for_the_consolation_prize()
    {
        Take(ConsolationPrize);
        // With the count at 3 the next try succeeds, which takes chance out of the test. A spin
        // with a pattern must leave the count at 3 and the lemon at 2; one without uses it up and
        // lifts the lemon to 4.
        GameplayData.RndActivationFailsafe_ConsolationPrize = 3;
        game.BeginRound();
        Rig(() => LineOfThree);
        game.Spin();
        Assert.Equal((3, 2), (GameplayData.RndActivationFailsafe_ConsolationPrize, Values().Lemon));
        Rig(() => Nothing);
        game.Spin();
        ThrowAway(ConsolationPrize, isInitializationCall: false);
        Assert.Equal((0, 4), (GameplayData.RndActivationFailsafe_ConsolationPrize, Values().Lemon));
    }

#pragma warning disable format
    /// <summary>
    /// Coins are the symbol's worth times the sum of its scorings. Three cherries bring 2, or 4
    /// when the charm scores them again; the necklace row comes to 5 * 4 = 20. Rows with 3 and 2
    /// show the charm leaving other symbols alone.
    /// </summary>
    [Theory]
    [InlineData(FruitBasket,      LineOfThree,         2 * 2)]
    [InlineData(FruitBasket,      "LTBD$ BBBCD LD$7L", 3)]
    [InlineData(Necklace,         "LTBD$ $$$CD LDB7L", 5 * (1 + 1 + 2))]
    [InlineData(Necklace,         LineOfThree,         2)]
    [InlineData(BrokenCalculator, LineOfThree,         2 * 2)]
#pragma warning restore format
    public void Patterns_score_again(Identifier charm, string grid, int coins)
    {
        Take(charm);
        // Set for every row, but it matters to the calculator only: its repeat then happens
        // without luck. It must have switched itself off by the end of the spin.
        GameplayData.RndActivationFailsafe_BrokenCalculator = 3;
        game.BeginRound();
        Rig(() => grid);
        Assert.Equal(coins, game.Spin());
        Assert.False(BrokenCalculatorIsActive());
    }

    /// <summary>
    /// Only rounds on the table count: 4 before the drawer, none of the 4 inside it, then 5 and 1
    /// make 10. The count reads 10 again once the basket is gone, ready for another one.
    /// </summary>
    [Fact]
    public void A_fruit_basket_is_empty_after_ten_rounds_and_waits_in_a_drawer()
    {
        DrawersScript.instance!.drawerIsUnlocked[0] = true;
        Take(FruitBasket);
        PlayRounds(4);
        PutInDrawer_Quick(FruitBasket);
        PlayRounds(4);
        Take(FruitBasket);
        PlayRounds(5);
        Assert.True(IsEquipped_Quick(FruitBasket));
        PlayRounds(1);
        Assert.False(IsEquipped_Quick(FruitBasket));
        Assert.Equal(10, GameplayData.Powerup_FruitsBasket_RoundsLeftGet());

        static void PlayRounds(int count)
        {
            for (; count > 0; count--)
            {
                Round.Machine.OnRoundBeing?.Invoke();
                Round.Machine.OnRoundEnd?.Invoke();
            }
        }
    }

    /// <summary>
    /// The grids differ in one symbol of the last row: 4 + 2 = 6 sevens are too few, 4 + 3 = 7 are
    /// enough. A seven is worth 7 untouched, so anything above that shows that gold was counted in.
    /// </summary>
    [Theory]
    [InlineData("7777L CTBD$ L77TB", false)]
    [InlineData("7777L CTBD$ L777B", true)]
    public void Seven_sevens_turn_golden_before_they_count(string grid, bool isGolden)
    {
        Rig(() => grid);
        Take(SevenSinsStone);
        game.BeginRound();
        game.Spin();
        Assert.Equal(isGolden, SlotMachineScript.HasModifiedSymbols());
        Assert.Equal(isGolden, GameplayData.Symbol_CoinsOverallValue_Get(Kind.seven) > 7);
    }

    [Fact]
    public void Every_packet_of_cigarettes_raises_all_symbols_and_the_price_of_the_next()
    {
        // The price must be read before Take, since each packet taken raises it by 1. Each packet
        // also adds a symbol's first worth once more: the lemon goes 2, 4, 6 and the seven 7, 14,
        // 21.
        var price = GetPowerup_Quick(Cigarettes)!.StartingPriceGet(true, true);
        Take(Cigarettes, Cigarettes);
        Assert.Equal((6, 1), Values());
        Assert.Equal(21, GameplayData.Symbol_CoinsOverallValue_Get(Kind.seven));
        Assert.Equal(price + 2, GetPowerup_Quick(Cigarettes)!.StartingPriceGet(true, true));
    }

    [Fact]
    public void The_ace_of_clubs_keeps_tickets_that_were_left_over()
    {
        // Spent before the ace is equipped, so these 3 tickets must not count; otherwise the first
        // purchase below would not leave 2 kept.
        ClassicPlayingCards_AceOfClubs_ProcessSpendedTickets(considerEquippedState: true, 3);
        Take(PlayingCard_ClubsAce);
        (long Spent, long Kept, int Bell)[] purchases = [(2, 2, 3), (0, 2, 3), (2, 1, 6), (5, 0, 12)];
        foreach (var (spent, kept, bell) in purchases)
        {
            ClassicPlayingCards_AceOfClubs_ProcessSpendedTickets(considerEquippedState: true, spent);
            Assert.Equal((kept, bell), (GameplayData.Powerup_AceOfClubs_TicketsSpentGet(), GameplayData.Symbol_CoinsOverallValue_Get(Kind.bell)));
        }
    }

    [Fact]
    public void The_ace_of_spades_counts_what_other_charms_do_at_the_machine()
    {
        Take(PlayingCard_SpadesAce);
        PlayTriggeredAnimation(RingBell);
        game.RunUntil(static () => !PowerupTriggerAnimController.HasAnimations());
        Assert.Equal(0, GameplayData.Powerup_AceOfSpades_ActivationsCounterGet());

        // Outside the gambling phase the trigger above left the counter at 0. Now eight triggers
        // raise the seven once, from 7 to 14, and leave 1 on the counter, so seven of them were
        // used up.
        GameplayMaster.SetGamePhase(GameplayMaster.GamePhase.gambling, false);
        for (var time = 0; time < 8; time++)
            PlayTriggeredAnimation(RingBell);
        game.RunUntil(static () => !PowerupTriggerAnimController.HasAnimations(), atMostSeconds: 60);
        Assert.Equal((1, 14), (GameplayData.Powerup_AceOfSpades_ActivationsCounterGet(), GameplayData.Symbol_CoinsOverallValue_Get(Kind.seven)));
    }

    /// <summary>
    /// Reads the worth of a lemon and of a horizontal three with the charms' share included, so a
    /// test sees at once whether a charm touched symbols, patterns or both.
    /// </summary>
    private static (BigInteger Lemon, double Line) Values() =>
        (GameplayData.Symbol_CoinsOverallValue_Get(Kind.lemon), GameplayData.Pattern_ValueOverall_Get(Pattern.horizontal3, includePowerups: true));
}
