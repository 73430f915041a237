/*
 * Checks when objects wake, start, update and go, alone and with their scenes. Each Witness writes
 * its name and the hook into the shared Notes and then calls OnHook, where a test can interfere in
 * the middle of it. Most tests compare the order of these notes. A scene asked for with Load
 * changes in the next step, not at the call.
 */
namespace Quarnvale.Tests;

public sealed class LifeCycleTests : EngineTest
{
    [Fact]
    public void A_tree_sleeps_until_it_is_put_into_the_world_and_wakes_parents_first()
    {
        var (parent, child, hidden) = (new GameObject("parent"), new GameObject("child"), new GameObject("hidden"));
        parent.Transform.Hang(child).Hang(hidden);
        hidden.SetActive(false);
        child.Add(New("child"));
        hidden.Add(New("hidden"));
        parent.Add(New("parent"));
        parent.Add(New("off")).Enabled = false;
        Assert.Empty(Notes);

        World.Add(parent);
        // A component that is off wakes but is not enabled; a hidden object does not even wake
        // until it is shown.
        Expect("parent awake", "parent enable", "off awake", "child awake", "child enable");

        Step();
        Expect("parent start", "child start", "parent update", "child update", "parent late", "child late");

        hidden.SetActive(true);
        Expect("hidden awake", "hidden enable");
    }

    [Fact]
    public void A_scene_is_all_awake_before_anything_starts_and_updates_follow_their_place()
    {
        Scenes.Register(new(0, "first", () => [Thing("late", 500), Thing("early", -900), Thing("normal")]));
        Scenes.Load(0);
        Step();
        // Waking follows the order in the scene's list, while start, update and late follow the
        // place number: -900, 0, 500. Each kind of hook is through for all before the next begins.
        Expect(
            "late awake", "late enable", "early awake", "early enable", "normal awake", "normal enable",
            "early start", "normal start", "late start",
            "early update", "normal update", "late update",
            "early late", "normal late", "late late");
    }

    [Fact]
    public void The_old_scene_is_gone_with_its_hooks_before_the_new_one_wakes_and_survivors_go_over()
    {
        Scenes.Register(new(0, "first", () =>
        {
            var survivor = Thing("survivor");
            survivor.SurvivesScenes = true;
            return [Thing("old"), survivor];
        }));
        Scenes.Register(new(1, "second", () => [Thing("new")]));
        Scenes.Unloaded += name => Notes.Add($"{name} unloaded in {Scenes.Current!.Name}");
        Scenes.Loaded += name => Notes.Add($"{name} loaded");
        Scenes.Load(0);
        Step();
        Notes.Clear();

        Scenes.Load(0);
        // Two requests before a frame: the later one replaces the earlier, and scene 0 is not
        // loaded again.
        Scenes.Load(1);
        Expect();
        World.Step(0);
        // Current still names the old scene while Unloaded is raised. The survivor is neither
        // disabled nor destroyed.
        Assert.Equal(["old disable", "old destroy", "first unloaded in first", "new awake", "new enable", "second loaded"], Notes[..6]);
        Assert.Contains("survivor update", Notes);
    }

    [Fact]
    public void Whoever_switches_itself_on_while_waking_is_enabled_after_it()
    {
        var thing = new GameObject("thing");
        var witness = thing.Add(New("riser"));
        witness.Enabled = false;
        witness.OnHook = hook =>
        {
            if (hook != "awake")
                return;
            witness.Enabled = true;
            Notes.Add("riser ready");
        };
        World.Add(thing);
        // Enabling waits until the waking hook has returned, and comes once although the hook had
        // already switched it on.
        Expect("riser awake", "riser ready", "riser enable");
    }

