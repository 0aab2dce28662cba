using System.Diagnostics;
using System.Runtime.CompilerServices;
using Quillmoor.Art;

namespace Quillmoor.Tests;

/// <summary>The main scene with its tables, before anybody has logged in.</summary>
public sealed class Inn : IDisposable
{
    private readonly ITableSource builtIn = GameTables.BuiltIn;
    private readonly string folder = Directory.CreateTempSubdirectory("inn-").FullName;
    private long ids;

    public Inn() : this(() => MainScene.BuildAround(QuietStart.Build))
    {
    }

    internal Inn(Action buildScene)
    {
        Loop.Reset();
        LogQueue.Drain();
        Host.Current = new HeadlessHost { DataFolder = folder, Scheduler = new AtOnceScheduler() };
        GameTables.BuiltIn = new FolderTableSource(Path.Combine(Content.Folder, "tables"), Path.Combine(Content.Folder, "texts"));
        Launch.ServerUrl = "http://127.0.0.1:1";
        Artwork.Register();
        Layouts.Register();
        buildScene();
    }

    internal static LevelDataManager Levels => Game.PlayerData.LevelManager;

    public void Dispose()
    {
        Loop.Reset();
        GameTables.BuiltIn = builtIn;
        Directory.Delete(folder, recursive: true);
    }

    internal static void Frames(int count)
    {
        for (int i = 0; i < count; i++) Loop.Step();
    }

    internal static void SetSummer(bool runs) => Game.PlayerData.AccountData.EventInfo = new()
    {
        CollaborationDungeonEventInfo = new()
        {
            EventValue = (int)CollaborationType.Summer,
            EventBeginTime = TimeManager.Now.AddDays(-2),
            EventEndTime = TimeManager.Now.AddDays(runs ? 1 : -1),
        },
    };

    /// <summary>Turns frames until a task that also waits for other threads has ended.</summary>
    internal static void Finish(IEnumerator<Wait> steps, [CallerArgumentExpression(nameof(steps))] string text = "")
    {
        FrameTask task = Levels.Run(steps);
        for (Stopwatch waited = Stopwatch.StartNew(); !task.IsDone && waited.Elapsed < PlayedGame.Patience;)
        {
            Loop.Step();
            Thread.Sleep(1);
        }

        Assert.True(task is { IsDone: true, HasFailed: false, WasStopped: false }, $"It never came to the end of {text}.");
    }

    /// <summary>A part of a dungeon run, as the stage builder makes it.</summary>
    internal static LevelData Module(string spec, StageType type) => new()
    {
        InstanceID = ClientConstants.GenerateTempID(),
        Spec = Game.LevelSpec.FindByName(spec),
        Stage = new() { StageSpec = new() { Type = type } },
    };

    /// <summary>The body of a hero that belongs to nobody and stands nowhere yet.</summary>
    internal static HeroActor Body(string kind)
    {
        HeroDataManager heroes = Game.PlayerData.HeroManager;
        HeroData hero = heroes.CreateHeroDataWithActor(kind, ClientConstants.GenerateTempID(), level: 1);
        Finish(heroes.WaitForActorCreationgDone(hero));
        return hero.Actor!;
    }

    /// <summary>A level with its scenery, known to the registry.</summary>
    internal LevelData Build(string spec, int floor = 1)
    {
        LevelData level = Level(spec);
        Finish(Levels.AddLevelDataAt(level, floor, meshEnable: true));
        return level;
    }

    internal LevelData Level(string spec, int floor = 0, int level = 1) => new()
    {
        InstanceID = ++ids,
        Spec = Game.LevelSpec.FindByName(spec),
        Floor = floor,
        Level = level,
    };

    /// <summary>In the title's place, whose call to a server would in the end open a notice over everything.</summary>
    private sealed class QuietStart : SceneComponent
    {
        public static SceneObject Build() => new("Quiet start") { new QuietStart() };

        protected override void Created() => GameInstance.InitializeForSkillTest();
    }
}
