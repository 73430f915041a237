/*
 * Holds the trapdoor's animator, its player and the two animations it knows. The component
 * registers itself in Awake, and only the registered one clears the field when destroyed.
 */
namespace Quarnvale;

/// <summary>Where runs end.</summary>
public sealed class TrapdoorScript : Component
{
    public const int PLAYER_INDEX = 0;
    /// <summary>
    /// The names are lower case, unlike the members of AnimationKind, so an enum value's own text
    /// does not match them.
    /// </summary>
    public const string ANIM_SHAKE = "shake";
    public const string ANIM_OPEN = "open";

    public static TrapdoorScript? instance;

    public Controls.PlayerExt? player;
    public Animator? animator;
    public bool heartbeatScarePlayed;

    static TrapdoorScript() => StaticState.OnReset(() => instance = null);

    public enum AnimationKind
    {
        Shake = 0,
        Open = 1,
    }

    public static void SetAnimation(AnimationKind kind) { }

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
