namespace Quarnvale;

/// <summary>Wheels on which a player sets the seed of the next run.</summary>
public sealed class SeedMenuScript : Singleton<SeedMenuScript>
{
    public SeedMenuButton[] buttons = [];
    public SeedMenuButton[] cypherButtonsInDecimalOrder = [];
    public SeedMenuButton? initialButton, okButton, backButton;

    public static void Open() { }
    public static void Close() { }
    public static bool IsEnabled() => false;
    public bool Back() => false;
    public void ConfirmSeed() { }
    public void TextUpdate() { }
}
