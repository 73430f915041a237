/*
 * Names the notes; MemoScript.TextOf has no text for undefined and count.
 */
namespace Quarnvale;

public sealed partial class MemoScript
{
    public enum Message
    {
        undefined = -1,
        roundsLeft = 0,
        inputsMove = 1,
        count = 2,
    }
}
