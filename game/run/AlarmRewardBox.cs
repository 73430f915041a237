/*
 * Keeps the reward box's alarm reachable through a static instance, set in Awake and cleared on
 * destruction or reset. IsRinging answers false while there is no alarm.
 */
namespace Quarnvale;

/// <summary>Rings and flashes when the reward box has opened.</summary>
public sealed class AlarmRewardBox : Component
{
    public static AlarmRewardBox? instance;

    public Animator? myAnimator;
    public Light? light;
    public bool _ringing;

    static AlarmRewardBox() => StaticState.OnReset(() => instance = null);

    public static void AlarmRing() { }

    public static bool IsRinging() => instance.Exists() && instance._ringing;

    public void LightFlashOn() { }

    public void LightFlashOff() { }

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        // A newer alarm may have registered already; its entry must survive.
        if (instance == this)
            instance = null;
    }
}
