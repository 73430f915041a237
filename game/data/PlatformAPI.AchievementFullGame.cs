/*
 * Names the achievements of the full game. AchievementsReset walks from 0 up to Count, so the
 * numbers must run without gaps and a new entry belongs before Count.
 */
namespace Quarnvale;

public abstract partial class PlatformAPI
{
    /// <summary>Stored by name.</summary>
    public enum AchievementFullGame
    {
        Drawer0 = 0,
        Drawer1 = 1,
        Drawer2 = 2,
        Drawer3 = 3,
        CorporeSano = 4,
        AwDangit = 5,
        LuckyDay = 6,
        ThisWillHurt = 7,
        ANewHobby = 8,
        TheNumberOfTheBeast = 9,
        Cultist = 10,
        Rentier = 11,
        Manifesting = 12,
        FullCollection = 13,
        SuperMegaUltraUltimateWin = 14,
        Omnipotent = 15,
        TheRighteousPath = 16,
        DivineIntervention = 17,
        DoNotBeAfraid = 18,
        CompletedDatabase = 19,
        TheStructure = 20,
        Ascension = 21,
        PatternRecognition = 22,
        MyPrecious = 23,
        TheLordOfThePit = 24,
        ItsNotAnAddiction = 25,
        ItsDedication = 26,
        AllMyHardEarnedMoney = 27,
        NearDeathExperience = 28,
        Scrooge = 29,
        /// <summary>
        /// Equals the number of entries above, 0 to 29; neither it nor Undefined is an achievement.
        /// </summary>
        Count = 30,
        Undefined = 31,
    }
}
