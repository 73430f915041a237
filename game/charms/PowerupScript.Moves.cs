/*
 * Moves charms between the equipped lists, the drawers and the charms that aren't bought. Equip,
 * PutInDrawer and ThrowAway look the charm up with Search, refuse with false if the move isn't
 * possible, then change the lists, then the cached flags, and only then fire events, so handlers
 * find the charm in its new place. The ban on a graft's ingredients follows ownership through all
 * three. Some static flags must be set just before a call, which uses them up. Initialization
 * calls restore a saved run, and take a charm they have placed off _initializationTempList.
 */
namespace Quarnvale;

/// <remarks>Equipping charms, putting them in drawers, and throwing them away.</remarks>
public sealed partial class PowerupScript
{
    /// <summary>The reason why charms aren't offered while a graft made of them is owned.</summary>
    private const string BanReason_Graft = "Grf";

    /// <summary>What a record plays once, in place of the ambience, when it is put to the record player.</summary>
    public static readonly (Identifier Disc, string Track)[] DiscTracks =
    [
        (Identifier.DiscA,               "OstDemoTrailer"),
        (Identifier.DiscB,               "OstReleaseTrailer"),
        (Identifier.DiscC,               "OstCredits"),
        (Identifier._Graft_PlatinumDisc, "OstGraftDlc"),
    ];

    public static bool IsEquipped(Identifier identifier) =>
        identifier is not (Identifier.undefined or Identifier.count)
        && (FindIn(list_EquippedSkeleton, identifier) ?? FindIn(list_EquippedNormal, identifier)) is not null;

    /// <summary>The index of the drawer, or -1.</summary>
    public static int IsInDrawer(Identifier identifier)
    {
        if (identifier is Identifier.undefined or Identifier.count)
            return -1;
        // An empty drawer yields a null identifier, which equals no charm, so gaps are passed
        // over.
        for (var drawer = 0; drawer < array_InDrawer.Length; drawer++)
            if (array_InDrawer[drawer]?.identifier == identifier)
                return drawer;
        return -1;
    }

    public static bool IsNotBought(Identifier identifier) =>
        identifier is not (Identifier.undefined or Identifier.count) && FindIn(list_NotBought, identifier) is not null;

    /// <summary>Unlocked and empty.</summary>
    public static bool IsDrawerAvailable(int drawerIndex) =>
        DrawersScript.IsDrawerUnlocked(drawerIndex) && array_InDrawer[drawerIndex] is null;

    /// <param name="desired">Any when it is -1.</param>
    public static int? FreeDrawer(int desired)
    {
        // With drawer 0 taken and 1 and 2 free, -1 gives 1, 2 gives 2 and 0 gives null. An index
        // beyond the array matches nothing and gives null as well.
        for (var drawer = 0; drawer < array_InDrawer.Length; drawer++)
            if ((desired < 0 || desired == drawer) && IsDrawerAvailable(drawer))
                return drawer;
        return null;
    }

    public static bool ThrowAwayCanTriggerEffects_Get() => throwAwayCanTriggerEffects;

    public static void ThrowAwayCanTriggerEffects_Set(bool value) => throwAwayCanTriggerEffects = value;

