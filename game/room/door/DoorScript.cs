namespace Quarnvale;

/// <summary>The exit. Needs the last key.</summary>
public sealed class DoorScript : Singleton<DoorScript>
{
    public Vector3 startPos;

    /// <summary>The player took the door key out of the reward box and didn't use it yet.</summary>
    public static bool IsInConditionToUnlock() => false;

    public static bool OpenTry() => IsInConditionToUnlock();

    public static void DoorKnockPlay_Try() { }

    protected override void Awake()
    {
        base.Awake();
        startPos = Transform.Position;
    }
}
