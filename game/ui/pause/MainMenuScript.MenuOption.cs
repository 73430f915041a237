/*
 * Hands a line's activation to a delegate and leaves its text to subclasses.
 */
namespace Quarnvale;

public sealed partial class MainMenuScript
{
    public abstract class MenuOption(MenuOption.ActivationDelegate activationAction) : IMenuOption
    {
        public delegate void ActivationDelegate(int selectionDirection, bool saveSettingsWhenClosing);

        public ActivationDelegate ActivationAction { get; } = activationAction;

        /// <summary>
        /// False unless set on creation; Select then ignores steps to the side and right clicks.
        /// </summary>
        public virtual bool AcceptsDirectionalInput { get; init; }

        /// <summary>
        /// Select passes -1 for a step back and 1 for any other choice.
        /// </summary>
        public virtual void Activate(int selectionDirection, bool saveSettingsWhenClosing) =>
            ActivationAction(selectionDirection, saveSettingsWhenClosing);

        public abstract string GetText();
    }
}
