namespace Quarnvale;

/// <summary>The monitor that counts the deadlines, and in hardcore mode what each adds to the debt.</summary>
public sealed class DeadlineScreenScript : Singleton<DeadlineScreenScript>
{
    private const float RefreshSeconds = 1;

    public Label? deadlineText;

    /// <summary>Seconds until the next refresh.</summary>
    public float updateTimer;

    /// <summary>What the text says now; the last is what hardcore mode adds, in percent.</summary>
    private (string Title, BigInteger Deadline, BigInteger? Increase) shown = ("", 0, null);

    /// <summary>Shows the true values from the next frame on.</summary>
    public static void ForceUpdate()
    {
        if (instance.Exists())
            instance.updateTimer = Math.Min(instance.updateTimer, 0);
    }

    protected override void Update()
    {
        if (!ATMScript.DebtClearCutsceneIsPlaying())
            updateTimer -= Tick.Time;
        if (updateTimer > 0)
            return;
        updateTimer = RefreshSeconds;
        var (title, deadline) = (Translation.Get("DEADLINE_MONITOR_TEXT"), GameplayData.DebtIndexGet() + 1);
        BigInteger? increase = IsHardcore() ? GameplayData.HardcoreMode_GetDebtIncreasePercentage() : null;
        if (shown == (title, deadline, increase))
            return;
        shown = (title, deadline, increase);
        var text = title + deadline.ToStringSmart();
        deadlineText!.Text = increase is null ? text : $"{text} {Strings.TEXT_SPRITE_SKULL_ORANGE_64} +{increase}%";
    }

    private static bool IsHardcore() =>
        Data.GameData.inst is not null && GameplayData.Instance is not null && Data.GameData.RunModifier_HardcoreMode_Get(GameplayData.RunModifier_GetCurrent());
}
