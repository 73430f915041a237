/*
 * Pins the random streams down to exact numbers, because a saved run stores their positions and
 * must draw the same afterwards. The first tests work on single Rng objects: their steps, ranges,
 * counter and replay. The later ones start a Run and check that its streams share the seed but not
 * their state, and how GameplayData picks and shows that seed.
 */
namespace Quarnvale.Tests;

public sealed class StreamTests
{
    [Theory]
    [InlineData(1, new uint[] { 2149588994, 3290440710, 2854756999, 2143929990 })]
    [InlineData(0, new uint[] { 0, 1, 2149588993, 1145062407 })]
    public void Steps_are_those_of_old_saves(int seed, uint[] expected)
    {
        var stream = new Rng(seed);
        Assert.Equal(expected, expected.Select(_ => stream.Raw()));
    }

    [Fact]
    public void Whole_numbers_are_scaled_in_single_precision()
    {
        var stream = new Rng(12345);
        // The draws of this seed begin 0.50, 0.15, 0.61, 0.81, 0.96; times ten and cut off, they
        // give 5, 1, 6, 8, 9.
        Assert.Equal([5, 1, 6, 8, 9, 4, 0, 7], Enumerable.Range(0, 8).Select(_ => stream.Range(0, 10)));
    }

    [Fact]
    public void Every_draw_takes_one_step_whatever_the_range()
    {
        var stream = new Rng(7);
        Assert.Equal(5, stream.Range(5, 5));
        // Bounds in the wrong order are accepted, and the full int range below has a width that
        // overflows an int. Each call still costs exactly one step, or later draws would shift.
        Assert.InRange(stream.Range(3, 1), 1, 3);
        stream.Range(int.MinValue, int.MaxValue);
        stream.Choose("only", "other");
        Assert.Equal(4u, stream.stateIndex);
    }

    [Fact]
    public void Value_never_reaches_one()
    {
        // With every term but the seed cancelled, this state steps to the largest one.
        var stream = new Rng(0) { seed = uint.MaxValue };
        // As a float the largest uint rounds up to 2^32, and dividing by that would give exactly
        // 1. The expected result is 0.
        Assert.Equal(0f, stream.Value);
    }

    [Fact]
    public void The_counter_starts_again_before_its_sign()
    {
        // The counter goes to 2147483645 and then to 0, so it stays below int.MaxValue.
        var stream = new Rng(1) { stateIndex = 2147483644 };
        stream.Raw();
        Assert.Equal(2147483645u, stream.stateIndex);
        stream.Raw();
        Assert.Equal(0u, stream.stateIndex);
    }

    [Fact]
    public void Replay_counts_on_from_its_index()
    {
        var replayed = new Rng(12345, 3);
        var fresh = new Rng(12345);
        for (var i = 0; i < 3; i++)
            fresh.Raw();
        // Starting at index 3 is not the same as drawing three times: the counter ends at 6, and
        // the number differs too.
        Assert.Equal(6u, replayed.stateIndex);
        Assert.NotEqual(fresh.randomNumber, replayed.randomNumber);
    }

    [Fact]
    public void All_streams_of_a_run_start_alike_and_move_alone()
    {
        using var run = new Run(12345);
        Rng[] streams =
        [
            R.Rng_RunMod, R.Rng_SymbolsMod, R.Rng_PowerupsMod, R.Rng_SymbolsChance, R.Rng_Cards, R.Rng_PowerupsAll, R.Rng_Abilities,
            R.Rng_Drawers, R.Rng_Store, R.Rng_StoreChains, R.Rng_Phone, R.Rng_SlotMachineLuck, R.Rng_666, R.Rng_Garbage,
            .. run.Record.powerupsData!.Select(charm => charm.charmSpecificRng),
        ];
        // The streams all start with equal contents, so this count is reached only if they are
        // separate objects.
        Assert.Equal(14 + (int)PowerupScript.Identifier.count, streams.Distinct().Count());
        // Each stream must still begin with the first number after the ones before it were drawn
        // from.
        foreach (var stream in streams)
            Assert.Equal([0.5045f, 0.1481f, 0.6077f, 0.8103f, 0.9638f], Enumerable.Range(0, 5).Select(_ => MathF.Round(stream.Value, 4)));
    }

    [Fact]
    public void A_seed_is_shown_without_its_sign()
    {
        using var run = new Run(-1);
        // Seeds show as unsigned and padded to ten digits, so -1 becomes 2^32 - 1. Without game
        // data there are ten zeros.
        Assert.Equal("4294967295", GameplayData.SeedGetAsString());
        GameplayData.SeedInitSpecific(7);
        Assert.Equal("0000000007", GameplayData.SeedGetAsString());
        Data.GameData.inst = null;
        Assert.Equal("0000000000", GameplayData.SeedGetAsString());
    }

    [Fact]
    public void New_runs_have_fresh_seeds_unless_one_is_set()
    {
        using var run = new Run();
        // Select is lazy: the twenty seeds are made when they are counted below, which is before
        // FreshSeed is set.
        var seeds = Enumerable.Range(0, 20).Select(_ =>
        {
            GameplayData.SeedInitRandom();
            return GameplayData.SeedGet();
        });
        Assert.Equal(20, seeds.Distinct().Count());
        GameplayData.FreshSeed = 99;
        GameplayData.SeedInitRandom();
        Assert.Equal(99, GameplayData.SeedGet());
    }
}
