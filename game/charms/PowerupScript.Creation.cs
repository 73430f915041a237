/*
 * Builds the scene's charms from the catalogue and sets them where the saved run had them.
 * InitializeAll drives it: it empties static lists, reads the locks, makes a charm for each row
 * that has a template, then fills table and drawers. Initialize puts each new charm into
 * _initializationTempList, which the charm must leave by finding a place or being thrown away; one
 * still there at the end is logged as an error. _Uninitialize takes a charm out of lookups that
 * ForgetLastScene doesn't clear.
 */
namespace Quarnvale;

/// <remarks>Making the charms when the game scene starts, and putting those of a saved run back in their places.</remarks>
public sealed partial class PowerupScript
{
    /// <summary>Once a scene, before the store fills its doors.</summary>
    public static void InitializeAll(bool placePowerups, bool isNewGame)
    {
        ForgetLastScene();
        // A loaded run keeps its symbol, unless none was saved.
        if (isNewGame || GameplayData.Powerup_MagicPotion_Symbol == SymbolScript.Kind.undefined)
            MagicPotion_Reroll(considerEquippedState: false);
        ReadLocks();

        if (isNewGame)
            GameplayData.Powerup_Jimbo_ReshuffleAndReset();
        foreach (var row in Rows)
            Make(row);
        // Needs the whole table made first, since an ingredient may stand in a later row than its
        // graft.
        MarkGraftMaterials();

        RestorePlaces(GameplayData.Instance!);
        // Charms that found no saved place are dealt with here. Counting down keeps the index
        // right while entries leave the list.
        for (var i = _initializationTempList.Count - 1; i >= 0; i--)
            ThrowAway(_initializationTempList[i].identifier, isInitializationCall: true);
        // Sorting waits until the charms above are thrown away, or those would miss it.
        RestoreOrder(GameplayData.Instance!.notBoughtPowerups);
        if (placePowerups)
            RefreshPlacementAll();
        foreach (var charm in all)
            charm.MaterialColorReset();
        if (_initializationTempList.Count > 0)
            Log.Error($"PowerupScript: InitializeAll: Temp list not cleared! Have you forgot to initialize some powerup?? Count: {_initializationTempList.Count}");
    }

    public static PowerupScript? Spawn(Identifier identifier) =>
        GetTemplate(identifier) is { } template ? World.Add(template.Build()).Get<PowerupScript>() : null;

