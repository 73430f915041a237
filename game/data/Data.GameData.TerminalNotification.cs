/*
 * Keeps a mail as text keys and a charm's name, and turns them into readable text and an
 * identifier only when asked.
 */
namespace Quarnvale;

public static partial class Data
{
    public sealed partial class GameData
    {
        /// <summary>A mail that waits on the terminal.</summary>
        public sealed class TerminalNotification(PowerupScript.Identifier powerupIdentifier, string titleKey, string messageKey)
        {
            public string powerupIdentifierAsString = PlatformDataMaster.EnumEntryToString(powerupIdentifier);
            public string titleKey = titleKey;
            public string messageKey = messageKey;

            public string GetTitle() => Strings.Translated(Strings.SantizationKind.ui, titleKey);

            /// <summary>Also tells the text markup which charm the mail speaks of.</summary>
            public string GetMessage()
            {
                // Has to come before the translation, which would otherwise find the charm of the
                // mail read before this one.
                _terminalNotificationStringPowerup = GetPowerupIdentifier();
                return Strings.Translated(Strings.SantizationKind.ui, messageKey);
            }

            /// <summary>
            /// undefined is the fallback when the stored text names no known charm.
            /// </summary>
            public PowerupScript.Identifier GetPowerupIdentifier() =>
                PlatformDataMaster.EnumEntryFromString(powerupIdentifierAsString, PowerupScript.Identifier.undefined);
        }
    }
}
