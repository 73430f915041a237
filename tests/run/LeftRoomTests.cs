/*
 * Checks that nothing keeps a left room in memory, by watching one of its objects through a weak
 * reference across a death and a garbage collection.
 */
using System.Runtime.CompilerServices;

namespace Quarnvale.Tests;

public sealed class LeftRoomTests
{
    /// <summary>Whatever outlasts a room and still knows one thing of it keeps all of it in memory.</summary>
    [Fact]
    public void A_room_that_was_left_is_forgotten()
    {
        using var game = HeadlessGame.Start().InRoom();
        var room = DieWithCharms(game);
        game.InRoom();
        game.Run(seconds: 2);
        GC.Collect();
        Assert.False(room.IsAlive);
    }

    /// <summary>
    /// Inlined, this method could leave references to the old room in the caller's frame, and the
    /// collection would spare it.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference DieWithCharms(HeadlessGame game)
    {
        foreach (var charm in new[] { PowerupScript.Identifier.LuckyCat, PowerupScript.Identifier.HorseShoe })
            PowerupScript.Equip(charm, isInitializationCall: false, putInNotBoughtListIfFull: false);
        var room = new WeakReference(StatsScript.instance);
        GameplayMaster.DieTry(GameplayMaster.DeathStep.lookAtTrapdoor, callLastChanceCallback: false);
        game.FallIntoNextRun();
        return room;
    }
}
