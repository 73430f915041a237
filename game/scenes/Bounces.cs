namespace Quarnvale;

/// <summary>How things throb after a punch. They rest until somebody calls <see cref="BounceScript.SetBounceScale"/>.</summary>
public static class Bounces
{
    private const float InterfaceDecay = 1;
    private const float SlotMachineDecay = 0.03f;
    private const float StoreDecay = 0.2f;
    private const float BinDecay = 0.012f;
    private const float BinSoftness = 14;
    private const float SurgeryMachineDecay = 0.25f;
    private const float SurgeryMachineSoftness = 0.2f;

    /// <summary>Set the object's scale first: it is the one to which it comes back.</summary>
    public static BounceScript OfInterface(GameObject thing) => Add(thing, InterfaceDecay);

    /// <summary>Heavy iron trembles longer.</summary>
    public static BounceScript OfSlotMachine(GameObject thing) => Add(thing, SlotMachineDecay);

    /// <summary>Half a second for whatever was just bought or restocked.</summary>
    public static BounceScript OfStore(GameObject capsule) => Add(capsule, StoreDecay);

    /// <summary>A tin that swallowed something: punches are as weak as the others', so it gives way more.</summary>
    public static BounceScript OfBin(GameObject thing)
    {
        var bounce = Add(thing, BinDecay);
        bounce.applicationMultiplier = new(BinSoftness);
        return bounce;
    }

    /// <summary>An itch under heavy iron.</summary>
    public static BounceScript OfSurgeryMachine(GameObject thing)
    {
        var bounce = Add(thing, SurgeryMachineDecay);
        bounce.applicationMultiplier = new(SurgeryMachineSoftness);
        return bounce;
    }

    private static BounceScript Add(GameObject thing, float decay) =>
        thing.Add(new BounceScript { baseScale = thing.Transform.LocalScale, additionalScale = 0, additionalScaleDecay = decay });
}
