namespace Quarnvale;

/// <summary>How things throb after a punch. They rest until somebody calls <see cref="BounceScript.SetBounceScale"/>.</summary>
public static class Bounces
{
    private const float InterfaceDecay = 1;
    private const float SlotMachineDecay = 0.03f;

    /// <summary>Set the object's scale first: it is the one to which it comes back.</summary>
    public static BounceScript OfInterface(GameObject thing) => Add(thing, InterfaceDecay);

    /// <summary>Heavy iron trembles longer.</summary>
    public static BounceScript OfSlotMachine(GameObject thing) => Add(thing, SlotMachineDecay);

    private static BounceScript Add(GameObject thing, float decay) =>
        thing.Add(new BounceScript { baseScale = thing.Transform.LocalScale, additionalScale = 0, additionalScaleDecay = decay });
}
