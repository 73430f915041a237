namespace Quarnvale;

/// <remarks>
/// What the game tells the console. It may come from any thread, and while an error is being handled: so it waits for the
/// console's next frame, also for its first one.
/// </remarks>
public sealed partial class ConsolePrompt
{
    public const string MESSAGE_LOG = "<color=white>Log: </color> ";
    public const string MESSAGE_WARNING = "<color=yellow>Warning: </color> ";
    public const string MESSAGE_ERROR = "<color=red>Error: </color> ";

    private static readonly Queue<Line> Arrived = new();

    /// <summary>Listens to the engine's log; once it does, it always does.</summary>
    private static bool isIntercepting;

    /// <summary>Shows the engine's log here, too. Only in development builds.</summary>
    private bool interceptDebugLog;

    public static void Log(string logText, string prefixText) => Arrive(prefixText + MESSAGE_LOG + logText);

    public static void LogWarning(string warningText, string prefixText) => Arrive(prefixText + MESSAGE_WARNING + warningText);

    /// <param name="extraTime">Seconds that the console stays open longer.</param>
    public static void LogError(string errorText, string prefixText = "", float extraTime = 0) =>
        Arrive(prefixText + MESSAGE_ERROR + errorText, extraTime);

    private static void Arrive(string text, float extraTime = 0)
    {
        lock (Arrived)
        {
            if (Arrived.Count == MostLines)
                Arrived.Dequeue();
            Arrived.Enqueue(new(text, Opens: !captureMode, extraTime));
        }
    }

    private void TakeArrived()
    {
        lock (Arrived)
        {
            while (Arrived.TryDequeue(out var line))
            {
                if (line.Opens)
                    Open();
                Append(line.Text);
                autoCloseTimer -= line.ExtraTime;
            }
        }
    }

    private void ToggleInterception()
    {
        interceptDebugLog = !interceptDebugLog && Master.IsDebugBuild;
        if (!interceptDebugLog || isIntercepting)
            return;
        isIntercepting = true;
        Engine.Log.Written += Intercept;
    }

    private static void Intercept(LogLevel level, string message)
    {
        if (!instance.Exists() || !instance.interceptDebugLog)
            return;
        var text = level switch
        {
            LogLevel.Error => MESSAGE_ERROR,
            LogLevel.Warning => MESSAGE_WARNING,
            _ => MESSAGE_LOG,
        } + message;
        text = (text.Length > LOG_INTERCEPTION_MAX_CHARACTERS ? $"{text.AsSpan(0, LOG_INTERCEPTION_MAX_CHARACTERS)}..." : text) + "\n";
        switch (level)
        {
            case LogLevel.Error: LogError(text); break;
            case LogLevel.Warning: LogWarning(text, ""); break;
            default: Log(text, ""); break;
        }
    }

    private readonly record struct Line(string Text, bool Opens, float ExtraTime);
}
