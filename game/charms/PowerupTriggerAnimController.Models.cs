/*
 * Puts the model or card of one animation on its holder, changes its look while the clip runs, and
 * takes it away again. MeshSet stores the copy it used in the capsule, and ModelEffects and
 * MeshRemove reach the model only through that, so a capsule without one gets no effects. Copies
 * are kept by charm identifier and hang under meshPoolHolder between shows; cards are remembered
 * in _cards until CardRemove gives them back.
 */
using AnimationKind = Quarnvale.PowerupTriggerAnimController.AnimationCapsule.AnimationKind;

namespace Quarnvale;

/// <remarks>What is shown: a copy of the charm's model, made once a scene, or a card from the pool.</remarks>
public sealed partial class PowerupTriggerAnimController
{
    private const float PartOfUnitCube = 0.5f;
    private const float CardScale = 1.25f;

    private static readonly Color COLOR_GRAY_MODEL = new(0.75f, 0.75f, 0.75f);
    private static readonly Color RechargeGlow = Palette.Yellow;

    /// <summary>
    /// Charms with the same identifier share one copy, which works because only one animation plays
    /// at a time.
    /// </summary>
    private readonly Dictionary<PowerupScript.Identifier, MeshCopyCapsule> powerupCopies = [];
    private readonly List<CardScript> _cards = [];

    private void MeshSet(AnimationCapsule capsule)
    {
        var powerup = capsule.powerup!;
        if (ParticlesOf(capsule.animationKind) is { } particles)
        {
            // Starts at nothing; ModelEffects lets the particles grow from here as the clip runs.
            particles.Transform.LocalScale = Vector3.Zero;
            particles.GameObject.SetActive(true);
        }

        var original = ModelOf(powerup);
        if (!original.Exists())
        {
            Log.Error($"PowerupTriggerAnimationController.MeshSet(): cannot retrieve a mesh for powerup: {capsule}");
            return;
        }
        // The constructor makes separate materials for discard, recharge and power-down, so those
        // effects don't colour the charm in the room.
        if (!powerupCopies.TryGetValue(powerup.identifier, out var copy))
            powerupCopies[powerup.identifier] = copy = new(original.CopyLook(), powerup.materialDefault, materialDiscardDefault!);
        capsule.meshCopyCapsule = copy;
        copy.renderer.Enabled = true;
        var model = copy.model.Transform;
        myPowerupMeshHolder!.Hang(copy.model);
        model.LocalEulerAngles = original.Transform.LocalEulerAngles;
        // The normalized box, times half a unit, times the extra factor: a Dice_6 gets 0.7 * 0.5 =
        // 0.35 of its box.
        model.LocalScale = powerup.GetBoundingBoxSizeNormalized() * (ExtraScaleMultGet(powerup.identifier) * PartOfUnitCube);
        copy.model.SetActive(true);
        TakePose(original.GetInChildren<Animator>(includeInactive: true), copy.model.GetInChildren<Animator>(includeInactive: true));
        // Charms stand on their feet; here they turn round their middle.
        var (min, max) = copy.renderer.WorldBounds;
        // Has to come after turning, scaling and posing, since each of them can move the bounds.
        // If the middle lies 0.3 above the holder, the model goes down by 0.3.
        model.Position += myPowerupMeshHolder.Position - (min + max) / 2;

        if (copy.materialDefault is null)
        {
            Log.Error($"PowerupTriggerAnimationController.MeshSet(): defaultMaterialReference is null for animation: {capsule}");
            return;
        }
        // The copy is used again, and an earlier discard may have left it dissolved.
        copy.materialDiscard.SetFloat(Dissolved, 0);
        copy.renderer.Material = capsule.animationKind switch
        {
            AnimationKind.powerDown => copy.materialPowerDown,
            AnimationKind.recharge_RedButton => copy.materialRecharge,
            AnimationKind.discard => copy.materialDiscard,
            _ => copy.materialDefault,
        };
    }

