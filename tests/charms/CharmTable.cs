using Kind = Quarnvale.SymbolScript.Kind;

namespace Quarnvale.Tests;

/// <summary>What most tests of charms begin with.</summary>
internal static class CharmTable
{
    public const string FifteenLemons = "LLLLL LLLLL LLLLL";
    public const string ThreeLemons = "LLLCB TBTBT CDCDC";
    public const string Nothing = "LCLCL TBTBT LCLCL";

    /// <summary>Puts charms on the table, or uses up those that work when they are bought.</summary>
    public static void Take(params PowerupScript.Identifier[] charms)
    {
        foreach (var charm in charms)
        {
            PowerupScript.EquipFlag_IgnoreSpaceCondition();
            Assert.True(PowerupScript.Equip(charm, isInitializationCall: false, putInNotBoughtListIfFull: false));
        }
    }

    /// <summary>Whatever falls, the reels then show this.</summary>
    /// <param name="grid">Asked in every spin: three lines as <see cref="Round.Grid"/> writes them.</param>
    public static void Rig(Func<string> grid) => Round.Machine.OnScoreEvaluationBegin += () =>
    {
        var lines = grid().Split(' ');
        for (var y = 0; y < lines.Length; y++)
            for (var x = 0; x < lines[y].Length; x++)
                SlotMachineScript.Symbol_ReplaceVisible((Kind)Round.Letters.IndexOf(lines[y][x]), SymbolScript.Modifier.none, x, y, false);
    };

    /// <summary>Fills itself with every charm that fires from now on.</summary>
    public static List<PowerupScript.Identifier> Firings()
    {
        var firings = new List<PowerupScript.Identifier>();
        PowerupTriggerAnimController.instance!.OnAnimationStart_Unresettable += capsule =>
        {
            if (capsule.animationKind == PowerupTriggerAnimController.AnimationCapsule.AnimationKind.normalTrigger)
                firings.Add(capsule.powerup!.identifier);
        };
        return firings;
    }
}
