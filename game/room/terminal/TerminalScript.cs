/*
 * Drives the terminal as a state machine: Update acts on the current state, and the method it
 * calls decides when SetState goes on to another. While nobody is logged in it idles, announces
 * mail or advertises the offer; after a login it passes through mail and offer to the browser.
 * Leave and Enter show and hide what belongs to a state. Models of charms are lent to the screen
 * by PowerupMesh_Steal and listed in powerupStealedMeshes, so that they can be returned on leaving
 * the browser or logging out.
 */
namespace Quarnvale;

/// <summary>The terminal: news of unlocked charms, the whole collection, and one offer a run.</summary>
public sealed partial class TerminalScript : Singleton<TerminalScript>
{
    public const int PLAYER_INDEX = 0;

    public static readonly Color C_ORANGE = Palette.Orange;
    public static readonly Color C_ORANGE_FADED = new(1, 0.5f, 0, 0.25f);
    public static readonly Color C_YELLOW = new(1, 0.75f, 0);

    private const float DistanceOfFan = 10;
    private const float DistanceOfMail = 20;
    private const float SecondsBeforeMail = 0.5f;
    private const float TurningSpeed = 180;

    /// <summary>What blinks is gone while the sine of this many degrees a second is higher: twice a second, a moment.</summary>
    private const float BlinkingSpeed = 720, BlinkFrom = 0.75f;

    // Set by the scene.
    public DiegeticMenuController? myMenuController;
    public GameObject? offNothingHolder;
    public Label? offNothingText;
    public GameObject? offerPreviewHolder;
    public Label? offerNotificationText;
    public GameObject? mailHolder;

    /// <summary>
    /// The value 0 is turnedOff_Request, so a fresh terminal goes through SetState in its first
    /// Update and shows the idle screen.
    /// </summary>
    public State state;

    /// <summary>Until the terminal calls for whoever has mail.</summary>
    public float youGotMailTimer;

    /// <summary>The charms whose own models hang here.</summary>
    public List<PowerupScript> powerupStealedMeshes = [];

    /// <summary>
    /// 720 degrees a second are two rounds. The sine is above 0.75 from about 49 to 131 degrees, so
    /// the dark part lasts some 0.11 seconds of every half second.
    /// </summary>
    private static bool IsLit => Util.AngleSin(BlinkingSpeed * Tick.PassedTime) <= BlinkFrom;

    private static bool HasMail => Data.GameData.inst!.TerminalNotification_HasAny();

    private bool HasOffer => offeredPowerup is not null;

    /// <summary>Logs in with <see cref="State.turnedOn_Request"/> and out with <see cref="State.turnedOff_Request"/>.</summary>
    public static void SetState(State state)
    {
        if (!instance.Exists() || instance.state == state)
            return;
        // The field changes last: Leave and Enter still see the old state, and a SetState called
        // from within them would be overwritten at the end.
        instance.Leave(instance.state);
        instance.Enter(state);
        instance.state = state;
    }

    /// <summary>
    /// Relies on the order of the enum: states after turnedOn_Request must stay those of a
    /// logged-in player.
    /// </summary>
    public static bool IsLoggedIn() => instance.Exists() && instance.state >= State.turnedOn_Request;

    /// <summary>A mail that waits until it is read, even beyond this run.</summary>
    public static void NotificationSet(PowerupScript.Identifier powerupIdentifier) => Data.game?.TerminalNotification_Set(
        new(powerupIdentifier, "TERMINAL_NOTIFICATION_TITLE_CONGRATULATIONS", "TERMINAL_NOTIFICATION_BODY_YOU_UNLOCKED"));

    /// <summary>Lends a charm's own model to the screen.</summary>
    public void PowerupMesh_Steal(PowerupScript powerupScript, Transform targetParent, bool normalizeScale, float scaleMult)
    {
        powerupScript.MeshSteal(targetParent, normalizeScale, scaleMult);
        powerupScript.MaterialRefresh();
        // Each entry needs its own PowerupMesh_Restore, since no check is made for a charm already
        // listed.
        powerupStealedMeshes.Add(powerupScript);
    }

    public void PowerupMesh_Restore(PowerupScript powerupScript)
    {
        powerupScript.MeshRestore(resetMaterial: true);
        powerupScript.MaterialRefresh();
        powerupStealedMeshes.Remove(powerupScript);
    }

    public void PowerupMeshes_RestoreAll()
    {
        // Ends because each PowerupMesh_Restore takes the first entry off the list.
        while (powerupStealedMeshes.Count > 0)
            PowerupMesh_Restore(powerupStealedMeshes[0]);
    }

    /// <summary>
    /// Advertise only switches this label on and off, so a change of language has to reach its text
    /// from here.
    /// </summary>
    public void OffTranslations() => offerNotificationText!.Text = Translation.Get("TERMINAL_OFFER_NOTIFICATION_TEXT");

