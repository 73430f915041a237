using Rarity = Quarnvale.RunModifierScript.Rarity;

namespace Quarnvale;

/// <remarks>What is seen and heard when a card turns over, and the foil that victories earn.</remarks>
public sealed partial class CardScript
{
    /// <summary>Behind the cards, and before what darkens the room behind them.</summary>
    private const float FlashDistance = 15;

    /// <summary>Of the effects after turning over, and of a foiling.</summary>
    private const float EffectTime = 1.1f;

    private Routine? foilRoutine;

    /// <summary>Screens take no input meanwhile.</summary>
    public static bool IsAnyCardFoiling()
    {
        foreach (var card in cardsEnabled)
            if (card.IsFoiling())
                return true;
        return false;
    }

    public int DesiredFoilLevelGet() => Data.GameData.DesiredFoilLevelGet(identifier);

    public bool IsFoiling() => foilRoutine is { IsRunning: true };

    public void FlipVfxAndSfx()
    {
        switch (RunModifierScript.RarityGet(identifier))
        {
            case Rarity.common:
                Reveal("SoundCardFlip_Common", 0, 0, particlesCommon!);
                break;
            case Rarity.uncommon:
                Reveal("SoundCardFlip_Uncommon", 1, 0.5f, particlesUncommon!);
                break;
            case Rarity.rare:
                Reveal("SoundCardFlip_Rare", 2, 1, particlesRare!);
                break;
            case Rarity.epic:
                Reveal("SoundCardFlip_Epic", 4, 2, particlesEpic!);
                FlashScreen.SpawnCamera(Yellow, 2, 4, CameraUiGlobal.instance!.myCamera!, FlashDistance);
                break;
        }
        StartRoutine(HideParticlesLater());
    }

    public void HideAllParticles()
    {
        particlesCommon!.SetActive(false);
        particlesUncommon!.SetActive(false);
        particlesRare!.SetActive(false);
        particlesEpic!.SetActive(false);
    }

    /// <summary>1 shines, 2 is a rainbow; a card never loses its foil.</summary>
    public void ApplyFoilingSilently(int level)
    {
        if (level is not (1 or 2))
            return;
        materialCopy!.SetFloat("_FoilLevel0", level == 1 ? 1 : 0);
        materialCopy.SetFloat("_FoilLevel1", level == 2 ? 1 : 0);
    }

    /// <summary>Called by the foiling animation when the new finish must appear.</summary>
    public void AnimatorApplyFoiling()
    {
        var level = DesiredFoilLevelGet();
        ApplyFoilingSilently(level);
        if (level is not (1 or 2))
            return;
        FlashScreen.SpawnCamera(Color.White, 0.5f, 2, CameraUiGlobal.instance!.myCamera!, 0.5f);
        CameraGame.ChromaticAberrationIntensitySet(1);
        Sound.Play(level == 1 ? "SoundCardFoiling0" : "SoundCardFoiling1");
        var particles = level == 1 ? foilingParticles0! : foilingParticles1!;
        particles.SetActive(false);
        particles.SetActive(true);
    }

    /// <summary>Not in a run from a typed seed: it earns no achievement, and a card gets its foil only once.</summary>
    private bool IsFoilDue() =>
        !GameplayMaster.IsCustomSeed() && Data.GameData.RunModifier_FoilLevel_Get(identifier) < DesiredFoilLevelGet();

    private void Reveal(string sound, float shake, float pulse, GameObject particles)
    {
        Sound.Play(sound, 1, Chance.Range(0.9f, 1.1f));
        if (shake > 0)
        {
            CameraGame.Shake(shake);
            CameraGame.ChromaticAberrationIntensitySet(pulse);
        }
        HideAllParticles();
        particles.SetActive(true);
    }

    private IEnumerator<Wait> HideParticlesLater()
    {
        yield return Wait.Seconds(EffectTime);
        HideAllParticles();
    }

    private IEnumerator<Wait> UpgradeFoil()
    {
        var level = DesiredFoilLevelGet();
        animator!.Play(ANIM_FOILING);
        CameraGame.Shake(1);
        CameraGame.ChromaticAberrationIntensitySet(1);
        Sound.Play("SoundCardFoilingStart");
        (level == 2 ? foilingParticles1! : foilingParticles0!).SetActive(true);
        yield return Wait.Seconds(EffectTime);
        Data.GameData.RunModifier_FoilLevel_Set(identifier, level);
        if (level > 1)
            PlatformAPI.AchievementUnlock_FullGame(PlatformAPI.AchievementFullGame.MyPrecious);
        foilRoutine = null;
    }
}
