/*
 * Turns a GuideType into the words of the line and into the predicate that says when it shows.
 * SetGuideType calls TextOf for the words and picks the predicate from a table filled once by
 * PredicateOf. The text is a snapshot of prices, states and key pictures, while the predicate is
 * asked anew during Update. Small helpers give the texts a common form: Act and Pay end with the
 * picture of the key, Red marks what can't be done now and shows no key.
 */
using static Quarnvale.Controls;

namespace Quarnvale;

/// <remarks>What the line says for each kind of thing, and when.</remarks>
public sealed partial class PromptGuideScript
{
    /// <summary>
    /// Holds one predicate for each value from 0 to 31, at the index of that value, so that
    /// SetGuideType finds it by casting the type to int.
    /// </summary>
    private static readonly ShouldEnableCallback[] Predicates = [.. Enumerable.Range(0, (int)GuideType.Count).Select(index => PredicateOf((GuideType)index))];

    /// <summary>The picture of the key or button that does it.</summary>
    private static string? InteractPrompt => PromptOf(InputAction.interact);

    /// <summary>
    /// A property and not a field, so that the words are fetched in the language of the moment.
    /// </summary>
    private static string NotNow => Red("SCREEN_PROMPT_TEXT_NOT_NOW");

    /// <summary>
    /// The order of the arms is free except for the last, which gives an empty text for values
    /// without an arm, such as Count and Undefined. Store boxes map to capsules 0 to 2 and speedy
    /// boxes to 3 to 5.
    /// </summary>
    private static string TextOf(GuideType type) => type switch
    {
        GuideType.slot_Play => GameplayData.RoundsLeftToDeadline() < 1 ? Red("SCREEN_PROMPT_TEXT_DEBT_FIRST") : Act("SCREEN_PROMPT_TEXT_BEGIN_ROUND"),
        GuideType.slot_Spin => SpinText(),
        GuideType.slot_AutoSpin => Act(SlotMachineScript.instance!.autoSpin ? "SCREEN_PROMPT_TEXT_SLOT_AUTO_SPIN_STOP" : "SCREEN_PROMPT_TEXT_SLOT_AUTO_SPIN"),
        GuideType.slot_Exit => Act("SCREEN_PROMPT_TEXT_SLOT_EXIT"),
        GuideType.slot_RedButton => RedButtonText(),

        GuideType.atm_insertCoin => DepositText(),
        GuideType.atm_GetRevenue => InterestText(),

        GuideType.store_box0 => StoreText(0),
        GuideType.store_box1 => StoreText(1),
        GuideType.store_box2 => StoreText(2),
        GuideType.store_speedyBox0 => StoreText(3),
        GuideType.store_speedyBox1 => StoreText(4),
        GuideType.store_speedyBox2 => StoreText(5),
        GuideType.store_refresh => RestockText(),

        GuideType.door_Lock => Translation.Get(DoorScript.IsInConditionToUnlock() ? "SCREEN_PROMPT_TEXT_DOOR_UNLOCK" : "SCREEN_PROMPT_TEXT_DOOR_LOCKED"),
        >= GuideType.drawer0 and <= GuideType.drawer3 => DrawerText(type - GuideType.drawer0),
        GuideType.menuDrawer_Menu or GuideType.menuDrawer_PowerupInfos => Act("SCREEN_PROMPT_TEXT_DRAWER_OPEN"),
        GuideType.rewardBox => RewardBoxText(),

        GuideType.powerup => Act("SCREEN_PROMPT_POWERUP_INSPECT"),
        GuideType.powerupTriggerHold => Act("SCREEN_PROMPT_HOLD_TRIGGERING_POWERUP"),

        GuideType.terminal => GameplayMaster.DeathCountdownHasStarted() ? NotNow : Act("SCREEN_PROMPT_TERMINAL_LOG_IN"),
        GuideType.pickupPhone => Act("SCREEN_PROMPT_PHONE_PICKUP"),
        GuideType.toyPhone => Act("SCREEN_PROMPT_TOY_PHONE_HEAR"),
        GuideType.magazineRead => Act("SCREEN_PROMPT_MAGAZINE_READ"),
        GuideType.wcInspect => Act("SCREEN_PROMPT_WC_INSPECT"),
        GuideType.deckBoxAltar => Act("SCREEN_PROMPT_DECKBOX_ALTAR"),
        GuideType.twitchVote => Act("SCREEN_PROMPT_TWITCH_POLL"),
        GuideType.surgeryMachine => Act("SCREEN_PROMPT_SURGERY_MACHINE"),
        _ => "",
    };

