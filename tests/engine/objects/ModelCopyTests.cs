/*
 * Checks that CopyLook yields an object that shows and animates like its source, carries no Runner
 * and does not depend on the source.
 */
namespace Quarnvale.Tests;

public sealed class ModelCopyTests : EngineTest
{
    [Fact]
    public void A_copy_looks_the_same_goes_on_by_itself_and_has_no_behaviour()
    {
        var (charm, gem) = (new GameObject("charm") { Layer = 3 }, new GameObject("gem"));
        var material = new Material("glass");
        gem.Transform.LocalPosition = new(0, 1, 0);
        gem.Add(new MeshRenderer { Mesh = new("gem"), Material = material });
        gem.Add(new Label { Text = "7", FontSize = 0.3f });
        charm.Add(new Runner());
        charm.Add(new Animator()).Add(new("turn", 2, (thing, time) => thing.Transform.LocalEulerAngles = new(0, time * 90, 0)));
        charm.Transform.Hang(gem);
        World.Add(charm);
        // Five frames of 0.1 s bring the clip to 0.5 s, so at 90 degrees a second the charm stands
        // at 45 when it is copied.
        Step(5);

        var copy = World.Add(charm.CopyLook());
        // With the source gone, the further turn from 45 to 90 can come only from the copy's own
        // animation.
        charm.Destroy();
        Assert.Equal(45, copy.Transform.LocalEulerAngles.Y, 3);
        Step(5);
        Assert.Equal(90, copy.Transform.LocalEulerAngles.Y, 3);
        Assert.Equal((3, 0), (copy.Layer, copy.GetAllInChildren<Runner>().Count));

        var copiedGem = copy.FindChild("gem")!;
        Assert.Equal(new(0, 1, 0), copiedGem.Transform.LocalPosition);
        Assert.Equal(("7", 0.3f), (copiedGem.Get<Label>()!.Text, copiedGem.Get<Label>()!.FontSize));
        Assert.Same(material, copiedGem.Get<MeshRenderer>()!.Material);
    }
}
