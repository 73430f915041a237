/*
 * Checks how the static lookups of AssetMaster choose among the registries that stand, when they
 * run a recipe, what they log, and how a surviving registry deals with its double. Stand puts a
 * registry into the world; the order of standing decides who answers, and disabling or destroying
 * one takes its assets out of reach. Tests that provoke errors compare the list and clear it
 * afterwards.
 */
namespace Quarnvale.Tests;

public sealed class AssetMasterTests : EngineTest
{
    [Fact]
    public void The_registry_that_stands_first_answers_and_asks_recipes_only_once()
    {
        var made = 0;
        var first = Stand(new AssetMaster { textures2D = [Recipe(1)] });
        Stand(new AssetMaster { textures2D = [Recipe(2)] });
        Assert.True(AssetMaster.HasTexture2D("Rust"));
        // Asking whether a name exists must not build anything; the recipe runs at the first Get,
        // and later ones return the same object.
        Assert.Equal(0, made);
        Assert.Equal(1, AssetMaster.GetTexture2D("Rust")!.Width);
        Assert.Same(AssetMaster.GetTexture2D("Rust"), AssetMaster.GetTexture2D("Rust"));
        Assert.Equal(1, made);

        // Off and on again puts the first registry behind the second, whose picture is 2 wide.
        first.Enabled = false;
        first.Enabled = true;
        Assert.Equal(2, AssetMaster.GetTexture2D("Rust")!.Width);

        Recipe<Picture> Recipe(int width) => new("Rust", () =>
        {
            made++;
            return new("Rust", width, 1);
        });
    }

    [Fact]
    public void An_unknown_name_is_an_error_and_another_type_is_not()
    {
        Stand(new AssetMaster { genericsList = [new("Gilded", () => new Material("Gilded"))] });
        Assert.NotNull(AssetMaster.GetGeneric<Material>("Gilded"));
        // A known name with the wrong type gives null and logs nothing, while the small g below is
        // a miss, as names are matched by case.
        Assert.Null(AssetMaster.GetGeneric<Picture>("Gilded"));
        Assert.Empty(Errors);
        Assert.Null(AssetMaster.GetGeneric<Material>("gilded"));
        Assert.Null(AssetMaster.GetMusic("Gilded"));
        Assert.Equal(
            ["ASSET MASTER: generic asset 'gilded' not found inside the asset master system!", "ASSET MASTER: ost 'Gilded' not found inside the asset master system!"],
            Errors);
        Errors.Clear();
    }

    [Fact]
    public void What_is_added_goes_to_the_first_registry_of_its_kind_and_never_replaces()
    {
        SoundClip Clip() => new("SoundTest", new float[10]);
        // No registry stands yet, and the next one is indestructible, which AddSound passes over.
        // Neither clip can be found afterwards.
        AssetMaster.AddSound(Clip());
        Stand(new AssetMaster { iAmIndestructible = true });
        AssetMaster.AddSound(Clip());
        Assert.False(AssetMaster.HasSound("SoundTest"));

        var room = Stand(new AssetMaster());
        var clip = Clip();
        AssetMaster.AddSound(clip);
        // The second clip of that name only leaves a warning; the first one stays.
        AssetMaster.AddSound(Clip());
        Assert.Contains("Warning: ASSET MASTER: sound 'SoundTest' already exists inside the asset master system!", Log.LastLines);
        Assert.Same(clip, AssetMaster.GetSound("SoundTest"));
        room.GameObject.Destroy();
        Assert.False(AssetMaster.HasSound("SoundTest"));
    }

    [Fact]
    public void A_second_copy_of_a_surviving_registry_removes_itself()
    {
        AssetMaster Shared(int width) => new() { iAmIndestructible = true, textures2D = [new("Rust", () => new("Rust", width, 1))] };
        var first = Stand(Shared(1), "Shared");
        var second = Stand(Shared(2), "Shared");
        Assert.False(second.Exists());
        Assert.Equal([first], AssetMaster.list);
        Assert.Equal("[INDESTRUCTIBLE] Shared", first.GameObject.Name);
        // With the survivor off nobody answers, so the double took its own recipe along when it
        // went.
        first.Enabled = false;
        Assert.False(AssetMaster.HasTexture2D("Rust"));
    }
}
