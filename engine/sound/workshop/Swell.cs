namespace Quarnvale.Engine;

/// <summary>How a sound comes and goes, in seconds: softly up, steady, then dying away.</summary>
public readonly record struct Swell(double Rise, double Hold, double Fall)
{
    public double Seconds => Rise + Hold + Fall;

    public double At(double time)
    {
        if (time < Rise)
            return 0.5 - 0.5 * Math.Cos(Math.PI * time / Rise);
        var part = (time - Rise - Hold) / Fall;
        return part <= 0 ? 1 : part >= 1 ? 0 : Math.Exp(-4 * part) * (1 - part);
    }
}
