namespace Quarnvale;

public sealed partial class GameplayData
{
    /// <summary>What the Jimbo charm can do: one bad thing and two good ones at a time. Saved by name.</summary>
    public enum JimboAbility
    {
        Bad_666Chance1_5 = 0,
        Bad_666Chance3 = 1,
        Bad_2LessSpin = 2,
        Bad_3LessSpins = 3,
        Bad_Discard6 = 4,
        Bad_Discard3 = 5,
        Good_Repetitions = 6,
        Good_SymbMult = 7,
        Good_PatternsMult = 8,
        Good_Interest = 9,
        Good_Tickets = 10,
        Good_Luck = 11,
        Good_MoreSpins = 12,
        Good_LemonCherryManifest = 13,
        Good_ThriskBellManifest = 14,
        Good_DiamondChestsManifest = 15,
        Good_SevenManifest = 16,
        Good_FreeRestocks = 17,
        Count = 18,
    }
}
