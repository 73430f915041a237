/*
 * Tells which answer is highlighted; undefined means neither.
 */
namespace Quarnvale;

public sealed partial class DialogueScript
{
    public enum QuestionAnswer
    {
        undefined = 0,
        yes = 1,
        no = 2,
    }
}
