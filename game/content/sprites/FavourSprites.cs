namespace Quarnvale;

/// <summary>What callers offer on the phone.</summary>
public static class FavourSprites
{
    private const int Size = 32;

    public static IReadOnlyList<Recipe<Sprite>> All { get; } =
    [
        Icon("SpriteAbility_Generic_ExtraSpace"),
        Icon("SpriteAbility_Generic_5ExtraTickets"),
        Icon("SpriteAbility_Generic_Discount1"),
        Icon("SpriteAbility_Generic_RechargeRedButtonItems"),
        Icon("SpriteAbility_Generic_ModRndCharm_Tickets"),
        Icon("SpriteAbility_Generic_ModRndCharm_SymbMult"),
        Icon("SpriteAbility_Generic_ModRndCharm_PatMult"),
        Icon("SpriteAbility_Generic_ModRndCharm_Obsessive"),
        Icon("SpriteAbility_Generic_ModRndCharm_Gambler"),
        Icon("SpriteAbility_Generic_ModRndCharm_Speculative"),
        Icon("SpriteAbility_ChancesLemon"),
        Icon("SpriteAbility_ChancesCherry"),
        Icon("SpriteAbility_ChancesThrisk"),
        Icon("SpriteAbility_ChancesBell"),
        Icon("SpriteAbility_ChancesDiamond"),
        Icon("SpriteAbility_ChancesCoins"),
        Icon("SpriteAbility_ChancesSeven"),
        Icon("SpriteAbility_EvilHalvenChances_LemonsAndCherries"),
        Icon("SpriteAbility_EvilHalvenChances_ThrisksAndBells"),
        Icon("SpriteAbility_EvilHalvenChances_DiamondsCoinsAndSevens"),
        Icon("SpriteAbility_SymbolsValue_LemonOrCherryDoubleOne"),
        Icon("SpriteAbility_SymbolsValue_ThriskOrBellDoubleOne"),
        Icon("SpriteAbility_SymbolsValue_DiamondsOrCoinsDoubleOne"),
        Icon("SpriteAbility_SymbolsValue_SevenDouble"),
        Icon("SpriteAbility_Generic_JackpotIncreaseBase"),
        Icon("SpriteAbility_PatternsValue_3LessIncreaseBase"),
        Icon("SpriteAbility_PatternsValue_4MoreIncreaseBase"),
        Icon("SpriteAbility_HolyPatternsValue_Double3Less"),
        Icon("SpriteAbility_HolyPatternsValue_Double4More"),
        Icon("SpriteAbility_EvilGeneric_ShinyObjects"),
        Icon("SpriteAbility_EvilGeneric_DoubleThrisksButMoney0"),
        Icon("SpriteAbility_EvilGeneric_2FreeItemsTicketsZero"),
        Icon("SpriteAbility_EvilGeneric_OtherAbilitiesThenDeviousMod"),
        Icon("SpriteAbility_EvilGeneric_DoubleCoinsTicketsZero"),
        Icon("SpriteAbility_HolyGeneric_SymbolsMultiplierPlus1"),
        Icon("SpriteAbility_HolyGeneric_PatternsMultiplierPlus1"),
        Icon("SpriteAbility_HolyGeneric_ReduceChargesNeededOnRedButtonCharms"),
        Icon("SpriteAbility_HolyGeneric_ModifyCharmsPlus1Free"),
        Icon("SpriteAbility_HolyGeneric_PatternsRepetitionPlus1"),
        Icon("SpriteAbility_HolyGeneric_SpawnSacredCharm"),
        Icon("SpriteAbility_EvilGeneric_SpawnEvilCharm"),
    ];

    private static Recipe<Sprite> Icon(string name) => new(name, () =>
        new(name, new PictureBuilder(Size, Size).Fill(Palette.Brass[3]).Build(name, repeats: false)));
}
