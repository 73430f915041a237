namespace Quarnvale;

public static partial class RunModifierScript
{
    private static readonly Dictionary<Identifier, CatalogueEntry> Catalogue = new()
    {
        [Identifier.defaultModifier] = new(Rarity.common, "DEFAULT_NO_MOD", "Card Default Modifier"),
        [Identifier.phoneEnhancer] = new(Rarity.epic, "PHONE_ENHANCER", "Card Phone Enhancer"),
        [Identifier.redButtonOverload] = new(Rarity.epic, "RED_BUTTON_OVERLOAD", "Card Red Button Overload"),
        [Identifier.smallerStore] = new(Rarity.common, "SMALLER_STORE", "Card Smaller Store"),
        [Identifier.smallItemPool] = new(Rarity.rare, "SMALL_ITEM_POOL", "Card Small Item Pool"),
        [Identifier.interestsGrow] = new(Rarity.uncommon, "INTEREST_GROW", "Card Interests Grow"),
        [Identifier.lessSpaceMoreDiscount] = new(Rarity.uncommon, "LESS_SPACE_MORE_DISCOUNT", "Card Less Space More Discount"),
        [Identifier.smallRoundsMoreRounds] = new(Rarity.common, "SMALL_ROUNDS_MORE_ROUNDS", "Card Small Rounds More Rounds"),
        [Identifier.oneRoundPerDeadline] = new(Rarity.common, "ONE_ROUND_PER_DEADLINE", "Card One Round Per Deadline"),
        [Identifier.headStart] = new(Rarity.common, "HEAD_START", "Card Head Start"),
        [Identifier.extraPacks] = new(Rarity.common, "EXTRA_PACKS", "Card Extra Packs"),
        [Identifier._666BigBetDouble_SmallBetNoone] = new(Rarity.uncommon, "666_SMALL_BET_SAFE", "Card 666 Small Bet Safe"),
        [Identifier._666DoubleChances_JackpotRecovers] = new(Rarity.uncommon, "666_JACKPOTS_RECOVERS", "Card 666 Jackpots Recovers"),
        [Identifier._666LastRoundGuaranteed] = new(Rarity.rare, "666_LAST_ROUND_GUARANTEED", "Card 666 Last Round"),
        [Identifier.drawerTableModifications] = new(Rarity.uncommon, "DRAWERS_TABLE_MOD", "Card Drawers Table Mod"),
        [Identifier.drawerModGamble] = new(Rarity.rare, "DRAWERS_MOD_GAMBLE", "Card Drawers Mod Gamble"),
        [Identifier.halven2SymbolsChances] = new(Rarity.rare, "HALVEN_2_SYMBOLS", "Card Halven 2 Symbols"),
        [Identifier.charmsRecycling] = new(Rarity.common, "CHARMS_RECYCLE", "Card Charms Recycle"),
        [Identifier.allCharmsStoreModded] = new(Rarity.epic, "ALL_STORE_MODDED", "Card All Store Modded"),
        [Identifier.bigDebt] = new(Rarity.common, "BIG_DEBT", "Card Big Debt"),
        [Identifier.Graft_ViciousCicle] = new(Rarity.epic, "VICIOUS_CIRCLE", "Card Vicious Circle"),
        [Identifier.Graft_DangerousExperiments] = new(Rarity.uncommon, "DANGEROUS_EXPERIMENTS", "Card Dangerous Experiments"),
        [Identifier.Graft_LivingOnTheEdge] = new(Rarity.common, "LIVING_ON_THE_EDGE", "Card Living on the Edge"),
        [Identifier.Graft_Consequences] = new(Rarity.rare, "CONSEQUENCES", "Card Consequences"),
        [Identifier.Graft_HerdMentality] = new(Rarity.rare, "HERD_MENTALITY", "Card Herd Mentality"),
        [Identifier.Graft_StuckInARoutine] = new(Rarity.common, "STUCK_ROUTINE", "Card Stuck in Routine"),
        [Identifier.Graft_BrightOutsideDarkInside] = new(Rarity.uncommon, "BRIGHT_OUTSIDE_DARK_INSIDE", "Card Bright Out Dark In"),
    };

    /// <param name="Suffix">The end of the keys of its texts.</param>
    private sealed record CatalogueEntry(Rarity Rarity, string Suffix, string TemplateName);
}
