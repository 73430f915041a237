using System.Globalization;
using System.Text.Json;

namespace Quarnvale;

/// <summary>
/// The way into the game, the same for the window and for play without one. A host sets <see cref="Application.Host"/> and
/// <see cref="Input.Devices"/>, calls <see cref="Open"/> once and then <see cref="Step"/> for each frame, until
/// <see cref="Application.HasQuit"/>.
/// </summary>
public static class Game
{
    private const string DataFolderVariable = "QUARNVALE_DATA";

    static Game() => StaticState.OnReset(() => (Platform, IsForDevelopers) = (RunningSystem(), false));

    /// <summary>What the game takes itself to run on; to be set before <see cref="Open"/>. On a phone the mouse is the finger.</summary>
    public static PlatformMaster.PlatformKind Platform { get; set; } = RunningSystem();

    /// <summary>With frame rate, log in the console and shortcuts; to be set before <see cref="Open"/>.</summary>
    public static bool IsForDevelopers { get; set; }

    /// <summary>
    /// Makes the first scene once for nothing, so that its code is compiled and its content there when it is made in earnest.
    /// For a host that waits for its window meanwhile; nothing else of the game may run beside it.
    /// </summary>
    public static void WarmUp() => LoadingScene.Scene.Build().Count();

    /// <summary>Also before anything of the game stands that could be asked.</summary>
    public static bool IsPhone => Platform is PlatformMaster.PlatformKind.Android or PlatformMaster.PlatformKind.iOS;

    /// <summary>As the player left it, read before anything else of his data: a window that opens small and then jumps looks broken.</summary>
    public static bool OpensFullScreen() => StoredSetting(nameof(Data.SettingsData.fullscreenEnabled)) is not { ValueKind: JsonValueKind.False };

    /// <summary>The player's, read before anything else of his data: the first lines show at once.</summary>
    public static Translation.Language StoredLanguage() =>
        StoredSetting(nameof(Data.SettingsData.language)) is { ValueKind: JsonValueKind.Number } stored && stored.TryGetInt32(out var language)
            ? (Translation.Language)language
            : Translation.Language.English;

    /// <summary>In the player's language, for what is told in place of the game.</summary>
    public static string TextWithoutGame(string key) => Translation.Get(key, StoredLanguage());

    /// <summary>Start-up begins in the loading scene, with the first step.</summary>
    public static void Open()
    {
        if (Application.DataFolder.Length == 0)
            Application.DataFolder = UsualDataFolder();
        if (IsPhone)
            Input.Devices = new FingerDevices(Input.Devices);
        FrameTasks.Install();
        Font.Default = Fonts.Text;
        WriteReadableNumbers();
        TextSprites.Source = name => AssetMaster.HasSprite(name) ? AssetMaster.GetSprite(name) : null;
        Scenes.Register(LoadingScene.Scene);
        Scenes.Register(IntroScene.Scene);
        Scenes.Register(GameScene.Scene);
        Scenes.Load(LoadingScene.Scene.Index);
    }

    /// <summary>One frame up to drawing.</summary>
    public static void Step(double seconds)
    {
        World.Step(seconds);
        Application.EndIfDue();
    }

    /// <summary>From the intro scene, the way that it takes at its end, without its warnings and logos.</summary>
    public static void SkipIntro(Level.SceneIndex scene, bool showsTitle)
    {
        // A run that was asked for skips the title.
        GeneralUiScript.requestedNewSessionReset = Master.instance!.EDITOR_QUICK_START = !showsTitle;
        Level.GoTo(scene);
        Master.instance.StartRoutine(EndQuickStart(scene));
    }

    /// <summary>Only the first picture of the room comes at once; later runs fade in as they do for everybody.</summary>
    private static IEnumerator<Wait> EndQuickStart(Level.SceneIndex scene)
    {
        yield return Wait.Until(() => Level.CurrentSceneIndex == scene);
        Master.instance!.EDITOR_QUICK_START = false;
    }

    /// <summary>Where the player's files lie unless the host names another place. Whether it can be written is found out by saving.</summary>
    public static string UsualDataFolder() =>
        Environment.GetEnvironmentVariable(DataFolderVariable) is { Length: > 0 } named
            ? Path.GetFullPath(named)
            : Path.Combine(
                Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
                "Quarnvale");

    /// <returns>Nothing at the first start, and from a damaged file, which is told about when it is loaded.</returns>
    private static JsonElement? StoredSetting(string name)
    {
        if (Application.DataFolder.Length == 0)
            Application.DataFolder = UsualDataFolder();
        try
        {
            using var settings = JsonDocument.Parse(File.ReadAllText(PlatformDataMaster.PathGet_SettingsFile()));
            return settings.RootElement.TryGetProperty(name, out var value) ? value.Clone() : null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or JsonException or InvalidOperationException)
        {
            return null;
        }
    }

    /// <summary>Numbers look as the player's system writes them, unless the fonts lack its signs.</summary>
    private static void WriteReadableNumbers()
    {
        var format = NumberFormatInfo.CurrentInfo;
        var signs = format.NumberGroupSeparator + format.NumberDecimalSeparator + format.NegativeSign + format.PositiveSign;
        if (signs.All(Fonts.Text.Has))
            return;
        var culture = (CultureInfo)CultureInfo.CurrentCulture.Clone();
        culture.NumberFormat = CultureInfo.InvariantCulture.NumberFormat;
        CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = culture;
    }

    private static PlatformMaster.PlatformKind RunningSystem() =>
        OperatingSystem.IsWindows() ? PlatformMaster.PlatformKind.PC
        : OperatingSystem.IsMacOS() ? PlatformMaster.PlatformKind.Mac
        : PlatformMaster.PlatformKind.Linux;
}
