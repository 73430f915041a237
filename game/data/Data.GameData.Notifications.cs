namespace Quarnvale;

public static partial class Data
{
    public sealed partial class GameData
    {
        /// <summary>The charm of the mail whose text was built last.</summary>
        public static PowerupScript.Identifier _terminalNotificationStringPowerup = PowerupScript.Identifier.undefined;

        public void TerminalNotification_Set(TerminalNotification notification) => (terminalNotifications ??= []).Add(notification);

        public bool TerminalNotification_HasAny() => terminalNotifications is { Count: > 0 };

        /// <returns>The oldest, or nothing.</returns>
        public TerminalNotification? TerminaNotification_GetFirst(bool remove)
        {
            if (terminalNotifications is not { Count: > 0 } waiting)
                return null;
            var first = waiting[0];
            if (remove)
                waiting.RemoveAt(0);
            return first;
        }
    }
}
