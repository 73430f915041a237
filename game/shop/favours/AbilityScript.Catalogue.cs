namespace Quarnvale;

/// <remarks>
/// Every ability that callers offer, in the order of its making. The phone draws from lists in this order, so it is part of
/// what a seed means.
/// </remarks>
public sealed partial class AbilityScript
{
    private static CatalogueEntry[] Catalogue() =>
    [
        new(Identifier.extraSpace, Category.normal, Archetype.normal, Rarity.uncommon, AFunc_OnPick_ExtraSpace)
        {
            Stem = "CHARMS_EXTRA_SPACE",
            SpriteName = "SpriteAbility_Generic_ExtraSpace",
            MaxPickupTimes = 1,
        },
        new(Identifier.jackpotIncreaseBase, Category.normal, Archetype.normal, Rarity.common, AFunc_OnPick_JackpotDouble)
        {
            Stem = "INCREASE_JACKPOT_VALUE",
            SpriteName = "SpriteAbility_Generic_JackpotIncreaseBase",
        },
        new(Identifier.ticketsPlus5, Category.normal, Archetype.normal, Rarity.common, AFunc_OnPick_TicketsPlus5)
        {
            Stem = "EXTRA_TICKETS_5",
            SpriteName = "SpriteAbility_Generic_5ExtraTickets",
        },
        new(Identifier.discount1, Category.normal, Archetype.normal, Rarity.common, AFunc_OnPick_Discount2)
        {
            Stem = "TEMPORARY_DISCOUNT_2",
            SpriteName = "SpriteAbility_Generic_Discount1",
        },
        new(Identifier.rndCharmMod_Thrisk, Category.normal, Archetype.normal, Rarity.rare, AFunc_OnPick_AddModifierRandomCharm_ThriskKind)
        {
            Stem = "MODIFY_RANDOM_CHARM___TICKETS",
            SpriteName = "SpriteAbility_Generic_ModRndCharm_Tickets",
        },
        new(Identifier.rndCharmMod_SymbMult, Category.normal, Archetype.normal, Rarity.ultraRare,
            AFunc_OnPick_AddModifierRandomCharm_SymbolsMult)
        {
            Stem = "MODIFY_RANDOM_CHARM___SYMB_MULT",
            SpriteName = "SpriteAbility_Generic_ModRndCharm_SymbMult",
        },
        new(Identifier.rndCharmMod_PatMult, Category.normal, Archetype.normal, Rarity.legendary,
            AFunc_OnPick_AddModifierRandomCharm_PatternsMult)
        {
            Stem = "MODIFY_RANDOM_CHARM___PAT_MULT",
            SpriteName = "SpriteAbility_Generic_ModRndCharm_PatMult",
        },
        new(Identifier.rndCharmMod_Obsessive, Category.normal, Archetype.normal, Rarity.legendary,
            AFunc_OnPick_AddModifierRandomCharm_Obsessive)
        {
            Stem = "MODIFY_RANDOM_CHARM___OBSESSIVE",
            SpriteName = "SpriteAbility_Generic_ModRndCharm_Obsessive",
        },
        new(Identifier.rndCharmMod_Gambler, Category.normal, Archetype.normal, Rarity.rare, AFunc_OnPick_AddModifierRandomCharm_Gambler)
        {
            Stem = "MODIFY_RANDOM_CHARM___GAMBLING",
            SpriteName = "SpriteAbility_Generic_ModRndCharm_Gambler",
        },
        new(Identifier.rndCharmMod_Speculative, Category.normal, Archetype.normal, Rarity.ultraRare,
            AFunc_OnPick_AddModifierRandomCharm_Speculative)
        {
            Stem = "MODIFY_RANDOM_CHARM___SPECULATIVE",
            SpriteName = "SpriteAbility_Generic_ModRndCharm_Speculative",
        },
        new(Identifier.rechargeRedButtonPowerups, Category.normal, Archetype.normal, Rarity.common, AFunc_OnPick_RechargeRedButtonPowerups)
        {
            Stem = "RECHARGE_RED_BUTTON_ITEMS",
            SpriteName = "SpriteAbility_Generic_RechargeRedButtonItems",
        },
        new(Identifier.symbolChances_Lemon, Category.normal, Archetype.symbolChances, Rarity.common, AFunc_OnPick_SymbolLemonChanceUp)
        {
            Stem = "CHANCES_LEMON",
            SpriteName = "SpriteAbility_ChancesLemon",
        },
        new(Identifier.symbolChances_Cherry, Category.normal, Archetype.symbolChances, Rarity.common, AFunc_OnPick_SymbolCherryChanceUp)
        {
            Stem = "CHANCES_CHERRY",
            SpriteName = "SpriteAbility_ChancesCherry",
        },
        new(Identifier.symbolChances_Thrisk, Category.normal, Archetype.symbolChances, Rarity.uncommon, AFunc_OnPick_SymbolThriskChanceUp)
        {
            Stem = "CHANCES_THRISK",
            SpriteName = "SpriteAbility_ChancesThrisk",
        },
        new(Identifier.symbolChances_Bell, Category.normal, Archetype.symbolChances, Rarity.uncommon, AFunc_OnPick_SymbolBellChanceUp)
        {
            Stem = "CHANCES_BELL",
            SpriteName = "SpriteAbility_ChancesBell",
        },
        new(Identifier.symbolChances_Diamond, Category.normal, Archetype.symbolChances, Rarity.rare, AFunc_OnPick_SymbolDiamondChanceUp)
        {
            Stem = "CHANCES_DIAMOND",
            SpriteName = "SpriteAbility_ChancesDiamond",
        },
        new(Identifier.symbolChances_Coins, Category.normal, Archetype.symbolChances, Rarity.rare, AFunc_OnPick_SymbolCoinsChanceUp)
        {
            Stem = "CHANCES_COINS",
            SpriteName = "SpriteAbility_ChancesCoins",
        },
        new(Identifier.symbolChances_Seven, Category.normal, Archetype.symbolChances, Rarity.ultraRare, AFunc_OnPick_SymbolSevenChanceUp)
        {
            Stem = "CHANCES_SEVEN",
            SpriteName = "SpriteAbility_ChancesSeven",
        },
        new(Identifier.symbolsValue_LemonAndCherry, Category.normal, Archetype.symbolsValue, Rarity.common,
            AFunc_OnPick_SymbolsValue_LemonAndCherry)
        {
            Stem = "LEMONS_CHERRY_DOUBLE_ONE",
            SpriteName = "SpriteAbility_SymbolsValue_LemonOrCherryDoubleOne",
        },
        new(Identifier.symbolsValue_ThriskAndBell, Category.normal, Archetype.symbolsValue, Rarity.common,
            AFunc_OnPick_SymbolsValue_ThriskAndBell)
        {
            Stem = "THRISKS_BELLS_DOUBLE_ONE",
            SpriteName = "SpriteAbility_SymbolsValue_ThriskOrBellDoubleOne",
        },
        new(Identifier.symbolsValue_DiamondAndCoins, Category.normal, Archetype.symbolsValue, Rarity.uncommon,
            AFunc_OnPick_SymbolsValue_DiamondAndCoins)
        {
            Stem = "DIAMONDS_COINS_DOUBLE_ONE",
            SpriteName = "SpriteAbility_SymbolsValue_DiamondsOrCoinsDoubleOne",
        },
        new(Identifier.symbolsValue_Seven, Category.normal, Archetype.symbolsValue, Rarity.uncommon, AFunc_OnPick_SymbolsValue_Seven)
        {
            Stem = "SEVEN_DOUBLE",
            SpriteName = "SpriteAbility_SymbolsValue_SevenDouble",
        },
        new(Identifier.patternsValue_3LessElements, Category.normal, Archetype.patternsValue, Rarity.uncommon,
            AFunc_OnPick_PatternsValue_3OrLessElements)
        {
            Stem = "PATTERNS_3LESS_INCREASE_BASE",
            SpriteName = "SpriteAbility_PatternsValue_3LessIncreaseBase",
        },
        new(Identifier.patternsValue_4MoreElements, Category.normal, Archetype.patternsValue, Rarity.uncommon,
            AFunc_OnPick_PatternsValue_4OrMoreElements)
        {
            Stem = "PATTERNS_4MORE_INCREASE_BASE",
            SpriteName = "SpriteAbility_PatternsValue_4MoreIncreaseBase",
        },
        new(Identifier.evilGeneric_ShinyObjects, Category.evil, Archetype.normal, Rarity.ultraRare, AFunc_OnPick_EvilGeneric_ShinyObjects)
        {
            Stem = "EVIL_SHINY_OBJECTS",
            SpriteName = "SpriteAbility_EvilGeneric_ShinyObjects",
        },
        new(Identifier.evilGeneric_DoubleThrisksButMoney0, Category.evil, Archetype.normal, Rarity.common,
            AFunc_OnPick_EvilGeneric_DoubleThrisksButMoney0)
        {
            Stem = "EVIL_DOUBLE_THRISKS_BUT_MONEY_0",
            SpriteName = "SpriteAbility_EvilGeneric_DoubleThrisksButMoney0",
        },
        new(Identifier.evilGeneric_2FreeItemsTicketsZero, Category.evil, Archetype.normal, Rarity.common,
            AFunc_OnPick_EvilGeneric_2FreeItemsTicketsZero)
        {
            Stem = "EVIL_2_FREE_ITEMS_TICKETS_ZERO",
            SpriteName = "SpriteAbility_EvilGeneric_2FreeItemsTicketsZero",
        },
        new(Identifier.evilGeneric_TakeOtherAbilitiesButDeviousMod, Category.evil, Archetype.normal, Rarity.ultraRare,
            AFunc_OnPick_EvilGeneric_TakeOtherAbilitiesThenDeviousMod)
        {
            Stem = "EVIL_OTHER_ABILITIES_NO_CHARMS",
            SpriteName = "SpriteAbility_EvilGeneric_OtherAbilitiesThenDeviousMod",
        },
        new(Identifier.evilGeneric_DoubleCoinsTicketsZero, Category.evil, Archetype.normal, Rarity.common,
            AFunc_OnPick_EvilGeneric_DoubleCoinsTicketsZero)
        {
            Stem = "EVIL_DOUBLE_COINS_TICKETS_ZERO",
            SpriteName = "SpriteAbility_EvilGeneric_DoubleCoinsTicketsZero",
        },
        new(Identifier.evilHalvenChances_LemonAndCherry, Category.evil, Archetype.normal, Rarity.ultraRare,
            AFunc_OnPick_EvilHalvenChances_LemonsAndCherries)
        {
            Stem = "EVIL_HALVEN_CHANCES_LEMONS_CHERRIES",
            SpriteName = "SpriteAbility_EvilHalvenChances_LemonsAndCherries",
        },
        new(Identifier.evilHalvenChances_ThriskAndBell, Category.evil, Archetype.normal, Rarity.rare,
            AFunc_OnPick_EvilHalvenChances_ThrisksAndBells)
        {
            Stem = "EVIL_HALVEN_CHANCES_THRISKS_BELLS",
            SpriteName = "SpriteAbility_EvilHalvenChances_ThrisksAndBells",
        },
        new(Identifier.evilHalvenChances_DiamondCoinsAndSeven, Category.evil, Archetype.normal, Rarity.uncommon,
            AFunc_OnPick_EvilHalvenChances_DiamondCoinsAndSeven)
        {
            Stem = "EVIL_HALVEN_CHANCES_DIAMOND_COINS_SEVEN",
            SpriteName = "SpriteAbility_EvilHalvenChances_DiamondsCoinsAndSevens",
        },
        new(Identifier.holyGeneric_MultiplierSymbols_1, Category.good, Archetype.normal, Rarity.common,
            AFunc_OnPick_HolyGeneric_SymbolsMultiplier3)
        {
            Stem = "HOLY_SYMBOLS_MULTIPLIER_PLUS_3",
            SpriteName = "SpriteAbility_HolyGeneric_SymbolsMultiplierPlus1",
            ReplyKey = "ABILITY_REPLY_HOLY_SYMBOLS_MULTIPLIER_PLUS_1",
        },
        new(Identifier.holyGeneric_MultiplierPatterns_1, Category.good, Archetype.normal, Rarity.common,
            AFunc_OnPick_HolyGeneric_PatternsMultiplier1)
        {
            Stem = "HOLY_PATTERNS_MULTIPLIER_PLUS_1",
            SpriteName = "SpriteAbility_HolyGeneric_PatternsMultiplierPlus1",
        },
        new(Identifier.holyGeneric_ReduceChargesNeeded_ForRedButtonCharms, Category.good, Archetype.normal, Rarity.rare,
            AFunc_OnPick_HolyGeneric_ReduceCharmsChargesNeeded)
        {
            Stem = "HOLY_REDUCE_CHARGES_NEEDED_REDBUTTON_CHARMS",
            SpriteName = "SpriteAbility_HolyGeneric_ReduceChargesNeededOnRedButtonCharms",
            MaxPickupTimes = 2,
        },
        new(Identifier.holyGeneric_ModifyStoreCharms_Make1Free, Category.good, Archetype.normal, Rarity.uncommon,
            AFunc_OnPick_HolyGeneric_ModifyAllStoreCharmsMake1Free)
        {
            Stem = "HOLY_MODIFY_CHARMS_PLUS_1_FREE",
            SpriteName = "SpriteAbility_HolyGeneric_ModifyCharmsPlus1Free",
        },
        new(Identifier.holyGeneric_PatternsRepetitionIncrase, Category.good, Archetype.normal, Rarity.legendary,
            AFunc_OnPick_HolyGeneric_PatternsRepetitionIncrease)
        {
            Stem = "HOLY_REPETITIONS_INCREASE_1",
            SpriteName = "SpriteAbility_HolyGeneric_PatternsRepetitionPlus1",
            MaxPickupTimes = 1,
        },
        new(Identifier.holyGeneric_SpawnSacredCharm, Category.good, Archetype.normal, Rarity.legendary, AFunc_OnPick_SpawnSacredCharm)
        {
            Stem = "HOLY_SPAWN_RANDOM_999_CHARM",
            SpriteName = "SpriteAbility_HolyGeneric_SpawnSacredCharm",
            Sound = "SoundPhoneHolyTransformation",
        },
        new(Identifier.holyPatternsValue_3LessElements, Category.good, Archetype.patternsValue, Rarity.uncommon,
            AFunc_OnPick_HolyPatternsValue_3OrLessElements)
        {
            Stem = "HOLY_DOUBLE_3LESS_PATTERNS",
            SpriteName = "SpriteAbility_HolyPatternsValue_Double3Less",
        },
        new(Identifier.holyPatternsValue_4MoreElements, Category.good, Archetype.patternsValue, Rarity.uncommon,
            AFunc_OnPick_HolyPatternsValue_4OrMoreElements)
        {
            Stem = "HOLY_DOUBLE_4MORE_PATTERNS",
            SpriteName = "SpriteAbility_HolyPatternsValue_Double4More",
        },
        new(Identifier.graftDlc_evilSpawnEvilCharm, Category.evil, Archetype.normal, Rarity.legendary, AFunc_OnPick_SpawnEvilCharm)
        {
            Stem = "EVIL_SPAWN_RANDOM_666_CHARM",
            SpriteName = "SpriteAbility_EvilGeneric_SpawnEvilCharm",
        },
    ];

    private sealed record CatalogueEntry(
        Identifier Ability, Category Category, Archetype Archetype, Rarity Rarity, AbilityCallback OnPick)
    {
        private readonly string? replyKey;

        /// <summary>The end of the keys of its texts.</summary>
        public required string Stem { get; init; }

        public required string SpriteName { get; init; }

        public string NameKey => "ABILITY_NAME_" + Stem;

        public string DescriptionKey => "ABILITY_DESCR_" + Stem;

        public string ReplyKey
        {
            get => replyKey ?? "ABILITY_REPLY_" + Stem;
            init => replyKey = value;
        }

        /// <summary>Nothing: the sound of its category.</summary>
        public string? Sound { get; init; }

        public int MaxPickupTimes { get; init; } = MAX_PICKUP_TIMES_INFINITE;
    }
}
