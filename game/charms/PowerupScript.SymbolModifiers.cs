/*
 * Works out how much likelier the charms make modified symbols. The GetModChance and BonusGet
 * methods ask Counts whether their charm applies and answer a chance as a fraction, or 0. Some
 * chances are constants; others are kept in GameplayData.Instance and change during a run. The
 * growing ones add a stored extra to a base and rise through GrowChance up to a limit, the
 * shrinking ones fall through ShrinkChance until ThrowAway removes the charm. Both take the stored
 * field by ref, so an Instance must exist before they are called.
 */
using static Quarnvale.Data.GameData;

namespace Quarnvale;

/// <remarks>Charms that make modified symbols likelier.</remarks>
public sealed partial class PowerupScript
{
    /// <summary>Lemons and cherries repeat more often.</summary>
    private static CatalogueEntry GeneralModCharm_Clicker => new(
        Identifier.GeneralModCharm_Clicker, Archetype.generalModifierCharm, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_NORMAL,
        "POWERUP_NAME_CLICKER")
    {
        Template = "Powerup Clicker",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_CLICKER",
    };

    /// <summary>
    /// The fraction is the whole chance, with no stored part, so it stays the same all run long.
    /// The caller's flag goes to Counts, which alone decides between the chance and 0.
    /// </summary>
    public static float GeneralModCharm_Clicker_GetModChance(bool considerEquippedState) =>
        Counts(Identifier.GeneralModCharm_Clicker, considerEquippedState) ? 0.15f : 0;

    /// <summary>Thrisks and bells charge the red button more often.</summary>
    private static CatalogueEntry GeneralModCharm_ThriskBellBattery => new(
        Identifier.GeneralModCharm_ThriskBellBattery, Archetype.generalModifierCharm, STORE_REROLL_CHANCE_VERY_RARE, PRICE_NORMAL,
        "POWERUP_NAME_THRISKBELL_BATTERY")
    {
        Template = "Powerup ThriskBell Battery",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_THRISKBELL_BATTERY",
    };

    public static float GeneralModCharm_ThriskBellBattery_GetModChance(bool considerEquippedState) =>
        Counts(Identifier.GeneralModCharm_ThriskBellBattery, considerEquippedState) ? 0.06f : 0;

    /// <summary>Diamonds, coins and sevens chain more often.</summary>
    private static CatalogueEntry GeneralModCharm_CrystalSphere => new(
        Identifier.GeneralModCharm_CrystalSphere, Archetype.generalModifierCharm, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_NORMAL,
        "POWERUP_NAME_CRYSTAL_SPHERE")
    {
        Template = "Powerup Crystal Ball",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_CRYSTAL_SPHERE",
    };

    /// <summary>
    /// The method says ball where the identifier says sphere; both are the one charm. Its template
    /// is named after the ball and its text keys after the sphere, so a search for one name misses
    /// half of it.
    /// </summary>
    public static float GeneralModCharm_CrystalBall_GetModChance(bool considerEquippedState) =>
        Counts(Identifier.GeneralModCharm_CrystalSphere, considerEquippedState) ? 0.12f : 0;

    /// <summary>More golden symbols, the more so the earlier deadlines are paid.</summary>
    private static CatalogueEntry GoldenKingMida => new(
        Identifier.GoldenKingMida, Archetype.commonModPuppets, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL, "POWERUP_NAME_GOLDEN_KING_MIDA")
    {
        Template = "Powerup Golden King Mida",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_GOLDEN_KING_MIDA",
        Goal = ("[UNLCK_N_MIDA]", static () => UnlockStepsMissing_KingMida),
    };

    /// <summary>
    /// GrowChance stops the extra at 0.22, so growth lifts the answer no more than that above the
    /// base constant. When Counts says no the answer is 0, but the stored extra is left alone and
    /// is added again later.
    /// </summary>
    public static float GoldenKingMida_GetModChance(bool considerEquippedState) =>
        Counts(Identifier.GoldenKingMida, considerEquippedState)
            ? GOLDEN_KING_MIDA_BASE_MOD_CHANCE + GameplayData.Powerup_GoldenKingMida_ExtraBonusGet()
            : 0;