    /// <summary>
    /// Hovering the thing is the basic condition, and some kinds add the state of the machine or
    /// the phase of the game. Only powerupTriggerHold ignores the pointer and follows the running
    /// animations instead. The lambdas capture the type but read the game's state when they are
    /// called.
    /// </summary>
    private static ShouldEnableCallback PredicateOf(GuideType type) => type switch
    {
        GuideType.powerupTriggerHold => PowerupTriggerAnimController.HasAnimations,
        GuideType.slot_Spin or GuideType.slot_RedButton =>
            () => IsHovered(type) && !SlotMachineScript.IsSpinning() && GameplayData.SpinsLeftGet() > 0,
        // They stand in view of the machine, and wait while it spins.
        GuideType.toyPhone or GuideType.deckBoxAltar => () => IsHovered(type) && !SlotMachineScript.IsSpinning(),
        GuideType.twitchVote or GuideType.surgeryMachine =>
            () => IsHovered(type) && GameplayMaster.GetGamePhase() == GameplayMaster.GamePhase.preparation,
        _ => () => IsHovered(type),
    };

    /// <summary>
    /// False as soon as there is no active menu, no hovered element or one that no longer exists,
    /// so predicates may ask at any time.
    /// </summary>
    private static bool IsHovered(GuideType type) =>
        DiegeticMenuController.ActiveMenu is { } menu && menu.HoveredElement is { } element && element.Exists() && element.promptGuideType == type;

    /// <summary>
    /// Adds how to change the selection for players who can't simply point at it.
    /// </summary>
    private static string SpinText()
    {
        var spin = Act("SCREEN_PROMPT_TEXT_SLOT_SPIN");
        // Null without a player, which then matches neither mouse nor keyboard and ends at the
        // stick pictures below, unless a cursor is visible.
        var hands = GetPlayerByIndex(PLAYER_INDEX)?.lastInputKindUsed;
        // A mouse points, also before it has brought up the cursor.
        if (VirtualCursors.IsCursorVisible(PLAYER_INDEX) || hands == InputKind.Mouse)
            return spin;
        var change = $"{spin}   {Translation.Get("SCREEN_PROMPT_TEXT_SLOT_CHANGE_SELECTION")} ";
        // The keyboard shows four keys in the order up, left, down, right; any other device gets
        // the two axes of the left stick.
        return hands == InputKind.Keyboard
            ? change + PromptOf(InputAction.menuMoveUp) + PromptOf(InputAction.menuMoveLeft) + PromptOf(InputAction.menuMoveDown) + PromptOf(InputAction.menuMoveRight)
            : change + PromptsMaster.GetSpriteString_Joystick(JoystickElement.LeftStickX) + PromptsMaster.GetSpriteString_Joystick(JoystickElement.LeftStickY);
    }

    /// <summary>
    /// A button that doesn't flash has nothing to trigger and gets a text that says so. Otherwise
    /// the multiplier is shown only above 1: 3 adds (X3), 1 adds nothing.
    /// </summary>
    private static string RedButtonText()
    {
        if (!RedButtonScript.ButtonIsFlashing())
            return Strings.TEXT_SPRITE_RED_BUTTON + Act("SCREEN_PROMPT_TEXT_SLOT_RED_BUTTON_ACTIVATE_NO_TRIGGERS");
        // Only the number is wanted here for display, hence false for imActuallyTriggering.
        var times = GameplayData.RedButtonActivationsMultiplierGet(considerPowerups: true, imActuallyTriggering: false);
        var activate = Strings.TEXT_SPRITE_RED_BUTTON + Translation.Get("SCREEN_PROMPT_TEXT_SLOT_RED_BUTTON_ACTIVATE");
        return times > 1 ? $"{activate} (X{times}) {InteractPrompt}" : $"{activate} {InteractPrompt}";
    }

    /// <summary>
    /// The checks go from the strongest obstacle to the weakest: a running deal replaces the
    /// deposit, then a run modifier may forbid it, then the coins may not suffice. Past these,
    /// coins are at least the next deposit.
    /// </summary>
    private static string DepositText()
    {
        if (ATMScript.Button_DealIsRunning())
            return Act("SCREEN_PROMPT_ATM_PACK_DEAL");
        if (RunModifierScript.MFunc_LivingOnTheEdge_DontAllowDeposit())
            return Red("SCREEN_PROMPT_ATM_DEPOSIT_NOT_NOW");
        var (next, coins) = (GameplayData.NextDepositAmmountGet(forceDefault: false), GameplayData.CoinsGet());
        if (coins < next)
            return Red("SCREEN_PROMPT_ATM_DEPOSIT_NO_COINS") + " ";
        // What is still owed. With a debt of 100 and 70 deposited, 30 are missing: a next deposit
        // of 30 gets the victory mark. With a next deposit of 10, 15 coins and a highest spin cost
        // of 20, the warning shows, as the coins neither exceed a spin nor cover the debt.
        var missing = GameplayData.DebtGet() - GameplayData.DepositGet();
        // Whoever can pay it all needs no bet any more.
        var mark = next >= missing ? Strings.TEXT_SYMBOL_CARD_VICTORY + " "
            : coins <= GameplayData.SpinCostMax_Get() && coins < missing ? Strings.TEXT_SYMBOL_SLOT_WARNING + " "
            : "";
        return mark + Pay("SCREEN_PROMPT_ATM_DEPOSIT", next, Strings.TEXT_SPRITE_COIN_SYMBOL_ORANGE_32);
    }

