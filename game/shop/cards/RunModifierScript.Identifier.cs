/*
 * Numbers the cards from 0 without gaps, because the value serves as index into Catalogue and as
 * range for the random draw in CardGetFromPack. A new card needs a value directly before count and
 * a row at the same place in Catalogue.
 */
namespace Quarnvale;

public static partial class RunModifierScript
{
    /// <summary>The memory cards. Saved by name, so neither names nor values may change.</summary>
    public enum Identifier
    {
        /// <summary>
        /// The card that changes nothing. CanBeInPack refuses it, and OrderWeightGet treats it as
        /// found from the start.
        /// </summary>
        defaultModifier = 0,
        phoneEnhancer = 1,
        redButtonOverload = 2,
        smallerStore = 3,
        smallItemPool = 4,
        interestsGrow = 5,
        lessSpaceMoreDiscount = 6,
        smallRoundsMoreRounds = 7,
        oneRoundPerDeadline = 8,
        headStart = 9,
        extraPacks = 10,
        _666BigBetDouble_SmallBetNoone = 11,
        _666DoubleChances_JackpotRecovers = 12,
        _666LastRoundGuaranteed = 13,
        drawerTableModifications = 14,
        drawerModGamble = 15,
        halven2SymbolsChances = 16,
        charmsRecycling = 17,
        allCharmsStoreModded = 18,
        bigDebt = 19,
        Graft_ViciousCicle = 20,
        Graft_DangerousExperiments = 21,
        Graft_LivingOnTheEdge = 22,
        Graft_Consequences = 23,
        Graft_HerdMentality = 24,
        Graft_StuckInARoutine = 25,
        Graft_BrightOutsideDarkInside = 26,
        /// <summary>
        /// Not a card but the upper bound: Entry returns null from here on.
        /// </summary>
        count = 27,
        /// <summary>
        /// Must stay above count: after a rejected card the pack walk steps from 28 to 27 or 29,
        /// and both wrap to card 1.
        /// </summary>
        undefined = 28,
    }
}
