/*
 * Runs a purchase from the store, with an extra look at the charm on touch phones. FCall_BuyTry is
 * the entry: it either buys at once through StoreCapsuleScript or, when IsShownFirst agrees, opens
 * the inspection. The inspection marks its box in the phone's inspectingStoreID and offers a menu
 * whose buy option calls FCall_BuyTry again. As the mark is then no longer -1, that second call
 * goes on to the purchase. CancelInspection takes the mark and the view away, and both menu
 * options end there.
 */
using CameraPose = Quarnvale.CameraController.PositionKind;

namespace Quarnvale;

/// <remarks>The store. On phones a charm is shown before it is bought.</remarks>
public sealed partial class GameplayMaster
{
    /// <summary>0 to 3 are charms, 4 restocks.</summary>
    public static void FCall_BuyTry(int id)
    {
        // The inspection only opens a menu, so nothing has been bought when this returns.
        if (IsShownFirst(id))
        {
            FCall_InspectLuckyCharmsTry(id);
            return;
        }
        var result = StoreCapsuleScript.BuyTry(id);
        // Catches only values outside the enum; a defined refusal passes silently. The prompt
        // below is refreshed either way.
        if (!Enum.IsDefined(result))
            Log.Error($"Buy result not implemented yet! result: {result}");
        // A buy can change what the visible prompt should say, so it is drawn again, but only if
        // one is up.
        if (PromptGuideScript.GetGuideType() is var shown and not PromptGuideScript.GuideType.Undefined)
            RefreshPrompt(shown);
    }

    public static void FCall_InspectLuckyCharmsTry(int id)
    {
        var phone = MobileMaster.instance!;
        var capsule = StoreCapsuleScript.GetStoreCapsuleById(id)!;
        var cost = capsule.GetCapsuleCost();
        // Must be set before the player can choose to buy, because BuyInspected reads the id from
        // here.
        phone.inspectingStoreID = id;
        phone.forceOutlineOn = capsule.GameObject.Get<DiegeticMenuElement>();
        InspectorScript.Open_AsPowerup(StoreCapsuleScript.storePowerups[id]!);
        InspectorScript.SkipInspectionTime();
        LookAt(CameraPose.InspectLuckyCharms, 1);

        var price = $"{cost.ToStringSmart()} {Strings.TEXT_SPRITE_THRISK_TICKET}";
        (string, ScreenMenuScript.OptionEvent) cancel = (Translation.Get("SCREEN_MENU_OPTION_BET_CANCEL"), CancelInspection);
        // Tickets equal to the cost are enough: 3 tickets buy a charm that costs 3.
        if (GameplayData.ThriskTicketsGet() >= cost)
        {
            var prompt = Controls.MapGetLastPrompt_TextSprite_FavorMouseOverKeyboard(PLAYER_INDEX, Controls.InputAction.interact);
            // The prompt text is reused as a menu option, so trailing spaces and colons, also the
            // full-width one, are cut: "Buy: " becomes "Buy".
            var buy = Translation.Get("SCREEN_PROMPT_STORE_BUY").TrimEnd(' ', '\u00A0', ':', '：');
            OpenMenu(ScreenMenuScript.Positioning.downDown, $"{price} {prompt}", (buy, BuyInspected), cancel);
        }
        else
        {
            // With too few tickets the menu has cancel as its sole option, so BuyInspected can't
            // be reached.
            var tooDear = Translation.Get("SCREEN_PROMPT_STORE_NOT_ENOUGH_TICKETS");
            OpenMenu(ScreenMenuScript.Positioning.downDown, $"<color=red>{tooDear}</color> {price}", cancel);
        }
    }

    private static bool IsShownFirst(int id)
    {
        // Mouse or pad input on a phone buys directly, and so do restocks, whose id is not below
        // the number of boxes.
        if (!PlatformMaster.PlatformIsMobile() || !MobileMaster.DidLastUseTouchInput || id >= StoreCapsuleScript.BUYABLE_BOXES_COUNT)
            return false;
        var (phone, capsule) = (MobileMaster.instance, StoreCapsuleScript.GetStoreCapsuleById(id));
        // A mark other than -1 means that an inspection is already open; without this test the buy
        // option would open it again. A cost of -1 also rules the box out.
        return phone.Exists() && phone.addCharmsBuyMenu && phone.inspectingStoreID == -1 && capsule.Exists() && capsule.GetCapsuleCost() != -1;
    }

    private static void BuyInspected()
    {
        if (MobileMaster.instance!.inspectingStoreID is >= 0 and var id)
            FCall_BuyTry(id);
        // Comes after the buy: clearing the mark first would make FCall_BuyTry show the charm
        // again instead of buying it.
        CancelInspection();
    }

    private static void CancelInspection()
    {
        var phone = MobileMaster.instance!;
        phone.inspectingStoreID = -1;
        phone.forceOutlineOn = null;
        VirtualCursors.CursorDesiredVisibilitySet(PLAYER_INDEX, false);
        LookAt(CameraPose.Free, 1);
        PromptGuideScript.ForceClose(resetType: true);
        InspectorScript.Close();
    }
}
