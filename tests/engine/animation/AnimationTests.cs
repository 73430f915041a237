/*
 * Plays clips, tweens and particles in a stepped world and checks what comes of the passing time.
 * The clips built by Clip write their time into pose and their events into Notes, so a test reads
 * the animator's effect there rather than inside the animator. A plain Step() counts as 0.1 s,
 * from which the expected times follow. Expect compares what was noted since the Expect before it.
 */
namespace Quarnvale.Tests;

public sealed class AnimationTests : EngineTest
{
    private float pose = -1;

    [Fact]
    public void Clip_events_come_once_and_in_order_even_when_a_frame_passes_several()
    {
        var animator = Stand(new Animator());
        animator.Add(Clip("spin", 1, loop: true));
        Step(seconds: 0.3);
        Expect("spin 0");
        Step(seconds: 0.3);
        Step(seconds: 0.3);
        Expect("spin 0.5");
        animator.Speed = 5;
        Step(seconds: 0.3);
        // At speed 5 the step covers 1.5 s, from 0.9 to 2.4, and so passes 1, 1.5 and 2. At each
        // seam the end of one round is noted before the start of the next.
        Expect("spin 1", "spin 0", "spin 0.5", "spin 1", "spin 0");
        Assert.Equal(2.4f, animator.NormalizedTime, 4);
        Assert.Equal(0.4f, pose, 4);
    }

    [Fact]
    public void Triggers_numbers_and_names_choose_the_clip()
    {
        var animator = Stand(new Animator()).Add(Clip("idle", 0)).Add(Clip("ring", 2)).Add(Clip("memo", 1));
        animator.OnTrigger("call", "ring").OnInteger("index", 1, "memo");
        Step();
        Assert.Equal("idle", animator.CurrentClip);

        animator.SetTrigger("call");
        animator.Advance(0);
        Assert.Equal(("ring", 0f), (animator.CurrentClip, pose));
        animator.SetInteger("index", 1);
        Step(5);
        animator.SetInteger("index", 1);
        Assert.Equal(("memo", 0.5f), (animator.CurrentClip, MathF.Round(animator.NormalizedTime, 4)));

        animator.Play("ring", 0.75f);
        animator.Advance(0);
        // Play takes a share of the length, pose is in seconds: 0.75 of 2 s is 1.5.
        Assert.Equal(1.5f, pose);
        Step(9);
        // 1.5 s and 0.9 s would make 2.4, but a clip that does not loop stops at its end.
        Assert.Equal((1f, 2f), (animator.NormalizedTime, pose));
    }

    [Theory]
    [InlineData(true, "walk")]
    [InlineData(false, "idle")]
    public void Hidden_and_shown_again_it_goes_on_or_begins_anew(bool keeps, string expected)
    {
        var animator = Stand(new Animator { KeepStateWhileDisabled = keeps }).Add(Clip("idle", 1)).Add(Clip("walk", 1));
        animator.Play("walk");
        Step(3);
        animator.GameObject.SetActive(false);
        Step(3);
        animator.GameObject.SetActive(true);
        // The three hidden steps do not count: walk stays at 0.3, or the first clip added begins
        // at 0.
        Assert.Equal((expected, keeps ? 0.3f : 0), (animator.CurrentClip, MathF.Round(animator.NormalizedTime, 4)));
    }

    [Fact]
    public void A_tween_begins_in_the_next_frame_and_ends_exactly()
    {
        var value = -1f;
        var tween = Tween.Float(10, 20, 0.4f, step => value = step);
        World.Step(0);
        Assert.Equal(10, value);
        Step(2);
        // Half the time gives three quarters of the way, so the default curve is not linear: 10 +
        // 0.75 × 10.
        Assert.Equal(17.5f, value, 3);
        Step(2);
        Assert.Equal((20, false), (value, tween.IsRunning));
    }

    [Fact]
    public void Particles_live_from_play_until_the_last_is_gone()
    {
        var burst = Stand(new ParticleEffect { Burst = 5, PerSecond = 0, Duration = 0, Lifetime = (0.4f, 0.5f) });
        var fountain = Stand(new ParticleEffect { Loop = true });
        Assert.True(burst.IsAlive);
        Step(2);
        burst.Pause();
        // Two seconds are far more than the longest lifetime of 0.5 s, so particles that aged
        // while paused would be gone.
        Step(20);
        Assert.True(burst.IsAlive);
        burst.Play();
        Step(5);
        Assert.Equal((false, true), (burst.IsAlive, fountain.IsAlive));
    }

    private AnimationClip Clip(string name, float length, bool loop = false) => new(name, length, (_, time) => pose = time, loop)
    {
        Events = length == 0 ? [] : [(0, Note(name, 0)), (length / 2, Note(name, length / 2)), (length, Note(name, length))],
    };

    private Action<GameObject> Note(string name, float time) => _ => Notes.Add(FormattableString.Invariant($"{name} {time}"));
}
