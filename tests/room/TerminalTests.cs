using static Quarnvale.Controls;
using static Quarnvale.PowerupScript;
using static Quarnvale.TerminalScript;

namespace Quarnvale.Tests;

public sealed class TerminalTests
{
    private static TerminalScript Terminal => TerminalScript.instance!;

    private static string[] Shown => [.. Terminal.navigationButtons_PowerupNodes
        .Select(static node => node.PowerupAssigned_Get()).OfType<PowerupScript>().Select(static charm => charm.identifier.ToString())];

    [Fact]
    public void Dump()
    {
        using var game = LoggedIn();
        var lines = new List<string>();
        foreach (var charm in Terminal.allPowerups.ToArray())
        {
            PowerupScript.Unlock(charm.identifier);
        }
        while (Data.GameData.inst!.TerminaNotification_GetFirst(remove: true) is not null) { }
        for (var i = 0; i < 201; i++)
        {
            (Terminal.pageIndex, Terminal.nodeIndex) = (i / 12, i % 12);
            game.Step();
            var h = Terminal.hoveredPowerup!;
            lines.Add($"{h.identifier} | {Terminal.inspector_TitleText!.Text} [{Terminal.inspector_TitleText.RenderedFontSize:0.000}] | {Terminal.inspector_DescriptionText!.Text} [{Terminal.inspector_DescriptionText.RenderedFontSize:0.0000}] | {Terminal.inspector_UnlockInfosText!.Text} [{Terminal.inspector_UnlockInfosText.RenderedFontSize:0.0000}]");
        }
        File.WriteAllLines("/tmp/terminal-dump.txt", lines);
        Assert.Empty(game.Errors);
    }

    private static HeadlessGame LoggedIn()
    {
        var game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();
        game.Run(seconds: 0.6);
        GameplayMaster.FCall_Terminal_Login();
        game.Run(seconds: 1);
        return game;
    }
}
