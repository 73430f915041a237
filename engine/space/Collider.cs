namespace Quarnvale.Engine;

/// <summary>What a ray can hit and a body can't walk through, or, as a trigger, notices.</summary>
public abstract class Collider : Component
{
    /// <summary>Lets bodies through and calls the trigger hooks of its object.</summary>
    public bool IsTrigger { get; set; }
}
