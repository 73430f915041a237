/*
 * Writes the texts of the chosen board. UpdateText works out which state holds (signed out,
 * syncing, alone without a run, or a board to show), sets the cup and the notice to match, and
 * lets WriteBoard fill the columns. WriteRow adds one cell and a line break to each StringBuilder,
 * so a row is the same line in all five texts. Fitted borrows the labels for measuring, so
 * UpdateText has to assign the finished texts after the rows are written.
 */
using System.Globalization;
using System.Text;

namespace Quarnvale;

/// <remarks>What stands on the boards: a column is one text of thirteen lines.</remarks>
public sealed partial class LeaderboardsUIScript
{
    private const int LongestName = 15;
    private const string GraftSign = Strings.TEXT_SYMBOL_GRAFT + " ";

    /// <summary>
    /// Indexed by LeaderboardKind and by tab, so the order has to match the enum; each entry ends a
    /// translation key.
    /// </summary>
    private static readonly string[] Suffixes = ["NORMAL", "HARD", "DLC1_NORMAL", "DLC1_HARD"];

    /// <summary>Position, player, card, seed and deadline.</summary>
    private readonly StringBuilder[] columns = [new(), new(), new(), new(), new()];

    /// <summary>
    /// Same order as columns, since WriteRow and UpdateText pair the two by index.
    /// </summary>
    private Label[] ColumnLabels => [textScores_Positions!, textScores_PlayerNames!, textScores_MemCards!, textScores_Seed!, textScores_Deadline!];

    public void UpdateText()
    {
        if (!PlatformMaster.IsInitialized())
            return;
        cupGObjNormalMode!.SetActive(!IsHardMode);
        cupGObjHardMode!.SetActive(IsHardMode);
        for (var i = 0; i < tabLabels.Length; i++)
            tabLabels[i].Text = (i >= (int)LeaderboardKind.DLC1_NormalMode ? GraftSign : "") + Sanitized("VARIOUS_LEADERBOARD_LABEL_" + Suffixes[i]);
        var suffix = Suffixes[(int)leaderboardKind];
        textTitle!.Text = Sanitized("VARIOUS_LEADERBOARD_TITLE_" + suffix);
        textDescription!.Text = Translation.Get("VARIOUS_LEADERBOARD_DESCR_" + suffix);

        var hasService = PlatformAPI.instance!.IsAuthenticated();
        // Only phones ask for a sign-in; elsewhere a missing service leads to isAlone.
        var isSignedOut = PlatformMaster.PlatformIsMobile() && !hasService;
        var isSyncing = !isSignedOut && PlatformAPI.Leaderboards_SyncingInProgress();
        // Without a service there is nobody else. The board shows the player's best run then, or that there is none.
        var isAlone = !hasService && !isSignedOut;
        // A score below 1 stands for no run, here and in the rows.
        var isEmpty = isAlone && PlatformAPI.Leaderboards_PlayerScore_Get(IsHardMode, IsOfExpansion) < 1;
        PlaceCup(isLarge: isAlone);
        _notSignedInText!.GameObject.SetActive(isSignedOut);
        if (isSignedOut)
            _notSignedInText.Text = Translation.Get("MENU_OPTION_SIGNIN") + Strings.TEXT_SYMBOL_SOCIAL_SERVICE;
        textScores_Syncing!.Enabled = isSyncing || isEmpty;
        textScores_Syncing.Text = Translation.Get(isSyncing ? "VARIOUS_LEADERBOARDS_SYNCING" : "VARIOUS_LEADERBOARDS_UNCLASSIFIED");
        // Cleared even if no board follows, so that old rows vanish when a notice takes their
        // place.
        foreach (var column in columns)
            column.Clear();
        if (!isSignedOut && !isSyncing && !isEmpty)
            WriteBoard(IsHardMode, IsOfExpansion, isAlone);
        // Also replaces the single cells that Fitted left in the labels.
        var labels = ColumnLabels;
        for (var i = 0; i < columns.Length; i++)
            labels[i].Text = columns[i].ToString();
        UpdateText_Prompts();
    }

    /// <summary>
    /// Update calls this by itself when the kind of input changes, so the button signs follow
    /// without the whole board being written again.
    /// </summary>
    public void UpdateText_Prompts() =>
        textPrompts!.Text = $"{Translation.Get("VARIOUS_LEADERBOARD_PROMPT_SEE_OTHERS")}{Prompt(Controls.InputAction.menuMoveLeft)} "
            + $"{Prompt(Controls.InputAction.menuMoveRight)}\t\t\t{Translation.Get("MENU_OPTION_BACK")} {Prompt(Controls.InputAction.menuBack)}";

