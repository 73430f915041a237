namespace Quarnvale;

/// <summary>A light in the haze: from afar it hides what stands in it, and it clears for whoever comes near.</summary>
public sealed class HazeGlowScript : Component
{
    private const float ClearWithin = 14;
    private const float FullBeyond = 75;

    public Material? glow;
    public Color color;

    protected override void Update()
    {
        if (!GameplayMaster.EndingFreeRoaming || !CameraGame.firstInstance.Exists())
            return;
        var distance = Vector3.Distance(CameraGame.firstInstance.Transform.Position, Transform.Position);
        glow!.Color = color * Math.Clamp((distance - ClearWithin) / (FullBeyond - ClearWithin), 0, 1);
    }
}
