/*
 * Keeps two sets of format numbers: those of this build, in inst, and those read from the disk, in
 * the LoadedBackup properties. _VersionsLoadAndSave fills the second set, compares settings and
 * game with the first, and starts a migration where they differ, before writing inst.
 */
namespace Quarnvale;

public static partial class Data
{
    /// <summary>The formats of the stored records.</summary>
    public sealed class VersionData
    {
        /// <summary>
        /// Raise this when the settings format changes: the difference makes
        /// OnSettingsVersionChange set settingsResetFlag.
        /// </summary>
        public const int DESIRED_VERSION_SETTINGS = 4;
        public const int DESIRED_VERSION_CONTROLS = 1;
        public const int DESIRED_VERSION_GAME = 3;

        public int settingsVersion = DESIRED_VERSION_SETTINGS;
        public int controlsVersion = DESIRED_VERSION_CONTROLS;
        public int gameVersion = DESIRED_VERSION_GAME;

        static VersionData() => StaticState.OnReset(() =>
        {
            (settingsVersion_LoadedBackup, controlsVersion_LoadedBackup, gameVersion_LoadedBackup) =
                (DESIRED_VERSION_SETTINGS, DESIRED_VERSION_CONTROLS, DESIRED_VERSION_GAME);
            (settingsVersionFixed, controlsVersionFixed) = (false, false);
        });

        /// <summary>This build's numbers.</summary>
        public static VersionData inst { get; } = new();

        // The numbers of the build that wrote last.
        public static int settingsVersion_LoadedBackup { get; set; } = DESIRED_VERSION_SETTINGS;
        public static int controlsVersion_LoadedBackup { get; set; } = DESIRED_VERSION_CONTROLS;
        /// <summary>
        /// Stays at this build's number when no version record could be read, so the comparison
        /// finds no difference and no migration starts.
        /// </summary>
        public static int gameVersion_LoadedBackup { get; set; } = DESIRED_VERSION_GAME;

        // A difference is acted on once.
        public static bool settingsVersionFixed { get; set; }
        public static bool controlsVersionFixed { get; set; }
    }
}
