/*
 * Checks charms whose gains build up, by what they do to the coin value of a symbol and to the
 * multipliers. A test takes charms into a headless game, plays spins or calls the round and
 * deadline hooks by hand, and compares the totals. The figures are read through static members of
 * GameplayData and PowerupScript, while xUnit builds a new instance, and so starts a new game, for
 * each test. Dispose then fails the test if the game has gathered errors.
 */
using static Quarnvale.PowerupScript;
using static Quarnvale.PowerupScript.Identifier;
using static Quarnvale.Tests.CharmTable;
using Kind = Quarnvale.SymbolScript.Kind;

namespace Quarnvale.Tests;

public sealed class GrowingCharmTests : IDisposable
{
    private readonly HeadlessGame game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();

    private static BigInteger Lemon => GameplayData.Symbol_CoinsOverallValue_Get(Kind.lemon);

    private static BigInteger SymbolsMultiplier => GameplayData.AllSymbolsMultiplierGet(considerPowerups: true);

    public void Dispose()
    {
        Assert.Empty(game.Errors);
        game.Dispose();
    }

    [Fact]
    public void Soup_lasts_for_a_round_and_the_big_one_until_the_deadline_even_without_the_charm()
    {
        Take(DiscA, GiantShroom, VineSoupShroom, Pentacle);
        GameplayData.Powerup_DiscA_SpinsCounter = 6;
        game.BeginRound();
        Rig(() => FifteenLemons);
        game.Spin();
        // The lemon is worth 2 at first and is doubled twice. OnRoundEnd takes back one doubling
        // and leaves 4; the other outlasts the loss of GiantShroom, until
        // GiantShroom_DeadlineEndReset.
        Assert.Equal((8, 3), (Lemon, SymbolsMultiplier));
        Round.Machine.OnRoundEnd!();
        Assert.Equal(4, Lemon);
        ThrowAway(GiantShroom, isInitializationCall: false);
        ThrowAway(Pentacle, isInitializationCall: false);
        Assert.Equal((4, 1), (Lemon, SymbolsMultiplier));
        GiantShroom_DeadlineEndReset();
        Assert.Equal(2, Lemon);
        Take(Pentacle);
        Assert.Equal(3, SymbolsMultiplier);
    }

    [Fact]
    public void Cards_forget_everything_in_a_quiet_spin()
    {
        Take(TarotDeck, LuckyCat, LuckyCatFat);
        game.BeginRound();
        var grid = FifteenLemons;
        // The lambda reads the variable, not its first value, so assigning grid below changes the
        // next spin.
        Rig(() => grid);
        game.Spin();
        Assert.Equal(3, SymbolsMultiplier);
        grid = Nothing;
        game.Spin();
        Assert.Equal(1, SymbolsMultiplier);
    }

    [Fact]
    public void Tickets_and_early_deadlines_raise_the_multipliers()
    {
        Take(Wallet, ThriskPet, Calendar);
        // Symbols gain 1 for each full 5 tickets and patterns 1 for each full 15: 14 tickets give
        // 2 and 0, 44 give 8 and 2.
        foreach (var (tickets, patterns, symbols) in new[] { (4, 0, 0), (14, 0, 2), (15, 1, 3), (44, 2, 8) })
        {
            GameplayData.ThriskTicketsSet(tickets);
            Assert.Equal((1 + patterns, 1 + symbols), (GameplayData.AllPatternsMultiplierGet(considerPowerups: true), SymbolsMultiplier));
        }
        Calendar_IncreaseBonus(considerEquippedState: true, roundsSkipped: 0);
        Calendar_IncreaseBonus(considerEquippedState: true, roundsSkipped: 2);
        // The 9 is 1 + 8 from the 44 tickets; skipping no round adds 1, skipping two adds 3.
        Assert.Equal(9 + 1 + 3, SymbolsMultiplier);
    }

    [Fact]
    public void The_beetle_counts_what_others_throw_away_but_not_itself()
    {
        Take(PoopBeetle, Wallet, ThriskPet);
        ThrowAway(Wallet, isInitializationCall: false);
        Assert.Equal((4, 6), (Lemon, GameplayData.Symbol_CoinsOverallValue_Get(Kind.thrisk)));
        throwAwayCanTriggerEffects = false;
        ThrowAway(ThriskPet, isInitializationCall: false);
        // The switch is static and stays off until set back. It must be on here, or the beetle's
        // own case would prove nothing.
        throwAwayCanTriggerEffects = true;
        ThrowAway(PoopBeetle, isInitializationCall: false);
        Assert.Equal((2, 1), (Lemon, GameplayData.Powerup_PoopBeetle_SymbolsIncreaseN_Get()));
    }

    [Fact]
    public void Jars_and_the_golden_finger_work_for_a_round()
    {
        Take(PissJar, PoopJar, GoldenHand_MidasTouch, Button2X);
        game.BeginRound();
        Rig(() => ThreeLemons);
        RedButtonScript.instance!.Press();
        // The spin pays three times the old value of 2, though the lemon is worth 14 right after
        // it. Once the perRound reset has run, the next spin pays a plain 14: the factor is gone,
        // the value stays.
        Assert.Equal(3 * 2, game.Spin());
        Assert.Equal(14, Lemon);
        RedButtonScript.ResetTiming(RedButtonScript.RegistrationCapsule.Timing.perRound);
        Assert.Equal(14, game.Spin());
        Assert.Equal(14, Lemon);
    }

    [Fact]
    public void Old_pills_keep_the_best_symbol_away_and_the_scratch_card_helps_the_commonest()
    {
        Take(ExpiredMedicines, GrattaEVinci_ScratchAndWin);
        game.Step();
        Assert.Equal((0, 2.1f), (Chance(Kind.seven), Chance(Kind.lemon)));
        Assert.Equal(1, Chance(Kind.bell));

        static float Chance(Kind kind) => GameplayData.Symbol_Chance_Get(kind, considerPowerups: true, considerScratchAndWin: true);
    }
}
