/*
 * Keeps the look of the button in step with the registrations. ButtonVisualsRefresh is the way in:
 * it stores whether any charm is ready and asks for a new stack, and the next Update acts on both.
 * The light and the balloon are looked at every frame, the stack is rebuilt only on request, and
 * the balloon is filled only as it opens. Icons come from a pool, and the two lists remember which
 * ones to give back before the next filling.
 */
namespace Quarnvale;

/// <remarks>
/// The button blinks and twitches while a charm is ready. A balloon over it shows the ready charms while the player points at
/// it, and a stack beside it those that fired.
/// </remarks>
public sealed partial class RedButtonScript
{
    private const float TwitchSeconds = 1;

    /// <summary>Whoever sits at the machine is 5.5 away, and should just hear it.</summary>
    private const float TwitchSoundDistance = 8;

    /// <summary>Icons are half as thick as they are high: they turn before the cloth, not in it.</summary>
    private const float BeforeCloth = -0.25f;

    /// <summary>From so many on there are two rows, without their charges.</summary>
    private const int TooManyForOneRow = 4;

    private readonly List<CharmUiRenderer> charmUiRenderers = [];
    private readonly List<CharmUiRenderer> charmUiRenderers_ActiveOnes = [];
    /// <summary>
    /// The answer of the last refresh, kept so that frames needn't walk the registrations. A change
    /// of charges shows only after ButtonVisualsRefresh.
    /// </summary>
    private bool buttonHasTriggers;
    private bool flashing;
    private int powerupsEquippedCountOld;
    private float buttonTwitchTimer;
    /// <summary>
    /// Many refreshes within a frame thus cost one rebuilding.
    /// </summary>
    private bool stackRequestUpdate;
    private bool _uiIsShowing;

    /// <summary>To be called whenever charges or registrations changed.</summary>
    public static void ButtonVisualsRefresh()
    {
        if (!instance.Exists())
            return;
        instance.buttonHasTriggers = IsAnyTriggerAvailable();
        instance.stackRequestUpdate = true;
        PowerupScript.RedButtonTextRefresh_All();
    }

    public static bool ButtonIsFlashing() => instance.Exists() && instance.flashing;

    public static bool UiIsShowing() => instance.Exists() && instance._uiIsShowing;

    protected override void Update()
    {
        if (!PlatformMaster.IsInitialized())
            return;
        UpdateLight();
        UpdateBalloon();
        if (!stackRequestUpdate)
            return;
        stackRequestUpdate = false;
        FillStack();
    }

    private void UpdateLight()
    {
        flashing = buttonHasTriggers;
        // Degrees per second: at 180 a full wave takes two seconds, one lit and one dark.
        var blinking = Data.settings.flashingLightsReducedEnabled ? 180 : Tick.HZ_2;
        var material = flashing && Util.AngleSin(blinking * Tick.PassedTime) > 0 ? buttonMaterial_On : buttonMaterial_Off;
        buttonRenderer!.Material = buttonBaseRenderer!.Material = material;
        if (flashing)
            Twitch();
        // A changed number of equipped charms asks for a refresh by itself. The light is already
        // set by then and follows a frame later, while the balloon and the stack follow in this
        // same Update.
        if (powerupsEquippedCountOld == PowerupScript.list_EquippedNormal.Count)
            return;
        powerupsEquippedCountOld = PowerupScript.list_EquippedNormal.Count;
        ButtonVisualsRefresh();
    }

    private void Twitch()
    {
        // Runs only while the button flashes. It starts at zero, so the first twitch comes at once
        // and the others a second apart.
        buttonTwitchTimer -= Tick.Time;
        if (buttonTwitchTimer > 0)
            return;
        buttonTwitchTimer = TwitchSeconds;
        twitchBounceScript!.SetBounceScale(0.15f);
        var volume = GameplayMaster.GetGamePhase() == GameplayMaster.GamePhase.gambling && !SlotMachineScript.IsSpinning() ? 0.5f : 1;
        Sound.Play3D("SoundRedButtonTwitching", Transform.Position, TwitchSoundDistance, volume, Chance.Range(0.9f, 1.1f));
    }

    private void UpdateBalloon()
    {
        var shows = buttonHasTriggers
            && myMenuElement!.IsHovered()
            && GameplayMaster.GetGamePhase() == GameplayMaster.GamePhase.gambling
            && !SlotMachineScript.IsSpinning()
            && CameraController.SlotMachineLook_Get() == CameraController.SlotMachineLookingSides.front;
        if (shows != baloonHolder!.ActiveSelf)
        {
            _uiIsShowing = shows;
            if (shows)
                FillBalloon();
            // Activated after the filling, so that the icons of the last time don't show.
            baloonHolder.SetActive(shows);
        }
        // Set outright and not added, so the cloth trembles round its zero and can't drift away.
        if (_uiIsShowing)
            uiBaloonShakerTransform!.LocalPosition = new(Tremor(), Tremor(), Tremor());

        static float Tremor() => Chance.Range(-0.001f, 0.001f);
    }

    private void FillBalloon()
    {
        CharmUiRenderer.PoolDestroy(charmUiRenderers);
        var charms = RegisteredPowerupsGet_OnlyTriggerables()!;
        // Three charms stand 0.3 apart; more are squeezed into 0.9, so five stand 0.18 apart on a
        // cloth 1.15 high. Without charms the loop below doesn't run, and nothing is divided by
        // zero.
        var height = Math.Min(0.3f * charms.Count, 0.9f);
        var image = uiBaloonImage!.GameObject.Rect;
        image.SizeDelta = image.SizeDelta with { Y = Math.Max(0.3f, height + 0.25f) };
        for (var i = 0; i < charms.Count; i++)
        {
            var isAlone = charms.Count < TooManyForOneRow;
            if (CharmUiRenderer.PoolSpawn(
                charms[i].identifier, 0, image, true, isAlone ? 0.4f : 0.3f, 0.5f, true, false, isAlone ? charms[i].GetBatteryString() : "", null) is not { } icon)
                continue;
            // In two rows, neighbours in the list take turns left and right: six charms are 0.15
            // apart in height, but 0.3 within their own row. An icon that wasn't spawned leaves a
            // gap, since places come from i.
            icon.Transform.LocalPosition = new(isAlone ? 0.2f : i % 2 == 0 ? 0.1f : 0.3f, height / charms.Count * i + (isAlone ? 0.3f : 0.25f), BeforeCloth);
            charmUiRenderers.Add(icon);
        }
    }

    private void FillStack()
    {
        CharmUiRenderer.PoolDestroy(charmUiRenderers_ActiveOnes);
        var charms = RegisteredPowerupsGet_ActivatedOnes()!;
        // Up to twelve icons lie 0.075 apart; beyond that they move closer, as fifteen do at 0.06.
        var height = Math.Min(0.075f * charms.Count, 0.9f);
        for (var i = 0; i < charms.Count; i++)
        {
            if (CharmUiRenderer.PoolSpawn(
                charms[i].identifier, 0, stackTransform, true, 0.25f, 0.4f, true, false, "", ShownCounter(charms[i]).ToString()) is not { } icon)
                continue;
            icon.Transform.LocalPosition = new(i % 2 == 0 ? 0 : 0.1f, height / charms.Count * i, 0);
            charmUiRenderers_ActiveOnes.Add(icon);
        }
    }
}
