namespace Quarnvale;

public sealed partial class MainMenuScript
{
    /// <summary>An option's place on a page.</summary>
    public interface IMenuConfigOptionEntry
    {
        IMenuOption Option { get; }

        bool IsActive { get; }
    }
}
