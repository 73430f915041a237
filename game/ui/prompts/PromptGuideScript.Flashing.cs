namespace Quarnvale;

/// <remarks>The line flashes for what is new, and fades in under a finger.</remarks>
public sealed partial class PromptGuideScript
{
    public const float FLASHING_TIMER_RESET_VISIBLE = 0.75f;
    public const float FLASHING_TIMER_RESET_VISIBLE_LONG = 1;

    private const float MenuDelayAtNewDeposit = 0.35f;

    private static readonly Color C_ORANGE = Palette.Orange;

    /// <summary>Seconds of flashing left. They run only while their kind is the current one.</summary>
    private readonly Dictionary<GuideType, float> flashingTimers = [];

    private bool _textFlashPreventsDeposit;

    /// <summary>-1: none was ever suggested.</summary>
    private BigInteger nextDepositOld = -1;

    // The phone's fade-in.
    private double enableTime;
    private bool enabling;
    private OpacityGroup? holderGroup;

    /// <summary>The sum to deposit has just dropped: the player must see it before paying.</summary>
    public static bool PreventDepositDuringFlashing() => instance.Exists() && instance._textFlashPreventsDeposit;

    /// <summary>The phone's slow fade-in starts anew.</summary>
    public static void RefreshTimer()
    {
        if (instance.Exists())
            instance.enableTime = Clock.Time;
    }

    public void MobileVisibilityUpdate(bool shouldEnable)
    {
        var layer = MobileMaster.instance;
        if (!PlatformMaster.PlatformIsMobile() || !layer.Exists() || !layer.delayPromptDisplay)
            return;
        EnsureCanvasGroup();
        if (shouldEnable != enabling)
        {
            enabling = shouldEnable;
            if (shouldEnable && !layer.IsInspecting)
                enableTime = Clock.Time;
        }
        holderGroup!.Opacity = MobileMaster.DidLastUseTouchInput ? layer.promptDisplayDelayCurve((float)(Clock.Time - enableTime)) : 1;
    }

    private void EnsureCanvasGroup()
    {
        if (!holderGroup.Exists())
            holderGroup = holder!.Get<OpacityGroup>() ?? holder.Add<OpacityGroup>();
    }

    private void WatchDeposit()
    {
        if (currentType != GuideType.atm_insertCoin)
            return;
        var next = GameplayData.NextDepositAmmountGet(forceDefault: false);
        if (next == nextDepositOld)
            return;
        if (nextDepositOld > next)
            _textFlashPreventsDeposit = true;
        nextDepositOld = next;
        // A phone shows it without anybody pointing at the ATM again.
        SetGuideType(currentType);
        flashingTimers[GuideType.atm_insertCoin] = FLASHING_TIMER_RESET_VISIBLE_LONG;
        DiegeticMenuController.ActiveMenu?.SetDelay(MenuDelayAtNewDeposit);
    }

    private void Flash(bool isShown)
    {
        if (AsksForAttention())
            flashingTimers[currentType] = FLASHING_TIMER_RESET_VISIBLE;
        if (flashingTimers.TryGetValue(currentType, out var timer))
        {
            // It starts over when the line next shows.
            if (!isShown && timer > 0)
                timer = FLASHING_TIMER_RESET_VISIBLE;
            flashingTimers[currentType] = timer - Tick.Time;
            if (isShown && timer > 0)
            {
                text!.Color = Util.AngleSin(Tick.HZ_4 * Tick.PassedTime) > 0 ? C_ORANGE : Color.White;
                return;
            }
        }
        text!.Color = Color.White;
        _textFlashPreventsDeposit = false;
    }

    private bool AsksForAttention() => currentType switch
    {
        GuideType.powerupTriggerHold => PowerupTriggerAnimController.HasAnimations(),
        >= GuideType.drawer0 and <= GuideType.drawer3 => DrawersScript.IsInConditionToUnlock(),
        GuideType.door_Lock => DoorScript.IsInConditionToUnlock(),
        _ => false,
    };
}
