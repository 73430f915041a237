/*
 * Reads and writes the record's stored trigger counts by symbol, so that callers needn't know the
 * fields. Both methods go through inst and map a kind to its counter; a new symbol needs a case in
 * both, or it is logged as an error.
 */
using Kind = Quarnvale.SymbolScript.Kind;

namespace Quarnvale;

public static partial class Data
{
    /// <summary>Modified symbols that triggered, over all runs, those from typed seeds too. Sixes and nines aren't counted.</summary>
    public sealed partial class GameData
    {
        /// <summary>
        /// A 0 can mean no record, no triggers yet, or a symbol without a counter.
        /// </summary>
        public static long Tracker_ModSymbolsCounter_Get(Kind symbolKind)
        {
            if (inst is not { } data)
                return 0;
            switch (symbolKind)
            {
                case Kind.lemon: return data.modSymbolTriggersCounter_Lemons;
                case Kind.cherry: return data.modSymbolTriggersCounter_Cherries;
                case Kind.thrisk: return data.modSymbolTriggersCounter_Thrisks;
                case Kind.bell: return data.modSymbolTriggersCounter_Bells;
                case Kind.diamond: return data.modSymbolTriggersCounter_Diamonds;
                // The coins symbol is counted under the name Treasures.
                case Kind.coins: return data.modSymbolTriggersCounter_Treasures;
                case Kind.seven: return data.modSymbolTriggersCounter_Sevens;
                case Kind.six or Kind.nine: return 0;
            }
            // Every case above returns, so only a kind the switch doesn't list gets here.
            Log.Error($"Data.GameData.Tracker_ModSymbolsCounter_Get(): Symbol not handled: {symbolKind}");
            return 0;
        }

        /// <summary>
        /// Replaces the count rather than adding to it: to count one more after 7, a caller gets 7
        /// and sets 8. Without a record the number is dropped.
        /// </summary>
        public static void Tracker_ModSymbolsCounter_Set(Kind symbolKind, long n)
        {
            if (inst is not { } data)
                return;
            switch (symbolKind)
            {
                case Kind.lemon: data.modSymbolTriggersCounter_Lemons = n; break;
                case Kind.cherry: data.modSymbolTriggersCounter_Cherries = n; break;
                case Kind.thrisk: data.modSymbolTriggersCounter_Thrisks = n; break;
                case Kind.bell: data.modSymbolTriggersCounter_Bells = n; break;
                case Kind.diamond: data.modSymbolTriggersCounter_Diamonds = n; break;
                case Kind.coins: data.modSymbolTriggersCounter_Treasures = n; break;
                case Kind.seven: data.modSymbolTriggersCounter_Sevens = n; break;
                case Kind.six or Kind.nine: break;
                default: Log.Error($"Data.GameData.Tracker_ModSymbolsCounter_Set(): Symbol not handled: {symbolKind}"); break;
            }
        }
    }
}
