/*
 * Tells SaveGame which moment asks for a save. Both bounds are refused, a started death countdown
 * lets only death through, and setFlag_RunForceReset, death and endingWithoutDeath make it store
 * the progress without the run.
 */
namespace Quarnvale;

public static partial class Data
{
    public enum GameSavingReason
    {
        _undefined = -1,
        debug = 0,
        setFlag_RunForceReset = 1,
        newGame = 2,
        introFinished = 3,
        mainMenuOpened_NotDuringSlotMachine = 4,
        death = 5,
        endingWithoutDeath = 6,
        beginOfPlayingAtTheSlotMachine = 7,
        endOfRound_AfterInterestsAndTicketsCutscene = 8,
        endOfDeadline_AfterCutscene = 9,
        rewardBox_Opened = 10,
        rewardBox_PickedUpReward = 11,
        powerupUnlock = 12,
        storeBuyOrReroll = 13,
        phoneReroll = 14,
        phoneSaveTime = 15,
        surgeryMachineGraft = 16,
        _count = 17,
    }
}
