namespace Quarnvale;

/// <summary>The monitor that counts the deadlines, and in hardcore mode what each adds to the debt.</summary>
public sealed class DeadlineScreenScript : Singleton<DeadlineScreenScript>
{
    private const float RefreshSeconds = 1;

    public Label? deadlineText;

    /// <summary>Seconds until the next refresh.</summary>
    public float updateTimer;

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
        var text = Translation.Get("DEADLINE_MONITOR_TEXT") + (GameplayData.DebtIndexGet() + 1).ToStringSmart();
        deadlineText!.Text = IsHardcore() ? $"{text} {Strings.TEXT_SPRITE_SKULL_ORANGE_64} +{GameplayData.HardcoreMode_GetDebtIncreasePercentage()}%" : text;
    }

    private static bool IsHardcore() =>
        Data.GameData.inst is not null && GameplayData.Instance is not null && Data.GameData.RunModifier_HardcoreMode_Get(GameplayData.RunModifier_GetCurrent());
}
