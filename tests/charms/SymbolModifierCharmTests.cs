/*
 * Checks charms that give symbols a chance of a modifier: how large the chance is, which symbols
 * it touches, and how it shrinks or grows. The chances are read straight from GameplayData or from
 * the charm's own getter, and the growing and shrinking methods are mostly called directly,
 * without playing rounds. Percent turns the fractions into whole numbers for comparison. The last
 * test covers how the puppets are unlocked.
 */
using static Quarnvale.PowerupScript;
using static Quarnvale.PowerupScript.Identifier;
using static Quarnvale.SymbolScript.Kind;
using static Quarnvale.SymbolScript.Modifier;
using static Quarnvale.Tests.CharmTable;

namespace Quarnvale.Tests;

public sealed class SymbolModifierCharmTests : IDisposable
{
    /// <summary>
    /// The seven symbols that charms for the whole board act on. The first test also uses them to
    /// prove that a charm leaves the others alone.
    /// </summary>
    private static readonly SymbolScript.Kind[] AllSymbols = [lemon, cherry, thrisk, bell, diamond, coins, seven];

    private readonly HeadlessGame game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();

    public void Dispose()
    {
        Assert.Empty(game.Errors);
        game.Dispose();
    }

    [Fact]
    public void Each_charm_changes_its_own_symbols_and_no_other()
    {
        (Identifier Charm, SymbolScript.Modifier Modifier, float Chance, SymbolScript.Kind[] Symbols)[] charms =
        [
            (GeneralModCharm_Clicker,           repetition,    0.15f, [lemon, cherry]),
            (GeneralModCharm_ThriskBellBattery, battery,       0.06f, [thrisk, bell]),
            (GeneralModCharm_CrystalSphere,     chain,         0.12f, [diamond, coins, seven]),
            (GoldenKingMida,                    golden,        0.03f, AllSymbols),
            (Boardgame_C_Dealer,                instantReward, 0.05f, AllSymbols),
            (Boardgame_M_Capitalist,            thriskTicket,  0.03f, AllSymbols),
            (PuppetPersonalTrainer,             repetition,    0.25f, AllSymbols),
            (PuppetElectrician,                 battery,       0.05f, AllSymbols),
            (PuppetFortuneTeller,               chain,         0.25f, AllSymbols),
            (GoldenSymbol_Lemon,                golden,        0.2f,  [lemon]),
            (GoldenSymbol_Cherry,               golden,        0.2f,  [cherry]),
            (GoldenSymbol_Thrisk,               golden,        0.2f,  [thrisk]),
            (GoldenSymbol_Bell,                 golden,        0.2f,  [bell]),
            (GoldenSymbol_Diamond,              golden,        0.25f, [diamond]),
            (GoldenSymbol_Treasure,             golden,        0.25f, [coins]),
            (GoldenSymbol_Seven,                golden,        0.3f,  [seven]),
            (Boardgame_C_Bricks,                instantReward, 0.25f, [lemon]),
            (Boardgame_C_Wood,                  instantReward, 0.25f, [cherry]),
            (Boardgame_C_Sheep,                 instantReward, 0.15f, [thrisk]),
            (Boardgame_C_Wheat,                 instantReward, 0.15f, [bell]),
            (Boardgame_C_Stone,                 instantReward, 0.1f,  [diamond]),
            (Boardgame_C_Harbor,                instantReward, 0.1f,  [coins]),
            (Boardgame_C_Thief,                 instantReward, 0.1f,  [seven]),
            (Boardgame_M_Carriola,              thriskTicket,  0.2f,  [lemon]),
            (Boardgame_M_Shoe,                  thriskTicket,  0.2f,  [cherry]),
            (Boardgame_M_Ditale,                thriskTicket,  0.2f,  [thrisk]),
            (Boardgame_M_FerroDaStiro,          thriskTicket,  0.2f,  [bell]),
            (Boardgame_M_Car,                   thriskTicket,  0.2f,  [diamond]),
            (Boardgame_M_Ship,                  thriskTicket,  0.2f,  [coins]),
            (Boardgame_M_Hat,                   thriskTicket,  0.2f,  [seven]),
        ];
        // Thirty charms are checked against seven symbols and six modifiers each, and a chance of
        // 0 is expected wherever the row does not name the pair. The compared tuples carry charm,
        // symbol and modifier, so a failure tells which case it was.
        foreach (var (charm, modifier, chance, symbols) in charms)
        {
            Take(charm);
            foreach (var kind in AllSymbols)
                foreach (var other in new[] { instantReward, thriskTicket, golden, repetition, battery, chain })
                    Assert.Equal(
                        (charm, kind, other, other == modifier && symbols.Contains(kind) ? chance : 0),
                        (charm, kind, other, GameplayData.Symbol_ModifierChance_Get(kind, other)));
            // The charm has to go before the next is taken, or its chance would show up in the
            // next charm's results.
            ThrowAway(charm, isInitializationCall: false);
        }
    }

