namespace Quarnvale;

/// <summary>Texts by key in the language that the player chose.</summary>
public static partial class Translation
{
    public const string PLATFORM_KEY_SUFFIX_CHILL = "";
    public const string PLATFORM_KEY_SUFFIX_PLAY_STATION = "_PS";
    public const string PLATFORM_KEY_SUFFIX_XBOX = "_XBOX";
    public const string PLATFORM_KEY_SUFFIX_NINTENDO = "_NINTENDO";

    private static readonly Language[] _languagesInOrder = [Language.English];

    static Translation() => StaticState.OnReset(() => OnLanguageChanged = null);

    /// <summary>After every change: time to ask for all texts again.</summary>
    public static event Action? OnLanguageChanged;

    /// <summary>The languages that menus offer, in their order.</summary>
    public static IReadOnlyList<Language> LanguagesInOrder => _languagesInOrder;

    /// <summary>Never nothing: a key without a text gives a text that says so.</summary>
    public static string Get(string key) => $"No string found for key: {key} in language: {LanguageGet()}!";

    public static Language LanguageGet() => Language.English;

    public static void LanguageSet(Language language) => OnLanguageChanged?.Invoke();

    public static void LanguageSetNext()
    {
    }

    public static void LanguageSetPrevious()
    {
    }

    /// <summary>The language's name in the language itself.</summary>
    public static string LanguageNameGetTranslated(Language language) => "";

    public static string LanguagePackageNameGet(Language language) => "";

    public static string LanguageNameGetCurrent() => "";

    public static string PlatformKeySuffixGet() => PLATFORM_KEY_SUFFIX_CHILL;
}
