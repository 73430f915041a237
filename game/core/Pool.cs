using System.Diagnostics.CodeAnalysis;

namespace Quarnvale;

/// <summary>
/// Keeps objects that were given back, by the name of their template, and hands them out again. It ends with its scene, as
/// they do.
/// </summary>
public sealed partial class Pool : Singleton<Pool>
{
    private const int PREPARE_ARRAY_SIZE = 500;

    private readonly Dictionary<string, PoolCapsule> poolDict = [];
    private readonly List<string> prepareList = new(PREPARE_ARRAY_SIZE);

    /// <summary>An active object of that template; its place and parent are those it had.</summary>
    public static GameObject? Get(string prefabName) => GetEx(prefabName, automaticallyEnable: true);

    /// <summary>Without <paramref name="automaticallyEnable"/> one that was given back stays off, so that it can be set up first.</summary>
    public static GameObject? GetEx(string prefabName, bool automaticallyEnable)
    {
        if (!Stands(out var pool))
            return null;
        var thing = pool.Capsule(prefabName).Take() ?? Copy(prefabName);
        if (automaticallyEnable && thing.Exists())
            thing.SetActive(true);
        return thing;
    }

    /// <summary>Gives an object back: it goes off and waits under the template's name, or else its own.</summary>
    public static void Destroy(GameObject? thing, string? prefabName = null)
    {
        if (!thing.Exists())
        {
            Log.Error("You are trying to Pool.destroy(..) a null game object. The prefab name is: " +
                (string.IsNullOrEmpty(prefabName) ? "NO NAME" : prefabName));
            return;
        }
        if (!thing.ActiveSelf)
        {
            Log.Warning($"POOL: Dude, the game object is already disabled! Name: {thing.Name}");
            return;
        }
        if (Stands(out var pool))
            pool.Capsule(prefabName ?? thing.Name).Add(thing);
        thing.SetActive(false);
    }

    /// <summary>Makes so many objects ahead of time, one a frame.</summary>
    public static void Prepare(string prefabName, int numberOfDesiredInstances)
    {
        if (!Stands(out var pool))
            return;
        for (; numberOfDesiredInstances > 0; numberOfDesiredInstances--)
            pool.prepareList.Add(prefabName);
    }

    protected override void Update()
    {
        if (prepareList.Count == 0)
            return;
        var name = prepareList[0];
        prepareList[0] = prepareList[^1];
        prepareList.RemoveAt(prepareList.Count - 1);
        var capsule = Capsule(name);
        if (Copy(name) is not { } thing)
            return;
        thing.SetActive(false);
        capsule.Add(thing);
    }

    private static bool Stands([NotNullWhen(true)] out Pool? pool)
    {
        pool = instance;
        if (pool.Exists())
            return true;
        Log.Error("Pool: this scene has no pool.");
        return false;
    }

    private PoolCapsule Capsule(string prefabName)
    {
        if (!poolDict.TryGetValue(prefabName, out var capsule))
            poolDict[prefabName] = capsule = new();
        return capsule;
    }

    /// <summary>Bears the template's name, by which it finds its way back.</summary>
    private static GameObject? Copy(string prefabName)
    {
        if (AssetMaster.GetPrefab(prefabName) is not { } template)
            return null;
        var thing = template.Build();
        thing.Name = prefabName;
        return World.Add(thing);
    }
}
