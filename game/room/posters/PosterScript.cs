using System.Globalization;
using System.Text;

namespace Quarnvale;

/// <summary>A board that lists what symbols or patterns are worth now.</summary>
public sealed partial class PosterScript : Singleton<PosterScript>
{
    public const float REFRESH_EVERY_SECONDS = 1;

    /// <summary>The part of a line's size that tells its rank.</summary>
    public const float FONT_RANGE_NORMALIZED = 0.25f;

    private const string PlainSize = "<size=100%>";

    public Label? text;
    public PosterKind posterKind;

    private readonly StringBuilder _sb = new(1024);
    private float refreshTimer = 0.25f;
    private int writtenState;
    private bool unlockConditionPerformed_1000PlusSymbolValue;

    private static bool ScalesWithValues => !Master.instance.Exists() || Master.instance.POSTER_TEXT_SCALES_WITH_VALUES;

    /// <summary>After a last fall the boards have nothing more to sell.</summary>
    private static bool IsWiped => GameplayMaster.GetGamePhase() == GameplayMaster.GamePhase.death && Data.GameData.GraftApocalypseHasStuff();

    /// <summary>
    /// Puts the run's symbols and patterns in the order of the boards and rewrites the board that was made last. Only here, and
    /// where a pattern joins: their order decides what a seed gives.
    /// </summary>
    public static void Initialize()
    {
        GameplayData.SymbolsAvailable_OrderByBasicCoinsValue();
        GameplayData.PatternsAvailable_OrderByValue(keepJackpotAsLast: true);
        GameplayData.SymbolsValueList_Order();
        GameplayData.SymbolsChanceList_Order();
        GameplayData.PatternsValueList_Order();
        if (instance.Exists())
            instance.RefreshText();
    }

    public void RefreshText()
    {
        writtenState = ReadState();
        _sb.Clear();
        if (IsWiped)
            text!.Text = "";
        else
            text!.Text = posterKind == PosterKind.symbols ? WriteSymbols() : WritePatterns();
    }

    protected override void Awake()
    {
        base.Awake();
        text!.Text = "";
    }

    protected override void Update()
    {
        if (!PlatformMaster.IsInitialized())
            return;
        refreshTimer -= (float)Clock.Delta;
        if (refreshTimer > 0)
            return;
        refreshTimer += REFRESH_EVERY_SECONDS;
        if (writtenState != ReadState())
            RefreshText();
        if (posterKind == PosterKind.symbols)
            UnlockForRichSymbol();
    }

    /// <summary>
    /// Changes with all that the board tells. Writing it takes much more memory than asking. The rankings follow the values a frame
    /// later, and letters are measured by them.
    /// </summary>
    private int ReadState()
    {
        var state = new HashCode();
        state.Add(Translation.LanguageGet());
        state.Add(IsWiped);
        if (posterKind == PosterKind.symbols)
        {
            state.Add(GameplayData.AllSymbolsMultiplierGet(considerPowerups: true));
            AddEnds(ref state, GameplayData._symbolsOrderedByHighestValueToLowest);
            AddEnds(ref state, GameplayData._symbolsOrderedByHighestChanceToLowest);
            foreach (var kind in GameplayData.SymbolsAvailable_GetAll(sanityCheck: false))
            {
                state.Add(kind);
                state.Add(GameplayData.Symbol_CoinsOverallValue_Get(kind));
                state.Add(ChanceOf(kind));
            }
        }
        else
        {
            state.Add(GameplayData.AllPatternsMultiplierGet(considerPowerups: true));
            AddEnds(ref state, GameplayData._patternsOrderedByHighestValueToLowest);
            foreach (var kind in GameplayData.PatternsAvailable_GetAll())
            {
                state.Add(kind);
                state.Add(GameplayData.Pattern_ValueOverall_Get(kind, includePowerups: true));
            }
        }
        return state.ToHashCode();

        static void AddEnds<T>(ref HashCode state, List<T> ranking)
        {
            if (ranking.Count > 0)
                state.Add((ranking[0], ranking[^1]));
        }
    }

    private void WriteTitle(string key) => _sb.Append(" - ").Append(Translation.Get(key)).Append(" - \n");

    private void WriteSize(double percentage)
    {
        if (ScalesWithValues)
            _sb.Append(CultureInfo.InvariantCulture, $"<size={percentage:0.####}%>");
    }

    private void WritePlainSize()
    {
        if (ScalesWithValues)
            _sb.Append(PlainSize);
    }

    private void WriteMultiplier(string key, BigInteger multiplier)
    {
        _sb.Append(Strings.Translated(Strings.SantizationKind.ui, key));
        _sb.Append(multiplier.IsOne ? "" : "<color=yellow>").Append(multiplier.ToStringShort(most: 9_999_999)).Append(multiplier.IsOne ? "" : "</color>");
    }

    /// <returns>75 for the lowest, 100 for the highest.</returns>
    private static double SizeBetween(double value, double lowest, double highest)
    {
        var range = highest > lowest ? highest - lowest : 1;
        return ((value - lowest) / range * FONT_RANGE_NORMALIZED + 1 - FONT_RANGE_NORMALIZED) * 100;
    }

    private static bool IsRanked<T>(List<T> ranking, string asker)
    {
        if (ranking.Count == 0)
            Log.Error($"PosterScript.{asker}() : list not ready!");
        return ranking.Count > 0;
    }

    private static string ColorTag(bool isBasic, bool isLower, bool isLittleMore, bool isMuchMore) =>
        isBasic ? "<color=white>"
        : isLower ? "<color=red>"
        : isLittleMore ? Colors.GetColorRichTextString("olive")
        : isMuchMore ? "<color=yellow>"
        : "<color=orange>";
}
