using static Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

/// <remarks>Charms that go well together: now and then the store offers the next one of such a chain.</remarks>
public sealed partial class StoreCapsuleScript
{
    public const float CHAIN_COMBO_SKIP_CHANCHE = 0.1f;

    public static List<List<PowerupScript.Identifier>> _powerupChains = [];

    // Where the store stands in the chains; -1 before the first choice.
    public static int chainIndex_Array = -1;
    public static int chainIndex_PowerupIdentifier = -1;

    public static void PowerupsChain_Initilize(bool isNewGame) { }

    public static void PowerupChain_PickNewChain() { }

    /// <summary>What the current chain offers now.</summary>
    public static PowerupScript.Identifier PowerupChain_GetPowerup() => undefined;

    public static void PowerupChain_Next() { }

    private static List<List<PowerupScript.Identifier>> Chains() =>
    [
        [FakeCoin, HamsaInverted, RedCrystal, Calendar, HorseShoe],
        [LuckyCat, Stonks, HornChilyGreen, GrandmasPurse],
        [TarotDeck, Dice_4, FakeCoin, HorseShoe],
        [TarotDeck, Mushrooms, HornChilyGreen, HorseShoe],
        [TarotDeck, YellowStar, Rorschach, FortuneChanneler],
        [HamsaInverted, RedCrystal, Button2X],
        [PoopBeetle, ThriskPot, Hole_Romboid, ThrisksLandPatch, Skeleton_Head],
        [HornDevil, HolyBible, Necronomicon, Baphomet],
        [Gabibbh, PossessedPhone, Rosary, Cross],
        [Cross, HolyBible, BookOfShadows, Gabibbh],
        [MysticalTomato, HolyBible, SymbolInstant_Lemon, GoldenSymbol_Lemon],
        [MysticalTomato, Rosary, SymbolInstant_Cherry, GoldenSymbol_Cherry],
        [RitualBell, ShoppingCart, Rosary, ThriskBell, SymbolInstant_Thrisk, SymbolInstant_Bell],
        [SymbolInstant_Diamond, CrystalSkull, YellowStar, SymbolInstant_Treasure, Rorschach, SymbolInstant_Seven],
        [ThriskPet, Boardgame_M_Ditale, SymbolInstant_Thrisk, Hourglass, ThriskPot, Wallet],
        [ThriskVoucher, ThriskPot, ThriskPet, Boardgame_M_FerroDaStiro, SymbolInstant_Bell, Wallet],
        [Boardgame_M_FerroDaStiro, ThriskPot, SymbolInstant_Bell, Stonks, Wallet, Cigarettes],
        [Boardgame_M_Ditale, ThriskPot, SymbolInstant_Thrisk, Stonks, Wallet, Cigarettes],
        [ThriskVoucher, ThriskPot, Boardgame_M_FerroDaStiro, SymbolInstant_Bell, ThriskPet, Wallet],
        [ThrisksLandPatch, Sardines, DarkLotus, ThriskPot, Wallet],
        [PlayingCard_ClubsAce, ThriskVoucher, ThriskPot, ThriskVoucher, ThriskPet, ThriskVoucher],
        [DearDiary, Megaphone, ThriskVoucher, ThriskVoucher, ThriskPot],
        [SuperCapacitor, CarBattery, GeneralModCharm_ThriskBellBattery, Button2X],
        [CrankGenerator, Button2X, PuppetElectrician, CarBattery],
        [PotatoPower, SuperCapacitor],
        [CarBattery, ElectricityCounter],
        [Boardgame_C_Bricks, SymbolInstant_Lemon, GeneralModCharm_Clicker, PuppetPersonalTrainer],
        [GoldenSymbol_Lemon, SymbolInstant_Lemon, PuppetPersonalTrainer, FruitBasket],
        [Boardgame_C_Wood, SymbolInstant_Cherry, FruitBasket, GeneralModCharm_Clicker, PuppetPersonalTrainer],
        [GoldenSymbol_Cherry, SymbolInstant_Cherry, PuppetPersonalTrainer, FruitBasket],
        [GoldenSymbol_Thrisk, SymbolInstant_Thrisk, Boardgame_M_Ditale],
        [GoldenSymbol_Bell, SymbolInstant_Bell, Boardgame_M_FerroDaStiro],
        [GoldenSymbol_Diamond, SymbolInstant_Diamond],
        [GeneralModCharm_CrystalSphere, SymbolInstant_Diamond, PuppetFortuneTeller],
        [GoldenSymbol_Treasure, SymbolInstant_Treasure],
        [GeneralModCharm_CrystalSphere, SymbolInstant_Treasure, PuppetFortuneTeller],
        [GoldenSymbol_Seven, SymbolInstant_Seven],
        [GeneralModCharm_CrystalSphere, SymbolInstant_Seven, PuppetFortuneTeller],
        [Mushrooms, HornChilyRed, Pentacle, HornChilyGreen],
        [VineSoupShroom, HornChilyRed, HornChilyGreen],
        [Mushrooms, HornChilyGreen, HornChilyGreen, GiantShroom],
        [YellowStar, Rorschach, ExpiredMedicines, Necklace, EyeJar],
        [YellowStar, AbstractPainting],
        [Depression, LocomotiveDiesel],
        [Depression, LocomotiveSteam],
        [Depression, Nose, Baphomet, Pareidolia],
        [HornChilyRed],
        [HornChilyGreen],
        [FakeCoin],
        [AncientCoin],
        [ToyTrain],
        [RedCrystal],
        [CrystalSkull],
        [CrowBar, ShoppingCart, Dice_6, RitualBell],
        [BellPepper, RitualBell, CrowBar],
        [SuperCapacitor, CatTreats, BookOfShadows],
        [DiscA, DiscB, DiscC, RedCrystal],
        [Megaphone, VoiceMailTape, DearDiary, Hole_Cross],
        [ChastityBelt, PossessedPhone, HolyBible, Rosary],
        [Painkillers, EyeJar, Pareidolia],
        [Hole_Circle, MoneyBriefCase, FortuneCookie, ThriskVoucher, MusicTape],
        [HornChilyRed, RottenPepper, HornChilyGreen, HorseShoe],
        [ThriskBell, PhotoBook, Dice_4],
        [GoldenKingMida, MoneyBriefCase, MusicTape],
        [Boardgame_C_Dealer, PissJar, BrokenCalculator],
        [Boardgame_M_Capitalist, FideltyCard, ThriskVoucher],
        [Jimbo],
    ];
}
