/*
 * Works out how likely each kind of symbol is to carry each modifier, and rolls for it. A chance
 * is the stored base of the kind, where the modifier has one, plus the bonuses of charms.
 * SymbolModifiersChancesRecomputeAll writes these sums into one threshold array per kind, and
 * Symbol_Modifier_GetRandom compares its draws with those arrays only. A changed base or charm
 * therefore counts in rolls only after the next recompute. Both steps translate array positions
 * through SymbolScript.ModifierFromArrayIndex, so they must go on sharing that order.
 */
namespace Quarnvale;

/// <remarks>How likely a drawn symbol carries each modifier. All chances are summed in single precision, in this order.</remarks>
public sealed partial class GameplayData
{
    /// <summary>
    /// Added to a chance as it is, so 0.15 means 15 percentage points, not 15 percent of the chance
    /// so far.
    /// </summary>
    private const float SacredChance = 0.15f;
    private const float SacredBatteryChance = 0.05f;

    /// <summary>Symbols with the SMult modifier scored in this deadline.</summary>
    public static long SymbolModifier_SMult_Quantity
    {
        get => Instance?._symbModifier_SMult ?? 0;
        set => Instance?._symbModifier_SMult = value;
    }

    /// <summary>From 0 to 1, and beyond with many charms.</summary>
    public static float Symbol_ModifierChance_Get(SymbolScript.Kind symbolKind, SymbolScript.Modifier modifier)
    {
        // Six and nine give 0 without a log entry, while another kind without a record is reported
        // as an error.
        if (Instance is null || symbolKind is SymbolScript.Kind.six or SymbolScript.Kind.nine)
            return 0;
        if (_SymbolDataFind(symbolKind) is not { } symbol)
        {
            Log.Error($"Symbol_ModifierChance_Get: Symbol kind not recognized: {symbolKind}");
            return 0;
        }

        // Float addition rounds at each step, so adding the same bonuses in another order can
        // change the last digits and turn a close roll.
        float chance;
        switch (modifier)
        {
            case SymbolScript.Modifier.instantReward:
                chance = symbol.modifierChance01_InstantReward + BoardgameCChance(symbolKind);
                chance += PowerupScript.Dealer_GetModChance(true);
                // The sacred charms serve a different group of kinds per modifier. With
                // _999_TheBody equipped, lemon and cherry gain 0.15 here, thrisk and bell gain it
                // for thriskTicket, and the precious kinds for golden.
                chance += SacredBonus(PowerupScript.Identifier._999_TheBody, IsLemonOrCherry(symbolKind), SacredChance);
                break;
            case SymbolScript.Modifier.thriskTicket:
                chance = symbol.modifierChance01_ThriskTicket + BoardgameMChance(symbolKind);
                chance += PowerupScript.Capitalist_GetModChance(true);
                chance += SacredBonus(PowerupScript.Identifier._999_TheBody, IsThriskOrBell(symbolKind), SacredChance);
                break;
            case SymbolScript.Modifier.golden:
                chance = symbol.modifierChance01_Golden + GoldenSymbolChance(symbolKind);
                chance += PowerupScript.GoldenKingMida_GetModChance(true);
                chance += SacredBonus(PowerupScript.Identifier._999_TheBody, IsPrecious(symbolKind), SacredChance);
                break;
            case SymbolScript.Modifier.repetition:
                // For repetition, battery and chain the general charm counts only for the
                // modifier's own group of kinds, while the puppet's bonus goes to all kinds that
                // get this far.
                chance = symbol.modifierChance01_Repetition;
                chance += IsLemonOrCherry(symbolKind) ? PowerupScript.GeneralModCharm_Clicker_GetModChance(true) : 0;
                chance += SacredBonus(PowerupScript.Identifier._999_TheBlood, IsLemonOrCherry(symbolKind), SacredChance);
                chance += PowerupScript.PuppetPersonalTrainer_BonusGet(true);
                break;
            case SymbolScript.Modifier.battery:
                chance = symbol.modifierChance01_Battery;
                chance += IsThriskOrBell(symbolKind) ? PowerupScript.GeneralModCharm_ThriskBellBattery_GetModChance(true) : 0;
                // _999_TheBlood gives only 0.05 here, but 0.15 for repetition and chain.
                chance += SacredBonus(PowerupScript.Identifier._999_TheBlood, IsThriskOrBell(symbolKind), SacredBatteryChance);
                chance += PowerupScript.PuppetEletrician_BonusGet(true);
                break;
            case SymbolScript.Modifier.chain:
                chance = symbol.modifierChance01_Chain;
                chance += IsPrecious(symbolKind) ? PowerupScript.GeneralModCharm_CrystalBall_GetModChance(true) : 0;
                chance += SacredBonus(PowerupScript.Identifier._999_TheBlood, IsPrecious(symbolKind), SacredChance);
                chance += PowerupScript.PuppetFortuneTeller_BonusGet(true);
                break;
            case SymbolScript.Modifier.Revenge:
                // From here on the modifiers have no stored base in SymbolData; their chance comes
                // from charms and run modifiers alone.
                chance = PowerupScript.Lover1_GetChance(true)
                    + PowerupScript.Heresy_RevengeModChance()
                    + PowerupScript.Violence_RevengeModChance()
                    + PowerupScript.Lust_RevengeModChance();
                break;
            case SymbolScript.Modifier.SMult:
                chance = PowerupScript.OldOnesSigils_RisingModifierBonus(true);
                break;
            case SymbolScript.Modifier.Interest:
                chance = PowerupScript.CosmicCat_PercentageBonus(true) / 100 + PowerupScript.Avarice_InterestsSymbModBonus(true);
                break;
            case SymbolScript.Modifier.Copy:
                // The charm counts in percent and 100f turns that into a fraction: 25 becomes
                // 0.25.
                chance = PowerupScript.AmalgamaPercentageLeft(true) / 100f + RunModifierScript.MFunc_HerdMentality_CopyModChance();
                break;
            // Modifier none ends here too, and leaves with 0 before the bonus below is added.
            default:
                Log.Error($"Symbol_ModifierChance_Get: Modifier not recognized: {modifier}");
                return 0;
        }

        // Goes to every modifier handled above, even one whose own sum is 0.
        chance += PowerupScript.MadEmperorBonus(true, true);
        if (modifier == SymbolScript.Modifier.Revenge)
            chance += PowerupScript.EvilCharms_Sloth_BonusGet(symbolKind, true);
        return chance;
    }

