namespace Quarnvale.Tests;

/// <summary>Sounds and music by name, on a clock moved by hand. Every frame lasts an eighth of a second.</summary>
public sealed class SoundTests : EngineTest
{
    private const double Frame = 0.125;

    private static readonly SoundClip Clack = new("Clack", 2, 1, () => new float[2 * SoundClip.Rate]);
    private static readonly SoundClip Creak = new("Creak", 2, 1, () => new float[2 * SoundClip.Rate]);
    private static readonly SoundClip Waltz = new("Waltz", 3, 2, () => new float[6 * SoundClip.Rate]);

    public SoundTests()
    {
        Stand(new AssetMaster { sounds = [Clack, Creak], musics = [Waltz] });
        Master.instance = new() { audioHolderTr = Stand(new Root(), "audio holder").Transform };
        Pass(1);
    }

    [Fact]
    public void A_delayed_slow_sound_holds_its_capsule_until_it_has_ended()
    {
        Data.SettingsData.inst.volumeSound = 0.5f;
        var capsule = Sound.PlayDelayed("Clack", 0.5f, vol: 0.8f, pitch: 0.5f)!;
        Assert.Same(capsule, Sound.Find("Clack"));
        Assert.False(Sound.IsPlaying("Clack"));
        Assert.Equal(0.3f, capsule.myAudioSource!.Volume, 5);

        Assert.Equal(0.5, SecondsUntil(() => Sound.IsPlaying("Clack")));
        Assert.Equal(4, SecondsUntil(() => Sound.Find("Clack") is null));
        Assert.Same(capsule, Sound.Play("Creak"));
        Assert.Equal(("SOUND: Creak", 1, 1), (capsule.myObject!.Name, capsule.myAudioSource.Pitch, capsule.localVolume));
    }

    [Fact]
    public void A_pause_holds_waits_and_sounds_but_not_those_of_the_menus()
    {
        var waiting = Sound.PlayDelayed("Clack", 0.5f)!;
        var menu = Sound.Play_Unpausable("Creak")!;
        Pass(2);
        Tick.Paused = true;
        Sound.Play("Clack");
        Pass(10);
        Assert.Equal((true, false, true), (Sound.IsPlaying("Creak"), Sound.IsPlaying("Clack"), Sound.IsPlayingOrPaused("Clack")));
        Assert.Equal(1.5f, menu.soundLife);

        Tick.Paused = false;
        Assert.Equal(0.375, SecondsUntil(() => waiting.myAudioSource!.IsPlaying));
    }

    [Fact]
    public void A_hum_goes_on_under_the_end_of_its_last_round_and_waits_out_a_pause()
    {
        Assert.False(Sound.IsHumming("Clack"));
        var last = Sound.Play("Clack")!;
        Assert.Equal(2 - Sound.HUM_OVERLAP, SecondsUntil(() => !Sound.IsHumming("Clack")), 0.13);
        Assert.True(last.myAudioSource!.IsPlaying);
        Sound.Play("Clack");
        Assert.True(Sound.IsHumming("Clack"));
        Tick.Paused = true;
        Pass(30);
        Assert.True(Sound.IsHumming("Clack"));
    }

    [Fact]
    public void Sounds_are_stopped_newest_first_and_their_capsules_are_used_again()
    {
        var older = Sound.Play3D("Clack", new(1, 2, 3), Sound.DIST_MEDIUM)!;
        var newer = Sound.Play("Clack")!;
        Assert.Equal((1f, 20f, new Vector3(1, 2, 3)), (older.myAudioSource!.SpatialBlend, older.myAudioSource.MaxDistance, older.myObject!.Transform.Position));
        Sound.Stop("Clack", stopAllSoundsWithSameName: false);
        Assert.Equal((false, true), (newer.myAudioSource!.IsPlaying, older.myAudioSource.IsPlaying));

        older.StopRequest();
        Assert.False(older.myAudioSource.IsPlaying);
        Pass(1);
        Assert.Same(older, Sound.Play("Creak"));
        Assert.Equal(0, older.myAudioSource.SpatialBlend);

        newer.myObject!.Destroy();
        older.myObject!.Destroy();
        Sound.StopAll();
        Assert.True(Sound.Play("Clack")!.myAudioSource!.IsPlaying);
    }

