/*
 * Turns the debt and the level of ignored calls into a face on the wall, with light and shaking.
 * Update compares the debt with its thresholds in each frame and reveals the face or an effect
 * when a state begins. The face for the level is chosen separately, by
 * SixSixSixTextureUpdateToIgnoredCallsLevel, which steps back in 999 time so that the material set
 * by Update stays.
 */
namespace Quarnvale;

/// <summary>A slot in the wall that shows how angry the ignored callers are.</summary>
public sealed class FloppySlotScript : Singleton<FloppySlotScript>
{
    private const float SecondsBetweenShakes = 2;
    private const float ShakeSeconds = 0.25f;
    /// <summary>
    /// Reach on each axis: level 3 moves the holder by up to 0.03 either way.
    /// </summary>
    private const float ShakePerLevel = 0.01f;

    public GameObject? holder;
    public MeshRenderer? meshRenderer;
    public Material? material_666;
    public Material? material_666_Ignored1;
    public Material? material_666_Ignored2;
    public Material? material_666_Ignored3;
    public Material? material_999;
    public GameObject? effectsHolder999;
    public GameObject? effectsHolderSuper666;
    public Color emissionColor = Palette.Orange;
    /// <summary>
    /// Rests while it runs down from 2 to 0, shakes from 0 to -0.25, then starts again at 2.
    /// </summary>
    public float shakeTimer;
    /// <summary>
    /// The three flags hold what the last Update found, so that a change can be noticed.
    /// </summary>
    public bool is666Time;
    public bool isSuper666Time;
    public bool is999Time;

    public static void Initialize(bool isNewGame)
    {
        // A loaded game takes the stored level as it is, without a new count.
        if (!isNewGame)
            SixSixSixTextureUpdateToIgnoredCallsLevel(computeCallsNum: false);
    }

    /// <param name="computeCallsNum">Counts the ignored calls anew.</param>
    public static void SixSixSixTextureUpdateToIgnoredCallsLevel(bool computeCallsNum)
    {
        if (!instance.Exists() || GameplayData.NineNineNine_IsTime())
            return;
        var level = computeCallsNum ? GameplayData.Phone_Ignored666CallsLevel_DefineAndReturn() : GameplayData.Phone_Ignored666CallsLevel_JustGet();
        var mood = level switch
        {
            0 => instance.material_666,
            1 => instance.material_666_Ignored1,
            2 => instance.material_666_Ignored2,
            3 => instance.material_666_Ignored3,
            _ => null,
        };
        // A level outside 0 to 3 has no face of its own and leaves the present one.
        if (mood is not null)
            instance.meshRenderer!.Material = mood;
    }

    protected override void Start()
    {
        // Hides the renderer's object and not the script's own, so Update can show it later.
        meshRenderer!.GameObject.SetActive(false);
        effectsHolder999!.SetActive(false);
        effectsHolderSuper666!.SetActive(false);
    }

    /// <summary>What a state has shown stays when the state ends.</summary>
    protected override void Update()
    {
        var debt = GameplayData.DebtIndexGet();
        if (HasBegun(ref is666Time, debt >= GameplayData.SixSixSix_GetMinimumDebtIndex()))
            meshRenderer!.GameObject.SetActive(true);
        if (HasBegun(ref is999Time, GameplayData.NineNineNine_IsTime()))
        {
            meshRenderer!.GameObject.SetActive(true);
            meshRenderer.Material = material_999;
            effectsHolder999!.SetActive(true);
        }
        // Reads the two flags that the HasBegun calls above have just renewed, so it has to come
        // after them. 999 time rules it out.
        var isSuper = !is999Time && is666Time && debt >= GameplayData.SuperSixSixSix_GetMinimumDebtIndex();
        if (isSuper != isSuper666Time)
            effectsHolderSuper666!.SetActive(isSuper666Time = isSuper);

        // The sine from -1 to 1 becomes a factor from 0 to 1: full after 90 degrees, dark after
        // 270.
        var glow = emissionColor * (0.5f + 0.5f * Util.AngleSin(360 * Tick.PassedTime));
        material_666_Ignored1!.Emission = glow;
        material_666_Ignored2!.Emission = glow;
        material_666_Ignored3!.Emission = glow;
        Shake(GameplayData.Phone_Ignored666CallsLevel_JustGet());
    }

    private void Shake(int level)
    {
        // Without ignored calls, or with the 999 face on, the timer stands still too.
        if (level <= 0 || meshRenderer!.Material == material_999)
            return;
        shakeTimer -= Tick.Time;
        if (shakeTimer >= 0)
            return;
        var reach = ShakePerLevel * level;
        holder!.Transform.LocalPosition = new(Chance.Range(-reach, reach), Chance.Range(-reach, reach), Chance.Range(-reach, reach));
        if (shakeTimer < -ShakeSeconds)
            shakeTimer = SecondsBetweenShakes;
    }

    /// <summary>
    /// True only in the call where now turns true after being false. It stores now in any case, so
    /// a state that ends can begin again.
    /// </summary>
    private static bool HasBegun(ref bool state, bool now)
    {
        var hasBegun = now && !state;
        state = now;
        return hasBegun;
    }
}
