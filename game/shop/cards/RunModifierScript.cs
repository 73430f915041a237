namespace Quarnvale;

/// <summary>
/// The memory cards: one changes the whole run. What a card does all through the run stands where the changed rule is; its row,
/// its set-up and the questions that those rules ask are here, in the file of its kind.
/// </summary>
public static partial class RunModifierScript
{
    public static int AllCardsCount => (int)Identifier.count;

    /// <summary>In the order of their values.</summary>
    public static IEnumerable<Identifier> AllCards => Catalogue.Select(static entry => entry.Card);

    /// <summary>Says at start-up what a card lacks, and has their pictures ready before anybody opens the deck box.</summary>
    public static void InitializeAll()
    {
        foreach (var (card, _, _, template) in Catalogue)
        {
            TitleGet(card);
            DescriptionGet(card);
            if (!AssetMaster.HasPrefab(template))
                Log.Error($"RunModifierScript.InitializeAll(): {card} has no object template \"{template}\".");
            else if (AssetMaster.GetPrefab(template)!.Build().Get<CardScript>()?.identifier is var shown && shown != card)
                Log.Error($"RunModifierScript.InitializeAll(): the template of {card} shows {shown}.");
        }
        CardPictures.PaintInBackground();
    }

    /// <summary>Once, when the player has chosen the card.</summary>
    public static void OnRunModifierSet(Identifier identifier) => Entry(identifier)?.OnSet?.Invoke();

    public static string? GetCardPrefabName(Identifier identifier) => Entry(identifier)?.Template;

    /// <summary>Draws the picture of a card.</summary>
    public static Action<CardSketch> FaceGet(Identifier identifier) => Entry(identifier)!.Face;

    public static string TitleGet(Identifier identifier) => Entry(identifier) is { } entry
        ? Strings.Translated(Strings.SantizationKind.powerupKeywords, "CARD_TITLE_" + entry.Suffix)
        : Unknown(nameof(TitleGet), identifier);

    public static string DescriptionGet(Identifier identifier) => Entry(identifier) is { } entry
        ? Strings.Sanitize(
            Strings.SantizationKind.powerupKeywords,
            Translation.Get("CARD_DESCRIPTION_" + entry.Suffix),
            identifier == Identifier.Graft_HerdMentality ? Strings.SanitizationSubKind.powerup_SymbolModifier : Strings.SanitizationSubKind.none)
        : Unknown(nameof(DescriptionGet), identifier);

    /// <summary>What is said at the start of a run in place of the usual.</summary>
    public static string? AlternativeIntroDialogueGetKey(Identifier identifier) =>
        Entry(identifier) is { } entry ? entry.IntroKey : Unknown(nameof(AlternativeIntroDialogueGetKey), identifier);

    public static void TriggerAnimation(Identifier card) =>
        PowerupTriggerAnimController.AddAnimation(null, card, PowerupTriggerAnimController.AnimationCapsule.AnimationKind.card);

    public static void TriggerAnimation_IfEquipped(Identifier identifier)
    {
        if (IsCurrent(identifier))
            TriggerAnimation(identifier);
    }

    private static bool IsCurrent(Identifier card) => GameplayData.RunModifier_GetCurrent() == card;

    private static CatalogueEntry? Entry(Identifier card) =>
        card is >= Identifier.defaultModifier and < Identifier.count ? Catalogue[(int)card] : null;

    /// <summary>The text itself then says what is wrong.</summary>
    private static string Unknown(string asked, Identifier card)
    {
        var message = $"RunModifierScript.{asked}(): identifier not handled: {card}";
        Log.Error(message);
        ConsolePrompt.LogError(message);
        return message;
    }
}
