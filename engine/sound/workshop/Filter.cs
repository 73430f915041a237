namespace Quarnvale.Engine;

/// <summary>Splits a sound at a height into what lies below, around and above. May be retuned while it runs.</summary>
public struct Filter
{
    private double tuning;
    private double damping;
    private double band;
    private double low;

    /// <param name="sharpness">0.7 is plain; from 5 on the filter sings at its own height.</param>
    public Filter(double hertz, double sharpness = 0.707) => Tune(hertz, sharpness);

    public void Tune(double hertz, double sharpness = 0.707)
    {
        tuning = Math.Tan(Math.PI * Math.Min(hertz / SoundClip.Rate, 0.49));
        damping = 1 / sharpness;
    }

    public (double Low, double Band, double High) Split(double sample)
    {
        var high = (sample - low - (damping + tuning) * band) / (1 + tuning * (tuning + damping));
        var middle = tuning * high + band;
        band = middle + tuning * high;
        var bottom = tuning * middle + low;
        low = bottom + tuning * middle;
        // The middle is as loud as the sound itself at the filter's own height.
        return (bottom, middle * damping, high);
    }
}
