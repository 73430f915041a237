/*
 * Offers abilities that put a modifier on one of the player's charms, and chooses that charm. Each
 * catalogue entry names a callback, and the callbacks differ only in the modifier they pass to
 * ModifyRandomCharm, which asks GetRandomCharmToModify_OnTableOrSlot for a charm and stores the
 * modifier under the charm's identifier in GameplayData. Charms in drawers have a search of their
 * own, which none of these callbacks uses. All random choices here draw from R.Rng_Abilities, so
 * one draw more or less shifts every later result of that stream.
 */
using Modifier = Quarnvale.PowerupScript.Modifier;

namespace Quarnvale;

/// <remarks>A modifier for a charm that the player owns, and how that charm is chosen.</remarks>
public sealed partial class AbilityScript
{
    /// <summary>
    /// Built anew at each read, like the other entries. Archetype, Sound and MaxPickupTimes keep
    /// their defaults, so the sound is that of a normal caller.
    /// </summary>
    private static CatalogueEntry RndCharmMod_Thrisk => new(
        Identifier.rndCharmMod_Thrisk, Category.normal, Rarity.rare, "MODIFY_RANDOM_CHARM___TICKETS",
        AFunc_OnPick_AddModifierRandomCharm_ThriskKind)
    {
        SpriteName = "SpriteAbility_Generic_ModRndCharm_Tickets",
    };

    private static CatalogueEntry RndCharmMod_SymbMult => new(
        Identifier.rndCharmMod_SymbMult, Category.normal, Rarity.ultraRare, "MODIFY_RANDOM_CHARM___SYMB_MULT",
        AFunc_OnPick_AddModifierRandomCharm_SymbolsMult)
    {
        SpriteName = "SpriteAbility_Generic_ModRndCharm_SymbMult",
    };

    /// <summary>
    /// Legendary is index 4 of RerollChances, so the phone draws again with a chance of 0.75 and
    /// keeps this one about once in four times.
    /// </summary>
    private static CatalogueEntry RndCharmMod_PatMult => new(
        Identifier.rndCharmMod_PatMult, Category.normal, Rarity.legendary, "MODIFY_RANDOM_CHARM___PAT_MULT",
        AFunc_OnPick_AddModifierRandomCharm_PatternsMult)
    {
        SpriteName = "SpriteAbility_Generic_ModRndCharm_PatMult",
    };

    private static CatalogueEntry RndCharmMod_Obsessive => new(
        Identifier.rndCharmMod_Obsessive, Category.normal, Rarity.legendary, "MODIFY_RANDOM_CHARM___OBSESSIVE",
        AFunc_OnPick_AddModifierRandomCharm_Obsessive)
    {
        SpriteName = "SpriteAbility_Generic_ModRndCharm_Obsessive",
    };

    private static CatalogueEntry RndCharmMod_Gambler => new(
        Identifier.rndCharmMod_Gambler, Category.normal, Rarity.rare, "MODIFY_RANDOM_CHARM___GAMBLING",
        AFunc_OnPick_AddModifierRandomCharm_Gambler)
    {
        SpriteName = "SpriteAbility_Generic_ModRndCharm_Gambler",
    };

    private static CatalogueEntry RndCharmMod_Speculative => new(
        Identifier.rndCharmMod_Speculative, Category.normal, Rarity.ultraRare, "MODIFY_RANDOM_CHARM___SPECULATIVE",
        AFunc_OnPick_AddModifierRandomCharm_Speculative)
    {
        SpriteName = "SpriteAbility_Generic_ModRndCharm_Speculative",
    };

