/*
 * Checks that a run survives its JSON save, and that damaged, outdated or impossible saves load
 * into a playable run. Most tests save a run, change the parsed JSON tree, load its text and then
 * look at the record, the getters of GameplayData and the lines in run.Logged. Those lines matter
 * as much as the values: a test that expects none shows that the loader took the save as sound.
 * Since Load puts a new state under the static getters, arrays taken from the record earlier must
 * be fetched again after it.
 */
using System.Reflection;
using System.Text.Json.Nodes;

namespace Quarnvale.Tests;

public sealed class SavedRunTests
{
    private const int Charms = (int)PowerupScript.Identifier.count;

    [Fact]
    public void A_run_goes_on_where_it_was_saved()
    {
        using var run = new Run();
        GameplayData.CoinsSet(BigInteger.Pow(7, 900));
        GameplayData.DebtIndexSet(11);
        GameplayData.SpinsLeftSet(4);
        GameplayData.RoundEarnedCoinsSet(-300);
        GameplayData.GraftCost = -129;
        GameplayData.RunModifier_SetCurrent(RunModifierScript.Identifier.bigDebt, setByPlayer: false);
        run.Record.symbolsAvailable.Reverse();
        run.Record.phoneAbilitiesPickHistory.AddRange([AbilityScript.Identifier.discount1, AbilityScript.Identifier.discount1]);
        run.Record.jimboAbilities_Selected.Add(GameplayData.JimboAbility.Good_Luck);
        GameplayData._EnsurePatternsArray(run.Record)[3].extraValue = double.PositiveInfinity;
        // The store stream and one charm's own stream are moved off their start, so a load that
        // merely began them anew from the seed would be noticed.
        for (var i = 0; i < 5; i++)
            R.Rng_Store.Raw();
        R.Rng_Powerup(PowerupScript.Identifier.Jimbo)!.Raw();
        var saved = run.Save();
        // These draws come after the save and move the three streams on. Loading has to take them
        // back to the saved position, so that the same three numbers are drawn again.
        var next = Draws();

        run.Load(saved);

        Assert.Equal(next, Draws());
        Assert.Equal(BigInteger.Pow(7, 900), GameplayData.CoinsGet());
        Assert.Equal(11, GameplayData.DebtIndexGet());
        Assert.Equal((4, -300), (GameplayData.SpinsLeftGet(), GameplayData.RoundEarnedCoinsGet()));
        Assert.Equal(-129, GameplayData.GraftCost);
        Assert.Equal(RunModifierScript.Identifier.bigDebt, GameplayData.RunModifier_GetCurrent());
        Assert.Equal(SymbolScript.Kind.seven, run.Record.symbolsAvailable[0]);
        Assert.Equal(2, run.Record.phoneAbilitiesPickHistory.Count);
        Assert.Equal([GameplayData.JimboAbility.Good_Luck], run.Record.jimboAbilities_Selected);
        // JSON has no number for infinity, so this value needs a form of its own in the save.
        Assert.Equal(double.PositiveInfinity, run.Record.patternsData![3].extraValue);
        Assert.Empty(run.Logged);
        // The draws compared above moved the streams again. The second load undoes that, and only
        // then can a new save match the first one letter by letter.
        run.Load(saved);
        Assert.Equal(saved, run.Save());

        static uint[] Draws() => [R.Rng_Store.Raw(), R.Rng_Phone.Raw(), R.Rng_Powerup(PowerupScript.Identifier.Jimbo)!.Raw()];
    }

    [Fact]
    public void Every_number_of_a_run_comes_back_from_its_save()
    {
        // Fields whose value after a load is rightly not the one set here. A new field belongs in
        // this list only if something else decides its value, since being listed takes it out of
        // the check.
        string[] othersDecide =
        [
            // Copied from the store at each save; there is none here.
            nameof(GameplayData.storeChainIndex_Array), nameof(GameplayData.storeChainIndex_PowerupIdentifier), nameof(GameplayData.storeLastRandomIndex),
            // Says only whether this record was looked through.
            nameof(GameplayData._isPowerupsDataEnsured),
            // A run that goes on begins with the first price again.
            nameof(GameplayData.runMod_Specific_GraftConsequences_Price),
        ];
        using var run = new Run();
        var expected = new Dictionary<FieldInfo, string>();
        foreach (var field in typeof(GameplayData).GetFields())
        {
            // Constants and other static fields are no part of the record. A null from Other skips
            // the types it has no case for, such as strings, arrays and enums: a boxed enum does
            // not match the int pattern.
            if (othersDecide.Contains(field.Name) || field.IsStatic || Other(field.GetValue(run.Record)) is not { } value)
                continue;
            field.SetValue(run.Record, value);
            expected[field] = $"{field.Name}: {value}";
        }
        // Without this floor the test would also pass if reflection found no fields, because two
        // empty lists are equal.
        Assert.True(expected.Count > 150);
        run.Load(run.Save());
        // Keys and Values of a dictionary run in the same order, so the two lists line up. The
        // field name stands in each text to show which number was lost.
        Assert.Equal(expected.Values, expected.Keys.Select(field => $"{field.Name}: {field.GetValue(run.Record)}"));

        // The value must differ from the one a new record has, or a field missing from the save
        // would go unnoticed. The steps are small because Load mends impossible numbers, and a
        // mended one would fail the comparison.
        static object? Other(object? value) => value switch
        {
            BigInteger number => number + 3,
            int number => number + 3,
            long number => number + 3,
            float number => number + 0.25f,
            bool isTrue => !isTrue,
            _ => null,
        };
    }