    /// <summary>A deadline was paid so many rounds early.</summary>
    public static void GoldenKingMida_GrowValue(int skippedRounds)
    {
        // Without this guard a deadline paid with no round to spare would still play the
        // animation, and a negative number would shrink the extra. Three rounds early add 0.06;
        // eleven reach the limit of 0.22 from nothing in one go.
        if (skippedRounds >= 1)
            GrowChance(
                Identifier.GoldenKingMida, ref GameplayData.Instance!._powerupGoldenKingMida_ExtraBonus,
                0.02f * skippedRounds, most: 0.22f);
    }

    /// <summary>More symbols that pay at once, the more so after spins of many patterns.</summary>
    private static CatalogueEntry Boardgame_C_Dealer => new(
        Identifier.Boardgame_C_Dealer, Archetype.commonModPuppets, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL,
        "POWERUP_NAME_BOARDGAME_C_DELAER")
    {
        Template = "Powerup Boardgame C Dealer",
        DescriptionKey = "POWERUP_DESCR_BOARDGAME_C_DEALER",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_BOARDGAME_C_DEALER",
        Goal = ("[UNLCK_N_DEALER]", static () => UnlockStepsMissing_Dealer),
        Hears = [Hook.PatternsScored(Dealer_GrowValue)],
    };

    /// <summary>
    /// The extra is read afresh at each call, so a step from Dealer_GrowValue counts from the next
    /// call on. Its limit is 0.1, less than half of what the king and the capitalist can reach.
    /// </summary>
    public static float Dealer_GetModChance(bool considerEquippedState) =>
        Counts(Identifier.Boardgame_C_Dealer, considerEquippedState)
            ? DEALER_BASE_MOD_CHANCE + GameplayData.Powerup_Dealer_ExtraBonusGet()
            : 0;

    private static void Dealer_GrowValue()
    {
        // One step however far the spin goes past the mark: 7 patterns and 15 patterns both add
        // 0.01. With 6 nothing happens, not even an animation. From zero it takes ten such spins
        // to reach the limit.
        if (SlotMachineScript.GetPatternsCount() >= 7)
            GrowChance(Identifier.Boardgame_C_Dealer, ref GameplayData.Instance!._powerupDealer_ExtraBonus, 0.01f, most: 0.1f);
    }

    /// <summary>More symbols that give tickets, the more so the more charms are bought.</summary>
    private static CatalogueEntry Boardgame_M_Capitalist => new(
        Identifier.Boardgame_M_Capitalist, Archetype.commonModPuppets, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL,
        "POWERUP_NAME_BOARDGAME_M_CAPITALIST")
    {
        Template = "Powerup Boardgame M Capitalist",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_BOARDGAME_M_CAPITALIST",
        Goal = ("[UNLCK_N_CAPITALIST]", static () => UnlockStepsMissing_RagingCapitalist),
    };

    public static float Capitalist_GetModChance(bool considerEquippedState) =>
        Counts(Identifier.Boardgame_M_Capitalist, considerEquippedState)
            ? CAPITALIST_BASE_MOD_CHANCE + GameplayData.Powerup_Capitalist_ExtraBonusGet()
            : 0;

    /// <summary>The store sold a charm.</summary>
    public static void Capitalist_GrowValue(PowerupScript powerup)
    {
        // Buying the capitalist itself is left out, so it does not grow from its own purchase even
        // if it is already equipped when this runs. Any other charm adds one step, whatever its
        // price; 22 purchases lift the extra from 0 to 0.22.
        if (powerup.identifier != Identifier.Boardgame_M_Capitalist)
            GrowChance(Identifier.Boardgame_M_Capitalist, ref GameplayData.Instance!._powerupCapitalist_ExtraBonus, 0.01f, most: 0.22f);
    }

    /// <summary>Is seen as long as the chance still grows. It never shrinks again, not even without the charm.</summary>
    private static void GrowChance(Identifier charm, ref float extra, float step, float most)
    {
        // None of the three callers checks for the charm, so the check sits here: without it
        // deadlines, patterns and purchases would feed a charm that is not equipped.
        if (!IsEquipped_Quick(charm))
            return;
        // Many small steps may end a hair below the most.
        if (extra < most - 0.001f)
            PlayTriggeredAnimation(charm);
        // The step is added after the animation test, so the step that reaches the limit is still
        // seen: at 0.09 with a limit of 0.1 the charm plays, then holds 0.1, and the next call is
        // silent. Math.Min cuts a step that is too long: 0.20 plus 0.06 with a limit of 0.22 gives
        // 0.22.
        extra = Math.Min(extra + step, most);
    }

