namespace Quarnvale.Engine;

/// <summary>
/// The echo of an iron room: eight delays that feed each other, each a little duller on every round. Used by the mixer for
/// the room and by the workshop for single sounds.
/// </summary>
/// <param name="level">Where the room starts from; later changes come gradually.</param>
public sealed class Reverb(float level = 0)
{
    private const int Lines = 8;

    /// <summary>Part of the treble that each round keeps: 0.45 is felt, 1 bare iron.</summary>
    private const float Brightness = 0.75f;

    private const double BassHertz = 200;

    /// <summary>Below this the tail is silent and costs nothing.</summary>
    private const float Silence = 1e-5f;

    /// <summary>Milliseconds with no common rhythm.</summary>
    private static readonly double[] Delays = [23.7, 29.3, 33.1, 38.9, 43.7, 50.3, 56.9, 64.1];

    private readonly float[][] lines = [.. Delays.Select(delay => new float[SoundClip.FramesIn(delay / 1000)])];
    private readonly int[] places = new int[Lines];
    private readonly float[] dull = new float[Lines];
    private float level = level;
    private bool isSilent = true;
    private Filter leftBass = new(BassHertz);
    private Filter rightBass = new(BassHertz);

    /// <summary>Adds the echo to a piece of sound; <paramref name="target"/> runs from 0, dry, to 1, a deep shaft.</summary>
    public void Process(Span<float> stereo, float target)
    {
        target = Math.Clamp(target, 0, 1);
        if (target == 0 && level == 0 && isSilent)
            return;
        var step = (target - level) / (stereo.Length / 2);
        // 0.35 s to 3 s until the tail has gone.
        var feedback = MathF.Pow(0.001f, 0.043f / (0.35f + 2.65f * target));
        var loudest = 0f;
        for (var i = 0; i < stereo.Length; i += 2, level += step)
        {
            var (left, right) = Round(stereo[i] * level, stereo[i + 1] * level, feedback);
            loudest = Math.Max(loudest, Math.Abs(left) + Math.Abs(right));
            stereo[i] += left;
            stereo[i + 1] += right;
        }
        level = target;
        isSilent = target == 0 && loudest < Silence;
    }

    private (float Left, float Right) Round(float left, float right, float feedback)
    {
        // An echo of the bass would be at odds between the two ears.
        left = (float)leftBass.Split(left).High;
        right = (float)rightBass.Split(right).High;
        Span<float> heard = stackalloc float[Lines];
        var sum = 0f;
        for (var line = 0; line < Lines; line++)
        {
            dull[line] += Brightness * (lines[line][places[line]] - dull[line]);
            heard[line] = dull[line];
            sum += heard[line];
        }
        sum *= 2f / Lines;
        for (var line = 0; line < Lines; line++)
        {
            lines[line][places[line]] = (line % 2 == 0 ? left : right) + feedback * (heard[line] - sum);
            if (++places[line] == lines[line].Length)
                places[line] = 0;
        }
        return (0.35f * (heard[0] - heard[2] + heard[4] - heard[6]), 0.35f * (heard[1] - heard[3] + heard[5] - heard[7]));
    }
}
