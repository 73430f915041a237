namespace Quarnvale;

/// <summary>The box of memory cards in the room, with the card of this run floating above it.</summary>
public sealed class DeckBoxScript : Singleton<DeckBoxScript>
{
    public GameObject? holder;
    public DiegeticMenuElement? myDiegeticMenuElement;
    public MeshRenderer? meshOpened;
    public MeshRenderer? meshClosed;
    public Transform? summonedCardHolder;
    public GameObject? headset;
    public GameObject? candlesHolder_Normal;
    public GameObject? candlesHolder_Skull;
    public CardScript? summonedCard;
    public Vector3 summonedCardHolderStartPosition_Local;

    public enum MenuConnectionKind
    {
        undefined = 0,

        /// <summary>Pointed at while walking.</summary>
        freeRoamMenu = 1,

        /// <summary>Pointed at from the slot machine.</summary>
        slotMenu = 2,
    }

    /// <summary>Two drawers or more were unlocked when the run began.</summary>
    public static bool ItsMemoryCardTime() => false;

    public static bool CanActuallyCountVictoriesForCards() => false;

    public static bool IsEnabled() => instance.Exists() && instance.holder.Exists() && instance.holder.ActiveSelf;

    public static void MenuConnectionUpdate(MenuConnectionKind kind) { }

    public static void SetSummonedCard() { }

    public static void CandlesStateUpdate(bool forceNormal) { }
}
