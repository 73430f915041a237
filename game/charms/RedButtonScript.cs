/*
 * Takes the press of the button and fires the registered charms. Press walks the places in order
 * and has Fire call each ready charm's callback and spend its charges; then it cleans up,
 * refreshes the visuals and, if anything fired, tells the listeners and counts towards unlocks.
 * Callbacks may add or remove charms during the walk, so Press notes the newest registration first
 * and Fire checks whose capsule it still holds.
 */
namespace Quarnvale;

/// <summary>
/// The button on the slot machine that fires every charged charm. Charms register while they are equipped. Each charm's
/// charges are kept with the run.
/// </summary>
public sealed partial class RedButtonScript : Singleton<RedButtonScript>
{
    // Set by the scene.
    public DiegeticMenuElement? myMenuElement;
    public MeshRenderer? buttonRenderer;
    public MeshRenderer? buttonBaseRenderer;
    public Material? buttonMaterial_Off;
    public Material? buttonMaterial_On;
    public BounceScript? twitchBounceScript;
    public GameObject? baloonHolder;
    public Transform? uiBaloonShakerTransform;
    public RawImage? uiBaloonImage;
    public Transform? stackTransform;

    /// <summary>After a press that fired at least one charm.</summary>
    public RedButtonEvent? onButtonActivatedSomething;

    public delegate void ButtonCallback(PowerupScript powerup);

    public delegate void RedButtonEvent();

    /// <summary>Fires the charms that are ready.</summary>
    public void Press()
    {
        var (fired, usesNoCharges) = (false, false);
        for (int place = 0, newest = newestRegistration; place < registrations.Count; place++)
        {
            // Readiness is read when the walk arrives, so the effect of an earlier charm can still
            // change it for a later one.
            if (IntactRegistrationAt(place, newest) is not { } capsule || !IsCharmTriggerableNow(capsule.powerup!.identifier))
                continue;
            // Asked once, at the first ready charm: the answer holds for the whole press, and a
            // press that finds none doesn't ask.
            if (!fired)
                usesNoCharges = PowerupScript.SacredHeart_EvaluateNoChargeConsumption();
            fired = true;
            Fire(capsule, usesNoCharges);
        }
        DamagedCapsules_Clean();
        ButtonVisualsRefresh();

        var presses = GameplayData.Stats_RedButtonEffectiveActivations_Get() + 1;
        GameplayData.Stats_RedButtonEffectiveActivations_Set(presses);
        if (!fired)
        {
            Sound.Play("SoundRedButtonPress");
            return;
        }
        CameraGame.Shake(1);
        CameraGame.ChromaticAberrationIntensitySet(1);
        Sound.Play("SoundRedButtonPressWithActivations");
        Listeners.Call(onButtonActivatedSomething, nameof(onButtonActivatedSomething), 0, static (listener, _) => listener());
        // Counted again here, since a listener may just have given charges back.
        if (!IsAnyTriggerAvailable() && DiegeticMenuController.SlotMenu is { } menu)
            menu.HoveredElement = SlotMachineScript.instance!.leverMenuElement;
        CountForUnlocks(presses);
    }

    /// <summary>
    /// Registering doesn't refresh the visuals, so charms that came before are first counted here.
    /// </summary>
    protected override void Start() => ButtonVisualsRefresh();

    private static void CountForUnlocks(int presses)
    {
        Data.GameData.inst!.UnlockSteps_Cross++;
        Data.GameData.inst.UnlockSteps_ElectricityCounter++;
        RunModifierScript.TriggerAnimation_IfEquipped(RunModifierScript.Identifier.redButtonOverload);
        if (presses >= 1)
            PowerupScript.Unlock(PowerupScript.Identifier.CarBattery);
        if (presses >= 3)
            PowerupScript.Unlock(PowerupScript.Identifier.Button2X);
    }

    /// <summary>Its own effect may take the charm off the table: then nothing more is counted for it.</summary>
    private static void Fire(RegistrationCapsule capsule, bool usesNoCharges)
    {
        // Kept aside because removal empties the capsule, and another charm may take it over. If a
        // charm leaves in the first of three repeats, its callback still runs three times, but it
        // is counted once and spends no charges.
        var (powerup, onPressed) = (capsule.powerup!, capsule.onPressed);
        // The number of repeats is settled before the first effect. At zero nothing is called, yet
        // the charges below are still spent.
        for (var times = GameplayData.RedButtonActivationsMultiplierGet(considerPowerups: true, imActuallyTriggering: true); times > 0; times--)
        {
            // Removal has set the count to zero; without this check a later repeat would raise it
            // again.
            if (capsule.powerup == powerup)
                GameplayData.Powerup_ButtonBurnedOut_Increaase(powerup.identifier);
            Listeners.Call(onPressed, "the red button", powerup, static (callback, powerup) => callback(powerup));
        }
        if (!usesNoCharges && capsule.powerup == powerup)
            GameplayData.Powerup_ButtonChargesUsed_ConsumeAllCharges(powerup.identifier, affectAbsoluteCounter: true);
    }
}
