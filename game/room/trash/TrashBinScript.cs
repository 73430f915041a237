/*
 * Gives the bin its reaction to a thrown charm: a small bounce and, if asked, a sound placed 2
 * above it. Without a bin the call does nothing.
 */
namespace Quarnvale;

/// <summary>Swallows charms that are thrown away.</summary>
public sealed class TrashBinScript : Singleton<TrashBinScript>
{
    private const float BounceForce = 0.01f;

    public BounceScript? bounceScript;

    public static void TrashAnimation(bool playSound)
    {
        if (!instance.Exists())
            return;
        instance.bounceScript!.SetBounceScale(BounceForce);
        if (playSound)
            Sound.Play3D("SoundTrashHorror", instance.Transform.Position + new Vector3(0, 2, 0), Sound.DIST_MEDIUM);
    }

    protected override void Awake()
    {
        base.Awake();
        // Must find one, as TrashAnimation uses it without a check.
        bounceScript = GameObject.GetInChildren<BounceScript>();
    }
}
