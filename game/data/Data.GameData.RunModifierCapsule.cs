/*
 * Counts what happened with one memory card, which it keeps as text and turns back into an
 * identifier on request.
 */
namespace Quarnvale;

public static partial class Data
{
    public sealed partial class GameData
    {
        /// <summary>One memory card's history.</summary>
        public sealed class RunModifierCapsule(RunModifierScript.Identifier identifier)
        {
            public string runModifierIdentifierAsString = PlatformDataMaster.EnumEntryToString(identifier);
            public int ownedCount;
            public int unlockedTimes;
            public int playedTimes;
            public int wonTimes;
            public int wonTimesHardcore;
            public int foilLevel;
            public bool isInHardcoreMode;

            /// <summary>
            /// Parses the stored text on each call; text that names no known card gives undefined.
            /// </summary>
            public RunModifierScript.Identifier GetIdentifier() =>
                PlatformDataMaster.EnumEntryFromString(runModifierIdentifierAsString, RunModifierScript.Identifier.undefined);
        }
    }
}
