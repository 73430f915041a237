namespace Quarnvale;

/// <summary>Shows, one after another, what charms and cards do: a copy flies into the middle of the screen.</summary>
public sealed partial class PowerupTriggerAnimController : Component
{
    public static PowerupTriggerAnimController? instance;

    static PowerupTriggerAnimController() => StaticState.OnReset(() => instance = null);

    /// <summary>For one trigger each: both are emptied whenever nothing plays or waits.</summary>
    public PowerupEvent? OnAnimationStart, OnAnimationEnd;

    /// <summary>Never emptied.</summary>
    public PowerupEvent? OnAnimationStart_Unresettable, OnAnimationEnd_Unresettable;

    /// <param name="powerup">Nothing for a card.</param>
    /// <param name="runModifierCard"><c>undefined</c> for a charm.</param>
    public static void AddAnimation(
        PowerupScript? powerup, RunModifierScript.Identifier runModifierCard, AnimationCapsule.AnimationKind animKind) { }

    /// <summary>One plays or waits.</summary>
    public static bool HasAnimations() => false;
    public static PowerupScript? GetAnimatedPowerup() => null;
    public static bool IsShowingUnlockAnimation() => false;
    public static bool IsShowingDiscardAnimation() => false;

    /// <summary>Until the end of the animation.</summary>
    public static void AnimationSetSpeed(float speed) { }

    /// <summary>Animations then rush by, without a sound.</summary>
    public static bool ShouldHide() => true;

    /// <summary>Called by the animation at its points in time.</summary>
    public void _AnimationMidwaySound() { }
    public void _AnimationExitSound() { }
    public void _AnimationEnd() { }

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
