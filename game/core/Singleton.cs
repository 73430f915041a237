namespace Quarnvale;

/// <summary>
/// A component of which the game has one at a time. An override of <see cref="Awake"/> or <see cref="OnDestroy"/> calls its base.
/// </summary>
public abstract class Singleton<T> : Component where T : Singleton<T>
{
    /// <summary>The one that woke last; nothing once that one is destroyed.</summary>
    public static T? instance;

    static Singleton() => StaticState.OnReset(() => instance = null);

    protected override void Awake() => instance = (T)this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