    /// <summary>False when there is no room for it.</summary>
    /// <param name="isInitializationCall">Back to where a saved run had it: without a word, and nobody counts it.</param>
    public static bool Equip(Identifier identifier, bool isInitializationCall, bool putInNotBoughtListIfFull)
    {
        // Read and cleared before the first exit, so that even a refused call uses the flag up and
        // it can't reach a later charm.
        var ignoresLimit = equipFlag_DontCheckForSpace;
        equipFlag_DontCheckForSpace = false;
        if (Search(identifier, out var isEquipped, out var isInDrawer) is not { } charm)
            return Refuse(nameof(Equip), "not found!", identifier);
        if (isEquipped)
            return Refuse(nameof(Equip), "already equipped!", identifier);

        if (charm.isInstantPowerup)
        {
            // It is used up where it lies, and isn't owned after that.
            if (isInDrawer)
            {
                // Leaving the drawer ends ownership, so the charm joins those that aren't bought
                // and the ban on its ingredients is lifted.
                charm.LeaveDrawer();
                list_NotBought.Add(charm);
                charm.AllowIngredients();
            }
        }
        else
        {
            // If 7 charms may be equipped and there are 10 slots, 7 is the limit, or 10 when the
            // flag was set. Skeleton charms have their own slots and are counted in their own
            // list.
            var places = charm.category == Category.skeleton ? ItemOrganizerScript.SkeletonSlotsN()
                : ignoresLimit ? ItemOrganizerScript.CharmsSlotN()
                : Math.Min(GameplayData.MaxEquippablePowerupsGet(considerPowerups: true), ItemOrganizerScript.CharmsSlotN());
            // Asked before anything moves, so without putInNotBoughtListIfFull a refused charm
            // stays where it was, in its drawer for instance.
            if (charm.OwnList.Count >= places)
            {
                SayNoSpace("DIALOGUE_POWERUP_NO_SPACE_TO_EQUIP");
                if (putInNotBoughtListIfFull)
                    ThrowAway(identifier, isInitializationCall);
                return false;
            }
            // The charm is in a drawer or among those not bought; the removal that doesn't apply
            // does nothing.
            charm.LeaveDrawer();
            list_NotBought.Remove(charm);
            charm.OwnList.Add(charm);
            // A charm from a drawer is owned already, and its ingredients were banned when it
            // became so.
            if (!isInDrawer)
                charm.BanIngredients();
            charm.DiegeticStateUpdate(true, MenuControllerTarget.Room);
            if (!isInitializationCall)
            {
                RefreshPlacementAll();
                Sound.Play("SoundPowerupEquip");
            }
        }
        StoreCapsuleScript.RemovePowerup(identifier, refreshStuff: true);

        // Set before the events, so handlers read the new state. An instant charm ends up with
        // both flags false.
        charm.inDrawerChached = false;
        charm.equippedChached = !charm.isInstantPowerup;
        if (!isInitializationCall)
        {
            GameplayMaster.FailsafeCharms_SetTriggered();
            charm.JustEquippedGlowSet();
        }
        if (charm.sacredGlowHolder.Exists())
            charm.sacredGlowHolder.SetActive(true);
        if (charm.isInstantPowerup)
            charm.PlaceFarAway();

        // The charm's own handlers run before those that listen to every charm.
        charm.Fire(charm.onEquip, nameof(onEquip));
        charm.Fire(onEquipStatic, nameof(onEquipStatic));

        if (isInitializationCall)
        {
            // What acts at once is never owned: it goes on to those that aren't bought.
            if (!charm.isInstantPowerup)
                _initializationTempList.Remove(charm);
            return true;
        }
        if (charm.isInstantPowerup)
            HoleCircle_RecordCharmTry(identifier);
        if (charm.archetype == Archetype.skeleton)
        {
            // Counted after the charm was added, so 1 means that it is the first in the list and a
            // second one brings no knock.
            if (list_EquippedSkeleton.Count == 1)
                DoorScript.DoorKnockPlay_Try();
            RewardBoxScript.RefreshText_ToDeadlineDebtToReach();
        }
        return true;
    }

    /// <summary>The next <see cref="Equip"/> asks only for a place to stand.</summary>
    public static void EquipFlag_IgnoreSpaceCondition() => equipFlag_DontCheckForSpace = true;

    /// <summary>Into the first free drawer when the index is -1.</summary>
    public static bool PutInDrawer(Identifier identifier, bool isInitializationCall, int desiredDrawerIndex)
    {
        if (Search(identifier, out var wasEquipped, out var isInDrawer) is not { } charm)
            return Refuse(nameof(PutInDrawer), "not found!", identifier);
        if (isInDrawer)
            return Refuse(nameof(PutInDrawer), "already in drawer!", identifier);
        // The drawer is found before the charm leaves its old place, so a refusal loses nothing.
        if (FreeDrawer(desiredDrawerIndex) is not { } drawer)
        {
            if (isInitializationCall)
                Log.Error($"PowerupScript: PutInDrawer: No drawer available for initialization! Identifier: {identifier}");
            else
                SayNoSpace("DIALOGUE_POWERUP_NO_SPACE_IN_DRAWERS");
            return false;
        }

        // A charm that is already in a drawer was refused above, so its old place is one of these
        // two lists.
        array_InDrawer[drawer] = charm;
        (wasEquipped ? charm.OwnList : list_NotBought).Remove(charm);
        charm.DiegeticStateUpdate(false, MenuControllerTarget.Room);
        StoreCapsuleScript.RemovePowerup(identifier, refreshStuff: true);
        if (!isInitializationCall)
        {
            RefreshPlacementAll();
            // Several charms put away in quick succession share one sound.
            if (!Sound.IsPlaying("SoundPowerupPutInDrawer"))
                Sound.Play("SoundPowerupPutInDrawer");
        }
        charm.HideSacredGlow();
        (charm.equippedChached, charm.inDrawerChached) = (false, true);
        // An equipped charm has its ingredients banned already; only one that wasn't owned starts
        // the ban here.
        if (!wasEquipped)
            charm.BanIngredients();

        // Leaving is told before arriving, first to the charm's own handlers and then to the
        // static ones. A charm that wasn't equipped fires only the drawer events.
        if (wasEquipped)
            charm.Fire(charm.onUnequip, nameof(onUnequip));
        charm.Fire(charm.onPutInDrawer, nameof(onPutInDrawer));
        if (wasEquipped)
            charm.Fire(onUnequipStatic, nameof(onUnequipStatic));
        charm.Fire(onPutInDrawerStatic, nameof(onPutInDrawerStatic));

        if (isInitializationCall)
            _initializationTempList.Remove(charm);
        TakePlaceOfEasterEgg(identifier, drawer);
        return true;
    }

