namespace Quarnvale;

public static partial class Data
{
    /// <summary>What the player did with each memory card, over all runs.</summary>
    public sealed partial class GameData
    {
        public bool AllCardsUnlocked => _allCardsUnlocked;

        public bool AllCardsHolographic => _allCardsHolographic;

        public static int RunModifier_OwnedCount_Get(RunModifierScript.Identifier card) => 0;
        public static void RunModifier_OwnedCount_Set(RunModifierScript.Identifier card, int n) { }
        public static int RunModifier_UnlockedTimes_Get(RunModifierScript.Identifier card) => 0;
        public static void RunModifier_UnlockedTimes_Set(RunModifierScript.Identifier card, int n) { }
        public static int RunModifier_PlayedTimes_Get(RunModifierScript.Identifier card) => 0;
        public static void RunModifier_PlayedTimes_Set(RunModifierScript.Identifier card, int n) { }
        public static int RunModifier_WonTimes_Get(RunModifierScript.Identifier card) => 0;
        public static void RunModifier_WonTimes_Set(RunModifierScript.Identifier card, int n) { }
        public static int RunModifier_WonTimesHARDCORE_Get(RunModifierScript.Identifier card) => 0;
        public static void RunModifier_WonTimesHARDCORE_Set(RunModifierScript.Identifier card, int n) { }
        public static int RunModifier_FoilLevel_Get(RunModifierScript.Identifier card) => 0;
        public static void RunModifier_FoilLevel_Set(RunModifierScript.Identifier card, int n) { }
        public static bool RunModifier_HardcoreMode_Get(RunModifierScript.Identifier card) => false;
        public static void RunModifier_HardcoreMode_Set(RunModifierScript.Identifier card, bool on) { }

        /// <summary>The foil that the card has earned; its view may still show less.</summary>
        public static int DesiredFoilLevelGet(RunModifierScript.Identifier card) => 0;

        public static int RunModifier_UnlockedTotalNumber() => 0;
        public static int RunModifier_UnlockedOnce_TotalNumber() => 0;
        public static int RunModifier_WonOnce_TotalNumber() => 0;
        public static int RunModifier_InHolographicCondition_TotalNumber() => 0;
        public static int RunModifier_OwnedCopiesTotalNumber() => 0;

        public static void AllCardsUnlockedCompute() { }
        public static void AllCardsHolographicCompute() { }
    }
}
