namespace Quarnvale;

/// <summary>The phone on the wall: rings once a deadline. The call itself has a screen of its own.</summary>
public sealed partial class PhoneScript : Singleton<PhoneScript>
{
    public const int PLAYER_INDEX = 0;
    public const int ANIMATION_NOTHING = 0;
    public const int ANIMATION_RINGING = 1;
    public const int ANIMATION_MEMO = 2;
    public const string ANIMATION_INDEX = "AnimationIndex";

    /// <summary>Opacity of the call light at its brightest; its material makes up for it.</summary>
    public const float BRIGHTEST_LIGHT = 0.03f;

    private const float HandsetDistance = 20;
    private const float MemoDistance = 5;

    public Controls.PlayerExt? player;
    public Animator? animator;
    public Outline? myOutline;

    // Set by the scene.
    public GameObject? mesheHolder;
    public GameObject? holderWithCornetta;
    public GameObject? holderWithoutCornetta;
    public Renderer? meshRendererWithCornetta;
    public MeshRenderer? meshRendererWithoutCornetta;
    public Material? material_999;
    public GameObject? effectsHolder999;
    public SpriteRenderer? lightSprite;

    /// <summary>Shines on the wall as the call light breathes.</summary>
    public Light? lightOnWall;

    public State state = State.offNothing;
    public Color lightSpriteColor;
    public Routine? phoneRingRoutine;

    private float brightestOnWall;

    public static void StateSet(State newState)
    {
        if (!instance.Exists())
            return;
        var wasOn = IsOn();
        instance.state = newState;
        if (IsOn() == wasOn)
            return;
        // Whoever hangs up already sees the wall again in this frame.
        instance.ShowHandset();
        if (!wasOn)
        {
            instance.phoneRingRoutine?.Stop();
            Sound.Stop("SoundPhoneRing");
            PhoneUiScript.Open();
        }
        Sound.Play3D(wasOn ? "SoundPhonePutDown" : "SoundPhonePickup", instance.Transform.Position, HandsetDistance);
    }

    public static State StateGet() => instance!.state;

    /// <summary>The handset is lifted.</summary>
    public static bool IsOn() => instance.Exists() && instance.state is State.onIntro or State.onChoosing or State.onFinalization;

    /// <summary>Whoever picks up now gets no call.</summary>
    public static bool HasNoDialogue() => !instance.Exists() || GameplayData.Instance is not { _phone_abilityAlreadyPickedUp: false };

    /// <summary>Somebody has answered and hung up: the hammer stirs, for whoever stands near.</summary>
    public void Sound_PhoneMemo() => StirHammer(MemoDistance);

    /// <summary>
    /// Nobody has answered yet: the hammer stirs, just loud enough for the whole room. Not before the ring itself, which ends the
    /// scene of a paid debt, nor into a talk, nor for whoever is leaving.
    /// </summary>
    public void Sound_PhoneWaits()
    {
        if (GameplayMaster.GetGamePhase() is not (GameplayMaster.GamePhase.cutscene or GameplayMaster.GamePhase.death or GameplayMaster.GamePhase.endingWithoutDeath)
            && !DialogueScript.IsEnabled() && !IsPhoneRinging())
            StirHammer(HandsetDistance);
    }

    protected override void Awake()
    {
        base.Awake();
        animator = GameObject.GetInChildren<Animator>();
        myOutline = GameObject.GetInChildren<Outline>();
    }

    protected override void Start()
    {
        player = Controls.GetPlayerByIndex(PLAYER_INDEX);
        holderWithoutCornetta!.SetActive(false);
        effectsHolder999!.SetActive(false);
        lightSpriteColor = lightSprite!.Color;
        brightestOnWall = lightOnWall!.Intensity;
        lightSprite.GameObject.SetActive(false);
    }

    protected override void Update()
    {
        if (!PlatformMaster.IsInitialized() || GameplayData.Instance is not { } run)
            return;
        mesheHolder!.SetActive(GameplayMaster.GetGamePhase() != GameplayMaster.GamePhase.intro);
        ShowHandset();

        var animation = run._phone_abilityAlreadyPickedUp ? ANIMATION_NOTHING
            : run._phone_pickedUpOnceLastDeadline ? ANIMATION_MEMO
            : ANIMATION_RINGING;
        animator!.SetInteger(ANIMATION_INDEX, animation);
        Breathe(animation != ANIMATION_NOTHING);
        if (GameplayData.NineNineNine_IsTime())
            LookHoly();
    }

    /// <summary>Not while the player speaks into the handset, or grafts.</summary>
    private void StirHammer(float distance)
    {
        if (!SurgeryMachine.IsEnabled() && !IsOn())
            Sound.Play3D("SoundPhoneMemo", Transform.Position, distance);
    }

    private void ShowHandset()
    {
        holderWithCornetta!.SetActive(!IsOn());
        holderWithoutCornetta!.SetActive(IsOn());
    }

    private void Breathe(bool isCallWaiting)
    {
        lightSprite!.GameObject.SetActive(isCallWaiting);
        if (!isCallWaiting)
            return;
        var strength = 0.5f + 0.5f * Util.AngleSin(Tick.HZ_1 * Tick.PassedTime);
        lightSprite.Color = lightSpriteColor.WithAlpha(BRIGHTEST_LIGHT * strength);
        lightOnWall!.Intensity = brightestOnWall * strength;
    }

    private void LookHoly()
    {
        meshRendererWithCornetta!.Material = meshRendererWithoutCornetta!.Material = material_999;
        effectsHolder999!.SetActive(!myOutline!.Enabled);
    }
}