    /// <summary>More symbols that repeat their pattern, but fewer after every round; then it leaves.</summary>
    private static CatalogueEntry PuppetPersonalTrainer => new(
        Identifier.PuppetPersonalTrainer, Archetype.commonModPuppets, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL,
        "POWERUP_NAME_COMMON_PUPPET_PERSONAL_TRAINER")
    {
        Template = "Powerup Personal Trainer",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_COMMON_PUPPET_PERSONAL_TRAINER",
        Goal = ("[UNLCK_N_TRAINER]", static () => UnlockStepsMissing_PuppetPersonalTrainer),
        Renew = GameplayData.Powerup_PersonalTrainer_BonusReset,
    };

    /// <summary>
    /// Has no base constant, unlike the growing charms: the stored bonus is the whole chance.
    /// PuppetPersonalTrainer_ShrinkBonus lowers it and the entry's Renew puts it back.
    /// </summary>
    public static float PuppetPersonalTrainer_BonusGet(bool considerEquippedState) =>
        Counts(Identifier.PuppetPersonalTrainer, considerEquippedState) ? GameplayData.Powerup_PersonalTrainer_BonusGet() : 0;

    /// <summary>
    /// The entry hears no hook, so the end of the round has to call this itself, and only once, as
    /// each call takes a step. From a bonus of 0.20 the charm would last four calls: 0.15, 0.10,
    /// 0.05, then about 0 and out.
    /// </summary>
    public static void PuppetPersonalTrainer_ShrinkBonus() =>
        ShrinkChance(Identifier.PuppetPersonalTrainer, ref GameplayData.Instance!._powerupPersonalTrainer_Bonus, 0.05f);

    /// <summary>The same with symbols that charge the red button.</summary>
    private static CatalogueEntry PuppetElectrician => new(
        Identifier.PuppetElectrician, Archetype.commonModPuppets, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL,
        "POWERUP_NAME_COMMON_PUPPET_ELETRICIAN")
    {
        Template = "Powerup Eletrician",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_COMMON_PUPPET_ELETRICIAN",
        Goal = ("[UNLCK_N_ELECTRICIAN]", static () => UnlockStepsMissing_PuppetElectrician),
        Renew = GameplayData.Powerup_Electrician_BonusReset,
    };

    /// <summary>
    /// Spelt without its first c here and in the text keys, while the identifier and the stored
    /// field have it: a search needs both spellings.
    /// </summary>
    public static float PuppetEletrician_BonusGet(bool considerEquippedState) =>
        Counts(Identifier.PuppetElectrician, considerEquippedState) ? GameplayData.Powerup_Electrician_BonusGet() : 0;

    /// <summary>
    /// A fifth of the step of the other two, so the same bonus lasts five times as long: 0.05 is
    /// gone after five rounds here and after one round there.
    /// </summary>
    public static void PuppetEletrician_ShrinkBonus() =>
        ShrinkChance(Identifier.PuppetElectrician, ref GameplayData.Instance!._powerupElectrician_Bonus, 0.01f);

    /// <summary>The same with symbols that raise their pattern.</summary>
    private static CatalogueEntry PuppetFortuneTeller => new(
        Identifier.PuppetFortuneTeller, Archetype.commonModPuppets, STORE_REROLL_CHANCE_RARE, PRICE_NORMAL,
        "POWERUP_NAME_COMMON_PUPPET_FORTUNE_TELLER")
    {
        Template = "Powerup Fortune Teller",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_COMMON_PUPPET_FORTUNE_TELLER",
        Goal = ("[UNLCK_N_FORTUNE_TELLER]", static () => UnlockStepsMissing_PuppetFortuneTeller),
        Renew = GameplayData.Powerup_FortuneTeller_BonusReset,
    };

    public static float PuppetFortuneTeller_BonusGet(bool considerEquippedState) =>
        Counts(Identifier.PuppetFortuneTeller, considerEquippedState) ? GameplayData.Powerup_FortuneTeller_BonusGet() : 0;