    public static float Symbol_ModifierChance_GetAsPercentage(SymbolScript.Kind symbolKind, SymbolScript.Modifier modifier) =>
        Symbol_ModifierChance_Get(symbolKind, modifier) * 100;

    /// <summary>
    /// Changes the stored base only, never below 0 and with no upper limit. The threshold arrays
    /// stay as they are until the next recompute.
    /// </summary>
    public static void Symbol_ModifierChance_Set(SymbolScript.Kind symbolKind, SymbolScript.Modifier modifier, float value)
    {
        if (_SymbolDataFind(symbolKind) is not { } symbol)
            return;
        value = Math.Max(value, 0);
        // Only thriskTicket, golden and chain can be stored here; another modifier logs an error
        // and changes nothing.
        switch (modifier)
        {
            case SymbolScript.Modifier.thriskTicket:
                symbol.modifierChance01_ThriskTicket = value;
                break;
            case SymbolScript.Modifier.golden:
                symbol.modifierChance01_Golden = value;
                break;
            case SymbolScript.Modifier.chain:
                symbol.modifierChance01_Chain = value;
                break;
            case SymbolScript.Modifier.none:
                Log.Error("Symbol_ModifierChance_Set: Modifier is none. nonsense to set its chance");
                break;
            default:
                Log.Error($"Symbol_ModifierChance_Set: Modifier not recognized: {modifier}");
                break;
        }
    }

    /// <summary>
    /// Starts from the stored field and not from Symbol_ModifierChance_Get, whose result already
    /// holds the charm bonuses; they would be stored and then added again. Set applies the floor,
    /// so a base of 0.02 with -0.05 added becomes 0.
    /// </summary>
    public static void Symbol_ModifierChance_Add(SymbolScript.Kind symbolKind, SymbolScript.Modifier modifier, float value)
    {
        if (_SymbolDataFind(symbolKind) is not { } symbol)
            return;
        switch (modifier)
        {
            case SymbolScript.Modifier.thriskTicket:
                Symbol_ModifierChance_Set(symbolKind, modifier, symbol.modifierChance01_ThriskTicket + value);
                break;
            case SymbolScript.Modifier.golden:
                Symbol_ModifierChance_Set(symbolKind, modifier, symbol.modifierChance01_Golden + value);
                break;
            case SymbolScript.Modifier.chain:
                Symbol_ModifierChance_Set(symbolKind, modifier, symbol.modifierChance01_Chain + value);
                break;
            case SymbolScript.Modifier.none:
                Log.Error("Symbol_ModifierChance_Add: Modifier is none. nonsense to add to its chance");
                break;
            default:
                Log.Error($"Symbol_ModifierChance_Add: Modifier not recognized: {modifier}");
                break;
        }
    }

