namespace Quarnvale;

/// <summary>
/// The small seeded generator behind every draw that decides a run. Each draw takes exactly one step. All scaling is in
/// single precision: its rounding is part of the sequence.
/// </summary>
public sealed class Rng
{
    private const uint LastStateIndex = 2147483645;
    private const float OneOver2To32 = 2.3283064e-10f;
    private const float TwoTo32 = 4294967296f;

    // Saved under these names.
    public uint seed;
    public uint stateIndex;
    public uint randomNumber;

    public Rng(int seed) => SetState(seed);

    public Rng(int seed, uint stateIndex) => SetState(seed, stateIndex);

    /// <summary>From 0 up to, but never, 1.</summary>
    public float Value
    {
        get
        {
            // The largest states round up to 2^32.
            var scaled = (float)Raw();
            return (scaled >= TwoTo32 ? 0f : scaled) * OneOver2To32;
        }
    }

    public bool FlipCoin => Range(0, 2) > 0;

    public void SetState(int seed)
    {
        this.seed = unchecked((uint)seed);
        stateIndex = 0;
        randomNumber = this.seed;
    }

    /// <summary>
    /// Takes <paramref name="stateIndex"/> steps from the seed, counting on from that index: not the state of a fresh
    /// stream after as many draws.
    /// </summary>
    public void SetState(int seed, uint stateIndex)
    {
        SetState(seed);
        this.stateIndex = stateIndex;
        for (var step = 0u; step < stateIndex; step++)
            Raw();
    }

    public uint Raw()
    {
        unchecked
        {
            var state = randomNumber;
            randomNumber = seed
                ^ (stateIndex + state)
                ^ uint.RotateLeft(state, 21)
                ^ uint.RotateLeft(state, 31)
                ^ uint.RotateLeft(state, 13)
                ^ uint.RotateLeft(state, 1);
        }
        stateIndex = stateIndex >= LastStateIndex ? 0 : stateIndex + 1;
        return randomNumber;
    }

    public int Range(int min, int maxExcluded) => unchecked(min + (int)MathF.Floor(Value * (maxExcluded - min)));

    public float Range(float min, float maxExcluded) => (maxExcluded - min) * Value + min;

    public int NumI(int n) => Range(0, n);

    public float NumF(float n) => Range(0f, n);

    public T Choose<T>(params ReadOnlySpan<T> elements) => elements[Range(0, elements.Length)];

    public T Choose<T>(List<T> elements) => elements[Range(0, elements.Count)];

    public uint SeedInternalGet() => seed;
}
