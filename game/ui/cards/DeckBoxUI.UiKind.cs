/*
 * Decides whether the action button picks a card or merely closes the screen.
 */
namespace Quarnvale;

public sealed partial class DeckBoxUI
{
    public enum UiKind
    {
        pickCardForTheRun = 0,
        seeCollection = 1,
    }
}
