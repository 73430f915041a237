namespace Quarnvale;

/// <summary>The exit. Needs the last key.</summary>
public sealed class DoorScript : Singleton<DoorScript>
{
    private const float ChanceOfAnotherKnock = 0.3f;
    private const float KnockShake = 2;
    private const int Knocks = 3;
    private const float KnockSeconds = 0.25f;
    private const float KnockHeight = 6;
    private const float KnockDistance = 20;

    /// <summary>Into the room, round the hinge on the viewer's right.</summary>
    private const float OpenDegrees = -112;

    public Vector3 startPos;

    /// <summary>What shows through the open door.</summary>
    public GameObject? outside;

    /// <summary>The player took the door key out of the reward box and didn't use it yet.</summary>
    public static bool IsInConditionToUnlock() =>
        RewardBoxScript.GetRewardKind() == RewardBoxScript.RewardKind.DoorKey && RewardBoxScript.IsOpened()
        && !RewardBoxScript.HasPrize() && !GameplayData.PrizeWasUsedGet();

    public static bool OpenTry() => IsInConditionToUnlock();

    /// <summary>The first bone on the doll is noticed outside: always the very first time, later now and then.</summary>
    public static void DoorKnockPlay_Try()
    {
        var progress = Data.GameData.inst!;
        if (progress.jumperinoScarinoDoorino_DoneOnce && Chance.Value > ChanceOfAnotherKnock)
            return;
        progress.jumperinoScarinoDoorino_DoneOnce = true;
        if (instance.Exists())
            instance.StartRoutine(instance.Knock());
    }

    /// <summary>Until the next run.</summary>
    public static void StandOpen()
    {
        if (!instance.Exists())
            return;
        instance.Transform.LocalEulerAngles = new(0, OpenDegrees, 0);
        instance.outside!.SetActive(true);
    }

    protected override void Awake()
    {
        base.Awake();
        startPos = Transform.Position;
    }

    protected override void Start() => outside!.SetActive(false);

    /// <summary>Waits for a quiet moment.</summary>
    private IEnumerator<Wait> Knock()
    {
        for (var left = Chance.Range(1.75f, 3); left > 0; left -= IsQuiet() ? Tick.Time : 0)
            yield return Wait.NextFrame;
        Sound.Play3D("SoundDoorKnock", Transform.Position + new Vector3(0, KnockHeight, 0), KnockDistance);
        for (var knock = 0; knock < Knocks; knock++)
        {
            CameraGame.Shake(KnockShake);
            for (var left = KnockSeconds; left > 0; left -= Tick.Time)
            {
                var reach = left * 0.5f;
                Transform.Position = startPos + new Vector3(Chance.Range(-reach, reach), Chance.Range(-reach, reach), Chance.Range(-reach, reach));
                yield return Wait.NextFrame;
            }
        }
        Transform.Position = startPos;
    }

    private static bool IsQuiet() =>
        !DialogueScript.IsEnabled() && !PowerupTriggerAnimController.HasAnimations()
        && GameplayMaster.GetGamePhase() == GameplayMaster.GamePhase.preparation;
}
