using RewardKind = Quarnvale.RewardBoxScript.RewardKind;

namespace Quarnvale;

/// <summary>
/// The box of memory cards in the room, with the card of this run floating above it. It comes with the first card that a player
/// owns, and stays for the rest of the scene.
/// </summary>
public sealed partial class DeckBoxScript : Singleton<DeckBoxScript>
{
    private const float BobbingHeight = 0.05f;
    private const float BobbingDegrees = 90;
    private const float GrowingSpeed = 5;

    // Set by the scene.
    public GameObject? holder;
    public DiegeticMenuElement? myDiegeticMenuElement;
    public MeshRenderer? meshOpened;
    public MeshRenderer? meshClosed;

    /// <summary>Beside the holder, not in it: a card can't be laid where nothing wakes.</summary>
    public Transform? summonedCardHolder;

    public GameObject? headset;
    public GameObject? candlesHolder_Normal;
    public GameObject? candlesHolder_Skull;

    public CardScript? summonedCard;
    public Vector3 summonedCardHolderStartPosition_Local;

    /// <summary>Two drawers or more were unlocked when the run began.</summary>
    public static bool ItsMemoryCardTime()
    {
        switch (RewardBoxScript.GetRewardKind())
        {
            case RewardKind.DrawerKey2 or RewardKind.DrawerKey3 or RewardKind.DoorKey:
                return true;
            case RewardKind.DrawerKey0 or RewardKind.DrawerKey1 or RewardKind.Undefined:
                return false;
            case var kind:
                Log.Error($"Cannot determine if it's time to unlock modifiers for reward kind: {kind}");
                return false;
        }
    }

    /// <summary>The run can be won by the door.</summary>
    public static bool CanActuallyCountVictoriesForCards()
    {
        switch (RewardBoxScript.GetRewardKind())
        {
            case RewardKind.DoorKey:
                return true;
            case RewardKind.DrawerKey0 or RewardKind.DrawerKey1 or RewardKind.DrawerKey2 or RewardKind.DrawerKey3 or RewardKind.Undefined:
                return false;
            case var kind:
                Log.Error($"Cannot determine if it's time to count victories for mem cards. Reward kind: {kind}");
                return false;
        }
    }

    public static bool IsEnabled() => instance.Exists() && instance.holder!.ActiveSelf;

    /// <summary>Moves the box into the menu that is in use; one that isn't in the room belongs to none.</summary>
    public static void MenuConnectionUpdate(MenuConnectionKind kind)
    {
        if (!instance.Exists())
            return;
        var element = instance.myDiegeticMenuElement!;
        if (!IsEnabled())
        {
            element.MoveTo(null);
            return;
        }
        switch (kind)
        {
            case MenuConnectionKind.slotMenu:
                element.MoveTo(DiegeticMenuController.SlotMenu);
                break;
            case MenuConnectionKind.freeRoamMenu:
                element.MoveTo(DiegeticMenuController.MainMenu);
                break;
            default:
                Log.Error($"DeckBoxScript.MenuConnectionUpdate(): kind not handled: {kind}");
                break;
        }
    }

    /// <summary>Lets the card of this run float above the box.</summary>
    public static void SetSummonedCard()
    {
        var card = GameplayData.RunModifier_GetCurrent();
        if (!instance.Exists() || card is RunModifierScript.Identifier.count or RunModifierScript.Identifier.undefined)
            return;
        instance.summonedCardHolder!.GameObject.SetActive(true);
        if (CardScript.PoolSpawn(card, 1, instance.summonedCardHolder) is not { } summoned)
            return;
        summoned.SetRenderingLayer(instance.GameObject.Layer);
        summoned.TextForceHidden(true);
        summoned.CardColorSet(Color.White);
        instance.summonedCard = summoned;
    }

    /// <param name="forceNormal">Of a new run nobody knows yet how hard it will be.</param>
    public static void CandlesStateUpdate(bool forceNormal)
    {
        if (!instance.Exists())
            return;
        var areSkulls = !forceNormal && Data.GameData.RunModifier_HardcoreMode_Get(GameplayData.RunModifier_GetCurrent());
        instance.candlesHolder_Skull!.SetActive(areSkulls);
        instance.candlesHolder_Normal!.SetActive(!areSkulls);
    }

    protected override void Awake()
    {
        base.Awake();
        summonedCardHolderStartPosition_Local = summonedCardHolder!.LocalPosition;
    }

    protected override void Start()
    {
        holder!.SetActive(false);
        summonedCardHolder!.LocalScale = Vector3.Zero;
    }

    protected override void Update()
    {
        if (!PlatformMaster.IsInitialized())
            return;
        if (!holder!.ActiveSelf && Data.GameData.RunModifier_UnlockedTotalNumber() > 0 && ItsMemoryCardTime())
        {
            holder.SetActive(true);
            MenuConnectionUpdate(GameplayMaster.GetGamePhase() == GameplayMaster.GamePhase.gambling ? MenuConnectionKind.slotMenu : MenuConnectionKind.freeRoamMenu);
        }

        var isOpen = DeckBoxUI.IsEnabled();
        Show(meshOpened!.GameObject, isOpen);
        Show(meshClosed!.GameObject, !isOpen);
        Show(headset!, !isOpen);
        FloatCard(holder.ActiveSelf && summonedCard.Exists() && !isOpen && !ToyPhoneUIScript.IsEnabled()
            && CameraController.GetPositionKind() != CameraController.PositionKind.DeckBox);
    }

    private void FloatCard(bool isShown)
    {
        var card = summonedCardHolder!;
        Show(card.GameObject, isShown);
        if (isShown)
            card.LocalScale += (Vector3.One - card.LocalScale) * Util.PartThisFrame(GrowingSpeed);
        card.LocalPosition = summonedCardHolderStartPosition_Local + new Vector3(0, BobbingHeight * Util.AngleSin(BobbingDegrees * Tick.PassedTime), 0);
    }

    private static void Show(GameObject thing, bool isShown)
    {
        if (thing.ActiveSelf != isShown)
            thing.SetActive(isShown);
    }
}
