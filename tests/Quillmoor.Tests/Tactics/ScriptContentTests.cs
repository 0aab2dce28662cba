/*
 * Checks the script files as content, without running a game. One test compares what the manager
 * loads with the files on disk and expects a silent log; the other gathers script names from code
 * constants, from scripts and from the hero table, and looks for each among the loaded ones.
 */
using System.Reflection;

namespace Quillmoor.Tests.TacticsTests;

/// <summary>The scripts of the game against those who name them.</summary>
public sealed class ScriptContentTests
{
    private static readonly List<HeroSpec> Heroes =
        new SpecLoader<HeroSpec>(new FolderTableSource(Path.Combine(Content.Folder, "tables")), "HeroSpec_Data").GetAllSpecList();

    [Fact]
    public void EveryFileLoadsWithoutAWord()
    {
        using HeardLog log = new();
        TacticsSpecManager scripts = TacticsSpecManager.Create();

        Assert.Empty(log.Take());
        IEnumerable<string> files = Directory.GetFiles(Path.Combine(Content.Folder, "tactics"), "*", SearchOption.AllDirectories)
            .Where(file => !File.ReadAllText(file).Contains(">FileType Header"))
            .Select(file => Path.GetFileNameWithoutExtension(file));
        // Both sides are sorted since neither promises an order. Two files of one name in
        // different folders fail here, as the map holds a name once.
        Assert.Equal(files.Order(), scripts.TacticsNameMap.Keys.Order());
    }

    [Fact]
    public void EveryScriptThatIsNamedExists()
    {
        IReadOnlyDictionary<string, Tactics> scripts = TacticsSpecManager.Create().TacticsNameMap;
        // Only constants are taken, because GetRawConstantValue works on literals alone; OfType
        // then drops those that are not strings.
        IEnumerable<string> inCode = typeof(Tactics).Assembly.GetTypes()
            .SelectMany(type => type.GetFields(BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static))
            .Where(field => field.IsLiteral && field.Name.Contains("Tactics") && field.DeclaringType != typeof(TacticsContext))
            .Select(field => field.GetRawConstantValue()).OfType<string>();
        IEnumerable<string> inScripts = scripts.Values.SelectMany(script => script.Statements).Select(statement => statement.Action)
            .OfType<TacticsActionChangeTactics>().Where(change => !change.IsDefault).Select(change => change.NewTacticsName);
        IEnumerable<string> inTables = Heroes.SelectMany(hero => new[] { hero.NPCTacticsOnInit, hero.BattleTacticsName })
            .Where(name => !string.IsNullOrEmpty(name));

        Assert.Empty(inCode.Concat(inScripts).Concat(inTables).Except(scripts.Keys));
        // Unlike the two table names above, the standby name may not be left out: a missing one is
        // looked up as an empty name.
        Assert.DoesNotContain(Heroes, hero => !scripts.ContainsKey(hero.StandbyTacticsName ?? ""));
    }
}
