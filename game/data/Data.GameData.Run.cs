namespace Quarnvale;

public static partial class Data
{
    /// <summary>The stored run.</summary>
    public sealed partial class GameData
    {
        private static readonly PowerupScript.Identifier[] PiecesForDrawers =
        [
            PowerupScript.Identifier.Skeleton_Arm1,
            PowerupScript.Identifier.Skeleton_Leg1,
            PowerupScript.Identifier.Skeleton_Arm2,
            PowerupScript.Identifier.Skeleton_Leg2,
        ];

        /// <summary>
        /// Drops the current run for a fresh one. What lay in open drawers has turned into bones, if
        /// <paramref name="transformSkeletonPieces"/> says so.
        /// </summary>
        public void GameplayDataReset(bool transformSkeletonPieces)
        {
            gameplayDataHasSession = false;
            gameplayData = new GameplayData();
            if (!transformSkeletonPieces)
                return;

            var piece = 0;
            for (var drawer = 0; drawer < gameplayData.drawerPowerups.Length; drawer++)
            {
                // What was unlocked in a run from a typed seed is locked again.
                var isUnlocked = GameplayMaster.IsCustomSeed() ? drawersUnlocked[drawer] : DrawersScript.IsDrawerUnlocked(drawer);
                if (isUnlocked && PowerupScript.array_InDrawer[drawer].Exists())
                    gameplayData.drawerPowerups[drawer] = PlatformDataMaster.EnumEntryToString(PiecesForDrawers[piece++]);
            }
        }
    }
}
