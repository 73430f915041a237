using AnimationKind = Quarnvale.PowerupTriggerAnimController.AnimationCapsule.AnimationKind;

namespace Quarnvale;

/// <remarks>How a charm looks now, and lending its model to screens that show it.</remarks>
public sealed partial class PowerupScript
{
    public static void UpdateAllVisibles() { }

    public static void PlayTriggeredAnimation(Identifier identifier) => PlayAnimation(identifier, AnimationKind.normalTrigger);

    public static void PlayRechargeAnimation(Identifier identifier) => PlayAnimation(identifier, AnimationKind.recharge_RedButton);

    public static void PlayPowerDownAnimation(Identifier identifier) => PlayAnimation(identifier, AnimationKind.powerDown);

    public static void PlayDiscardedAnimation(Identifier identifier) => PlayAnimation(identifier, AnimationKind.discard);

    public static void PlayUnlockedAnimation(Identifier identifier) => PlayAnimation(identifier, AnimationKind.unlock);

    public void UpdateVisible() { }

    public void JustEquippedGlowSet() { }

    /// <summary>In the world; none without a model.</summary>
    public (Vector3 Min, Vector3 Max)? GetBoundingBox() =>
        meshRenderer.Exists() ? meshRenderer.WorldBounds : skinnedMeshRenderer.Exists() ? skinnedMeshRenderer.WorldBounds : null;

    public Vector3 GetBoundingBoxCenter() => GetBoundingBox() is { } box ? (box.Min + box.Max) / 2 : Transform.Position;

    public Vector3 GetBoundingBoxSize() => GetBoundingBox() is { } box ? box.Max - box.Min : new(0.5f);

    /// <summary>The scale that fits the model into a cube of one unit. Measured once, wherever the charm is then.</summary>
    public Vector3 GetBoundingBoxSizeNormalized()
    {
        var size = _boundsSize ??= GetBoundingBoxSize();
        return new(1 / Math.Max(size.X, Math.Max(size.Y, size.Z)));
    }

    public void MeshSteal(Transform targetParent, bool normalizeScale, float scaleMult) { }

    public void MeshRestore(bool resetMaterial) { }

    public bool MeshIsStolen() => meshIsStolen;

    public void MaterialColor(Color color) { }

    public void MaterialColorReset() { }

    public void MaterialRefresh() { }

    public void MobileHover() { }

    private static void PlayAnimation(Identifier identifier, AnimationKind kind)
    {
        if (GetPowerup_Quick(identifier) is { } powerup)
            PowerupTriggerAnimController.AddAnimation(powerup, RunModifierScript.Identifier.undefined, kind);
    }
}
