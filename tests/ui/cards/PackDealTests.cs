/*
 * Tests the offer of memory cards that comes with a paid debt: asking, accepting, opening packs,
 * turning cards, and the payment that follows. PayFirstDebt leads up to it, FCall_DepositTry
 * brings the offer, and AcceptDeal and RunUntilDealt play through it by keyboard. Other tests
 * break off by quitting or dying and then look at what was kept. Those that quit share one
 * temporary folder between several games, and each game has to end before the next one reads the
 * folder.
 */
using static Quarnvale.GameplayMaster;
using Card = Quarnvale.RunModifierScript.Identifier;

namespace Quarnvale.Tests;

public sealed class PackDealTests
{
    /// <summary>
    /// What the seed in CardRun.Start draws first, from left to right. Another seed or another
    /// order of draws changes these three.
    /// </summary>
    private static readonly Card[] FirstPack = [Card.Graft_BrightOutsideDarkInside, Card.redButtonOverload, Card.drawerTableModifications];

    /// <summary>From the offer to free walking, by a mouse alone and by a gamepad alone.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_first_pack_of_a_player_brings_three_cards_and_their_box(bool byGamepad)
    {
        using var game = CardRun.Start(drawers: 2).InRoom();
        Assert.Equal((true, false), (CranePackScript.IsEnabled(), DeckBoxScript.IsEnabled()));
        game.PayFirstDebt(coins: 200);
        FCall_DepositTry();
        // The offer counts as used as soon as it is made, before the question has been answered.
        Assert.False(GameplayData.RunModifier_DealIsAvailable_Get());
        game.RunUntil(DialogueScript.IsAskingQuestion);
        RunUntilSelected(() => !DialogueScript.IsAskingQuestion(), new(0.5f - 90 / 960f, 0.5f - 240 / 540f));
        RunUntilSelected(CardsInspectorScript.IsEnabled, new(0.5f, 0.9f));
        Assert.Equal(FirstPack, CardRun.Shown().Select(static card => card.identifier));
        Assert.All(CardRun.Shown(), static card => Assert.True(card.IsFaceDown()));

        for (var i = 0; i < 3; i++)
        {
            var card = CardRun.Shown()[i];
            // The first card is selected from the start, so only the second and the third need a
            // step to the right.
            if (byGamepad && i > 0)
                game.Press(Controls.JoystickElement.DPadRight);
            // The cards stand 212 units apart, so their middles are at about 0.28, 0.5 and 0.72 of
            // the width.
            RunUntilSelected(() => !card.IsFaceDown(), new(0.5f + (i - 1) * 212 / 960f, 0.55f));
            // Exactly one more card is turned after each round, so one press never turns two.
            Assert.Equal(i + 1, CardRun.Shown().Count(static card => !card.IsFaceDown()));
        }
        game.Run(seconds: 1);
        RunUntilSelected(() => DialogueScript.IsEnabled(), new(0.5f, 0.95f));
        Assert.Equal(CameraController.PositionKind.DeckBox, CameraController.GetPositionKind());
        // The box has replaced the crane's pack while the deal is still running.
        Assert.Equal((false, true), (CranePackScript.IsEnabled(), DeckBoxScript.IsEnabled()));
        RunUntilSelected(static () => !MemoryPackDealUI.IsDealRunnning(), new(0.5f, 0.95f));
        Assert.All(FirstPack, static card =>
            Assert.Equal((1, 1), (Data.GameData.RunModifier_OwnedCount_Get(card), Data.GameData.RunModifier_UnlockedTimes_Get(card))));
        Assert.Equal(1, GameplayData.RunModifier_AcceptedDealsCounter_Get());
        game.RunUntil(static () => GameplayData.DebtIndexGet() == 2);
        Assert.Empty(game.Errors);

        // Presses the button on every 45th frame until the condition holds. The condition is
        // tested first, so nothing is pressed once it is met. On the frames between, the mouse is
        // led to the place.
        void RunUntilSelected(Func<bool> condition, Vector2 place)
        {
            var frames = 0;
            game.RunUntil(() =>
            {
                if (condition())
                    return true;
                // The counter starts at 0, so the first press comes on the 45th call. That leaves
                // the pointer time to arrive and the screen time to react.
                var presses = frames++ % 45 == 44;
                if (byGamepad && presses)
                    game.Input.Press(Controls.JoystickElement.ButtonDown);
                else if (presses)
                    game.Input.Press(Controls.MouseElement.LeftButton);
                else if (!byGamepad)
                    game.Input.MoveBy(ScreenCoordinatesUtility.PictureToScreen(place) - VirtualCursors.CursorPositionScreenGet(0));
                return false;
            });
        }
    }

