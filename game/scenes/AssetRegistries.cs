namespace Quarnvale;

/// <summary>The two registries of content by name.</summary>
public static class AssetRegistries
{
    /// <summary>Everything there is. Comes first in the loading scene, so that whatever wakes after it finds its content.</summary>
    public static GameObject Shared()
    {
        var registry = new GameObject("AssetMaster");
        registry.Add(new AssetMaster
        {
            iAmIndestructible = true,
            sounds = SoundCatalogue.All,
            musics = MusicCatalogue.All,
            prefabs = TemplateCatalogue.All,
            textures2D = TextureCatalogue.All,
            sprites = SpriteCatalogue.All,
            genericsList = GenericCatalogue.All,
        });
        return registry;
    }

    /// <summary>Empty at first: takes what is registered while the room stands, and ends with it.</summary>
    public static GameObject OfTheRoom()
    {
        var registry = new GameObject("AssetMaster Room");
        registry.Add<AssetMaster>();
        return registry;
    }
}
