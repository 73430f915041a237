/*
 * Holds the run's drawable symbols with their extra value and spawn chance, and works out from
 * these and the charms what a symbol is worth, how heavily it weighs in the draw and what
 * multiplies all symbols. Setters clamp what they store; getters put the charms' bonuses on top at
 * the moment of asking and leave the stored figures alone. The draw walks the available list by
 * weight, so the list's order is part of what a seed gives. The rankings live in shared static
 * lists and are only as fresh as their last refresh.
 */
namespace Quarnvale;

/// <remarks>Which symbols the reels show, what they are worth and how often they come.</remarks>
public sealed partial class GameplayData
{
    /// <summary>
    /// Added to the weight, not multiplied: a symbol at 1.3 comes to 2.9 while its ability is
    /// available.
    /// </summary>
    private const float JimboManifestChance = 1.6f;

    /// <summary>The run's own list, in draw order.</summary>
    public static List<SymbolScript.Kind> SymbolsAvailable_GetAll(bool sanityCheck)
    {
        // A new empty list: what a caller adds to it without a run is lost.
        if (Instance is not { } run)
            return [];
        // The check only logs. An unaccepted kind stays in the list and is returned with the rest.
        if (sanityCheck)
        {
            foreach (var kind in run.symbolsAvailable)
            {
                if (kind is < SymbolScript.Kind.lemon or > SymbolScript.Kind.seven)
                    Log.Error($"SymbolsAvailable_GetAll(): Symbol '{kind}' is not accepted in the Available List");
            }
        }
        // The live list, not a copy: changing it changes the run and the draw.
        return run.symbolsAvailable;
    }

    /// <summary>
    /// Appends at the end of the draw order. A kind already present is skipped, so no symbol takes
    /// two shares of the draw.
    /// </summary>
    public static void SymbolsAvilable_Add(SymbolScript.Kind kind)
    {
        if (Instance is { } run && !run.symbolsAvailable.Contains(kind))
            run.symbolsAvailable.Add(kind);
    }

    public static void SymbolsAvilable_Remove(SymbolScript.Kind kind) => Instance?.symbolsAvailable.Remove(kind);

    /// <summary>Changes the draw order, and so what a seed gives: lowest value first.</summary>
    public static void SymbolsAvailable_OrderByBasicCoinsValue()
    {
        // The minus turns a highest-first sort round: values 2 and 7 become -2 and -7, and -2
        // comes first. The cache is the one that the ranking by chance passes too.
        if (Instance is { } run)
            SortHighestFirst(run.symbolsAvailable, kind => -Symbol_CoinsValue_GetBasic(kind), ref _symbolChancesCache);
    }

    /// <summary>
    /// The kind's number is its index in the run's symbol array. Gives null without a run, for a
    /// negative number or for one past the end, and the accessors built on it turn that into a
    /// default or do nothing.
    /// </summary>
    public static SymbolData? _SymbolDataFind(SymbolScript.Kind kind)
    {
        if (Instance is not { } run)
            return null;
        var symbols = _EnsureSymbolsArray(run);
        return kind >= 0 && (int)kind < symbols.Length ? symbols[(int)kind] : null;
    }

    public static int Symbol_CoinsValue_GetBasic(SymbolScript.Kind kind) => SymbolScript.GetBasicCoins(kind);

    public static BigInteger Symbol_CoinsValueExtra_Get(SymbolScript.Kind kind) => _SymbolDataFind(kind)?.extraValue ?? 0;

    /// <summary>A symbol loses at most half of its basic value.</summary>
    public static void Symbol_CoinsValueExtra_Set(SymbolScript.Kind kind, BigInteger value) =>
        _SymbolDataFind(kind)?.extraValue = BigInteger.Max(value, -(Symbol_CoinsValue_GetBasic(kind) / 2));

    /// <summary>
    /// Goes through the setter, so the floor cuts each step, not the total. With a basic value of 5
    /// the floor is -2: adding -3 to 0 stores -2, and adding 3 afterwards gives 1, not 0.
    /// </summary>
    public static void Symbol_CoinsValueExtra_Add(SymbolScript.Kind kind, BigInteger value) =>
        Symbol_CoinsValueExtra_Set(kind, Symbol_CoinsValueExtra_Get(kind) + value);

    public static void Symbol_CoinsValueExtra_Reset(SymbolScript.Kind kind) =>
        Symbol_CoinsValueExtra_Set(kind, SYMBOL_COINS_EXTRA_VALUE_DEFAULT);

