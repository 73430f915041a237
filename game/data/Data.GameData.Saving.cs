namespace Quarnvale;

public static partial class Data
{
    /// <summary>Between the live record and its stored form.</summary>
    public sealed partial class GameData
    {
        private const char NameSeparator = ',';

        /// <summary>The first version with a grafting machine.</summary>
        private static readonly SemanticVersion FirstWithGrafts = new(1, 4, 0);

        /// <summary>Right before the record becomes text.</summary>
        public void Saving_Prepare(bool saveGameplayData, GameSavingReason reason)
        {
            lastGameVersionThatSavedMe = Application.Version;
            // Outside the room there are no drawers to ask, and none of them has closed.
            if (reason != GameSavingReason.setFlag_RunForceReset && DrawersScript.instance.Exists())
            {
                for (var drawer = 0; drawer < drawersUnlocked.Length; drawer++)
                    drawersUnlocked[drawer] = DrawersScript.IsDrawerUnlocked(drawer);
            }
            if (saveGameplayData)
            {
                gameplayDataHasSession = true;
                gameplayData.Save_Prepare();
            }
            _LockedPowerups_SavePrepare();
            _RunModifiers_SavePrepare();
            graftApoc_Charms_Str = PlatformDataMaster.EnumListToString(graftApoc_Charms, NameSeparator);
        }

        /// <summary>Right after it was read: repairs it and rebuilds what isn't stored.</summary>
        public void Loading_Prepare()
        {
            // Whatever became of the run, the rest of the record was earned.
            if (gameplayData is null)
                (gameplayData, gameplayDataHasSession) = (new(), false);
            gameplayData.Load_Format();
            // A run that has yet to begin has written nothing; it has its first coins all the same.
            if (!gameplayDataHasSession)
                gameplayData.stats_CoinsEarned = GameplayData.COINS_INITIAL;
            if (drawersUnlocked is not { Length: DrawersScript.MAX_DRAWERS })
                Array.Resize(ref drawersUnlocked, DrawersScript.MAX_DRAWERS);
            _LockedPowerups_LoadPrepare();
            _RunModifiers_LoadPrepare();
            graftApoc_Charms = PlatformDataMaster.EnumListFromString<PowerupScript.Identifier>(graftApoc_Charms_Str, NameSeparator);

            if (!SemanticVersion.TryParse(lastGameVersionThatSavedMe, out var version) || version < FirstWithGrafts)
                ResetGraftApocalypse($"save-version was {lastGameVersionThatSavedMe}!");
            else if (!graftMachineUsedEver)
                ResetGraftApocalypse("graft machine was never used!");
        }

        private void ResetGraftApocalypse(string why)
        {
            if (graftApoc_MemCard == RunModifierScript.Identifier.undefined && graftApoc_Charms.Count == 0)
                return;
            Log.Warning("Resetting Graft Apoc Data, because " + why);
            graftApoc_MemCard = RunModifierScript.Identifier.undefined;
            graftApoc_Charms.Clear();
        }
    }
}
