/*
 * Finds the names of the language tables in ClientConstants by reflection and checks that
 * Content.Texts has each of them.
 */
namespace Quillmoor.Tests.SpecTests;

public class TextTablesTests
{
    [Fact]
    public void Every_language_table_is_there()
    {
        var names = typeof(ClientConstants).GetFields()
            .Where(f => f.Name.StartsWith("SpecName_LangSpec_", StringComparison.Ordinal)).Select(f => (string)f.GetValue(null)!).ToList();

        // On an empty list the check below would pass without having looked at anything.
        Assert.NotEmpty(names);
        Assert.All(names, name => Assert.NotNull(Content.Texts.Find(name)));
    }
}
