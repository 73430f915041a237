/*
 * The parameterless callback for answers and for a dialogue's next and close events.
 */
namespace Quarnvale;

public sealed partial class DialogueScript
{
    public delegate void AnswerCallback();
}
