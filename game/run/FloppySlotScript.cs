/*
 * Holds the slot's renderer, its materials for the 666 and 999 states and the flags that tell
 * these states apart. The static instance is set in Awake and cleared on destruction or reset, so
 * static callers have one slot to work on.
 */
namespace Quarnvale;

/// <summary>A slot in the wall that shows how angry the ignored callers are.</summary>
public sealed class FloppySlotScript : Component
{
    public static FloppySlotScript? instance;

    public GameObject? holder;
    public MeshRenderer? meshRenderer;
    public Material? material_666;
    public Material? material_666_Ignored1;
    public Material? material_666_Ignored2;
    public Material? material_666_Ignored3;
    public Material? material_999;
    public GameObject? effectsHolder999;
    public GameObject? effectsHolderSuper666;
    public Color emissionColor = new(1, 0.5f, 0);
    public float shakeTimer;
    public bool is666Time;
    public bool isSuper666Time;
    public bool is999Time;

    static FloppySlotScript() => StaticState.OnReset(() => instance = null);

    public static void Initialize(bool isNewGame) { }

    public static void SixSixSixTextureUpdateToIgnoredCallsLevel(bool computeCallsNum) { }

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        // A slot that has been replaced must not erase its successor.
        if (instance == this)
            instance = null;
    }
}
