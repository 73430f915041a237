namespace Quarnvale;

/// <summary>The developers' console: shows errors, and takes commands.</summary>
public sealed partial class ConsolePrompt : Survivor<ConsolePrompt>
{
    /// <summary>For taking pictures: nothing opens the console.</summary>
    public static bool captureMode;

    /// <summary>The trapdoor warns before it opens.</summary>
    public static bool alarmAtTrapdoor;

    static ConsolePrompt() => StaticState.OnReset(() => (captureMode, alarmAtTrapdoor) = (false, false));

    public static void Log(string logText, string prefixText) { }
    public static void LogWarning(string warningText, string prefixText) { }

    /// <param name="extraTime">Seconds that the console stays open longer.</param>
    public static void LogError(string errorText, string prefixText = "", float extraTime = 0) { }

    /// <returns>Whether it was closed.</returns>
    public static bool ConsoleEnable() => false;
    public static void ConsoleDisable() { }
    public static bool ConsoleIsEnabled() => false;
}
