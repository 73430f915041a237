/*
 * Compares the name each recipe is listed under with the name of what it builds, looks for names
 * that come twice within a catalogue, and looks for translated keys that English lacks. Check does
 * the first two for one catalogue at a time.
 */
namespace Quarnvale.Tests;

/// <summary>Whoever adds content and mistypes something learns it here.</summary>
public sealed class CatalogueTests : EngineTest
{
    [Fact]
    public void Things_bear_the_name_under_which_they_are_listed_and_no_name_comes_twice()
    {
        // AddGeneric below needs a standing registry to put things into.
        Stand(new AssetMaster());
        Check(TextureCatalogue.All, recipe => recipe.Name, recipe => recipe.Build().Name);
        Check(SpriteCatalogue.All, recipe => recipe.Name, recipe => recipe.Build().Name);
        // A generic asset is checked by looking it up under the recipe's name; a miss returns a
        // different name, which makes the comparison fail.
        Check(GenericCatalogue.All, recipe => recipe.Name, recipe =>
        {
            AssetMaster.AddGeneric(recipe.Build());
            return AssetMaster.HasGeneric(recipe.Name) ? recipe.Name : "another name";
        });
        Check(TemplateCatalogue.All, template => template.Name, template => template.Name);

        static void Check<T>(IReadOnlyList<T> all, Func<T, string> name, Func<T, string> nameWhenMade)
        {
            Assert.Equal(all.Select(name), all.Select(nameWhenMade));
            // Distinct keeps the first of equal names in their order, so a repeated name makes the
            // two sequences differ.
            Assert.Equal(all.Select(name).Distinct(), all.Select(name));
        }
    }

    /// <summary>Reading logs an error for a broken file and for a key that comes twice.</summary>
    [Fact]
    public void Every_translated_text_has_an_English_one()
    {
        var english = TextCatalogue.Texts("English");
        Assert.NotEmpty(english);
        foreach (var language in Enum.GetValues<Translation.Language>())
            Assert.Empty(TextCatalogue.Texts(Translation.LanguagePackageNameGet(language)).Keys.Except(english.Keys));
    }
}
