namespace Quarnvale;

/// <summary>The exit. Needs the last key.</summary>
public sealed class DoorScript : Component
{
    public static DoorScript? instance;

    public Vector3 startPos;

    static DoorScript() => StaticState.OnReset(() => instance = null);

    /// <summary>The player took the door key out of the reward box and didn't use it yet.</summary>
    public static bool IsInConditionToUnlock() => false;

    public static bool OpenTry() => IsInConditionToUnlock();

    public static void DoorKnockPlay_Try() { }

    protected override void Awake()
    {
        instance = this;
        startPos = Transform.Position;
    }

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
