/*
 * Copies the run's live state into fields that can be serialized: charms and enum values become
 * names, and big numbers become byte arrays. Save_Prepare is the entry point; it reads the charm,
 * store and red button classes, then calls one helper for each area of the record. The helpers
 * also run the array checks, so the saved arrays are complete and in order. Live values are the
 * source throughout, so a value changed after this call is not saved until it runs again.
 */
namespace Quarnvale;

/// <remarks>Before a save: live values into the fields that are written.</remarks>
public sealed partial class GameplayData
{
    /// <summary>
    /// Enum names can't contain a comma, so a joined list can be split again without escaping.
    /// </summary>
    private const char NameSeparator = ',';

    /// <summary>May run any number of times.</summary>
    public void Save_Prepare()
    {
        // The slot number is part of what is saved, so each slot is written, empty ones with the
        // name of undefined. That also overwrites the name of a charm that has since left the
        // slot.
        for (var slot = 0; slot < EquippedSlots; slot++)
            equippedPowerups[slot] = NameAt(PowerupScript.list_EquippedNormal, slot);
        for (var slot = 0; slot < SkeletonSlots; slot++)
            equippedPowerups_Skeleton[slot] = NameAt(PowerupScript.list_EquippedSkeleton, slot);
        for (var drawer = 0; drawer < DrawerSlots; drawer++)
            drawerPowerups[drawer] = NameAt(PowerupScript.array_InDrawer, drawer);
        // Here only the sequence counts, not fixed places, so the list is joined into one string.
        // Each entry must be non-null, as its identifier is read without a check.
        notBoughtPowerups = PlatformDataMaster.EnumListToString(
            PowerupScript.list_NotBought.ConvertAll(static charm => charm.identifier), NameSeparator);
        RedButtonScript.SavePlaces(this);

        _PowerupsData_PrepareForSerialization();
        _PowerupsSpecific_PrepareForSerialization();
        GraftCharms_PrepareForSerialization();

        for (var slot = 0; slot < StoreSlots; slot++)
            storePowerups[slot] = NameAt(StoreCapsuleScript.storePowerups, slot);
        // The store keeps these in static fields, outside the run, so they have to be brought into
        // the record to be saved with it.
        storeChainIndex_Array = StoreCapsuleScript.chainIndex_Array;
        storeChainIndex_PowerupIdentifier = StoreCapsuleScript.chainIndex_PowerupIdentifier;
        storeLastRandomIndex = StoreCapsuleScript._lastRandomIndex;
        _storeRestockExtraCost_ByteArray = _storeRestockExtraCost.ToByteArray();

        _Coins_PrepareForSerialization();
        _Debt_PrepareForSerialization();
        _Symbols_PrepareForSerialization();
        _Patterns_PrepareForSerialization();
        // Called for its effect: it corrects the length and fills null entries before the array is
        // written.
        _ExtraLuckEnsureArray(this);
        _Phone_PrepareForSerialization();
        RunModifiers_SavePreparing();
        _Ending_PrepareForSerialization();
        _GameStats_PrepareForSerialization();
    }

    /// <summary>
    /// The result is dropped; what matters is that the array is complete and in enum order, even if
    /// nothing has looked up a charm in this run yet.
    /// </summary>
    private void _PowerupsData_PrepareForSerialization() => _EnsurePowerupDataArray(this);

    private void _PowerupsSpecific_PrepareForSerialization()
    {
        _powerupTarotDeck_Reward_ByteArray = _powerupTarotDeck_Reward.ToByteArray();
        _powerupPoopBeetle_SymbolsIncreasetMultByteArray = _powerupPoopBeetle_SymbolsIncreaserMult.ToByteArray();
        _powerupCalendar_SymbolsIncreaserMultByteArray = _powerupCalendar_SymbolsIncreaserMult.ToByteArray();
        // Names are saved rather than numbers, so a saved charm keeps its meaning when the enum is
        // reordered. Renaming a member breaks the link to older saves.
        _powerupHoleCircle_CharmStr = PlatformDataMaster.EnumEntryToString(_powerupHoleCircle_CharmIdentifier);
        _powerupHoleRomboid_CharmStr = PlatformDataMaster.EnumEntryToString(_powerupHoleRomboid_CharmIdentifier);
        _powerupHoleCross_AbilityStr = PlatformDataMaster.EnumEntryToString(_powerupHoleCross_AbilityIdentifier);
        jimboAbilities_Selected_Str = PlatformDataMaster.EnumListToString(jimboAbilities_Selected, NameSeparator);
        JimboStringsEnsure();
        Powerup_GigaMushroom_SerializationPrepare();
        PowerupPareidoliaArrayEnsure();
        _powerupLimbo_PercIncr_AsBytes = _powerupLimbo_PercIncr.ToByteArray();
        _powerupManglev_Mult_AsBytes = _powerupManglev_Mult.ToByteArray();
        _powerupPokerDeck_Mult_AsBytes = _powerupPokerDeck_Mult.ToByteArray();
        _powerupExoticMatter_DeadlineMult_AsBytes = _powerupExoticMatter_DeadlineMult.ToByteArray();
        _powerupResurrection_ListOfCharmsToRespawn =
            PlatformDataMaster.EnumListToString(_powerupResurrection_PowerupsToRestock, NameSeparator);
    }

