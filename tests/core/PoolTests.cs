namespace Quarnvale.Tests;

public sealed class PoolTests : EngineTest
{
    private int built;

    public PoolTests()
    {
        Stand(new AssetMaster { prefabs = [new("A", () => Build(false)), new("B", () => Build(false)), new("C", () => Build(false)), new("Off", () => Build(true))] });
        Stand(new Pool());
    }

    [Fact]
    public void The_last_one_given_back_goes_out_first()
    {
        var (a, b) = (Pool.Get("A")!, Pool.Get("A")!);
        Pool.Destroy(a);
        Pool.Destroy(b);
        Pool.Destroy(b);
        Assert.Contains(Log.LastLines, line => line.StartsWith("Warning: POOL: Dude, the game object is already disabled!"));
        Assert.False(a.ActiveSelf);
        Assert.Equal([b, a], [Pool.Get("A")!, Pool.Get("A")!]);
        Assert.True(a.ActiveInHierarchy);
        Assert.Equal(2, built);
        Assert.False(Pool.Get("A") == a || Pool.Get("A") == b);
    }

    [Fact]
    public void What_was_destroyed_while_it_waited_is_never_handed_out()
    {
        var thing = Pool.Get("A")!;
        Pool.Destroy(thing, "B");
        thing.Destroy();
        Assert.True(Pool.Get("B").Exists());

        Pool.Destroy(thing, "");
        Assert.Equal(["You are trying to Pool.destroy(..) a null game object. The prefab name is: NO NAME"], Errors);
        Errors.Clear();
    }

    [Fact]
    public void Copies_are_made_ahead_one_a_frame()
    {
        Pool.Prepare("A", 1);
        Pool.Prepare("B", 2);
        Pool.Prepare("C", 1);
        Pool.Prepare("C", -1);
        var order = "";
        for (var i = 0; i < 5; i++)
        {
            Step();
            order += World.TopLevel.Count == 2 + i + 1 ? World.TopLevel[^1].Name : ".";
        }
        Assert.Equal("ACBB.", order);
        Pool.GetEx("B", automaticallyEnable: false);
        Assert.False(World.TopLevel[^1].ActiveSelf);
        Pool.Get("B");
        Assert.Equal(4, built);
    }

    [Fact]
    public void Spawned_things_stand_where_they_were_asked_for()
    {
        var parent = Stand(new Runner(), at: new(10, 0, 0));
        parent.Transform.LocalEulerAngles = new(0, 90, 0);
        parent.Transform.LocalScale = new(2, 2, 2);

        foreach (var thing in (GameObject[])[Spawn.Instance("A", new(1, 2, 3), parent.Transform)!, Spawn.FromPool("Off", new(1, 2, 3), parent.Transform)!])
        {
            Assert.Same(parent.Transform, thing.Transform.Parent);
            Assert.True(Vector3.Distance(new(1, 2, 3), thing.Transform.Position) < 0.001f);
            Assert.True(Vector3.Distance(Vector3.UnitZ, thing.Transform.Forward) < 0.001f);
            Assert.True(thing.ActiveInHierarchy);
        }
        Assert.Equal(new Vector3(0, 0, 5), Spawn.InstanceMoving3D("A", default, 90, 0, -5)!.Velocity, (a, b) => Vector3.Distance(a, b) < 0.001f);
        Assert.Null(Spawn.FromPoolMoving2D("A", default, Vector2.One));

        Assert.Null(Spawn.FromPool("nobody", default));
        Assert.Single(Errors);
        Errors.Clear();
    }

    private GameObject Build(bool isOff)
    {
        built++;
        var thing = new GameObject("template");
        thing.Add<Body>();
        thing.SetActive(!isOff);
        return thing;
    }
}