    [Fact]
    public void The_saved_form_holds_fields_by_name()
    {
        // A seed is saved without its sign: -5 becomes 4294967296 - 5 = 4294967291.
        using var run = new Run(-5);
        GameplayData.CoinsSet(128);
        GameplayData.DebtIndexSet(-129);
        var saved = JsonNode.Parse(run.Save())!.AsObject();

        Assert.Equal(["seed", "rngRunMod", "rngSymbolsMod"], saved.Select(field => field.Key).Take(3));
        Assert.Equal("sixSixSixSeen", saved.Last().Key);
        // Big numbers are saved as two's complement bytes, lowest first. 128 needs the second byte
        // 0, as 128 alone would read as -128; -129 is 127 - 256, hence 127 and 255.
        Assert.Equal("[128,0]", saved["coins_ByteArray"]!.ToJsonString());
        Assert.Equal("[127,255]", saved["debtIndex_ByteArray"]!.ToJsonString());
        Assert.Equal("""{"seed":4294967291,"stateIndex":0,"randomNumber":4294967291}""", saved["rngStore"]!.ToJsonString());
        // Place 49 is the last of 50. An empty place is saved by the name undefined and not left
        // out.
        Assert.Equal("undefined", (string?)saved["equippedPowerups"]![49]);
        Assert.Equal("lemon", (string?)saved["symbolsAvailable_AsString"]![0]);
        Assert.Equal(
            ["powerupIdentifierAsString", "boughtTimes", "modifier", "buttonBurnOutCounter", "buttonChargesCounter",
                "buttonChargesCounter_Absolute", "buttonChargesMax", "resellBonus", "charmSpecificRng"],
            saved["powerupsData"]![0]!.AsObject().Select(field => field.Key));
        Assert.False(saved.ContainsKey("coins"));
        Assert.False(saved.ContainsKey("runMod_Specific_GraftConsequences_Price"));
        Assert.True(saved.ContainsKey("victoryDeathConditionMet"));
    }

    [Fact]
    public void What_cannot_be_is_told_and_mended()
    {
        using var run = new Run();
        // The single byte 200 reads as 200 - 256 = -56, so coins and debt index are both negative
        // here. The only charm record stands first in its array, yet belongs to LuckyCat, whose
        // place is found by name.
        run.Load("""
            {
                "coins_ByteArray": [200], "debtIndex_ByteArray": [200], "thriskTickets": -7, "rewardKind": 0, "storeLastRandomIndex": -5,
                "powerupsData": [{ "powerupIdentifierAsString": "LuckyCat", "modifier": 99, "buttonChargesMax": 2000000000 }]
            }
            """);
        Assert.Equal((13, 0, GameplayData.THRISK_TICKETS_INITIAL), (GameplayData.CoinsGet(), GameplayData.DebtIndexGet(), GameplayData.ThriskTicketsGet()));
        Assert.Equal((RewardBoxScript.RewardKind.Undefined, 0), (run.Record.rewardKind, run.Record.storeLastRandomIndex));
        var charm = run.Record.powerupsData![(int)PowerupScript.Identifier.LuckyCat];
        Assert.Equal((PowerupScript.Modifier.none, 0), (charm.modifier, charm.buttonChargesMax));
        Assert.Equal(6, run.Logged.Count(static line => line.Contains("Load_Format")));
    }

