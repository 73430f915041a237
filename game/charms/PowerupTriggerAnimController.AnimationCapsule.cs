namespace Quarnvale;

public sealed partial class PowerupTriggerAnimController
{
    /// <summary>One animation that plays or waits.</summary>
    public sealed class AnimationCapsule
    {
        public PowerupScript? powerup;
        public RunModifierScript.Identifier runModifierCard = RunModifierScript.Identifier.undefined;
        public AnimationKind animationKind;

        /// <summary>How often the charm did this: the player sees it once, charms that count others count it so often.</summary>
        public int times;
        public MeshCopyCapsule? meshCopyCapsule;

        public override string ToString() =>
            $"{animationKind} of {(powerup.Exists() ? powerup.identifier.ToString() : runModifierCard.ToString())}";

        public enum AnimationKind
        {
            normalTrigger = 0,
            unlock = 1,
            discard = 2,
            recharge_RedButton = 3,
            powerDown = 4,
            card = 5,
        }
    }
}