    [Fact]
    public void Puppets_tire_on_the_table_and_leave_after_their_fifth_round()
    {
        Take(PuppetPersonalTrainer, PuppetElectrician, PuppetFortuneTeller);
        // The values expected at the start of each pass, before one more shrink. The electrician
        // has a fifth of the others' chance, so 25, 20 and 15 stand beside 5, 4 and 3.
        foreach (var percent in new[] { 25, 20, 15, 10, 5 })
        {
            Assert.Equal((percent, percent / 5, percent), Percents());
            Shrink();
            // Only the second pass takes the detour through the drawer below.
            if (percent != 20)
                continue;
            DrawersScript.Unlock(0);
            PutInDrawer(PuppetElectrician, isInitializationCall: false, 0);
            // The electrician stood at 3 when he was put away and stays there, while the two
            // puppets on the table shrink from 15 to 10.
            Shrink();
            Assert.Equal(3, Percents().Electrician);
            Take(PuppetElectrician);
            // Undoes the extra shrink for the two that stayed on the table, so that all three
            // start the next pass at 15, 3 and 15.
            GameplayData.Powerup_PersonalTrainer_BonusSet(0.15f);
            GameplayData.Powerup_FortuneTeller_BonusSet(0.15f);
        }
        Assert.DoesNotContain(list_EquippedNormal, static charm => charm.archetype == Archetype.commonModPuppets);
        // The fifth shrink brings the chances to 0 and the puppets leave. Their stored values are
        // full again, ready for the next time they are taken.
        Assert.Equal((25, 5, 25), Percents());

        static void Shrink()
        {
            PuppetPersonalTrainer_ShrinkBonus();
            PuppetEletrician_ShrinkBonus();
            PuppetFortuneTeller_ShrinkBonus();
        }

        static (int Trainer, int Electrician, int Teller) Percents() =>
            (Percent(PuppetPersonalTrainer_BonusGet(false)), Percent(PuppetEletrician_BonusGet(false)),
                Percent(PuppetFortuneTeller_BonusGet(false)));
    }

    [Fact]
    public void King_dealer_and_landlord_grow_to_their_most_and_are_seen_only_until_then()
    {
        Take(GoldenKingMida, Boardgame_C_Dealer, Boardgame_M_Capitalist);
        // Time passes before the recording starts, so that the firings counted below come from the
        // growth alone.
        game.Run(seconds: 10);
        var firings = Firings();
        // Growing by nothing must leave neither a change nor a firing, or the count of 1 + 8 below
        // would be too high.
        GoldenKingMida_GrowValue(0);
        GoldenKingMida_GrowValue(3);
        // The king starts at 3 percent and gains two points for each unit: 3 + 3 * 2 = 9.
        Assert.Equal(9, Percent(GoldenKingMida_GetModChance(true)));
        Capitalist_GrowValue(GetPowerup_Quick(Boardgame_M_Capitalist)!);
        // Thirty passes are more than either needs to reach 25, so the later calls test that
        // growth stops there and is no longer shown.
        for (var time = 0; time < 30; time++)
        {
            GoldenKingMida_GrowValue(1);
            Capitalist_GrowValue(GetPowerup_Quick(CarBattery)!);
        }
        Assert.Equal((25, 25), (Percent(GoldenKingMida_GetModChance(true)), Percent(Capitalist_GetModChance(true))));
        // The firings are shown one after another, so the long queue has to play out before they
        // can be counted.
        game.RunUntil(static () => !PowerupTriggerAnimController.HasAnimations(), atMostSeconds: 300);
        // One firing takes the king from 3 to 9 in a single step, and eight more take him from 9
        // to 25 by two points each.
        Assert.Equal(1 + 8, firings.Count(static charm => charm == GoldenKingMida));
        // The landlord gains one point at a time, so the way from 3 to 25 takes 22 firings, the
        // single call before the loop included.
        Assert.Equal(22, firings.Count(static charm => charm == Boardgame_M_Capitalist));

        game.BeginRound();
        Rig(() => FifteenLemons);
        game.Spin();
        // The dealer started at 5 percent and gains one point from this spin.
        Assert.Equal(6, Percent(Dealer_GetModChance(true)));
    }

    [Fact]
    public void Puppets_come_when_nothing_is_missing_any_more()
    {
        var run = GameplayData.Instance!;
        game.BeginRound();
        // The number on either side of the goal: after 14 triggers the puppets are still locked,
        // and after 15 the spin unlocks them.
        foreach (var times in new[] { 14, 15 })
        {
            run.stats_ModifiedLemonTriggeredTimes = run.stats_ModifiedBellTriggeredTimes = run.stats_ModifiedSevenTriggeredTimes = times;
            // A grid without patterns keeps the spin from adding triggers of its own to the
            // numbers just set.
            Rig(static () => Nothing);
            game.Spin();
            Assert.All([PuppetPersonalTrainer, PuppetElectrician, PuppetFortuneTeller], charm => Assert.Equal(times == 15, IsUnlocked(charm)));
        }
        Assert.Equal(0, Data.GameData.UnlockStepsMissing_PuppetPersonalTrainer);
    }

    /// <summary>
    /// Rounds before the cast, because a float such as 0.29 may come out slightly below 29 when
    /// multiplied, and the cast alone would cut it to 28.
    /// </summary>
    private static int Percent(float chance) => (int)MathF.Round(chance * 100);
}
