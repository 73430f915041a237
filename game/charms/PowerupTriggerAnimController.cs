namespace Quarnvale;

/// <summary>
/// Shows, one after another, what charms and cards do: a copy flies into the middle of the screen. The game waits for it.
/// Its object carries the camera and the animator of this show.
/// </summary>
public sealed partial class PowerupTriggerAnimController : Singleton<PowerupTriggerAnimController>
{
    public const int PLAYER_INDEX = 0;

    private const float ANIM_LERP_SPEED = 30;
    private const float ANIM_SPEED_UNLOCK = 0.8f;
    private const float ANIM_SPEED_DISCARD = 0.6f;
    private const float ANIM_SPEED_DEFAULT = 1.25f;
    private const float ANIM_SPEED_INCREMENT = 0.05f;
    private const float ANIM_SPEED_MAX = 2;
    private const float ANIM_SPEED_SKIP = 3;
    private const float ANIM_SPEED_HIDDEN = 10;
    private const float MAX_BACK_ALPHA = 0.9f;

    /// <summary>
    /// A charm can fire a hundred times at one press. Who has seen it do the same so often has seen enough; the last time tells
    /// how many more there were.
    /// </summary>
    private const int MOST_EQUAL_WAITING = 10;

    /// <summary>Grows with every animation, over all runs: who has seen many wants to see them faster.</summary>
    private static float animSpeedMultMax = ANIM_SPEED_DEFAULT;

    // Set by the scene.
    public Transform? meshPoolHolder;
    public Transform? myPowerupMeshHolder;
    public RawImage? myBackImage;
    public Label? triggerText;
    public Transform? unlockRotator;
    public Label? unlockText;
    public SpriteRenderer? unlockBackSprite;
    public Material? tmpMat_Orange, tmpMat_Yellow;
    public Material? materialDiscardDefault;
    public ParticleEffect? animationParticles_RechargeRedButton, animationParticles_DiscardBlood;
    public Transform? cardHolder;

    /// <summary>For one trigger each: both are emptied whenever nothing plays or waits.</summary>
    public PowerupEvent? OnAnimationStart, OnAnimationEnd;

    /// <summary>Never emptied. Both are raised for every <see cref="AnimationCapsule.times">time</see> that an animation stands for.</summary>
    public PowerupEvent? OnAnimationStart_Unresettable, OnAnimationEnd_Unresettable;

    private readonly List<AnimationCapsule> inLineAnimations = [];
    private readonly List<AnimationCapsule> animationsPool = [];
    private AnimationCapsule? currentlyAnimatedCapsule;
    private bool animationPlaying;
    private float animSpeedMult = ANIM_SPEED_DEFAULT;
    private float animSpeedMultOverride = -1;
    private Camera? myCamera;
    private Animator? myAnimator;

    static PowerupTriggerAnimController() => StaticState.OnReset(() => animSpeedMultMax = ANIM_SPEED_DEFAULT);

    /// <summary>Where too many of the same wait already, the last of them stands for this one, too.</summary>
    /// <param name="powerup">Nothing for a card.</param>
    /// <param name="runModifierCard"><c>undefined</c> for a charm.</param>
    public static void AddAnimation(
        PowerupScript? powerup, RunModifierScript.Identifier runModifierCard, AnimationCapsule.AnimationKind animKind)
    {
        if (!instance.Exists())
            return;
        if (instance.LastOfTooMany(powerup, runModifierCard, animKind) is { } last)
        {
            last.times++;
            return;
        }
        var spare = instance.animationsPool;
        var capsule = spare.Count > 0 ? spare[^1] : new();
        if (spare.Count > 0)
            spare.RemoveAt(spare.Count - 1);
        (capsule.powerup, capsule.runModifierCard, capsule.animationKind) = (powerup, runModifierCard, animKind);
        (capsule.times, capsule.meshCopyCapsule) = (1, null);
        instance.inLineAnimations.Add(capsule);
        // No flash of light between two charms that fire one right after the other.
        if (!IsHeld())
            instance.myCamera!.Enabled = true;
    }

    /// <summary>One plays or waits.</summary>
    public static bool HasAnimations() => instance.Exists() && (instance.animationPlaying || instance.inLineAnimations.Count > 0);

    public static PowerupScript? GetAnimatedPowerup() => instance.Exists() ? instance.currentlyAnimatedCapsule?.powerup : null;

    public static bool IsShowingUnlockAnimation() => IsShowing(AnimationCapsule.AnimationKind.unlock);

    public static bool IsShowingDiscardAnimation() => IsShowing(AnimationCapsule.AnimationKind.discard);

    /// <summary>Until the end of the animation; without one, of the next.</summary>
    public static void AnimationSetSpeed(float speed)
    {
        if (instance.Exists())
            instance.animSpeedMultOverride = speed;
    }

    /// <summary>Animations then rush by, without a sound.</summary>
    public static bool ShouldHide() =>
        !instance.Exists() || !GameplayMaster.instance.Exists() || GameplayMaster.GetGamePhase() == GameplayMaster.GamePhase.intro;

    /// <summary>Some models look too large or too small in their box.</summary>
    public static float ExtraScaleMultGet(PowerupScript.Identifier identifier) => identifier switch
    {
        PowerupScript.Identifier.Dice_4 or PowerupScript.Identifier.Dice_20 => 0.9f,
        PowerupScript.Identifier.Dice_6 => 0.7f,
        PowerupScript.Identifier._Graft_Apocalypse => 2,
        _ => 1,
    };

    protected override void Awake()
    {
        base.Awake();
        myCamera = GameObject.Get<Camera>();
        myAnimator = GameObject.Get<Animator>();
    }

    protected override void Start()
    {
        animationParticles_RechargeRedButton!.GameObject.SetActive(false);
        animationParticles_DiscardBlood!.GameObject.SetActive(false);
    }

    private AnimationCapsule? LastOfTooMany(PowerupScript? powerup, RunModifierScript.Identifier card, AnimationCapsule.AnimationKind kind)
    {
        AnimationCapsule? last = null;
        var count = 0;
        foreach (var capsule in inLineAnimations)
            if (capsule.powerup == powerup && capsule.runModifierCard == card && capsule.animationKind == kind)
                (last, count) = (capsule, count + 1);
        return count < MOST_EQUAL_WAITING ? null : last;
    }

    private static bool IsShowing(AnimationCapsule.AnimationKind kind) =>
        instance.Exists() && instance.currentlyAnimatedCapsule?.animationKind == kind;
}
