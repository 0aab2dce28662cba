/*
 * Compares the text tables in the content folder with the constants that the code declares for
 * them, using reflection. Both tests read through one shared FolderTableSource, whose folder is
 * found by climbing from the test binaries to the solution file.
 */
using System.Reflection;
using Orvane.Base.Common.Spec;

namespace Quillmoor.Tests;

public class TextTablesTests
{
    private static readonly FolderTableSource texts = new(FindFolder());

    [Fact]
    public void EveryTextOfTheInterfaceIsWritten()
    {
        var written = new SpecLoader<LangSpec>(texts, "ConstString_Data").GetAllSpecList().Select(r => r.UniqueName);

        // Order counts as well as presence, so a new constant needs its row at the same place in
        // the table.
        Assert.Equal(typeof(ConstString).GetFields(BindingFlags.Public | BindingFlags.Static).Select(f => f.Name), written);
    }

    [Fact]
    public void EveryLanguageTableIsThere()
    {
        var names = typeof(ClientConstants).GetFields(BindingFlags.Public | BindingFlags.Static)
            .Where(f => f.Name.StartsWith("SpecName_LangSpec_", StringComparison.Ordinal)).Select(f => (string)f.GetValue(null)!).ToList();

        // Assert.All passes on an empty list, so this catches a changed prefix.
        Assert.NotEmpty(names);
        Assert.All(names, n => Assert.NotNull(texts.Find(n)));
    }

    private static string FindFolder()
    {
        var here = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(here.FullName, "Quillmoor.slnx"))) here = here.Parent!;
        return Path.Combine(here.FullName, "content", "texts");
    }
}
