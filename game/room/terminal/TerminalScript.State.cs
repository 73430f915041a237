namespace Quarnvale;

public sealed partial class TerminalScript
{
    /// <summary>From <see cref="turnedOn_Request"/> on somebody is logged in.</summary>
    public enum State
    {
        turnedOff_Request = 0,
        turnedOff_nothing = 1,
        turnedOff_Email = 2,
        turnedOff_OfferPreview = 3,
        turnedOn_Request = 4,
        navigation = 5,
        notification = 6,
        offerNotification = 7,
    }
}
