namespace Quarnvale;

/// <remarks>What the loading screen says after a run.</remarks>
public sealed partial class GameplayMaster
{
    private const string DrawerNotice = "LOADING_NOTIFICATION_AFTER_DRAWER_";
    private const string Taunt = "LOADING_NOTIFICATION_PROVOCATIVE_";
    private const string TauntAfterGoodEnding = "LOADING_NOTIFICATION_PROVOCATIVE_AFTER_GOOD_ENDING_";

    private const int Drawers = 4;
    private const int Taunts = 6;
    private const int TauntsAfterGoodEnding = 3;

    public static int provocativeSentencesCounter_PreGoodEnding;
    public static int provocativeSentencesCounter_AfterGoodEnding;
    public bool addedDeathMessageTaunt;

    /// <summary>Once a death: praise for a drawer, or a taunt after every second death until there are no more.</summary>
    private void ChooseLoadingNotice()
    {
        if (addedDeathMessageTaunt || _isCustomSeedRun)
            return;
        if (_dataResetFlag)
        {
            provocativeSentencesCounter_PreGoodEnding = 0;
            provocativeSentencesCounter_AfterGoodEnding = 0;
        }
        else if (GameplayData.IsInVictoryCondition())
        {
            var drawers = DrawersScript.GetDrawersUnlockedNum_Local();
            if (drawers < 1)
                return;
            if (drawers <= Drawers)
                LoadingScreenNotifications.SetNotification(DrawerNotice + (drawers - 1));
            OnLockerUnlocked?.Invoke(drawers);
        }
        else if (Data.GameData.inst!.goodEndingCounter == 0)
        {
            SetTaunt(Taunt, Taunts, provocativeSentencesCounter_PreGoodEnding++);
        }
        else
        {
            SetTaunt(TauntAfterGoodEnding, TauntsAfterGoodEnding, provocativeSentencesCounter_AfterGoodEnding++);
        }
        addedDeathMessageTaunt = true;
    }

    private static void SetTaunt(string key, int taunts, int deathsBefore)
    {
        if (deathsBefore % 2 == 0 && deathsBefore / 2 < taunts)
            LoadingScreenNotifications.SetNotification(key + deathsBefore / 2);
    }
}