    /// <summary>One without a modifier if there is any. Bones only count while nothing else is equipped.</summary>
    public static PowerupScript? GetRandomCharmToModify_OnTableOrSlot()
    {
        // A single normal charm is enough to keep the bones out, even if it has a modifier and
        // they have none.
        var charms = PowerupScript.list_EquippedNormal.Count > 0 ? PowerupScript.list_EquippedNormal : PowerupScript.list_EquippedSkeleton;
        if (charms.Count == 0)
            return null;
        // One draw sets the start and the loop goes round from there: with four charms and start 3
        // it visits 3, 0, 1, 2. The odds aren't even, for a charm behind a modified one also gets
        // that one's share: if only charm 0 of four is modified, starts 0 and 1 both end at charm
        // 1.
        var start = R.Rng_Abilities.Range(0, charms.Count);
        for (var i = 0; i < charms.Count; i++)
        {
            var charm = charms[(start + i) % charms.Count];
            if (!HasModifier(charm))
                return charm;
        }
        // Reached only when every charm has a modifier. A second draw picks among them evenly, and
        // ModifyRandomCharm then sets the new modifier on a charm that already had one.
        return charms[R.Rng_Abilities.Range(0, charms.Count)];
    }

    /// <summary>One without a modifier if there is any.</summary>
    public static PowerupScript? GetRandomCharmToModify_InDrawers() =>
        FirstInDrawers(withModifierToo: false) ?? (AreDrawersEmpty() ? null : FirstInDrawers(withModifierToo: true));

    /// <summary>
    /// Needs no ability, so other effects can use it as part of their price, as the halving of
    /// lemons and cherries does.
    /// </summary>
    public static void ApplyDeviousModifierToRandomCharmOnTable() => ModifyRandomCharm(Modifier.devious);

    private static void AFunc_OnPick_AddModifierRandomCharm_ThriskKind(AbilityScript ability) => ModifyRandomCharm(Modifier.thriskTicket);

    private static void AFunc_OnPick_AddModifierRandomCharm_SymbolsMult(AbilityScript ability) => ModifyRandomCharm(Modifier.symbolMultiplier);

    private static void AFunc_OnPick_AddModifierRandomCharm_PatternsMult(AbilityScript ability) => ModifyRandomCharm(Modifier.patternMultiplier);

    private static void AFunc_OnPick_AddModifierRandomCharm_Obsessive(AbilityScript ability) => ModifyRandomCharm(Modifier.obsessive);

    private static void AFunc_OnPick_AddModifierRandomCharm_Gambler(AbilityScript ability) => ModifyRandomCharm(Modifier.gambler);

    private static void AFunc_OnPick_AddModifierRandomCharm_Speculative(AbilityScript ability) => ModifyRandomCharm(Modifier.speculative);

    /// <summary>
    /// With nothing equipped there is no charm and nothing is set, but Pick still counts the
    /// ability as taken.
    /// </summary>
    private static void ModifyRandomCharm(Modifier modifier)
    {
        var charm = GetRandomCharmToModify_OnTableOrSlot();
        if (charm.Exists())
            GameplayData.Powerup_Modifier_Set(charm.identifier, modifier, updatePowerup: true);
    }

    /// <summary>
    /// Starts one above none, so that a charm can't draw "no modifier", and stops before count, as
    /// the upper end of Range is left out. A new modifier must stand between the two to be drawn.
    /// </summary>
    private static void GiveRandomModifier(PowerupScript charm) => GameplayData.Powerup_Modifier_Set(
        charm.identifier, (Modifier)R.Rng_Abilities.Range((int)Modifier.none + 1, (int)Modifier.count), updatePowerup: true);

    private static bool HasModifier(PowerupScript charm) => GameplayData.Powerup_Modifier_Get(charm.identifier) != Modifier.none;

    /// <summary>From a random drawer on. It draws even when there is nothing to find.</summary>
    private static PowerupScript? FirstInDrawers(bool withModifierToo)
    {
        // Drawers are fixed places that may be empty, unlike the lists of equipped charms, so each
        // one is checked with Exists before its modifier is read.
        var drawers = PowerupScript.array_InDrawer;
        var start = R.Rng_Abilities.Range(0, drawers.Length);
        for (var i = 0; i < drawers.Length; i++)
        {
            var charm = drawers[(start + i) % drawers.Length];
            if (charm.Exists() && (withModifierToo || !HasModifier(charm)))
                return charm;
        }
        return null;
    }

    /// <summary>
    /// Asked between the two searches: empty drawers then cost one draw, and the second is spent
    /// only when all charms in them have modifiers.
    /// </summary>
    private static bool AreDrawersEmpty() => !Array.Exists(PowerupScript.array_InDrawer, charm => charm.Exists());
}
