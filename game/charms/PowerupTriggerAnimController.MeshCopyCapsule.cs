namespace Quarnvale;

public sealed partial class PowerupTriggerAnimController
{
    private const string Dissolved = "_DistructionValue01";

    /// <summary>The copy of a charm's model that flies through the picture, with a material for each kind of animation.</summary>
    public sealed class MeshCopyCapsule
    {
        public readonly GameObject model;
        public readonly Renderer renderer;

        /// <summary>The model bends, and its renderer lies deeper in it.</summary>
        public readonly bool isSkinned;

        public readonly Material? materialDefault;
        public readonly Material materialDiscard, materialRecharge, materialPowerDown;

        public MeshCopyCapsule(GameObject model, Material? materialDefault, Material materialDiscardDefault)
        {
            this.model = model;
            this.materialDefault = materialDefault;
            isSkinned = !model.Get<Renderer>().Exists();
            renderer = model.GetInChildren<Renderer>(includeInactive: true)!;
            model.SetLayerOfTree(0);

            materialDiscard = materialDiscardDefault.Copy();
            materialDiscard.Texture = materialDefault?.Texture;
            materialRecharge = materialDefault?.Copy() ?? materialDiscardDefault.Copy();
            materialPowerDown = materialRecharge.Copy();
            materialRecharge.Emission = (RechargeGlow * 0.8f).WithAlpha(0.8f);
            materialPowerDown.Color = COLOR_GRAY_MODEL;
        }
    }
}
