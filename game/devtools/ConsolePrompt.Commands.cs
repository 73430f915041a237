/*
 * Fills the table of words that the console understands and holds the actions behind them. Awake
 * registers the commands once; from then on a typed line is looked up in the table and the action
 * found runs on the spot, typically changing the current settings and appending a line of answer.
 * Fullscreen, resolution, CRT and tate changes go through Save, which writes the settings and
 * applies them with the resolution. Changes that go through Apply take effect without touching the
 * resolution.
 */
using System.Globalization;

namespace Quarnvale;

/// <remarks>What can be typed.</remarks>
public sealed partial class ConsolePrompt
{
    private const string Rule = "--------------------";

    /// <summary>By each of their names.</summary>
    private readonly Dictionary<string, Command> availableCommands = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>Number of the line carried out last.</summary>
    private int executionIndex = -1;

    /// <summary>
    /// Read afresh at each use, so a command changes the instance that is current when it runs, not
    /// the one from when the commands were added.
    /// </summary>
    private static Data.SettingsData Settings => Data.SettingsData.inst;

    /// <summary>
    /// Names must be unique across the whole table, whatever their case, because Dictionary.Add
    /// throws on a second one. Execute lowers what was typed, but the table ignores case, so "fan
    /// volume" still finds "fan Volume".
    /// </summary>
    private void AddCommands()
    {
#pragma warning disable format
        // Prints no answer. While the mode is on, arriving lines are kept but do not open the
        // console, and the frame rate is blanked.
        Add("Toggles the capture mode",                      static () => captureMode = !captureMode,
            "capture mode", "capture", "capture toggle", "toggle capture", "cattura", "modalità cattura", "social", "modalità social");
        Add("Displays all available commands",               Help,                     "help", "h", "?");
        // Action takes no arguments, so this binds to the parameterless Intercept, not to the log
        // handler of the same name.
        Add("Toggles the debug interception",                Intercept,                "toggle log intercept", "log intercept toggle", "log intercept", "log toggle", "toggle log");
        Add("Clears the console",                            Clear,                    "clear", "c");
        Add("Closes the game",                               Application.Quit,         "close game", "quit");
        Add("Saves the current settings",                    SaveSettings,             "save settings");
        Add("Loads the settings",                            LoadSettings,             "load settings");
        Add("Resets the settings to default",                ResetSettings,            "reset settings");
        Add("Switches the fullscreen mode",                  Fullscreen,               "fullscreen switch", "fullscreen toggle", "fullscreen", "f");
        Add("Switches resolution",                           Resolution,               "resolution switch", "resolution toggle", "resolution", "res");
        Add("Sets the next CRT filter",                      () => Crt(Turn(Settings.crtFilter, 1)),               "crt next");
        Add("Sets the previous CRT filter",                  () => Crt(Turn(Settings.crtFilter, -1)),              "crt previous", "crt prev");
        Add("Resets the CRT filter to the default one",      () => Crt(Data.SettingsData.CrtFilter.none),          "crt reset", "crt default");
        Add("Sets the next tate mode",                       () => TateIfPossible(1),  "tate next", "tate mode next");
        Add("Sets the previous tate mode",                   () => TateIfPossible(-1), "tate previous", "tate prev", "tate mode previous", "tate mode prev");
        Add("Resets the tate mode to the default one",       () => Tate(Data.SettingsData.TateMode.none),          "tate reset", "tate default");
        Add("Switches the speed of game transitions",        TransitionSpeed,          "transitions speed", "transitions");
        Add("Toggless wobbly polygons on and off",           WobblyPolygons,           "wobbly polygons", "polygons");
        Add("Switches the volume of the fan",                FanVolume,                "fan Volume", "fan");
        Add("Switches the cursor speed",                     CursorSensitivity,        "cursor sensitivity", "cursor");
        Add("Invert the input on the camera y",              InvertCameraY,            "invert camera y", "camera y");
        Add("Toggles the setting to reduce flashing lights", ReduceFlashing,           "reduce flashing", "flashing", "flash");
        Add("Change to next language",                       NextLanguage,             "language next");
        Add("Displays if the game is a debug build",         () => Append($"Is debug build: {Master.IsDebugBuild}"), "is debug", "is debug build");
        Add("Displays if the game is a demo",                () => Append($"Is demo: {Master.IsDemo}"),            "is demo");
        // Switches the whole object, whereas the touch panel switches the label's Enabled; the
        // rate is refreshed only while both are on.
        Add("Toggles the fps display",                       () => fpsText.GameObject.SetActive(!fpsText.GameObject.ActiveSelf), "fps", "fps toggle", "toggle fps");
        Add("Toggles the UI",                                static () => CameraUiGlobal.Debug_UiStateSet(!CameraUiGlobal.Debug_UiStateGet()), "toggle ui", "ui toggle", "ui");
#pragma warning restore format
    }

    /// <param name="names">The help lists the first.</param>
    private void Add(string description, Action action, params ReadOnlySpan<string> names)
    {
        // At least one name is needed, or names[0] throws. The names share one Command object,
        // which lets Help list it once.
        var command = new Command(names[0], description, action);
        foreach (var name in names)
            availableCommands.Add(name, command);
    }

    private void Help()
    {
        Append(Rule);
        Append("Available commands:");
        // The table holds a command once per name, so Distinct folds its entries: the eight names
        // of the capture mode give the single line "- capture mode : Toggles the capture mode".
        // Sorting the finished lines orders them by first name.
        foreach (var line in availableCommands.Values.Distinct()
            .Select(static command => $"- {command.Name} : {command.Description}").Order(StringComparer.InvariantCulture))
            Append(line);
        Append(Rule);
        Append("- Scroll up console: Ctrl + Up arrow");
        Append("- Scroll down console: Ctrl + Down arrow");
        Append("- Scroll ALL up console: Ctrl + Page Up");
        Append("- Scroll ALL down console: Ctrl + Page Down");
    }

