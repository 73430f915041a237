/*
 * Waits in the room, opens one screen, turns its pages if it has some, and prints the longest
 * frame once. The factories supply what to open and turn; Step, called once a frame, moves through
 * these stages by the times kept in the fields. Clock.Time decides when a stage begins, while
 * Stopwatch measures the frames.
 */
using System.Diagnostics;
using System.Globalization;
using Card = Quarnvale.RunModifierScript.Identifier;

namespace Quarnvale.Desktop;

/// <summary>A screen: opens it, and prints how long the longest frame took meanwhile.</summary>
internal sealed class ScreenOnShow : RoomOnShow
{
    private const double SecondsInRoom = 1.5;
    private const double SecondsOfOpening = 1;
    private const double SecondsOfPage = 0.25;

    private readonly string opening;
    private readonly Action open;
    private readonly Action? leaf;
    private readonly int pages;
    /// <summary>
    /// Zero means not yet, here and in openSince.
    /// </summary>
    private double roomSince;
    private double openSince;
    private long lastStep;
    private double longest;
    private int leafed;
    private bool isPrinted;

    /// <param name="opening">Names the longest frame.</param>
    /// <param name="leaf">After the opening, so many times.</param>
    private ScreenOnShow(string name, string opening, Action open, Action? leaf = null, int pages = 0)
        : base(name) => (this.opening, this.open, this.leaf, this.pages) = (opening, open, leaf, pages);

    /// <summary>With a third of the cards in it.</summary>
    public static ScreenOnShow DeckBox() => new("deck box open", "deck box opening", static () =>
    {
        for (var card = Card.defaultModifier; card < Card.count; card += 3)
            Data.GameData.RunModifier_UnlockedTimes_Set(card, 1);
        GameplayMaster.FCall_DeckBoxOpen();
    });

    /// <summary>Leafs through the whole collection.</summary>
    public static ScreenOnShow Terminal() => new(
        "terminal open", "terminal's pages turning", GameplayMaster.FCall_Terminal_Login, static () => TerminalScript.instance!.pageIndex++, pages: 17);

    public override void Step()
    {
        if (Level.CurrentSceneIndex != Level.SceneIndex.Game)
            return;
        roomSince = roomSince == 0 ? Clock.Time : roomSince;
        if (DialogueScript.IsEnabled())
            DialogueScript.Close();
        // Taken before open runs, so the time spent opening counts towards the first measured
        // frame.
        var now = Stopwatch.GetTimestamp();
        if (openSince == 0 && Clock.Time > roomSince + SecondsInRoom)
        {
            openSince = Clock.Time;
            open();
        }
        else if (openSince > 0 && !isPrinted)
        {
            longest = Math.Max(longest, Stopwatch.GetElapsedTime(lastStep, now).TotalMilliseconds);
            // Negative during the first second, which holds back both pages and printing.
            var shown = Clock.Time - openSince - SecondsOfOpening;
            // At most one page a step. The first turns after 1 s, the 17th after 1 + 16 * 0.25 = 5
            // s; a screen without pages never gets here, so leaf may be null.
            if (leafed < pages && shown > leafed * SecondsOfPage)
            {
                leafed++;
                leaf!();
            }
            // With 17 pages this comes after 5.25 s, with none after 1 s; from then on nothing
            // more is measured.
            isPrinted = shown > pages * SecondsOfPage;
            if (isPrinted)
                Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"longest frame, {opening}: {longest:0.###} ms"));
        }
        lastStep = now;
    }
}
