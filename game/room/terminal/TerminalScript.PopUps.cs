/*
 * Shows new charms and the offer before the browser. Each of the two states has a routine that
 * shows, waits for a press and tidies up, and a method that Update calls each frame to turn the
 * model and, once the routine has ended, to pick the next state. Mail comes first, then the offer,
 * then the browser. Reading a mail also moves its charm to the front of the collection and marks
 * it as just unlocked.
 */
namespace Quarnvale;

/// <remarks>What stands before the browser: new charms, one after the other, and the offer.</remarks>
public sealed partial class TerminalScript
{
    private const float WidestTurn = 50;
    private const float SizeOfPrize = 0.2f;
    private const float SecondsBetweenMails = 0.25f;

    // Set by the scene.
    public GameObject? notificationsHolder;
    public Label? notificationTitle;
    public Label? notificationBody;
    public Transform? notificationMeshHolder;
    public Transform? notificationStarCutoutRectTr;
    public GameObject? offerNotificationHolder;
    public Label? offerNotification_TitleText;
    public Label? offerNotification_PriceText;
    public Transform? offerNotification_MeshHolder;

    public PowerupScript? notificationCurrentPowerup;
    public bool offerNotificationShown;

    private Routine? notificationsRoutine;
    private Routine? offerRoutine;

    private void StartMail()
    {
        if (HasMail)
            notificationsRoutine = StartRoutine(ReadMail());
    }

    private void ShowMail()
    {
        if (notificationsRoutine is { IsRunning: true })
        {
            notificationMeshHolder!.LocalEulerAngles = Sway.Now(WidestTurn);
            // Turns 180 degrees a second and stays below 360: from 350 a frame of 0.1 seconds
            // leads to 368, which becomes 8.
            notificationStarCutoutRectTr!.LocalEulerAngles = new(0, 0, (notificationStarCutoutRectTr.LocalEulerAngles.Z + TurningSpeed * Tick.Time) % 360);
        }
        else if (HasMail)
        {
            // It came while the last one was put away.
            StartMail();
        }
        else if (HasOffer)
        {
            // Browse asks this flag and would otherwise show the offer again.
            offerNotificationShown = true;
            SetState(State.offerNotification);
        }
        else
        {
            SetState(State.navigation);
        }
    }

    private IEnumerator<Wait> ReadMail()
    {
        yield return Wait.NextFrame;
        // The mail is removed as it is fetched, so HasMail below speaks of the ones still waiting.
        // One whose charm isn't found is skipped and gone.
        while (Data.GameData.inst!.TerminaNotification_GetFirst(remove: true) is { } mail)
        {
            notificationCurrentPowerup = PowerupScript.GetPowerup_Quick(mail.GetPowerupIdentifier());
            if (notificationCurrentPowerup is not { } powerup)
                continue;
            notificationsHolder!.SetActive(true);
            (notificationTitle!.Text, notificationBody!.Text) = (mail.GetTitle(), mail.GetMessage());
            PowerupMesh_Steal(powerup, notificationMeshHolder!, normalizeScale: true, SizeOfPrize);
            Sound.Play("SoundTerminalSelectionChange");
            yield return Wait.Until(IsDismissing);

            Sound.Play("SoundTerminalSelect");
            notificationsHolder.SetActive(false);
            PowerupMesh_Restore(powerup);
            // Each newly read charm goes before the earlier ones: after A and B the order is
            // offer, B, A.
            Move(powerup, FirstPlace);
            justUnlockedPowerups.Add(powerup);
            yield return HasMail ? Wait.Seconds(SecondsBetweenMails) : Wait.NextFrame;
        }
    }

    private void StartOffer()
    {
        if (HasOffer)
            offerRoutine = StartRoutine(ReadOffer(offeredPowerup!));
    }

    private void ShowOffer()
    {
        if (offerRoutine is { IsRunning: true })
            offerNotification_MeshHolder!.LocalEulerAngles = Sway.Now(WidestTurn);
        else
            SetState(State.navigation);
    }

    /// <summary>
    /// Keeps its own reference to the charm, so the model that is given back is the one that was
    /// borrowed.
    /// </summary>
    private IEnumerator<Wait> ReadOffer(PowerupScript powerup)
    {
        yield return Wait.NextFrame;
        offerNotificationHolder!.SetActive(true);
        offerNotification_TitleText!.Text = Translation.Get("TERMINAL_OFFER_TEXT");
        offerNotification_PriceText!.Text =
            $"<color=yellow>{powerup.NameGet(includeModTag: false, includeGraftIcon: false, sanitize: true)}</color>\n{PriceTextOf(powerup)}";
        PowerupMesh_Steal(powerup, offerNotification_MeshHolder!, normalizeScale: true, SizeOfPrize);
        powerup.MaterialColor(Color.White);
        Sound.Play("SoundTerminalOfferAd");
        while (!IsDismissing())
            yield return Wait.NextFrame;
        Sound.Play("SoundTerminalSelect");
        offerNotificationHolder.SetActive(false);
        PowerupMesh_Restore(powerup);
        // ShowOffer still finds the routine running in this frame. The press on menuBack that
        // dismissed the offer is thus not read by the browser, where it would log out.
        yield return Wait.NextFrame;
    }

    private static string PriceTextOf(PowerupScript powerup) => powerup.UnlockPriceGet().ToStringSmart() + Strings.TEXT_SPRITE_COIN_SYMBOL_ORANGE_64;

    private static bool IsDismissing() => Controls.IsSelecting(PLAYER_INDEX) || Controls.IsPressed(Controls.InputAction.menuBack);
}
