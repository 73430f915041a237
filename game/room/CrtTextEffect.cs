namespace Quarnvale;

/// <summary>Lets the text on the same object breathe and blink like an old tube.</summary>
public sealed class CrtTextEffect : Component
{
    /// <summary>Breaths a second.</summary>
    public const float WAVE_SPEED = 1;

    private const float BlinksPerSecond = 0.5f;

    /// <summary>The text is gone while the sine of its blinking is above this: for a ninth of a second.</summary>
    private const float BlinkFrom = 0.985f;

    public Label? text;
    public bool pausable = true;

    /// <summary>In degrees.</summary>
    public float waveTimer;

    /// <summary>In seconds.</summary>
    public float flickerTimer;

    protected override void Awake() => text = GameObject.Get<Label>();

    /// <summary>Texts that were switched on at different moments blink out of step.</summary>
    protected override void OnEnable() => waveTimer = flickerTimer = pausable ? Tick.PassedTimePausable : Tick.PassedTime;

    protected override void Update()
    {
        if (pausable && !Tick.IsGameRunning)
            return;
        waveTimer = (waveTimer + Tick.Time * 360 * WAVE_SPEED) % 360;
        flickerTimer = (flickerTimer + Tick.Time) % (1 / BlinksPerSecond);
        var isGone = Util.AngleSin(flickerTimer * 360 * BlinksPerSecond) > BlinkFrom && !Data.settings.flashingLightsReducedEnabled;
        text!.Color = text.Color.WithAlpha(isGone ? 0 : 0.9f + 0.1f * Util.AngleSin(waveTimer));
    }
}
