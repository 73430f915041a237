/*
 * Keeps the state of the ticket printer: the current animation, its timer and whether it is
 * finished. Other code asks through the static IsTicketMachineRunning, which looks at the
 * registered instance. Animations are told apart by name, so the constants serve as both
 * identifiers and states.
 */
namespace Quarnvale;

/// <summary>Prints the thrisk tickets that a round earned.</summary>
public sealed class TicketMachineScript : Component
{
    /// <summary>
    /// The names are compared as whole strings. 1 to 8 end in "_001" while 9 and 10 do not, so a
    /// name can't be built from the number alone.
    /// </summary>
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

    public static TicketMachineScript? instance;

    public Animator? myAnimator;
    public Label? titleText;
    public string currentAnim = "";
    public float animTimer;
    public bool doneAnimating;
    public bool _running;
    public long thriskTicketsOld = 2;

    static TicketMachineScript() => StaticState.OnReset(() => instance = null);

    /// <summary>
    /// Judged by the animation's name and not by _running: whatever differs from idle counts as
    /// running. Without a machine in the scene it is false.
    /// </summary>
    public static bool IsTicketMachineRunning() => instance.Exists() && instance.currentAnim != ANIM_IDLE;

    public static void TicketMachineRun(int ticketsN) { }

    public void SetAnimation(string animTicket) { }

    /// <summary>The animation that prints so many tickets; 0 is idle.</summary>
    public string AnimationGetByIndex(int index) => "";

    /// <summary>
    /// An exact comparison that minds upper and lower case, so pass one of the ANIM constants.
    /// </summary>
    public bool IsAnimation(string animTicket) => currentAnim == animTicket;

    public bool IsAnimationDone() => doneAnimating;

    public void TranslateText() { }

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
