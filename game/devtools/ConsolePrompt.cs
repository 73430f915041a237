using System.Globalization;
using System.Text;

namespace Quarnvale;

/// <summary>
/// The developers' console: opens by itself with every error, and takes commands when its keys opened it, Tab with the left
/// Ctrl or C.
/// </summary>
public sealed partial class ConsolePrompt : Survivor<ConsolePrompt>
{
    public const int LOG_INTERCEPTION_MAX_CHARACTERS = 512;
    public const int PLAYER_INDEX = 0;

    /// <summary>Seconds without typing, scrolling or new lines.</summary>
    public const float AUTO_CLOSE_TIME = 10;

    private const int MostLines = 1000;

    /// <summary>More than the panel has room for.</summary>
    private const int LinesShown = 30;

    /// <summary>For taking pictures: nothing opens the console.</summary>
    public static bool captureMode;

    /// <summary>Shown while the console is open.</summary>
    public required GameObject consoleHolder;

    public required Label inputText, outputText, fpsText;

    /// <summary>Oldest first.</summary>
    private readonly List<string> outputStringList = new(128);

    private readonly StringBuilder shownText = new();
    private bool _enabled;

    /// <summary>So many of the newest lines are scrolled out of sight.</summary>
    private int outputCutStringsN;

    private bool isOutputOld = true;
    private float autoCloseTimer;
    private int shownRate = -1;

    static ConsolePrompt() => StaticState.OnReset(() =>
    {
        (captureMode, HasKeyboard, isIntercepting) = (false, false, false);
        lock (Arrived)
            Arrived.Clear();
    });

    /// <summary>Before <see cref="Controls"/>: the keys that open it must reach nobody else.</summary>
    protected override int UpdateOrder => FrameOrder.Controls - 1;

    /// <summary>Opens it for typing.</summary>
    /// <returns>Whether it was closed.</returns>
    public static bool ConsoleEnable()
    {
        if (!instance.Exists())
            return false;
        HasKeyboard = true;
        return instance.Open();
    }

    public static void ConsoleDisable()
    {
        if (instance.Exists())
            instance._enabled = false;
    }

    public static bool ConsoleIsEnabled() => instance.Exists() && instance._enabled;

    protected override void Awake()
    {
        base.Awake();
        if (IsDestroyed)
            return;
        AddCommands();
        fpsText.GameObject.SetActive(Master.IsDebugBuild);
    }

    protected override void Start() => consoleHolder.SetActive(_enabled);

    protected override void Update()
    {
        ShowRate();
        TakeArrived();
        var keys = Input.Devices;
        var isHeld = keys.IsDown(Key.LeftControl) || keys.IsDown(Controls.KeyboardElement.C.ToKey());
        var isToggled = isHeld && keys.WentDown(Key.Tab);
        if (isToggled && !_enabled)
            ConsoleEnable();
        else if (isToggled)
            ConsoleDisable();
        else if (_enabled)
            Work(keys, isHeld);
        consoleHolder.SetActive(_enabled);
        // The keys that are still down belong to the console, not to whoever hears them next.
        if (!_enabled && HasKeyboard)
            HasKeyboard = keys.AnyKeyIsDown();
    }

    private bool Open()
    {
        autoCloseTimer = 0;
        if (_enabled)
            return false;
        inputString = "";
        _enabled = true;
        return true;
    }

    private void Work(IInputDevices keys, bool isHeld)
    {
        Scroll(keys);
        if (HasKeyboard)
            Type(keys, isHeld);
        TakeArrived();
        ShowOutput();
        autoCloseTimer += (float)Clock.UnscaledDelta;
        if (autoCloseTimer > AUTO_CLOSE_TIME)
            ConsoleDisable();
    }

    private void Scroll(IInputDevices keys)
    {
        if (!keys.IsDown(Key.LeftControl))
            return;
        var all = Math.Max(0, outputStringList.Count - 1);
        var cut = outputCutStringsN;
        if (keys.WentDown(Key.Up))
            cut = Math.Min(cut + 1, all);
        else if (keys.WentDown(Key.Down))
            cut = Math.Max(cut - 1, 0);
        else if (keys.WentDown(Key.PageUp))
            cut = all;
        else if (keys.WentDown(Key.PageDown))
            cut = 0;
        else
            return;
        (outputCutStringsN, isOutputOld, autoCloseTimer) = (cut, true, 0);
    }

    private void Append(string line)
    {
        if (outputStringList.Count == MostLines)
            outputStringList.RemoveAt(0);
        outputStringList.Add(line);
        isOutputOld = true;
    }

    private void Clear()
    {
        outputStringList.Clear();
        (outputCutStringsN, isOutputOld) = (0, true);
    }

    private void ShowOutput()
    {
        if (!isOutputOld)
            return;
        isOutputOld = false;
        shownText.Clear();
        var end = outputStringList.Count - outputCutStringsN;
        for (var i = Math.Max(0, end - LinesShown); i < end; i++)
            shownText.Append(outputStringList[i]).Append('\n');
        outputText.Text = shownText.ToString();
    }

    private void ShowRate()
    {
        if (!fpsText.GameObject.ActiveSelf || !fpsText.Enabled)
            return;
        var tenths = captureMode ? -1 : (int)Math.Round(10 / Math.Max(Clock.UnscaledDelta, 1e-4));
        if (tenths == shownRate)
            return;
        shownRate = tenths;
        fpsText.Text = captureMode ? "" : string.Create(CultureInfo.InvariantCulture, $"FPS: {tenths / 10f:0.0}");
    }
}
