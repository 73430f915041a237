namespace Quarnvale;

/// <summary>The panel that tells what a memory card does.</summary>
public sealed partial class CardsInspectorScript : Singleton<CardsInspectorScript>
{
    /// <summary>Hidden while the leaderboards lie over it.</summary>
    public GameObject? subHolder_4Leaderboards;

    private CardScript? inspectedCard;

    public static void Open(string titleKeyString, string descrKeyString, PromptKind promptKind) { }
    public static void Close() { }

    public static void InspectCard_Set(CardScript? cardToInspect, bool cardIsHidden)
    {
        if (instance.Exists())
            instance.inspectedCard = cardToInspect;
    }

    public static CardScript? InspectedCard_Get() => instance.Exists() ? instance.inspectedCard : null;
    public static bool IsEnabled() => false;
    public static bool IsInspectingCard() => false;
}
