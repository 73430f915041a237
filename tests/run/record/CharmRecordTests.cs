/*
 * Checks what single charms keep in the run's record: the abilities Jimbo draws, values that must
 * outlive a save, and answers for identifiers that are no charm or when there is no run at all.
 * The tests call GameplayData's static methods without a prefix and reach the record behind them
 * through Run. xUnit builds the class anew for each test, so each begins with its own Run and
 * disposes it afterwards. Several tests end on an empty log, because odd input has to be taken
 * quietly.
 */
using static Quarnvale.GameplayData;

namespace Quarnvale.Tests;

public sealed class CharmRecordTests : IDisposable
{
    private readonly Run run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void Jimbo_draws_the_same_abilities_for_the_same_seed()
    {
        Powerup_Jimbo_ReshuffleAndReset();
        Assert.Equal(
            [JimboAbility.Bad_3LessSpins, JimboAbility.Good_SymbMult, JimboAbility.Good_LemonCherryManifest], Powerup_Jimbo_AbilitiesGet());
        // A value of -1 means that the drawn set has no limit of rounds.
        Assert.Equal(-1, Powerup_Jimbo_RoundsLeft);

        // Remembers for each first ability how many rounds came with it. The first of the three is
        // the bad one, the other two lie in the range of good ones.
        var roundsOf = new Dictionary<JimboAbility, int>();
        for (var i = 0; i < 100; i++)
        {
            Powerup_Jimbo_ReshuffleAndReset();
            var abilities = Powerup_Jimbo_AbilitiesGet()!;
            Assert.Equal(3, abilities.Distinct().Count());
            Assert.All(abilities[1..], ability => Assert.InRange(ability, JimboAbility.Good_Repetitions, JimboAbility.Good_FreeRestocks));
            roundsOf[abilities[0]] = Powerup_Jimbo_RoundsLeft;
        }
        // Sorted by the enum's order, four of the six bad abilities last without limit, the fifth
        // for 5 rounds and the sixth for 3. A hundred draws must have met all six, or the list
        // would be shorter.
        Assert.Equal([-1, -1, -1, -1, 5, 3], roundsOf.OrderBy(entry => entry.Key).Select(entry => entry.Value));
        // The draw before the loop and the hundred inside it make 101, and three random numbers
        // for each give 303. Any additional draw would shift the abilities of existing seeds.
        Assert.Equal(303u, R.Rng_Powerup(PowerupScript.Identifier.Jimbo)!.stateIndex);
    }

    [Fact]
    public void Jimbo_works_on_the_table()
    {
        Powerup_Jimbo_AbilitiesGet()!.AddRange(
            [JimboAbility.Bad_666Chance3, JimboAbility.Good_SymbMult, JimboAbility.Good_PatternsMult, JimboAbility.Good_SevenManifest]);
        // The abilities are in the list already, but the charm isn't on the table, so these are
        // the plain values.
        Assert.Equal((0.015f, 0.5f, 1, 1), Values());
        // Only now do the abilities count: the chance rises by 0.03, sevens go from 0.5 to 2.1,
        // and the multipliers from 1 to 6 and from 1 to 3.
        PowerupScript.dict_IdentifierToInstance[PowerupScript.Identifier.Jimbo] = new PowerupScript { equippedChached = true };
        Assert.Equal((0.015f + 0.03f, 2.1f, 6, 3), Values());

        static (float, float, BigInteger, BigInteger) Values() => (
            SixSixSix_ChanceGet(considerMaximum: true),
            Symbol_Chance_Get(SymbolScript.Kind.seven, considerPowerups: true, considerScratchAndWin: true),
            AllSymbolsMultiplierGet(considerPowerups: true),
            AllPatternsMultiplierGet(considerPowerups: true));
    }

    [Fact]
    public void Every_Jimbo_ability_has_a_text()
    {
        var texts = TextCatalogue.Texts("English");
        Assert.Equal(18, jimboAbilityKeys.Count);
        Assert.All(jimboAbilityKeys.Values, key => Assert.NotEmpty(texts[key]));
    }

