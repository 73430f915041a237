/*
 * Guards the numbers behind enum members, since a shifted number would make an old save point at
 * something else. One test checks that the numbers have no gaps, one pins chosen members to fixed
 * values, and one checks that the charms' template names are complete and unique.
 */
namespace Quarnvale.Tests;

/// <summary>Saved runs name charms, abilities and cards by member, and count some by number: neither may ever move.</summary>
public sealed class SavedNamesTests
{
    /// <summary>
    /// The first three counts are read from the enum itself, so they follow when members are added.
    /// The last three are written out and have to be raised by hand.
    /// </summary>
    [Theory]
    [InlineData(typeof(PowerupScript.Identifier), (int)PowerupScript.Identifier.count)]
    [InlineData(typeof(AbilityScript.Identifier), (int)AbilityScript.Identifier.count)]
    [InlineData(typeof(RunModifierScript.Identifier), (int)RunModifierScript.Identifier.count)]
    [InlineData(typeof(PowerupScript.Archetype), 14)]
    [InlineData(typeof(PowerupScript.Modifier), 8)]
    [InlineData(typeof(RewardBoxScript.RewardKind), 6)]
    public void Members_fill_every_number_up_to_the_count(Type kind, int count)
    {
        // The markers count and undefined are left out in any casing, because they name no real
        // member.
        var members = Enum.GetNames(kind)
            .Where(name => !name.Equals("count", StringComparison.OrdinalIgnoreCase)
                && !name.Equals("undefined", StringComparison.OrdinalIgnoreCase))
            .Select(name => (int)Enum.Parse(kind, name));

        // Sorting first makes gaps and duplicates visible: 0, 1, 1, 3 does not equal 0, 1, 2, 3.
        Assert.Equal(Enumerable.Range(0, count), members.Order());
        Assert.Equal(count, (int)Enum.Parse(kind, "count", ignoreCase: true));
    }

    /// <summary>
    /// Two members that swap places would still pass the test above. These fixed points catch a
    /// member that is put in or taken out before them.
    /// </summary>
    [Theory]
    [InlineData(PowerupScript.Identifier.Skeleton_Head, 4)]
    [InlineData(PowerupScript.Identifier.ThriskBell, 88)]
    [InlineData(PowerupScript.Identifier.GoldenPepper, 93)]
    [InlineData(PowerupScript.Identifier.ChastityBelt, 107)]
    [InlineData(PowerupScript.Identifier.SymbolInstant_Seven, 115)]
    [InlineData(PowerupScript.Identifier.Boardgame_M_Hat, 145)]
    [InlineData(PowerupScript.Identifier.Jimbo, 150)]
    [InlineData(PowerupScript.Identifier._999_OphanimWheels, 163)]
    [InlineData(PowerupScript.Identifier._666_Treachery, 174)]
    [InlineData(PowerupScript.Identifier._Graft_Apocalypse, 204)]
    [InlineData(AbilityScript.Identifier.evilGeneric_ShinyObjects, 28)]
    [InlineData(AbilityScript.Identifier.graftDlc_evilSpawnEvilCharm, 43)]
    [InlineData(RunModifierScript.Identifier.bigDebt, 19)]
    [InlineData(RunModifierScript.Identifier.undefined, 28)]
    public void Members_keep_their_numbers(object member, int number) => Assert.Equal(number, (int)member);

    [Fact]
    public void Every_charm_has_a_template_of_its_own()
    {
        var templates = PowerupScript.dict_IdentifierToTemplateName;

        for (var charm = (PowerupScript.Identifier)0; charm < PowerupScript.Identifier.count; charm++)
            Assert.StartsWith("Powerup ", templates[charm]);
        // Equal counts mean that no two entries of the table share a template.
        Assert.Equal(templates.Count, templates.Values.Distinct().Count());
    }
}
