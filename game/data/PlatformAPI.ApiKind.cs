/*
 * Numbers the game services; Begin builds PlatformAPI_Android for GooglePlay and PlatformAPI_Noone
 * for anything else.
 */
namespace Quarnvale;

public abstract partial class PlatformAPI
{
    public enum ApiKind
    {
        Noone = 0,
        Steam = 1,
        Gog = 2,
        Epic = 3,
        Itch = 4,
        GooglePlay = 5,
        AppleStore = 6,
        PlayStation = 7,
        Xbox = 8,
        Nintendo = 9,
    }
}
