namespace Quarnvale;

/// <summary>
/// Content by its name. Several registries may stand at a time; the one that was switched on first answers first. The one
/// from the loading scene holds everything in the catalogues and stays to the end; the room's own takes what is added while
/// the room stands.
/// </summary>
/// <remarks>
/// Content is listed at start and made when somebody first asks for it, so a line in a catalogue costs nothing until then.
/// To add something, write its recipe in the file of its area and, for a new file, one line in the catalogue:
/// <list type="table">
/// <item><term>sound</term><description><see cref="SoundCatalogue"/>, game/content/sounds/</description></item>
/// <item><term>music</term><description><see cref="MusicCatalogue"/>, game/content/music/</description></item>
/// <item><term>texture</term><description><see cref="TextureCatalogue"/>, game/content/textures/</description></item>
/// <item><term>sprite</term><description><see cref="SpriteCatalogue"/>, game/content/sprites/</description></item>
/// <item><term>material, frame animation</term><description><see cref="GenericCatalogue"/>, game/content/</description></item>
/// <item><term>object template</term><description><see cref="TemplateCatalogue"/>, beside what it belongs to</description></item>
/// <item><term>text</term><description><see cref="TextCatalogue"/>, game/content/texts/English/</description></item>
/// </list>
/// A recipe's name is the name that the made thing bears, and the name that is asked for, letter by letter.
/// </remarks>
public sealed class AssetMaster : Component
{
    public const int DICT_INIT_SIZE = 250;

    /// <summary>Those switched on now, in the order in which they were.</summary>
    public static readonly List<AssetMaster> list = [];

    private const string INDESTRUCTIBLE_PREFIX = "[INDESTRUCTIBLE] ";

    /// <summary>Survives scene changes; copies that come later remove themselves.</summary>
    public bool iAmIndestructible;

    // Set by the scene, read once at creation.
    public IReadOnlyList<SoundClip> sounds = [];
    public IReadOnlyList<SoundClip> musics = [];
    public IReadOnlyList<ObjectTemplate> prefabs = [];
    public IReadOnlyList<Recipe<Picture>> textures2D = [];
    public IReadOnlyList<Recipe<Sprite>> sprites = [];

    /// <summary>Anything else that has a name, materials above all.</summary>
    public IReadOnlyList<Recipe<object>> genericsList = [];

    private readonly Dictionary<string, Lazy<SoundClip>> soundsDict = new(DICT_INIT_SIZE);
    private readonly Dictionary<string, Lazy<SoundClip>> musicDict = new(DICT_INIT_SIZE);
    private readonly Dictionary<string, Lazy<ObjectTemplate>> prefabsDict = new(DICT_INIT_SIZE);
    private readonly Dictionary<string, Lazy<Picture>> textures2DDict = new(DICT_INIT_SIZE);
    private readonly Dictionary<string, Lazy<Sprite>> spritesDict = new(DICT_INIT_SIZE);
    private readonly Dictionary<string, Lazy<object>> genericsDict = new(DICT_INIT_SIZE);

    static AssetMaster() => StaticState.OnReset(list.Clear);

    public static SoundClip? GetSound(string name) => Get(registry => registry.soundsDict, "sound", name);

    /// <summary>Into the first registry that survives scene changes, or into the first that doesn't. Without such a one nothing happens.</summary>
    public static void AddSound(SoundClip asset, bool addToIndestructibleList = false) =>
        Add(registry => registry.soundsDict, "sound", asset.Name, asset, addToIndestructibleList);

    public static bool HasSound(string name) => Has(registry => registry.soundsDict, name);

    public static SoundClip? GetMusic(string name) => Get(registry => registry.musicDict, "ost", name);

    /// <inheritdoc cref="AddSound"/>
    public static void AddMusic(SoundClip asset, bool addToIndestructibleList = false) =>
        Add(registry => registry.musicDict, "ost", asset.Name, asset, addToIndestructibleList);

    public static bool HasMusic(string name) => Has(registry => registry.musicDict, name);

    public static ObjectTemplate? GetPrefab(string name) => Get(registry => registry.prefabsDict, "prefab", name);

    /// <inheritdoc cref="AddSound"/>
    public static void AddPrefab(ObjectTemplate asset, bool addToIndestructibleList = false) =>
        Add(registry => registry.prefabsDict, "prefab", asset.Name, asset, addToIndestructibleList);

    public static bool HasPrefab(string name) => Has(registry => registry.prefabsDict, name);

    public static Picture? GetTexture2D(string name) => Get(registry => registry.textures2DDict, "texture2D", name);

