namespace Quarnvale;

/// <summary>The hanging lamp: swings a little, and more after a blow to the room.</summary>
public sealed class LampScript : Component
{
    private const float RestingDegrees = 4;

    private float unrest;
    private float swing;

    /// <summary>Called by whatever shook the room; a stronger blow replaces a weaker one.</summary>
    public void Push(float degrees) => unrest = Math.Max(unrest, degrees);

    protected override void Update()
    {
        unrest = Math.Max(0, unrest - 3 * Tick.Time);
        swing = Util.MoveTowards(swing, unrest, 25 * Tick.Time);
        Transform.LocalEulerAngles = new(0, 0, (RestingDegrees + swing) * MathF.Sin(MathF.PI / 4 * Tick.PassedTime));
    }
}
