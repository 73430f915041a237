/*
 * Holds the run's extra value, spawn chance and stored modifier chances for one kind of symbol.
 * Initialize ties a record to its kind by name and reports whether that worked; the stored
 * modifier chances are the base to which GameplayData adds charm bonuses.
 */
using System.Text.Json.Serialization;

namespace Quarnvale;

public sealed partial class GameplayData
{
    /// <summary>What the run has made of one kind of symbol. Found again by name after loading.</summary>
    public sealed class SymbolData
    {
        public string? symbolKindAsString = "";
        /// <summary>
        /// Left out of the JSON, unlike the byte array beside it.
        /// </summary>
        [JsonIgnore] public BigInteger extraValue = SYMBOL_COINS_EXTRA_VALUE_DEFAULT;
        public byte[]? extraValue_ByteArray;
        public float spawnChance = 1f;
        public float modifierChance01_InstantReward;
        public float modifierChance01_ThriskTicket;
        public float modifierChance01_Golden;
        public float modifierChance01_Repetition;
        public float modifierChance01_Battery;
        public float modifierChance01_Chain;

        /// <summary>Binds the record to the kind of this name, with that kind's basic chance.</summary>
        public bool Initialize(string? symbolKindAsString)
        {
            if (string.IsNullOrEmpty(symbolKindAsString))
            {
                Log.Error("Trying to initialize a symbol with an empty string. This is not allowed.");
                return false;
            }

            // The name is taken over before it is checked, so an unknown name stays in the record
            // even though the result is false. An empty one changes nothing.
            this.symbolKindAsString = symbolKindAsString;
            var kind = PlatformDataMaster.EnumEntryFromString(symbolKindAsString, SymbolScript.Kind.undefined);
            if (kind is SymbolScript.Kind.undefined or SymbolScript.Kind.count)
            {
                Log.Warning($"SymbolData.Initialize(): Failed to convert string into enum for Symbol string: '{symbolKindAsString}'.");
                return false;
            }

            // Replaces the 1 from the field initializer; extra value and modifier chances stay
            // untouched.
            spawnChance = Symbol_Chance_GetBasic(kind);
            return true;
        }
    }
}
