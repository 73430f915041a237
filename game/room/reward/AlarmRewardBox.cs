namespace Quarnvale;

/// <summary>Rings and flashes when the reward box has opened.</summary>
public sealed class AlarmRewardBox : Singleton<AlarmRewardBox>
{
    public Animator? myAnimator;
    public Light? light;
    public bool _ringing;

    public static void AlarmRing() { }

    public static bool IsRinging() => instance.Exists() && instance._ringing;

    public void LightFlashOn() { }

    public void LightFlashOff() { }
}
