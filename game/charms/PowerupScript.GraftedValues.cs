namespace Quarnvale;

/// <remarks>Grafted charms that change spins and values.</remarks>
public sealed partial class PowerupScript
{
    private static CatalogueEntry _Graft_GarbageS => new(
        Identifier._Graft_GarbageS, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_FREE, "POWERUP_GRAFT_NAME_GARBAGE_S")
    {
        Template = "Powerup Graft Garbage S",
        IsInstant = true,
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [AnyCharm, AnyCharm],
        OnEquip = PFunc_OnEquip_GraftGarbageS,
    };

    public static long GraftGarbageS_GetBonus(SymbolScript.Kind symbolKind) => 0;

    private static void PFunc_OnEquip_GraftGarbageS(PowerupScript powerup) { }

    private static CatalogueEntry _Graft_GarbageM => new(
        Identifier._Graft_GarbageM, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_FREE, "POWERUP_GRAFT_NAME_GARBAGE_M")
    {
        Template = "Powerup Graft Garbage M",
        IsInstant = true,
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [AnyCharm, AnyCharm, AnyCharm],
        OnEquip = PFunc_OnEquip_GraftGarbageM,
    };

    public static long GraftGarbageM_GetBonus() => 0;

    private static void PFunc_OnEquip_GraftGarbageM(PowerupScript powerup) { }

    private static CatalogueEntry _Graft_GarbageL => new(
        Identifier._Graft_GarbageL, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_FREE, "POWERUP_GRAFT_NAME_GARBAGE_L")
    {
        Template = "Powerup Graft Garbage L",
        IsInstant = true,
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [AnyCharm, AnyCharm, AnyCharm, AnyCharm],
        OnEquip = PFunc_OnEquip_GraftGarbageL,
    };

    public static long GraftGarbagL_GetBonus() => 0;

    private static void PFunc_OnEquip_GraftGarbageL(PowerupScript powerup) { }