    private void WriteBoard(bool isHard, bool isDlc, bool isAlone)
    {
        WriteRow(Header("POSITION"), Header("PLAYER"), Header("CARD"), Header("SEED"), Header("DEADLINE"));
        var nobody = Translation.Get("VARIOUS_LEADERBOARDS_UNCLASSIFIED");
        if (!isAlone)
            WriteBestPlayers(isHard, isDlc, nobody);

        var (own, you) = (PlatformAPI.Leaderboards_PlayerScore_Get(isHard, isDlc), Translation.Get("VARIOUS_LEADERBOARD_YOUR_SCORE_LABEL"));
        // On a board with others the player's row appears even without a run, in red and with a
        // question mark for the position.
        if (own < 1)
        {
            WriteRow(Red("?"), Red(you), Red(nobody), Red(nobody), Red(nobody));
            return;
        }
        // Alone, the player can only be first. A position below 1 is not printed; the row shows
        // the lock in its place.
        var position = isAlone ? 1 : PlatformAPI.Leaderboards_PlayerPosition_Get(isHard, isDlc);
        WriteRow(position < 1 ? Strings.TEXT_SYMBOL_RED_LOCK : $"{position}", you,
            RunModifierScript.TitleGet(PlatformAPI.Leaderboards_PlayerMemoryCard_Get(isHard, isDlc)),
            Seed(PlatformAPI.Leaderboards_PlayerSeed_Get(isHard, isDlc), PlatformAPI.Leaderboards_PlayerSeedVerifiable_Get(isHard, isDlc)), $"{own}");

        static string Header(string name) => $"<color=orange>{Translation.Get("VARIOUS_LEADERBOARDS_COLUMN_" + name)}</color>";
        static string Red(string text) => $"<color=red>{text}</color>";
    }

    private void WriteBestPlayers(bool isHard, bool isDlc, string nobody)
    {
        // Empty places are written too, with seed 0 as 0000000000, so the number of rows stays the
        // same and the player's own row keeps its line.
        for (var i = 0; i < PlatformAPI.LEADERBOARDS_TOP_PLAYERS_N; i++)
        {
            var score = PlatformAPI.Leaderboards_TopPlayers_Score_Get(isHard, isDlc, i);
            if (score < 1)
                WriteRow($"{i + 1}", "", "", Seed(0, false), nobody);
            else
                WriteRow($"{i + 1}", Shortened(PlatformAPI.Leaderboards_TopPlayers_Name_Get(isHard, isDlc, i)),
                    RunModifierScript.TitleGet(PlatformAPI.Leaderboards_TopPlayers_MemoryCard_Get(isHard, isDlc, i)),
                    Seed(PlatformAPI.Leaderboards_TopPlayers_Seed_Get(isHard, isDlc, i), PlatformAPI.Leaderboards_TopPlayers_SeedIsVerifiable_Get(isHard, isDlc, i)),
                    $"{score}");
        }
        WriteRow("", "", "", "", "");
    }

    /// <summary>
    /// Needs five cells in the order of columns; fewer would throw an index error. An empty cell
    /// still gets its line break, or the columns would slip out of step.
    /// </summary>
    private void WriteRow(params ReadOnlySpan<string> cells)
    {
        var labels = ColumnLabels;
        for (var i = 0; i < columns.Length; i++)
            columns[i].Append(Fitted(cells[i], labels[i])).Append('\n');
    }

    /// <summary>What is wider than its column gets smaller letters; a blank of full size behind it keeps the rows in line.</summary>
    private static string Fitted(string cell, Label column)
    {
        column.Text = cell;
        var (wanted, room) = (column.PreferredWidth, column.GameObject.Rect.Size.X);
        // A cell of 280 in a column of 210 gets 100 * 210 / 280 = 75%. The cast cuts the fraction
        // off, so the size is rounded down rather than up.
        return wanted <= room ? cell : $"<size={(int)(100 * room / wanted)}%>{cell}</size> ";
    }

    /// <summary>
    /// Fifteen characters stay whole; sixteen become fifteen and three dots.
    /// </summary>
    private static string Shortened(string name) => name.Length > LongestName ? $"{name[..LongestName]}..." : name;

    private static string Seed(int seed, bool isVerifiable)
    {
        // Read as unsigned, -1 becomes 4294967295. No uint has more than ten digits, so the
        // leading zeros give all seeds the same length, 42 being 0000000042.
        var digits = ((uint)seed).ToString("0000000000", CultureInfo.InvariantCulture);
        return isVerifiable ? $"<color=yellow>{digits}</color>" : digits;
    }

    private static string Sanitized(string key) => Strings.Translated(Strings.SantizationKind.ui, key);

    private static string? Prompt(Controls.InputAction action) => Controls.MapGetLastPrompt_TextSprite(PLAYER_INDEX, action, keyboardMouseFallback: true);
}
