/*
 * Keeps the unlocked achievements of the demo and the full game in lists, and turns them into
 * comma-separated texts and back for storing. The lists are what the lookups read and the setters
 * change; JSON skips them, so only the texts carry the state into a file. Saving_Prepare therefore
 * has to run before the object is written, and Load_Restore after it has been read.
 */
using System.Text.Json.Serialization;

namespace Quarnvale;

public abstract partial class PlatformAPI
{
    /// <summary>What the player has achieved, whether or not there is a game service. The lists are stored as texts.</summary>
    public sealed class AchievementsData
    {
        public string? unlockedAchievements_String_Demo;
        public string? unlockedAchievements_String_FullGame;
        [JsonIgnore] public List<AchievementDemo> unlockedAchievements_Demo = [];
        [JsonIgnore] public List<AchievementFullGame> unlockedAchievements_FullGame = [];

        public void Saving_Prepare()
        {
            unlockedAchievements_String_Demo = PlatformDataMaster.EnumListToString(unlockedAchievements_Demo, ',');
            unlockedAchievements_String_FullGame = PlatformDataMaster.EnumListToString(unlockedAchievements_FullGame, ',');
        }

        /// <summary>
        /// Replaces both lists, so what was unlocked in this object before the call is dropped
        /// unless the texts hold it too.
        /// </summary>
        public void Load_Restore()
        {
            unlockedAchievements_Demo = PlatformDataMaster.EnumListFromString<AchievementDemo>(unlockedAchievements_String_Demo, ',');
            unlockedAchievements_FullGame =
                PlatformDataMaster.EnumListFromString<AchievementFullGame>(unlockedAchievements_String_FullGame, ',');
        }

        /// <summary>What either of them holds.</summary>
        public void Add(AchievementsData other)
        {
            // Union keeps one copy of what both hold: A and B with B and C give A, B and C. The
            // result is a new list, and the other object stays unchanged.
            unlockedAchievements_Demo = [.. unlockedAchievements_Demo.Union(other.unlockedAchievements_Demo)];
            unlockedAchievements_FullGame = [.. unlockedAchievements_FullGame.Union(other.unlockedAchievements_FullGame)];
        }

        public bool AchievementUnlockState_Local_FullGameGet(AchievementFullGame achievement) =>
            unlockedAchievements_FullGame.Contains(achievement);

        /// <returns>False when it was already unlocked.</returns>
        public bool AchievementUnlockState_Local_FullGameSet(AchievementFullGame achievement, bool state) =>
            Set(unlockedAchievements_FullGame, achievement, state);

        public bool AchievementUnlockState_Local_DemoGet(AchievementDemo achievement) => unlockedAchievements_Demo.Contains(achievement);

        public bool AchievementUnlockState_Local_DemoSet(AchievementDemo achievement, bool state) =>
            Set(unlockedAchievements_Demo, achievement, state);

        /// <summary>
        /// Only adding something already held gives false. Clearing gives true even when the
        /// achievement wasn't in the list, because the result of Remove is ignored.
        /// </summary>
        private static bool Set<T>(List<T> unlocked, T achievement, bool state)
        {
            if (!state)
            {
                unlocked.Remove(achievement);
                return true;
            }
            if (unlocked.Contains(achievement))
                return false;
            unlocked.Add(achievement);
            return true;
        }
    }
}
