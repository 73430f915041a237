/*
 * Plays a sound through the real audio output and compares what comes out with the samples that
 * went in. StartRecording lays a pipe and a sound configuration into a temporary folder, starts a
 * thread on Record and opens the loudspeakers; the thread fills heard until the pipe ends. The
 * list has no lock, so a test joins the thread before it reads the list. AtOurRate then brings the
 * recording to the clip's rate, and Likeness scores it. While isAlive is reset the reader stands
 * still, which is how a dead sound service is played.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;
using Quarnvale.Desktop;
using Raylib_cs;

namespace Quarnvale.Tests;

/// <summary>
/// Records what really leaves the program: Linux's sound library is told to write into a pipe. The test reads the pipe, and
/// by that sets the pace of the sound device.
/// </summary>
public sealed partial class LoudspeakersTests : IDisposable
{
    private const int DeviceRate = 48000;
    private const string ConfigVariable = "ALSA_CONFIG_PATH";

    private readonly TemporaryFolder folder = new();
    private readonly List<float> heard = [];
    private readonly ManualResetEventSlim isAlive = new(true);

    public LoudspeakersTests() => StaticState.Reset();

    public void Dispose()
    {
        StaticState.Reset();
        isAlive.Dispose();
        folder.Dispose();
    }

    [Fact]
    public void A_sound_played_by_name_leaves_the_program_as_it_was_meant()
    {
        var clip = SoundCatalogue.All.First(sound => sound.Name == "SoundMenuBack");
        var meant = Array.ConvertAll(clip.Samples, sample => sample / (float)short.MaxValue);
        var recording = StartRecording();
        var thing = new GameObject("Source");
        // The inverse cancels the factor of the mix, so the recording can be held against the
        // samples at their own loudness.
        var source = thing.Add(new SoundSource { Clip = clip, Volume = 1 / Loudspeakers.MixVolume });
        World.Add(thing);
        source.Play();
        while (source.IsPlaying)
        {
            Thread.Sleep(10);
            World.Step(0.01);
        }
        // What is mixed but not yet written needs this time to reach the pipe before the device
        // closes.
        Thread.Sleep(300);
        Loudspeakers.Close();
        Assert.True(recording.Join(TimeSpan.FromSeconds(5)));

        Assert.InRange(Likeness(meant, AtOurRate()), 0.97, 1.001);
    }

    [Fact]
    public void The_game_can_end_though_the_sound_service_has_died()
    {
        var recording = StartRecording();
        isAlive.Reset();
        // With no reader the pipe fills up: Linux gives it 64 KiB by default, about 17 blocks of
        // 10 ms, so the writer is stuck well before this ends.
        Thread.Sleep(500);

        // On a thread of its own, a Close that hangs fails the test instead of halting it.
        var closing = new Thread(Loudspeakers.Close) { IsBackground = true };
        closing.Start();
        var hasClosed = closing.Join(TimeSpan.FromSeconds(5));

        // Revived before the first assertion, so that the reader and the device can finish even if
        // closing took too long.
        isAlive.Set();
        Assert.True(recording.Join(TimeSpan.FromSeconds(5)));
        Assert.True(SpinWait.SpinUntil(() => !Raylib.IsAudioDeviceReady(), TimeSpan.FromSeconds(5)));
        Assert.True(hasClosed);
    }

    /// <summary>1: the same form and the same loudness.</summary>
    private static double Likeness(float[] meant, float[] heard)
    {
        // Lines up the first audible samples; resampling can shift that point slightly, so three
        // places to either side are tried too.
        var start = Array.FindIndex(heard, sample => Math.Abs(sample) > 0.02f) - Array.FindIndex(meant, sample => Math.Abs(sample) > 0.02f);
        var best = 0.0;
        for (var offset = start - 3; offset <= start + 3; offset++)
        {
            var (common, own, other) = (0.0, 0.0, 0.0);
            for (var i = 0; i < meant.Length; i++)
            {
                var sample = i + offset >= 0 && i + offset < heard.Length ? heard[i + offset] : 0;
                common += meant[i] * sample;
                own += meant[i] * meant[i];
                other += sample * sample;
            }
            // Dividing by the larger energy punishes a wrong loudness both ways: the same form at
            // double or at half the height scores 0.5.
            best = Math.Max(best, common / Math.Max(own, other));
        }
        return best;
    }

    /// <summary>
    /// Environment.SetEnvironmentVariable changes only .NET's own copy on Unix, which a native
    /// library doesn't see.
    /// </summary>
    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetForNativeLibraries(string name, string value, int overwrite);

    private Thread StartRecording()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libasound.so.2", out _), "Records through Linux's sound library.");
        var (pipe, config) = (Path.Combine(folder, "pipe"), Path.Combine(folder, "asound.conf"));
        File.WriteAllText(config, $$"""
            pcm.!default { type file  slave.pcm { type null }  file "{{pipe}}"  format "raw" }
            ctl.!default { type null }
            """);
        // The pipe has to exist before the reader and the device open that path.
        Process.Start("mkfifo", pipe).WaitForExit();
        SetForNativeLibraries(ConfigVariable, config, 1);
        // A sound server would be asked first.
        SetForNativeLibraries("PULSE_SERVER", "/dev/null", 1);
        var thread = new Thread(() => Record(pipe)) { IsBackground = true };
        thread.Start();
        Loudspeakers.OpenInBackground();
        Assert.True(SpinWait.SpinUntil(() => Audio.Mixer is not null, TimeSpan.FromSeconds(5)));
        return thread;
    }

    /// <summary>Until the program closes the device.</summary>
    private void Record(string pipe)
    {
        // Opening a pipe blocks until somebody opens it for writing, one reason why this has its
        // own thread.
        using var file = File.OpenRead(pipe);
        // 10 ms of stereo: 480 frames of 2 floats, 3840 bytes.
        var bytes = new byte[DeviceRate / 100 * 2 * sizeof(float)];
        for (var count = file.ReadAtLeast(bytes, bytes.Length, false); count > 0; count = file.ReadAtLeast(bytes, bytes.Length, false))
        {
            heard.AddRange(MemoryMarshal.Cast<byte, float>(bytes.AsSpan(0, count)));
            Thread.Sleep(9);
            isAlive.Wait();
        }
    }

    /// <summary>The left loudspeaker.</summary>
    private float[] AtOurRate()
    {
        // One sample less, because the interpolation below also reads the following frame.
        var samples = new float[(int)((long)heard.Count / 2 * SoundClip.Rate / DeviceRate) - 1];
        for (var i = 0; i < samples.Length; i++)
        {
            var place = (double)i * DeviceRate / SoundClip.Rate;
            var (frame, part) = ((int)place, (float)(place - (int)place));
            // Left and right alternate, so the next sample of the left side is two further on.
            samples[i] = heard[2 * frame] * (1 - part) + heard[2 * frame + 2] * part;
        }
        return samples;
    }
}
