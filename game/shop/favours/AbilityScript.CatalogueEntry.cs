/*
 * Holds the fixed data of one ability and turns it into a working AbilityScript. Create makes a
 * blank ability and passes everything to Initialize in one call, with the name and description
 * keys built from Stem on the way.
 */
namespace Quarnvale;

public sealed partial class AbilityScript
{
    /// <param name="Stem">The end of the keys of its texts.</param>
    private sealed record CatalogueEntry(Identifier Ability, Category Category, Rarity Rarity, string Stem, AbilityCallback OnPick)
    {
        public Archetype Archetype { get; init; } = Archetype.normal;

        public required string SpriteName { get; init; }

        /// <summary>Nothing: the sound of its category.</summary>
        public string? Sound { get; init; }

        /// <summary>
        /// Compared with pickedTimes in CanBePicked, so a limit of 1 ends the offers after the
        /// first pick.
        /// </summary>
        public int MaxPickupTimes { get; init; } = MAX_PICKUP_TIMES_INFINITE;

        /// <summary>
        /// Stem "CHANCES_LEMON" gives "ABILITY_REPLY_CHANCES_LEMON". An entry may set another key
        /// here, while the name and description keys follow Stem in every case.
        /// </summary>
        public string ReplyKey { get; init; } = "ABILITY_REPLY_" + Stem;

        /// <summary>
        /// Each call returns a new ability with its own pickedTimes, so two calls on one entry
        /// don't share their counts.
        /// </summary>
        public AbilityScript Create()
        {
            var ability = new AbilityScript();
            ability.Initialize(
                Ability, Category, Archetype, Rarity, "ABILITY_NAME_" + Stem, "ABILITY_DESCR_" + Stem, [ReplyKey],
                SpriteName, Sound, MaxPickupTimes, OnPick);
            return ability;
        }
    }
}
