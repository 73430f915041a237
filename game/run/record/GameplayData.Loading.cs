namespace Quarnvale;

/// <remarks>After a load: live values back from what was written, and repair of what an older or damaged save got wrong.</remarks>
public sealed partial class GameplayData
{
    /// <summary>
    /// Each charge is drawn, and each firing may repeat patterns. Only a symbol picture can fire more often in one deadline, and by
    /// then hardly any other symbol comes.
    /// </summary>
    private const int MostButtonCharges = 1000;

    /// <summary>Of what happens one by one. No run comes near: the longest bet buys 21 spins.</summary>
    private const int MostTimes = 100;

    /// <summary>Of the factors that scale luck. They are 1: nothing in the game changes them so far.</summary>
    private const float MostLuck = 2;

    /// <summary>Before one debt. The backwards clock alone can bring dozens at one press.</summary>
    private const int MostRounds = 10_000;

    /// <summary>The number that the bytes spell, lowest first; the default if there are none.</summary>
    public BigInteger BigIntegerFromByteArray(byte[]? byteArray, BigInteger defaultValue) =>
        byteArray is { Length: > 0 } ? new BigInteger(byteArray) : defaultValue;

    /// <summary>They only ever grow. A smaller one would let each deadline be paid before the player moves.</summary>
    private BigInteger FactorOfDebt(byte[]? stored, BigInteger least) => BigInteger.Max(BigIntegerFromByteArray(stored, least), least);

    private BigInteger AmountFromByteArray(byte[]? byteArray, BigInteger defaultValue, string name) =>
        NotNegative(BigIntegerFromByteArray(byteArray, defaultValue), defaultValue, name);

    /// <summary>For what is counted: a damaged file may hold less than nothing.</summary>
    private static BigInteger NotNegative(BigInteger amount, BigInteger defaultValue, string name)
    {
        if (amount >= 0)
            return amount;
        Log.Warning($"GameplayData.Load_Format() - {name} was below zero and is {defaultValue} now.");
        return defaultValue;
    }

    /// <summary>Once, before anything else reads the loaded run.</summary>
    public void Load_Format()
    {
        RngEnsure(resetForNewGame: false);
        equippedPowerups = Repaired(equippedPowerups, EquippedSlots, null, nameof(equippedPowerups));
        equippedPowerups_Skeleton = Repaired(equippedPowerups_Skeleton, SkeletonSlots, null, nameof(equippedPowerups_Skeleton));
        drawerPowerups = Repaired(drawerPowerups, DrawerSlots, null, nameof(drawerPowerups));

        _PowerupsData_RestoreFromSerialization();
        _PowerupsSpecific_RestoreFromSerialization();
        GraftCharms_RestoreFromSerialization();

        if (storePowerups is not { Length: StoreSlots })
        {
            Log.Error("GameplayData.Load_Format() - storePowerups array size is not correct!");
            storePowerups = Resized(storePowerups, StoreSlots, null);
        }
        temporaryDiscountPerSlot = Repaired(temporaryDiscountPerSlot, StoreSlots, 0, nameof(temporaryDiscountPerSlot));
        if (storeLastRandomIndex is < 0 or >= (int)PowerupScript.Identifier.count)
        {
            Log.Warning($"GameplayData.Load_Format() - {nameof(storeLastRandomIndex)} was {storeLastRandomIndex} and is 0 now.");
            storeLastRandomIndex = 0;
        }
        _storeRestockExtraCost = BigIntegerFromByteArray(_storeRestockExtraCost_ByteArray, 0);

        _Coins_RestoreFromSerialization();
        _Debt_RestoreFromSerialization();
        RepairCounts();
        RepairLuck();
        RepairDeadline();
        _Symbols_RestoreFromSerialization();
        _Patterns_RestoreFromSerialization();
        _ExtraLuckEnsureArray(this);
        _Phone_RestoreFromSerialization();
        RunModifiers_LoadFormat();
        _Ending_RestoreFromSerialization();
        _GameStats_RestoreFromSerialization();
    }