    /// <summary>What one symbol is worth when it scores, all charms included; at least 1.</summary>
    public static BigInteger Symbol_CoinsOverallValue_Get(SymbolScript.Kind kind)
    {
        // Asked anew on each call. A new bonus belongs in this list: there it enters the sum and
        // also makes the remembered result stale when it changes.
        ReadOnlySpan<BigInteger> parts =
        [
            Symbol_CoinsValue_GetBasic(kind),
            Symbol_CoinsValueExtra_Get(kind),
            PowerupScript.PoopBeetle_ExtraCoinsForAllSymbolsGet(true, kind),
            PowerupScript.ShroomsBonusGet(kind),
            PowerupScript.ConsolationPrizeBonusGet(kind),
            PowerupScript.SteamLocomotive_SymbolsBonus_Get(kind),
            PowerupScript.CigarettesGetSymbolBonus(kind),
            PowerupScript.VineShroomsBonusGet_Min0(kind),
            PowerupScript.GiantShroom_MultiplierBonusGet(kind),
            PowerupScript.CrystalSkullMultiplierGet(kind),
            PowerupScript.GraftGarbageS_GetBonus(kind),
        ];
        var factor = Powerup_PokerDeck_Mult;
        // Only real symbols have a place in the table of remembered results; anything else is
        // worked out each time.
        if (!SymbolScript.IsSymbol(kind))
            return Worth(parts, factor);

        // The rankings ask in every frame, and each sum of large numbers takes memory.
        ref var last = ref _symbolWorths[(int)kind];
        // Writes through the reference into the table. The span lasts only for this call, so its
        // parts are copied to an array for the next comparison.
        if (last.Factor != factor || !parts.SequenceEqual(last.Parts))
            last = (parts.ToArray(), factor, Worth(parts, factor));
        return last.Worth;

        // Static, so it can depend on nothing but the parts and the factor, which are exactly what
        // the remembered result is checked against. Parts that sum to 7 with a factor of 2 give
        // 14; a sum of -3 gives 1.
        static BigInteger Worth(ReadOnlySpan<BigInteger> parts, BigInteger factor)
        {
            var sum = BigInteger.Zero;
            foreach (var part in parts)
                sum += part;
            return BigInteger.Max(sum * factor, 1);
        }
    }

    public static float Symbol_Chance_GetBasic(SymbolScript.Kind kind) => SymbolScript.GetBasicChance(kind);

    /// <summary>The weight of a kind in the draw.</summary>
    public static float Symbol_Chance_Get(SymbolScript.Kind kind, bool considerPowerups, bool considerScratchAndWin)
    {
        // A kind without data weighs 1, before any charm is asked.
        if (_SymbolDataFind(kind) is not { } symbol)
            return 1;
        var chance = symbol.spawnChance;
        if (!considerPowerups)
            return chance;
        // Six and nine have no share in the weighted draw with charms considered, whatever chance
        // is stored for them. Asked without charms, the stored chance has already been returned
        // above.
        if (kind is SymbolScript.Kind.six or SymbolScript.Kind.nine)
            return 0;

        chance += PictureChance(kind);
        if (Powerup_Jimbo_IsAbilityAvailable(ManifestAbility(kind), true))
            chance += JimboManifestChance;
        chance += PowerupScript.MagicPotion_SymbolChanceIncr(kind);
        if (considerScratchAndWin)
            chance += PowerupScript.ScratchAndWin_ChanceBonusGet(true, kind);
        // Comes last, so that expired meds override every bonus above. The floor of 0 keeps the
        // running sum in the draw from going down.
        return PowerupScript.ExpiredMeds_SettingChancesToZeroForSymbol(kind, true) ? 0 : Math.Max(chance, 0);
    }

    /// <summary>
    /// Both sides take the same flags, or the shares would not add up to 100. A weight of 1.3 in a
    /// sum of 5.2 gives 25. The kind should be in the available list, as only those enter the sum.
    /// </summary>
    public static float Symbol_Chance_GetAsPercentage(SymbolScript.Kind kind, bool considerPowerups, bool considerScratchAndWin) =>
        Symbol_Chance_Get(kind, considerPowerups, considerScratchAndWin) * 100 / SumOfChances(considerPowerups, considerScratchAndWin);

    public static void Symbol_Chance_Set(SymbolScript.Kind kind, float value) =>
        _SymbolDataFind(kind)?.spawnChance = Math.Max(value, SYMBOL_CHANCE_MIN_VALUE);

