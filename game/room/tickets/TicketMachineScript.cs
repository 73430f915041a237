/*
 * Watches the run's ticket count and turns a rise into one printing. LateUpdate finds the
 * difference and hands it to TicketMachineRun, which starts Dispense; that routine plays the
 * matching animation, waits for it, has the strip taken and goes idle. LateUpdate also runs the
 * timer that Dispense waits on, so a printing cannot finish without it. _running keeps a second
 * routine from starting until the first one is through.
 */
namespace Quarnvale;

/// <summary>Prints the thrisk tickets that the run has earned: whenever there are more than before, in one go.</summary>
public sealed class TicketMachineScript : Singleton<TicketMachineScript>
{
    public const string ANIM_IDLE = "Idle";
    public const string ANIM_TICKET_1 = "Ticket 1_001";
    public const string ANIM_TICKET_2 = "Ticket 2_001";
    public const string ANIM_TICKET_3 = "Ticket 3_001";
    public const string ANIM_TICKET_4 = "Ticket 4_001";
    public const string ANIM_TICKET_5 = "Ticket 5_001";
    public const string ANIM_TICKET_6 = "Ticket 6_001";
    public const string ANIM_TICKET_7 = "Ticket 7_001";
    public const string ANIM_TICKET_8 = "Ticket 8_001";
    public const string ANIM_TICKET_9 = "Ticket 9";
    public const string ANIM_TICKET_10 = "Ticket 10";

    /// <summary>By the number of tickets that come out.</summary>
    private static readonly string[] Animations =
    [
        ANIM_IDLE, ANIM_TICKET_1, ANIM_TICKET_2, ANIM_TICKET_3, ANIM_TICKET_4, ANIM_TICKET_5,
        ANIM_TICKET_6, ANIM_TICKET_7, ANIM_TICKET_8, ANIM_TICKET_9, ANIM_TICKET_10,
    ];

    public Animator? myAnimator;
    public Label? titleText;

    /// <summary>Empty before the first ticket: then the machine idles as well.</summary>
    public string currentAnim = "";

    public float animTimer;
    public bool doneAnimating;
    public bool _running;
    /// <summary>
    /// The first count above this prints the difference: 5 asks for 3.
    /// </summary>
    public long thriskTicketsOld = 2;

    /// <summary>How many tickets one strip can have.</summary>
    public static int MostTickets => Animations.Length - 1;

    private bool IsIdle => currentAnim is "" or ANIM_IDLE;

    /// <summary>
    /// Goes by the animation rather than _running, so it is false again as soon as the strip is
    /// taken, while _running blocks a new printing for another 0.25 seconds.
    /// </summary>
    public static bool IsTicketMachineRunning() => instance.Exists() && !instance.IsIdle;

    public static void TicketMachineRun(int ticketsN)
    {
        if (!instance.Exists() || instance._running)
            return;
        // Set before the routine starts, because Dispense clears it itself, on its early exit too.
        instance._running = true;
        instance.StartRoutine(instance.Dispense(ticketsN));
    }

    public void SetAnimation(string animTicket)
    {
        myAnimator!.Play(animTicket);
        // IsIdle reads this, so it must be set before the timer is chosen below.
        currentAnim = animTicket;
        (animTimer, doneAnimating) = IsIdle ? (0, true) : (1, false);
    }

    /// <summary>The animation that prints so many tickets; 0 is idle.</summary>
    public static string AnimationGetByIndex(int index)
    {
        if (index >= 0 && index < Animations.Length)
            return Animations[index];
        Log.Error("AnimationGetByIndex: Invalid index " + index);
        return "";
    }

    public bool IsAnimation(string animTicket) => currentAnim == animTicket;

    public bool IsAnimationDone() => doneAnimating;

    public void TranslateText() => titleText!.Text = Translation.Get("TICKET_MACHINE_TITLE");

    protected override void Awake()
    {
        base.Awake();
        myAnimator = GameObject.GetInChildren<Animator>();
    }

    protected override void Start()
    {
        Translation.OnLanguageChanged += TranslateText;
        TranslateText();
    }

    /// <summary>After everybody had the chance to earn some.</summary>
    protected override void LateUpdate()
    {
        if (!Tick.IsGameRunning || !PlatformMaster.IsInitialized())
            return;
        var tickets = GameplayData.ThriskTicketsGet();
        if (tickets > thriskTicketsOld)
            TicketMachineRun((tickets - thriskTicketsOld).CastToInt());
        // Stored whether or not something was printed, so the mark also falls with the count: from
        // 7 to 4 prints nothing, and then 6 asks for 2.
        thriskTicketsOld = tickets;

        if (IsIdle)
            return;
        // The early return at the top stops this clock too, so Dispense waits longer while the
        // game is not running.
        animTimer -= Tick.Time;
        if (animTimer <= 0)
            doneAnimating = true;
    }

    protected override void OnDestroy()
    {
        // The event is static and would otherwise go on calling a destroyed machine.
        Translation.OnLanguageChanged -= TranslateText;
        base.OnDestroy();
    }

    private IEnumerator<Wait> Dispense(int tickets)
    {
        // What a run brings along was printed long ago.
        if (GameplayMaster.GetGamePhase() == GameplayMaster.GamePhase.intro)
        {
            _running = false;
            yield break;
        }
        Sound.Play3D("SoundTicketMachineRunning", myAnimator!.Transform.Position, Sound.DIST_SMALL, 1, 2);
        // More than ten come out as one strip of ten: 14 plays the animation for 10.
        SetAnimation(AnimationGetByIndex(Math.Clamp(tickets, 1, MostTickets)));
        yield return Wait.Until(IsAnimationDone);
        yield return Wait.Seconds(0.25);
        // The strip hangs in the mouth until the dialogue is over.
        while (DialogueScript.IsEnabled())
            yield return Wait.NextFrame;
        Sound.Play3D("SoundTicketsRetrieve", myAnimator!.Transform.Position, Sound.DIST_SMALL);
        yield return Wait.Seconds(0.2);
        SetAnimation(ANIM_IDLE);
        yield return Wait.Seconds(0.25);
        _running = false;
    }
}
