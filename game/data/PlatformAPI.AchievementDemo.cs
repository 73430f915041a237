/*
 * Names the demo's achievements; Count is their number, and Undefined lies outside the list.
 */
namespace Quarnvale;

public abstract partial class PlatformAPI
{
    /// <summary>Of demo builds.</summary>
    public enum AchievementDemo
    {
        ADecentCollection = 0,
        WinnerMentality = 1,
        FearOfNeedles = 2,
        Count = 3,
        Undefined = 4,
    }
}
