namespace Quarnvale;

/// <summary>The small screen on top of the machine.</summary>
public sealed partial class SlotMachineScript
{
    public int TopScreenMaxChars => 11;

    public void SetTopScreenText(string text, bool flashWhite) { }

    public void TopTextUpdate() { }

    public void TopTextSet_Spin() { }

    public void TopTextSet_RoundsOverMaxRounds() { }

    public void TopTextSet_BetCost(bool forceUpdate) { }

    public void UpdateTopText_BetCost() { }

    public void TopTextSet_666Or999_ChancesShow() { }
}
