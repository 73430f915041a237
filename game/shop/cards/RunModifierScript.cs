namespace Quarnvale;

/// <summary>
/// The memory cards: one changes the whole run. What a card does stands where the changed rule is; the questions that those
/// rules ask are here.
/// </summary>
public static partial class RunModifierScript
{
    public static int AllCardsCount => (int)Identifier.count;

    /// <summary>In the order of their values.</summary>
    public static IEnumerable<Identifier> AllCards => Enumerable.Range(0, AllCardsCount).Select(static card => (Identifier)card);

    public static void InitializeAll() { }

    public static string? GetCardPrefabName(Identifier identifier) => Catalogue.GetValueOrDefault(identifier)?.TemplateName;

    public static Rarity RarityGet(Identifier identifier) => Catalogue.GetValueOrDefault(identifier)?.Rarity ?? Rarity.undefined;

    /// <summary>How often a pack rejects the card: 0 to 1.</summary>
    public static float RarityThresholdGet(Identifier identifier) => 0;

    public static string TitleGet(Identifier identifier) => "";

    public static string DescriptionGet(Identifier identifier) => "";

    /// <summary>What is said at the start of a run in place of the usual.</summary>
    public static string? AlternativeIntroDialogueGetKey(Identifier identifier) => null;

    public static void TriggerAnimation(Identifier card) =>
        PowerupTriggerAnimController.AddAnimation(null, card, PowerupTriggerAnimController.AnimationCapsule.AnimationKind.card);

    public static void TriggerAnimation_IfEquipped(Identifier identifier)
    {
        if (GameplayData.RunModifier_GetCurrent() == identifier)
            TriggerAnimation(identifier);
    }
}
