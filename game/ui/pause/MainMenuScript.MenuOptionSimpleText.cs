/*
 * Looks its key up in Translation on every GetText call, and passes the result through
 * Strings.Sanitize only when a kind was given.
 */
namespace Quarnvale;

public sealed partial class MainMenuScript
{
    /// <summary>A translated text.</summary>
    public sealed class MenuOptionSimpleText(
        string locaKey, Strings.SantizationKind santizationKind, MenuOption.ActivationDelegate activationAction)
        : MenuOption(activationAction)
    {
        /// <summary>
        /// Leaves the kind undefined, which makes GetText return the translation as it is.
        /// </summary>
        public MenuOptionSimpleText(string locaKey, ActivationDelegate activationAction)
            : this(locaKey, Strings.SantizationKind.undefined, activationAction) { }

        public override string GetText()
        {
            var text = Translation.Get(locaKey);
            return santizationKind == Strings.SantizationKind.undefined ? text : Strings.Sanitize(santizationKind, text);
        }
    }
}
