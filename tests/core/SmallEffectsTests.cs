namespace Quarnvale.Tests;

public sealed class SmallEffectsTests : GameClockTest
{
    private static readonly Picture Dot = new("Dot", 1, 1);

    [Theory]
    [InlineData(12, "1 2 0! 1")]
    [InlineData(-12, "2! 1 0 2!")]
    public void Frames_go_round_and_tell_when_an_animation_ends(float speed, string expected)
    {
        var thing = new GameObject("thing");
        var renderer = thing.Add<SpriteRenderer>();
        var ends = "";
        var animator = thing.Add(new FrameAnimator { frameSpeed = speed, animations = [Frames("walk", 3), Frames("rest", 2)], onAnimationEnd = _ => ends = "!" });
        World.Add(thing);
        animator.FrameIndex = 5;
        Assert.Equal("0", renderer.Sprite!.Name + ends);

        var seen = Enumerable.Range(0, 4).Select(_ =>
        {
            ends = "";
            Step(1, 1 / 12.0 + 0.0001);
            return renderer.Sprite!.Name + ends;
        });
        Assert.Equal(expected, string.Join(' ', seen));

        animator.FrameIndex = 2;
        animator.AnimationName = "rest";
        animator.AnimationName = "nothing";
        Assert.Equal((1, "rest", "0"), (animator.AnimationIndex, animator.AnimationName, renderer.Sprite!.Name));
    }

    [Fact]
    public void A_bounce_settles_at_the_objects_own_scale()
    {
        var thing = new GameObject("thing");
        thing.Transform.LocalScale = new(2, 3, 4);
        var bounce = Bounces.OfInterface(thing);
        World.Add(thing);
        Step();
        Assert.Equal(new(2, 3, 4), thing.Transform.LocalScale);

        bounce.SetBounceScale(0.5f);
        Step(1, 1 / 16.0);
        Assert.NotEqual(3, thing.Transform.LocalScale.Y);
        Step(10, 0.1);
        Assert.Equal(new(2, 3, 4), thing.Transform.LocalScale);
    }

    [Fact]
    public void Switching_a_bounce_on_brings_its_own_strength_back()
    {
        var bounce = Stand(new BounceScript { frequencyDecay = 40, additionalScaleDecay = 1 });
        Step(2);
        Assert.False(bounce.Enabled);
        bounce.SetBounceScale(0.05f);
        Assert.Equal((0.1f, 4), (bounce.additionalScale, bounce.bouncesPerSecond));
    }

    [Fact]
    public void Particles_go_back_to_their_pool_when_the_last_has_ended()
    {
        Stand(new AssetMaster { prefabs = [new("Sparks", Sparks)] });
        Stand(new Pool());
        var sparks = Pool.Get("Sparks")!;
        Step(5);
        Tick.Paused = true;
        Step(20);
        Assert.True(sparks.ActiveSelf);
        Tick.Paused = false;
        Step(10);
        Assert.False(sparks.ActiveSelf);
        Assert.Same(sparks, Pool.Get("Sparks"));

        static GameObject Sparks()
        {
            var sparks = new GameObject("sparks");
            sparks.Add<EffectScript>();
            sparks.Transform.Hang(Particles(false)).Hang(Particles(true));
            return sparks;
        }

        static GameObject Particles(bool isOff)
        {
            var particles = new GameObject("particles");
            particles.Add(new ParticleEffect { Burst = 3, PerSecond = 0, Duration = 0.5f, Lifetime = (1, 1) });
            particles.SetActive(!isOff);
            return particles;
        }
    }

    [Fact]
    public void A_palette_is_stepped_through_once()
    {
        var thing = new GameObject("thing");
        thing.Add(new SpriteRenderer { Sprite = new("Dot", Dot) });
        var palette = new Picture("Palette", 4, 1);
        for (var i = 0; i < 4; i++)
            palette.Pixels[i * 4] = (byte)i;
        var swap = thing.Add<PaletteSwap>();
        thing.Add(new PaletteHandler { currentPalette = palette, playOnAwake = true, paletteComponentSprite = swap });
        World.Add(thing);

        var seen = Enumerable.Range(0, 6).Select(_ =>
        {
            Step(1, 1 / 12.0 + 0.0001);
            return thing.Get<SpriteRenderer>()!.Sprite!.Picture.Pixels[0];
        });
        Assert.Equal([1, 2, 3, 0, 0, 0], seen);
    }

    private static FrameAnimation Frames(string name, int count) =>
        new(name, [.. Enumerable.Range(0, count).Select(i => new Sprite($"{i}", Dot))]);
}