    /// <summary>
    /// Same step as the trainer, but on a field of its own, so with both equipped each loses 0.05 a
    /// round and either can leave without the other.
    /// </summary>
    public static void PuppetFortuneTeller_ShrinkBonus() =>
        ShrinkChance(Identifier.PuppetFortuneTeller, ref GameplayData.Instance!._powerupFortuneTeller_Bonus, 0.05f);

    /// <summary>A round is over. A puppet that has nothing left to give leaves, and comes back as good as new.</summary>
    private static void ShrinkChance(Identifier puppet, ref float bonus, float step)
    {
        // A puppet that is not equipped neither shrinks nor gets thrown away, so rounds without it
        // cost it nothing.
        if (!IsEquipped_Quick(puppet))
            return;
        // Changes the stored bonus itself, through the ref. It may end below zero when the step is
        // larger than what was left, and nothing here puts it back: that is the work of the
        // entry's Renew.
        bonus -= step;
        PlayPowerDownAnimation(puppet);
        // Compares whole hundredths, as repeated float subtraction can leave a speck above zero
        // that would keep a worthless puppet for another round: 0.00001 becomes 0.001, rounds to
        // 0, and the charm leaves. With 0.01 left the result is 1 and it stays. A negative rest
        // makes it leave too, and so would a bonus that is not a number, because the test is
        // written as not greater than 0.
        if (MathF.Round(bonus * 100) is not > 0)
            ThrowAway(puppet, isInitializationCall: false);
    }

    /// <summary>Their symbol is golden more often.</summary>
    private static CatalogueEntry[] GoldenSymbols =>
    [
        GoldenSymbol(Identifier.GoldenSymbol_Lemon,    STORE_REROLL_CHANCE_RARE,        PRICE_NORMAL,   "POWERUP_NAME_LEMON_GOLD",   "Powerup Gold Lemon",   "S_LEMON"),
        GoldenSymbol(Identifier.GoldenSymbol_Cherry,   STORE_REROLL_CHANCE_RARE,        PRICE_NORMAL,   "POWERUP_NAME_CHERRY_GOLD",  "Powerup Gold Cherry",  "S_CHERRY"),
        GoldenSymbol(Identifier.GoldenSymbol_Thrisk,   STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_NORMAL,   "POWERUP_NAME_THRISK_GOLD",  "Powerup Gold Thrisk",  "S_THRISK"),
        GoldenSymbol(Identifier.GoldenSymbol_Bell,     STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_NORMAL,   "POWERUP_NAME_BELL_GOLD",    "Powerup Gold Bell",    "S_BELL"),
        GoldenSymbol(Identifier.GoldenSymbol_Diamond,  STORE_REROLL_CHANCE_COMMON,      PRICE_CHEAP,    "POWERUP_NAME_DIAMOND_GOLD", "Powerup Gold Diamond", "S_DIAMOND"),
        GoldenSymbol(Identifier.GoldenSymbol_Treasure, STORE_REROLL_CHANCE_COMMON,      PRICE_CHEAP,    "POWERUP_NAME_COINS_GOLD",   "Powerup Gold Coins",   "S_COINS"),
        GoldenSymbol(Identifier.GoldenSymbol_Seven,    STORE_REROLL_CHANCE_COMMON,      PRICE_CHEAPEST, "POWERUP_NAME_SEVEN_GOLD",   "Powerup Gold Seven",   "S_SEVEN"),
    ];

    /// <summary>
    /// Sets neither a Goal nor an UnlockMissionKey, unlike BoardgamePiece. The row does not hold
    /// the symbol's chance either: that comes from the GetModChance method for the same charm, so a
    /// new golden symbol needs both a row and a method.
    /// </summary>
    private static CatalogueEntry GoldenSymbol(Identifier charm, float rerollChance, int price, string nameKey, string template, string symbolTag) =>
        new(charm, Archetype.goldenSymbols, rerollChance, price, nameKey) { Template = template, Tags = OwnSymbol(symbolTag) };