    /// <summary>
    /// Adds to the stored chance, not to the result of Symbol_Chance_Get, which would write the
    /// charms' passing bonuses into the run.
    /// </summary>
    public static void Symbol_Chance_Add(SymbolScript.Kind kind, float value)
    {
        if (_SymbolDataFind(kind) is { } symbol)
            Symbol_Chance_Set(kind, symbol.spawnChance + value);
    }

    /// <summary>Draws the symbol of one cell. Only while a run exists.</summary>
    public static SymbolScript.Kind Symbol_GetRandom_BasedOnSymbolChance()
    {
        var available = SymbolsAvailable_GetAll(sanityCheck: false);
        // One step of the stream picks a point on the line of all weights laid end to end. Weights
        // 1.3, 1.3 and 1 make 3.6; a draw of 2 passes the first, at 1.3, and stops at the second,
        // at 2.6.
        var drawn = R.Rng_SymbolsChance.Range(0f, SumOfChances(considerPowerups: true, considerScratchAndWin: true));
        var sum = 0f;
        foreach (var kind in available)
        {
            // Same flags and same order as in SumOfChances, so that the running sum rounds alike
            // and ends on the very total that bounded the draw.
            sum += Symbol_Chance_Get(kind, considerPowerups: true, considerScratchAndWin: true);
            if (drawn <= sum)
                return kind;
        }
        Log.Error("GameplayMaster: Symbol_GetBasedOnSymbolChance: code shouldn'treach here!");
        // Ignores the weights and takes a second step of the stream, which shifts all later draws.
        return R.Rng_SymbolsChance.Choose(available);
    }

    /// <summary>Refreshes the ranking by value. Every frame, before the ranking by chance.</summary>
    public static void SymbolsValueList_Order() => Rank(
        SymbolsAvailable_GetAll(sanityCheck: false), Symbol_CoinsOverallValue_Get, ref _symbolCoinsOverAllValueCache,
        _symbolsOrderedByHighestValueToLowest, _mostValuableSymbols, _leastValuableSymbols);

    /// <summary>
    /// Hands out the shared list without refreshing it. Treat it as read-only; a reference that is
    /// kept shows later refreshes too.
    /// </summary>
    public static List<SymbolScript.Kind> SymbolsValueList_Get() => _symbolsOrderedByHighestValueToLowest;

    public static List<SymbolScript.Kind> MostValuableSymbols_GetList() => _mostValuableSymbols;

    public static List<SymbolScript.Kind> LeastValuableSymbols_GetList() => _leastValuableSymbols;

    /// <summary>Refreshes the ranking by chance, without the scratch card's bonus, which itself asks this ranking.</summary>
    public static void SymbolsChanceList_Order() => Rank(
        SymbolsAvailable_GetAll(sanityCheck: false),
        kind => Symbol_Chance_Get(kind, considerPowerups: true, considerScratchAndWin: false), ref _symbolChancesCache,
        _symbolsOrderedByHighestChanceToLowest, _mostProbableSymbols, _leastProbableSymbols);

    /// <summary>
    /// Ordered without the scratch card's bonus, so it can differ from the weights that the draw
    /// uses.
    /// </summary>
    public static List<SymbolScript.Kind> SymbolsChanceList_Get() => _symbolsOrderedByHighestChanceToLowest;

    public static List<SymbolScript.Kind> MostProbableSymbols_GetList() => _mostProbableSymbols;

    public static List<SymbolScript.Kind> LeastProbableSymbols_GetList() => _leastProbableSymbols;