    /// <summary>Called once for each charm, right after <see cref="Spawn"/>.</summary>
    public void Initialize(
        Category category,
        Identifier identifier,
        Archetype archetype,
        bool isInstantPowerup,
        int maxBuyTimes,
        float storeRerollChance,
        int startingPrice,
        BigInteger unlockPrice,
        string nameKey,
        string descriptionKey,
        string unlockMissionKey,
        PowerupEvent? onEquip,
        PowerupEvent? onUnequip,
        PowerupEvent? onPutInDrawer,
        PowerupEvent? onThrowAway)
    {
        // An unlock price is accepted only with the terminal's mission. A price of 5 with
        // UNLOCK_MISSION_NONE is logged and becomes 0, and the charm then counts as base set.
        if (unlockPrice > 0 && unlockMissionKey != UNLOCK_MISSION_BUY_TERMINAL)
        {
            Log.Error($"PowerupScript: Initialize: unlockPrice is greater than 0, but unlockMissionKey is not 'POWERUP_UNLOCK_BUY_FROM_THE_TERMINAL'! Powerup: {identifier}");
            unlockPrice = 0;
        }
        // The chance must lie from 0 up to below 1: -0.1 becomes 0, and 1.2 becomes 0.65 instead
        // of being cut to the nearest limit.
        if (storeRerollChance < 0)
        {
            Log.Error($"PowerupScript: Initialize: storeRerollChance is negative! GameObject: {GameObject.Name}");
            storeRerollChance = 0;
        }
        else if (storeRerollChance >= 1)
        {
            Log.Error($"PowerupScript: Initialize: storeRerollChance is too high! Value: {storeRerollChance} - GameObject: {GameObject.Name}");
            storeRerollChance = STORE_REROLL_CHANCE_LEGENDARY;
        }
        (this.category, this.identifier, this.archetype) = (category, identifier, archetype);
        (this.isInstantPowerup, this.maxBuyTimes, this.storeRerollChance) = (isInstantPowerup, maxBuyTimes, storeRerollChance);
        (this.startingPrice, this.unlockPrice) = (startingPrice, unlockPrice);
        (this.nameKey, this.descriptionKey, this.unlockMissionKey) = (nameKey, descriptionKey, unlockMissionKey);
        _isBaseSet = unlockPrice <= 0 && unlockMissionKey == UNLOCK_MISSION_NONE;
        (this.onEquip, this.onUnequip, this.onPutInDrawer, this.onThrowAway) = (onEquip, onUnequip, onPutInDrawer, onThrowAway);

        var element = diegeticMenuElement!;
        element.promptGuideType = PromptGuideScript.GuideType.powerup;
        // Handlers add up, so a second call on the same charm would run Inspect twice for one
        // selection.
        element.onSelectCallback += Inspect;
        element.onHoverCallback += element.SetPromptGuide_Powerup;
        if (PlatformMaster.PlatformIsMobile())
            element.onHoverCallback += MobileHover;
        if (triggerSpecificSound is { } sound && !AssetMaster.HasSound(sound.Name))
            AssetMaster.AddSound(sound);

        if (!_initializationTempList.Contains(this))
            _initializationTempList.Add(this);
        // TryAdd keeps the first charm if an identifier comes twice, so an entry left from an
        // earlier scene would hide the new one; _Uninitialize has to remove it before.
        dict_IdentifierToInstance.TryAdd(identifier, this);
        if (archetype == Archetype.evil666)
            evilCharms.Add(this);
        if (archetype == Archetype.sacred)
            sacredCharms.Add(this);
        if (archetype == Archetype.symbolInstants && identifier != Identifier.PhotoBook)
            picturesOfSymbols.Add(this);

        MaterialRefresh();
        HangModifierSigns(meshRenderer);
        // If a charm has both models, the signs end up on this one, because the later SetParent
        // wins.
        HangModifierSigns(skinnedMeshRenderer);
    }

    /// <summary>
    /// Removes by identifier, not by instance, so it must run before a successor with the same
    /// identifier is registered, or it would drop that one.
    /// </summary>
    public void _Uninitialize()
    {
        dict_IdentifierToInstance.Remove(identifier);
        if (isGraftCharm)
            list_GraftCharms_All.Remove(this);
    }

    /// <summary>
    /// Static fields outlive a scene, so references to the old charms are dropped here before new
    /// ones are made.
    /// </summary>
    private static void ForgetLastScene()
    {
        ResetEffectState();
        inspectedPowerup = null;
        throwAwayCanTriggerEffects = true;
        onEquipStatic = onUnequipStatic = onPutInDrawerStatic = onThrowAwayStatic = null;
        _forceClosingInspection_Death = false;
        equipFlag_DontCheckForSpace = false;
        _initializationTempList.Clear();
        list_NotBought.Clear();
        list_EquippedSkeleton.Clear();
        list_EquippedNormal.Clear();
        sacredCharms.Clear();
        evilCharms.Clear();
        luckBasedCharms.Clear();
        picturesOfSymbols.Clear();
        graftMaterials.Clear();
        Array.Clear(array_InDrawer);
        // Charms that are put back redraw the store's prices before the store is filled.
        Array.Clear(StoreCapsuleScript.storePowerups);
    }

    /// <summary>
    /// Writes entries for locked charms alone; a charm that isn't locked gets no entry rather than
    /// the value false.
    /// </summary>
    private static void ReadLocks()
    {
        dict_IsLocked.Clear();
        foreach (var identifier in Data.GameData.inst!.LockedPowerups_GetList())
            if (identifier != Identifier.undefined)
                dict_IsLocked[identifier] = true;
    }

