namespace Quarnvale;

/// <summary>Lets a small thing rise and sink in the air, its face towards the player, turning a little to both sides.</summary>
public sealed class FloatingSign : Component
{
    private const float Rise = 0.014f;
    private const float Turn = 24;
    private const float DegreesPerSecond = 130;

    private Vector3 middle;

    protected override void Awake() => middle = Transform.LocalPosition;

    protected override void Update()
    {
        if (!CameraGame.firstInstance.Exists())
            return;
        var phase = DegreesPerSecond * Tick.PassedTimePausable;
        Transform.LocalPosition = middle with { Y = middle.Y + Rise * Util.AngleSin(phase) };
        Transform.EulerAngles = CameraGame.firstInstance.Transform.EulerAngles + new Vector3(0, Turn * Util.AngleSin(phase * 0.6f), 0);
    }
}
