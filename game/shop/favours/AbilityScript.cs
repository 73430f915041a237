namespace Quarnvale;

/// <summary>Something that a caller offers on the phone: it changes the run once, when picked.</summary>
public sealed partial class AbilityScript
{
    public const int MAX_PICKUP_TIMES_INFINITE = -1;

    public static readonly Color C_ORANGE = new(1, 0.5f, 0);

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

    static AbilityScript() => StaticState.OnReset(() =>
    {
        list_All.Clear();
        dict_All.Clear();
        dict_ListsByCategory.Clear();
        _2fiTk0_StorePowerups.Clear();
        _ModifyAllStoreCharmsMake1Free_StorePowerups.Clear();
    });

    public delegate void AbilityCallback(AbilityScript ability);

    public static void InitializeAll(bool isNewGame) { }

    public static AbilityScript? AbilityGet(Identifier identifier) => null;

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
    }

    public Identifier IdentifierGet() => identifier;

    public Category CategoryGet() => category;

    public Archetype ArchetypeGet() => archetype;

    public Rarity RarityGet() => rarity;
}