    private static void Make(CatalogueEntry row)
    {
        if (Spawn(row.Charm) is not { } charm)
            return;
        // Rows carry no unlock price, so for charms made here the mission key alone decides
        // whether they belong to the base set.
        charm.Initialize(
            row.Category, row.Charm, row.Family, row.IsInstant, row.MaxBuyTimes, row.RerollChance, row.Price, UNLOCK_PRICE_NONE,
            row.NameKey, row.DescriptionKey, row.UnlockMissionKey, row.Equipped, row.Unequipped, row.OnPutInDrawer, row.ThrownAway);
        if (row.BringsLuck)
            luckBasedCharms.Add(charm);
        if (row.Recipe is { } recipe)
            charm.MarkAsGraftCharm(recipe);
    }

    private static void MarkGraftMaterials()
    {
        foreach (var graft in list_GraftCharms_All)
        {
            foreach (var ingredient in graft.receiptCharms)
            {
                if (GetPowerup_Quick(ingredient) is not { } material)
                    continue;
                material.isGraftMaterial = true;
                graftMaterials.Add(ingredient);
            }
        }
    }

    /// <summary>The table first, in the order in which its charms react. What can't be placed is thrown away afterwards.</summary>
    private static void RestorePlaces(GameplayData run)
    {
        foreach (var name in run.equippedPowerups)
        {
            if (SavedCharm(name) is not { } charm)
                continue;
            // The flag is raised anew for each charm. HouseContract adds two places and may stand
            // late in the list, so charms before it could find the table full if space were
            // checked.
            EquipFlag_IgnoreSpaceCondition();
            Equip(charm, isInitializationCall: true, putInNotBoughtListIfFull: true);
        }
        foreach (var name in run.equippedPowerups_Skeleton)
            if (SavedCharm(name) is { } bone)
                Equip(bone, isInitializationCall: true, putInNotBoughtListIfFull: true);
        // The slot number is kept, so gaps between filled drawers stay gaps. drawerPowerups needs
        // at least as many entries as array_InDrawer.
        for (var drawer = 0; drawer < array_InDrawer.Length; drawer++)
            if (SavedCharm(run.drawerPowerups[drawer]) is { } charm)
                PutInDrawer(charm, isInitializationCall: true, drawer);
    }

    /// <summary>
    /// What nobody has bought is drawn by its place in the list, and whatever was thrown away stands at its end. Charms that the
    /// saved run doesn't name follow as they stand.
    /// </summary>
    private static void RestoreOrder(string? names)
    {
        var order = PlatformDataMaster.EnumListFromString<Identifier>(names, ',');
        // IndexOf gives -1 for a charm the run doesn't name, which as uint is 4294967295 and sorts
        // last. OrderBy is stable: saved names B, A and a list A, C, D, B give B, A, C, D. ToArray
        // is needed because OrderBy is lazy and would otherwise read the list after Clear.
        var charms = list_NotBought.OrderBy(charm => (uint)order.IndexOf(charm.identifier)).ToArray();
        list_NotBought.Clear();
        list_NotBought.AddRange(charms);
    }

    /// <summary>
    /// Null for a name that gives no real charm. The upper bound is exclusive, so count itself is
    /// refused too.
    /// </summary>
    private static Identifier? SavedCharm(string? name) =>
        PlatformDataMaster.EnumEntryFromString(name, Identifier.undefined) is >= 0 and < Identifier.count and var charm ? charm : null;

    /// <summary>The signs of modifiers follow whatever the model does.</summary>
    private void HangModifierSigns(Renderer? model)
    {
        if (!model.Exists() || !modEffetctsHolder.Exists())
            return;
        // The parent comes first, because the local values below are measured from it.
        modEffetctsHolder.SetParent(model.Transform);
        (modEffetctsHolder.LocalPosition, modEffetctsHolder.LocalScale, modEffetctsHolder.Rotation) = (Vector3.Zero, Vector3.One, Quaternion.Identity);
    }
}
