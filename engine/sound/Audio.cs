namespace Quarnvale.Engine;

/// <summary>What sounds in the world, and who hears it.</summary>
public static class Audio
{
    private static readonly List<SoundSource> Sounding = [];
    private static readonly List<SoundListener> Listeners = [];
    private static readonly Predicate<SoundSource> IsSilent = source => !source.IsSounding;

    static Audio() => StaticState.OnReset(() =>
    {
        Sounding.Clear();
        Listeners.Clear();
        Mixer = null;
    });

    /// <summary>Set by whoever has a sound device, at any time. Without one everything goes the same way, unheard.</summary>
    public static Mixer? Mixer { get; set; }

    /// <summary>The newest enabled ear, or nothing.</summary>
    public static SoundListener? Listener => Listeners.Count > 0 ? Listeners[^1] : null;

    internal static void Add(SoundListener listener) => Listeners.Add(listener);

    internal static void Remove(SoundListener listener) => Listeners.Remove(listener);

    internal static void Add(SoundSource source)
    {
        if (!Sounding.Contains(source))
            Sounding.Add(source);
    }

    /// <summary>Before the frame's updates: every source moves on by the game clock.</summary>
    internal static void Advance()
    {
        for (var i = 0; i < Sounding.Count; i++)
            Sounding[i].Advance(Clock.Delta);
        Sounding.RemoveAll(IsSilent);
    }

    /// <summary>After the frame: hands to the mixer what sounds now, and how loud.</summary>
    internal static void Present()
    {
        if (Mixer is { } mixer)
            mixer.Reverb = Listener is { } ear && ear.GameObject.Get<ReverbFilter>() is { IsActiveAndEnabled: true } room ? room.Level : 0;
        for (var i = 0; i < Sounding.Count; i++)
            Sounding[i].Present(Mixer);
    }
}
