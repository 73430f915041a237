namespace Quarnvale;

/// <remarks>The run's memory card, the deal for card packs, and two flags of the terminal and the intro.</remarks>
public sealed partial class GameplayData
{
    private const int HolographicFoilLevel = 2;

    /// <summary>The price of charms under the card that lets it grow.</summary>
    public static long RunModSpecific_GraftConsequences_Price
    {
        get => Instance?.runMod_Specific_GraftConsequences_Price ?? 1;
        set => Instance?.runMod_Specific_GraftConsequences_Price = value;
    }

    public static RunModifierScript.Identifier RunModifier_GetCurrent() =>
        Instance?.runModifierPicked ?? RunModifierScript.Identifier.defaultModifier;

    /// <summary>Sets the run's card. Chosen by the player it counts as played, may use up a copy, and takes effect.</summary>
    public static void RunModifier_SetCurrent(RunModifierScript.Identifier identifier, bool setByPlayer)
    {
        if (Instance is not { } run)
            return;
        if (run._runModifier_AlreadySet)
            Log.Warning("Seems like you already set a run modifier. Are you testing stuff?");
        run.runModifierPicked = identifier;
        run._runModifier_AlreadySet = true;
        if (!setByPlayer)
            return;
        if (!GameplayMaster.IsCustomSeed())
            CountAsPlayed(identifier);
        RunModifierScript.OnRunModifierSet(identifier);
    }

    public static bool RunModifier_AlreadyPicked() => Instance?._runModifier_AlreadySet ?? false;

    /// <summary>Whether the ATM may propose to skip a deadline for card packs.</summary>
    public static bool RunModifier_DealIsAvailable_Get() => Instance?.runModifier_DealIsAvailable ?? false;

    public static void RunModifier_DealIsAvailable_Set(bool value) => Instance?.runModifier_DealIsAvailable = value;

    public static int RunModifier_AcceptedDealsCounter_Get() => Instance?.runModifier_AcceptedDealsCounter ?? 0;

    public static void RunModifier_AcceptedDealsCounter_Set(int n) => Instance?.runModifier_AcceptedDealsCounter = Math.Max(n, 0);

    /// <summary>Card packs that the next deal gives.</summary>
    public static int RunModifier_BonusPacksThisTime_Get()
    {
        var packs = RunModifier_AcceptedDealsCounter_Get() + 1;
        var card = RunModifier_GetCurrent();
        if (card is RunModifierScript.Identifier.count or RunModifierScript.Identifier.undefined)
            return packs;
        return Data.GameData.RunModifier_HardcoreMode_Get(card) ? packs * 2 : packs;
    }

    public static bool AlreadyBoughtPowerupAtTerminalGet() => Instance?._alreadyBoughtPowerupAtTerminal ?? false;

    public static void AlreadyBoughtPowerupAtTerminalSet() => Instance?._alreadyBoughtPowerupAtTerminal = true;

    public static bool NewGameIntroFinished_Get() => Instance?.newGameIntro_Finished ?? false;

    public static void NewGameIntroFinished_Set(bool finished) => Instance?.newGameIntro_Finished = finished;

    /// <summary>Playing a plain card uses up a copy; a holographic one, or one that will be, stays.</summary>
    private static void CountAsPlayed(RunModifierScript.Identifier card)
    {
        Data.GameData.RunModifier_PlayedTimes_Set(card, Data.GameData.RunModifier_PlayedTimes_Get(card) + 1);
        if (card == RunModifierScript.Identifier.defaultModifier
            || Data.GameData.DesiredFoilLevelGet(card) >= HolographicFoilLevel
            || Data.GameData.RunModifier_FoilLevel_Get(card) >= HolographicFoilLevel)
            return;
        var owned = Data.GameData.RunModifier_OwnedCount_Get(card);
        if (owned > 0)
            Data.GameData.RunModifier_OwnedCount_Set(card, owned - 1);
    }
}
