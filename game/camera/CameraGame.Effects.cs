/*
 * Keeps a shake and two pulses, chromatic aberration and bloom, that static calls start on the
 * first camera, which must exist by then. Update lowers them by their decay speed times Tick.Time
 * and applies the result: the shake as a roll of the camera, the pulses as intensities in the
 * post-processing. The player's settings decide whether a shake may start and whether a pulse
 * shows.
 */
namespace Quarnvale;

/// <remarks>Effects over the picture: shakes and pulses that fade by themselves, and what the player's settings switch.</remarks>
public sealed partial class CameraGame
{
    /// <summary>How far corners jump for players who like them wobbly.</summary>
    private const float WobblyInaccuracy = 64;

    /// <summary>
    /// The largest roll to either side, as an angle. At a decay speed of 8 a shake of 4 is over
    /// once Tick.Time has added up to 0.5.
    /// </summary>
    public float shakeMagnitude;
    public float shakeMagnitudeDecaySpeed = 8;

    /// <summary>The shake stands still while the game does.</summary>
    public bool shakePausable = true;

    private float chromaticAberrationIntensity;
    private float chromaticAberrationIntensityDecaySpeed = 8;
    private float bloomIntensity;
    private float bloomIntensityDecaySpeed = 8;

    /// <summary>The glow that the picture has without any pulse.</summary>
    private float authoredBloom;

    /// <summary>A stronger shake replaces a weaker one.</summary>
    public static void Shake(float magnitude)
    {
        // The setting is asked only when a shake begins; one already running fades out as usual.
        if (Data.SettingsData.inst.screenshakeEnabled)
            firstInstance!.shakeMagnitude = Math.Max(firstInstance.shakeMagnitude, magnitude);
    }

    /// <summary>
    /// The speed stays for later shakes too, until it is set again.
    /// </summary>
    public static void ShakeDecaySpeedSet(float speed) => firstInstance!.shakeMagnitudeDecaySpeed = speed;

    public static float ShakeDecaySpeedGet() => firstInstance!.shakeMagnitudeDecaySpeed;

    public static float shakeGet() => firstInstance!.shakeMagnitude;

    public static void ShakePausableSet(bool pausable) => firstInstance!.shakePausable = pausable;

    public static bool ShakePausableGet() => firstInstance!.shakePausable;

    /// <summary>
    /// A weaker call can't cut a running pulse short: 0.5 stays when 0.3 comes. With the setting
    /// off the pulse drops to 0.
    /// </summary>
    public static void ChromaticAberrationIntensitySet(float intensity) => firstInstance!.chromaticAberrationIntensity =
        Data.SettingsData.inst.chromaticAberrationEnabled ? Math.Max(firstInstance.chromaticAberrationIntensity, intensity) : 0;

    public static void ChromaticAberrationIntensityDecaySpeedSet(float speed) => firstInstance!.chromaticAberrationIntensityDecaySpeed = speed;

    public static float ChromaticAberrationIntensityGet() => firstInstance!.chromaticAberrationIntensity;

    public static float ChromaticAberrationIntensityDecaySpeedGet() => firstInstance!.chromaticAberrationIntensityDecaySpeed;

    public static void BloomIntensitySet(float intensity) => firstInstance!.bloomIntensity =
        Data.SettingsData.inst.bloomEnabled ? Math.Max(firstInstance.bloomIntensity, intensity) : 0;

    public static void BloomIntensityDecaySpeedSet(float speed) => firstInstance!.bloomIntensityDecaySpeed = speed;

    public static float BloomIntensityGet() => firstInstance!.bloomIntensity;

    public static float BloomIntensityDecaySpeedGet() => firstInstance!.bloomIntensityDecaySpeed;

    public static void UpdateRetroEffectToSettings_All()
    {
        foreach (var camera in list)
            camera.UpdateRetroEffectToSettings();
    }

    /// <summary>0 to 24 bits.</summary>
    public static void SetColorDepth(int depth0_24) => firstInstance!.retroEffect!.ColorDepth = depth0_24;

    public void UpdateRetroEffectToSettings()
    {
        var wobbly = Data.SettingsData.inst.wobblyPolygons;
        retroEffect!.VertexInaccuracy = wobbly ? WobblyInaccuracy : 0;
        retroEffect.SnapsWorld = retroEffect.SnapsCamera = wobbly;
        retroEffect.Refresh();
    }

    /// <summary>
    /// Bloom rests at the authored glow, which Awake reads before this method first overwrites the
    /// intensity.
    /// </summary>
    public void PostProcessingRoutine()
    {
        var settings = Data.SettingsData.inst;
        Pulse(postProcessVolume!.ChromaticAberration, settings.chromaticAberrationEnabled, 0,
            ref chromaticAberrationIntensity, chromaticAberrationIntensityDecaySpeed);
        Pulse(postProcessVolume.Bloom, settings.bloomEnabled, authoredBloom, ref bloomIntensity, bloomIntensityDecaySpeed);
        postProcessVolume.MotionBlur.Active = settings.motionBlurEnabled;
    }

    /// <summary>Without a shake the roll is exactly 0 in every frame.</summary>
    public void ScreenshakeUpdate()
    {
        // The fade comes before the roll, so a shake of 0.1 with a fade of 0.16 never shows.
        shakeMagnitude = Math.Max(0, shakeMagnitude - shakeMagnitudeDecaySpeed * Tick.Time);
        Transform.SetLocalZAngle(shakeMagnitude > 0 ? Chance.Range(-shakeMagnitude, shakeMagnitude) : 0);
    }

    private static void Pulse(PictureEffect effect, bool isWanted, float resting, ref float pulse, float decaySpeed)
    {
        effect.Active = isWanted;
        if (isWanted)
            pulse = Math.Max(0, pulse - decaySpeed * Tick.Time);
        // The pulse isn't added to the resting value; the larger one shows. Resting at 0.3, a
        // pulse of 0.5 gives 0.5, and once it has faded to 0.2 the picture stays at 0.3.
        effect.Intensity = isWanted ? Math.Max(resting, pulse) : 0;
    }
}
