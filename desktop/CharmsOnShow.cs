using Identifier = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale.Desktop;

/// <summary>
/// For a picture of the table, or to measure it: lays the named charms on it, at once and all of them, and looks at them. With
/// no names the table gets full. The run is thrown away.
/// </summary>
internal sealed class CharmsOnShow : IDisposable
{
    private readonly List<Identifier> charms;
    private readonly string folder = Directory.CreateTempSubdirectory("quarnvale-").FullName;
    private bool areLaid;

    /// <summary>Before the game is opened.</summary>
    public CharmsOnShow(List<Identifier> charms)
    {
        this.charms = charms;
        Application.DataFolder = folder;
    }

    /// <summary>After each step and before it is drawn.</summary>
    public void Step()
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

    public void Dispose()
    {
        PlatformDataMaster.FinishAtOnce();
        Directory.Delete(folder, recursive: true);
    }
}
