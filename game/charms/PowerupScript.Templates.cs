namespace Quarnvale;

public sealed partial class PowerupScript
{
    /// <summary>The object template of each charm. Four charms are named in saved runs but never made.</summary>
    public static readonly IReadOnlyDictionary<Identifier, string> dict_IdentifierToTemplateName =
        new Dictionary<Identifier, string>(Rows.Select(static row => KeyValuePair.Create(row.Charm, row.Template)))
        {
            [Identifier.Wolf] = "Powerup Wolf",
            [Identifier.Garbage] = "Powerup Garbage",
            [Identifier.AllIn] = "Powerup AllIn",
            [Identifier.StepsCounter] = "Powerup Steps Counter",
        };
}
