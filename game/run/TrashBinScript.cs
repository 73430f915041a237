/*
 * Gives the bin a bounce and, if asked, a sound when TrashAnimation is called. The static call
 * works on the instance that Awake registered.
 */
namespace Quarnvale;

/// <summary>Swallows charms that are thrown away.</summary>
public sealed class TrashBinScript : Component
{
    private const float BounceForce = 0.01f;

    public static TrashBinScript? instance;

    public BounceScript? bounceScript;

    static TrashBinScript() => StaticState.OnReset(() => instance = null);

    public static void TrashAnimation(bool playSound)
    {
        // Without a bin there is neither bounce nor sound.
        if (!instance.Exists())
            return;
        instance.bounceScript!.SetBounceScale(BounceForce);
        // Played 2 units above the bin's own position.
        if (playSound)
            Sound.Play3D("SoundTrashHorror", instance.Transform.Position + new Vector3(0, 2, 0), Sound.DIST_SMALL);
    }

    protected override void Awake()
    {
        instance = this;
        // Looked up among the children, so the prefab must carry a BounceScript there;
        // TrashAnimation relies on it.
        bounceScript = GameObject.GetInChildren<BounceScript>();
    }
}
