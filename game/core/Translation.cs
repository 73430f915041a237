namespace Quarnvale;

/// <summary>Texts by key in the language that the player chose. The texts themselves lie in the <see cref="TextCatalogue"/>.</summary>
public static partial class Translation
{
    public const string PLATFORM_KEY_SUFFIX_CHILL = "";
    public const string PLATFORM_KEY_SUFFIX_PLAY_STATION = "_PS";
    public const string PLATFORM_KEY_SUFFIX_XBOX = "_XBOX";
    public const string PLATFORM_KEY_SUFFIX_NINTENDO = "_NINTENDO";

    /// <summary>What menus offer, in their order. The other languages have names but no texts.</summary>
    private static readonly Language[] Offered =
    [
        Language.English, Language.ChineseSimplified, Language.PortugueseBrazil, Language.Japanese, Language.Spanish,
        Language.Korean, Language.French, Language.German, Language.Russian, Language.Italian,
    ];

    private static readonly string[] languagePackageNames =
    [
        "English", "Italian", "French", "German", "Spanish", "SpanishAmerica", "Portuguese", "PortugueseBrazil",
        "Chinese (Simplified)", "Japanese", "Ukraine", "Russian", "Korean",
    ];

    private static readonly string[] languageNamesTranslated =
    [
        "English", "Italiano", "Français", "Deutsch", "Español", "Español (America)", "Português", "Português (Brasil)",
        "简体中文", "日本語", "Українська", "Русский", "한국어",
    ];

    private static Language[]? _languagesInOrder;
    private static string? currentPlatformKeySuffix;

    static Translation() => StaticState.OnReset(() => (_languagesInOrder, currentPlatformKeySuffix, OnLanguageChanged) = (null, null, null));

    /// <summary>After every change: time to ask for all texts again.</summary>
    public static event Action? OnLanguageChanged;

    /// <summary>The languages that menus offer, in their order. Not before the root object stands.</summary>
    public static IReadOnlyList<Language> LanguagesInOrder =>
        _languagesInOrder ??= Master.instance!.ENGLISH_ONLY_BUILD ? [Language.English] : Offered;

    /// <summary>Never nothing: what the language lacks comes in English, and a key without a text gives a text that says so.</summary>
    public static string Get(string key) => Get(key, LanguageGet());

    /// <inheritdoc cref="Get(string)"/>
    public static string Get(string key, Language language) =>
        Find(language, key) ?? Find(Language.English, key) ?? $"No string found for key: {key} in language: {language}!";

    public static Language LanguageGet() => Data.SettingsData.inst.language;

    public static void LanguageSet(Language language)
    {
        if (language == Language.Undefined)
        {
            Log.Error("Language is undefined! User will need to select one in the intro of the game or the main menu!");
            language = Language.English;
        }
        Data.SettingsData.inst.language = language;
        OnLanguageChanged?.Invoke();
    }

    public static void LanguageSetNext()
    {
        var position = PositionInOrder(nameof(LanguageSetNext));
        LanguageSet(LanguagesInOrder[(position + 1) % LanguagesInOrder.Count]);
    }

    public static void LanguageSetPrevious()
    {
        var position = PositionInOrder(nameof(LanguageSetPrevious));
        LanguageSet(LanguagesInOrder[position > 0 ? position - 1 : LanguagesInOrder.Count - 1]);
    }

    /// <summary>The language's name in the language itself.</summary>
    public static string LanguageNameGetTranslated(Language language) => NameIn(languageNamesTranslated, language);

    /// <summary>The name of the folder that holds the language's texts.</summary>
    public static string LanguagePackageNameGet(Language language) => NameIn(languagePackageNames, language);

    public static string LanguageNameGetCurrent() => Get("YOUR_LANGUAGE_TRANSLATED");

    public static string PlatformKeySuffixGet() => currentPlatformKeySuffix ??= Game.Platform switch
    {
        PlatformMaster.PlatformKind.PS4 or PlatformMaster.PlatformKind.PS5 => PLATFORM_KEY_SUFFIX_PLAY_STATION,
        PlatformMaster.PlatformKind.XboxOne or PlatformMaster.PlatformKind.XboxSeries => PLATFORM_KEY_SUFFIX_XBOX,
        PlatformMaster.PlatformKind.NintendoSwitch => PLATFORM_KEY_SUFFIX_NINTENDO,
        _ => PLATFORM_KEY_SUFFIX_CHILL,
    };

    /// <summary>The text for this platform, else that for all. An empty one counts as missing.</summary>
    private static string? Find(Language language, string key)
    {
        var texts = TextCatalogue.Texts(LanguagePackageNameGet(language));
        var suffix = PlatformKeySuffixGet();
        if (suffix.Length > 0 && texts.TryGetValue(key + suffix, out var own) && own.Length > 0)
            return own;
        return texts.TryGetValue(key, out var common) && common.Length > 0 ? common : null;
    }

    /// <summary>-1 for a language that isn't offered.</summary>
    private static int PositionInOrder(string caller)
    {
        for (var i = 0; i < LanguagesInOrder.Count; i++)
            if (LanguagesInOrder[i] == LanguageGet())
                return i;
        Log.Error($"Translation.{caller}(): cannot change language. Current language: {LanguageGet()}");
        return -1;
    }

    /// <summary>A stored language that this build doesn't know has no name, and no texts.</summary>
    private static string NameIn(string[] names, Language language) => (uint)language < names.Length ? names[(int)language] : "";
}
