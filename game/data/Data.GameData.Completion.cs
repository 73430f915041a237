/*
 * Adds up a score from won and holographic cards, endings, drawers and unlocked charms, and
 * compares it with 100 and 200. GameCompletitionPercentage_Get sorts the room's unlocked charms
 * into two groups, and Points scales each group's share to its own weight. The score is a sum of
 * points, computed anew at each call.
 */
namespace Quarnvale;

public static partial class Data
{
    /// <summary>How much of the game the player has seen; 200 is everything.</summary>
    public sealed partial class GameData
    {
        /// <summary>
        /// Part of the divisor for both groups, so it must match the number of evil666 charms in
        /// the room.
        /// </summary>
        private const int EvilCharms = 11;
        private const int PointsForCharms = 54;
        private const int PointsForGraftsAndEvil = 86;

        public static bool IsGameCompletedFully() => GameCompletitionPercentage_Get() >= 100;

        public static bool IsGameCompletedFully_DLC_200Percent() => GameCompletitionPercentage_Get() >= 200;

        /// <remarks>Charms count only where they exist, which is in the room.</remarks>
        public static int GameCompletitionPercentage_Get()
        {
            if (inst is not { } data)
                return 0;
            var locked = data.LockedPowerups_GetList();
            var (charms, graftsAndEvil) = (0, 0);
            foreach (var powerup in PowerupScript.all)
            {
                if (!IsCharm(powerup.identifier) || locked.Contains(powerup.identifier))
                    continue;
                // A charm that is both a graft and evil counts once.
                if (powerup.isGraftCharm || powerup.archetype == PowerupScript.Archetype.evil666)
                    graftsAndEvil++;
                else
                    charms++;
            }

            var grafts = PowerupScript.list_GraftCharms_All.Count;
            return RunModifier_WonOnce_TotalNumber()
                + (data.goodEndingCounter > 0 ? 1 : 0)
                + (data.badEndingCounter > 0 ? 1 : 0)
                + RunModifier_InHolographicCondition_TotalNumber()
                + DrawersScript.GetDrawersUnlockedNum()
                + Points(charms, PowerupScript.all.Count - grafts - EvilCharms, PointsForCharms)
                + Points(graftsAndEvil, grafts + EvilCharms, PointsForGraftsAndEvil);
        }

        /// <summary>
        /// Rounds down: 10 of 40 with a weight of 54 is 13.5 and gives 13. An empty or negative
        /// total gives 0 instead of a division by zero.
        /// </summary>
        private static int Points(int unlocked, int all, int most) => unlocked > 0 && all > 0 ? (int)((float)unlocked / all * most) : 0;

        private static bool IsCharm(PowerupScript.Identifier identifier) =>
            identifier is not (PowerupScript.Identifier.undefined or PowerupScript.Identifier.count);
    }
}
