using static Quarnvale.PlatformAPI.AchievementFullGame;

namespace Quarnvale;

/// <remarks>What happens once, when the room stands: the run is begun or gone on with, and everything in the room learns of it.</remarks>
public sealed partial class GameplayMaster
{
    /// <summary>The seed that the player typed for the next new run.</summary>
    public static int? specificSeedRequest_ForNewGame;

    public bool _isCustomSeedRun;

    /// <summary>Due as soon as everything else in the room has started.</summary>
    private Action? whenRoomStands;

    private void BringUp()
    {
        player = Controls.GetPlayerByIndex(PLAYER_INDEX);
        var isNewGame = Data.GameData.inst!.GameplayDataIsEmpty();
        if (isNewGame)
        {
            NewGameBegin();
            // With all that the room has drawn: who opens the game again must find the run where it was.
            whenRoomStands = static () => Data.SaveGame(Data.GameSavingReason.newGame);
        }
        else
        {
            Log.Message("GameplayMaster: a saved run goes on.");
            whenRoomStands = GameplayData.Instance!.RememberStreams();
        }

        SetGamePhase(GamePhase.intro);
        if (!PlatformAPI.Leaderboards_SyncingInProgress())
            PlatformAPI.LeaderboardsSync(uploadPlayerScore: false, downloadTopScores: true);
        GeneralUiScript.ForceEnabled();
        foreach (var menu in DiegeticMenuController.all)
            menu.OnCanRun += CanMenusRun;

        // The order decides what a seeded run draws.
        PosterScript.Initialize();
        DrawersScript.Initialize();
        PowerupScript.InitializeAll(placePowerups: false, isNewGame);
        RedButtonScript.RestorePlaces(GameplayData.Instance!);
        StoreCapsuleScript.InitializeAll(isNewGame, refreshPlacement: true);
        AbilityScript.InitializeAll(isNewGame);
        RewardBoxScript.Initialize(isNewGame);
        TerminalScript.Initialize();
        DeadlineBonusScreen.Initialize();
        PhoneUiButton.InitializeAll();
        PhoneAbilityUiScript.InitializeAll();
        FloppySlotScript.Initialize(isNewGame);
        ATMScript.Initialize();
        RunModifierScript.InitializeAll();
        DeckBoxScript.CandlesStateUpdate(isNewGame);
        GeneralUiScript.CoinsTextForceUpdate();
        GeneralUiScript.TicketsTextForceUpdate();

        GrantEarnedAchievements(Data.GameData.inst!);
    }

    /// <summary>Seeds the run that everybody else in the scene draws from.</summary>
    private void NewGameBegin()
    {
        Log.Message("GameplayMaster: a new run begins.");
        GameplayData.NewGameIntroFinished_Set(false);
        Data.GameData.inst!.runsDone++;
        if (specificSeedRequest_ForNewGame is { } seed)
        {
            _isCustomSeedRun = true;
            GameplayData.SeedInitSpecific(seed);
        }
        else
        {
            GameplayData.SeedInitRandom();
        }
        specificSeedRequest_ForNewGame = null;
    }

    /// <summary>The gate of every menu in the room.</summary>
    private bool CanMenusRun() =>
        _endingFreeRoaming
        || (gamePhase is GamePhase.preparation or GamePhase.equipping or GamePhase.gambling
            && !Screens.HoldBack(Screens.What.RoomMenus));

    /// <summary>What was earned before the game service knew of it, or of the achievement.</summary>
    private static void GrantEarnedAchievements(Data.GameData progress)
    {
        Data.GameData.AllCardsUnlockedCompute();
        Data.GameData.AllCardsHolographicCompute();
        var drawers = DrawersScript.GetDrawersUnlockedNum();
        var areAllCharmsUnlocked = PowerupScript.all.Count > 0 && progress.PowerupRealInstances_AreAllUnlocked();

        Grant(CompletedDatabase, areAllCharmsUnlocked);
        if (areAllCharmsUnlocked)
            PlatformAPI.AchievementUnlock_Demo(PlatformAPI.AchievementDemo.ADecentCollection);
        Grant(TheStructure, progress.doorOpenedCounter > 0);
        Grant(Ascension, progress.goodEndingCounter > 0);
        Grant(Drawer0, drawers >= 1);
        Grant(Drawer1, drawers >= 2);
        Grant(Drawer2, drawers >= 3);
        Grant(Drawer3, drawers >= 4);
        Grant(FullCollection, progress._allCardsUnlocked);
        Grant(TheLordOfThePit, progress._allCardsHolographic);
        Grant(MyPrecious, progress._allCardsHolographic);
        Grant(Omnipotent, Data.GameData.RunModifier_WonTimes_Get(RunModifierScript.Identifier.bigDebt) > 0);
    }

    private static void Grant(PlatformAPI.AchievementFullGame achievement, bool isEarned)
    {
        if (isEarned)
            PlatformAPI.AchievementUnlock_FullGame(achievement);
    }
}
