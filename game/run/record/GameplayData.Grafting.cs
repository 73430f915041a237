namespace Quarnvale;

/// <remarks>The grafting machine's price, and what it made last.</remarks>
public sealed partial class GameplayData
{
    public static BigInteger GraftCost
    {
        get => Instance?.graftCost ?? GRAFT_COST_DEFAULT;
        set => Instance?.graftCost = value;
    }

    /// <summary>Times which the price rises after a graft.</summary>
    public static long GraftCostMult
    {
        get => Instance?.graftCostMult ?? GRAFT_COST_DEFAULT;
        set => Instance?.graftCostMult = value;
    }

    public static int GraftCharmsTableCount
    {
        get => Instance?.graftCharmsOnTableCount ?? -1;
        set => Instance?.graftCharmsOnTableCount = value;
    }

    public static PowerupScript.Identifier GraftLastCharm
    {
        get => Instance?.lastSurgeryCharm ?? PowerupScript.Identifier.undefined;
        set => Instance?.lastSurgeryCharm = value;
    }

    /// <summary>The charms that the last graft used up. The same list every time: the next call refills it.</summary>
    public static List<PowerupScript.Identifier>? LastSurgeryCharmsMaterials_Get()
    {
        if (Instance is not { } run)
            return null;
        var charms = run.lastSurgeryCharmsMaterials_Ls;
        charms.Clear();
        foreach (var charm in run.lastSurgeryCharmsMaterials)
        {
            if (charm is not (PowerupScript.Identifier.undefined or PowerupScript.Identifier.count))
                charms.Add(charm);
        }
        return charms;
    }

    public static void LastSurgeryCharmsMaterials_Set(List<PowerupScript.Identifier> charms)
    {
        if (Instance is not { } run)
            return;
        for (var slot = 0; slot < GraftMaterialSlots; slot++)
            run.lastSurgeryCharmsMaterials[slot] = slot < charms.Count ? charms[slot] : PowerupScript.Identifier.undefined;
    }
}
