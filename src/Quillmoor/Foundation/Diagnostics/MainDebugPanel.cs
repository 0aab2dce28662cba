/*
 * Builds a column of live figures and, below it, a list of command buttons, both when the
 * component is created. The figures come from small counter components, each of which gets its
 * labels here and then updates them itself. The buttons come from one table of names and actions,
 * most of which lead to the memory tests and profilers. Instance is set for as long as the panel
 * exists, so other code can find the panel and read its switch.
 */
namespace Quillmoor;

/// <summary>The developers' controls below the top bar. They stay hidden until the workbench shows them, and are built only then.</summary>
public sealed class MainDebugPanel : SceneComponent
{
    private const int Top = 250, ListWidth = 330, RowHeight = 40, FontSize = 20, LineHeight = 26, DungeonRuns = 3;

    /// <summary>Null while nobody has shown the panel.</summary>
    public static MainDebugPanel? Instance { get; private set; }

    /// <summary>Bodies keep a line about what they do.</summary>
    public bool IsActorStatusDebugging { get; private set; }

    /// <summary>Names and deeds; the workbench's scripts tap a button by its name.</summary>
    private (string Name, Action Clicked)[] Commands =>
    [
        ("Actor status", () => IsActorStatusDebugging = !IsActorStatusDebugging),
        ("Hero names", () => HiredHeroCounter.ShowsHeroNames = !HiredHeroCounter.ShowsHeroNames),
        ("Count objects", Game.ObjectCountProfiler.Show),
        ("Stop counting", Game.ObjectCountProfiler.Hide),
        ("List assets", Game.AssetMemoryUsageProfiler.Print),
        ("Watch memory", Game.AbstractMemoryProfiler.PrintMemoryUsage),
        ("Stop watching", Game.AbstractMemoryProfiler.StopPrintMemoryUsage),
        ("Release assets", Game.AbstractMemoryProfiler.TryReleaseAssets),
        ("Release memory", Game.AbstractMemoryProfiler.TryReleaseMemory),
        ("Run dungeons", () => Game.Run(HotKeyDungeonSimulator.RunScenario1stage1(DungeonRuns))),
        ("Create hero", HotKeyHeroCreationMemoryTest.CreateHero),
        ("Remove hero", HotKeyHeroCreationMemoryTest.RemoveHero),
        ("Remove hero later", HotKeyHeroCreationMemoryTest.RemoveHeroDelayed),
        ("20 heroes", HotKeyHeroCreationMemoryTest.CreateRemoveHero20),
        ("100 heroes", HotKeyHeroCreationMemoryTest.CreateRemoveHero100),
        ("Create monster", HotKeyMonsterCreationMemoryTest.CreateMonster),
        ("20 monster records", HotKeyMonsterCreationMemoryTest.CreateMonsterDataOnly20),
        ("Monster bodies", HotKeyMonsterCreationMemoryTest.CreateMonsterActorsForAllMonsters),
        ("Remove monster", HotKeyMonsterCreationMemoryTest.RemoveMonster),
        ("Remove monsters", HotKeyMonsterCreationMemoryTest.RemoveMonsterAll),
        ("Remove bodies", HotKeyMonsterCreationMemoryTest.RemoveMonsterAllActors),
        ("20 monsters", HotKeyMonsterCreationMemoryTest.CreateRemoveMonster20),
        ("100 monsters", HotKeyMonsterCreationMemoryTest.CreateRemoveMonster100),
        ("Create prop", HotKeyPropDumpMemoryTest.CreateProp),
        ("Remove prop", HotKeyPropDumpMemoryTest.RemoveProp),
        ("Stop trash", HotKeyPropDumpMemoryTest.StopTrash),
    ];

    protected override void Created()
    {
        // Set on creation and cleared in Destroyed, so a null check tells whether there is a
        // panel.
        Instance = this;
        AddFigures();
        // The name serves as both key and caption, so a new caption also changes what scripts have
        // to tap. The table is read once, here: entries such as Game.ObjectCountProfiler.Show bind
        // to the profiler that exists now, while the lambdas look things up at the click.
        TestView.ButtonList(Owner, Top, ListWidth, RowHeight, Commands.Select(command => (command.Name, command.Name, command.Clicked)));
    }

    protected override void Destroyed() => Instance = null;

    private void AddFigures()
    {
        // Leaves room for exactly five lines above the buttons: 250 - 5 * 26 = 120, so they start
        // at 120, 146, 172, 198 and 224, and the last ends at 250. Another line needs a larger
        // factor.
        int line = Top - 5 * LineHeight;
        FpsRenderer rate = new();
        DebugLevelAndActorCount counts = new();
        CitizenCounter account = new();
        HiredHeroCounter guests = new();
        // AddLine runs before With, so the label is in its field before the counter joins the
        // scene.
        AddLine("Rate", out rate.FpsLabel).With(rate);
        AddLine("Levels", out counts.LevelCountLabel);
        // This counter has two labels and is attached only with the second, when both are set.
        AddLine("Heroes", out counts.ActorCountLabel).With(counts);
        AddLine("Account", out account.HeroCountLabel).With(account);
        AddLine("Guests", out guests.HeroCountLabel).With(guests);

        SceneObject AddLine(string name, out Label label)
        {
            SceneObject text = Kit.Text(name, FontSize, width: ListWidth, outline: 2).Into(out label).Place(Owner, 0, line, ListWidth, LineHeight);
            // The outer variable moves down with each call, so the order of the calls is the order
            // on the screen.
            line += LineHeight;
            return text;
        }
    }
}