    protected override void Start()
    {
        if (!PlatformMaster.IsInitialized())
            return;
        player = Controls.GetPlayerByIndex(PLAYER_INDEX);
        mailHolder!.SetActive(false);
        notificationsHolder!.SetActive(false);
        offerPreviewHolder!.SetActive(false);
        offerNotificationHolder!.SetActive(false);
        navigationHolder!.SetActive(false);
        OffTranslations();
        Translation.OnLanguageChanged += OffTranslations;
        Controls.onPromptsUpdateRequest += RefreshButtons;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // The events would otherwise go on calling a destroyed terminal. Taking off a handler that
        // Start never added does nothing.
        Translation.OnLanguageChanged -= OffTranslations;
        Controls.onPromptsUpdateRequest -= RefreshButtons;
    }

    protected override void Update()
    {
        if (!PlatformMaster.IsInitialized())
            return;
        switch (state)
        {
            case State.turnedOff_Request: SetState(State.turnedOff_nothing); break;
            case State.turnedOff_nothing: Idle(); break;
            case State.turnedOff_Email: AnnounceMail(); break;
            case State.turnedOff_OfferPreview: Advertise(); break;
            // The browser opens for a moment even if mail waits; Browse sends the player on in the
            // next frame.
            case State.turnedOn_Request: SetState(State.navigation); break;
            case State.navigation: Browse(); break;
            case State.notification: ShowMail(); break;
            case State.offerNotification: ShowOffer(); break;
        }
        if (!IsLoggedIn())
            PowerupMeshes_RestoreAll();
        else if (!Sound.IsHumming("SoundTerminalFanLoop"))
            Sound.Play3D("SoundTerminalFanLoop", Transform.Position, DistanceOfFan);
    }

    /// <summary>
    /// The mail and offer states have no case, because ReadMail and ReadOffer hide their own
    /// holders.
    /// </summary>
    private void Leave(State old)
    {
        switch (old)
        {
            case State.turnedOff_nothing: offNothingHolder!.SetActive(false); break;
            case State.turnedOff_Email: mailHolder!.SetActive(false); break;
            case State.turnedOff_OfferPreview: offerPreviewHolder!.SetActive(false); break;
            case State.navigation:
                PowerupMeshes_RestoreAll();
                navigationHolder!.SetActive(false);
                break;
        }
    }

    private void Enter(State next)
    {
        switch (next)
        {
            case State.turnedOff_Request:
                PowerupMeshes_RestoreAll();
                NavigationReset();
                Sound.Stop("SoundTerminalFanLoop");
                break;
            case State.turnedOff_nothing: offNothingHolder!.SetActive(true); break;
            case State.turnedOff_Email:
                youGotMailTimer = SecondsBeforeMail;
                mailHolder!.SetActive(true);
                break;
            case State.turnedOff_OfferPreview: offerPreviewHolder!.SetActive(true); break;
            case State.turnedOn_Request: NavigationReset(); break;
            case State.navigation: OpenBrowser(); break;
            case State.notification: StartMail(); break;
            case State.offerNotification: StartOffer(); break;
        }
    }

    private void Idle()
    {
        if (HasMail)
            SetState(State.turnedOff_Email);
        else if (HasOffer)
            SetState(State.turnedOff_OfferPreview);
        else
            offNothingText!.Text = IsLit ? ">_" : ">";
    }

    private void AnnounceMail()
    {
        if (!HasMail)
        {
            // Without an offer, Advertise moves on to the idle state a frame later.
            SetState(State.turnedOff_OfferPreview);
            return;
        }
        // Once the timer has run out, the call isn't repeated until this state is entered anew.
        // While animations run, the half second stands still.
        if (youGotMailTimer <= 0 || PowerupTriggerAnimController.HasAnimations())
            return;
        youGotMailTimer -= Tick.Time;
        if (youGotMailTimer <= 0)
            Sound.Play3D("SoundTerminalYouGotMail", Transform.Position, DistanceOfMail);
    }

    private void Advertise()
    {
        if (!HasOffer)
            SetState(State.turnedOff_nothing);
        else if (HasMail)
            SetState(State.turnedOff_Email);
        else
            offerNotificationText!.Enabled = IsLit;
    }

    private void Browse()
    {
        if (HasMail)
        {
            SetState(State.notification);
        }
        else if (HasOffer && !offerNotificationShown)
        {
            // Set before the change of state, so that the offer comes once and the browser follows
            // it.
            offerNotificationShown = true;
            SetState(State.offerNotification);
        }
        else
        {
            NavigationRoutine();
            // NavigationRoutine may have logged the player out.
            if (state == State.navigation)
                Decorate();
        }
    }
}
