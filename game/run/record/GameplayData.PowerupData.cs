using System.Text.Json.Serialization;

namespace Quarnvale;

public sealed partial class GameplayData
{
    /// <summary>What the run remembers of one charm. Found again by name after loading.</summary>
    public sealed class PowerupData
    {
        public string? powerupIdentifierAsString = "";
        [JsonIgnore] public PowerupScript.Identifier _identifier = PowerupScript.Identifier.undefined;
        public int boughtTimes;
        public PowerupScript.Modifier modifier = PowerupScript.Modifier.none;

        /// <summary>Red-button firings since the charm's timing last reset.</summary>
        public int buttonBurnOutCounter;

        /// <summary>Charges used: 0 is fully charged.</summary>
        public int buttonChargesCounter;

        public int buttonChargesCounter_Absolute;

        /// <summary>0 for a charm without a red-button effect.</summary>
        public int buttonChargesMax;

        public int resellBonus;

        /// <summary>Made with the run's other streams.</summary>
        public Rng charmSpecificRng = null!;

        public void Initialize(PowerupScript.Identifier identifier, string? powerupIdentifierAsString)
        {
            if (string.IsNullOrEmpty(powerupIdentifierAsString))
            {
                Log.Error("Trying to initialize a powerup with a null or empty string. This is not allowed.");
                return;
            }

            this.powerupIdentifierAsString = powerupIdentifierAsString;
            boughtTimes = 0;
            modifier = PowerupScript.Modifier.none;
            buttonChargesMax = Powerup_RedButtonMaxUses_Init(identifier);
        }

        /// <summary>The charm that the name stands for, read once.</summary>
        public PowerupScript.Identifier IdentifierGetInferred()
        {
            if (_identifier == PowerupScript.Identifier.undefined)
                _identifier = PlatformDataMaster.EnumEntryFromString(powerupIdentifierAsString, PowerupScript.Identifier.undefined);
            return _identifier;
        }
    }
}