    /// <summary>
    /// One constant serves lemon and cherry, so a change to it moves both charms. Thrisk and bell
    /// are tied together in the same way, and so are diamond and coins; only the seven can be tuned
    /// alone.
    /// </summary>
    public static float GoldenSymbol_Lemon_GetModChance(bool considerEquippedState)   => Counts(Identifier.GoldenSymbol_Lemon,    considerEquippedState) ? GOLDEN_SYMBOL_MOD_CHANCE_FRUITS : 0;
    public static float GoldenSymbol_Cherry_GetModChance(bool considerEquippedState)  => Counts(Identifier.GoldenSymbol_Cherry,   considerEquippedState) ? GOLDEN_SYMBOL_MOD_CHANCE_FRUITS : 0;
    public static float GoldenSymbol_Thrisk_GetModChance(bool considerEquippedState)  => Counts(Identifier.GoldenSymbol_Thrisk,   considerEquippedState) ? GOLDEN_SYMBOL_MOD_CHANCE_THRISKBELLS : 0;
    public static float GoldenSymbol_Bell_GetModChance(bool considerEquippedState)    => Counts(Identifier.GoldenSymbol_Bell,     considerEquippedState) ? GOLDEN_SYMBOL_MOD_CHANCE_THRISKBELLS : 0;
    public static float GoldenSymbol_Diamond_GetModChance(bool considerEquippedState) => Counts(Identifier.GoldenSymbol_Diamond,  considerEquippedState) ? GOLDEN_SYMBOL_MOD_CHANCE_DIAMONDCOINS : 0;
    /// <summary>
    /// Coins are called Treasure in the identifier and S_COINS in the tag; all three mean the same
    /// symbol.
    /// </summary>
    public static float GoldenSymbol_Coins_GetModChance(bool considerEquippedState)   => Counts(Identifier.GoldenSymbol_Treasure, considerEquippedState) ? GOLDEN_SYMBOL_MOD_CHANCE_DIAMONDCOINS : 0;
    public static float GoldenSymbol_Seven_GetModChance(bool considerEquippedState)   => Counts(Identifier.GoldenSymbol_Seven,    considerEquippedState) ? GOLDEN_SYMBOL_MOD_CHANCE_SEVEN : 0;

    /// <summary>Their symbol pays at once more often.</summary>
    private static CatalogueEntry[] BoardgamePieces_C =>
    [
        BoardgamePiece(Identifier.Boardgame_C_Bricks, Archetype.boardgameC, STORE_REROLL_CHANCE_COMMON,      PRICE_CHEAPEST, "POWERUP_NAME_BOARDGAME_C_BRICKS", "Powerup Boardgame C Bricks", "[UNLCK_N_BRICKS]", static () => UnlockStepsMissing__BoardgameC_Bricks),
        BoardgamePiece(Identifier.Boardgame_C_Wood,   Archetype.boardgameC, STORE_REROLL_CHANCE_COMMON,      PRICE_CHEAPEST, "POWERUP_NAME_BOARDGAME_C_WOOD",   "Powerup Boardgame C Wood",   "[UNLCK_N_WOOD]",   static () => UnlockStepsMissing__BoardgameC_Wood),
        BoardgamePiece(Identifier.Boardgame_C_Sheep,  Archetype.boardgameC, STORE_REROLL_CHANCE_UNCOMMON,    PRICE_CHEAP,    "POWERUP_NAME_BOARDGAME_C_SHEEP",  "Powerup Boardgame C Sheep",  "[UNLCK_N_SHEEP]",  static () => UnlockStepsMissing__BoardgameC_Sheep),
        BoardgamePiece(Identifier.Boardgame_C_Wheat,  Archetype.boardgameC, STORE_REROLL_CHANCE_UNCOMMON,    PRICE_CHEAP,    "POWERUP_NAME_BOARDGAME_C_WHEAT",  "Powerup Boardgame C Wheat",  "[UNLCK_N_WHEAT]",  static () => UnlockStepsMissing__BoardgameC_Wheat),
        BoardgamePiece(Identifier.Boardgame_C_Stone,  Archetype.boardgameC, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_CHEAP,    "POWERUP_NAME_BOARDGAME_C_STONE",  "Powerup Boardgame C Stones", "[UNLCK_N_STONE]",  static () => UnlockStepsMissing__BoardgameC_Stone),
        BoardgamePiece(Identifier.Boardgame_C_Harbor, Archetype.boardgameC, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_CHEAP,    "POWERUP_NAME_BOARDGAME_C_HARBOR", "Powerup Boardgame C Harbor", "[UNLCK_N_HARBOR]", static () => UnlockStepsMissing__BoardgameC_Harbor),
        BoardgamePiece(Identifier.Boardgame_C_Thief,  Archetype.boardgameC, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_CHEAP,    "POWERUP_NAME_BOARDGAME_C_THIEF",  "Powerup Boardgame C Thief",  "[UNLCK_N_THIEF]",  static () => UnlockStepsMissing__BoardgameC_Thief),
    ];

