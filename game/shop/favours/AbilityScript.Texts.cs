/*
 * Turns an ability's stored keys, picture and category into the text, sprite and colour that the
 * player sees. The static methods look an ability up by identifier through AbilityGet and pass on
 * to its instance; where none is found they give null, or grey for the colour. The instance
 * methods read the fields that Initialize fills and ask Translation again on each call, so no
 * finished text is kept here.
 */
namespace Quarnvale;

/// <remarks>What the player sees of an ability.</remarks>
public sealed partial class AbilityScript
{
    public static string? NameGetTranslated(Identifier identifier) => AbilityGet(identifier)?.NameGetTranslated();

    public static string? NameGetKey(Identifier identifier) => AbilityGet(identifier)?.nameKey;

    public static string? DescriptionGetTranslated(Identifier identifier) => AbilityGet(identifier)?.DescriptionGetTranslated();

    public static string? ReplyGet(Identifier identifier, int index) => AbilityGet(identifier)?.ReplyGet(index);

    public static string? ReplyGetRandom(Identifier identifier) => AbilityGet(identifier)?.ReplyGetRandom();

    public static Sprite? SpriteGet(Identifier identifier) => AbilityGet(identifier)?.SpriteGet();

    public static Color ColorGet(Identifier identifier) => AbilityGet(identifier)?.ColorGet() ?? Color.Grey;

    public string? NameGetTranslated() => nameKey is null ? null : Translation.Get(nameKey);

    public string? DescriptionGetTranslated()
    {
        if (descriptionKey is null)
            return null;
        // Comes before Sanitize so that the flag is already set when the text goes through it.
        Strings.SetTemporaryFlag_Sanitize666And999(1);
        var text = Strings.Sanitize(
            Strings.SantizationKind.powerupKeywords, Translation.Get(descriptionKey), _GetAbilitySanitizationSubKind());
        // Sprites are spaced last, in the finished text, and only on mobile.
        return PlatformMaster.PlatformIsMobile() ? MobileMaster.AddSpaceBetweenSprites(text) : text;
    }

    public int RepliesGetCount() => repliesKeys.Length;

    public string? ReplyGet(int index) => index >= 0 && index < repliesKeys.Length ? Translation.Get(repliesKeys[index]) : null;

    /// <summary>
    /// An empty list is caught before the draw. The drawn index still passes the bounds check in
    /// ReplyGet, so one outside the array would give null, not an exception.
    /// </summary>
    public string? ReplyGetRandom() => repliesKeys.Length == 0 ? null : ReplyGet(Chance.Range(0, repliesKeys.Length));

    public Sprite? SpriteGet() => mySprite;

    public Color ColorGet()
    {
        switch (category)
        {
            case Category.normal:
                return C_ORANGE;
            case Category.evil:
                return Color.Red;
            case Category.good:
                return C_GOOD;
            default:
                // A category without its own case, such as undefined, is logged and shown in grey.
                Log.Error($"AbilityScript.ColorGet(): category not handled: {category}");
                return Color.Grey;
        }
    }

    /// <summary>Which lists of symbols and patterns its description may hold.</summary>
    public Strings.SanitizationSubKind _GetAbilitySanitizationSubKind() => identifier switch
    {
        Identifier.jackpotIncreaseBase => Strings.SanitizationSubKind.powerup_ShowPatternsValues,
        Identifier.patternsValue_3LessElements or Identifier.patternsValue_4MoreElements
            or Identifier.holyPatternsValue_3LessElements or Identifier.holyPatternsValue_4MoreElements =>
            Strings.SanitizationSubKind.powerup_ShowAllSymbolsAndPatternsValues,
        _ => Strings.SanitizationSubKind.none,
    };
}