    private void Intercept()
    {
        ToggleInterception();
        Append($"Debug interception: {interceptDebugLog}");
    }

    private void SaveSettings()
    {
        // Started without being awaited, so the answer is appended in the same frame and does not
        // depend on the outcome. Loading and resetting work alike.
        Data.SaveSettings().Forget("ConsolePrompt.SaveSettings");
        Append("Settings saved!");
    }

    private void LoadSettings()
    {
        Data.LoadSettingsAndApply().Forget("ConsolePrompt.LoadSettings");
        Append("Settings loaded!");
    }

    private void ResetSettings()
    {
        Data.DeleteSettingsAndReset().Forget("ConsolePrompt.ResetSettings");
        Append("Settings resetted!");
    }

    private void Fullscreen()
    {
        Settings.fullscreenEnabled = !Settings.fullscreenEnabled;
        Save($"Fullscreen: {Settings.fullscreenEnabled}");
    }

    private void Resolution()
    {
        Settings.VerticalResolutionSetNext();
        Save($"Resolution: {Settings.verticalResolution}");
    }

    private void Crt(Data.SettingsData.CrtFilter filter)
    {
        Settings.crtFilter = filter;
        Save($"Crt: {filter}");
    }

    private void TateIfPossible(int step)
    {
        // Only stepping is guarded; the reset command calls Tate directly. The refusal is queued
        // by LogError, and Work empties the queue after typing, so it shows in the same frame.
        if (Master.instance!.RENDER_TO_TEXTURE)
            Tate(Turn(Settings.tateMode, step));
        else
            LogError("Tate mode is not available when rendering to a texture is DISABLED!");
    }

    private void Tate(Data.SettingsData.TateMode mode)
    {
        Settings.tateMode = mode;
        Save($"Tate mode: {mode}");
    }

    private void TransitionSpeed()
    {
        // Runs 1, 2, 3, 4 and back to 1; a value above 4 also returns to 1.
        Settings.transitionSpeed = Settings.transitionSpeed < 4 ? Settings.transitionSpeed + 1 : 1;
        Apply($"Transition Speed: X{Settings.transitionSpeed}");
    }

    private void WobblyPolygons()
    {
        Settings.wobblyPolygons = !Settings.wobblyPolygons;
        Apply($"Wobbly Polygons: {Settings.wobblyPolygons}");
    }

    private void FanVolume()
    {
        // Steps by 0.1 from 0 to 1, then back to 0. The limit lies half a step above 1 because ten
        // float additions of 0.1 give slightly more than 1, which a limit of exactly 1 would
        // reject; 1.1 still exceeds 1.05.
        Settings.fanVolume = Next(Settings.fanVolume, most: 1.05f, first: 0);
        Apply(string.Create(CultureInfo.InvariantCulture, $"Fan Volume: {Settings.fanVolume:0.##}"));
    }

    private void CursorSensitivity()
    {
        Settings.VirtualCursorSensitivitySet(PLAYER_INDEX, Next(Settings.VirtualCursorSensitivityGet(PLAYER_INDEX), most: 3.05f, first: 0.1f));
        Apply(string.Create(CultureInfo.InvariantCulture, $"Cursor Sensitivty: {Settings.VirtualCursorSensitivityGet(PLAYER_INDEX):0.##}"));
    }

    private void InvertCameraY()
    {
        Settings.ControlsInvertCameraYSet(PLAYER_INDEX, !Settings.ControlsInvertCameraYGet(PLAYER_INDEX));
        Apply($"Camera Y inverted: {Settings.ControlsInvertCameraYGet(PLAYER_INDEX)}");
    }

    private void ReduceFlashing()
    {
        Settings.flashingLightsReducedEnabled = !Settings.flashingLightsReducedEnabled;
        Apply($"Reduced falshing: {Settings.flashingLightsReducedEnabled}");
    }

    private static void NextLanguage()
    {
        Translation.LanguageSetNext();
        // Goes to the engine's log rather than to Append, so the console can show it only through
        // the interception.
        Engine.Log.Message($"Changed language to {Settings.language}.");
    }

    private void Save(string line)
    {
        Data.SaveSettingsAndApply(applyResolution: true).Forget("ConsolePrompt.Save");
        Append(line);
    }

    /// <summary>For what is heard or seen at once; the settings are saved when their menu closes.</summary>
    private void Apply(string line)
    {
        Settings.Apply(applyResolution: false, pushControlsJsonToMap: false);
        Append(line);
    }

    private static float Next(float value, float most, float first) => value + 0.1f > most ? first : value + 0.1f;

    /// <summary>
    /// Relies on the enum's values running from 0 without gaps up to _count, which must stay last;
    /// a new filter belongs before it.
    /// </summary>
    private static Data.SettingsData.CrtFilter Turn(Data.SettingsData.CrtFilter filter, int step) =>
        (Data.SettingsData.CrtFilter)Turn((int)filter, step, (int)Data.SettingsData.CrtFilter._count);

    private static Data.SettingsData.TateMode Turn(Data.SettingsData.TateMode mode, int step) =>
        (Data.SettingsData.TateMode)Turn((int)mode, step, (int)Data.SettingsData.TateMode._count);

    /// <summary>
    /// Adding count keeps a step back from going negative, as % keeps the sign in C#: with 3
    /// values, 0 and -1 give (0 - 1 + 3) % 3 = 2, while 2 and 1 give 0. Holds for steps no larger
    /// than count.
    /// </summary>
    private static int Turn(int value, int step, int count) => (value + step + count) % count;

    private sealed record Command(string Name, string Description, Action Action);
}
