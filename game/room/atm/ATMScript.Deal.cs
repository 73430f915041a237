/*
 * Runs the flashing of the button as one routine, kept in buttonDealRoutine. Button_SetDeal starts
 * it only when none is running, and it then checks the deal flag in GameplayData each frame. Once
 * that flag drops, the routine restores the default material and clears the field by itself.
 */
namespace Quarnvale;

/// <remarks>The button that flashes while a deal over memory cards is on offer.</remarks>
public sealed partial class ATMScript
{
    private const string FlashBegins = "SoundAtmButtonFlashStart";

    private Vector3 ButtonPosition => buttonMeshRend!.Transform.Position;

    public static void Button_SetDeal()
    {
        if (instance.Exists() && !Button_DealIsRunning())
            instance.buttonDealRoutine = instance.StartRoutine(instance.FlashButton());
    }

    public static bool Button_DealIsRunning() => instance.Exists() && instance.buttonDealRoutine is { IsRunning: true };

    private IEnumerator<Wait> FlashButton()
    {
        yield return Wait.Seconds(0.5);
        RestartButtonParticles();
        if (GameplayMaster.GetGamePhase() != GameplayMaster.GamePhase.intro)
            Sound.Play3D(FlashBegins, ButtonPosition, Sound.DIST_MEDIUM);
        var wasOn = false;
        while (GameplayData.RunModifier_DealIsAvailable_Get())
        {
            // A full turn takes one second at 360 degrees a second, or three at 120 with reduced
            // flashing; the button is on for the positive half of the sine.
            var isOn = Util.AngleSin(Tick.PassedTime * (Data.settings.flashingLightsReducedEnabled ? 120 : 360)) > 0;
            Paint(isOn ? buttonDealMaterial_0! : buttonDealMaterial_1!);
            // Sound goes with a change only, not with each frame. As wasOn begins false, a first
            // dark half stays silent.
            if (isOn != wasOn)
            {
                wasOn = isOn;
                PlayFlash(isOn);
            }
            yield return Wait.NextFrame;
        }

        // With the deal screen already up, the button goes back at once.
        if (!MemoryPackDealUI.IsDealRunnning())
            yield return Wait.Seconds(0.5);
        RestartButtonParticles();
        if (GameplayMaster.GetGamePhase() is not (GameplayMaster.GamePhase.endingWithoutDeath or GameplayMaster.GamePhase.death))
            Sound.Play3D("SoundAtmButtonFlashEnd", ButtonPosition, Sound.DIST_MEDIUM);
        Paint(buttonDefaultMaterial!);
        buttonDealRoutine = null;
    }

    private void PlayFlash(bool isOn)
    {
        if (!Sound.IsPlaying(FlashBegins)
            && GameplayMaster.GetGamePhase() is GameplayMaster.GamePhase.cutscene or GameplayMaster.GamePhase.preparation)
            Sound.Play3D("SoundATMButtonFlash", ButtonPosition, Sound.DIST_SMALLEST, 0.6f, isOn ? 1.25f : 1);
    }

    private void Paint(Material material)
    {
        // Called each frame while flashing, so the material is set only when it differs.
        if (buttonMeshRend!.Material != material)
            buttonMeshRend.Material = material;
    }

    private void RestartButtonParticles()
    {
        buttonParticles!.SetActive(false);
        buttonParticles.SetActive(true);
    }
}
