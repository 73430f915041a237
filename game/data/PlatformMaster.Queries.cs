/*
 * Turns the platform kind that Master holds into answers about what the game may do: display
 * modes, closing by Escape, starting quality. Most of them rest on PlatformIsComputer, so a new
 * computer platform has to be added there first. Undefined belongs to none of the four groups.
 */
using VerticalResolution = Quarnvale.Data.SettingsData.VerticalResolution;

namespace Quarnvale;

/// <remarks>What the platform kind allows. Without a root object every answer is no.</remarks>
public sealed partial class PlatformMaster
{
    public static PlatformKind PlatformKindGet() => Master._PlatformKind;

    public static bool PlatformIsComputer() => PlatformKindGet() is PlatformKind.PC or PlatformKind.Linux or PlatformKind.Mac;

    public static bool PlatformIsMobile() => PlatformKindGet() is PlatformKind.Android or PlatformKind.iOS;

    public static bool PlatformIsConsole() =>
        PlatformKindGet() is PlatformKind.PS4 or PlatformKind.PS5 or PlatformKind.XboxOne or PlatformKind.XboxSeries or PlatformKind.NintendoSwitch;

    public static bool PlatformIsWeb() => PlatformKindGet() == PlatformKind.WebGL;

    public static bool PlatformResolutionCanChange() => PlatformIsComputer();

    public static bool PlatformSupports_FullscreenSwitching() => PlatformIsComputer();

    public static bool IsFullscreenSupported() => PlatformIsComputer();

    /// <summary>
    /// The instance is only touched once the kind has proved to be a computer's.
    /// </summary>
    public static bool EscButtonCanCloseTheGame() => PlatformIsComputer() && Master.instance!.ESCAPE_CAN_CLOSE_GAME;

    public static VerticalResolution[] PlatformSupportedVerticalResolutions() =>
        [VerticalResolution._native, VerticalResolution._auto, VerticalResolution._360p, VerticalResolution._480p, VerticalResolution._720p];

    /// <summary>
    /// One entry either way: computers extend the picture, all others keep 16:9.
    /// </summary>
    public static Data.SettingsData.WidthAspectRatio[] PlatformSupportedWidthAspectRatios() =>
        [PlatformIsComputer() ? Data.SettingsData.WidthAspectRatio._extend : Data.SettingsData.WidthAspectRatio._16_9];

    /// <summary>
    /// Count (11) and Undefined (12) fall under the range and get 1, like phones and web; computers
    /// and the other consoles reach the last arm and get 2.
    /// </summary>
    public static int QualityDefaultGet() => PlatformKindGet() switch
    {
        PlatformKind.NintendoSwitch => 0,
        PlatformKind.WebGL or PlatformKind.Android or PlatformKind.iOS or >= PlatformKind.Count => 1,
        _ => 2,
    };
}
