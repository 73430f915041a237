/*
 * Checks that the pool of CharmUiRenderer hands out icons that fit the latest request, however
 * they were used before. xUnit builds a new instance for each test, so each starts its own
 * headless game, and Dispose ends it. The tests get icons through PoolSpawn, give them back with
 * PoolDestroy, and then look at what the next PoolSpawn returns.
 */
using Charm = Quarnvale.PowerupScript.Identifier;

namespace Quarnvale.Tests;

public sealed class CharmIconTests : IDisposable
{
    private readonly HeadlessGame game = HeadlessGame.Start(new() { Scene = Level.SceneIndex.Game });
    private readonly Transform screen = World.Add(new GameObject("Screen")).Transform;
    private readonly PowerupScript charm = PowerupScript.GetPowerup_Quick(Charm.LuckyCat)!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void An_icon_that_was_given_back_comes_again_as_whoever_asks_wants_it()
    {
        var first = Icon(0.4f, "full");
        var second = Icon(0.4f, null);
        Assert.NotSame(first, second);
        CharmUiRenderer.PoolDestroy(first);
        Assert.False(first.GameObject.ActiveSelf);

        var room = World.Add(new GameObject("Another screen")).Transform;
        // This request differs from the first in parent, layer, text, counter and drawer sign, so
        // a value left over from "full" would show.
        var again = CharmUiRenderer.PoolSpawn(charm.identifier, 7, room, false, 2, 0, true, true, null, "3")!;
        Assert.Same(first, again);
        Assert.Equal((room, 7, "", "3", true), (again.Transform.Parent, again.text!.GameObject.Layer, again.text.Text, again.textCounter!.Text, again.drawerIconObj!.ActiveSelf));
        // A charm without a modifier never changes its colours.
        game.Run(0.4);
        Assert.Same(charm.materialDefault, again.myMeshRenderer!.Material);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Its_longest_side_is_as_long_as_asked_and_it_turns_round_its_middle_wherever_the_charm_lies()
    {
        charm.Transform.LocalEulerAngles = new(65, 20, 0);
        charm.Transform.LocalScale = new(1.5f);
        // An icon of size 3 goes back first, so the next one must shed that size to measure 0.4.
        CharmUiRenderer.PoolDestroy(Icon(3, null));
        var icon = Icon(0.4f, null);
        // The bounds run along the world's axes, so a turned mesh would measure differently. The
        // icon's own turn and scale are cleared, which leaves the odd pose of the charm as the
        // thing under test.
        icon.meshRotatorTr!.LocalEulerAngles = Vector3.Zero;
        icon.Transform.LocalScale = Vector3.One;
        var (min, max) = icon.myMeshRenderer!.WorldBounds;
        var size = max - min;
        Assert.Equal(0.4f, Math.Max(size.X, Math.Max(size.Y, size.Z)), 0.001f);
        Assert.Equal(0, Vector3.Distance(icon.Transform.Position, (min + max) / 2), 0.001f);
    }

    [Fact]
    public void Icons_that_went_with_their_scene_are_made_anew()
    {
        var icon = Icon(1, null);
        CharmUiRenderer.PoolDestroy(icon);
        // The pool now holds an icon whose object is gone. Spawning must notice that and return
        // one that exists.
        icon.GameObject.Destroy();
        Assert.True(Icon(1, null).Exists());
    }

    private CharmUiRenderer Icon(float scale, string? text) =>
        CharmUiRenderer.PoolSpawn(charm.identifier, 0, screen, true, scale, 0.5f, false, false, text, null)!;
}
