namespace Quarnvale;

/// <remarks>Charms that the grafting machine makes out of others.</remarks>
public sealed partial class PowerupScript
{
    public static bool IsGraftCharm(Identifier identifier) => GetPowerup_Quick(identifier) is { isGraftCharm: true };

    public static List<Identifier>? GetRecepyCharms(Identifier identifier) => GetPowerup_Quick(identifier)?.receiptCharms;

    public bool IsGraftCharm() => isGraftCharm;

    public List<Identifier> GetRecepyCharms() => receiptCharms;

    /// <summary>The drawers hold all that it needs.</summary>
    public bool IsRecepyReady() => false;

    public bool GraftIsAlreadyCreated() => inDrawerChached || equippedChached;

    public void MarkAsGraftCharm(Identifier[] _receiptCharms) { }
}