    private static CatalogueEntry _Graft_PlatinumDisc => new(
        Identifier._Graft_PlatinumDisc, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_FREE, "POWERUP_GRAFT_NAME_PLATINUM_RECORD")
    {
        Template = "Powerup Platinum Record",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.DiscA, Identifier.DiscB, Identifier.DiscC],
        Hears = [Hook.SpinBegins(PlatinumRecord_SpinEvaluation)],
    };

    public static _PlatRecEffect PlatinumRecord_GetThisSpinEffect() => _PlatRecEffect.nothing;

    private static void PlatinumRecord_SpinEvaluation() { }

    private static CatalogueEntry _Graft_Amalgama => new(
        Identifier._Graft_Amalgama, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_FREE, "POWERUP_GRAFT_NAME_PATCH_AMALGAMA")
    {
        Template = "Powerup Amalgama",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.PuppetPersonalTrainer, Identifier.PuppetElectrician, Identifier.PuppetFortuneTeller],
        Hears = [Hook.RoundEnds(Amalgama_OnRoundEnd)],
        OnPutInDrawer = PFunc_OnThrowAway_Amalgama,
        OnThrowAway = PFunc_OnThrowAway_Amalgama,
    };

    public static int AmalgamaPercentageLeft(bool considerEquippedState) => 0;

    private static void PFunc_OnThrowAway_Amalgama(PowerupScript powerup) { }

    private static void Amalgama_OnRoundEnd() { }

    private static void Amalgama_Reset() { }

    private static CatalogueEntry _Graft_BlackPepper => new(
        Identifier._Graft_BlackPepper, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_FREE, "POWERUP_GRAFT_NAME_BLACK_PEPPER")
    {
        Template = "Powerup Graft Black Pepper",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.HornChilyRed, Identifier.HornChilyGreen],
        Hears = [Hook.SpinBegins(TriggerBlackPepper), Hook.RoundEnds(BlackPepperReset)],
        OnPutInDrawer = PFunc_OnThrowAway_BlackPepper,
        OnThrowAway = PFunc_OnThrowAway_BlackPepper,
    };

    private static void PFunc_OnThrowAway_BlackPepper(PowerupScript powerup) { }

    private static void TriggerBlackPepper() { }

    private static void BlackPepperReset() { }

    private static CatalogueEntry _Graft_CosmicCat => new(
        Identifier._Graft_CosmicCat, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_COSMIC_CAT")
    {
        Template = "Powerup Cosmic Cat",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.LuckyCat, Identifier.LuckyCatFat, Identifier.LuckyCatSwole],
        Hears = [Hook.PatternsScored(Trigger_CosmicCat), Hook.RoundEnds(CosmicCat_Reset)],
    };

    public static BigInteger CosmicCatBonusCoinsGet() => 0;

    public static float CosmicCat_PercentageBonus(bool considerEquippedState) => 0;

    private static void Trigger_CosmicCat() { }

    private static void CosmicCat_Reset() { }

    private static CatalogueEntry _Graft_CatToy => new(
        Identifier._Graft_CatToy, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_CAT_TOY")
    {
        Template = "Powerup Cat Toy",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.CatTreats, Identifier.ToyTrain],
        Hears = [Hook.SpinCounted(Trigger_CatToy)],
    };

    private static void Trigger_CatToy() { }

    private static CatalogueEntry _Graft_FingersHamsa => new(
        Identifier._Graft_FingersHamsa, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_FINGERS_HAMSA")
    {
        Template = "Powerup Fingers Hamsa",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.HamsaInverted, Identifier.HamsaUpside],
    };

    public static int TenFingersHamsa_Repetitions() => 0;

    public static int TenFingersHamsa_Luck() => 0;

    public static void TenFingersHamsa_TriggerAnimationTry() { }

    private static CatalogueEntry _Graft_FirstPlaceTrophy => new(
        Identifier._Graft_FirstPlaceTrophy, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE,
        "POWERUP_GRAFT_NAME_FIRST_PLACE_TROPHY")
    {
        Template = "Powerup First Place Trophy",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.ConsolationPrize, Identifier.GoldenHand_MidasTouch],
        Hears = [Hook.GridDecided(FirstPlaceTrophyEnableTry)],
        OnUnequip = static _ => FirstPlaceTrophyReset(),
    };

    public static bool FirstPlaceTrophyEnabled() => firstPlaceTrophyEnabled;

    private static void FirstPlaceTrophyEnableTry() { }

    private static void FirstPlaceTrophyReset() { }

    private static CatalogueEntry _Graft_Lust => new(
        Identifier._Graft_Lust, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_LUST")
    {
        Template = "Powerup Lust",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier._666_Lover1, Identifier._666_Lover2],
    };

    public static bool Lust_SixSixSixTime() => false;

    public static float Lust_RevengeModChance() => 0;

    private static CatalogueEntry _Graft_MadEmperor => new(
        Identifier._Graft_MadEmperor, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_MAD_EMPEROR")
    {
        Template = "Powerup Mad Emperor",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.GoldenKingMida, Identifier.Boardgame_C_Dealer, Identifier.Boardgame_M_Capitalist],
    };

    public static float MadEmperorBonus(bool considerEquippedState, bool adjustValue) => 0;

    private static CatalogueEntry _Graft_Manglev => new(
        Identifier._Graft_Manglev, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_MANGLEV")
    {
        Template = "Powerup Manglev",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.LocomotiveSteam, Identifier.LocomotiveDiesel],
        Hears = [Hook.RoundEnds(ManglevTriggerTry)],
    };

    public static BigInteger ManglevMultiplier() => 1;

    private static void ManglevTriggerTry() { }

    private static CatalogueEntry _Graft_OldOnesSigil => new(
        Identifier._Graft_OldOnesSigil, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_OLD_ONES_SIGIL")
    {
        Template = "Powerup Old Ones Sigil",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.Necronomicon, Identifier.Pentacle],
        Hears = [Hook.PatternsScored(Trigger_OldOnesSigil)],
    };

    public static float OldOnesSigils_RisingModifierBonus(bool considerEquippedState) => 0;

    private static void Trigger_OldOnesSigil() { }

    private static void OldOnesSigil_Reset() { }

    private static CatalogueEntry _Graft_PockerDeck => new(
        Identifier._Graft_PockerDeck, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_POKER_DECK")
    {
        Template = "Powerup Poker Deck",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.PlayingCard_HeartsAce, Identifier.PlayingCard_SpadesAce, Identifier.PlayingCard_DiamondsAce, Identifier.PlayingCard_ClubsAce],
        Hears = [Hook.RoundEnds(PokerDeckTriggerTry)],
    };

    public static void PokerDeck_MarkSymbol(SymbolScript.Kind kind) { }

    public static void PokerDeck_Reset() => symbolsScoredThisRound_Bytes = 0;

    private static void PokerDeckTriggerTry() { }

    private static CatalogueEntry _Graft_GradedCard => new(
        Identifier._Graft_GradedCard, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_GRADED_CARD")
    {
        Template = "Powerup Graded Card",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.TheCollector, Identifier.DarkLotus],
    };

    private static CatalogueEntry _Graft_MagicPotion => new(
        Identifier._Graft_MagicPotion, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_FREE, "POWERUP_GRAFT_NAME_MAGIC_POTION")
    {
        Template = "Powerup Magic Potion",
        MaxBuyTimes = MAX_BUY_TIMES_NEVER,
        Recipe = [Identifier.GrattaEVinci_ScratchAndWin, Identifier.ExpiredMedicines],
    };

    public static float MagicPotion_SymbolChanceIncr(SymbolScript.Kind kind) => 0;

    public static void MagicPotion_Reroll(bool considerEquippedState) { }
}