    [Fact]
    public void What_is_no_charm_has_no_record()
    {
        // Both values are enum members that stand for no charm. Writing to them must change
        // nothing, and reading gives 0, none or -1.
        foreach (var identifier in new[] { PowerupScript.Identifier.undefined, PowerupScript.Identifier.count })
        {
            Powerup_BoughtTimes_Increase(identifier);
            Powerup_Modifier_Set(identifier, PowerupScript.Modifier.devious, updatePowerup: true);
            Assert.Equal((0, PowerupScript.Modifier.none), (Powerup_BoughtTimes_Get(identifier), Powerup_Modifier_Get(identifier)));
            Assert.Equal(-1, Powerup_ButtonChargesMax_Get(identifier));
        }
        Assert.Empty(run.Logged);
    }

    [Fact]
    public void Charms_remember_across_a_save()
    {
        // The amount is larger than any built-in integer type holds, so the save has to keep it as
        // a number of any length.
        Powerup_GigaMushroom_SymbolValueSet(SymbolScript.Kind.bell, BigInteger.Pow(10, 40));
        // A negative value comes back as 0.
        Powerup_GigaMushroom_SymbolValueSet(SymbolScript.Kind.seven, -4);
        PowerupHoleCross_AbilitySet(AbilityScript.Identifier.discount1);
        PowerupResurrection_AddCharm(PowerupScript.Identifier.Cross);
        PowerupResurrection_AddCharm(PowerupScript.Identifier.Jimbo);
        Powerup_Sacrifice_BonusPatternMult = 5_000_000_000;
        // Only two entries, fewer than there are patterns, as a file might hold them. Loading has
        // to cope with the short list and still find the 2 for horizontal2.
        run.Record._powerupPareidolia_PatternBonuses = [1, 2];
        run.Load(run.Save());

        Assert.Equal(BigInteger.Pow(10, 40), Powerup_GigaMushroom_SymbolValueGet(SymbolScript.Kind.bell));
        Assert.Equal(0, Powerup_GigaMushroom_SymbolValueGet(SymbolScript.Kind.seven));
        Assert.Equal(AbilityScript.Identifier.discount1, PowerupHoleCross_AbilityGet());
        // Looking without pop leaves the charm in the queue, so the next line gets Cross again.
        // Then they leave in the order they came, and an empty queue gives undefined.
        Assert.Equal(PowerupScript.Identifier.Cross, PowerupResurrection_GetNextPowerup(pop: false));
        Assert.Equal(PowerupScript.Identifier.Cross, PowerupResurrection_GetNextPowerup(pop: true));
        Assert.Equal(PowerupScript.Identifier.Jimbo, PowerupResurrection_GetNextPowerup(pop: true));
        Assert.Equal(PowerupScript.Identifier.undefined, PowerupResurrection_GetNextPowerup(pop: true));
        Assert.Equal(5_000_000_000, Powerup_Sacrifice_BonusPatternMult);
        Assert.Equal(2, Powerup_PareidoliaMultiplierBonus_Get(PatternScript.Kind.horizontal2));
        Powerup_PareidoliaMultiplierBonus_Set(PatternScript.Kind.count, 7);
        Assert.Equal(0, Powerup_PareidoliaMultiplierBonus_Get(PatternScript.Kind.count));
        Assert.Empty(run.Logged);
    }

    [Fact]
    public void Without_a_run_reading_is_neutral()
    {
        // With no record to read, the two calls below must simply return. After that sums read as
        // 0, factors as 1, and a missing booking as -1.
        Data.GameData.inst = null;
        Powerup_Jimbo_ReshuffleAndReset();
        SymbolsValueList_Order();
        Assert.Equal((0f, 1f, 0f), (LuckGet(), ActivationLuckGet(), SixSixSix_ChanceGet(considerMaximum: false)));
        Assert.Equal((1, 1), (Symbol_CoinsOverallValue_Get(SymbolScript.Kind.lemon), AllPatternsMultiplierGet(considerPowerups: true)));
        Assert.Equal(SymbolScript.Modifier.none, Symbol_Modifier_GetRandom(SymbolScript.Kind.lemon));
        Assert.Equal(-1, SixSixSix_BookedSpinGet());
        Assert.Equal(1, RedButtonActivationsMultiplierGet(considerPowerups: true, imActuallyTriggering: true));
        Assert.Empty(run.Logged);
    }
}
