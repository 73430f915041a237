using Identifier = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale.Desktop;

/// <summary>
/// The table: lays the named charms on it, at once and all of them, and looks at them. With no names the table gets full.
/// </summary>
internal sealed class CharmsOnShow(List<Identifier> charms) : RoomOnShow(charms.Count > 0 ? "charms" : "full table")
{
    private bool areLaid;

    public override void Step()
    {
        if (Level.CurrentSceneIndex != Level.SceneIndex.Game || PowerupScript.all.Count == 0)
            return;
        if (!areLaid)
        {
            areLaid = true;
            // Nobody wants to watch each of them say hello.
            PowerupTriggerAnimController.instance!.GameObject.SetActive(false);
            foreach (var charm in charms.Count > 0 ? charms : ThatFillTheTable())
            {
                PowerupScript.dict_IsLocked.Remove(charm);
                PowerupScript.EquipFlag_IgnoreSpaceCondition();
                PowerupScript.Equip(charm, isInitializationCall: false, putInNotBoughtListIfFull: true);
                if (PowerupScript.GetPowerup_Quick(charm) is { } laid)
                    laid.justEquippedGlowTimer = 0;
            }
            PowerupScript.RefreshPlacementAll();
        }
        if (DialogueScript.IsEnabled())
            DialogueScript.Close();
        var eye = CameraGame.firstInstance!.Transform;
        eye.Position = RoomPlan.CharmTable.Point(0, RoomPlan.EyeHeight, -RoomPlan.CharmTable.Size.Z / 2 - 2.6f);
        eye.LookAt(RoomPlan.CharmTable.Point(0, RoomPlan.CharmTable.Focus, -0.4f));
    }

    private static List<Identifier> ThatFillTheTable() =>
    [
        .. PowerupScript.all
            .Where(static charm => charm is { isInstantPowerup: false, category: PowerupScript.Category.normal })
            .Take(ItemOrganizerScript.CharmsSlotN())
            .Select(static charm => charm.identifier),
    ];
}
