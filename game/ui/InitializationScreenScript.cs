/*
 * Lets one start-up screen hold the static reference: the first to wake keeps it, and a later one
 * destroys itself.
 */
namespace Quarnvale;

/// <summary>A wheel that turns until start-up is through.</summary>
public sealed class InitializationScreenScript : Component
{
    public Image? spinningWheel;

    public static InitializationScreenScript? instance;

    static InitializationScreenScript() => StaticState.OnReset(() => instance = null);

    protected override void Awake()
    {
        if (instance.Exists())
        {
            GameObject.Destroy();
            return;
        }
        instance = this;
    }

    protected override void OnDestroy()
    {
        // A rejected duplicate ends here too and must leave the first one's reference alone.
        if (instance == this)
            instance = null;
    }
}