    /// <summary>Each of these happens one by one: with such a number a round, a press or a spin would never end.</summary>
    [Fact]
    public void Impossible_counts_are_mended_and_the_paid_round_is_played()
    {
        // The number still fits an int, so parsing accepts it and only a check of its range can
        // stop it.
        const int never = 2_000_000_000;
        using var run = new Run();
        var saved = JsonNode.Parse(run.Save())!.AsObject();
        (saved["maxSpins"], saved["spinsLeft"]) = (21, never);
        foreach (var name in new[] { "extraSpins", "_redButtonActivationsMultiplier", "_abilityHoly_PatternsRepetitions", "_phonePickMultiplier" })
            saved[name] = never;
        saved["_phoneAbilitiesNumber"] = 0;
        saved["activationLuck"] = 9.5f;
        saved["roundOfDeadline"] = never;
        saved["powerupsData"]![(int)PowerupScript.Identifier.PissJar]!["buttonBurnOutCounter"] = never;
        run.Load(saved.ToJsonString());
        // Spins left fall back to the maximum of 21, which is itself possible and stays as saved.
        Assert.Equal((21, 21, 0), (GameplayData.SpinsLeftGet(), GameplayData.MaxSpins_Get(), GameplayData.ExtraSpinsGet(false)));
        Assert.Equal((1, 0), (GameplayData.RedButtonActivationsMultiplierGet(false, false), GameplayData.AbilityHoly_PatternsRepetitions));
        Assert.Equal((1, 3), (GameplayData.PhonePickMultiplierGet(false), GameplayData.PhoneAbilitiesNumber_Get()));
        // The burn-out counter is cut to 1000 and not cleared, while the impossible round leaves
        // the full three rounds to the deadline.
        Assert.Equal((1000, 3), (GameplayData.Powerup_ButtonBurnedOut_Get(PowerupScript.Identifier.PissJar), GameplayData.RoundsLeftToDeadline()));
        Assert.Equal(1, GameplayData.ActivationLuckGet());
        // One line for each mended number: spins left, the four names of the loop, the number of
        // phone abilities, luck, round and burn-out counter.
        Assert.Equal(9, run.Logged.Count);
    }

    [Fact]
    public void What_an_old_file_lacks_is_as_in_a_new_run()
    {
        using var run = new Run();
        // Of the streams, only the phone has a state here. It keeps its number 9, while the cards
        // stream, which is missing, starts from the saved seed 7 at step 0.
        run.Load("""{ "seed": 7, "rngPhone": { "seed": 7, "stateIndex": 2, "randomNumber": 9 } }""");
        Assert.Equal(13, GameplayData.CoinsGet());
        Assert.Equal(7, run.Record.symbolsAvailable.Count);
        Assert.Equal(7, GameplayData.MaxEquippablePowerupsGet(false));
        Assert.Equal(9u, R.Rng_Phone.randomNumber);
        Assert.Equal((7u, 0u), (R.Rng_Cards.randomNumber, R.Rng_Cards.stateIndex));
        // These two differ on purpose.
        Assert.Equal(-1, run.Record.rewardBoxDebtIndex);
        Assert.Equal(0, GameplayData.Stats_CoinsEarned_Get());
    }

    /// <summary>
    /// Array names in the save with the length each must have after loading. The last length
    /// follows the charm enum, so a new charm needs no change here.
    /// </summary>
    public static TheoryData<string, int> SavedArrays => new()
    {
        { "equippedPowerups", 50 },
        { "equippedPowerups_Skeleton", 5 },
        { "drawerPowerups", 4 },
        { "storePowerups", 4 },
        { "temporaryDiscountPerSlot", 4 },
        { "lastSurgeryCharmsMaterials", 4 },
        { "extraLuckEntries", 20 },
        { "symbolsData", 9 },
        { "patternsData", 16 },
        { "powerupsData", Charms },
    };

    [Theory]
    [MemberData(nameof(SavedArrays))]
    public void Arrays_of_any_length_are_made_whole(string name, int length)
    {
        using var run = new Run();
        var saved = JsonNode.Parse(run.Save())!.AsObject();
        var whole = saved[name]!.AsArray();
        // Null stands for a missing array, 0 for an empty one and 2 for one cut short. The last is
        // two too long: for 50 places, entries 50 and 51 repeat entries 0 and 1.
        foreach (var kept in new int?[] { null, 0, 2, length + 2 })
        {
            // A JSON node can have only one parent, so the entries are cloned out of the whole
            // array. That array stays intact in its variable after the first pass has taken it out
            // of the tree.
            saved[name] = kept is { } count
                ? new JsonArray([.. Enumerable.Range(0, count).Select(i => whole[i % length]?.DeepClone())])
                : null;
            run.Load(saved.ToJsonString());
            var again = JsonNode.Parse(run.Save())!;
            Assert.Equal(length, again[name]!.AsArray().Count);
            // Slot 3 is the last of four, so reading it would fail on an array that had stayed too
            // short.
            Assert.Equal(0, GameplayData.StoreTemporaryDiscountPerSlotGet(3));
            Assert.Empty(GameplayData.LastSurgeryCharmsMaterials_Get()!);
        }
        Assert.NotEmpty(run.Logged);
    }

