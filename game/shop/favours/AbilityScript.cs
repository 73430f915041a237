/*
 * Holds the registry of phone abilities and the data of each one. InitializeAll empties the three
 * collections, makes an empty list for each category, then lets each catalogue entry create its
 * ability, which Initialize fills and files under all three. For a run that goes on, it then
 * counts the earlier picks from the run's history. Lookups by identifier work only after that,
 * since they rely on the filled collections.
 */
namespace Quarnvale;

/// <summary>Something that a caller offers on the phone: it changes the run once, when picked.</summary>
public sealed partial class AbilityScript
{
    public const int MAX_PICKUP_TIMES_INFINITE = -1;

    public static readonly Color C_ORANGE = Palette.Orange;

    private static readonly Color C_GOOD = Palette.Yellow;

    public static readonly List<AbilityScript> list_All = [];
    public static readonly Dictionary<Identifier, AbilityScript> dict_All = [];

    /// <summary>What each kind of caller may offer, in the order of the catalogue.</summary>
    public static readonly Dictionary<Category, List<AbilityScript>> dict_ListsByCategory = [];

    public Identifier identifier = Identifier.undefined;
    public Category category = Category.undefined;
    public Archetype archetype;
    public Rarity rarity = Rarity.undefined;
    public string? nameKey;
    public string? descriptionKey;
    public string[] repliesKeys = [];
    public Sprite? mySprite;

    /// <summary>None: the sound of its category.</summary>
    public SoundClip? sound;

    public int maxPickupTimes = MAX_PICKUP_TIMES_INFINITE;
    public int pickedTimes;
    public AbilityCallback? OnAbilityPick;

    /// <summary>
    /// The collections are static and outlive a run, so a reset has to empty them, or old abilities
    /// would stay on offer.
    /// </summary>
    static AbilityScript() => StaticState.OnReset(() =>
    {
        list_All.Clear();
        dict_All.Clear();
        dict_ListsByCategory.Clear();
        _2fiTk0_StorePowerups.Clear();
        _ModifyAllStoreCharmsMake1Free_StorePowerups.Clear();
    });

    public delegate void AbilityCallback(AbilityScript ability);

    /// <summary>Makes all abilities anew. A run that goes on has picked some of them already.</summary>
    public static void InitializeAll(bool isNewGame)
    {
        list_All.Clear();
        dict_All.Clear();
        dict_ListsByCategory.Clear();
        // The lists must exist before the catalogue is read: Initialize indexes by category and
        // would throw for one that is missing here, such as undefined.
        foreach (var category in new[] { Category.normal, Category.evil, Category.good })
            dict_ListsByCategory[category] = [];
        // Without a run the method stops early: the category lists exist but are empty, and no
        // ability can be found.
        if (GameplayData.Instance is not { } run)
        {
            Log.Error("AbilityScript.InitializeAll(): GameplayData instance is null");
            return;
        }

        foreach (var entry in Catalogue())
            entry.Create();
        if (isNewGame)
            return;
        // The history holds one entry for each pick, so an identifier that stands there three
        // times ends with pickedTimes 3. One that isn't found is skipped.
        foreach (var picked in run.phoneAbilitiesPickHistory)
            if (Find(picked, nameof(InitializeAll)) is { } ability)
                ability.pickedTimes++;
    }

    public static AbilityScript? AbilityGet(Identifier identifier) => Find(identifier, nameof(AbilityGet));

    /// <summary>Fills the ability and puts it into the lists.</summary>
    public void Initialize(
        Identifier identifier,
        Category category,
        Archetype archetype,
        Rarity rarity,
        string nameKey,
        string descrKey,
        string[] replies,
        string spriteName,
        string? soundName,
        int maxPickupTimes,
        AbilityCallback onAbilityPick)
    {
        (this.identifier, this.category, this.archetype, this.rarity) = (identifier, category, archetype, rarity);
        (this.nameKey, descriptionKey, repliesKeys) = (nameKey, descrKey, replies);
        mySprite = AssetMaster.GetSprite(spriteName);
        // Null and empty both mean no sound of its own.
        sound = string.IsNullOrEmpty(soundName) ? null : AssetMaster.GetSound(soundName);
        (this.maxPickupTimes, OnAbilityPick) = (maxPickupTimes, onAbilityPick);

        list_All.Add(this);
        // Add throws on an identifier that is already there, so each may be used once between two
        // clearings.
        dict_All.Add(identifier, this);
        dict_ListsByCategory[category].Add(this);
    }

    public Identifier IdentifierGet() => identifier;

    public Category CategoryGet() => category;

    public Archetype ArchetypeGet() => archetype;

    public Rarity RarityGet() => rarity;
}