    private void GraftCharms_PrepareForSerialization() => graftCost_Bytes = graftCost.ToByteArray();

    private void _Coins_PrepareForSerialization()
    {
        // ToByteArray gives little-endian two's complement, sign included, so the BigInteger
        // constructor restores the same value at any size. For example, 300 becomes the bytes 2C
        // 01, and 200 becomes C8 00, where the last byte keeps it positive.
        coins_ByteArray = coins.ToByteArray();
        depositedCoins_ByteArray = depositedCoins.ToByteArray();
        interestEarned_ByteArray = interestEarned.ToByteArray();
        roundEarnedCoins_ByteArray = roundEarnedCoins.ToByteArray();
    }

    private void _Debt_PrepareForSerialization()
    {
        debtIndex_ByteArray = debtIndex.ToByteArray();
        debtOutOfRangeMult_ByteArray = debtOutOfRangeMult.ToByteArray();
    }

    private void _Symbols_PrepareForSerialization()
    {
        symbolsAvailable_AsString = [.. symbolsAvailable.Select(PlatformDataMaster.EnumEntryToString)];
        // The array has to be ensured before the loop: it may still be null or hold null records,
        // and the bytes must go into the records that are saved.
        foreach (var symbol in _EnsureSymbolsArray(this))
            symbol.extraValue_ByteArray = symbol.extraValue.ToByteArray();
        allSymbolsMultiplier_ByteArray = allSymbolsMultiplier.ToByteArray();
    }

    private void _Patterns_PrepareForSerialization()
    {
        patternsAvailable_AsString = [.. patternsAvailable.Select(PlatformDataMaster.EnumEntryToString)];
        // Unlike symbols, pattern records get no conversion here; the call only completes and
        // orders them.
        _EnsurePatternsArray(this);
        allPatternsMultiplier_ByteArray = allPatternsMultiplier.ToByteArray();
        _sixSixSix_CoinsLostTotal_ByteArray = _sixSixSix_CoinsLostTotal.ToByteArray();
    }

    private void _Phone_PrepareForSerialization()
    {
        phoneAbilitiesPickHistory_AsString = PlatformDataMaster.EnumListToString(phoneAbilitiesPickHistory, NameSeparator);
        _phone_AbilitiesToPick_String = PlatformDataMaster.EnumListToString(_phone_AbilitiesToPick, NameSeparator);
        nineNineNine_TotalRewardEarned_ByteArray = nineNineNine_TotalRewardEarned.ToByteArray();
    }

    private void RunModifiers_SavePreparing()
    {
        // This changes the live field too: a run that holds count or undefined has the default
        // card from here on, not just in the save.
        runModifierPicked = RealCard(runModifierPicked);
        runModifierPicked_AsString = PlatformDataMaster.EnumEntryToString(runModifierPicked);
    }

    private void _Ending_PrepareForSerialization() => rewardBoxDebtIndex_ByteArray = rewardBoxDebtIndex.ToByteArray();

    private void _GameStats_PrepareForSerialization() => stats_CoinsEarned_ByteArray = stats_CoinsEarned.ToByteArray();

    /// <summary>
    /// The length is tested first because a list may be shorter than the number of slots: slot 5 of
    /// a list of 2 gives undefined instead of an exception. The var pattern also matches null and
    /// only names the entry, so Exists is what decides whether the place is filled.
    /// </summary>
    private static string NameAt(IReadOnlyList<PowerupScript?> charms, int slot) => PlatformDataMaster.EnumEntryToString(
        slot < charms.Count && charms[slot] is var charm && charm.Exists() ? charm.identifier : PowerupScript.Identifier.undefined);

    /// <summary>
    /// The markers count and undefined are no cards, so they are replaced by the default card; any
    /// other value passes unchanged.
    /// </summary>
    private static RunModifierScript.Identifier RealCard(RunModifierScript.Identifier card) =>
        card is RunModifierScript.Identifier.count or RunModifierScript.Identifier.undefined
            ? RunModifierScript.Identifier.defaultModifier
            : card;
}