    /// <summary>Their symbol gives a ticket more often.</summary>
    private static CatalogueEntry[] BoardgamePieces_M =>
    [
        BoardgamePiece(Identifier.Boardgame_M_Carriola,     Archetype.boardgameM, STORE_REROLL_CHANCE_RARE,   PRICE_NORMAL_HIGH, "POWERUP_NAME_BOARDGAME_M_CARRIOLA",       "Powerup Boardgame M Carriola",       "[UNLCK_N_CARRIOLA]", static () => UnlockStepsMissing__BoardgameM_Carriola),
        BoardgamePiece(Identifier.Boardgame_M_Shoe,         Archetype.boardgameM, STORE_REROLL_CHANCE_RARE,   PRICE_NORMAL_HIGH, "POWERUP_NAME_BOARDGAME_M_SHOE",           "Powerup Boardgame M Shoe",           "[UNLCK_N_SHOE]",     static () => UnlockStepsMissing__BoardgameM_Shoe),
        BoardgamePiece(Identifier.Boardgame_M_Ditale,       Archetype.boardgameM, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP,       "POWERUP_NAME_BOARDGAME_M_DITALE",         "Powerup Boardgame M Ditale",         "[UNLCK_N_DITALE]",   static () => UnlockStepsMissing__BoardgameM_Ditale),
        BoardgamePiece(Identifier.Boardgame_M_FerroDaStiro, Archetype.boardgameM, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAP,       "POWERUP_NAME_BOARDGAME_M_FERRO_DA_STIRO", "Powerup Boardgame M Ferro Da Stiro", "[UNLCK_N_IRON]",     static () => UnlockStepsMissing__BoardgameM_Iron),
        BoardgamePiece(Identifier.Boardgame_M_Car,          Archetype.boardgameM, STORE_REROLL_CHANCE_RARE,   PRICE_NORMAL,      "POWERUP_NAME_BOARDGAME_M_CAR",            "Powerup Boardgame M Car",            "[UNLCK_N_CAR]",      static () => UnlockStepsMissing__BoardgameM_Car),
        BoardgamePiece(Identifier.Boardgame_M_Ship,         Archetype.boardgameM, STORE_REROLL_CHANCE_RARE,   PRICE_NORMAL,      "POWERUP_NAME_BOARDGAME_M_SHIP",           "Powerup Boardgame M Ship",           "[UNLCK_N_SHIP]",     static () => UnlockStepsMissing__BoardgameM_Ship),
        BoardgamePiece(Identifier.Boardgame_M_Hat,          Archetype.boardgameM, STORE_REROLL_CHANCE_RARE,   PRICE_NORMAL,      "POWERUP_NAME_BOARDGAME_M_HAT",            "Powerup Boardgame M Hat",            "[UNLCK_N_M_HAT]",    static () => UnlockStepsMissing__BoardgameM_TubaHat),
    ];

    /// <summary>
    /// Derives the mission key from the name key: POWERUP_NAME_BOARDGAME_C_WOOD becomes
    /// POWERUP_UNLOCK_MISSION_BOARDGAME_C_WOOD. The two texts must therefore have matching keys,
    /// and a name key without _NAME_ would pass through unchanged and serve as the mission key too.
    /// The goal is taken as a function so that the number of missing steps is read when it is asked
    /// for, not fixed when the entry is built.
    /// </summary>
    private static CatalogueEntry BoardgamePiece(
        Identifier charm, Archetype family, float rerollChance, int price, string nameKey, string template, string goalTag, Func<int> missing) =>
        new(charm, family, rerollChance, price, nameKey)
        {
            Template = template,
            Goal = (goalTag, missing),
            UnlockMissionKey = nameKey.Replace("_NAME_", "_UNLOCK_MISSION_"),
        };

