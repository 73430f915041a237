namespace Quarnvale;

/// <remarks>What packs hold, and the order in which the collection shows it.</remarks>
public static partial class RunModifierScript
{
    private const int NeverFoundWeight = 1000000;
    private const int MostDrawAttempts = 500;

    /// <summary>Sorts the collection, lowest first: what was found before what wasn't, each from common to epic.</summary>
    public static int OrderWeightGet(Identifier identifier)
    {
        var rarity = RarityGet(identifier);
        if (rarity >= Rarity.count)
        {
            Log.Error($"RunModifierScript.OrderWeightGet(): rarity not handled: {rarity}");
            rarity = Rarity.common;
        }
        var isKnown = identifier == Identifier.defaultModifier || Data.GameData.RunModifier_UnlockedTimes_Get(identifier) > 0;
        return (int)rarity + (isKnown ? 0 : NeverFoundWeight);
    }

    /// <summary>
    /// Walks through the cards from a random one on, until one may be had and isn't too rare. After each that was too rare the
    /// walk goes on from card 1, which is therefore found most often. <see cref="Identifier.undefined"/> when no card can be drawn.
    /// </summary>
    public static Identifier CardGetFromPack()
    {
        var random = R.Rng_Cards;
        var card = (Identifier)random.Range(1, AllCardsCount);
        for (var attemptsLeft = MostDrawAttempts; attemptsLeft > 0; attemptsLeft--)
        {
            if (CanBeInPack(card))
            {
                if (RarityThresholdGet(card) <= random.Value || attemptsLeft == 1)
                    return card;
                card = Identifier.undefined;
                continue;
            }
            card += random.Choose(1, 1, -1);
            if (card <= Identifier.defaultModifier)
                card = Identifier.count - 1;
            else if (card >= Identifier.count)
                card = Identifier.defaultModifier + 1;
        }
        return Identifier.undefined;
    }

    /// <summary>Of a card that is holographic, or will be, nobody needs another copy.</summary>
    private static bool CanBeInPack(Identifier card) =>
        card is > Identifier.defaultModifier and < Identifier.count
        && Data.GameData.RunModifier_FoilLevel_Get(card) <= 1
        && Data.GameData.DesiredFoilLevelGet(card) <= 1
        && (card != Identifier.Graft_StuckInARoutine || PowerupScript.IsUnlocked(PowerupScript.Identifier.Skeleton_Head));
}
