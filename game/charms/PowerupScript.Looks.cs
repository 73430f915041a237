namespace Quarnvale;

/// <content>How a charm looks now, and lending its model to screens that show it.</content>
public sealed partial class PowerupScript
{
    public static void UpdateAllVisibles() { }

    public static void PlayTriggeredAnimation(Identifier identifier) { }

    public static void PlayRechargeAnimation(Identifier identifier) { }

    public static void PlayPowerDownAnimation(Identifier identifier) { }

    public static void PlayDiscardedAnimation(Identifier identifier) { }

    public static void PlayUnlockedAnimation(Identifier identifier) { }

    public void UpdateVisible() { }

    public void JustEquippedGlowSet() { }

    /// <summary>In the world; none without a model.</summary>
    public (Vector3 Min, Vector3 Max)? GetBoundingBox() => null;

    public Vector3 GetBoundingBoxCenter() => default;

    public Vector3 GetBoundingBoxSize() => default;

    /// <summary>The scale that fits the model into a cube of one unit.</summary>
    public Vector3 GetBoundingBoxSizeNormalized() => default;

    public void MeshSteal(Transform targetParent, bool normalizeScale, float scaleMult) { }

    public void MeshRestore(bool resetMaterial) { }

    public bool MeshIsStolen() => meshIsStolen;

    public void MaterialColor(Color color) { }

    public void MaterialColorReset() { }

    public void MaterialRefresh() { }

    public void MobileHover() { }
}
