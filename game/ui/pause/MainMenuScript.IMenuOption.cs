namespace Quarnvale;

public sealed partial class MainMenuScript
{
    /// <summary>What a line of the menu says and does.</summary>
    public interface IMenuOption
    {
        /// <summary>Steps to the left and right reach it.</summary>
        bool AcceptsDirectionalInput { get; }

        string GetText();

        void Activate(int selectionDirection, bool saveSettingsWhenClosing);
    }
}
