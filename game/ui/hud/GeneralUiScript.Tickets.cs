/*
 * Rolls the ticket counter towards the number in GameplayData and slides it in and out of the
 * picture. On each update TicketsStepTry rewrites the text and moves ticketsOld, then KeepShown
 * decides whether the counter is visible and Lay places it. The static methods only set fields for
 * the next update to read.
 */
namespace Quarnvale;

/// <remarks>The tickets stand on the other side, so everything in their line is mirrored.</remarks>
public sealed partial class GeneralUiScript
{
    public const float TICKETS_SCREEN_KEEP_TIME = 3;
    public const float TICKETS_UPDATE_TIMER_RESET = 0.05f;

    private const float TicketGainShownFor = 3;

    private long ticketsOld;
    private float ticketsAddTimer;
    private bool ticketsUpdateAgain;
    private Vector2 ticketsTextOffset;
    private float ticketsScreenKeepTimer;

    public static void TicketsTextForceUpdate()
    {
        if (!instance.Exists())
            return;
        instance.ticketsUpdateAgain = true;
        // Ends a running wait, but keeps a timer that is already below zero.
        instance.ticketsAddTimer = Math.Min(instance.ticketsAddTimer, 0);
    }

    public static void TicketsForceShow(float time)
    {
        if (instance.Exists())
            instance.ticketsScreenKeepTimer = time;
    }

    private void TicketsUpdate()
    {
        TicketsStepTry();
        var isShown = KeepShown(ref ticketsScreenKeepTimer, TICKETS_SCREEN_KEEP_TIME, MakesWayForTheMachine());
        Lay(ticketsHolder!, TICKETS_HOLDER_DEFAULT_POSITION, isShown, textTickets!, ticketsTextBackImage!, ref ticketsTextOffset, TICKETS_TEXT_OFFSET);
    }

    private void TicketsStepTry()
    {
        var difference = GameplayData.ThriskTicketsGet() - ticketsOld;
        if (difference == 0 && !ticketsUpdateAgain)
            return;
        ticketsAddTimer -= Tick.Time;
        if (ticketsAddTimer > 0)
            return;

        ticketsAddTimer += TICKETS_UPDATE_TIMER_RESET;
        var amount = Math.Abs(difference);
        // From 0 to 37 the steps are 10, 10, 10 and then seven times 1. The text below still shows
        // the number before the step.
        var step = Math.Sign(difference) * RollStep(amount);
        var line = $"{ticketsOld} {Strings.TEXT_SPRITE_THRISK_TICKET}";
        textTickets!.Text = amount > 0 ? $"{amount}{Strings.TEXT_SPRITE_THRISK_TICKET}{SignOf(Math.Sign(difference))}   {line}" : line;

        ticketsOld += step;
        // Only the first step of a roll jumps, and a gain then stands for 3 seconds before rolling
        // on.
        if (!ticketsUpdateAgain)
        {
            ticketsAddTimer += difference > 0 ? TicketGainShownFor : 0;
            ticketsTextOffset.Y = Math.Sign(step) * Jump;
        }
        // Stays true after the last step, so one more pass writes the final number without the
        // difference.
        ticketsUpdateAgain = amount > 0;
    }
}
