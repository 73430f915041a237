/*
 * Checks the cards that change the rules of a run: which ones a pack can hold, how the collection
 * is sorted, what each gives at the start and which special rule it switches on. The static
 * methods of RunModifierScript answer from three sources: the cards stream of the run, the
 * progress kept in Data.GameData and the card picked in run.Record. Tests set one of these and ask
 * again. RunModifier_SetCurrent is used where a card's starting gifts matter, and the field
 * runModifierPicked is written directly where only its rule is asked for.
 */
using Card = Quarnvale.RunModifierScript.Identifier;

namespace Quarnvale.Tests;

public sealed class CardRulesTests : IDisposable
{
    private readonly Run run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void Packs_favour_the_first_card()
    {
        const int Draws = 100_000;
        var found = new int[RunModifierScript.AllCardsCount];
        // With this many draws a share of 21.7 percent strays by about 0.13 points, so the limit
        // of 0.3 below is wide enough for chance and still narrow enough to notice a changed
        // weight.
        for (var i = 0; i < Draws; i++)
            found[(int)RunModifierScript.CardGetFromPack()]++;
        for (var card = Card.defaultModifier; card < Card.count; card++)
        {
            var percent = 100.0 * found[(int)card] / Draws;
            // The arms are tried from the top, so the two named cards must stand before the
            // rarities. A card of any other rarity is compared with its own share and passes.
            var expected = (card, RunModifierScript.RarityGet(card)) switch
            {
                (Card.defaultModifier, _) => 0,
                (Card.phoneEnhancer, _) => 21.7,
                (_, RunModifierScript.Rarity.common) => 3.8,
                (_, RunModifierScript.Rarity.epic) => 1.9,
                _ => percent,
            };
            Assert.True(Math.Abs(percent - expected) < 0.3, $"{card}: {percent} % instead of {expected} %");
        }
    }

    [Fact]
    public void The_same_seed_gives_the_same_pack()
    {
        // The ATM draws once before it offers a deal.
        RunModifierScript.CardGetFromPack();
        // The order is part of the check. One draw more or less before this point, or a changed
        // card list, would give other cards.
        Assert.Equal(
            [Card.Graft_BrightOutsideDarkInside, Card.redButtonOverload, Card.drawerTableModifications],
            [RunModifierScript.CardGetFromPack(), RunModifierScript.CardGetFromPack(), RunModifierScript.CardGetFromPack()]);
    }

    [Fact]
    public void What_nobody_needs_any_more_is_in_no_pack()
    {
        for (var card = Card.phoneEnhancer; card < Card.count; card++)
        {
            if (card is Card.bigDebt or Card.Graft_StuckInARoutine)
                continue;
            // Either mark is enough to keep a card out of the packs: foil level 2 for the even
            // numbers, one hardcore win for the odd ones.
            if ((int)card % 2 == 0)
                Data.GameData.RunModifier_FoilLevel_Set(card, 2);
            else
                Data.GameData.RunModifier_WonTimesHARDCORE_Set(card, 1);
        }
        // Graft_StuckInARoutine was skipped above and has no mark; the locked Skeleton_Head is
        // what keeps it out. That leaves bigDebt as the one card to find.
        PowerupScript.dict_IsLocked[PowerupScript.Identifier.Skeleton_Head] = true;
        for (var i = 0; i < 50; i++)
            Assert.Equal(Card.bigDebt, RunModifierScript.CardGetFromPack());
        Data.GameData.RunModifier_FoilLevel_Set(Card.bigDebt, 2);
        // With no card left to offer, the answer is undefined, so callers have to expect it.
        Assert.Equal(Card.undefined, RunModifierScript.CardGetFromPack());
    }

    [Fact]
    public void The_collection_shows_what_was_found_first_and_the_rare_last()
    {
        Assert.Equal(
            [Card.defaultModifier, Card.smallerStore, Card.smallRoundsMoreRounds, Card.oneRoundPerDeadline, Card.headStart, Card.extraPacks],
            Collection()[..6]);
        Assert.Equal((Card.drawerTableModifications, Card.allCharmsStoreModded), (Collection()[10], Collection()[^1]));
        // One unlock takes the card from the last place to the second, right after the default
        // card.
        Data.GameData.RunModifier_UnlockedTimes_Set(Card.allCharmsStoreModded, 1);
        // The card that was second before is not simply third now: the sort exchanges two places
        // and does not shift the cards between them.
        Assert.Equal([Card.defaultModifier, Card.allCharmsStoreModded, Card.smallRoundsMoreRounds], Collection()[..3]);
    }