    /// <summary>Fixes the chances that rolls are compared with. Before symbols are drawn.</summary>
    public static void SymbolModifiersChancesRecomputeAll()
    {
        // Kinds that are not in this list keep the thresholds from their last computation.
        foreach (var kind in SymbolsAvailable_GetAll(sanityCheck: false))
            _SymbolsModifiersChancesCompute(kind);
    }

    public static void _SymbolsModifiersChancesCompute(SymbolScript.Kind symbolKind)
    {
        // Leaves when there is no run or the kind has no array, as with six and nine. Otherwise
        // this is the run's own array, so the loop writes straight into the run.
        if (Instance?.SymbolsModChanceArrayRef_Get(symbolKind) is not { } chances)
            return;
        for (var i = 0; i < modChancesN; i++)
            chances[i] = Symbol_ModifierChance_Get(symbolKind, SymbolScript.ModifierFromArrayIndex(i));
    }

    /// <summary>
    /// Rolls one symbol's modifier against the chances last computed. Takes ten draws whatever comes out; of several
    /// successes the smallest draw wins, of equal ones the later.
    /// </summary>
    public static SymbolScript.Modifier Symbol_Modifier_GetRandom(SymbolScript.Kind symbolKind)
    {
        // These checks come before the draws, so a symbol that cannot have a modifier leaves the
        // stream where it was.
        if (Instance is not { } run || _SymbolDataFind(symbolKind) is null)
            return SymbolScript.Modifier.none;
        if (run.SymbolsModChanceArrayRef_Get(symbolKind) is not { } chances)
            return SymbolScript.Modifier.none;

        // The buffer belongs to the run and is reused, so a roll normally allocates nothing.
        var draws = OfModifiers(ref run.modifierChanceFloats);
        // All draws are taken before any is compared. Stopping at the first success would make
        // later rolls depend on earlier results, and the same seed would run differently once a
        // chance changes.
        for (var i = 0; i < draws.Length; i++)
            draws[i] = R.Rng_SymbolsMod.Value;

        var best = float.MaxValue;
        var index = -1;
        for (var i = 0; i < draws.Length; i++)
        {
            // The strict comparison means that a chance of 0 never succeeds, not even on a draw of
            // 0. With chances 0.15 and 0.05 and draws 0.10 and 0.04 both succeed, and the second
            // wins for its smaller draw; a draw of 0.06 there would fail and leave the first.
            if (draws[i] < chances[i] && draws[i] <= best)
            {
                best = draws[i];
                index = i;
            }
        }
        // The index is still -1 when nothing succeeded, so ModifierFromArrayIndex has to accept
        // that value.
        return SymbolScript.ModifierFromArrayIndex(index);
    }

    /// <summary>The chances that rolls for this kind are compared with; nothing for six and nine, which carry no modifier.</summary>
    public float[]? SymbolsModChanceArrayRef_Get(SymbolScript.Kind symbolKind)
    {
        // Passing the fields by ref lets OfModifiers put a new array into the run itself, so later
        // calls get the same one.
        switch (symbolKind)
        {
            case SymbolScript.Kind.lemon: return OfModifiers(ref modifierChanceFloats_SuccessThreshold_Lemons);
            case SymbolScript.Kind.cherry: return OfModifiers(ref modifierChanceFloats_SuccessThreshold_Cherry);
            case SymbolScript.Kind.thrisk: return OfModifiers(ref modifierChanceFloats_SuccessThreshold_Thrisks);
            case SymbolScript.Kind.bell: return OfModifiers(ref modifierChanceFloats_SuccessThreshold_Bells);
            case SymbolScript.Kind.diamond: return OfModifiers(ref modifierChanceFloats_SuccessThreshold_Diamonds);
            case SymbolScript.Kind.coins: return OfModifiers(ref modifierChanceFloats_SuccessThreshold_Treasures);
            case SymbolScript.Kind.seven: return OfModifiers(ref modifierChanceFloats_SuccessThreshold_Sevens);
            case SymbolScript.Kind.six or SymbolScript.Kind.nine: return null;
            default:
                Log.Error($"SymbolsModChanceArrayRef_Get(): errror!!! Cannot compute for this symbol: {symbolKind}");
                return null;
        }
    }

