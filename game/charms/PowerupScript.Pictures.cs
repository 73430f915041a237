/*
 * Seven picture charms, one for each symbol, and a book that restocks the store with such
 * pictures. SymbolPicture builds all seven entries alike, so they differ only in identifier,
 * rarity, price, name and template. A press of the red button merely plays the animation here; the
 * gain in chance isn't stored but worked out by PictureChance from the number of presses. The
 * public getters each fix one picture's identifier and pass the question on to it.
 */
namespace Quarnvale;

/// <remarks>Pictures of symbols: each press of the red button makes their symbol likelier.</remarks>
public sealed partial class PowerupScript
{
    /// <summary>Restocks the store, first with portraits that the player has unlocked but doesn't own.</summary>
    private static CatalogueEntry PhotoBook => new(
        Identifier.PhotoBook, Archetype.symbolInstants, STORE_REROLL_CHANCE_COMMON, PRICE_CHEAPEST, "POWERUP_NAME_PHOTO_BOOK")
    {
        Template = "Powerup Photo Book",
        UnlockMissionKey = "POWERUP_UNLOCK_MISSION_PHOTO_BOOK",
        Goal = ("[UNLCK_N_PH_BOOK]", static () => Data.GameData.UnlockStepsMissing_PhotoBook),
        IsInstant = true,
        OnEquip = PFunc_OnEquip_PhotoBook,
    };

    private static void PFunc_OnEquip_PhotoBook(PowerupScript powerup)
    {
        // The restock is asked for first and doesn't wait for the animation to end.
        RestockWith(picturesOfSymbols, _photoBookPowerups);
        PlayTriggeredAnimation(powerup);
    }

    /// <summary>Each press makes the symbol likelier until the deadline is paid.</summary>
    private static CatalogueEntry[] SymbolPictures =>
    [
        SymbolPicture(Identifier.SymbolInstant_Lemon,    STORE_REROLL_CHANCE_COMMON,      PRICE_CHEAP,       "POWERUP_NAME_LEMON_PICTURE",   "Powerup Instant Lemon"),
        SymbolPicture(Identifier.SymbolInstant_Cherry,   STORE_REROLL_CHANCE_COMMON,      PRICE_CHEAP,       "POWERUP_NAME_CHERRY_PICTURE",  "Powerup Instant Cherry"),
        SymbolPicture(Identifier.SymbolInstant_Thrisk,   STORE_REROLL_CHANCE_UNCOMMON,    PRICE_NORMAL,      "POWERUP_NAME_THRISK_PICTURE",  "Powerup Instant Thrisk"),
        SymbolPicture(Identifier.SymbolInstant_Bell,     STORE_REROLL_CHANCE_UNCOMMON,    PRICE_NORMAL,      "POWERUP_NAME_BELL_PICTURE",    "Powerup Instant Bell"),
        SymbolPicture(Identifier.SymbolInstant_Diamond,  STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_NORMAL_HIGH, "POWERUP_NAME_DIAMOND_PICTURE", "Powerup Instant Diamond"),
        SymbolPicture(Identifier.SymbolInstant_Treasure, STORE_REROLL_CHANCE_MILDLY_RARE, PRICE_NORMAL_HIGH, "POWERUP_NAME_COINS_PICTURE",   "Powerup Instant Treasure"),
        SymbolPicture(Identifier.SymbolInstant_Seven,    STORE_REROLL_CHANCE_RARE,        PRICE_NORMAL_HIGH, "POWERUP_NAME_SEVEN_PICTURE",   "Powerup Instant Seven"),
    ];

    /// <summary>
    /// This getter and the six after it keep nothing between calls, so a press shows in the very
    /// next answer.
    /// </summary>
    public static float LemonPicture_ChanceIncreaseGet(bool considerEquippedState) =>
        PictureChance(Identifier.SymbolInstant_Lemon, considerEquippedState);

    public static float CherryPicture_ChanceIncreaseGet(bool considerEquippedState) =>
        PictureChance(Identifier.SymbolInstant_Cherry, considerEquippedState);

    public static float ThriskPicture_ChanceIncreaseGet(bool considerEquippedState) =>
        PictureChance(Identifier.SymbolInstant_Thrisk, considerEquippedState);

    public static float BellPicture_ChanceIncreaseGet(bool considerEquippedState) =>
        PictureChance(Identifier.SymbolInstant_Bell, considerEquippedState);

    public static float DiamondPicture_ChanceIncreaseGet(bool considerEquippedState) =>
        PictureChance(Identifier.SymbolInstant_Diamond, considerEquippedState);

    /// <summary>
    /// The coins picture goes by the identifier SymbolInstant_Treasure; only its name key speaks of
    /// coins.
    /// </summary>
    public static float CoinsPicture_ChanceIncreaseGet(bool considerEquippedState) =>
        PictureChance(Identifier.SymbolInstant_Treasure, considerEquippedState);

    public static float SevenPicture_ChanceIncreaseGet(bool considerEquippedState) =>
        PictureChance(Identifier.SymbolInstant_Seven, considerEquippedState);

    /// <summary>
    /// A value given here holds for all seven pictures, such as the four charges and the shared
    /// timing. The callback takes the pressed charm, so the PlayTriggeredAnimation that accepts a
    /// PowerupScript is the one chosen.
    /// </summary>
    private static CatalogueEntry SymbolPicture(Identifier charm, float rerollChance, int price, string nameKey, string template) =>
        new(charm, Archetype.symbolInstants, rerollChance, price, nameKey)
        {
            Template = template,
            Hears = [Hook.RedButton(PlayTriggeredAnimation, charges: 4, SYMBOL_INSTANTS_TIMING)],
        };

    /// <summary>
    /// Grows in a straight line, with no upper limit of its own: no presses give 0, and three
    /// presses give three times SYMBOLS_INSTANT_CHANCE_BONUS. A new picture needs only a getter
    /// that calls this with its identifier.
    /// </summary>
    private static float PictureChance(Identifier picture, bool considerEquippedState) =>
        TimesPressed(picture, considerEquippedState) * SYMBOLS_INSTANT_CHANCE_BONUS;
}