    /// <summary>What every pattern's coins are multiplied with on the symbols' side; at least 1.</summary>
    public static BigInteger AllSymbolsMultiplierGet(bool considerPowerups)
    {
        if (Instance is not { } run)
            return ALL_SYMBOLS_MULTIPLIER_DEFAULT;
        // Additions gather in the sum and multiplications in the factor, and the two meet only at
        // the end, so the order of the charms doesn't matter.
        var sum = run.allSymbolsMultiplier;
        var factor = BigInteger.One;
        if (considerPowerups)
        {
            var modifiedCharms = PowerupScript.ModifiedPowerups_GetCount(PowerupScript.Modifier.symbolMultiplier);
            // The graded card makes each modified charm double the factor instead of adding 2.
            // Three of them give a factor of 8 rather than 6 more in the sum.
            if (PowerupScript.IsEquipped_Quick(PowerupScript.Identifier._Graft_GradedCard))
                factor <<= modifiedCharms;
            else
                sum += 2 * modifiedCharms;
            sum += PowerupScript.TarotDeckRewardGet(true);
            sum += PowerupScript.PentacleBonusGet(true);
            sum += PowerupScript.ThriskPetSymbolsMultiplierBonus(true);
            sum += PowerupScript.VoiceMail_MultiplierBonusGet(true);
            sum += PowerupScript.Garbage_MultiplierBonusGet(true);
            sum += PowerupScript.AllIn_MultiplierBonusGet(true);
            sum += PowerupScript.DarkLotus_MultiplierBonus_Get(true);
            sum += PowerupScript.ShoppingCart_MultiplierBonusGet(true);
            sum += Powerup_Jimbo_IsAbilityAvailable(JimboAbility.Good_SymbMult, true) ? 5 : 0;
            sum += PowerupScript.Calendar_GetSymbolsMultiplierBonus(true);
            sum += PowerupScript.RingBell_BonusGet();
            sum += PowerupScript.Hourglass_SymbolsMultiplierBonusGet(true);
            sum += SymbolModifier_SMult_Quantity;
            factor *= PowerupScript.GabibbhMultiplierGet(true);
            factor *= PowerupScript.EvilDealBonusMultiplier();
        }
        // These two count even when the caller leaves the charms out.
        sum += PowerupScript.GraftGarbageM_GetBonus();
        factor *= PowerupScript.ManglevMultiplier();
        // Each side is raised to 1 by itself, so a sum of -2 with a factor of 3 gives 3.
        return BigInteger.Max(sum, 1) * BigInteger.Max(factor, 1);
    }

    public static void AllSymbolsMultiplierSet(BigInteger value) => Instance?.allSymbolsMultiplier = BigInteger.Max(value, 1);

    /// <summary>
    /// Starts from the stored multiplier, since the getter's result already contains bonuses.
    /// Adding -5 to 2 stores 1.
    /// </summary>
    public static void AllSymbolsMultiplierAdd(BigInteger value)
    {
        if (Instance is { } run)
            AllSymbolsMultiplierSet(run.allSymbolsMultiplier + value);
    }

    public static void allSymbolsMultiplierReset() => AllSymbolsMultiplierSet(ALL_SYMBOLS_MULTIPLIER_DEFAULT);

    private static float SumOfChances(bool considerPowerups, bool considerScratchAndWin)
    {
        var sum = 0f;
        foreach (var kind in SymbolsAvailable_GetAll(sanityCheck: false))
            sum += Symbol_Chance_Get(kind, considerPowerups, considerScratchAndWin);
        return sum;
    }

    /// <summary>
    /// Whatever isn't named counts as seven. Six and nine don't get here, because Symbol_Chance_Get
    /// returns before asking.
    /// </summary>
    private static float PictureChance(SymbolScript.Kind kind) => kind switch
    {
        SymbolScript.Kind.lemon => PowerupScript.LemonPicture_ChanceIncreaseGet(true),
        SymbolScript.Kind.cherry => PowerupScript.CherryPicture_ChanceIncreaseGet(true),
        SymbolScript.Kind.thrisk => PowerupScript.ThriskPicture_ChanceIncreaseGet(true),
        SymbolScript.Kind.bell => PowerupScript.BellPicture_ChanceIncreaseGet(true),
        SymbolScript.Kind.diamond => PowerupScript.DiamondPicture_ChanceIncreaseGet(true),
        SymbolScript.Kind.coins => PowerupScript.CoinsPicture_ChanceIncreaseGet(true),
        _ => PowerupScript.SevenPicture_ChanceIncreaseGet(true),
    };

    /// <summary>
    /// Lemon to coins share an ability in pairs, so one ability raises both weights of its pair.
    /// </summary>
    private static JimboAbility ManifestAbility(SymbolScript.Kind kind) => kind switch
    {
        SymbolScript.Kind.lemon or SymbolScript.Kind.cherry => JimboAbility.Good_LemonCherryManifest,
        SymbolScript.Kind.thrisk or SymbolScript.Kind.bell => JimboAbility.Good_ThriskBellManifest,
        SymbolScript.Kind.diamond or SymbolScript.Kind.coins => JimboAbility.Good_DiamondChestsManifest,
        _ => JimboAbility.Good_SevenManifest,
    };
}
