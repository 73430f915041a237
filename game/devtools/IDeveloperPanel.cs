namespace Quarnvale;

/// <summary>A screen of buttons, each with its word.</summary>
public interface IDeveloperPanel
{
    (string Word, Action Action)[] Shortcuts { get; }
}