    private void _PowerupsData_RestoreFromSerialization()
    {
        var mended = 0;
        foreach (var charm in _EnsurePowerupDataArray(this))
        {
            var before = (charm.modifier, charm.buttonChargesMax, charm.buttonBurnOutCounter);
            if (charm.modifier is < PowerupScript.Modifier.none or >= PowerupScript.Modifier.count)
                charm.modifier = PowerupScript.Modifier.none;
            if (charm.buttonChargesMax is < 0 or > MostButtonCharges)
                charm.buttonChargesMax = Powerup_RedButtonMaxUses_Init(charm.IdentifierGetInferred());
            charm.buttonBurnOutCounter = Math.Min(charm.buttonBurnOutCounter, MostButtonCharges);
            if (before != (charm.modifier, charm.buttonChargesMax, charm.buttonBurnOutCounter))
                mended++;
        }
        if (mended > 0)
            Log.Warning($"GameplayData.Load_Format() - {mended} charms had impossible modifiers or charges, which are mended.");
    }

    private void _PowerupsSpecific_RestoreFromSerialization()
    {
        _powerupTarotDeck_Reward = BigIntegerFromByteArray(_powerupTarotDeck_Reward_ByteArray, 0);
        _powerupPoopBeetle_SymbolsIncreaserMult = BigIntegerFromByteArray(_powerupPoopBeetle_SymbolsIncreasetMultByteArray, 0);
        _powerupCalendar_SymbolsIncreaserMult = BigIntegerFromByteArray(_powerupCalendar_SymbolsIncreaserMultByteArray, 0);
        _powerupHoleCircle_CharmIdentifier =
            PlatformDataMaster.EnumEntryFromString(_powerupHoleCircle_CharmStr, PowerupScript.Identifier.undefined);
        _powerupHoleRomboid_CharmIdentifier =
            PlatformDataMaster.EnumEntryFromString(_powerupHoleRomboid_CharmStr, PowerupScript.Identifier.undefined);
        _powerupHoleCross_AbilityIdentifier =
            PlatformDataMaster.EnumEntryFromString(_powerupHoleCross_AbilityStr, AbilityScript.Identifier.undefined);
        jimboAbilities_Selected = PlatformDataMaster.EnumListFromString<JimboAbility>(jimboAbilities_Selected_Str, NameSeparator);
        Powerup_GigaMushroom_SerializationRestore();
        PowerupPareidoliaArrayEnsure();
        _powerupLimbo_PercIncr = FactorOfDebt(_powerupLimbo_PercIncr_AsBytes, 100);
        _powerupManglev_Mult = BigIntegerFromByteArray(_powerupManglev_Mult_AsBytes, 1);
        _powerupPokerDeck_Mult = BigIntegerFromByteArray(_powerupPokerDeck_Mult_AsBytes, 1);
        _powerupExoticMatter_DeadlineMult = FactorOfDebt(_powerupExoticMatter_DeadlineMult_AsBytes, 1);
        _powerupResurrection_PowerupsToRestock =
            PlatformDataMaster.EnumListFromString<PowerupScript.Identifier>(_powerupResurrection_ListOfCharmsToRespawn, NameSeparator);
    }

    private void GraftCharms_RestoreFromSerialization()
    {
        graftCost = BigIntegerFromByteArray(graftCost_Bytes, GRAFT_COST_DEFAULT);
        lastSurgeryCharmsMaterials = Repaired(
            lastSurgeryCharmsMaterials, GraftMaterialSlots, PowerupScript.Identifier.undefined, nameof(lastSurgeryCharmsMaterials));
    }