    [Fact]
    public void Whoever_destroys_itself_while_waking_takes_the_sleeping_rest_along()
    {
        var (first, copy, brother) = (new GameObject("root"), new GameObject("copy"), new GameObject("brother"));
        var witness = copy.Add(New("copy"));
        witness.OnHook = hook =>
        {
            if (hook == "awake")
                copy.Destroy();
        };
        copy.Add(New("never"));
        copy.Transform.Hang(Thing("below"));
        brother.Add(New("brother"));
        first.Transform.Hang(copy).Hang(brother);

        World.Add(first);
        Step();
        Assert.False(witness.Exists());
        // There is no "copy disable", since it was never enabled. The component and child still
        // asleep get no hook, and the brother wakes as usual.
        Assert.Equal(["copy awake", "copy destroy", "brother awake", "brother enable"], Notes[..4]);
        Assert.DoesNotContain(Notes, note => note.StartsWith("never") || note.StartsWith("below"));
    }

    [Fact]
    public void Destroying_holds_at_once_for_the_whole_tree_even_under_a_hidden_parent()
    {
        var (parent, child) = (Thing("parent"), Thing("child"));
        parent.Transform.Hang(child);
        World.Add(parent);
        parent.SetActive(false);
        Notes.Clear();
        child.Destroy();
        // It was already disabled with its hidden parent, so just the destroying is left.
        Expect("child destroy");

        parent.SetActive(true);
        var other = parent.Add(New("other"));
        Notes.Clear();
        // Set after waking, so it notes the two hooks of the ending alone.
        other.OnHook = _ => Notes.Add($"exists {parent.Exists()} {parent.Get<Witness>().Exists()}");
        parent.Destroy();
        // All are disabled before the first is destroyed, and already the disabling hook finds
        // that nothing of the tree exists any more.
        Assert.Equal(
            ["parent disable", "other disable", "exists False False", "parent destroy", "other destroy", "exists False False"], Notes);
    }

    [Fact]
    public void An_ending_scene_leaves_nothing_behind()
    {
        var old = Thing("old");
        old.Get<Witness>()!.OnHook = hook =>
        {
            // An object added while its scene is being cleared away must go with it and not slip
            // into the next scene.
            if (hook == "destroy")
                World.Add(Thing("ghost"));
        };
        Scenes.Register(new(0, "first", () => [old]));
        Scenes.Register(new(1, "second", () => []));
        Scenes.Load(0);
        Step();
        Scenes.Load(1);
        Step();
        Assert.Empty(World.TopLevel);
        Assert.DoesNotContain("ghost awake", Notes);
    }

    [Fact]
    public void A_failing_hook_is_logged_with_its_object_and_the_frame_goes_on()
    {
        var thing = Thing("broken");
        thing.Get<Witness>()!.OnHook = hook =>
        {
            if (hook == "update")
                throw new InvalidOperationException("spring");
        };
        World.Add(thing);
        World.Add(Thing("next"));
        Step();
        Assert.Contains("next update", Notes);
        // The failure ends that hook alone; the log names the component, the hook and the object.
        Assert.Contains("Witness.Update on broken: System.InvalidOperationException: spring", Assert.Single(Errors));
        Errors.Clear();
    }

    [Fact]
    public void A_background_load_waits_for_leave_at_nine_tenths()
    {
        // Lets the test decide when the preparing is done.
        var prepared = new TaskCompletionSource();
        Scenes.Register(new(7, "far", () => [Thing("far")], () => prepared.Task));
        var load = Scenes.LoadInBackground(7);
        Step(3);
        // Preparing fills the first 0.9 of the progress, and this unfinished task stands at half
        // of it.
        Assert.Equal(0.45f, load.Progress);
        prepared.SetResult();
        Step(3);
        // Prepared, but the scene waits for AllowActivation however many frames pass.
        Assert.Equal((0.9f, false), (load.Progress, load.IsDone));
        load.AllowActivation = true;
        Step();
        Assert.Equal((1f, true, "far"), (load.Progress, load.IsDone, Scenes.Current!.Name));
    }

    private Witness New(string name, int place = 0) => new(Notes, name, place);

    private GameObject Thing(string name, int place = 0)
    {
        var thing = new GameObject(name);
        thing.Add(New(name, place));
        return thing;
    }
}
