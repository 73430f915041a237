namespace Quarnvale;

/// <summary>A wheel with one digit, or one of the two buttons beside them.</summary>
public sealed class SeedMenuButton : Component
{
    public SeedMenuButton? leftButton, rightButton;
    public bool isOkButton, isBackButton;
    public bool acceptNumbers = true;

    /// <summary>1, 10, 100 ...</summary>
    public uint decimalPlaceN;

    private uint myNumber;
    private bool hovered;

    public void SetNumber(uint n) => myNumber = n;
    public uint GetNumber() => myNumber;
    public bool IsHovered() => hovered;
    public void HoveredSet(bool state) => hovered = state;
    public void FlashRed() { }
}
