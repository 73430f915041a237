using System.Globalization;

namespace Quarnvale;

/// <remarks>The run's seed and the streams that start from it.</remarks>
public sealed partial class GameplayData
{
    /// <summary>Taken by new runs in place of a random seed. They stay ordinary runs, unlike those from a typed seed.</summary>
    public static int? FreshSeed { get; set; }

    /// <summary>Not between the end of a run and the next room: then there is nothing to go on with.</summary>
    public bool HasBegun => rngRunMod is not null;

    public static int SeedGet() => Instance?.seed ?? 0;

    public static uint SeedGetAsUInt() => unchecked((uint)SeedGet());

    public static string SeedGetAsString() => SeedGetAsUInt().ToString("0000000000", CultureInfo.InvariantCulture);

    /// <summary>Whether a result with this seed may count: only who has everything plays with the full set of charms.</summary>
    public static bool SeedIsVerifiable() =>
        Data.GameData.inst is { goodEndingCounter: > 0 } progress
        && PowerupScript.all.Count > 0
        && progress.PowerupRealInstances_AreAllUnlocked();

    public static void SeedInitRandom() =>
        SeedInitSpecific(FreshSeed ?? MixSeed(Chance.Range(int.MinValue, int.MaxValue), Chance.Range(5, 10)));

    public static void SeedInitSpecific(int seed)
    {
        if (Instance is not { } run)
            return;
        run.seed = seed;
        run.RngEnsure(resetForNewGame: true);
    }

    /// <summary>Starts all streams from the seed, or, in a loaded run, only those that the file lacks.</summary>
    public void RngEnsure(bool resetForNewGame)
    {
        Ensure(ref rngRunMod, resetForNewGame);
        Ensure(ref rngSymbolsMod, resetForNewGame);
        Ensure(ref rngPowerupsMod, resetForNewGame);
        Ensure(ref rngSymbolsChance, resetForNewGame);
        Ensure(ref rngCards, resetForNewGame);
        Ensure(ref rngPowerupsAll, resetForNewGame);
        Ensure(ref rngAbilities, resetForNewGame);
        Ensure(ref rngDrawers, resetForNewGame);
        Ensure(ref rngStore, resetForNewGame);
        Ensure(ref rngStoreChains, resetForNewGame);
        Ensure(ref rngPhone, resetForNewGame);
        Ensure(ref rngSlotMachineLuck, resetForNewGame);
        Ensure(ref rng666, resetForNewGame);
        Ensure(ref rngGarbage, resetForNewGame);
        PowerupsRngEnsure(resetForNewGame);
    }

    /// <summary>Whoever only rebuilds what was there before may draw, but changes nothing of what the run will bring.</summary>
    /// <returns>Takes back all draws since this call.</returns>
    public Action RememberStreams()
    {
        var places = Streams().Select(static stream => (Stream: stream, stream.stateIndex, stream.randomNumber)).ToArray();
        return () =>
        {
            foreach (var (stream, stateIndex, randomNumber) in places)
                (stream.stateIndex, stream.randomNumber) = (stateIndex, randomNumber);
        };
    }

    public void PowerupsRngEnsure(bool resetForNewGame)
    {
        foreach (var charm in _EnsurePowerupDataArray(this))
            Ensure(ref charm.charmSpecificRng, resetForNewGame);
    }

    private static int MixSeed(int first, int mix)
    {
        var seed = unchecked((uint)first);
        for (var round = 0; round < mix; round++)
        {
            seed = unchecked((uint)first ^ (seed + (uint)mix))
                ^ uint.RotateLeft(seed, 31)
                ^ uint.RotateLeft(seed, 21)
                ^ uint.RotateLeft(seed, 13)
                ^ uint.RotateLeft(seed, 1);
        }
        return unchecked((int)seed);
    }

    private IEnumerable<Rng> Streams() =>
    [
        rngRunMod, rngSymbolsMod, rngPowerupsMod, rngSymbolsChance, rngCards, rngPowerupsAll, rngAbilities,
        rngDrawers, rngStore, rngStoreChains, rngPhone, rngSlotMachineLuck, rng666, rngGarbage,
        .. _EnsurePowerupDataArray(this).Select(static charm => charm.charmSpecificRng),
    ];

    private void Ensure(ref Rng stream, bool reset)
    {
        if (reset || stream is null)
            stream = new Rng(seed);
    }
}