    [Theory]
    [InlineData(1, 2.0)]
    [InlineData(4, 0.5)]
    public void Coins_fall_faster_and_faster(int speed, double seconds)
    {
        using var game = CardRun.Start(drawers: 2).InRoom();
        game.PayFirstDebt(coins: 200);
        Data.settings.transitionSpeed = speed;
        AcceptDeal(game);
        // Starts with the current deposit, so only real changes are counted.
        var (moments, last) = (new List<double>(), GameplayData.DepositGet());
        game.RunUntil(() =>
        {
            if (GameplayData.DepositGet() != last)
                moments.Add(Clock.Time);
            last = GameplayData.DepositGet();
            return last == 200;
        });
        // Thirteen changes have twelve gaps between them, hence the allowance of 12 / 60 seconds
        // below. At speed 1 the span must lie between 1.9 and 2.1 seconds, at speed 4 between
        // 0.475 and 0.675.
        Assert.Equal((13, 75), (moments.Count, (int)GameplayData.CoinsGet()));
        // The pause after the last coin is missing, and each of the others ends with a whole frame.
        Assert.InRange(moments[^1] - moments[0], seconds - 0.1 / speed, seconds - 0.1 / speed + 12 / 60.0);
    }

    [Theory]
    [InlineData(0, false, 1)]
    [InlineData(2, false, 3)]
    [InlineData(2, true, 6)]
    public void Each_deal_of_a_run_brings_more_packs(int dealsBefore, bool inHardcore, int packs)
    {
        using var game = CardRun.Start(drawers: 2).InRoom();
        game.PayFirstDebt(coins: 200);
        // In these cases the number of packs is the deals before plus one, and twice that in
        // hardcore: 1, 3 and 6 packs, or 3, 9 and 18 cards.
        GameplayData.RunModifier_AcceptedDealsCounter_Set(dealsBefore);
        Data.GameData.RunModifier_HardcoreMode_Set(Card.defaultModifier, inHardcore);
        AcceptDeal(game);
        var wasPackSeen = false;
        RunUntilDealt(game, () =>
        {
            // The pack is visible for part of the deal only, so one sighting is remembered. With
            // three packs or more it must not appear at all.
            wasPackSeen |= MemoryPackDealUI.instance!.packHolder!.ActiveSelf;
            return !MemoryPackDealUI.IsDealRunnning();
        }, atMostSeconds: 120);
        Assert.Equal((packs * 3, packs < 3), (Data.GameData.RunModifier_UnlockedTotalNumber(), wasPackSeen));
        Assert.Empty(game.Errors);
    }

    /// <summary>It doesn't come back, so it takes a plain "No".</summary>
    [Fact]
    public void Neither_Escape_nor_a_closed_window_refuses_the_offer()
    {
        using var folder = new TemporaryFolder();
        using (var game = CardRun.Start(drawers: 2, folder: folder).InRoom())
        {
            game.PayFirstDebt(coins: 200);
            // The first game quits between the call and the question, so the offer has to be there
            // again in the second.
            FCall_DepositTry();
            // Nobody has asked yet.
            Application.Quit();
            game.RunUntil(static () => Application.HasQuit);
        }
        using (var game = HeadlessGame.Start(new() { DataFolder = folder }).InRoom())
        {
            FCall_DepositTry();
            game.RunUntil(DialogueScript.IsAskingQuestion);
            game.RunUntilSkipped(static () => DialogueScript.GetDialogueIndex() == 1);
            game.Run(seconds: 3);
            // Esc is tried three times, since a single press might only have hurried the text
            // along.
            for (var i = 0; i < 3; i++)
            {
                game.Press(Controls.KeyboardElement.Esc);
                game.Run(seconds: 0.3);
            }
            Assert.True(DialogueScript.IsAskingQuestion());
            Application.Quit();
            game.RunUntil(static () => Application.HasQuit);
        }
        // The third game only reads what the second has stored: a window closed during the
        // question leaves the offer open.
        using (HeadlessGame.Start(new() { DataFolder = folder }).InRoom())
            Assert.True(GameplayData.RunModifier_DealIsAvailable_Get());
    }

