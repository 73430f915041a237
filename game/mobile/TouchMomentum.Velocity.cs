/*
 * Keeps the finger's latest velocities in a ring of peakWindow entries and makes one release
 * velocity of them. Move adds one a frame through Remember; Release reads them through
 * ReleaseVelocity and then forgets them. Forgetting only resets index and count, since entries
 * beyond the count aren't read.
 */
namespace Quarnvale;

/// <remarks>How fast the view swings on: the last few frames decide, not the very last one.</remarks>
public sealed partial class TouchMomentum
{
    /// <summary>A ring of pixels a second.</summary>
    private Vector2[] recentVel = [];

    /// <summary>
    /// The slot written next, and how many slots hold valid velocities.
    /// </summary>
    private int recentVelIndex, recentVelCount;

    public void EnsureRecentVelBuffer()
    {
        if (recentVel.Length != Math.Max(1, peakWindow))
            ReinitBuffers();
    }

    public void ReinitBuffers()
    {
        if (recentVel.Length != Math.Max(1, peakWindow))
            recentVel = new Vector2[Math.Max(1, peakWindow)];
        ForgetVelocities();
    }

    private void ForgetVelocities() => (recentVelIndex, recentVelCount) = (0, 0);

    private void Remember(Vector2 velocity)
    {
        recentVel[recentVelIndex] = velocity;
        recentVelIndex = (recentVelIndex + 1) % recentVel.Length;
        recentVelCount = Math.Min(recentVelCount + 1, recentVel.Length);
    }

    /// <param name="age">0 is the newest.</param>
    private Vector2 Recent(int age) => recentVel[(recentVelIndex - 1 - age + 2 * recentVel.Length) % recentVel.Length];

    private Vector2 ReleaseVelocity() => recentVelCount == 0 ? touchMomentum : releaseMode switch
    {
        ReleaseVelocityMode.Peak => MeanOfFastest(1),
        ReleaseVelocityMode.TopKAverage => MeanOfFastest(Math.Clamp(topK, 1, recentVelCount)),
        ReleaseVelocityMode.WeightedAverage => WeightedMean(1 - Math.Clamp(weightedAlpha, 0, 1)),
        _ => WeightedMean(1),
    };

    /// <summary>
    /// A fallOff of 1 gives the plain mean. A weightedAlpha of 0.6 gives 0.4, so the weights from
    /// the newest back are 1, 0.4, 0.16. Needs at least one remembered velocity, or it divides by
    /// zero.
    /// </summary>
    private Vector2 WeightedMean(float fallOff)
    {
        var (sum, weights, weight) = (Vector2.Zero, 0f, 1f);
        for (var age = 0; age < recentVelCount; age++, weight *= fallOff)
        {
            sum += weight * Recent(age);
            weights += weight;
        }
        return sum / weights;
    }

    /// <summary>
    /// The count must lie between 1 and recentVelCount, because the sum is divided by it.
    /// </summary>
    private Vector2 MeanOfFastest(int count)
    {
        var samples = new Vector2[recentVelCount];
        for (var age = 0; age < samples.Length; age++)
            samples[age] = Recent(age);
        // The newest among equals comes first.
        return samples.OrderByDescending(static sample => sample.LengthSquared()).Take(count).Aggregate(Vector2.Add) / count;
    }
}
