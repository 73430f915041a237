namespace Quarnvale;

public static partial class Data
{
    /// <summary>The formats of the stored records.</summary>
    public sealed class VersionData
    {
        public const int DESIRED_VERSION_SETTINGS = 4;
        public const int DESIRED_VERSION_CONTROLS = 1;
        public const int DESIRED_VERSION_GAME = 3;

        public int settingsVersion = DESIRED_VERSION_SETTINGS;
        public int controlsVersion = DESIRED_VERSION_CONTROLS;
        public int gameVersion = DESIRED_VERSION_GAME;

        public static VersionData inst { get; } = new();
    }
}