    /// <summary>A loaded array may be missing or too short.</summary>
    private static float[] OfModifiers(ref float[] values)
    {
        // The pattern fails for null and for any other length. The new array is all zeros and
        // takes nothing over from the old one, so as thresholds it lets no roll succeed until the
        // chances are computed again.
        if (values is not { Length: modChancesN })
            values = new float[modChancesN];
        return values;
    }

    /// <summary>
    /// This group and the two below share no kind, and together they cover the seven kinds that
    /// have a threshold array. A new kind needs a place in one of them to get the sacred and
    /// general charm bonuses.
    /// </summary>
    private static bool IsLemonOrCherry(SymbolScript.Kind kind) => kind is SymbolScript.Kind.lemon or SymbolScript.Kind.cherry;

    private static bool IsThriskOrBell(SymbolScript.Kind kind) => kind is SymbolScript.Kind.thrisk or SymbolScript.Kind.bell;

    private static bool IsPrecious(SymbolScript.Kind kind) =>
        kind is SymbolScript.Kind.diamond or SymbolScript.Kind.coins or SymbolScript.Kind.seven;

    /// <summary>
    /// Whether the charm is equipped is asked only for kinds that it concerns.
    /// </summary>
    private static float SacredBonus(PowerupScript.Identifier charm, bool concernsKind, float bonus) =>
        concernsKind && PowerupScript.IsEquipped_Quick(charm) ? bonus : 0;

    /// <summary>
    /// Here and in the two tables below, the last arm stands for seven. It would also take any
    /// other kind, but Symbol_ModifierChance_Get turns away six, nine and kinds without a record
    /// before it asks.
    /// </summary>
    private static float BoardgameCChance(SymbolScript.Kind kind) => kind switch
    {
        SymbolScript.Kind.lemon => PowerupScript.BoardgameC_Bricks_GetModChance(true),
        SymbolScript.Kind.cherry => PowerupScript.BoardgameC_Wood_GetModChance(true),
        SymbolScript.Kind.thrisk => PowerupScript.BoardgameC_Sheep_GetModChance(true),
        SymbolScript.Kind.bell => PowerupScript.BoardgameC_Wheat_GetModChance(true),
        SymbolScript.Kind.diamond => PowerupScript.BoardgameC_Stone_GetModChance(true),
        SymbolScript.Kind.coins => PowerupScript.BoardgameC_Harbor_GetModChance(true),
        _ => PowerupScript.BoardgameC_Thief_GetModChance(true),
    };

    /// <summary>
    /// Counts towards thriskTicket, as the table above does towards instantReward.
    /// </summary>
    private static float BoardgameMChance(SymbolScript.Kind kind) => kind switch
    {
        SymbolScript.Kind.lemon => PowerupScript.BoardgameM_Carriola_GetModChance(true),
        SymbolScript.Kind.cherry => PowerupScript.BoardgameM_Shoe_GetModChance(true),
        SymbolScript.Kind.thrisk => PowerupScript.BoardgameM_Ditale_GetModChance(true),
        SymbolScript.Kind.bell => PowerupScript.BoardgameM_FerroDaStiro_GetModChance(true),
        SymbolScript.Kind.diamond => PowerupScript.BoardgameM_Car_GetModChance(true),
        SymbolScript.Kind.coins => PowerupScript.BoardgameM_Ship_GetModChance(true),
        _ => PowerupScript.BoardgameM_Hat_GetModChance(true),
    };

    /// <summary>
    /// Counts towards golden, on top of the stored base and before the bonuses that do not depend
    /// on one kind.
    /// </summary>
    private static float GoldenSymbolChance(SymbolScript.Kind kind) => kind switch
    {
        SymbolScript.Kind.lemon => PowerupScript.GoldenSymbol_Lemon_GetModChance(true),
        SymbolScript.Kind.cherry => PowerupScript.GoldenSymbol_Cherry_GetModChance(true),
        SymbolScript.Kind.thrisk => PowerupScript.GoldenSymbol_Thrisk_GetModChance(true),
        SymbolScript.Kind.bell => PowerupScript.GoldenSymbol_Bell_GetModChance(true),
        SymbolScript.Kind.diamond => PowerupScript.GoldenSymbol_Diamond_GetModChance(true),
        SymbolScript.Kind.coins => PowerupScript.GoldenSymbol_Coins_GetModChance(true),
        _ => PowerupScript.GoldenSymbol_Seven_GetModChance(true),
    };
}
