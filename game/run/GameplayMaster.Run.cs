namespace Quarnvale;

/// <remarks>What other parts of the game ask about this run and about the time since the game was started.</remarks>
public sealed partial class GameplayMaster
{
    public static int spinsDoneSinceStartup;

    public static bool EndingFreeRoaming
    {
        get => instance!._endingFreeRoaming;
        set => instance!._endingFreeRoaming = value;
    }

    public static bool IsIntroDialogueFinished() => instance.Exists() && instance.introCutscenePhase == IntroCutscenePhase.done;

    /// <summary>Such a run counts, unlocks and saves nothing.</summary>
    public static bool IsCustomSeed() => instance.Exists() && instance._isCustomSeedRun;

    public static bool GameIsResetting() => instance.Exists() && instance._dataResetFlag;

    /// <summary>The exit door was opened at least once.</summary>
    public static bool CanInputSeed() => Data.GameData.inst is { doorOpenedCounter: > 0 };

    public static BigInteger SlotAnimationCoinsGet() => instance!._slotAnimationCoins_AnimationOnly;

    public static void SlotAnimationCoinsSet(BigInteger coins) => instance!._slotAnimationCoins_AnimationOnly = coins;

    public static void EndingGotoCredits_FlagSet()
    {
        if (instance.Exists())
            instance._endingGotoCreditsFlag = true;
    }

    public static int SpinsDoneSinceStartup_Get() => spinsDoneSinceStartup;

    public static void SpinsDoneSinceStartup_Increment() => spinsDoneSinceStartup++;

    public static bool HasDiedOnce() => deathsNumSinceStartup > 0;

    public static int DeathsSinceStartup_GetNum() => deathsNumSinceStartup;

    /// <summary>No more reminders to deposit.</summary>
    public static void FailsafeOverDeposit_SetTriggered() => _failsafeTriggered_NeverDeposited = true;

    /// <summary>No more reminders to buy charms.</summary>
    public static void FailsafeCharms_SetTriggered() => _failsafeTriggered_NeverEquippedACharm = true;

    /// <summary>All progress goes with the coming death; what was counted since the game was started goes now.</summary>
    public static void GameDataReset_FlagIt()
    {
        instance!._dataResetFlag = true;
        spinsDoneSinceStartup = 0;
        deathsNumSinceStartup = 0;
        _failsafeTriggered_OverDeposit = false;
        _failsafeTriggered_NeverDeposited = false;
        _failsafeTriggered_NeverEquippedACharm = false;
        LoadingScreenNotifications.ClearNotifications();
    }
}
