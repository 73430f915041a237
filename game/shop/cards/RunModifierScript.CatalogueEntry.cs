namespace Quarnvale;

public static partial class RunModifierScript
{
    /// <param name="Suffix">The end of the keys of its texts.</param>
    private sealed record CatalogueEntry(Identifier Card, Rarity Rarity, string Suffix, string Template)
    {
        /// <summary>Draws the picture on its face.</summary>
        public required Action<CardSketch> Face { get; init; }

        /// <summary>What the host says at the start of a run; nothing: the usual.</summary>
        public string? IntroKey { get; init; } = "CARD_ALT_INTRO_DIALOGUE_" + Suffix;

        /// <summary>Once, when the player has chosen the card. All else that a card does stands where the changed rule is.</summary>
        public Action? OnSet { get; init; }
    }
}
