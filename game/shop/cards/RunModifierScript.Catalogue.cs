/*
 * Keeps the rows of all cards in one array in which a card's value is also its index: Entry reads
 * Catalogue[(int)card] and doesn't check that the row it finds belongs to that card. AllCards and
 * InitializeAll walk the same array.
 */
namespace Quarnvale;

/// <remarks>Every card in the order of its <see cref="Identifier"/>.</remarks>
public static partial class RunModifierScript
{
    /// <summary>
    /// A row out of place would give a card another's title, rarity and set-up. smallerStore has
    /// the value 3, so its row must stay at index 3, the fourth.
    /// </summary>
    private static readonly CatalogueEntry[] Catalogue =
    [
        DefaultModifier,
        PhoneEnhancer,
        RedButtonOverload,
        SmallerStore,
        SmallItemPool,
        InterestsGrow,
        LessSpaceMoreDiscount,
        SmallRoundsMoreRounds,
        OneRoundPerDeadline,
        HeadStart,
        ExtraPacks,
        _666BigBetDouble_SmallBetNoone,
        _666DoubleChances_JackpotRecovers,
        _666LastRoundGuaranteed,
        DrawerTableModifications,
        DrawerModGamble,
        Halven2SymbolsChances,
        CharmsRecycling,
        AllCharmsStoreModded,
        BigDebt,
        Graft_ViciousCicle,
        Graft_DangerousExperiments,
        Graft_LivingOnTheEdge,
        Graft_Consequences,
        Graft_HerdMentality,
        Graft_StuckInARoutine,
        Graft_BrightOutsideDarkInside,
    ];
}
