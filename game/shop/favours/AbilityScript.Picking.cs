namespace Quarnvale;

/// <remarks>What the phone may offer, and the taking of it.</remarks>
public sealed partial class AbilityScript
{
    /// <summary>How often the phone draws again, from common to legendary.</summary>
    private static readonly float[] RerollChances = [0, 0.15f, 0.35f, 0.6f, 0.75f];

    public static bool CanBePicked(Identifier identifier) => Find(identifier, nameof(CanBePicked))?.CanBePicked() ?? false;

    public static void Pick(Identifier identifier) => Find(identifier, nameof(Pick))?.Pick();

    /// <summary>Whether a caller may offer it now.</summary>
    public bool CanBePicked()
    {
        if (maxPickupTimes >= 0 && pickedTimes >= maxPickupTimes)
            return false;
        return identifier switch
        {
            // All that the store has is modified already.
            Identifier.evilGeneric_ShinyObjects or Identifier.holyGeneric_ModifyStoreCharms_Make1Free
                when GameplayData.RunModifier_GetCurrent() == RunModifierScript.Identifier.allCharmsStoreModded => false,
            Identifier.holyGeneric_SpawnSacredCharm when !PowerupScript.SacredCharm_GetRandom(true, true).Exists() => false,
            Identifier.graftDlc_evilSpawnEvilCharm when !PowerupScript.EvilCharm_GetRandom(true, true).Exists() => false,
            _ => !PowerupScript.IsEquipped_Quick(PowerupScript.Identifier.Hole_Cross) || identifier != GameplayData.PowerupHoleCross_AbilityGet(),
        };
    }

    /// <summary>The phone must draw another one. Each question draws from the run's stream of the phone.</summary>
    public bool RarityRerollEvaluate()
    {
        if (rarity is >= Rarity.common and <= Rarity.legendary)
            return R.Rng_Phone.Value < RerollChances[(int)rarity];
        Log.Error($"AbilityScript.RarityRerollEvaluate(): rarity not handled: {rarity}");
        return false;
    }

    public bool IsLastPickAvailable() => maxPickupTimes - pickedTimes == 1;

    /// <summary>Applies it, also past its limit. No save in between knows only half of it; the caller saves afterwards.</summary>
    public void Pick()
    {
        if (GameplayData.Instance is not { } run)
        {
            Log.Error("AbilityScript.Pick(): GameplayData instance is null");
            return;
        }
        using var wholeDeal = Data.HoldSaves();
        OnAbilityPick?.Invoke(this);
        run.phoneAbilitiesPickHistory.Add(identifier);
        pickedTimes++;
        PlayPickSound();
        CameraGame.Shake(1);
        if (!FlashScreen.instanceLast.Exists())
            FlashScreen.SpawnCamera(C_GOOD, 0.25f, 2, CameraGame.firstInstance!.myCamera!);
        Data.GameData.inst!.UnlockSteps_Barathrum++;
    }

    private static AbilityScript? Find(Identifier identifier, string asker)
    {
        if (dict_All.TryGetValue(identifier, out var ability))
            return ability;
        Log.Error($"AbilityScript.{asker}(): Ability not found in dictionary");
        return null;
    }

    private void PlayPickSound()
    {
        var name = sound?.Name ?? category switch
        {
            Category.normal => "SoundPhoneSelectAbility",
            Category.evil => "SoundPhoneSelectAbilityEvil",
            Category.good => "SoundPhoneSelectAbilityGood",
            _ => null,
        };
        if (name is null)
            Log.Error("AbilityScript.Pick(): Unknown category for sound");
        else if (!Sound.IsPlaying(name))
            Sound.Play(name);
    }
}
