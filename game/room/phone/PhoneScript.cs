namespace Quarnvale;

/// <summary>The phone on the wall: rings once a deadline. The call itself has a screen of its own.</summary>
public sealed partial class PhoneScript : Singleton<PhoneScript>
{
    public const int PLAYER_INDEX = 0;
    public const int ANIMATION_NOTHING = 0;
    public const int ANIMATION_RINGING = 1;
    public const int ANIMATION_MEMO = 2;

    public Controls.PlayerExt? player;
    public Animator? animator;
    public GameObject? mesheHolder;
    public GameObject? holderWithCornetta;
    public GameObject? holderWithoutCornetta;
    public Renderer? meshRendererWithCornetta;
    public MeshRenderer? meshRendererWithoutCornetta;
    public Material? material_999;
    public GameObject? effectsHolder999;
    public SpriteRenderer? lightSprite;
    public Outline? myOutline;
    public State state = State.offNothing;
    public Color lightSpriteColor;
    public Routine? phoneRingRoutine;

    public static void StateSet(State newState) { }

    public static State StateGet() => instance!.state;

    /// <summary>The handset is lifted.</summary>
    public static bool IsOn() => instance.Exists() && instance.state is State.onIntro or State.onChoosing or State.onFinalization;

    /// <summary>Whoever picks up now gets no call.</summary>
    public static bool HasNoDialogue() => true;

    public static void ResetForDeadline() { }

    public static void PhoneRing() { }

    public static bool IsPhoneRinging() => instance.Exists() && instance.phoneRingRoutine is { IsRunning: true };

    public void Sound_PhoneMemo() { }
}
