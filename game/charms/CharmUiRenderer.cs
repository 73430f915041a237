namespace Quarnvale;

/// <summary>A charm as a small turning model on a screen. Taken from a pool and given back to it.</summary>
public sealed class CharmUiRenderer : Component
{
    public PowerupScript.Identifier powerupIdentifier = PowerupScript.Identifier.undefined;

    public static CharmUiRenderer? PoolSpawn(
        PowerupScript.Identifier identifier, int targetLayer, Transform? desiredParent, bool normalizeScale, float scaleMult,
        float bounceEntryForce, bool considerModifier, bool showDrawerImg, string? textString, string? textCounterString) => null;

    public static void PoolDestroy(CharmUiRenderer? charmInstance) { }
    public PowerupScript.Identifier GetIdentifier() => powerupIdentifier;
    public void Bounce(float force) { }
}
