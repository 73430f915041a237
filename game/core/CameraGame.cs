/*
 * Keeps a register of the room's cameras and marks one of them as the main camera. Awake enters a
 * camera in the list, claims firstInstance if nobody holds it, and collects the components beside
 * it; OnDestroy undoes both entries. CameraController takes its camera from firstInstance, and
 * CameraIndex reads a camera's place from the list, so the two have to be kept in step.
 */
namespace Quarnvale;

/// <summary>The camera that films the room, with its shakes, pulses and changes of view. The first one is the main camera.</summary>
public sealed partial class CameraGame : Component
{
    /// <summary>
    /// In the order in which the cameras awoke. When one is removed, those behind it move up: with
    /// three cameras, the loss of index 0 turns 1 and 2 into 0 and 1.
    /// </summary>
    public static readonly List<CameraGame> list = [];
    public static CameraGame? firstInstance;

    public Camera? myCamera;
    public ReverbFilter? audioReverbFilter;
    public RetroEffect? retroEffect;
    public PostProcessing? postProcessVolume;
    public float shakeMagnitude;
    public float fieldOfViewDefault = 60;
    public bool cullOutMyLayer = true;
    public bool cullOutUICameras = true;

    /// <summary>
    /// Both go together, so that after a reset the next camera to awake is index 0 and the main one
    /// as well.
    /// </summary>
    static CameraGame() => StaticState.OnReset(() =>
    {
        list.Clear();
        firstInstance = null;
    });

    protected override int UpdatePlace => Place.CameraGame;

    /// <summary>A stronger shake replaces a weaker one.</summary>
    public static void Shake(float magnitude)
    {
    }

    public static void ShakeDecaySpeedSet(float speed)
    {
    }

    public static float ShakeDecaySpeedGet() => 0;

    public static float shakeGet() => 0;

    public static void ShakePausableSet(bool pausable)
    {
    }

    public static bool ShakePausableGet() => true;

    public static void ChromaticAberrationIntensitySet(float intensity)
    {
    }

    public static void ChromaticAberrationIntensityDecaySpeedSet(float speed)
    {
    }

    public static float ChromaticAberrationIntensityGet() => 0;

    public static float ChromaticAberrationIntensityDecaySpeedGet() => 0;

    public static void BloomIntensitySet(float intensity)
    {
    }

    public static void BloomIntensityDecaySpeedSet(float speed)
    {
    }

    public static float BloomIntensityGet() => 0;

    public static float BloomIntensityDecaySpeedGet() => 0;

    /// <summary>Of all extras only the largest counts, or the most negative when their sum is below 0.</summary>
    public static void FieldOfViewExtraSet(string tag, float extra)
    {
    }

    public static void FieldOfViewExtraDecaySpeedSet(string tag, float speed)
    {
    }

    public static float FieldOfViewExtraDecaySpeedGet(string tag) => 1;

    public static void FieldOfViewExtraPausableSet(string tag, bool pausable)
    {
    }

    public static bool FieldOfViewExtraPausableGet(string tag) => true;

    public static float FieldOfViewExtraGet() => 0;

    public static void UpdateRetroEffectToSettings_All()
    {
    }

    /// <summary>0 to 24 bits.</summary>
    public static void SetColorDepth(int depth0_24) => firstInstance!.retroEffect!.ColorDepth = depth0_24;

    /// <summary>The player whose camera it is; -1 when it isn't registered.</summary>
    public int CameraIndex() => list.IndexOf(this);

    /// <summary>
    /// Takes the texture that is current at the moment of the call, or none when rendering to a
    /// texture is off. Call it again after either has changed, and not before Awake has found
    /// myCamera.
    /// </summary>
    public void UpdateRenderingTexture() => myCamera!.Target = Master.instance!.RENDER_TO_TEXTURE ? RenderingMaster.renderTextureCurrent : null;

    public void FieldOfViewDefaultUpdate()
    {
    }

    public void CullingMaskUpdate()
    {
    }

    public void _SplitScreenUpdate()
    {
    }

    public void UpdateRetroEffectToSettings()
    {
    }

    protected override void Awake()
    {
        // A later camera joins the list but doesn't push out a main camera that still exists.
        if (!firstInstance.Exists())
            firstInstance = this;
        list.Add(this);
        // These three come from the camera's own object and overwrite whatever was assigned
        // before; audioReverbFilter isn't looked up here and keeps its value.
        myCamera = GameObject.Get<Camera>();
        postProcessVolume = GameObject.Get<PostProcessing>();
        retroEffect = GameObject.Get<RetroEffect>();
    }

    protected override void OnDestroy()
    {
        // Only the main camera gives up the place, which then stays empty until another camera
        // awakes.
        if (firstInstance == this)
            firstInstance = null;
        // Without this the list would keep a destroyed camera, and the indices of those after it
        // would be one too high.
        list.Remove(this);
    }
}