    public static bool PutInDrawer_Quick(Identifier identifier) => PutInDrawer(identifier, false, -1);

    /// <summary>Back to the charms that aren't bought.</summary>
    /// <param name="isInitializationCall">Without a word; then also a charm that nobody owns.</param>
    public static bool ThrowAway(Identifier identifier, bool isInitializationCall)
    {
        // All three are taken and cleared before any exit, so they hold for exactly one call, even
        // a refused one.
        var (isSilent, isUnseen, isUncounted) = (_suppressThrowAwaySound, _suppressThrowAwayAnimation, _suppressThrowAwayStaticLogic);
        _suppressThrowAwaySound = _suppressThrowAwayAnimation = _suppressThrowAwayStaticLogic = false;
        if (Search(identifier, out var wasEquipped, out var wasInDrawer) is not { } charm)
            return Refuse(nameof(ThrowAway), "not found!", identifier);
        var wasOwned = wasEquipped || wasInDrawer;
        if (!wasOwned && !isInitializationCall)
            return Refuse(nameof(ThrowAway), "not equipped or in drawer! Cannot throw it away!", identifier);

        // Kept for the handlers below, which run when the drawer is already empty.
        charm.wasThrownFromDrawer = wasInDrawer;
        charm.LeaveDrawer();
        if (wasEquipped)
            charm.OwnList.Remove(charm);
        // During initialization the charm may be in this list already, and must not stand in it
        // twice.
        if (!list_NotBought.Contains(charm))
            list_NotBought.Add(charm);
        charm.DiegeticStateUpdate(false, MenuControllerTarget.Room);
        if (!isInitializationCall)
        {
            RefreshPlacementAll();
            // The suppress flags silence the bin, but the bin still moves and the camera still
            // shakes.
            TrashBinScript.TrashAnimation(playSound: !isSilent && !isUncounted);
            CameraGame.Shake(1);
        }
        charm.equippedChached = charm.inDrawerChached = false;
        // Charges used, burn-out and resell bonus go back to their start before the events, so the
        // charm comes back fresh if it is bought again.
        GameplayData.Powerup_ButtonChargesUsed_Reset(identifier, triggerRechargeAnimation: false);
        GameplayData.Powerup_ButtonBurnedOut_Set(identifier, 0);
        GameplayData.Powerup_ResellBonus_Set(identifier, 0);
        charm.HideSacredGlow();
        if (wasOwned)
            charm.AllowIngredients();
        if (!isInitializationCall && !isUnseen && !isUncounted)
            PlayDiscardedAnimation(identifier);

        // An initialization call skips onThrowAway and runs the row's Renew instead, if the charm
        // was owned and has one. The unequip events don't depend on that; only
        // SuppressThrowAwayLogic holds back the static ones.
        if (wasEquipped)
            charm.Fire(charm.onUnequip, nameof(onUnequip));
        if (!isInitializationCall)
            charm.Fire(charm.onThrowAway, nameof(onThrowAway));
        else if (wasOwned)
            RowOf.GetValueOrDefault(identifier)?.Renew?.Invoke();
        if (wasEquipped && !isUncounted)
            charm.Fire(onUnequipStatic, nameof(onUnequipStatic));
        if (!isInitializationCall && !isUncounted)
            charm.Fire(onThrowAwayStatic, nameof(onThrowAwayStatic));

        if (isInitializationCall)
        {
            _initializationTempList.Remove(charm);
        }
        else if (!isUncounted && !charm.isInstantPowerup)
        {
            // A charm thrown from a drawer counts as a discard but isn't recorded here.
            if (wasEquipped)
                HoleRomboid_RecordCharmTry(identifier);
            Data.GameData.inst!.UnlockableSteps_OnCharmDiscard(1);
        }
        return true;
    }

