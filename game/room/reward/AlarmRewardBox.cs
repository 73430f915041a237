namespace Quarnvale;

/// <summary>Rings and flashes when the reward box names its price.</summary>
public sealed class AlarmRewardBox : Singleton<AlarmRewardBox>
{
    public const string ANIM_ALARM = "alarm";
    public const string ANIM_IDLE = "idle";
    public const float RING_SECONDS = 1;

    public Animator? myAnimator;

    /// <summary>All that shines with it hangs on the same object.</summary>
    public Light? light;

    public bool _ringing;

    /// <summary>The clip puts the light out again.</summary>
    public static void AlarmRing()
    {
        if (!instance.Exists())
            return;
        instance.LightFlashOn();
        instance.StartRoutine(instance.Ring());
    }

    public static bool IsRinging() => instance.Exists() && instance._ringing;

    public void LightFlashOn() => light!.GameObject.SetActive(true);

    public void LightFlashOff() => light!.GameObject.SetActive(false);

    protected override void Start() => LightFlashOff();

    private IEnumerator<Wait> Ring()
    {
        _ringing = true;
        myAnimator!.SetTrigger(ANIM_ALARM);
        Sound.Play3D("SoundRewardBoxAlarm", Transform.Position, Sound.DIST_MEDIUM);
        yield return Wait.Seconds(RING_SECONDS);
        _ringing = false;
        myAnimator.SetTrigger(ANIM_IDLE);
    }
}
