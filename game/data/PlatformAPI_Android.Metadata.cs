/*
 * Writes the details of a run into a short text and reads them back after a download. The upload
 * uses the overload that takes a row, and ApplyScoreToData calls the reader. Both sides depend on
 * the order of the four pieces and on the invariant culture, so a change to one needs the same
 * change to the other.
 */
using System.Globalization;
using Card = Quarnvale.RunModifierScript.Identifier;

namespace Quarnvale;

/// <remarks>
/// The text that goes with each score: version, card, seed and whether the seed can be verified, as in <c>0~19~123456~1</c>.
/// Every later version must read it.
/// </remarks>
public sealed partial class PlatformAPI_Android
{
    /// <summary>
    /// Only the reader uses this constant; the writer has the sign spelled out in its format text,
    /// so the two must be changed together.
    /// </summary>
    private const char LEADERBOARD_METADATA_DELIMITER = '~';
    private const int LEADERBOARD_SCORE_METADATA_VERSION = 0;
    private const int LongestMetadata = 64;
    private const int NoCard = -1;

    public static bool TryCreateLeaderboardScoreMetadataString(LeaderboardData row, out string metadataString) =>
        TryCreateLeaderboardScoreMetadataString(row.memoryCardUsed, row.seed, row.verifiableSeed, out metadataString);

    public static bool TryCreateLeaderboardScoreMetadataString(Card memoryCard, int seed, bool verifiableSeed, out string metadataString)
    {
        // Neither count nor undefined is a card that can be played, so both are written as -1, and
        // the reader turns that back into undefined.
        var card = memoryCard is Card.count or Card.undefined ? NoCard : (int)memoryCard;
        metadataString = string.Create(
            CultureInfo.InvariantCulture, $"{LEADERBOARD_SCORE_METADATA_VERSION}~{card}~{seed}~{(verifiableSeed ? 1 : 0)}");
        // The longest text this layout can give is 27 characters: one digit each for version and
        // flag, up to 11 for card and for seed, and three delimiters.
        if (metadataString.Length <= LongestMetadata)
            return true;
        Log.Error("[PlatformAPI_Android] Leaderboard Score Metadata string is longer than 64 characters! " + metadataString);
        return false;
    }

    /// <returns>Whether all of it could be read; what could is handed out in any case.</returns>
    public static bool TryGetLeaderboardScoreMetadataFromString(
        string? metadataString, out Card memoryCard, out int seed, out bool verifiableSeed)
    {
        (memoryCard, seed, verifiableSeed) = (Card.undefined, 0, false);
        if (string.IsNullOrEmpty(metadataString))
            return false;

        var pieces = metadataString.Split(LEADERBOARD_METADATA_DELIMITER);
        if (ReadPiece(pieces, 0) is not { } version)
            return Failed("version of");
        // Pieces of another version may mean something else, so nothing after the version is read.
        if (version != LEADERBOARD_SCORE_METADATA_VERSION)
        {
            Log.Error($"[PlatformAPI_Android] Unhandled leaderboard score metadata version {version}: {metadataString}");
            return false;
        }

        // A bad piece doesn't stop the reading of the next ones. 0~abc~5~1 returns false, yet
        // hands out seed 5 and a verifiable seed, with the card left undefined.
        var isWhole = true;
        if (ReadPiece(pieces, 1) is not { } card || (card != NoCard && !Enum.IsDefined((Card)card)))
            isWhole = Failed("memoryCard of");
        else if (card != NoCard)
            memoryCard = (Card)card;

        if (ReadPiece(pieces, 2) is { } readSeed)
            seed = readSeed;
        else
            isWhole = Failed("seed of");

        if (ReadPiece(pieces, 3) is not { } flag || flag is not (0 or 1))
            return Failed("verifiableSeed of");
        verifiableSeed = flag == 1;
        return isWhole;

        bool Failed(string what)
        {
            Log.Error($"[PlatformAPI_Android] Failed to parse {what} leaderboard score metadata: {metadataString}");
            return false;
        }
    }

    /// <summary>
    /// Null stands for a missing piece, a text that isn't a whole number, one with spaces around
    /// it, or a number too large for an int.
    /// </summary>
    private static int? ReadPiece(string[] pieces, int index) =>
        index < pieces.Length && int.TryParse(pieces[index], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number)
            ? number
            : null;
}
