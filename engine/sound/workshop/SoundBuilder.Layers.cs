namespace Quarnvale.Engine;

public sealed partial class SoundBuilder
{
    public enum Wave
    {
        Sine,
        Triangle,
        Saw,
    }

    /// <summary>Something hits a thing that rings.</summary>
    /// <param name="contact">How long the two touch: 0.0002 is metal on metal, 0.003 a felt hammer.</param>
    public SoundBuilder Strike(double at, Timbre thing, double hertz, double force = 1, double contact = 0.0004, double pace = 1)
    {
        var blow = new float[Math.Max(2, SoundClip.FramesIn(contact))];
        for (var i = 0; i < blow.Length; i++)
            blow[i] = (float)((1 - Math.Cos(Math.Tau * (i + 0.5) / blow.Length)) / blow.Length * force * (1 + 0.5 * White()));
        thing.Ring(blow, From(at), hertz, pace, this);
        Scratch(From(at), force, contact);
        return this;
    }

    /// <summary>A steady tone.</summary>
    public SoundBuilder Tone(double at, Glide hertz, Swell swell, double loudness = 1, Wave wave = Wave.Sine)
    {
        var into = From(at);
        var length = Math.Min(into.Length, SoundClip.FramesIn(swell.Seconds));
        var phase = 0.0;
        for (var i = 0; i < length; i++)
        {
            var step = hertz.At(i, length) / SoundClip.Rate;
            into[i] += (float)(Shape(wave, phase, step) * swell.At((double)i / SoundClip.Rate) * loudness);
            phase = (phase + step) % 1;
        }
        return this;
    }

    /// <summary>A tone bent by another one: glass, bells, throats. Its edge fades with its loudness.</summary>
    /// <param name="ratio">Height of the bending tone as a multiple; whole numbers sound pure, others like metal.</param>
    /// <param name="depth">0 is a bare sine, 1 bright, 5 harsh.</param>
    public SoundBuilder Bent(double at, Glide hertz, double ratio, double depth, Swell swell, double loudness = 1)
    {
        var into = From(at);
        var length = Math.Min(into.Length, SoundClip.FramesIn(swell.Seconds));
        var phase = 0.0;
        for (var i = 0; i < length; i++)
        {
            var present = swell.At((double)i / SoundClip.Rate);
            into[i] += (float)(Math.Sin(Math.Tau * phase + depth * present * Math.Sin(Math.Tau * phase * ratio)) * present * loudness);
            phase += hertz.At(i, length) / SoundClip.Rate;
        }
        return this;
    }

    /// <summary>Moving air, sand, paper, steam: noise around a height.</summary>
    /// <param name="sharpness">0.5 is wind, 3 a pipe, 20 a whistle.</param>
    public SoundBuilder Breath(double at, Glide hertz, double sharpness, Swell swell, double loudness = 1)
    {
        var into = From(at);
        var length = Math.Min(into.Length, SoundClip.FramesIn(swell.Seconds));
        var (first, second) = (new Filter(hertz.From, sharpness), new Filter(hertz.From, sharpness));
        // A narrow band lets little through: make up for it.
        loudness *= 2 * Math.Sqrt(Math.Max(1, sharpness));
        for (var i = 0; i < length; i++)
        {
            if (i % 32 == 0 && hertz.From != hertz.To)
            {
                first.Tune(hertz.At(i, length), sharpness);
                second.Tune(hertz.At(i, length), sharpness);
            }
            into[i] += (float)(second.Split(first.Split(White()).Band).Band * swell.At((double)i / SoundClip.Rate) * loudness);
        }
        return this;
    }

    /// <summary>A coil spring that is let go: high tones run through the wire faster than low ones, over and over.</summary>
    /// <param name="coil">Seconds for one way through the wire: 0.01 is a pen's spring, 0.05 a door's.</param>
    /// <param name="ringing">Part that is left after one way, below 1.</param>
    public SoundBuilder Spring(double at, double coil, double ringing, double loudness = 1)
    {
        const int Windings = 90;
        const double Stiffness = -0.75;
        const double HighestHertz = 3000;
        var into = From(at);
        var wire = new double[SoundClip.FramesIn(coil)];
        var (heard, passed) = (new double[Windings], new double[Windings]);
        var dull = new Filter(HighestHertz);
        for (var i = 0; i < into.Length; i++)
        {
            var place = i % wire.Length;
            var now = wire[place] * ringing + dull.Split(i < 40 ? 4 * White() : 0).Low;
            for (var winding = 0; winding < Windings; winding++)
            {
                var after = Stiffness * (now - passed[winding]) + heard[winding];
                (heard[winding], passed[winding]) = (now, after);
                now = after;
            }
            wire[place] = 0.5 * (now + wire[(place + 1) % wire.Length]);
            into[i] += (float)(now * loudness);
        }
        return this;
    }

    /// <summary>Another sound as a layer of this one.</summary>
    public SoundBuilder Add(double at, SoundBuilder other, double loudness = 1)
    {
        var into = From(at);
        for (var i = 0; i < Math.Min(into.Length, other.Samples.Length); i++)
            into[i] += (float)(other.Samples[i] * loudness);
        return this;
    }

    /// <summary>The two surfaces themselves, for a few milliseconds: what makes a clack dry and near.</summary>
    private void Scratch(Span<float> into, double force, double contact)
    {
        const double Loudness = 0.5;
        const double Seconds = 0.0012;
        var filter = new Filter(3 / contact);
        for (var i = 0; i < Math.Min(into.Length, SoundClip.FramesIn(6 * Seconds)); i++)
            into[i] += (float)(filter.Split(White()).Low * Math.Exp(-i / (Seconds * SoundClip.Rate)) * force * Loudness);
    }

    private static double Shape(Wave wave, double phase, double step) => wave switch
    {
        Wave.Sine => Math.Sin(Math.Tau * phase),
        Wave.Triangle => 1 - 4 * Math.Abs(phase - 0.5),
        _ => 2 * phase - 1 - Edge(phase, step),
    };

    /// <summary>Rounds the jump of a wave, which would otherwise ring with false tones.</summary>
    private static double Edge(double phase, double step)
    {
        if (phase < step)
            return -(1 - phase / step) * (1 - phase / step);
        var before = (phase - 1) / step + 1;
        return before > 0 ? before * before : 0;
    }
}
