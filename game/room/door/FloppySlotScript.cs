namespace Quarnvale;

/// <summary>A slot in the wall that shows how angry the ignored callers are.</summary>
public sealed class FloppySlotScript : Singleton<FloppySlotScript>
{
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

    public static void Initialize(bool isNewGame) { }

    public static void SixSixSixTextureUpdateToIgnoredCallsLevel(bool computeCallsNum) { }
}
