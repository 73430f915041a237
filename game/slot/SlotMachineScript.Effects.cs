/*
 * Shows and hides what surrounds a spin: lever sparks, shape pictures, the jackpot's glow, light
 * and stars, the squares over the grid and the coin in its slot. EffectsInitialization puts the
 * effects to rest, and the other methods switch single ones on or off. The picture and the
 * shrinking glow run as routines over several frames, and their fields tell whether one is under
 * way. The static methods go through the instance and do nothing without one. With reduced
 * flashing the glow keeps to its first particle group and the stars stay off.
 */
namespace Quarnvale;

/// <remarks>Sparks, glow, light and pictures around the spin.</remarks>
public sealed partial class SlotMachineScript
{
    private const float JackpotLightIntensity = 2;

    /// <summary>How far the coin slot stands open while the room is filmed for pictures.</summary>
    private const float CoinSlotOpen = 0.175f;

    // Set by the scene.

    /// <summary>One for each cell of the grid: column + 5 x line.</summary>
    public GameObject[] scoreSquares = [];

    /// <summary>One for each cell of the grid: column + 5 x line.</summary>
    public RectTransform[] replacementSquaresRectTr = [];

    public GameObject effect_LeverSparks = null!;
    public Transform specialPatternImagesHolder = null!;
    public SpriteRenderer specialPSpriteRend_Eye = null!;
    public SpriteRenderer specialPSpriteRend_Above = null!;
    public SpriteRenderer specialPSpriteRend_Below = null!;
    public GameObject jackpotGlowHolder = null!;
    public Transform jackpotGlowScaler = null!;
    public GameObject[] jackpotGlowParticleHolders = [];
    public Light jackpotLight = null!;
    public GameObject confettiHolder = null!;
    public GameObject[] allArroundSparks = [];
    public GameObject[] jackpotGalaxyParticles = [];

    /// <summary>
    /// Where each replacement square stood when ReplacementSquaresInit ran, in the order of the
    /// squares themselves.
    /// </summary>
    public Vector2[] replacementSquaresStartingAnchoredPosition = [];
    /// <summary>
    /// Not null while a picture shows, which makes ShowSpecialPatternImage turn further ones away;
    /// SpecialPatternImageReset clears it.
    /// </summary>
    public Routine? specialImageCoroutine;
    /// <summary>
    /// Kept so that a new glow can stop the shrinking. It may still hold a routine that has ended,
    /// so ask IsRunning as well.
    /// </summary>
    public Routine? jackpotGlowShrinkCoroutine;

    /// <summary>A shower from the lever: luck was helped.</summary>
    public static void EffectPlay_LeverSparks()
    {
        if (!instance.Exists())
            return;
        var sparks = instance.effect_LeverSparks;
        Sound.Play3D("SoundSpark", sparks.Transform.Position, Sound.DIST_SMALL);
        sparks.SetActive(true);
    }

    /// <summary>Flashes the shape's own picture over the reels. Nothing happens while another one shows.</summary>
    public static void ShowSpecialPatternImage(PatternScript.Kind patternKind)
    {
        if (!instance.Exists() || instance.specialImageCoroutine is not null)
            return;
        instance.specialPatternImagesHolder.LocalScale = Vector3.One;
        // A shape without a picture is only logged. The holder stays hidden and no routine is
        // kept, so the next call isn't blocked.
        if (instance.SpecialPictureOf(patternKind) is not { } picture)
        {
            Log.Error($"SlotMachineScript.ShowSpecialPatternImage(): pattern not handled: {patternKind}");
            return;
        }
        instance.specialPSpriteRend_Eye.GameObject.SetActive(picture == instance.specialPSpriteRend_Eye);
        instance.specialPSpriteRend_Above.GameObject.SetActive(picture == instance.specialPSpriteRend_Above);
        instance.specialPSpriteRend_Below.GameObject.SetActive(picture == instance.specialPSpriteRend_Below);
        instance.specialImageCoroutine = instance.StartRoutine(instance.SpecialImageCoroutine(picture));
    }

