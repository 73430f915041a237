namespace Quarnvale;

/// <remarks>Which charms may be offered at all, and which the player has won for good.</remarks>
public sealed partial class PowerupScript
{
    public static bool IsUnlocked(Identifier identifier) => !dict_IsLocked.GetValueOrDefault(identifier);

    /// <summary>Unlocked, or before the player's eyes all the same: a run from a typed seed unlocks nothing.</summary>
    public bool IsKnown() => IsUnlocked(identifier) || equippedChached || inDrawerChached
        || GameplayData.GraftLastCharm == identifier || Array.IndexOf(StoreCapsuleScript.storePowerups, this) >= 0;

    /// <summary>For good, with a notice and a save. True when it was locked until now.</summary>
    public static bool Unlock(Identifier identifier) => UnlockExt(identifier, true, true);

    /// <summary>A run with a typed seed unlocks nothing.</summary>
    public static bool UnlockExt(Identifier identifier, bool notifyPlayer, bool saveGame)
    {
        if (IsUnlocked(identifier) || GameplayMaster.IsCustomSeed() || GetPowerup_Quick(identifier) is not { } powerup)
            return false;
        if (notifyPlayer)
        {
            if (!TerminalScript.IsLoggedIn())
                PlayUnlockedAnimation(identifier);
            TerminalScript.NotificationSet(identifier);
        }
        var progress = Data.GameData.inst!;
        progress.LockedPowerups_Unlock(identifier);
        if (saveGame && GameplayMaster.GetGamePhase() == GameplayMaster.GamePhase.preparation)
            Data.SaveGame(Data.GameSavingReason.powerupUnlock);
        dict_IsLocked[identifier] = false;
        powerup.MaterialColorReset();
        if (progress.PowerupRealInstances_AreAllUnlocked())
            PlatformAPI.AchievementUnlock_FullGame(PlatformAPI.AchievementFullGame.CompletedDatabase);
        return true;
    }

    /// <param name="archetype">The small pool of items leaves out whole families.</param>
    public static bool IsBanned(Identifier identifier, Archetype archetype)
    {
        if (identifier is Identifier.undefined or Identifier.count)
            return false;
        return (GameplayData.RunModifier_GetCurrent() == RunModifierScript.Identifier.smallItemPool
                && archetype is Archetype.symbolInstants or Archetype.goldenSymbols or Archetype.boardgameC or Archetype.boardgameM)
            || (IsEquipped_Quick(Identifier.Hole_Circle) && GameplayData.PowerupHoleCircle_CharmGet() == identifier)
            || (IsEquipped_Quick(Identifier.Hole_Romboid) && GameplayData.PowerupHoleRomboid_CharmGet() == identifier)
            || EternalRest_CharmIsBanned(identifier)
            || GetPowerup_Quick(identifier) is { bannedReasons.Count: > 0 };
    }

    /// <inheritdoc cref="GetRandom"/>
    public static PowerupScript? SacredCharm_GetRandom(bool onlyIfNotEquippedOrNotInDrawers, bool favorLockedOnes) =>
        GetRandom(sacredCharms, onlyIfNotEquippedOrNotInDrawers, favorLockedOnes);

    /// <inheritdoc cref="GetRandom"/>
    public static PowerupScript? EvilCharm_GetRandom(bool onlyIfNotEquippedOrNotInDrawers, bool favorLockedOnes) =>
        GetRandom(evilCharms, onlyIfNotEquippedOrNotInDrawers, favorLockedOnes);

    /// <param name="favorLockedOnes">Takes the first locked one without a draw, if there is any.</param>
    private static PowerupScript? GetRandom(List<PowerupScript> charms, bool onlyIfNotEquippedOrNotInDrawers, bool favorLockedOnes)
    {
        if (favorLockedOnes)
            foreach (var charm in charms)
                if (IsEligible(charm) && !IsUnlocked(charm.identifier))
                    return charm;
        var start = R.Rng_PowerupsAll.Range(0, charms.Count);
        for (var i = 0; i < charms.Count; i++)
            if (charms[(start + i) % charms.Count] is var charm && IsEligible(charm))
                return charm;
        return null;

        bool IsEligible(PowerupScript charm) =>
            charm.Exists() && !(onlyIfNotEquippedOrNotInDrawers && (charm.equippedChached || charm.inDrawerChached));
    }
}