    [Fact]
    public void Records_find_their_places_by_name()
    {
        using var run = new Run();
        GameplayData._EnsureSymbolsArray(run.Record)[1].spawnChance = 42;
        var charms = GameplayData._EnsurePowerupDataArray(run.Record);
        charms[^1].boughtTimes = 3;
        var saved = JsonNode.Parse(run.Save())!.AsObject();

        // A changed order alone loses nothing: the record with chance 42 returns to place 1, and
        // no warning is logged.
        Swap(saved["symbolsData"]!.AsArray(), 0, 1);
        run.Load(saved.ToJsonString());
        Assert.Equal(42, run.Record.symbolsData![1].spawnChance);
        Assert.Empty(run.Logged);

        // Two charms were renamed since; a third stands in the place of the last.
        saved["powerupsData"]![10]!["powerupIdentifierAsString"] = "OldCharm";
        saved["powerupsData"]![11]!["powerupIdentifierAsString"] = "OlderCharm";
        // The last charm's record now lies at place 12, and loading must bring it home along with
        // its boughtTimes of 3.
        Swap(saved["powerupsData"]!.AsArray(), 12, Charms - 1);
        run.Load(saved.ToJsonString());
        charms = GameplayData._EnsurePowerupDataArray(run.Record);
        // Code that looks a charm up by its number relies on this: the record at place n is that
        // of identifier n.
        Assert.Equal(Enumerable.Range(0, Charms), charms.Select(charm => (int)charm.IdentifierGetInferred()));
        Assert.Equal(3, charms[^1].boughtTimes);
        Assert.Equal(
            [
                "Warning: Warning! PowerupData for LuckyCat was not found. Created new data.",
                "Warning: Warning! PowerupData for LuckyCatFat was not found. Created new data.",
                "Warning: Some Powerups Run-Data might be lost. Ctrl+Tab to close, or just wait a few seconds.",
            ],
            run.Logged);
    }

    [Fact]
    public void An_update_with_one_charm_more_and_one_less_leaves_the_others_their_records()
    {
        using var run = new Run();
        // Each charm gets its own number plus one, so the count tells later whose record it was.
        foreach (var charm in GameplayData._EnsurePowerupDataArray(run.Record))
            charm.boughtTimes = 1 + (int)charm.IdentifierGetInferred();
        var saved = JsonNode.Parse(run.Save())!.AsObject();
        var charms = saved["powerupsData"]!.AsArray();
        var dropped = charms[0]!.DeepClone();
        // The array keeps its length, but the first charm's record is gone, the others have moved
        // down by one and an unknown name stands last. A check of the length alone would see
        // nothing wrong.
        dropped["powerupIdentifierAsString"] = "OldCharm";
        charms.RemoveAt(0);
        charms.Add(dropped);
        run.Load(saved.ToJsonString());
        // Charm 0 has a new record with 0 purchases, while charm 1 still has 2, charm 2 has 3 and
        // so on up to the last.
        Assert.Equal([0, .. Enumerable.Range(2, Charms - 1)], GameplayData._EnsurePowerupDataArray(run.Record).Select(static charm => (int)charm.boughtTimes));
    }

    [Fact]
    public void Names_that_are_gone_are_left_out()
    {
        using var run = new Run();
        var saved = JsonNode.Parse(run.Save())!.AsObject();
        // The name count does parse as a member of the enum but is no symbol, so it has to be
        // dropped like the unknown name and the null.
        saved["symbolsAvailable_AsString"] = new JsonArray("seven", "gone", "count", null, "lemon");
        // No usable name is left here, and instead of an empty list the run gets all 11 patterns
        // back.
        saved["patternsAvailable_AsString"] = new JsonArray("gone", null);
        saved["runModifierPicked_AsString"] = "goneCard";
        saved["phoneAbilitiesPickHistory_AsString"] = "discount1,gone,extraSpace";
        run.Load(saved.ToJsonString());
        Assert.Equal([SymbolScript.Kind.seven, SymbolScript.Kind.lemon], run.Record.symbolsAvailable);
        Assert.Equal(11, run.Record.patternsAvailable.Count);
        Assert.Equal(RunModifierScript.Identifier.defaultModifier, GameplayData.RunModifier_GetCurrent());
        Assert.Equal([AbilityScript.Identifier.discount1, AbilityScript.Identifier.extraSpace], run.Record.phoneAbilitiesPickHistory);
        // Only the unknown name in the comma-separated history is logged. Those in the two arrays
        // and the unknown card are passed over silently.
        Assert.Equal(["Warning: PlatformDataMaster.EnumListFromString(): Failed parsing of string to enum. String: gone"], run.Logged);
    }

    private static void Swap(JsonArray array, int one, int other)
    {
        // Both nodes are cloned because a node that already has a parent cannot be put in a second
        // place.
        var (first, second) = (array[one]!.DeepClone(), array[other]!.DeepClone());
        (array[one], array[other]) = (second, first);
    }
}
