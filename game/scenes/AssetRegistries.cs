namespace Quarnvale;

/// <summary>The two registries of content by name.</summary>
public static class AssetRegistries
{
    /// <summary>Everything there is. Comes first in the loading scene, so that whatever wakes after it finds its content.</summary>
    public static GameObject Shared() => new("AssetMaster", new AssetMaster
    {
        iAmIndestructible = true,
        sounds = SoundCatalogue.All,
        musics = MusicCatalogue.All,
        prefabs = TemplateCatalogue.All,
        textures2D = TextureCatalogue.All,
        sprites = SpriteCatalogue.All,
        genericsList = GenericCatalogue.All,
    });

    /// <summary>Empty at first: takes what is registered while the room stands, and ends with it.</summary>
    public static GameObject OfTheRoom() => new("AssetMaster Room", new AssetMaster());
}
