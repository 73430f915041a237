/*
 * Kinds of prompt for CardsInspectorScript.Open; any but none logs an error when the panel is
 * written.
 */
namespace Quarnvale;

public sealed partial class CardsInspectorScript
{
    public enum PromptKind
    {
        none = 0,
        count = 1,
        undefined = 2,
    }
}