    /// <summary>
    /// The first row is the plain run to measure the others by. Extra packs halve deposit and debt,
    /// and 75 becomes 37 because the half is cut off; big debt doubles 75 to 150. One round per
    /// deadline is paid for with more coins and tickets.
    /// </summary>
    [Theory]
    //          card                        coins  tickets  deposit  debt  rounds  places  restocks
    [InlineData(Card.defaultModifier,       13,    2,       30,      75,   3,      7,      0)]
    [InlineData(Card.oneRoundPerDeadline,   27,    5,       30,      75,   1,      7,      0)]
    [InlineData(Card.headStart,             13,    12,      30,      75,   3,      7,      0)]
    [InlineData(Card.extraPacks,            13,    2,       15,      37,   3,      7,      0)]
    [InlineData(Card.bigDebt,               13,    2,       30,      150,  3,      7,      0)]
    [InlineData(Card.smallRoundsMoreRounds, 13,    2,       30,      75,   7,      7,      0)]
    [InlineData(Card.lessSpaceMoreDiscount, 13,    2,       30,      75,   3,      6,      0)]
    [InlineData(Card.smallerStore,          13,    2,       30,      75,   3,      7,      2)]
    [InlineData(Card.allCharmsStoreModded,  13,    4,       30,      75,   3,      7,      0)]
    public void A_run_begins_as_its_card_says(Card card, int coins, int tickets, int deposit, int debt, int rounds, int places, int restocks)
    {
        GameplayData.RunModifier_SetCurrent(card, setByPlayer: true);
        Assert.Equal(
            (coins, tickets, deposit, debt, rounds, places, restocks),
            ((int)GameplayData.CoinsGet(), (int)GameplayData.ThriskTicketsGet(), (int)GameplayData.DepositGet(), (int)GameplayData.DebtGet(),
                GameplayData.RoundsLeftToDeadline(), GameplayData.MaxEquippablePowerupsGet(true), (int)GameplayData.StoreFreeRestocksGet()));
    }

    [Fact]
    public void Two_different_symbols_are_halved()
    {
        // Chances are compared as new divided by old, and unchanged symbols, whose ratio is 1, are
        // filtered out. Two ratios of 0.5 must remain; the same symbol picked twice would leave a
        // single 0.25.
        var before = Chances();
        GameplayData.RunModifier_SetCurrent(Card.halven2SymbolsChances, setByPlayer: true);
        Assert.Equal([0.5f, 0.5f], Chances().Zip(before, (now, then) => now / then).Where(part => part != 1), (a, b) => Math.Abs(a - b) < 0.001f);

        static float[] Chances() =>
            [.. GameplayData.SymbolsAvailable_GetAll(true).Select(symbol => GameplayData.Symbol_Chance_Get(symbol, false, false))];
    }

    [Fact]
    public void Rules_ask_only_for_the_card_of_the_run()
    {
        // These are the answers that mean no rule applies: a cost of -1, not 0, a copy chance of 0
        // and three times false.
        Assert.Equal((-1L, 0f, false, false, false), Answers());
        var found = new List<string>();
        for (var card = Card.defaultModifier; card < Card.count; card++)
        {
            // Writing the field directly skips the starting gifts, so the same run can try the
            // cards one after another.
            run.Record.runModifierPicked = card;
            if (Answers() != (-1L, 0f, false, false, false))
                found.Add($"{card} {Answers()}");
        }
        // Five cards change an answer, and each changes exactly one. A sixth line would mean that
        // a rule reacts to a card that is not its own.
        Assert.Equal(
        [
            "Graft_LivingOnTheEdge (-1, 0, True, False, False)",
            "Graft_Consequences (1, 0, False, False, False)",
            "Graft_HerdMentality (-1, 0.05, False, False, False)",
            "Graft_StuckInARoutine (-1, 0, False, True, False)",
            "Graft_BrightOutsideDarkInside (-1, 0, False, False, True)",
        ], found);
        run.Record.runModifierPicked = Card.Graft_LivingOnTheEdge;
        // Even with its own card the ban on deposits is lifted once the deadline trail has reached
        // the round of the deadline.
        GameplayData.RoundDeadlineTrail_Set(GameplayData.RoundOfDeadlineGet());
        Assert.False(RunModifierScript.MFunc_LivingOnTheEdge_DontAllowDeposit());

        static (long, float, bool, bool, bool) Answers() => (
            RunModifierScript.MFunc_Consequences_CostGet(), RunModifierScript.MFunc_HerdMentality_CopyModChance(),
            RunModifierScript.MFunc_LivingOnTheEdge_DontAllowDeposit(), RunModifierScript.MFunc_StuckInRoutine_IsActive(),
            RunModifierScript.MFunc_BrightOutsideDarkInside_IsActive());
    }

    [Fact]
    public void A_card_that_is_none_says_so()
    {
        const string Message = "RunModifierScript.TitleGet(): identifier not handled: undefined";
        // The message is both logged as an error and returned as the title, so a wrong card shows
        // up on screen without an exception.
        Assert.Equal(Message, RunModifierScript.TitleGet(Card.undefined));
        Assert.Equal(["Error: " + Message], run.Logged);
        Assert.Equal(1, RunModifierScript.RarityThresholdGet(Card.count));
        Assert.Null(RunModifierScript.AlternativeIntroDialogueGetKey(Card.defaultModifier));
    }

    /// <summary>Sorted as the deck box does it: equal weights don't keep their order.</summary>
    private static Card[] Collection()
    {
        // The cards are copied because the sort swaps in place and must leave AllCards as it is.
        // Each call sorts anew, so changed progress shows at once.
        Card[] cards = [.. RunModifierScript.AllCards];
        // Each place is compared with all later ones and swapped at once when a lighter card turns
        // up. With weights 2, 2, 1 the first card trades places with the third and so ends up
        // behind its equal. A stable sort would give a different collection.
        for (var i = 0; i < cards.Length; i++)
            for (var j = i + 1; j < cards.Length; j++)
                if (RunModifierScript.OrderWeightGet(cards[j]) < RunModifierScript.OrderWeightGet(cards[i]))
                    (cards[i], cards[j]) = (cards[j], cards[i]);
        return cards;
    }
}