    /// <inheritdoc cref="AddSound"/>
    public static void AddTexture2D(Picture asset, bool addToIndestructibleList = false) =>
        Add(registry => registry.textures2DDict, "texture2D", asset.Name, asset, addToIndestructibleList);

    public static bool HasTexture2D(string name) => Has(registry => registry.textures2DDict, name);

    public static Sprite? GetSprite(string name) => Get(registry => registry.spritesDict, "sprite", name);

    /// <inheritdoc cref="AddSound"/>
    public static void AddSprite(Sprite asset, bool addToIndestructibleList = false) =>
        Add(registry => registry.spritesDict, "sprite", asset.Name, asset, addToIndestructibleList);

    public static bool HasSprite(string name) => Has(registry => registry.spritesDict, name);

    /// <summary>Nothing when the asset of that name is of another type.</summary>
    public static T? GetGeneric<T>(string name) where T : class => Get(registry => registry.genericsDict, "generic asset", name) as T;

    /// <inheritdoc cref="AddSound"/>
    public static void AddGeneric(object asset, bool addToIndestructibleList = false) =>
        Add(registry => registry.genericsDict, "generic asset", NameOf(asset), asset, addToIndestructibleList);

    public static bool HasGeneric(string name) => Has(registry => registry.genericsDict, name);

    protected override void Awake()
    {
        if (iAmIndestructible && !SurviveAsOnlyOne())
            return;
        Enter(soundsDict, "sound", sounds, clip => (clip.Name, new(clip)));
        Enter(musicDict, "ost", musics, clip => (clip.Name, new(clip)));
        Enter(prefabsDict, "prefab", prefabs, template => (template.Name, new(template)));
        Enter(textures2DDict, "texture2D", textures2D, recipe => (recipe.Name, new(recipe.Build)));
        Enter(spritesDict, "sprite", sprites, recipe => (recipe.Name, new(recipe.Build)));
        Enter(genericsDict, "generic asset", genericsList, recipe => (recipe.Name, new(recipe.Build)));
    }

    protected override void OnEnable() => list.Add(this);

    protected override void OnDisable() => list.Remove(this);

    /// <summary>False when an earlier registry of the same name stands: then this one is gone.</summary>
    private bool SurviveAsOnlyOne()
    {
        Transform.SetParent(null);
        GameObject.Name = INDESTRUCTIBLE_PREFIX + GameObject.Name;
        if (list.Exists(other => other.GameObject.Name == GameObject.Name))
        {
            GameObject.Destroy();
            return false;
        }
        GameObject.SurvivesScenes = true;
        return true;
    }

    private static void Enter<TEntry, T>(
        Dictionary<string, Lazy<T>> dict, string word, IReadOnlyList<TEntry> entries, Func<TEntry, (string Name, Lazy<T> Asset)> read)
    {
        foreach (var entry in entries)
        {
            var (name, asset) = read(entry);
            if (!dict.TryAdd(name, asset))
                Log.Error($"ASSET MASTER: {word} '{name}' is listed twice.");
        }
    }

    private static T? Get<T>(Func<AssetMaster, Dictionary<string, Lazy<T>>> dictOf, string word, string name) where T : class
    {
        for (var i = 0; i < list.Count; i++)
            if (dictOf(list[i]).TryGetValue(name, out var asset))
                return asset.Value;
        Log.Error($"ASSET MASTER: {word} '{name}' not found inside the asset master system!");
        return null;
    }

    private static void Add<T>(
        Func<AssetMaster, Dictionary<string, Lazy<T>>> dictOf, string word, string name, T asset, bool addToIndestructibleList)
    {
        var target = list.Find(registry => registry.iAmIndestructible == addToIndestructibleList);
        if (target is not null && !dictOf(target).TryAdd(name, new(asset)))
            Log.Warning($"ASSET MASTER: {word} '{name}' already exists inside the asset master system!");
    }

    private static bool Has<T>(Func<AssetMaster, Dictionary<string, Lazy<T>>> dictOf, string name)
    {
        for (var i = 0; i < list.Count; i++)
            if (dictOf(list[i]).ContainsKey(name))
                return true;
        return false;
    }

    private static string NameOf(object asset) => asset switch
    {
        Material material => material.Name,
        FrameAnimation animation => animation.Name,
        Picture picture => picture.Name,
        Sprite sprite => sprite.Name,
        SoundClip clip => clip.Name,
        Font font => font.Name,
        _ => throw new ArgumentException($"{asset.GetType().Name} has no name to be registered by.", nameof(asset)),
    };
}
