namespace Quarnvale;

/// <summary>Content by its name. Several registries may stand at a time; the one that was switched on first answers first.</summary>
public sealed class AssetMaster : Component
{
    public static readonly List<AssetMaster> list = [];

    /// <summary>Survives scene changes; copies that come later remove themselves.</summary>
    public bool iAmIndestructible;

    public List<SoundClip> sounds = [];
    public List<SoundClip> musics = [];
    public List<ObjectTemplate> prefabs = [];
    public List<Picture> textures2D = [];
    public List<Sprite> sprites = [];

    /// <summary>Anything else that has a name, materials above all.</summary>
    public List<object> genericsList = [];

    static AssetMaster() => StaticState.OnReset(list.Clear);

    public static SoundClip? GetSound(string name) => null;

    public static void AddSound(SoundClip asset, bool addToIndestructibleList = false)
    {
    }

    public static bool HasSound(string name) => false;

    public static SoundClip? GetMusic(string name) => null;

    public static void AddMusic(SoundClip asset, bool addToIndestructibleList = false)
    {
    }

    public static bool HasMusic(string name) => false;

    public static ObjectTemplate? GetPrefab(string name) => null;

    public static void AddPrefab(ObjectTemplate asset, bool addToIndestructibleList = false)
    {
    }

    public static bool HasPrefab(string name) => false;

    public static Picture? GetTexture2D(string name) => null;

    public static void AddTexture2D(Picture asset, bool addToIndestructibleList = false)
    {
    }

    public static bool HasTexture2D(string name) => false;

    public static Sprite? GetSprite(string name) => null;

    public static void AddSprite(Sprite asset, bool addToIndestructibleList = false)
    {
    }

    public static bool HasSprite(string name) => false;

    /// <summary>Nothing when the asset of that name is of another type.</summary>
    public static T? GetGeneric<T>(string name) where T : class => null;

    public static void AddGeneric(object asset, bool addToIndestructibleList = false)
    {
    }

    public static bool HasGeneric(string name) => false;
}
