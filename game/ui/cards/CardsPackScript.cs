/*
 * Turns moments of the pack's animation into shaking, flashes and sound, and passes the showing of
 * the cards and the hiding of the pack on to the MemoryPackDealUI above it.
 */
namespace Quarnvale;

/// <summary>Called by the animation of the pack that bursts open.</summary>
public sealed class CardsPackScript : Component
{
    private MemoryPackDealUI? memPackDealUiScr;

    private static Camera Screen => CameraUiGlobal.instance!.myCamera!;

    /// <summary>Something in there wants out.</summary>
    public void Animator_PackPunch()
    {
        CameraGame.Shake(1);
        FlashScreen.SpawnCamera(Color.Red, 0.2f, 2, Screen, 1);
        Sound.Play("SoundPackPunch", 1, Chance.Range(0.9f, 1.1f));
    }

    public void Animator_ShowCards()
    {
        memPackDealUiScr!.Pack_ShowCards();
        CameraGame.Shake(10);
        CameraGame.ChromaticAberrationIntensitySet(2);
        FlashScreen.SpawnCamera(Color.Red, 1, 2, Screen);
        Sound.Play("SoundPackPunchOpen");
    }

    public void Animator_HidePack() => memPackDealUiScr!.Pack_Hide();

    /// <summary>
    /// The pack has to hang below the screen that deals it, since showing the cards and hiding the
    /// pack both go through what is found here.
    /// </summary>
    protected override void Awake() => memPackDealUiScr = GameObject.GetInParents<MemoryPackDealUI>();
}
