namespace Quarnvale.Engine;

/// <summary>
/// Turns loud moments down before they come, so that nothing is ever cut off. Its output is one chunk late: the volume moves
/// evenly between two chunk borders, and at each border it suits both neighbours.
/// </summary>
internal sealed class Limiter(int chunk)
{
    private const float Ceiling = 0.94f;

    /// <summary>Back from half to full volume in about 0.3 s.</summary>
    private const float Recovery = 1.0035f;

    private readonly float[] waiting = new float[chunk * 2];
    private float waitingNeed = 1;
    private float volume = 1;

    internal void Process(float[] stereo, float[] output)
    {
        var peak = 0f;
        foreach (var sample in stereo)
            peak = Math.Max(peak, Math.Abs(sample));
        var need = peak > Ceiling ? Ceiling / peak : 1;
        var end = Math.Min(Math.Min(need, waitingNeed), volume * Recovery);
        var step = (end - volume) / chunk;
        for (var i = 0; i < chunk; i++)
        {
            var present = volume + step * i;
            output[2 * i] = waiting[2 * i] * present;
            output[2 * i + 1] = waiting[2 * i + 1] * present;
        }
        stereo.CopyTo(waiting, 0);
        (volume, waitingNeed) = (end, need);
    }
}
