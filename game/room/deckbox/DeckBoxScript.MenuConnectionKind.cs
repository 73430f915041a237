namespace Quarnvale;

public sealed partial class DeckBoxScript
{
    public enum MenuConnectionKind
    {
        undefined = 0,

        /// <summary>Pointed at while walking.</summary>
        freeRoamMenu = 1,

        /// <summary>Pointed at from the slot machine.</summary>
        slotMenu = 2,
    }
}
