/*
 * Keeps the store's place in a table of charm sequences and moves it along. Each time Fill stocks
 * the doors it offers the current chain charm at most once, through PowerupChain_GetPowerup, and
 * then calls PowerupChain_Next whether or not the charm was taken. At the end of a chain a new one
 * is drawn. PowerupsChain_Initilize has to run first, since until then the table is empty and both
 * indexes are -1. The random draws here use Rng_StoreChains, apart from the Rng_Store draws that
 * fill the doors.
 */
using static Quarnvale.PowerupScript.Identifier;

namespace Quarnvale;

/// <remarks>Charms that go well together: now and then the store offers the next one of such a chain.</remarks>
public sealed partial class StoreCapsuleScript
{
    /// <summary>
    /// Chance that Skeleton_Head takes the turn of the chain's charm. Fill moves the chain on all
    /// the same, so the charm passed over isn't offered later in this round of the chain.
    /// </summary>
    public const float CHAIN_COMBO_SKIP_CHANCHE = 0.1f;

    /// <summary>
    /// Ends the search even if no chain qualifies; the last one drawn then stays, be it a repeat or
    /// not worthwhile.
    /// </summary>
    private const int DrawsForChain = 100;

    public static List<List<PowerupScript.Identifier>> _powerupChains = [];

    // Where the store stands in the chains; -1 before the first choice.
    public static int chainIndex_Array = -1;
    public static int chainIndex_PowerupIdentifier = -1;

    /// <summary>A new run draws its first chain; a saved one goes on where it was.</summary>
    public static void PowerupsChain_Initilize(bool isNewGame)
    {
        // Built before either branch, since both index into it.
        _powerupChains = Chains();
        if (isNewGame)
        {
            PowerupChain_PickNewChain();
            return;
        }
        var run = GameplayData.Instance!;
        // Clamping keeps a saved place inside the table: -1 becomes 0, and position 5 in a chain
        // of four becomes 3. The chain has to be settled first, because the next line takes its
        // length.
        chainIndex_Array = Math.Clamp(run.storeChainIndex_Array, 0, _powerupChains.Count - 1);
        chainIndex_PowerupIdentifier = Math.Clamp(run.storeChainIndex_PowerupIdentifier, 0, _powerupChains[chainIndex_Array].Count - 1);
    }

    /// <summary>Another one than before, and none of which the player already has, or can't have, too much.</summary>
    public static void PowerupChain_PickNewChain()
    {
        // Remembered because the loop overwrites the field with each draw. After InitializeAll it
        // is -1, so a new run may start with any worthwhile chain.
        var last = chainIndex_Array;
        for (var i = 0; i < DrawsForChain; i++)
        {
            chainIndex_Array = R.Rng_StoreChains.Range(0, _powerupChains.Count);
            if (chainIndex_Array != last && IsWorthwhile(_powerupChains[chainIndex_Array]))
                break;
        }
        chainIndex_PowerupIdentifier = 0;
    }

    /// <summary>What the current chain offers now, or nothing. Now and then a skull wants to be in its place.</summary>
    public static PowerupScript.Identifier PowerupChain_GetPowerup()
    {
        if (_powerupChains.Count == 0)
            return undefined;
        // The skull is tested with both conditions on, deadline and ownership. If it is forbidden,
        // the result is undefined rather than the chain's charm.
        if (R.Rng_StoreChains.Value < CHAIN_COMBO_SKIP_CHANCHE)
            return PowerupIsForbiddenToRestock(Skeleton_Head, true, true) ? undefined : Skeleton_Head;
        // Returned untested: ChainOffer checks whether the charm is still unbought and permitted.
        // Reading doesn't move the position, and both indexes must be 0 or more, which Fill
        // ensures by checking chainIndex_Array.
        return _powerupChains[chainIndex_Array][chainIndex_PowerupIdentifier];
    }

    /// <summary>
    /// A refused charm therefore can't block its chain. In a chain of three, position 2 goes to 3,
    /// which is past the end, and a new chain starts at 0.
    /// </summary>
    public static void PowerupChain_Next()
    {
        if (++chainIndex_PowerupIdentifier >= _powerupChains[chainIndex_Array].Count)
            PowerupChain_PickNewChain();
    }

    /// <summary>
    /// Leaves the deadline condition out, so a chain can be chosen while some of its charms are
    /// still too early. Charms the player owns count as forbidden.
    /// </summary>
    private static bool IsWorthwhile(List<PowerupScript.Identifier> chain)
    {
        var forbidden = 0;
        foreach (var charm in chain)
            if (PowerupIsForbiddenToRestock(charm, false, true))
                forbidden++;
        // The float division keeps the fraction: a chain of five (limit 2) or four (1.6) may have
        // one forbidden charm, one of six (2.4) two, and one of one or two none. A repeated charm
        // counts each time, so a forbidden ThriskVoucher alone rules out the chain that lists it
        // three times.
        return forbidden < chain.Count / 2.5f;
    }

    /// <summary>
    /// Order matters twice. Within a row it is the order of offers; and a saved run stores its row
    /// and position as numbers, so inserting, removing or moving rows sends saved runs to another
    /// chain. No row may be empty: the clamp on loading would throw, and PowerupChain_GetPowerup
    /// would read past the end. Each call builds new lists.
    /// </summary>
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
