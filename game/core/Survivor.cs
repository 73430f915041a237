namespace Quarnvale;

/// <summary>
/// The first one stays: a copy that comes later, mostly with another scene, removes its own object. An override of
/// <see cref="Awake"/> asks <see cref="Component.IsDestroyed"/> after calling its base.
/// </summary>
public abstract class Survivor<T> : Singleton<T> where T : Survivor<T>
{
    protected override void Awake()
    {
        if (instance.Exists())
            GameObject.Destroy();
        else
            base.Awake();
    }
}
