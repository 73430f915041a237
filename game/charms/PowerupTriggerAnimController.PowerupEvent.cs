/*
 * Hands listeners the animation that starts or ends; its capsule is used again afterwards, so they
 * shouldn't keep it.
 */
namespace Quarnvale;

public sealed partial class PowerupTriggerAnimController
{
    public delegate void PowerupEvent(AnimationCapsule capsule);
}