    private void MeshRemove(AnimationCapsule capsule)
    {
        // Both go off before the check below, so they stop even when MeshSet found no model.
        animationParticles_RechargeRedButton!.GameObject.SetActive(false);
        animationParticles_DiscardBlood!.GameObject.SetActive(false);
        if (capsule.meshCopyCapsule is not { } copy)
        {
            Log.Error($"PowerupTriggerAnimationController.MeshRemove(): cannot remove a mesh for powerup: {capsule}");
            return;
        }
        copy.model.SetActive(false);
        meshPoolHolder!.Hang(copy.model);
    }

    /// <param name="time">0 to 1 within the clip.</param>
    private void ModelEffects(AnimationCapsule capsule, float time)
    {
        if (capsule.meshCopyCapsule is not { } copy)
            return;
        var wave = Util.AngleSin(time * 1440);
        // Full at 0.4 of the clip: a time of 0.2 gives 0.5, and from 0.4 on it stays at 1.
        var grown = Math.Clamp(time * 2.5f, 0, 1);
        switch (capsule.animationKind)
        {
            case AnimationKind.powerDown:
                copy.materialPowerDown.Color = wave <= -0.5f ? Color.Red : COLOR_GRAY_MODEL;
                break;
            case AnimationKind.recharge_RedButton:
                // As the wave goes from -1 to 1, a bending model glows between 0.6 and 0.9, a
                // stiff one between 0.2 and 0.8.
                var light = copy.isSkinned ? wave * 0.15f + 0.75f : wave * 0.3f + 0.5f;
                copy.materialRecharge.Emission = (RechargeGlow * light).WithAlpha(light);
                animationParticles_RechargeRedButton!.Transform.LocalScale = new(grown);
                break;
            case AnimationKind.discard:
                copy.materialDiscard.SetFloat(Dissolved, grown);
                animationParticles_DiscardBlood!.Transform.LocalScale = new(grown);
                break;
        }
    }

    private void CardSet(AnimationCapsule capsule)
    {
        if (CardScript.PoolSpawn(capsule.runModifierCard, CardScale, cardHolder) is not { } card)
            return;
        // Remembered so that CardRemove can find it; a failed spawn has returned before this. The
        // turn by -90 below undoes the 90 that the builder gives cardHolder.
        _cards.Add(card);
        (card.Transform.LocalPosition, card.Transform.LocalEulerAngles) = (Vector3.Zero, new(0, -90, 0));
        card.SetRenderingLayer(0);
        card.TextForceHidden(true);
        card.ForceUnflipped();
    }

    private void CardRemove(RunModifierScript.Identifier identifier)
    {
        // Backwards, because RemoveAt moves the later entries down, and those have been looked at
        // already.
        for (var i = _cards.Count - 1; i >= 0; i--)
        {
            if (_cards[i].identifier != identifier)
                continue;
            CardScript.PoolDestroy(_cards[i]);
            _cards.RemoveAt(i);
        }
    }

    private ParticleEffect? ParticlesOf(AnimationKind kind) => kind switch
    {
        AnimationKind.recharge_RedButton => animationParticles_RechargeRedButton,
        AnimationKind.discard => animationParticles_DiscardBlood,
        _ => null,
    };

    /// <summary>
    /// Asked only after the capsule turned out to have no existing powerup, so charms don't get
    /// this far.
    /// </summary>
    private static bool IsCard(AnimationCapsule capsule) => capsule.runModifierCard < RunModifierScript.Identifier.count;

    /// <summary>Of a charm that bends, the whole rig.</summary>
    private static GameObject? ModelOf(PowerupScript powerup) =>
        powerup.meshRenderer.Exists() ? powerup.meshRenderer.GameObject
        : powerup.skinnedMeshRenderer.Exists() ? powerup.skinnedMeshRenderer.Transform.Parent?.GameObject
        : null;

    private static void TakePose(Animator? from, Animator? to)
    {
        if (!from.Exists() || !to.Exists() || from.CurrentClip == "")
            return;
        // The time of a looping clip can run past 1: 3.25 becomes 0.25, the same point of its
        // round.
        to.Play(from.CurrentClip, from.NormalizedTime % 1);
        to.Advance(0);
    }
}
