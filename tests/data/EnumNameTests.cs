/*
 * Checks how enum names and JSON records are read from saved text, and what is logged when a text
 * can't be read. The log of each test starts empty, and since xUnit makes a new instance for each
 * case, its count belongs to that case alone. The shared static state is reset before and after.
 */
namespace Quarnvale.Tests;

public sealed class EnumNameTests : IDisposable
{
    private readonly List<string> log = [];

    public EnumNameTests()
    {
        StaticState.Reset();
        Log.Written += (_, text) => log.Add(text);
    }

    public void Dispose() => StaticState.Reset();

    /// <summary>
    /// Names are trimmed but must match in case, and a number is taken as well, so 3 is bell. An
    /// empty place between or after commas costs a warning; lemon,,bell, has two. A text that is
    /// empty as a whole, or null, is just an empty list.
    /// </summary>
    [Theory]
    [InlineData("lemon,bell", new[] { SymbolScript.Kind.lemon, SymbolScript.Kind.bell }, 0)]
    [InlineData("lemon,,bell,", new[] { SymbolScript.Kind.lemon, SymbolScript.Kind.bell }, 2)]
    [InlineData(" lemon , 3", new[] { SymbolScript.Kind.lemon, SymbolScript.Kind.bell }, 0)]
    [InlineData("Lemon,bell", new[] { SymbolScript.Kind.bell }, 1)]
    [InlineData("", new SymbolScript.Kind[0], 0)]
    [InlineData(null, new SymbolScript.Kind[0], 0)]
    public void Lists_leave_out_what_nobody_knows(string? text, SymbolScript.Kind[] expected, int warnings)
    {
        Assert.Equal(expected, PlatformDataMaster.EnumListFromString<SymbolScript.Kind>(text, ','));
        Assert.Equal(warnings, log.Count);
    }

    [Fact]
    public void An_empty_text_may_leave_a_list_alone()
    {
        // The list starts with an entry so that being left alone and being emptied look different.
        List<SymbolScript.Kind> list = [SymbolScript.Kind.six];
        PlatformDataMaster.EnumListFromString("", list, affectListOnlyIfDataAvailable: true, ',');
        Assert.Single(list);
        PlatformDataMaster.EnumListFromString("", list, affectListOnlyIfDataAvailable: false, ',');
        Assert.Empty(list);
    }

    /// <summary>
    /// Enum.Parse itself accepts names with commas between them and joins their values into one.
    /// Here such a text has to give the fallback.
    /// </summary>
    [Fact]
    public void One_entry_is_never_several() => Assert.Equal(
        SymbolScript.Kind.undefined, PlatformDataMaster.EnumEntryFromString("lemon,bell", SymbolScript.Kind.undefined));

    [Theory]
    [InlineData("", false)]
    [InlineData("""{ "seed": 12""", true)]
    [InlineData("""{ "seed": "twelve" }""", true)]
    public void Broken_text_is_an_error_and_no_text_is_none(string json, bool expected)
    {
        // All three texts give null, so only the error flag and the log tell a broken text from a
        // missing one.
        Assert.Null(PlatformDataMaster.FromJson<GameplayData>(json, out var error));
        Assert.Equal(expected, error);
        Assert.Equal(expected, log.Any(line => line.StartsWith(
            "PlatformDataMaster.FromJson(): error while parsing from json. Probably corrupted input? ")));
    }

    [Fact]
    public void Records_besides_a_run_are_read_without_being_constructed()
    {
        var read = PlatformDataMaster.FromJson<Data.GameData>("""{ "runsDone": 3, "gameplayData": { "seed": 4 } }""", out _)!;
        // The text doesn't name tutorialQuestionEnabled or maxSpins. The outer record is left with
        // false, while the run inside it gets its 7 from being constructed.
        Assert.Equal((3, false), (read.runsDone, read.tutorialQuestionEnabled));
        Assert.Equal((4, 7), (read.gameplayData.seed, read.gameplayData.maxSpins));
    }
}
