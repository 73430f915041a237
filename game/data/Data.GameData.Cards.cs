/*
 * Keeps one record per memory card in a map, and computes totals and two stored flags from these
 * records. The static getters and setters reach a record through _RunModifier_GetWorkingCapsule,
 * which makes a missing one first, so even a read can add to the map. Without a current game
 * record a getter falls back to a default value and a setter stores nothing. Saving copies the
 * map's records into a list; loading fills the map from that list and then adds records for the
 * cards it lacked.
 */
using Card = Quarnvale.RunModifierScript.Identifier;

namespace Quarnvale;

public static partial class Data
{
    /// <summary>What the player did with each memory card, over all runs.</summary>
    public sealed partial class GameData
    {
        private const int HolographicFoil = 2;

        /// <summary>
        /// Gives what AllCardsUnlockedCompute stored last and computes nothing itself, so a record
        /// changed without its setter doesn't show here until the next compute.
        /// </summary>
        public bool AllCardsUnlocked => _allCardsUnlocked;

        public bool AllCardsHolographic => _allCardsHolographic;

        /// <summary>Always -1 for the default card: it can't run out.</summary>
        public static int RunModifier_OwnedCount_Get(Card card) =>
            card == Card.defaultModifier ? -1 : _RunModifier_GetWorkingCapsule(card)?.ownedCount ?? 0;

        public static void RunModifier_OwnedCount_Set(Card card, int n)
        {
            // A count stored for the default card would not show in the getter, which answers -1
            // for it, but it would still raise RunModifier_OwnedCopiesTotalNumber.
            if (card != Card.defaultModifier && _RunModifier_GetWorkingCapsule(card) is { } record)
                record.ownedCount = n;
        }

        /// <summary>Copies ever found in packs.</summary>
        public static int RunModifier_UnlockedTimes_Get(Card card) => _RunModifier_GetWorkingCapsule(card)?.unlockedTimes ?? 0;

        public static void RunModifier_UnlockedTimes_Set(Card card, int n)
        {
            _RunModifier_GetWorkingCapsule(card)?.unlockedTimes = n;
            // Must follow the store, because it reads the counts again. Setting a card other than
            // the default one back to 0 turns the flag off.
            AllCardsUnlockedCompute();
        }

        public static int RunModifier_PlayedTimes_Get(Card card) => _RunModifier_GetWorkingCapsule(card)?.playedTimes ?? 0;

        public static void RunModifier_PlayedTimes_Set(Card card, int n) => _RunModifier_GetWorkingCapsule(card)?.playedTimes = n;

        public static int RunModifier_WonTimes_Get(Card card) => _RunModifier_GetWorkingCapsule(card)?.wonTimes ?? 0;

        public static void RunModifier_WonTimes_Set(Card card, int n)
        {
            _RunModifier_GetWorkingCapsule(card)?.wonTimes = n;
            AchieveWith(card);
        }

        /// <summary>Those of the wins that were in hardcore mode.</summary>
        public static int RunModifier_WonTimesHARDCORE_Get(Card card) => _RunModifier_GetWorkingCapsule(card)?.wonTimesHardcore ?? 0;

        public static void RunModifier_WonTimesHARDCORE_Set(Card card, int n)
        {
            _RunModifier_GetWorkingCapsule(card)?.wonTimesHardcore = n;
            AchieveWith(card);
        }

        /// <summary>0 plain, 1 foil, 2 holographic: what the card's view last reached.</summary>
        public static int RunModifier_FoilLevel_Get(Card card) => _RunModifier_GetWorkingCapsule(card)?.foilLevel ?? 0;

        public static void RunModifier_FoilLevel_Set(Card card, int n)
        {
            _RunModifier_GetWorkingCapsule(card)?.foilLevel = n;
            // The flag goes by the stored foilLevel, not by wins, so it can only change here once
            // the card's level has been written.
            AllCardsHolographicCompute();
        }

        public static bool RunModifier_HardcoreMode_Get(Card card) => _RunModifier_GetWorkingCapsule(card)?.isInHardcoreMode ?? false;

        public static void RunModifier_HardcoreMode_Set(Card card, bool on) => _RunModifier_GetWorkingCapsule(card)?.isInHardcoreMode = on;

        /// <summary>The foil that the card has earned; its view may still show less.</summary>
        public static int DesiredFoilLevelGet(Card card) => _RunModifier_GetWorkingCapsule(card) switch
        {
            null => 0,
            { wonTimesHardcore: > 0 } => HolographicFoil,
            { wonTimes: > 0 } => 1,
            { } record => record.foilLevel,
        };

        public static int RunModifier_UnlockedTotalNumber() => OverAllCards(record => Math.Max(0, record.unlockedTimes));

