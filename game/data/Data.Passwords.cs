namespace Quarnvale;

/// <remarks>Settings of an installation. What was written with one value can only be read with the same.</remarks>
public static partial class Data
{
    private static string GameDataPassword => Setting("QUARNVALE_GAME_PASSWORD", usual: "wemzorp-*#+7408bk,tx!!?/962");
    private static string AchievementsPassword => Setting("QUARNVALE_ACHIEVEMENTS_PASSWORD", usual: "qwvbnmkeru!p7341xcvz58");

    /// <summary>Older game data lay there as plain text.</summary>
    private const int FirstEncipheredGameVersion = 2;

    /// <returns>Nothing for the formats that were stored as plain text.</returns>
    public static string? PGameDataGet(int oldVersionNumber, int gameDataVersion) =>
        gameDataVersion < FirstEncipheredGameVersion ? null : GameDataPassword;

    public static string PGameDataGet_LastOne(int oldVersionNumber) => GameDataPassword;

    public static string PAchievementsDataGet() => AchievementsPassword;

    public static string Encrypt_Wrapped(string input, string password) => PlatformDataMaster.EncryptCustom(input, password);

    public static string Decrypt_Wrapped(string input, string password) => PlatformDataMaster.DecryptCustom(input, password);

    private static string? GameDataPasswordNow() => PGameDataGet(versionData.gameVersion, versionData.gameVersion);

    private static string Setting(string variable, string usual) =>
        Environment.GetEnvironmentVariable(variable) is { Length: > 0 } password ? password : usual;
}
