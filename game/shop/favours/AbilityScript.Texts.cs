namespace Quarnvale;

/// <remarks>What the player sees of an ability.</remarks>
public sealed partial class AbilityScript
{
    public static string? NameGetTranslated(Identifier identifier) => null;

    public static string? NameGetKey(Identifier identifier) => null;

    public static string? DescriptionGetTranslated(Identifier identifier) => null;

    public static string? ReplyGet(Identifier identifier, int index) => null;

    public static string? ReplyGetRandom(Identifier identifier) => null;

    public static Sprite? SpriteGet(Identifier identifier) => null;

    public static Color ColorGet(Identifier identifier) => Color.Grey;

    public string? NameGetTranslated() => null;

    public string? DescriptionGetTranslated() => null;

    public int RepliesGetCount() => repliesKeys.Length;

    public string? ReplyGet(int index) => null;

    public string? ReplyGetRandom() => null;

    public Sprite? SpriteGet() => mySprite;

    public Color ColorGet() => Color.Grey;

    public Strings.SanitizationSubKind _GetAbilitySanitizationSubKind() => Strings.SanitizationSubKind.none;
}