    /// <summary>
    /// Stays set until the next ThrowAway, whichever charm that is for, so call it directly before.
    /// </summary>
    public static void SuppressThrowAwaySound() => _suppressThrowAwaySound = true;

    public static void SuppressThrowAwayAnimation() => _suppressThrowAwayAnimation = true;

    /// <summary>The next charm leaves unseen and unheard, and only its own effects learn of it.</summary>
    public static void SuppressThrowAwayLogic() => _suppressThrowAwayStaticLogic = true;

    /// <summary>
    /// Reasons are removed by name, so lifting one leaves a ban for another reason in force.
    /// </summary>
    public void Ban_AddReason(string reason) => bannedReasons.Add(reason);

    public void Ban_RemoveReason(string reason) => bannedReasons.Remove(reason);

    /// <summary>Where this charm stands while it is equipped.</summary>
    private List<PowerupScript> OwnList => category == Category.skeleton ? list_EquippedSkeleton : list_EquippedNormal;

    /// <summary>
    /// The static lambda can't capture anything, so the charm is handed over as an argument; the
    /// text only labels the call.
    /// </summary>
    private void Fire(PowerupEvent? handlers, string name) =>
        Listeners.Call(handlers, $"{name} of {identifier}", this, static (handler, charm) => handler(charm));

    private void LeaveDrawer()
    {
        // IndexOf gives -1 for a charm in no drawer, and nothing happens, so callers needn't ask
        // first. The slot is set to null rather than closed up, because the other charms must keep
        // their drawer numbers.
        if (Array.IndexOf(array_InDrawer, this) is >= 0 and var drawer)
            array_InDrawer[drawer] = null;
    }

    private void HideSacredGlow()
    {
        if (sacredGlowHolder.Exists())
            sacredGlowHolder.SetActive(false);
    }

    /// <summary>From the moment in which a graft is owned until it is thrown away, wherever it lies meanwhile.</summary>
    private void BanIngredients()
    {
        // A charm without ingredients passes through without effect, so callers don't check for a
        // graft. Ingredients that aren't found are skipped.
        foreach (var ingredient in receiptCharms)
            GetPowerup_Quick(ingredient)?.Ban_AddReason(BanReason_Graft);
    }

    private void AllowIngredients()
    {
        foreach (var ingredient in receiptCharms)
            GetPowerup_Quick(ingredient)?.Ban_RemoveReason(BanReason_Graft);
    }

    /// <summary>What lay in the drawer is gone; a record player first plays the record that it is given.</summary>
    private static void TakePlaceOfEasterEgg(Identifier identifier, int drawer)
    {
        if (!DrawersScript.hasSeenEasterEgg || !DrawersScript.HasEasterEgg(drawer))
            return;
        // For a charm that is no record, Find returns a default tuple whose Track is null, so the
        // pattern fails and the music plays on.
        if (DrawersScript.EasterEggGet(drawer) == DrawersScript.EasterEgg.VynilPlayer && Array.Find(DiscTracks, disc => disc.Disc == identifier).Track is { } track)
        {
            Music.StopAll();
            Music.PlayOnce(track);
        }
        // Reached for every charm put here, record or not, so the player is gone after its first
        // use.
        DrawersScript.SetEasterEgg(true, DrawersScript.EasterEgg.Undefined, drawer);
    }

    private static void SayNoSpace(string key)
    {
        Refusal.Show();
        DialogueScript.SetDialogue(false, key);
    }

    /// <summary>
    /// Returns false so that a caller can log and leave in one statement.
    /// </summary>
    private static bool Refuse(string operation, string reason, Identifier identifier)
    {
        Log.Error($"PowerupScript: {operation}: Powerup {reason} Identifier: {identifier}");
        return false;
    }
}
