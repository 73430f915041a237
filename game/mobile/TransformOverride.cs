namespace Quarnvale;

/// <summary>Another place for a thing of the scene, on screens smaller than this.</summary>
public record struct TransformOverride(
    bool active, float applyBelowInches, string targetName, Vector3 newLocalPosition, Vector3 newLocalEulerAngles);
