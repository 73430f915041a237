/*
 * Lists the things that the line at the bottom of the screen can explain. The values run from 0
 * without a gap, because PromptGuideScript uses them as indexes into its array of predicates.
 */
namespace Quarnvale;

public sealed partial class PromptGuideScript
{
    /// <summary>What the line at the bottom of the screen explains.</summary>
    public enum GuideType
    {
        slot_Play = 0,
        slot_Spin = 1,
        slot_AutoSpin = 2,
        slot_Exit = 3,
        atm_insertCoin = 4,
        atm_GetRevenue = 5,
        door_Lock = 6,
        store_box0 = 7,
        store_box1 = 8,
        store_box2 = 9,
        store_refresh = 10,
        /// <summary>
        /// The four drawers must stay consecutive, since the drawer number is the distance from
        /// here: drawer2 gives 13 - 11 = 2.
        /// </summary>
        drawer0 = 11,
        drawer1 = 12,
        drawer2 = 13,
        drawer3 = 14,
        powerup = 15,
        powerupTriggerHold = 16,
        store_speedyBox0 = 17,
        store_speedyBox1 = 18,
        store_speedyBox2 = 19,
        menuDrawer_Menu = 20,
        menuDrawer_PowerupInfos = 21,
        rewardBox = 22,
        terminal = 23,
        pickupPhone = 24,
        slot_RedButton = 25,
        toyPhone = 26,
        magazineRead = 27,
        wcInspect = 28,
        deckBoxAltar = 29,
        twitchVote = 30,
        surgeryMachine = 31,
        /// <summary>
        /// Sizes the predicate array, so a new kind must come before it and push it up by one.
        /// </summary>
        Count = 32,
        Undefined = 33,
    }
}
