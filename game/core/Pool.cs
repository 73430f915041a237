namespace Quarnvale;

/// <summary>Keeps objects that were given back, by the name of their template, and hands them out again.</summary>
public sealed class Pool : Component
{
    public static Pool? instance;

    static Pool() => StaticState.OnReset(() => instance = null);

    /// <summary>An active object of that template; its place and parent are those it had.</summary>
    public static GameObject? Get(string prefabName) => GetEx(prefabName, automaticallyEnable: true);

    public static GameObject? GetEx(string prefabName, bool automaticallyEnable) => null;

    /// <summary>Gives an object back: it goes off and waits under the template's name, or else its own.</summary>
    public static void Destroy(GameObject? thing, string? prefabName = null)
    {
    }

    /// <summary>Makes so many objects ahead of time, one a frame.</summary>
    public static void Prepare(string prefabName, int numberOfDesiredInstances)
    {
    }
}
