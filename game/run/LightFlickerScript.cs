namespace Quarnvale;

/// <summary>The lamp over the room: breathes a little, and fails now and then.</summary>
public sealed class LightFlickerScript : Component
{
    /// <summary>Degrees a second.</summary>
    public const float WAVE_SPEED = 180;

    public static LightFlickerScript? instance;

    public Light? myLight;
    public MeshRenderer? lampMeshRenderer;
    public Material? lampMaterial_On;
    public Material? lampMaterial_Off;
    public bool titleScreenTurnOff;
    public float waveTimer;

    /// <summary>The lamp is dark until this falls below 0.</summary>
    public float flickerTimer;

    static LightFlickerScript() => StaticState.OnReset(() => instance = null);

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
