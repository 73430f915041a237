namespace Quarnvale;

/// <remarks>The machine grows hot with what a spin earns, and lets off steam after it.</remarks>
public sealed partial class SlotMachineScript
{
    private const float BurningStepSeconds = 0.1f;

    /// <summary>From the top: coins of the spin in tenths of the debt, the level, and its burning steam.</summary>
    private static readonly (int Tenths, int Level, int Steam)[] BurningLevels =
    [
        (40, 7, 3),
        (30, 6, 2),
        (20, 5, 2),
        (15, 4, 1),
        (9,  3, 1),
        (5,  2, 0),
        (2,  1, 0),
    ];

    public static readonly Color C_KNOB_NO_EMISSION = new(0, 0, 0);
    public static readonly Color C_KNOB_FULL_EMISSION = new(0.5f, 0.25f, 0);

    // Set by the scene.
    public MeshRenderer meshRendererSlotMachine = null!;
    public MeshRenderer meshRendererLever = null!;

    /// <summary>One for each burning level, 0 to 7.</summary>
    public Material[] materialBurningSlotMachine = [];

    /// <summary>One for each burning level, 0 to 7.</summary>
    public Material[] materialBurningSlotMachine_GoldenKnobAlt = [];

    public GameObject[] steamOffParticles = [];
    public GameObject[] steamBurningParticles = [];

    public Material[] materialBurningKnob = [];
    public Material[] materialBurningKnob_GoldenKnobAlt = [];

    /// <summary>0 to 7; the machine's look follows step by step.</summary>
    public int _burningLevel;

    public int _burningLevelAnimationIndex;
    public float _burningLevelAnimationTimer;

    /// <summary>Steam that burns already goes on until the spin has ended.</summary>
    public void BurningLevelSet(BigInteger currentSpinCoins)
    {
        var tenths = currentSpinCoins * 10 / BigInteger.Max(GameplayData.DebtGet(), 1);
        foreach (var (from, level, steam) in BurningLevels)
        {
            if (tenths < from)
                continue;
            _burningLevel = level;
            steamBurningParticles[steam].SetActive(true);
            return;
        }
        _burningLevel = 0;
        SwitchOff(steamBurningParticles);
    }

    /// <summary>The look follows the level step by step.</summary>
    public void BurningLevelAnimationUpdate()
    {
        _burningLevelAnimationTimer -= Tick.Time;
        if (_burningLevelAnimationTimer <= 0)
        {
            _burningLevelAnimationTimer = BurningStepSeconds;
            _burningLevelAnimationIndex += Math.Sign(_burningLevel - _burningLevelAnimationIndex);
            BurningMaterialsSet();
        }
        if (!HasGoldenKnob())
            return;
        var pulse = Util.AngleSin(Tick.PassedTime * Tick.HZ_1);
        meshRendererLever.Material!.SetColor(
            "_Emission", Color.Lerp(C_KNOB_NO_EMISSION, C_KNOB_FULL_EMISSION, Math.Clamp(pulse * 0.5f + 0.5f, 0, 1)));
        goldenKnobLight.Intensity = pulse * 1.5f + 2;
    }

    /// <summary>At the end of a spin: the hotter it was, the more steam.</summary>
    public void BurningLevelSteamOff()
    {
        if (_burningLevel > 0)
        {
            for (var i = 0; i < steamOffParticles.Length; i++)
                steamOffParticles[i].SetActive(i < _burningLevel);
            if (CameraGame.list.Count > 0)
                FlashScreen.SpawnCamera(Color.White, 0.5f, 2, CameraGame.list[0].myCamera!);
            PlayHere("SoundSlotMachineSteamOff");
        }
        SwitchOff(steamBurningParticles);
        (_burningLevel, _burningLevelAnimationIndex) = (0, 0);
        BurningMaterialsSet();
    }

    public Material[] BurningLevelGetMaterials_Slot() =>
        HasGoldenKnob() ? materialBurningSlotMachine_GoldenKnobAlt : materialBurningSlotMachine;

    /// <summary>The lever's own copies: what glows on it doesn't glow on the body.</summary>
    public Material[] BurningLevelGetMaterials_Knob() => HasGoldenKnob() ? materialBurningKnob_GoldenKnobAlt : materialBurningKnob;

    private void BurningMaterialsSet()
    {
        meshRendererSlotMachine.Material = BurningLevelGetMaterials_Slot()[_burningLevelAnimationIndex];
        meshRendererLever.Material = BurningLevelGetMaterials_Knob()[_burningLevelAnimationIndex];
    }
}
