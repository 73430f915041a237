using System.Diagnostics;
using System.Globalization;
using Card = Quarnvale.RunModifierScript.Identifier;

namespace Quarnvale.Desktop;

/// <summary>
/// For a picture of a screen, or to measure it: opens it in a run that is thrown away, and prints how long the longest frame took
/// meanwhile.
/// </summary>
internal sealed class ScreenOnShow : IDisposable
{
    private const double SecondsInRoom = 1.5;
    private const double SecondsOfOpening = 1;
    private const double SecondsOfPage = 0.25;

    private readonly string name;
    private readonly Action open;
    private readonly Action? leaf;
    private readonly int pages;
    private readonly string folder = Directory.CreateTempSubdirectory("quarnvale-").FullName;
    private double roomSince;
    private double openSince;
    private long lastStep;
    private double longest;
    private int leafed;
    private bool isPrinted;

    /// <param name="leaf">After the opening, so many times.</param>
    private ScreenOnShow(string name, Action open, Action? leaf = null, int pages = 0)
    {
        (this.name, this.open, this.leaf, this.pages) = (name, open, leaf, pages);
        Application.DataFolder = folder;
    }

    /// <summary>With a third of the cards in it. Before the game is opened.</summary>
    public static ScreenOnShow DeckBox() => new("deck box opening", static () =>
    {
        for (var card = Card.defaultModifier; card < Card.count; card += 3)
            Data.GameData.RunModifier_UnlockedTimes_Set(card, 1);
        GameplayMaster.FCall_DeckBoxOpen();
    });

    /// <summary>Leafs through the whole collection. Before the game is opened.</summary>
    public static ScreenOnShow Terminal() => new(
        "terminal's pages turning", GameplayMaster.FCall_Terminal_Login, static () => TerminalScript.instance!.pageIndex++, pages: 17);

    /// <summary>After each step and before it is drawn.</summary>
    public void Step()
    {
        if (Level.CurrentSceneIndex != Level.SceneIndex.Game)
            return;
        roomSince = roomSince == 0 ? Clock.Time : roomSince;
        if (DialogueScript.IsEnabled())
            DialogueScript.Close();
        var now = Stopwatch.GetTimestamp();
        if (openSince == 0 && Clock.Time > roomSince + SecondsInRoom)
        {
            openSince = Clock.Time;
            open();
        }
        else if (openSince > 0 && !isPrinted)
        {
            longest = Math.Max(longest, Stopwatch.GetElapsedTime(lastStep, now).TotalMilliseconds);
            var shown = Clock.Time - openSince - SecondsOfOpening;
            if (leafed < pages && shown > leafed * SecondsOfPage)
            {
                leafed++;
                leaf!();
            }
            isPrinted = shown > pages * SecondsOfPage;
            if (isPrinted)
                Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"longest frame, {name}: {longest:0.###} ms"));
        }
        lastStep = now;
    }

    public void Dispose()
    {
        PlatformDataMaster.FinishAtOnce();
        Directory.Delete(folder, recursive: true);
    }
}
