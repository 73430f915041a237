/*
 * Holds the rows of the grafting cards together with the questions that the game's rules ask about
 * them. Each question compares its card with the current one through IsCurrent, so the answer
 * follows the run's state and nothing is stored here. When the card isn't current, the answer is a
 * neutral value: false, 0 or -1. Two rows also have an OnSet, which runs once when the card is
 * chosen.
 */
namespace Quarnvale;

/// <remarks>The cards that came with the grafting machine.</remarks>
public static partial class RunModifierScript
{
    /// <summary>
    /// A share of 1, so one time in twenty.
    /// </summary>
    private const float CopyChance = 0.05f;

    private static CatalogueEntry Graft_ViciousCicle => new(Identifier.Graft_ViciousCicle, Rarity.epic, "VICIOUS_CIRCLE", "Card Vicious Circle")
    {
        Face = CardFaces.BitingCord,
    };

    private static CatalogueEntry Graft_DangerousExperiments => new(
        Identifier.Graft_DangerousExperiments, Rarity.uncommon, "DANGEROUS_EXPERIMENTS", "Card Dangerous Experiments")
    {
        Face = CardFaces.Needle,
        // Spelled like this in every language's texts.
        IntroKey = "CARD_ALT_INTRO_DIALOGUE_DANGEROUS_EXPERMIENTS",
    };

    /// <summary>What a graft costs comes back after it.</summary>
    public static bool MFunc_DangerousExperiments_IsActive() => IsCurrent(Identifier.Graft_DangerousExperiments);

    private static CatalogueEntry Graft_LivingOnTheEdge => new(
        Identifier.Graft_LivingOnTheEdge, Rarity.common, "LIVING_ON_THE_EDGE", "Card Living on the Edge")
    {
        Face = CardFaces.Toes,
    };

    /// <summary>
    /// Deposits are blocked while rounds remain and open again at 0: with 2 rounds left this is
    /// true, with 0 it is false. Without the card it is false whatever the round.
    /// </summary>
    public static bool MFunc_LivingOnTheEdge_DontAllowDeposit() =>
        IsCurrent(Identifier.Graft_LivingOnTheEdge) && GameplayData.RoundsLeftToDeadline() > 0;

    /// <summary>
    /// The set-up redraws the price texts, since this card changes what charms cost the moment it
    /// is chosen. The price itself is read from the run's data at each call of
    /// MFunc_Consequences_CostGet, whose callers must take -1 as "no fixed price" and not as an
    /// amount.
    /// </summary>
    private static CatalogueEntry Graft_Consequences => new(Identifier.Graft_Consequences, Rarity.rare, "CONSEQUENCES", "Card Consequences")
    {
        Face = CardFaces.GrowingTag,
        OnSet = StoreCapsuleScript.RefreshCostTextAll,
    };

    /// <summary>What every charm costs, or -1.</summary>
    public static long MFunc_Consequences_CostGet() =>
        IsCurrent(Identifier.Graft_Consequences) ? GameplayData.RunModSpecific_GraftConsequences_Price : -1;

    private static CatalogueEntry Graft_HerdMentality => new(
        Identifier.Graft_HerdMentality, Rarity.rare, "HERD_MENTALITY", "Card Herd Mentality")
    {
        Face = CardFaces.LemonsInLine,
    };

    /// <summary>
    /// 0 without the card, so a caller can compare a random number with it and needn't ask which
    /// card is current.
    /// </summary>
    public static float MFunc_HerdMentality_CopyModChance() => IsCurrent(Identifier.Graft_HerdMentality) ? CopyChance : 0;

    /// <summary>Only in packs once there is a skull to begin with.</summary>
    private static CatalogueEntry Graft_StuckInARoutine => new(
        Identifier.Graft_StuckInARoutine, Rarity.common, "STUCK_ROUTINE", "Card Stuck in Routine")
    {
        Face = CardFaces.SardineCalendar,
        OnSet = static () =>
        {
            // CanBeInPack keeps this card out of packs until this charm is unlocked, because the
            // set-up hands it out.
            PowerupScript.Equip(PowerupScript.Identifier.Skeleton_Head, isInitializationCall: false, putInNotBoughtListIfFull: false);
            PowerupScript.Equip(PowerupScript.Identifier.HornChilyRed, isInitializationCall: false, putInNotBoughtListIfFull: false);
            // Last, when both charms are already equipped. The null stands where
            // MFunc_SmallItemPool_CheckForBannedItems passes charms to keep, so no such list is
            // given here.
            StoreCapsuleScript.Restock(isFirstRestockOfDeadline: true, refreshPlacement: true, null, isLoadingFromFile: false, saveAfterRestock: true);
        },
    };

    /// <summary>
    /// Asked all through the run, whereas the two charms are handed out once, in the row's OnSet.
    /// </summary>
    public static bool MFunc_StuckInRoutine_IsActive() => IsCurrent(Identifier.Graft_StuckInARoutine);

    private static CatalogueEntry Graft_BrightOutsideDarkInside => new(
        Identifier.Graft_BrightOutsideDarkInside, Rarity.uncommon, "BRIGHT_OUTSIDE_DARK_INSIDE", "Card Bright Out Dark In")
    {
        Face = CardFaces.DarkLantern,
    };

    public static bool MFunc_BrightOutsideDarkInside_IsActive() => IsCurrent(Identifier.Graft_BrightOutsideDarkInside);
}
