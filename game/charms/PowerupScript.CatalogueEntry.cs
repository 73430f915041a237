namespace Quarnvale;

public sealed partial class PowerupScript
{
    /// <summary>Stands in a <see cref="CatalogueEntry.Recipe"/> for any charm.</summary>
    public const Identifier AnyCharm = Identifier.undefined;

    /// <summary>What a charm is from the start. Its row stands in the file of its family, above all that the charm does.</summary>
    /// <remarks>
    /// A charm that reacts names in <see cref="Hears"/> what it reacts to. One that is only worth something has a getter, which asks
    /// <see cref="Counts"/>. What many charms do alike stands in PowerupScript.Effects.cs, their texts in charms-*.json.
    /// </remarks>
    /// <param name="RerollChance">How often the store draws again: it also makes the rarity that is shown.</param>
    /// <param name="Price">In thrisk tickets.</param>
    private sealed record CatalogueEntry(Identifier Charm, Archetype Family, float RerollChance, int Price, string NameKey)
    {
        /// <summary>The name of its object in the room: "Powerup" and something that no other charm has.</summary>
        public required string Template { get; init; }

        public string DescriptionKey { get; init; } = NameKey.Replace("_NAME_", "_DESCR_");

        /// <summary>A charm without a mission is owned from the start.</summary>
        public string UnlockMissionKey { get; init; } = UNLOCK_MISSION_NONE;

        public bool IsInstant { get; init; }

        public int MaxBuyTimes { get; init; } = MAX_BUY_TIMES_ENDLESS;

        /// <summary>The fortune cookie may bring it.</summary>
        public bool BringsLuck { get; init; }

        /// <summary>Numbers in the charm's texts, as they would be if it were in play.</summary>
        public (string Tag, Func<string?> Text)[] Tags { get; init; } = [];

        /// <summary>How far the player still is from earning the charm, and the tag in its mission that says so.</summary>
        public (string Tag, Func<int> Missing)? Goal { get; init; }

        /// <summary>What the charm listens to while it is equipped.</summary>
        public Hook[] Hears { get; init; } = [];

        /// <summary>Runs again whenever a saved run brings the charm back to the table; not for charms that act once.</summary>
        public PowerupEvent? OnEquip { get; init; }

        public PowerupEvent? OnUnequip { get; init; }

        public PowerupEvent? OnPutInDrawer { get; init; }

        public PowerupEvent? OnThrowAway { get; init; }

        /// <summary>A charm that wears off comes back as good as new, whether it was thrown away or grafted into another.</summary>
        public Action? Renew { get; init; }

        /// <summary>What the grafting machine needs for it; none for charms that aren't grafted.</summary>
        public Identifier[]? Recipe { get; init; }

        public Category Category => Family == Archetype.skeleton ? Category.skeleton : Category.normal;

        /// <summary>The charm's <see cref="onEquip"/>: it first begins to listen, in the order of <see cref="Hears"/>.</summary>
        public void Equipped(PowerupScript powerup)
        {
            foreach (var hook in Hears)
                hook.Add(powerup);
            OnEquip?.Invoke(powerup);
        }

        /// <summary>The charm's <see cref="onUnequip"/>: takes out exactly what <see cref="Equipped"/> added, then tidies up.</summary>
        public void Unequipped(PowerupScript powerup)
        {
            foreach (var hook in Hears)
                hook.Remove(powerup);
            OnUnequip?.Invoke(powerup);
        }

        /// <summary>The charm's <see cref="onThrowAway"/>.</summary>
        public void ThrownAway(PowerupScript powerup)
        {
            Renew?.Invoke();
            OnThrowAway?.Invoke(powerup);
        }
    }
}
