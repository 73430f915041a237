/*
 * Asks a delegate for its text on every GetText call, so the line shows the value as it stands
 * when the line is written.
 */
namespace Quarnvale;

public sealed partial class MainMenuScript
{
    /// <summary>A text that shows the present value.</summary>
    public sealed class MenuOptionActionText(
        MenuOptionActionText.GetTextDelegate getTextAction, MenuOption.ActivationDelegate activationAction)
        : MenuOption(activationAction)
    {
        public delegate string GetTextDelegate();

        public GetTextDelegate GetTextAction { get; } = getTextAction;

        public override string GetText() => GetTextAction();
    }
}