    /// <summary>
    /// Zero interest gives a plain text without a key, since there is nothing to retrieve.
    /// </summary>
    private static string InterestText()
    {
        var interest = GameplayData.InterestEarnedGet();
        return interest > 0
            ? Pay("SCREEN_PROMPT_ATM_INTERESTS_RETRIEVE", interest, Strings.TEXT_SPRITE_COIN_SYMBOL_ORANGE_32)
            : Translation.Get("SCREEN_PROMPT_ATM_INTERESTS_NOT_AVAILABLE");
    }

    /// <summary>
    /// Tickets equal to the cost are enough. When they fall short the price is still shown, but
    /// without the key.
    /// </summary>
    private static string StoreText(int capsule)
    {
        // CostOf gives -1 for an id at or past the end of the list, so capsule 3 in a list of
        // three reads as empty. Below that, the capsule must exist.
        var cost = CostOf(capsule);
        if (cost < 0)
            return Translation.Get("SCREEN_PROMPT_STORE_EMPTY");
        return GameplayData.ThriskTicketsGet() >= cost
            ? Pay("SCREEN_PROMPT_STORE_BUY", cost, Strings.TEXT_SPRITE_THRISK_TICKET)
            : $"{Red("SCREEN_PROMPT_STORE_NOT_ENOUGH_TICKETS")} {cost.ToStringSmart()} {Strings.TEXT_SPRITE_THRISK_TICKET}";
    }

    /// <summary>
    /// Works like StoreText, but is paid in coins, which the slot machine needs too.
    /// </summary>
    private static string RestockText()
    {
        var (cost, coins) = (CostOf(StoreCapsuleScript.REFRESH_STORE_ID), GameplayData.CoinsGet());
        if (cost < 0)
            return Translation.Get("SCREEN_PROMPT_STORE_EMPTY");
        if (coins < cost)
            return $"{Red("SCREEN_PROMPT_STORE_REFRESH_NO_COINS")} {cost.ToStringSmart()} {Strings.TEXT_SPRITE_COIN_SYMBOL_ORANGE_64}";
        // Warns when the coins left would not cover the dearest spin. With 50 coins, a cost of 35
        // and a spin at 20, 15 remain and the mark shows; with 55 coins exactly 20 remain and it
        // doesn't.
        var warning = coins - cost < GameplayData.SpinCostMax_Get() ? Strings.TEXT_SYMBOL_SLOT_WARNING + " " : "";
        return warning + Pay("SCREEN_PROMPT_STORE_REFRESH", cost, Strings.TEXT_SPRITE_COIN_SYMBOL_ORANGE_64);
    }

    /// <summary>A capsule that doesn't exist is as good as empty.</summary>
    private static BigInteger CostOf(int capsule) =>
        capsule < StoreCapsuleScript.list.Count ? StoreCapsuleScript.GetStoreCapsuleById(capsule)!.GetCapsuleCost() : -1;

    /// <summary>
    /// Expects 0 to 3. An unlocked drawer can be opened; for a locked one the words depend on a
    /// condition that is asked without the drawer's number, so it is the same for all four.
    /// </summary>
    private static string DrawerText(int drawer) =>
        DrawersScript.IsDrawerUnlocked(drawer) ? Act("SCREEN_PROMPT_TEXT_DRAWER_OPEN")
        : Translation.Get(DrawersScript.IsInConditionToUnlock() ? "SCREEN_PROMPT_TEXT_DRAWER_UNLOCK" : "SCREEN_PROMPT_TEXT_DRAWER_LOCKED");

    /// <summary>
    /// An opened box is looked at first, so its prize can still be offered after the death
    /// countdown has started; only a closed box has to wait.
    /// </summary>
    private static string RewardBoxText()
    {
        if (RewardBoxScript.IsOpened())
            return RewardBoxScript.HasPrize() ? Act("SCREEN_PROMPT_REWARD_BOX_PICK") : Red("SCREEN_PROMPT_REWARD_BOX_EMPTY");
        return GameplayMaster.DeathCountdownHasStarted() ? NotNow : Act("SCREEN_PROMPT_REWARD_BOX_CLOSED");
    }

    /// <summary>
    /// Without a picture for the key, InteractPrompt is null and adds nothing, which leaves the
    /// words and a space.
    /// </summary>
    private static string Act(string key) => $"{Translation.Get(key)} {InteractPrompt}";

    private static string Pay(string key, BigInteger amount, string currency) =>
        $"{Translation.Get(key)} {amount.ToStringSmart()} {currency} {InteractPrompt}";

    /// <summary>
    /// Wraps the words in a rich text colour, so the result must go to a label that understands
    /// such tags.
    /// </summary>
    private static string Red(string key) => $"<color=red>{Translation.Get(key)}</color>";

    private static string? PromptOf(InputAction action) => MapGetLastPrompt_TextSprite_FavorMouseOverKeyboard(PLAYER_INDEX, action);
}