    /// <summary>
    /// Forgets the routine without stopping it, so it belongs at the start or at the routine's own
    /// end.
    /// </summary>
    public void SpecialPatternImageReset()
    {
        specialImageCoroutine = null;
        specialPatternImagesHolder.GameObject.SetActive(false);
    }

    public void EffectsInitialization()
    {
        effect_LeverSparks.SetActive(false);
        SpecialPatternImageReset();
        jackpotGlowHolder.SetActive(false);
        SwitchOff(jackpotGlowParticleHolders);
        JackpotLightReset();
        confettiHolder.SetActive(false);
        SwitchOff(allArroundSparks);
        SwitchOff(steamOffParticles);
        SwitchOff(steamBurningParticles);
        JackpotGalaxyReset();
    }

    public void EffectsUpdate() => BurningLevelAnimationUpdate();

    /// <summary>The more intense, the more of its particle groups fly.</summary>
    public void JackpotGlowShow(int particlesIntensity_0To2)
    {
        // A shrinking still under way would go on squeezing the scale set below and then switch
        // the new glow off.
        jackpotGlowShrinkCoroutine?.Stop();
        jackpotGlowShrinkCoroutine = null;
        jackpotGlowHolder.SetActive(true);
        jackpotGlowScaler.LocalScale = Vector3.One;
        var intensity = Data.SettingsData.inst.flashingLightsReducedEnabled ? 0 : particlesIntensity_0To2;
        // Intensity 0 lights the first group, 2 the first three. Groups above it are switched off,
        // so a weaker glow after a stronger one really is weaker.
        for (var i = 0; i < jackpotGlowParticleHolders.Length; i++)
            jackpotGlowParticleHolders[i].SetActive(i <= intensity);
    }

    public void JackpotGlowShrink()
    {
        // A second call during the shrinking changes nothing.
        if (jackpotGlowShrinkCoroutine is not { IsRunning: true })
            jackpotGlowShrinkCoroutine = StartRoutine(JackpotGlowShrinkCoroutine());
    }

    /// <summary>The controller rumbles, ever weaker.</summary>
    public IEnumerator<Wait> JackpotGlowVibration()
    {
        // Loses half its force a second, so it lasts about two seconds.
        for (var force = 1f; force > 0;)
        {
            force -= Tick.Time * 0.5f;
            Controls.VibrationSet_PreferMax(player, force);
            yield return Wait.NextFrame;
        }
    }

    public void JackpotLightSet(float intensity)
    {
        jackpotLight.Intensity = intensity;
        jackpotLight.Enabled = true;
    }

    public void JackpotLightReset()
    {
        jackpotLight.Intensity = JackpotLightIntensity;
        jackpotLight.Enabled = false;
    }

    /// <summary>Each jackpot of a spin adds a ring of stars around the machine.</summary>
    public void JackpotGalaxySetLevel(int level0To7)
    {
        if (level0To7 <= 0 || Data.SettingsData.inst.flashingLightsReducedEnabled)
        {
            JackpotGalaxyReset();
            return;
        }
        // Level 3 lights rings 0, 1 and 2; a level beyond the last ring lights them all. Rings
        // already lit stay lit at a lower level, until a reset.
        for (var i = 0; i < Math.Min(level0To7, jackpotGalaxyParticles.Length); i++)
            jackpotGalaxyParticles[i].SetActive(true);
    }

    public void JackpotGalaxyReset() => SwitchOff(jackpotGalaxyParticles);

    /// <param name="repeatN">So many at most: the same one may be picked again.</param>
    public void AllArroundSparksSet(int repeatN)
    {
        // Without any sparks the count is 0, so no index is drawn from an empty array.
        for (var i = Math.Min(repeatN, allArroundSparks.Length); i > 0; i--)
            allArroundSparks[Chance.Range(0, allArroundSparks.Length)].SetActive(true);
    }