    /// <summary>Whatever the moment: a debt that is stored as paid has brought its cards.</summary>
    [Theory]
    [InlineData(0.2)]
    [InlineData(4)]
    [InlineData(9)]
    public void Leaving_in_the_middle_of_a_deal_loses_nothing(double seconds)
    {
        using var folder = new TemporaryFolder();
        using (var game = CardRun.Start(drawers: 2, folder: folder).InRoom())
        {
            game.PayFirstDebt(coins: 200);
            AcceptDeal(game);
            // The moments count from the accepted question, and the player goes on turning cards
            // until then.
            var end = Clock.Time + seconds;
            RunUntilDealt(game, () => Clock.Time >= end);
            Application.Quit();
            game.RunUntil(static () => Application.HasQuit, atMostSeconds: 2);
            Assert.Empty(game.Errors);
        }
        // The result is the same for each moment: the whole deposit, one accepted deal and its
        // three cards, even if none had been turned yet.
        using (HeadlessGame.Start(new() { DataFolder = folder }))
            Assert.Equal((200, 1, 3), ((int)GameplayData.DepositGet(), GameplayData.RunModifier_AcceptedDealsCounter_Get(), Data.GameData.RunModifier_UnlockedTotalNumber()));
    }

    [Fact]
    public void Who_dies_in_the_middle_of_a_deal_falls_with_the_cards()
    {
        using var game = CardRun.Start(drawers: 2).InRoom();
        game.PayFirstDebt(coins: 200);
        AcceptDeal(game);
        RunUntilDealt(game, CardsInspectorScript.IsEnabled);
        DieTry(DeathStep.lookAtTrapdoor, callLastChanceCallback: false);
        game.RunUntil(static () => !MemoryPackDealUI.IsDealRunnning(), atMostSeconds: 5);
        // The cards are owned although the deal was cut short, and saving is no longer held back.
        Assert.Equal((3, false), (Data.GameData.RunModifier_UnlockedTotalNumber(), Data.AreSavesHeld()));
        game.FallIntoNextRun();
        Assert.Empty(game.Errors);
    }

    /// <summary>Two cards are left in the world, and draws may still find nothing.</summary>
    [Fact]
    public void An_empty_place_counts_as_a_turned_card()
    {
        using var game = CardRun.Start(drawers: 2).InRoom();
        game.PayFirstDebt(coins: 200);
        // Cards at foil level 2 are no longer drawn. The loop stops before count, which is the end
        // of the list and not a card.
        for (var card = Card.phoneEnhancer; card < Card.count; card++)
            Data.GameData.RunModifier_FoilLevel_Set(card, 2);
        AcceptDeal(game);
        RunUntilDealt(game, static () => !MemoryPackDealUI.IsDealRunnning());
        // With this seed no draw finds a card, and the deal must still come to its end.
        Assert.Equal(0, Data.GameData.RunModifier_UnlockedTotalNumber());
        Assert.Empty(game.Errors);
    }

    /// <summary>
    /// Goes as far as the accepted question. The cards come afterwards, so a caller that needs them
    /// runs on with RunUntilDealt.
    /// </summary>
    private static void AcceptDeal(HeadlessGame game)
    {
        FCall_DepositTry();
        game.RunUntil(DialogueScript.IsAskingQuestion);
        game.RunUntilSkipped(static () => !DialogueScript.IsAskingQuestion());
    }

    /// <summary>Meanwhile the player accepts, reads, and turns card after card.</summary>
    private static void RunUntilDealt(HeadlessGame game, Func<bool> condition, double atMostSeconds = 60)
    {
        // One key for each half second while cards are shown, where a blank stands for Return. Two
        // steps right and two left cancel out, so the cycle reaches all three cards wherever it
        // begins.
        const string Keys = "  D D AA";
        var frames = 0;
        game.RunUntil(() =>
        {
            // The counter has gone up by the time it is used as an index: the first press sees 30
            // / 30 = 1 and takes the second character. Outside the inspector the key is Return,
            // which accepts and reads on.
            if (frames++ % 30 == 29)
                game.Input.Press(!CardsInspectorScript.IsEnabled() ? Controls.KeyboardElement.Return : Keys[frames / 30 % Keys.Length] switch
                {
                    'A' => Controls.KeyboardElement.A,
                    'D' => Controls.KeyboardElement.D,
                    _ => Controls.KeyboardElement.Return,
                });
            return condition();
        }, atMostSeconds);
    }
}
