using System.Diagnostics;
using System.Globalization;
using Card = Quarnvale.RunModifierScript.Identifier;

namespace Quarnvale.Desktop;

/// <summary>
/// For a picture of the deck box's screen, or to measure it: opens it with a third of the cards in it, and prints how long the
/// longest frame took meanwhile. The run is thrown away.
/// </summary>
internal sealed class DeckBoxOnShow : IDisposable
{
    private const double SecondsInRoom = 1.5;
    private const double SecondsOfOpening = 1;

    private readonly string folder = Directory.CreateTempSubdirectory("quarnvale-").FullName;
    private double roomSince;
    private double openSince;
    private long lastStep;
    private double longest;
    private bool isPrinted;

    /// <summary>Before the game is opened.</summary>
    public DeckBoxOnShow() => Application.DataFolder = folder;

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
            for (var card = Card.defaultModifier; card < Card.count; card += 3)
                Data.GameData.RunModifier_UnlockedTimes_Set(card, 1);
            GameplayMaster.FCall_DeckBoxOpen();
        }
        else if (openSince > 0 && !isPrinted)
        {
            longest = Math.Max(longest, Stopwatch.GetElapsedTime(lastStep, now).TotalMilliseconds);
            isPrinted = Clock.Time > openSince + SecondsOfOpening;
            if (isPrinted)
                Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"longest frame, deck box opening: {longest:0.###} ms"));
        }
        lastStep = now;
    }

    public void Dispose()
    {
        PlatformDataMaster.FinishAtOnce();
        Directory.Delete(folder, recursive: true);
    }
}
