namespace Quarnvale;

/// <content>What the things in the room do when the player selects them.</content>
public sealed partial class GameplayMaster
{
    public static void FCall_DepositTry() { }

    public static void FCall_InterestsGetTry() { }

    /// <summary>0 to 3 are charms, 4 restocks.</summary>
    public static void FCall_BuyTry(int id) { }

    public static void FCall_InspectLuckyCharmsTry(int id) { }

    public static void FCall_DrawerOpenTry(int id) { }

    public static void FCall_RewardBoxPickTry() { }

    public static void FCall_Terminal_Login() { }

    public static void FCall_Terminal_Logout() { }

    public static void FCall_Phone_Pickup() { }

    public static void FCall_Phone_Hangup() { }

    public static void FCall_ToyPhone_Pickup() { }

    public static void FCAll_ToyPhone_Hangup() { }

    public static void FCall_MagazineRead() { }

    public static void FCall_MagazineClose() { }

    public static void FCall_WcMenuOpen() { }

    public static void FCall_DeckBoxOpen() { }

    public static void FCall_DeckBoxClose() { }

    public static void FCall_SurgeryMachine_Open() { }

    public static void FCall_MenuDrawer_MainMenu_OpenTry() { }

    public static void FCall_MenuDrawer_MainMenu_CloseTry() { }

    public static void FCall_DoorOpenTry() { }
}