    public void PlayInsertCoinAnimation(float pitchMod)
    {
        // Puts the coin all the way out; CoinSlotUpdate then draws it back in over the next
        // frames.
        insertCoinHolder.SetLocalZ(1);
        Sound.Play("SoundCoinDeposit", 0.5f, 1 + pitchMod);
        Controls.VibrationSet_PreferMax(player, pitchMod + 0.25f);
    }

    public void ScoreSquareEnableSet(int columnX, int lineY, bool enable) => ScoreSquare(columnX, lineY).SetActive(enable);

    public bool ScoreSquareEnabledGet(int columnX, int lineY) => ScoreSquare(columnX, lineY).ActiveSelf;

    public void ScoreSquareEnableSetAll(bool enable)
    {
        foreach (var square in scoreSquares)
            square.SetActive(enable);
    }

    private static void SwitchOff(GameObject[] things)
    {
        foreach (var thing in things)
            thing.SetActive(false);
    }

    private GameObject ScoreSquare(int columnX, int lineY) => scoreSquares[columnX + lineY * SCORE_SQUARES_WIDTH];

    private SpriteRenderer? SpecialPictureOf(PatternScript.Kind kind) => kind switch
    {
        PatternScript.Kind.eye => specialPSpriteRend_Eye,
        PatternScript.Kind.triangle => specialPSpriteRend_Above,
        PatternScript.Kind.triangleInverted => specialPSpriteRend_Below,
        _ => null,
    };

    /// <summary>Grows by a tenth and fades in a quarter of a second.</summary>
    private IEnumerator<Wait> SpecialImageCoroutine(SpriteRenderer picture)
    {
        specialPatternImagesHolder.GameObject.SetActive(true);
        for (var part = 0f; part < 1;)
        {
            // The cap ends the last frame at exactly 1.1 times the size and fully clear. A frame
            // of 0.05 seconds adds 0.2: size 1.02, opacity 0.8.
            part = Math.Min(1, part + 4 * Tick.Time);
            specialPatternImagesHolder.LocalScale = new(1 + 0.1f * part);
            picture.Color = Color.White.WithAlpha(1 - part);
            yield return Wait.NextFrame;
        }
        SpecialPatternImageReset();
    }

    private IEnumerator<Wait> JackpotGlowShrinkCoroutine()
    {
        // Each frame takes a share of what is left, so z falls fast and then ever slower, hence
        // the end at 0.1 and not at 0. At 60 frames a second a third goes each time, and six
        // frames are enough. JackpotGlowShow sets the scale back to one.
        while (jackpotGlowScaler.LocalScale.Z > 0.1f)
        {
            jackpotGlowScaler.AddLocalZScale(-20 * jackpotGlowScaler.LocalScale.Z * Tick.Time);
            yield return Wait.NextFrame;
        }
        jackpotGlowHolder.SetActive(false);
    }

    /// <summary>
    /// Has to run before anything moves the squares, as it takes their present places for the
    /// starting ones.
    /// </summary>
    private void ReplacementSquaresInit()
    {
        replacementSquaresStartingAnchoredPosition = Array.ConvertAll(replacementSquaresRectTr, square => square.AnchoredPosition);
        foreach (var square in replacementSquaresRectTr)
            square.GameObject.SetActive(false);
    }

    private void CoinSlotUpdate()
    {
        var target = CameraDebug.IsEnabled() ? CoinSlotOpen : 0;
        // Covers a part of the remaining way each frame, quick at first and gentle at the end, and
        // leaves the holder alone once it has arrived.
        var way = target - insertCoinHolder.LocalPosition.Z;
        if (way != 0)
            insertCoinHolder.AddLocalZ(way * Util.PartThisFrame(INSET_COIN_LERP_SPEED));
    }
}
