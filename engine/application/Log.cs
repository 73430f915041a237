namespace Quarnvale.Engine;

/// <summary>The game's log, for every thread. The host decides where lines go; with no listener they are only remembered.</summary>
public static class Log
{
    private const int RememberedLines = 200;

    private static readonly Queue<string> Recent = new();

    static Log() => StaticState.OnReset(() =>
    {
        lock (Recent)
        {
            Written = null;
            Recent.Clear();
        }
    });

    /// <summary>Every line, as it is written.</summary>
    public static event Action<LogLevel, string>? Written;

    /// <summary>The newest lines, oldest first.</summary>
    public static string[] LastLines
    {
        get
        {
            lock (Recent)
                return [.. Recent];
        }
    }

    public static void Message(string text) => Write(LogLevel.Message, text);

    public static void Warning(string text) => Write(LogLevel.Warning, text);

    public static void Error(string text) => Write(LogLevel.Error, text);

    /// <summary>An exception that was caught: where it happened, then all of it.</summary>
    public static void Exception(string where, Exception exception) => Write(LogLevel.Error, $"{where}: {exception}");

    private static void Write(LogLevel level, string text)
    {
        lock (Recent)
        {
            if (Recent.Count == RememberedLines)
                Recent.Dequeue();
            Recent.Enqueue(level == LogLevel.Message ? text : $"{level}: {text}");
            Written?.Invoke(level, text);
        }
    }
}
