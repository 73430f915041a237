using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Quarnvale.Desktop;

/// <summary>
/// The sound device: one stream that takes its samples from the game's mixer. Without a device the game goes on, unheard.
/// </summary>
public static unsafe class Loudspeakers
{
    /// <summary>At the settings that the game comes with, the loudest single sound just fills the device.</summary>
    public const float MixVolume = 2.8f;

    /// <summary>The library plays a centred stream more quietly than it is; this undoes it.</summary>
    private const float CentredStreamVolume = 1 / 0.6875f;

    private static readonly TimeSpan MostTimeToClose = TimeSpan.FromSeconds(1);

    private static readonly Mixer Mixer = new() { Volume = MixVolume };
    private static AudioStream stream;

    /// <summary>Opens the device on another thread, since that can take long; what already plays joins in.</summary>
    public static void OpenInBackground() => Task.Run(Open);

    /// <summary>The library waits for the system's sound service, and forever when that has died meanwhile.</summary>
    public static void Close()
    {
        if (!Raylib.IsAudioDeviceReady())
            return;
        Audio.Mixer = null;
        Task.Run(static () =>
        {
            Raylib.UnloadAudioStream(stream);
            Raylib.CloseAudioDevice();
        }).Wait(MostTimeToClose);
    }

    private static void Open()
    {
        AlsaMessages.Silence();
        Raylib.SetTraceLogLevel(TraceLogLevel.Error);
        Raylib.InitAudioDevice();
        Raylib.SetTraceLogLevel(GameWindow.LogLevel);
        if (!Raylib.IsAudioDeviceReady())
            return;
        stream = Raylib.LoadAudioStream(SoundClip.Rate, 32, 2);
        Raylib.SetAudioStreamVolume(stream, CentredStreamVolume);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.PlayAudioStream(stream);
        Audio.Mixer = Mixer;
        PrepareSounds();
    }

    /// <summary>So that the first time of a sound isn't late. What is played before its turn is made at once.</summary>
    private static void PrepareSounds()
    {
        foreach (var clip in SoundCatalogue.All.Prepend(MusicCatalogue.OfTheRoom))
            _ = clip.Samples;
    }

    /// <summary>Runs on the device's own thread.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(void* samples, uint frames) => Mixer.Mix(new Span<float>(samples, (int)frames * 2));
}
