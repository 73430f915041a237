/*
 * Changes everything laid down so far, in place, so the order of the calls is the order of the
 * effects. The array keeps its length, so a ring or an echo that would outlast it is cut off. Both
 * passes share one filter loop, and the methods that match loudness measure the peak before they
 * scale.
 */
namespace Quarnvale.Engine;

public sealed partial class SoundBuilder
{
    public SoundBuilder Loudness(double factor)
    {
        for (var i = 0; i < Samples.Length; i++)
            Samples[i] = (float)(Samples[i] * factor);
        return this;
    }

    public SoundBuilder LowPass(Glide hertz, double sharpness = 0.707) => Pass(hertz, sharpness, high: false);

    public SoundBuilder HighPass(Glide hertz) => Pass(hertz, 0.707, high: true);

    /// <summary>Everything happens in or on a thing that rings with it: a tin, a cabinet, a pipe.</summary>
    /// <param name="share">Loudness of the thing beside that of the sound itself.</param>
    public SoundBuilder Through(Timbre thing, double hertz, double share = 0.5, double pace = 1)
    {
        // Apart from the samples, because the ring reads them as its blow while it adds to this.
        var heard = new float[Samples.Length];
        thing.Ring(Samples, heard, hertz, pace);
        // With a share of 0.5, a sound peaking at 0.8 and a ring peaking at 2 the factor is 0.2,
        // so the ring peaks at 0.4. A silent ring gives 0 instead of a division by zero.
        var factor = Loudest(heard) is > 0 and var loudest ? share * Loudest(Samples) / loudest : 0;
        for (var i = 0; i < heard.Length; i++)
            Samples[i] += (float)(heard[i] * factor);
        return this;
    }

    /// <summary>Presses loud parts together until they growl; 1 is warm, 10 broken.</summary>
    public SoundBuilder Drive(double amount)
    {
        // Brings the peak to the amount first, so the growl doesn't depend on how loud the sound
        // was; the loudest sample ends at 1.
        var factor = Loudest(Samples) is > 0 and var loudest ? amount / loudest : 0;
        for (var i = 0; i < Samples.Length; i++)
            Samples[i] = (float)(Math.Tanh(Samples[i] * factor) / Math.Tanh(amount));
        return this;
    }

    /// <summary>A room around it: 0.1 is a cupboard, 0.5 a cellar.</summary>
    public SoundBuilder Room(double size)
    {
        var stereo = new float[Samples.Length * 2];
        for (var i = 0; i < Samples.Length; i++)
            stereo[2 * i] = stereo[2 * i + 1] = Samples[i];
        new Reverb((float)size).Process(stereo, (float)size);
        for (var i = 0; i < Samples.Length; i++)
            Samples[i] = 0.5f * (stereo[2 * i] + stereo[2 * i + 1]);
        return this;
    }

    public SoundBuilder Fade(double first, double last)
    {
        for (var i = 0; i < Samples.Length; i++)
        {
            // Counted in fades from the nearer end: 0 at the outermost sample, 1 where the fade is
            // over.
            var edge = Math.Min(i / (first * SoundClip.Rate), (Samples.Length - 1 - i) / (last * SoundClip.Rate));
            if (edge < 1)
                Samples[i] *= (float)(0.5 - 0.5 * Math.Cos(Math.PI * edge));
        }
        return this;
    }

    private SoundBuilder Pass(Glide hertz, double sharpness, bool high)
    {
        var filter = new Filter(hertz.From, sharpness);
        for (var i = 0; i < Samples.Length; i++)
        {
            // Only a gliding pitch needs new tuning, and every 32nd sample is enough for it.
            if (i % 32 == 0 && hertz.From != hertz.To)
                filter.Tune(hertz.At(i, Samples.Length), sharpness);
            var parts = filter.Split(Samples[i]);
            Samples[i] = (float)(high ? parts.High : parts.Low);
        }
        return this;
    }

    private static float Loudest(float[] samples) => samples.Length > 0 ? samples.Max(Math.Abs) : 0;
}
