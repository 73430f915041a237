/*
 * Moves a clock forward by the frame time while the film plays and shows the picture for that
 * moment in an image, at most thirty times a second. Play starts sound and clock together, Update
 * advances the clock, and Show paints the film and hands over its picture. Awake creates the sound
 * source, so it must have run before Play, Stop or Volume is used.
 */
namespace Quarnvale;

/// <summary>Plays a film with its sound into an image.</summary>
public sealed class FilmPlayer : Component
{
    private const double FramesPerSecond = 30;

    // Set by the scene.
    public Film? film;
    public RawImage? screen;

    private SoundSource? sound;
    private double time;
    /// <summary>
    /// Number of the picture shown last. Play sets -1, which no time yields, so the first picture
    /// gets painted.
    /// </summary>
    private int frame;

    /// <summary>Seconds.</summary>
    public double Length => film!.Length;

    /// <summary>
    /// Stays true after the film has run out, until Stop is called.
    /// </summary>
    public bool IsPlaying { get; private set; }

    /// <summary>Of the film's own sound.</summary>
    public float Volume { get => sound!.Volume; set => sound!.Volume = value; }

    /// <summary>From the beginning.</summary>
    public void Play()
    {
        (IsPlaying, time, frame) = (true, 0, -1);
        sound!.Clip = AssetMaster.GetSound(film!.SoundName);
        sound.Play();
        Show();
    }

    public void Stop()
    {
        IsPlaying = false;
        sound!.Stop();
    }

    protected override void Awake() => sound = GameObject.Add(new SoundSource { SpatialBlend = 0 });

    protected override void Update()
    {
        if (!IsPlaying)
            return;
        time += Tick.Time;
        // The last picture stays.
        if (time < Length)
            Show();
    }

    private void Show()
    {
        // Cut down to a whole picture: 0.05 s gives 1.5, so picture 1, and nothing is painted
        // again before 0.067 s.
        var now = (int)(time * FramesPerSecond);
        if (now == frame)
            return;
        frame = now;
        film!.Paint((float)time);
        screen!.Picture = film.Screen.Picture;
    }
}
