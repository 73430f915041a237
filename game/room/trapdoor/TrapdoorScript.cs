/*
 * Lets other code shake or open the trapdoor through the static SetAnimation, which passes the
 * wish to the single instance. Awake finds the Animator and Start the player, and both must have
 * run before an animation is asked for. Each animation sets a trigger, plays a sound and vibrates
 * the player's controller.
 */
namespace Quarnvale;

/// <summary>Where runs end.</summary>
public sealed class TrapdoorScript : Singleton<TrapdoorScript>
{
    public const int PLAYER_INDEX = 0;
    public const string ANIM_SHAKE = "shake";
    public const string ANIM_OPEN = "open";

    public Controls.PlayerExt? player;
    public Animator? animator;

    /// <summary>The heart races only at the first shake of a run.</summary>
    public bool heartbeatScarePlayed;

    public enum AnimationKind
    {
        Shake = 0,
        Open = 1,
    }

    /// <summary>
    /// Does nothing while no trapdoor exists. Whatever isn't Open counts as Shake.
    /// </summary>
    public static void SetAnimation(AnimationKind kind)
    {
        if (!instance.Exists())
            return;
        if (kind == AnimationKind.Open)
            instance.Open();
        else
            instance.Shake();
    }

    protected override void Awake()
    {
        base.Awake();
        animator = GameObject.GetInChildren<Animator>();
    }

    protected override void Start() => player = Controls.GetPlayerByIndex(PLAYER_INDEX);

    private void Open()
    {
        animator!.SetTrigger(ANIM_OPEN);
        Sound.Play("SoundTrapdoorOpen");
        Controls.VibrationSet_PreferMax(player, 1);
    }

    private void Shake()
    {
        animator!.SetTrigger(ANIM_SHAKE);
        Sound.Play("SoundTrapdoorShake", 1, Chance.Range(0.9f, 1.1f));
        Controls.VibrationSet_PreferMax(player, 0.75f);
        // Only the heartbeat is skipped from here on; trigger, sound and vibration have already
        // happened.
        if (heartbeatScarePlayed)
            return;
        heartbeatScarePlayed = true;
        CameraController.HeartbeatPlay_Default();
    }
}
