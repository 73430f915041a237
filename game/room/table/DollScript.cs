namespace Quarnvale;

/// <summary>The doll loses its head to the first bone, which stands in that place.</summary>
public sealed class DollScript : Component
{
    // Set by the scene.
    public GameObject head = null!;

    protected override void Update() => head.SetActive(PowerupScript.list_EquippedSkeleton.Count == 0);
}