        /// <summary>
        /// The default card counts as 1 even when its unlockedTimes is 0.
        /// </summary>
        public static int RunModifier_UnlockedOnce_TotalNumber() =>
            OverAllCards(record => record.GetIdentifier() == Card.defaultModifier || record.unlockedTimes > 0 ? 1 : 0);

        public static int RunModifier_WonOnce_TotalNumber() => OverAllCards(record => record.wonTimes > 0 ? 1 : 0);

        /// <summary>
        /// A hardcore win counts here at once, even while foilLevel is still below 2;
        /// AllCardsHolographicCompute waits for the level itself.
        /// </summary>
        public static int RunModifier_InHolographicCondition_TotalNumber() =>
            OverAllCards(record => record.wonTimesHardcore > 0 || record.foilLevel >= HolographicFoil ? 1 : 0);

        /// <summary>
        /// A negative count adds nothing: 3 copies of one card and -1 of another give 3, not 2.
        /// </summary>
        public static int RunModifier_OwnedCopiesTotalNumber() => OverAllCards(record => Math.Max(0, record.ownedCount));

        /// <summary>Nobody has to find the default card.</summary>
        public static void AllCardsUnlockedCompute()
        {
            if (inst is not { } data)
                return;
            var isTrue = true;
            for (var card = Card.defaultModifier + 1; card < Card.count; card++)
                isTrue &= RunModifier_UnlockedTimes_Get(card) > 0;
            data._allCardsUnlocked = isTrue;
        }

        /// <summary>
        /// Includes the default card, which AllCardsUnlockedCompute passes over: with that card at
        /// level 1 and the others at 2, the flag is false.
        /// </summary>
        public static void AllCardsHolographicCompute()
        {
            if (inst is not { } data)
                return;
            var isTrue = true;
            for (var card = Card.defaultModifier; card < Card.count; card++)
                isTrue &= RunModifier_FoilLevel_Get(card) >= HolographicFoil;
            data._allCardsHolographic = isTrue;
        }

        public void RunMod_EnsureAllCapsules()
        {
            for (var card = Card.defaultModifier; card < Card.count; card++)
                RunModCapsuleEnsure(card);
        }

        public void RunModCapsuleEnsure(Card card)
        {
            _RunMod_DictAndListEnsure();
            // Covers both a card without an entry and an entry that holds null; an existing record
            // is left as it is.
            if (runModCapsulesDictionary!.GetValueOrDefault(card) is null)
                runModCapsulesDictionary![card] = new RunModifierCapsule(card);
        }

        private void _RunModifiers_SavePrepare()
        {
            RunMod_EnsureAllCapsules();
            // The list is rebuilt at each save, or the records of the save before would stand in
            // it twice. It holds the same record objects as the map, not copies.
            _runModSavingList!.Clear();
            _runModSavingList.AddRange(runModCapsulesDictionary!.Values);
        }

        /// <summary>The first record of a card counts; names that no card has are left out.</summary>
        private void _RunModifiers_LoadPrepare()
        {
            _RunMod_DictAndListEnsure();
            foreach (var record in _runModSavingList!)
            {
                // TryAdd leaves a card's existing entry alone, so a second record of the same card
                // is dropped. A null record fails the pattern and is passed over.
                if (record?.GetIdentifier() is { } card and >= Card.defaultModifier and < Card.count)
                    runModCapsulesDictionary!.TryAdd(card, record);
            }
            // Has to come after the loop: if fresh records were in the map first, TryAdd would
            // refuse the saved ones and the player's progress would be lost.
            RunMod_EnsureAllCapsules();
        }

        /// <summary>A record that was read from its file has no map yet.</summary>
        private void _RunMod_DictAndListEnsure()
        {
            runModCapsulesDictionary ??= [];
            _runModSavingList ??= [];
        }

        /// <returns>Nothing only without a record of the game.</returns>
        private static RunModifierCapsule? _RunModifier_GetWorkingCapsule(Card card)
        {
            // Ensures the map and the entry first, so that the lookup below can't fail on a
            // missing key.
            inst?.RunModCapsuleEnsure(card);
            return inst?.runModCapsulesDictionary![card];
        }

        /// <summary>
        /// Sums the number over the cards from the default one up to, but not including,
        /// Card.count. Without a game record no card has a capsule and the sum is 0.
        /// </summary>
        private static int OverAllCards(Func<RunModifierCapsule, int> number)
        {
            var sum = 0;
            for (var card = Card.defaultModifier; card < Card.count; card++)
            {
                if (_RunModifier_GetWorkingCapsule(card) is { } record)
                    sum += number(record);
            }
            return sum;
        }

        private static void AchieveWith(Card card)
        {
            if (card == Card.bigDebt)
                PlatformAPI.AchievementUnlock_FullGame(PlatformAPI.AchievementFullGame.Omnipotent);
        }
    }
}
