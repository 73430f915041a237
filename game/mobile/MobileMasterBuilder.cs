namespace Quarnvale;

/// <summary>Play by touch, and the views that come with it. Only phones have it.</summary>
public static class MobileMasterBuilder
{
    public static GameObject Build()
    {
        var layer = new GameObject("Mobile Master");
        var eye = RoomPlan.PlayerStart with { Y = RoomPlan.EyeHeight };
        layer.Add(new MobileMaster
        {
            _playerAutoWalk = layer.Add(new PlayerAutoWalk { Enabled = false, _allowConstantMove = true }),
            // The view comes to rest in less than half a second.
            touchMomentumScript = new() { damping = 0.09f, minimumMomentumStop = 10 },
            atmViewVector = Vector3.Normalize(RoomPlan.Atm.Point(0, RoomPlan.Atm.Focus, 0) - eye),
            MobileSurgeryMachineConfig = SurgeryMachineBuilder.ForPhones(),
            fullDrawersCamTransforms =
                [.. Enumerable.Range(0, DrawersScript.MAX_DRAWERS).Select(drawer => RoomPoses.IntoDrawer(layer.Transform, RoomPlan.Drawer(drawer)))],
            luckyCharmsInspectCamTransforms =
                [.. Enumerable.Range(0, 4).Select(capsule => RoomPoses.View(layer.Transform, RoomPlan.StoreCapsule(capsule), 1.6f, 0, 0.3f, 0))],
        });
        return layer;
    }
}
