namespace Quarnvale;

public sealed partial class PowerupTriggerAnimController
{
    /// <summary>The copy of a charm's model that flies through the picture, with a material for each kind of animation.</summary>
    public sealed class MeshCopyCapsule
    {
        public MeshRenderer? meshRenderer;
        public Material? materialDefault, materialDiscard, materialRecharge, materialPowerDown;
    }
}
