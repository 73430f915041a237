namespace Quarnvale;

/// <summary>Heat, steam, sparks, glow and light around the spin.</summary>
public sealed partial class SlotMachineScript
{
    public static void EffectPlay_LeverSparks() { }

    public static void ShowSpecialPatternImage(PatternScript.Kind patternKind) { }

    public void SpecialPatternImageReset() { }

    public void EffectsInitialization() { }

    public void EffectsUpdate() { }

    public void BurningLevelSet(BigInteger currentSpinCoins) { }

    public void BurningLevelAnimationUpdate() { }

    public void BurningLevelSteamOff() { }

    public void JackpotGlowShow(int particlesIntensity_0To2) { }

    public void JackpotGlowShrink() { }

    /// <summary>The controller rumbles, ever weaker.</summary>
    public IEnumerator<Wait> JackpotGlowVibration()
    {
        yield break;
    }

    public void JackpotLightSet(float intensity) { }

    public void JackpotLightReset() { }

    public void JackpotGalaxySetLevel(int level0To7) { }

    public void JackpotGalaxyReset() { }

    public void AllArroundSparksSet(int repeatN) { }

    public void PlayInsertCoinAnimation(float pitchMod) { }

    public void ScoreSquareEnableSet(int columnX, int lineY, bool enable) { }

    public bool ScoreSquareEnabledGet(int columnX, int lineY) => false;

    public void ScoreSquareEnableSetAll(bool enable) { }
}