    /// <summary>
    /// The pieces fall into the same groups as the golden symbols: bricks and wood use the fruit
    /// constant, sheep and wheat the one for thrisks and bells, stone and harbor the one for
    /// diamonds and coins, the thief the one for sevens. These constants belong to this board, so
    /// tuning them leaves the golden symbols alone.
    /// </summary>
    public static float BoardgameC_Bricks_GetModChance(bool considerEquippedState) => Counts(Identifier.Boardgame_C_Bricks, considerEquippedState) ? BOARDGAME_C_MOD_CHANCE_FRUITS : 0;
    public static float BoardgameC_Wood_GetModChance(bool considerEquippedState)   => Counts(Identifier.Boardgame_C_Wood,   considerEquippedState) ? BOARDGAME_C_MOD_CHANCE_FRUITS : 0;
    public static float BoardgameC_Sheep_GetModChance(bool considerEquippedState)  => Counts(Identifier.Boardgame_C_Sheep,  considerEquippedState) ? BOARDGAME_C_MOD_CHANCE_THRISKBELLS : 0;
    public static float BoardgameC_Wheat_GetModChance(bool considerEquippedState)  => Counts(Identifier.Boardgame_C_Wheat,  considerEquippedState) ? BOARDGAME_C_MOD_CHANCE_THRISKBELLS : 0;
    public static float BoardgameC_Stone_GetModChance(bool considerEquippedState)  => Counts(Identifier.Boardgame_C_Stone,  considerEquippedState) ? BOARDGAME_C_MOD_CHANCE_DIAMONDCOINS : 0;
    public static float BoardgameC_Harbor_GetModChance(bool considerEquippedState) => Counts(Identifier.Boardgame_C_Harbor, considerEquippedState) ? BOARDGAME_C_MOD_CHANCE_DIAMONDCOINS : 0;
    public static float BoardgameC_Thief_GetModChance(bool considerEquippedState)  => Counts(Identifier.Boardgame_C_Thief,  considerEquippedState) ? BOARDGAME_C_MOD_CHANCE_SEVEN : 0;

    /// <summary>
    /// This board has three constants where the other has four. Carriola and shoe share the one for
    /// fruits.
    /// </summary>
    public static float BoardgameM_Carriola_GetModChance(bool considerEquippedState)     => Counts(Identifier.Boardgame_M_Carriola,     considerEquippedState) ? BOARDGAME_M_FRUITS_MOD_CHANCE : 0;
    public static float BoardgameM_Shoe_GetModChance(bool considerEquippedState)         => Counts(Identifier.Boardgame_M_Shoe,         considerEquippedState) ? BOARDGAME_M_FRUITS_MOD_CHANCE : 0;
    public static float BoardgameM_Ditale_GetModChance(bool considerEquippedState)       => Counts(Identifier.Boardgame_M_Ditale,       considerEquippedState) ? BOARDGAME_M_THRISKBELL_MOD_CHANCE : 0;
    /// <summary>
    /// Goes by FerroDaStiro in the identifier and by iron in its goal tag and step count.
    /// </summary>
    public static float BoardgameM_FerroDaStiro_GetModChance(bool considerEquippedState) => Counts(Identifier.Boardgame_M_FerroDaStiro, considerEquippedState) ? BOARDGAME_M_THRISKBELL_MOD_CHANCE : 0;
    /// <summary>
    /// Car, ship and hat share one constant for diamonds, coins and sevens, so the hat cannot be
    /// tuned apart from the other two, as the thief can on the other board.
    /// </summary>
    public static float BoardgameM_Car_GetModChance(bool considerEquippedState)          => Counts(Identifier.Boardgame_M_Car,          considerEquippedState) ? BOARDGAME_M_DIAMOND_COINS_SEVEN_MOD_CHANCE : 0;
    public static float BoardgameM_Ship_GetModChance(bool considerEquippedState)         => Counts(Identifier.Boardgame_M_Ship,         considerEquippedState) ? BOARDGAME_M_DIAMOND_COINS_SEVEN_MOD_CHANCE : 0;
    /// <summary>
    /// The step count calls this piece TubaHat and its goal tag M_HAT; the charm is the same.
    /// </summary>
    public static float BoardgameM_Hat_GetModChance(bool considerEquippedState)          => Counts(Identifier.Boardgame_M_Hat,          considerEquippedState) ? BOARDGAME_M_DIAMOND_COINS_SEVEN_MOD_CHANCE : 0;
}
