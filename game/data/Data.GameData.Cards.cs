namespace Quarnvale;

public static partial class Data
{
    /// <summary>What the player did with each memory card, over all runs.</summary>
    public sealed partial class GameData
    {
        public bool AllCardsUnlocked => _allCardsUnlocked;

        public bool AllCardsHolographic => _allCardsHolographic;

        /// <summary>Always -1 for the default card: it can't run out.</summary>
        public static int RunModifier_OwnedCount_Get(RunModifierScript.Identifier card) =>
            card == RunModifierScript.Identifier.defaultModifier ? -1 : Card(card)?.ownedCount ?? 0;

        public static void RunModifier_OwnedCount_Set(RunModifierScript.Identifier card, int n)
        {
            if (card != RunModifierScript.Identifier.defaultModifier && Card(card) is { } record)
                record.ownedCount = n;
        }

        public static int RunModifier_UnlockedTimes_Get(RunModifierScript.Identifier card) => 0;
        public static void RunModifier_UnlockedTimes_Set(RunModifierScript.Identifier card, int n) { }

        public static int RunModifier_PlayedTimes_Get(RunModifierScript.Identifier card) => Card(card)?.playedTimes ?? 0;

        public static void RunModifier_PlayedTimes_Set(RunModifierScript.Identifier card, int n)
        {
            if (Card(card) is { } record)
                record.playedTimes = n;
        }

        public static int RunModifier_WonTimes_Get(RunModifierScript.Identifier card) => 0;
        public static void RunModifier_WonTimes_Set(RunModifierScript.Identifier card, int n) { }
        public static int RunModifier_WonTimesHARDCORE_Get(RunModifierScript.Identifier card) => 0;
        public static void RunModifier_WonTimesHARDCORE_Set(RunModifierScript.Identifier card, int n) { }

        public static int RunModifier_FoilLevel_Get(RunModifierScript.Identifier card) => Card(card)?.foilLevel ?? 0;

        public static void RunModifier_FoilLevel_Set(RunModifierScript.Identifier card, int n) { }

        public static bool RunModifier_HardcoreMode_Get(RunModifierScript.Identifier card) => Card(card)?.isInHardcoreMode ?? false;

        public static void RunModifier_HardcoreMode_Set(RunModifierScript.Identifier card, bool on)
        {
            if (Card(card) is { } record)
                record.isInHardcoreMode = on;
        }

        /// <summary>The foil that the card has earned; its view may still show less.</summary>
        public static int DesiredFoilLevelGet(RunModifierScript.Identifier card) => Card(card) switch
        {
            null => 0,
            { wonTimesHardcore: > 0 } => 2,
            { wonTimes: > 0 } => 1,
            { } record => record.foilLevel,
        };

        public static int RunModifier_UnlockedTotalNumber() => 0;
        public static int RunModifier_UnlockedOnce_TotalNumber() => 0;
        public static int RunModifier_WonOnce_TotalNumber() => 0;
        public static int RunModifier_InHolographicCondition_TotalNumber() => 0;
        public static int RunModifier_OwnedCopiesTotalNumber() => 0;

        public static void AllCardsUnlockedCompute() { }
        public static void AllCardsHolographicCompute() { }

        /// <summary>A record that was read from its file has no map yet, and a card gets its record when first asked for.</summary>
        public void RunModCapsuleEnsure(RunModifierScript.Identifier card)
        {
            runModCapsulesDictionary ??= [];
            if (!runModCapsulesDictionary.ContainsKey(card))
                runModCapsulesDictionary[card] = new RunModifierCapsule(card);
        }

        private void _RunModifiers_SavePrepare()
        {
            EnsureAllCards();
            _runModSavingList = [.. runModCapsulesDictionary!.Values];
        }

        /// <summary>The first record of a card counts; names that no card has are left out.</summary>
        private void _RunModifiers_LoadPrepare()
        {
            runModCapsulesDictionary ??= [];
            foreach (var record in _runModSavingList ?? [])
            {
                if (record?.GetIdentifier() is { } card and < RunModifierScript.Identifier.count)
                    runModCapsulesDictionary.TryAdd(card, record);
            }
            EnsureAllCards();
        }

        private void EnsureAllCards()
        {
            for (var card = RunModifierScript.Identifier.defaultModifier; card < RunModifierScript.Identifier.count; card++)
                RunModCapsuleEnsure(card);
        }

        private static RunModifierCapsule? Card(RunModifierScript.Identifier card)
        {
            inst?.RunModCapsuleEnsure(card);
            return inst?.runModCapsulesDictionary?[card];
        }
    }
}
