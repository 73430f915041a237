namespace Quarnvale;

/// <remarks>Charms that the grafting machine makes out of others.</remarks>
public sealed partial class PowerupScript
{
    public static bool IsGraftCharm(Identifier identifier) => GetPowerup_Quick(identifier) is { isGraftCharm: true };

    public static List<Identifier>? GetRecepyCharms(Identifier identifier) => GetPowerup_Quick(identifier)?.receiptCharms;

    public bool IsGraftCharm() => isGraftCharm;

    public List<Identifier> GetRecepyCharms() => receiptCharms;

    /// <summary>The drawers hold all that it needs; <see cref="_graftDrawerIndexesConfirmed"/> then names them.</summary>
    public bool IsRecepyReady()
    {
        _graftDrawerIndexesConfirmed.Clear();
        foreach (var ingredient in receiptCharms)
        {
            var drawer = FindIngredient(ingredient);
            if (drawer < 0)
                return false;
            _graftDrawerIndexesConfirmed.Add(drawer);
        }
        return true;
    }

    public bool GraftIsAlreadyCreated() => inDrawerChached || equippedChached;

    /// <summary>To be called right after <see cref="Initialize"/>, in the order in which the grafting machine shows its charms.</summary>
    public void MarkAsGraftCharm(Identifier[] _receiptCharms)
    {
        if (_receiptCharms is not { Length: > 0 })
        {
            Log.Error($"no charms receipt for charm: {identifier}");
            return;
        }
        list_GraftCharms_All.Add(this);
        isGraftCharm = true;
        // Whatever needs a certain charm must find it before any charm will do.
        receiptCharms.AddRange(_receiptCharms.Where(static ingredient => ingredient != AnyCharm));
        receiptCharms.AddRange(_receiptCharms.Where(static ingredient => ingredient == AnyCharm));
    }

    /// <summary>The first drawer that holds it, or -1. A drawer counts once only.</summary>
    private int FindIngredient(Identifier ingredient)
    {
        for (var drawer = 0; drawer < array_InDrawer.Length; drawer++)
            if (array_InDrawer[drawer] is { } charm && (ingredient == AnyCharm || charm.identifier == ingredient) && !_graftDrawerIndexesConfirmed.Contains(drawer))
                return drawer;
        return -1;
    }
}
