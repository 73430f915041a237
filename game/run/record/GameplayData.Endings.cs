namespace Quarnvale;

/// <remarks>The reward box, its key, and how the run can end well or badly.</remarks>
public sealed partial class GameplayData
{
    private const int RoomDrawers = 4;
    private const int SkeletonPieces = 5;

    public static RewardBoxScript.RewardKind RewardKind
    {
        get => Instance is { rewardKind: not RewardBoxScript.RewardKind.Undefined } run ? run.rewardKind : DefaultRewardKind();
        set => Instance?.rewardKind = value;
    }

    /// <summary>Whether the whole skeleton lies on the table.</summary>
    public static bool CanGetSkeletonKey()
    {
        if (Instance is null || PowerupScript.list_EquippedSkeleton.Count < SkeletonPieces)
            return false;
        foreach (var piece in PowerupScript.list_EquippedSkeleton)
        {
            if (!piece.Exists()
                || piece.identifier is PowerupScript.Identifier.undefined or PowerupScript.Identifier.count
                || piece.archetype != PowerupScript.Archetype.skeleton)
                return false;
        }
        return true;
    }

    /// <summary>
    /// The deadline at which the reward box opens. With all drawers open it keeps moving ahead until the skeleton is
    /// complete; from then on it stays.
    /// </summary>
    public static BigInteger GetRewardBoxDebtIndex()
    {
        if (Instance is not { } run)
            return REWARD_BOX_DEBT_INDEX_DEFAULT;
        // Its key opens one more drawer, and that counts only for the boxes of later runs.
        if (run.rewardBoxWasOpened)
            return run.rewardBoxDebtIndex;
        var drawers = DrawersScript.GetDrawersUnlockedNum();
        if (drawers is >= 0 and < RoomDrawers)
            return run.rewardBoxDebtIndex = REWARD_BOX_DEBT_INDEX_DEFAULT - (RoomDrawers - 1) + drawers;
        if (run.doorKeyDeadlineDefined || CanGetSkeletonKey())
        {
            run.doorKeyDeadlineDefined = true;
            return run.rewardBoxDebtIndex;
        }
        return run.rewardBoxDebtIndex = BigInteger.Max(DebtIndexGet() + 3, REWARD_BOX_DEBT_INDEX_DEFAULT);
    }

    public static BigInteger GetRewardDeadlineDebt() => Instance is null ? 100000 : DebtGetExt(GetRewardBoxDebtIndex());

    public static bool RewardTimeToShowAmmount() => Instance is not null && DebtIndexGet() >= GetRewardBoxDebtIndex();

    public static bool WinConditionAlreadyAchieved() =>
        Instance is not null && (DebtIndexGet() > GetRewardBoxDebtIndex() || RewardBoxScript.IsOpened());

    public static bool KeptPlayingPastWinConditionGet() => Instance?.keptPlayingPastWinCondition ?? false;

    public static void KeptPlayingPastWinConditionSet() => Instance?.keptPlayingPastWinCondition = true;

    public static bool RewardBoxIsOpened() => Instance?.rewardBoxWasOpened ?? false;

    public static void RewardBoxSetOpened() => Instance?.rewardBoxWasOpened = true;

    public static bool RewardBoxHasPrize() => Instance?.rewardBoxHasPrize ?? false;

    public static void RewardBoxPickupPrize() => Instance?.rewardBoxHasPrize = false;

    public static bool PrizeWasUsedGet() => Instance?.prizeWasUsed ?? false;

    public static void PrizeWasUsedSet() => Instance?.prizeWasUsed = true;

    /// <summary>The prize was won, taken and used.</summary>
    public static bool IsInVictoryCondition() =>
        Instance is { rewardBoxWasOpened: true, rewardBoxHasPrize: false, prizeWasUsed: true } && !GameplayMaster.GameIsResetting();

    /// <remarks>On a phone developers may have chosen the ending.</remarks>
    public static bool IsInGoodEndingCondition(bool considerKeyState) => MobileMaster.instance is { forceEnding: >= 0 and var chosen }
        ? chosen == 1
        : (!considerKeyState || IsInVictoryCondition()) && NineNineNine_IsTime();

    public static bool IsInBadEndingCondition(bool considerKeyState) =>
        (!considerKeyState || IsInVictoryCondition()) && !NineNineNine_IsTime();

    /// <summary>The key of the next closed drawer; the door's when all are open.</summary>
    public static RewardBoxScript.RewardKind DefaultRewardKind()
    {
        var drawers = DrawersScript.GetDrawersUnlockedNum();
        if (drawers is >= 0 and <= RoomDrawers)
            return RewardBoxScript.RewardKind.DrawerKey0 + drawers;
        Log.Error("RewardBoxScript: Undefined reward kind");
        return RewardBoxScript.RewardKind.Undefined;
    }
}