    [Fact]
    public void An_unknown_name_plays_nothing_and_delays_nothing()
    {
        Assert.Null(Sound.PlayDelayed("Whistle", 3));
        Assert.Null(Music.Play("Clack"));
        Assert.Equal(
            ["ASSET MASTER: sound 'Whistle' not found inside the asset master system!", "ASSET MASTER: ost 'Clack' not found inside the asset master system!"],
            Errors);
        Errors.Clear();
        Assert.True(Sound.Play("Clack")!.myAudioSource!.IsPlaying);
    }

    [Fact]
    public void Fades_go_on_while_the_game_is_paused()
    {
        Data.SettingsData.inst.volumeMusic = 0.5f;
        var track = Music.Play_Unpausable("Waltz")!;
        Music.SetVolumeFadeInstant(0);
        Music.SetVolumeFade(1, 0.25f);
        Sound.SetVolumeFade(0, 2);
        Tick.Paused = true;
        Assert.Equal(0.5, SecondsUntil(() => Sound.GetVolumeFade() == 0));
        Assert.Equal(3.5, SecondsUntil(() => Music.GetVolumeFade() == 1));
        Assert.Equal(0.5f, track.myAudioSource!.Volume);
        Assert.True(track.myAudioSource.IsPlaying);
    }

    /// <summary>The first frame is heard as loud as its source stands at the end of it.</summary>
    [Fact]
    public void Music_out_of_silence_begins_silent()
    {
        Music.PlayOutOfSilence("Waltz");
        Assert.Equal(0, Music.Find("Waltz")!.myAudioSource!.Volume);
    }

    [Fact]
    public void A_track_sounds_only_when_neither_the_game_nor_a_caller_holds_it()
    {
        var track = Music.Play("Waltz")!;
        Tick.Paused = true;
        Pass(1);
        Music.Pause("Waltz");
        Tick.Paused = false;
        Pass(1);
        Assert.False(Music.IsPlaying("Waltz"));
        Music.Resume("Waltz");
        Pass(1);
        Assert.True(Music.IsPlaying("Waltz"));

        Tick.Paused = true;
        Pass(1);
        Music.Resume("Waltz");
        Assert.Same(track, Music.FindPaused("Waltz"));
        Tick.Paused = false;
        Pass(1);
        Assert.Same(track, Music.FindUnpaused("Waltz"));
    }

    [Fact]
    public void A_track_plays_once_at_a_time_and_after_its_end_only_when_it_was_stopped()
    {
        var track = Music.Play("Waltz")!;
        Pass(5);
        var before = track.myAudioSource!.Time;
        Assert.Same(track, Music.Play("Waltz"));
        Assert.Equal(before, track.myAudioSource.Time);

        Pass(35);
        Assert.True(Music.IsPlaying("Waltz"));
        track.myAudioSource.Loop = false;
        Pass(35);
        Assert.Equal((false, track), (Music.IsPlaying("Waltz"), Music.Find("Waltz")));
        Assert.False(Music.Play("Waltz")!.myAudioSource!.IsPlaying);
        Music.Stop("Waltz");
        Assert.True(Music.Play("Waltz")!.myAudioSource!.Loop);
        Assert.True(Music.IsPlaying("Waltz"));
    }

    private static void Pass(int frames) => Step(frames, Frame);

    private static double SecondsUntil(Func<bool> condition)
    {
        var frames = 0;
        for (; !condition(); frames++)
            Pass(1);
        return frames * Frame;
    }

    private sealed class Root : Component
    {
        protected override void Update()
        {
            Tick.Routine();
            Sound.Routine();
            Music.Routine();
        }
    }
}
