namespace Quarnvale;

/// <remarks>Charms that raise what symbols and patterns are worth.</remarks>
public sealed partial class PowerupScript
{
    /// <summary>Until the round ends, each pattern after a spin's second adds the basic value of every symbol.</summary>
    private static CatalogueEntry Mushrooms => new(
        Identifier.Mushrooms, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_MUSHROOM")
    {
        Template = "Powerup Mushrooms",
        Tags = [("[SHROOMS_BONUS]", static () => OfEachSymbol(ShroomsRawBonusGet()))],
        Hears = [Hook.PatternsScored(Trigger_Shrooms), Hook.RoundEnds(ShroomsReset)],
        OnUnequip = static _ => ShroomsReset(),
    };

    public static long ShroomsBonusGet(SymbolScript.Kind symbolKind) =>
        (long)ShroomsRawBonusGet() * GameplayData.Symbol_CoinsValue_GetBasic(symbolKind);

    public static int ShroomsRawBonusGet() => IsEquipped_Quick(Identifier.Mushrooms) ? _shromsActivationsCounter : 0;

    private static void Trigger_Shrooms()
    {
        var more = SlotMachineScript.GetPatternsCount() - 2;
        if (more <= 0)
            return;
        _shromsActivationsCounter += more;
        PlayTriggeredAnimation(Identifier.Mushrooms);
    }

    private static void ShroomsReset() => _shromsActivationsCounter = 0;

    /// <summary>Until the round ends, each spin with a pattern of 4 symbols or more adds the basic value of every pattern.</summary>
    private static CatalogueEntry Rorschach => new(
        Identifier.Rorschach, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_RORSCHACH")
    {
        Template = "Powerup Rorschach",
        Hears = [Hook.PatternsScored(Trigger_Rorschach), Hook.RoundEnds(RorschachReset)],
        OnUnequip = static _ => RorschachReset(),
    };

    public static double RorschachBonusMultiplierGet() => IsEquipped_Quick(Identifier.Rorschach) ? _rorschachActivationsCounter : 0;

    private static void Trigger_Rorschach()
    {
        if (!HasScored(symbolsAtLeast: 4))
            return;
        _rorschachActivationsCounter++;
        PlayTriggeredAnimation(Identifier.Rorschach);
    }

    private static void RorschachReset() => _rorschachActivationsCounter = 0;

    /// <summary>
    /// From the third spin in a row that pays nothing, each one adds the basic value of every symbol. The run keeps what the engine
    /// has brought when it leaves.
    /// </summary>
    private static CatalogueEntry LocomotiveSteam => new(
        Identifier.LocomotiveSteam, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_LOCOMOTIVE_STEAM")
    {
        Template = "Powerup Locomotive Steam",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_LOCOMOTIVE_STEAM",
        Hears = [Hook.SpinCounted(Trigger_SteamLocomotive)],
    };

    public static long SteamLocomotive_SymbolsBonus_Get(SymbolScript.Kind symbolKind) =>
        (long)GameplayData.Powerup_SteamLocomotive_Bonus_Get() * GameplayData.Symbol_CoinsValue_GetBasic(symbolKind);

    private static void Trigger_SteamLocomotive()
    {
        if (GameplayData.SpinsWithoutReward_Get() < STEAM_LOCOMOTIVE_THRESHOLD)
            return;
        PlayTriggeredAnimation(Identifier.LocomotiveSteam);
        GameplayData.Powerup_SteamLocomotive_Bonus_Set(GameplayData.Powerup_SteamLocomotive_Bonus_Get() + 1);
    }

    /// <summary>Does for patterns what the <see cref="LocomotiveSteam">steam engine</see> does for symbols.</summary>
    private static CatalogueEntry LocomotiveDiesel => new(
        Identifier.LocomotiveDiesel, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_LOCOMOTIVE_DIESEL")
    {
        Template = "Powerup Locomotive Diesel",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_LOCOMOTIVE_DIESEL",
        Hears = [Hook.SpinCounted(Trigger_DieselLocomotive)],
    };

    public static double DieselLocomotive_PatternsBonus_Get(PatternScript.Kind patternKind) =>
        GameplayData.Powerup_DieselLocomotive_Bonus_Get() * GameplayData.Pattern_Value_GetBasic(patternKind);

    private static void Trigger_DieselLocomotive()
    {
        if (GameplayData.SpinsWithoutReward_Get() < DIESEL_LOCOMOTIVE_THRESHOLD)
            return;
        PlayTriggeredAnimation(Identifier.LocomotiveDiesel);
        GameplayData.Powerup_DieselLocomotive_Bonus_Set(GameplayData.Powerup_DieselLocomotive_Bonus_Get() + 1);
    }

    /// <summary>Now and then a spin without patterns adds the basic value of every symbol, for the rest of the run.</summary>
    private static CatalogueEntry ConsolationPrize => new(
        Identifier.ConsolationPrize, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP, "POWERUP_NAME_CONSOLATION_PRIZE")
    {
        Template = "Powerup Consolation Prize",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_CONSOLATION_PRIZE",
        Hears = [Hook.PatternsScored(TriggerConsolationPrize)],
    };

    public static long ConsolationPrizeBonusGet(SymbolScript.Kind symbolKind) =>
        GameplayData.Powerup_ConsolationPrize_Bonus_Get() * GameplayData.Symbol_CoinsValue_GetBasic(symbolKind);

    private static void TriggerConsolationPrize()
    {
        if (SlotMachineScript.GetPatternsCount() > 0
            || !Fires(Identifier.ConsolationPrize, ref GameplayData.Instance!._rndActivationFailsafe_ConsolationPrize, 0.25f, mostFailures: 3))
            return;
        GameplayData.Powerup_ConsolationPrize_Bonus_Set(GameplayData.Powerup_ConsolationPrize_Bonus_Get() + 1);
        PlayTriggeredAnimation(Identifier.ConsolationPrize);
    }

    /// <summary>A spin that scores the eye and nothing else doubles the value of every pattern, for the rest of the run.</summary>
    private static CatalogueEntry Pareidolia => new(
        Identifier.Pareidolia, Archetype.generic, STORE_REROLL_CHANCE_VERY_RARE, PRICE_CHEAP, "POWERUP_NAME_PARIDOLIA")
    {
        Template = "Powerup Pareidolia",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_PARIDOLIA",
        Tags = [EyeTag],
        Hears = [Hook.PatternsScored(Trigger_Pareidolia)],
    };

    public static double PareidoliaBonusMultiplierGet(PatternScript.Kind patternKind) =>
        GameplayData.Powerup_PareidoliaMultiplierBonus_Get(patternKind);

    private static void Trigger_Pareidolia()
    {
        if (SlotMachineScript.GetBiggestPatternScored() != PatternScript.Kind.eye || !SlotMachineScript.IsAllSamePattern())
            return;
        for (var kind = PatternScript.Kind.jackpot; kind < PatternScript.Kind.count; kind++)
            GameplayData.Powerup_PareidoliaMultiplierBonus_Set(kind, WithItsValueAgain(GameplayData.Powerup_PareidoliaMultiplierBonus_Get(kind), kind));
        PlayTriggeredAnimation(Identifier.Pareidolia);
    }

    /// <summary>Until the round ends, each spin with a pattern of 5 symbols or more doubles the value of every pattern.</summary>
    private static CatalogueEntry AbstractPainting => new(
        Identifier.AbstractPainting, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAP, "POWERUP_NAME_ABSTRACT_PAINTING")
    {
        Template = "Powerup Abstract Painting",
        UnlockMissionKey = "POWERUP_UNLOCK_CONDITION_ABSTRACT_PAINTING",
        Hears = [Hook.PatternsScored(Trigger_AbstractPainting), Hook.RoundEnds(AbstractPaintingReset)],
        OnUnequip = static _ => AbstractPaintingReset(),
    };

    public static double AbstractPaintingBonusMultiplierGet(PatternScript.Kind patternKind) =>
        IsEquipped_Quick(Identifier.AbstractPainting) ? _abstractPaintingBonusValue.GetValueOrDefault(patternKind) : 0;

    private static void Trigger_AbstractPainting()
    {
        if (!HasScored(symbolsAtLeast: 5))
            return;
        for (var kind = PatternScript.Kind.jackpot; kind < PatternScript.Kind.count; kind++)
            _abstractPaintingBonusValue[kind] = WithItsValueAgain(_abstractPaintingBonusValue.GetValueOrDefault(kind), kind);
        PlayTriggeredAnimation(Identifier.AbstractPainting);
    }

    private static void AbstractPaintingReset() => _abstractPaintingBonusValue.Clear();

    /// <summary>
    /// Every symbol is worth its basic value once more for the rest of the run, and the store is restocked. The next packet costs more
    /// until the deadline is paid.
    /// </summary>
    private static CatalogueEntry Cigarettes => new(
        Identifier.Cigarettes, Archetype.generic, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_CIGARETTES")
    {
        Template = "Powerup Cigarettes",
        UnlockMissionKey = "POWERUP_UNLOCK_CIGARETTES",
        IsInstant = true,
        OnEquip = PFunc_OnEquip_Cigarettes,
    };

    public static BigInteger CigarettesGetSymbolBonus(SymbolScript.Kind symbolKind) =>
        (BigInteger)GameplayData.Powerup_Cigarettes_ActivationsCounter * GameplayData.Symbol_CoinsValue_GetBasic(symbolKind);

    private static void PFunc_OnEquip_Cigarettes(PowerupScript powerup)
    {
        GameplayData.Powerup_Cigarettes_ActivationsCounter++;
        GameplayData.Powerup_Cigarettes_PriceIncrease++;
        PlayTriggeredAnimation(powerup);
        StoreCapsuleScript.Restock(
            isFirstRestockOfDeadline: false, refreshPlacement: true, [powerup], isLoadingFromFile: false, saveAfterRestock: true);
    }

    /// <summary>With 7 sevens or more on the reels, each of them turns golden before it counts.</summary>
    private static CatalogueEntry SevenSinsStone => new(
        Identifier.SevenSinsStone, Archetype.generic, STORE_REROLL_CHANCE_LEGENDARY, PRICE_CHEAP, "POWERUP_NAME_7_SINS_STONE")
    {
        Template = "Powerup Seven Sins Stone",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_7_SINS_STONE",
        Tags = OwnSymbol("S_SEVEN"),
        Hears = [Hook.ReelsStopped(Trigger_7SinsStone)],
    };

    private static void Trigger_7SinsStone()
    {
        if (SlotMachineScript.SymbolsCount(SymbolScript.Kind.seven) < 7)
            return;
        PlayTriggeredAnimation(Identifier.SevenSinsStone);
        SlotMachineScript.Symbol_ReplaceAllVisibleSymbols(
            SymbolScript.Kind.seven, SymbolScript.Kind.seven, SymbolScript.Modifier.golden, pickRandomModifier: false);
    }

    /// <summary>A spin's only pattern, if it is of diamonds or coins, scores twice more: once as it is, once at double value.</summary>
    private static CatalogueEntry Necklace => new(
        Identifier.Necklace, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_CHEAPEST, "POWERUP_NAME_WIFE_NECKLACE")
    {
        Template = "Powerup Necklace",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_WIFE_NECKLACE",
    };

    public static int NecklaceBonusGet(bool considerEquippedState) => Counts(Identifier.Necklace, considerEquippedState) ? 2 : 0;

    /// <summary>Patterns of lemons and cherries score once more, for ten rounds. Then the basket is empty.</summary>
    private static CatalogueEntry FruitBasket => new(
        Identifier.FruitBasket, Archetype.generic, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL_HIGH, "POWERUP_NAME_FRUIT_BASKET")
    {
        Template = "Powerup Fruit Basket",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_FRUIT_BASKET",
        Tags = [("[FR_BSKT_ROUNDS_LEFT]", static () => GameplayData.Powerup_FruitsBasket_RoundsLeftGet().ToString())],
        Hears = [Hook.RoundBegins(FrutiBasket_OnRoundStart), Hook.RoundEnds(FrutiBasket_OnRoundEnd)],
        Renew = GameplayData.Powerup_FruitBasket_RoundsLeftReset,
    };

    public static int FruitBasketBonusGet() => IsEquipped_Quick(Identifier.FruitBasket) ? 1 : 0;

    private static void FrutiBasket_OnRoundStart()
    {
        PlayTriggeredAnimation(Identifier.FruitBasket);
        GameplayData.Powerup_FruitsBasket_RoundsLeftSet(GameplayData.Powerup_FruitsBasket_RoundsLeftGet() - 1);
    }

    private static void FrutiBasket_OnRoundEnd()
    {
        if (GameplayData.Powerup_FruitsBasket_RoundsLeftGet() <= 0)
            ThrowAway(Identifier.FruitBasket, isInitializationCall: false);
        else
            PlayPowerDownAnimation(Identifier.FruitBasket);
    }

    /// <summary>Now and then every pattern of a spin scores once more.</summary>
    private static CatalogueEntry BrokenCalculator => new(
        Identifier.BrokenCalculator, Archetype.generic, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_NORMAL, "POWERUP_NAME_BROKEN_CALCULATOR")
    {
        Template = "Powerup Broken Calculator",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_BROKEN_CALCULATOR",
        Hears = [Hook.GridDecided(BrokenCalculatorTriggerTry), Hook.SpinEnds(BrokenCalculatorReset)],
        OnUnequip = static _ => BrokenCalculatorReset(),
    };

    public static bool BrokenCalculatorIsActive() => _brokenCalculatorIsActive;

    private static void BrokenCalculatorTriggerTry()
    {
        if (!Fires(Identifier.BrokenCalculator, ref GameplayData.Instance!._rndActivationFailsafe_BrokenCalculator, 0.35f, mostFailures: 3))
            return;
        _brokenCalculatorIsActive = true;
        PlayTriggeredAnimation(Identifier.BrokenCalculator);
    }

    private static void BrokenCalculatorReset() => _brokenCalculatorIsActive = false;

    // These two charms are never made; see IsMade.

    public static long AllIn_MultiplierBonusGet(bool considerEquippedState) => 0;

    public static void AllIn_TryTriggeringAnimation() { }

    public static long Garbage_MultiplierBonusGet(bool considerEquippedState) => 0;

    /// <summary>The spin has a pattern of so many symbols.</summary>
    private static bool HasScored(int symbolsAtLeast) =>
        SlotMachineScript.GetBiggestPatternScored() is var biggest and not PatternScript.Kind.undefined
        && PatternScript.GetElementsCount(biggest) >= symbolsAtLeast;

    /// <summary>A charm's bonus for a pattern, raised by all that the pattern is worth now: so its value doubles.</summary>
    private static double WithItsValueAgain(double bonus, PatternScript.Kind kind) =>
        Math.Min(bonus + GameplayData.Pattern_ValueOverall_Get(kind, includePowerups: true), double.MaxValue);
}
