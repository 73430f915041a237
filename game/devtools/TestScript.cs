namespace Quarnvale;

/// <summary>
/// Draws how evenly the game's seeded numbers fall: 10,000 of them in 100 bars. R draws the same again, + takes another seed, I
/// draws slowly or fast, F writes one more number to the log.
/// </summary>
public sealed class TestScript : Component
{
    /// <summary>Bars, each for a hundredth of what can come.</summary>
    public const int RANGE = 100;

    public const int MAX_ITERATIONS = 10_000;

    /// <summary>Numbers in one step of the slow way.</summary>
    public const int SLOW_ITERATIONS_BATCHES = 1;

    /// <summary>Seconds.</summary>
    public const float WAIT_BETWEEN_ITERATION_BATCHES = 0.2f;

    private const string Generating = "\ngenerating...";
    private const float BarWidth = 0.1f;
    private const float Floor = 0.05f;

    public bool iterateSlowly;

    /// <summary>Makes one bar, of unit height around its origin.</summary>
    public required Func<GameObject> InstanceToClone;

    public required Label text;

    public readonly Transform[] graphColumns = new Transform[RANGE];
    public readonly int[] graphsCounter = new int[RANGE];

    private int seed = int.MinValue;
    private Rng? randomInst;
    private Routine? run;

    public void GraphShow()
    {
        run?.Stop();
        run = StartRoutine(Run());
    }

    /// <summary>The bar that the next number belongs to.</summary>
    public int GetRndVal() => (int)(randomInst!.Value * RANGE);

    public void TextReset() => text.Text = randomInst is null
        ? "No rng inst"
        : $"seed: {randomInst.SeedInternalGet()}\ninterations: {MAX_ITERATIONS} - range: D{RANGE} - Iter spd (I key): "
            + (iterateSlowly ? $"Slow({SLOW_ITERATIONS_BATCHES})" : "Fast");

    protected override void Start()
    {
        for (var i = 0; i < RANGE; i++)
        {
            var bar = InstanceToClone();
            Transform.Hang(bar);
            graphColumns[i] = bar.Transform;
        }
        GraphShow();
    }

    protected override void Update()
    {
        var keys = Input.Devices;
        if (keys.TypedText.Contains('+'))
        {
            seed = Chance.Range(int.MinValue, int.MaxValue);
            GraphShow();
        }
        if (keys.WentDown(Key.R))
            GraphShow();
        if (keys.WentDown(Key.I))
        {
            iterateSlowly = !iterateSlowly;
            GraphShow();
        }
        if (keys.WentDown(Key.F) && randomInst is not null)
            Log.Message($"Value: {randomInst.Value}");
    }

    private IEnumerator<Wait> Run()
    {
        Log.Message("Started");
        yield return Wait.NextFrame;
        randomInst = new(seed, 0);
        TextReset();
        text.Text += Generating;
        Array.Clear(graphsCounter);
        ShowBars();

        if (iterateSlowly)
        {
            for (var i = 0; i < MAX_ITERATIONS; i += SLOW_ITERATIONS_BATCHES)
            {
                Draw(SLOW_ITERATIONS_BATCHES);
                yield return Wait.Seconds(WAIT_BETWEEN_ITERATION_BATCHES);
            }
        }
        else
        {
            yield return Wait.Seconds(WAIT_BETWEEN_ITERATION_BATCHES);
            Draw(MAX_ITERATIONS);
        }
        text.Text = text.Text.Replace(Generating, "", StringComparison.Ordinal);
    }

    private void Draw(int count)
    {
        for (var i = 0; i < count; i++)
            graphsCounter[GetRndVal()]++;
        ShowBars();
    }

    private void ShowBars()
    {
        for (var i = 0; i < RANGE; i++)
        {
            var height = graphsCounter[i] * 0.1f;
            graphColumns[i].LocalScale = new(BarWidth, height, 1);
            graphColumns[i].Position = new(i * BarWidth - 5 + BarWidth / 2, height / 2 + Floor, 0);
        }
    }
}
