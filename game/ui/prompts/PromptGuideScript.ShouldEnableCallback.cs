/*
 * A question without arguments that Update asks to decide whether the line shows.
 */
namespace Quarnvale;

public sealed partial class PromptGuideScript
{
    public delegate bool ShouldEnableCallback();
}
