/*
 * Checks which patterns the slot machine finds in a grid and what they are worth, without turning
 * a reel. The constructor puts a bare machine into the world beside a run. Search then writes a
 * grid into its lines, drives the search coroutine to its end and turns the found patterns into
 * text such as "vertical3 L 2": kind, symbol and coins. Coins asks the machine for the total of
 * the latest search, so it has to be read after one.
 */
namespace Quarnvale.Tests;

/// <summary>Searches on a machine that stands alone, with a grid written by hand.</summary>
public sealed class PatternSearchTests : IDisposable
{
    /// <summary>
    /// A letter's place is the number of its symbol kind, both when a grid is written and when a
    /// result is read. Reordering the letters changes the meaning of every grid here.
    /// </summary>
    private const string Letters = "LCTBD$769";

    private readonly Run run = new();
    private readonly SlotMachineScript machine = new();

    public PatternSearchTests() => World.Add(MachineObject());

    /// <summary>
    /// Coins are the symbol's worth times the pattern's: L is worth 2 and an eye 8, which makes 16;
    /// 7 is worth 7 and a triangle 7, which makes 49.
    /// </summary>
    [Theory]
    [InlineData("LTBD$ CCCCC LTBD$", "horizontal5 C 6")]
    [InlineData("LTBD$ LCTBD LD$7C", "vertical3 L 2")]
    [InlineData("B$T7B LBTC7 C7BLB", "diagonal3 B 3")]
    [InlineData("B$T7D LC7T7 L7LCL", "diagonal3 7 7")]
    [InlineData("TLBLB L7L7L CLBL$", "diagonal3 L 2, diagonal3 L 2")]
    [InlineData("TLTLT LLTLL TLTLT", "vertical3 L 2, vertical3 L 2, vertical3 T 3")]
    [InlineData("BLLLB LLBLL BLLLB", "eye L 16")]
    [InlineData("B$7$B $7$7$ 77777", "triangle 7 49")]
    [InlineData("TTTTB LCDD7 $7$7L", "horizontal4 T 6")]
    public void Larger_patterns_hide_what_they_contain(string grid, string expected) => Assert.Equal(expected, Search(grid));

    [Fact]
    public void A_full_grid_scores_from_lines_to_jackpot()
    {
        const string lines = "vertical3 B 3, vertical3 B 3, vertical3 B 3, diagonal3 B 3, diagonal3 B 3, horizontal5 B 9, ";
        const string shapes = "triangle B 21, triangleInverted B 21, eye B 24, jackpot B 30";
        Assert.Equal(lines + shapes, Search("BBBBB BBBBB BBBBB"));

        // With two more shapes available, the vertical3 and diagonal3 entries vanish from the same
        // grid, while horizontal5 and the larger shapes stay.
        GameplayData.PatternsAvailable_Add(PatternScript.Kind.snakeUpDown);
        GameplayData.PatternsAvailable_Add(PatternScript.Kind.snakeDownUp);
        Assert.Equal(
            "horizontal5 B 9, triangle B 21, triangleInverted B 21, snakeUpDown B 21, snakeDownUp B 21, eye B 24, jackpot B 30",
            Search("BBBBB BBBBB BBBBB"));
    }

    [Fact]
    public void Repetitions_are_records_of_their_own()
    {
        // Two repetitions on top of the first scoring make three records. Sixes still get a single
        // one, as the last search shows.
        PowerupScript.eternityRepetitionsCounter = 2;
        Assert.Equal("vertical3 L 2, vertical3 L 2, vertical3 L 2", Search("LTBD$ LCTBD LD$7C"));
        Assert.True(SlotMachineScript.IsAllSamePattern());
        Assert.Equal("horizontal3 6 1", Search("LTBD$ C666C LTBD$"));
    }

    [Fact]
    public void Three_sixes_take_what_the_round_has_earned_and_hide_all_else()
    {
        GameplayData.RoundEarnedCoinsSet(40);
        // This result is dropped. Its horizontal5 would show up below if the biggest pattern were
        // carried over from an earlier search.
        Search("77777 LTBD$ LTBD$");
        Assert.Equal("horizontal3 6 1", Search("77777 C666C LTBD$"));
        Assert.Equal(-40, Coins);
        Assert.False(SlotMachineScript.IsAllSamePattern());
        Assert.Equal(PatternScript.Kind.horizontal3, SlotMachineScript.GetBiggestPatternScored());

        Assert.Equal("horizontal3 9 1", Search("77777 C999C LTBD$"));
        Assert.Equal(40, Coins);
    }

    [Fact]
    public void The_last_jackpot_gives_back_what_sixes_took()
    {
        run.Record.runModifierPicked = RunModifierScript.Identifier._666DoubleChances_JackpotRecovers;
        PowerupScript.eternityRepetitionsCounter = 1;
        // The 500 come on top of the last of the two jackpot records: 30 + 500 = 530. The second
        // search finds them again, so searching doesn't use them up.
        machine._666RoundLostCoinsAdd(-500);
        for (var search = 0; search < 2; search++)
            Assert.EndsWith("jackpot B 30, jackpot B 530", Search("BBBBB BBBBB BBBBB"));
    }

    [Fact]
    public void Values_count_in_hundredths_however_large_they_are()
    {
        GameplayData.AllSymbolsMultiplierSet(3);
        GameplayData.AllPatternsMultiplierSet(2);
        Assert.Equal(3 * 5 * 2, SlotMachineScript._ComputePatternValue(PatternScript.Kind.horizontal3, SymbolScript.Kind.diamond));
        // The extra joins the pattern's own 1 to make 2.509, counted as 250 hundredths: 30 * 250 /
        // 100 = 75.
        GameplayData.Pattern_ValueExtra_Set(PatternScript.Kind.horizontal3, 1.509);
        Assert.Equal(3 * 5 * 2 * 250 / 100, SlotMachineScript._ComputePatternValue(PatternScript.Kind.horizontal3, SymbolScript.Kind.diamond));
        GameplayData.Pattern_ValueExtra_Set(PatternScript.Kind.horizontal3, double.MaxValue);
        Assert.True(SlotMachineScript._ComputePatternValue(PatternScript.Kind.horizontal3, SymbolScript.Kind.diamond) > 0);
    }

    public void Dispose() => run.Dispose();

    private BigInteger Coins
    {
        get
        {
            machine.PatternComputation_GetResults(out var coins);
            return coins;
        }
    }

    private string Search(string grid)
    {
        foreach (var (line, text) in machine.lines.Zip(grid.Split(' ')))
            for (var x = 0; x < text.Length; x++)
                line[x] = (SymbolScript.Kind)Letters.IndexOf(text[x]);
        var search = machine.PatternsCompute_Coroutine();
        // What the coroutine yields is ignored, so the search ends within this call and no frame
        // passes.
        while (search.MoveNext())
        {
        }
        return string.Join(", ", machine.GetPatternsEnabled().Select(found => $"{found.patternKind} {Letters[(int)found.symbolKind]} {found.coins}"));
    }

    private GameObject MachineObject()
    {
        var thing = new GameObject("Machine");
        thing.Add(machine);
        return thing;
    }
}
