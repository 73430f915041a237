namespace Quarnvale;

public static partial class Data
{
    /// <summary>The mails that wait on the terminal, the oldest first.</summary>
    public sealed partial class GameData
    {
        /// <summary>The charm of the mail whose text was built last.</summary>
        public static PowerupScript.Identifier _terminalNotificationStringPowerup = PowerupScript.Identifier.undefined;

        public void TerminalNotification_Set(TerminalNotification notification) => _TerminalNotificationsListEnsure().Add(notification);

        public bool TerminalNotification_HasAny() => _TerminalNotificationsListEnsure().Count > 0;

        /// <returns>The oldest, or nothing.</returns>
        public TerminalNotification? TerminaNotification_GetFirst(bool remove)
        {
            var waiting = _TerminalNotificationsListEnsure();
            if (waiting.Count == 0)
                return null;
            var first = waiting[0];
            if (remove)
                waiting.RemoveAt(0);
            return first;
        }

        private List<TerminalNotification> _TerminalNotificationsListEnsure() => terminalNotifications ??= [];
    }
}