    private void _Coins_RestoreFromSerialization()
    {
        coins = AmountFromByteArray(coins_ByteArray, COINS_INITIAL, nameof(coins));
        depositedCoins = AmountFromByteArray(depositedCoins_ByteArray, COINS_DEPOSITED_INITIAL, nameof(depositedCoins));
        interestEarned = AmountFromByteArray(interestEarned_ByteArray, COINS_INTEREST_EARNED_INITIAL, nameof(interestEarned));
        roundEarnedCoins = BigIntegerFromByteArray(roundEarnedCoins_ByteArray, 0); // A 666 may have left less than nothing.
        thriskTickets = (long)NotNegative(thriskTickets, THRISK_TICKETS_INITIAL, nameof(thriskTickets));
    }

    private void _Debt_RestoreFromSerialization()
    {
        debtIndex = AmountFromByteArray(debtIndex_ByteArray, DEBT_INDEX_DEFAULT, nameof(debtIndex));
        debtOutOfRangeMult = FactorOfDebt(debtOutOfRangeMult_ByteArray, DEBT_OUT_OF_RANGE_MULTIPLIER_DEFAULT);
    }

    /// <summary>With a damaged number a round, a press or a pattern would never end.</summary>
    private void RepairCounts()
    {
        Repair(ref maxSpins, 1, MostTimes, MAX_BUYABLE_SPINS_PER_ROUND, nameof(maxSpins));
        Repair(ref extraSpins, 0, MostTimes, 0, nameof(extraSpins));
        // The round was paid for, so it is played: as long as the big bet makes it.
        Repair(ref spinsLeft, 0, MostTimes, spinsLeft < 0 ? 0 : maxSpins, nameof(spinsLeft));
        Repair(ref _redButtonActivationsMultiplier, 1, MostTimes, 1, nameof(_redButtonActivationsMultiplier));
        Repair(ref _abilityHoly_PatternsRepetitions, 0, MostTimes, 0, nameof(_abilityHoly_PatternsRepetitions));
        Repair(ref _phonePickMultiplier, 1, MostTimes, PHONE_PICK_MULTIPLIER_DEFAULT, nameof(_phonePickMultiplier));
        Repair(ref _phoneAbilitiesNumber, 1, MostTimes, PHONE_ABILITIES_NUM_DEFAULT, nameof(_phoneAbilitiesNumber));
    }

    /// <summary>With ten times the luck some charms bring another spin at every one, and the round never ends.</summary>
    private void RepairLuck()
    {
        Repair(ref powerupLuck, POWERUP_LUCK_MIN, MostLuck, POWERUP_LUCK_DEFAULT, nameof(powerupLuck));
        Repair(ref activationLuck, ACTIVATION_LUCK_MIN, MostLuck, ACTIVATION_LUCK_DEFAULT, nameof(activationLuck));
        Repair(ref storeLuck, STORE_LUCK_MIN, MostLuck, STORE_LUCK_DEFAULT, nameof(storeLuck));
    }

    private static void Repair<T>(ref T value, T least, T most, T instead, string name) where T : IComparable<T>
    {
        if (value.CompareTo(least) >= 0 && value.CompareTo(most) <= 0)
            return;
        Log.Warning($"GameplayData.Load_Format() - {name} was {value} and is {instead} now.");
        value = instead;
    }

    /// <summary>With damaged places on the trail the debt would be due at once, or never.</summary>
    private void RepairDeadline()
    {
        var played = (long)roundDeadlineTrail - roundDeadlineTrail_AtDeadlineBegin;
        var left = (long)roundOfDeadline - roundDeadlineTrail;
        if (roundDeadlineTrail_AtDeadlineBegin >= 0 && played is >= 0 and <= MostRounds && left is >= 0 and <= MostRounds)
            return;
        Log.Warning($"GameplayData.Load_Format() - {played} rounds of the deadline were played and {left} left. It begins anew.");
        (roundDeadlineTrail_AtDeadlineBegin, roundDeadlineTrail, roundOfDeadline) = (0, 0, ROUNDS_PER_DEADLINE_DEFAULT);
    }

