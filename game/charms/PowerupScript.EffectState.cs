/*
 * Keeps the working memory of single charms in static fields and puts it back to its starting
 * values. The fields belong to the class and not to a charm, so they outlive the scene;
 * ForgetLastScene calls ResetEffectState before the charms of the next one are made. A field added
 * here needs a line there with the same value as its initializer.
 */
namespace Quarnvale;

/// <remarks>What single charms remember for a round at most. Whatever lasts longer is saved with the run.</remarks>
public sealed partial class PowerupScript
{
    public static int _shromsActivationsCounter;
    public static int _rorschachActivationsCounter;
    public static readonly Dictionary<PatternScript.Kind, double> _abstractPaintingBonusValue = [];
    public static bool _brokenCalculatorIsActive;
    public static readonly Dictionary<SymbolScript.Kind, BigInteger> _vinesoupBonusValue = [];
    /// <summary>
    /// readonly fixes the array but not its slots; an empty one is null.
    /// </summary>
    public static readonly PowerupScript?[] _fortuneCookiePowerups = new PowerupScript?[4];
    public static long _tarotDeck_TriggersPerSpin;
    public static int _ancientCoinRoundTriggersCounter;
    public static CameraController.PositionKind _ankhCameraPositionRestore = CameraController.PositionKind.Undefined;
    public static float horseShoesLuck;
    public static int _goldenHorseShoeRoundUsesCounter;
    public static int _bookOfShadowsRoundActivationsCounter;
    /// <summary>
    /// Starts at 1, the value that changes nothing in a product, unlike the counters that begin at
    /// 0.
    /// </summary>
    public static BigInteger _gabibbhMultiplier = 1;
    public static int _mysticalTomatoRepetitions;
    public static BigInteger _crystalSkullBonus_Diamonds;
    public static BigInteger _crystalSkullBonus_Coins;
    public static BigInteger _crystalSkullBonus_Sevens;
    public static readonly PowerupScript?[] _photoBookPowerups = new PowerupScript?[4];

    /// <summary>Cells of the grid that the four-sided die throws again.</summary>
    public static readonly List<(int Column, int Line)> _dice4UntriggeredPositions = new(16);

    /// <summary>
    /// _Dice6_CameraSet stores what TurnCamera returns, and _Dice6_CameraReset turns back to it.
    /// Dice_20 has its own field, so its animation doesn't overwrite this one.
    /// </summary>
    public static CameraController.PositionKind _diceD6CameraPosition = CameraController.PositionKind.Undefined;
    public static CameraController.PositionKind _diceD20CameraPosition = CameraController.PositionKind.Undefined;

    /// <summary>
    /// ResetEffectState leaves this list alone, so a change made to it at run time would last into
    /// later scenes.
    /// </summary>
    public static readonly List<PatternScript.Kind> angelPatterns =
        [PatternScript.Kind.horizontal2, PatternScript.Kind.diagonal2, PatternScript.Kind.vertical2];

    public static int eternityRepetitionsCounter;
    public static BigInteger _adamsRibCageCounter = 1;
    public static _PlatRecEffect _platRec_SpinEffect = _PlatRecEffect.nothing;
    public static bool firstPlaceTrophyEnabled;

    /// <summary>One bit for each kind of symbol.</summary>
    public static uint symbolsScoredThisRound_Bytes;

    private static void ResetEffectState()
    {
        _shromsActivationsCounter = 0;
        _rorschachActivationsCounter = 0;
        _abstractPaintingBonusValue.Clear();
        _brokenCalculatorIsActive = false;
        _vinesoupBonusValue.Clear();
        // Sets the four slots to null and keeps the length.
        Array.Clear(_fortuneCookiePowerups);
        _tarotDeck_TriggersPerSpin = 0;
        _ancientCoinRoundTriggersCounter = 0;
        _ankhCameraPositionRestore = CameraController.PositionKind.Undefined;
        horseShoesLuck = 0;
        _goldenHorseShoeRoundUsesCounter = 0;
        _bookOfShadowsRoundActivationsCounter = 0;
        _gabibbhMultiplier = 1;
        _mysticalTomatoRepetitions = 0;
        _crystalSkullBonus_Diamonds = 0;
        _crystalSkullBonus_Coins = 0;
        _crystalSkullBonus_Sevens = 0;
        Array.Clear(_photoBookPowerups);
        _dice4UntriggeredPositions.Clear();
        _diceD6CameraPosition = CameraController.PositionKind.Undefined;
        _diceD20CameraPosition = CameraController.PositionKind.Undefined;
        eternityRepetitionsCounter = 0;
        _adamsRibCageCounter = 1;
        _platRec_SpinEffect = _PlatRecEffect.nothing;
        firstPlaceTrophyEnabled = false;
        // No bit set means that no kind has scored yet; a uint has room for 32 kinds.
        symbolsScoredThisRound_Bytes = 0;
    }
}
