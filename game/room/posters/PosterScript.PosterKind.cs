/*
 * Chooses which of two boards a PosterScript writes and watches.
 */
namespace Quarnvale;

public sealed partial class PosterScript
{
    public enum PosterKind
    {
        symbols = 0,
        patterns = 1,
    }
}
