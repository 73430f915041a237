/*
 * Makes the current panel reachable through a static reference: waking puts the component there,
 * and its destruction or a reset of static state takes it out. Before a panel wakes and after it
 * is gone the reference is null, so readers must check it.
 */
namespace Quarnvale;

/// <summary>The panel that tells what a memory card does.</summary>
public sealed partial class CardsInspectorScript : Component
{
    /// <summary>Hidden while the leaderboards lie over it.</summary>
    public GameObject? subHolder_4Leaderboards;

    public static CardsInspectorScript? instance;

    static CardsInspectorScript() => StaticState.OnReset(() => instance = null);

    public static void Open(string titleKeyString, string descrKeyString, PromptKind promptKind) { }
    public static void Close() { }
    public static void InspectCard_Set(CardScript? cardToInspect, bool cardIsHidden) { }
    public static CardScript? InspectedCard_Get() => null;
    public static bool IsEnabled() => false;
    public static bool IsInspectingCard() => false;

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        // Another panel may have woken since and taken the reference; this one clears only its
        // own.
        if (instance == this)
            instance = null;
    }
}