    private void _Symbols_RestoreFromSerialization()
    {
        RestoreKinds(symbolsAvailable, symbolsAvailable_AsString, SymbolScript.Kind.undefined, SymbolScript.Kind.count);
        foreach (var symbol in _EnsureSymbolsArray(this))
            symbol.extraValue = BigIntegerFromByteArray(symbol.extraValue_ByteArray, SYMBOL_COINS_EXTRA_VALUE_DEFAULT);
        allSymbolsMultiplier = BigIntegerFromByteArray(allSymbolsMultiplier_ByteArray, ALL_SYMBOLS_MULTIPLIER_DEFAULT);
    }

    private void _Patterns_RestoreFromSerialization()
    {
        RestoreKinds(patternsAvailable, patternsAvailable_AsString, PatternScript.Kind.undefined, PatternScript.Kind.count);
        _EnsurePatternsArray(this);
        allPatternsMultiplier = BigIntegerFromByteArray(allPatternsMultiplier_ByteArray, ALL_PATTERNS_MULTIPLIER_DEFAULT);
        _sixSixSix_CoinsLostTotal = BigIntegerFromByteArray(_sixSixSix_CoinsLostTotal_ByteArray, 0);
    }

    private void _Phone_RestoreFromSerialization()
    {
        phoneAbilitiesPickHistory =
            PlatformDataMaster.EnumListFromString<AbilityScript.Identifier>(phoneAbilitiesPickHistory_AsString, NameSeparator);
        _phone_AbilitiesToPick =
            PlatformDataMaster.EnumListFromString<AbilityScript.Identifier>(_phone_AbilitiesToPick_String, NameSeparator);
        nineNineNine_TotalRewardEarned = BigIntegerFromByteArray(nineNineNine_TotalRewardEarned_ByteArray, 0);
    }

    private void RunModifiers_LoadFormat() => runModifierPicked = RealCard(
        PlatformDataMaster.EnumEntryFromString(runModifierPicked_AsString, RunModifierScript.Identifier.defaultModifier));

    private void _Ending_RestoreFromSerialization()
    {
        // Unlike a new run, a save without these bytes has no such deadline yet.
        rewardBoxDebtIndex = BigIntegerFromByteArray(rewardBoxDebtIndex_ByteArray, -1);
        if (rewardKind is (>= RewardBoxScript.RewardKind.DrawerKey0 and <= RewardBoxScript.RewardKind.DoorKey) or RewardBoxScript.RewardKind.Undefined)
            return;
        Log.Warning($"GameplayData.Load_Format() - the reward box held {rewardKind}. The open drawers decide anew.");
        rewardKind = RewardBoxScript.RewardKind.Undefined;
    }

    /// <summary>Unlike a new run, a save without these bytes has earned nothing.</summary>
    private void _GameStats_RestoreFromSerialization() => stats_CoinsEarned = BigIntegerFromByteArray(stats_CoinsEarned_ByteArray, 0);

    /// <summary>
    /// Refills the list from its saved names, leaving out what no longer names a kind. It stays when no kind is left: the
    /// reels can't turn without symbols.
    /// </summary>
    private static void RestoreKinds<T>(List<T> kinds, string?[]? names, T undefined, T count) where T : struct, Enum
    {
        List<T> known = [];
        foreach (var name in names ?? [])
        {
            var kind = PlatformDataMaster.EnumEntryFromString(name, undefined);
            if (Enum.IsDefined(kind) && !kind.Equals(undefined) && !kind.Equals(count))
                known.Add(kind);
        }
        if (known.Count == 0)
            return;
        kinds.Clear();
        kinds.AddRange(known);
    }

    private static T[] Repaired<T>(T[]? saved, int length, T filler, string name)
    {
        if (saved?.Length == length)
            return saved;
        Log.Warning($"GameplayData.Load_Format() - {name} array size is not correct! Has the game been updated?");
        return Resized(saved, length, filler);
    }

    private static T[] Resized<T>(T[]? saved, int length, T filler)
    {
        var array = new T[length];
        Array.Fill(array, filler);
        saved.AsSpan(0, Math.Min(saved?.Length ?? 0, length)).CopyTo(array);
        return array;
    }
}
