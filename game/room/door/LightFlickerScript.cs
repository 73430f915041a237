namespace Quarnvale;

/// <summary>The lamp that nobody repairs: it breathes, and fails now and then.</summary>
public sealed class LightFlickerScript : Singleton<LightFlickerScript>
{
    /// <summary>Degrees a second.</summary>
    public const float WAVE_SPEED = 180;

    private const float DarkSeconds = 0.1f;
    private const float IntensityWhenDark = 0.1f;

    public Light? myLight;
    public MeshRenderer? lampMeshRenderer;
    public Material? lampMaterial_On;
    public Material? lampMaterial_Off;

    /// <summary>Dark behind the title as well.</summary>
    public bool titleScreenTurnOff;

    public float waveTimer;

    /// <summary>Counts up to the next failure; the lamp is dark from 0 on.</summary>
    public float flickerTimer;

    protected override void Update()
    {
        if (!Tick.IsGameRunning)
            return;
        waveTimer = (waveTimer + WAVE_SPEED * (float)Clock.Delta) % 360;
        flickerTimer += (float)Clock.Delta;
        var isDark = flickerTimer >= 0;
        if (flickerTimer > DarkSeconds)
            flickerTimer -= Chance.Range(0.1f, 0.5f) + Chance.Range(0.1f, 4.5f);
        isDark |= titleScreenTurnOff && GeneralUiScript.instance.Exists() && GeneralUiScript.instance.titleScreenShowing;

        myLight!.Intensity = isDark ? IntensityWhenDark : 0.2f + 0.4f * Util.AngleSin(waveTimer);
        if (lampMeshRenderer.Exists())
            lampMeshRenderer.Material = isDark ? lampMaterial_Off : lampMaterial_On;
    }
}
