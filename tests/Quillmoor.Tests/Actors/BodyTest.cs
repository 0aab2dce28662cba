/*
 * Gives tests of figures their rooms, bodies and means of waiting. Tests of one class share an
 * Inn, while xUnit makes a new instance of the class for each test case, so the lists here hold
 * just what that case has built. Room must come before Body, because a body is placed on the grid
 * of a built level. Until and UntilState then step the game loop, and Dispose takes heroes and
 * levels out of the shared inn again.
 */
using System.Runtime.CompilerServices;

namespace Quillmoor.Tests.ActorsTests;

/// <summary>Real figures in real rooms, without tactics: the test is their only mind.</summary>
public abstract class BodyTest(Inn inn) : IClassFixture<Inn>, IDisposable
{
    /// <summary>
    /// Frames, not time: the tests count one second as 60 steps of the loop.
    /// </summary>
    protected const int Second = 60;

    private readonly List<LevelData> levels = [];
    private readonly List<HeroData> heroes = [];

    public void Dispose()
    {
        // The scale is static and outlives the test, so it goes back to 1 before the last frames
        // run.
        GameTime.Scale = 1;
        foreach (HeroData hero in heroes) HeroProcedure.RemoveHero(hero);
        foreach (LevelData level in levels) Inn.Levels.RemoveLevelData(level);
        Inn.Frames(2);
        GC.SuppressFinalize(this);
    }

    /// <summary>Gives the number of frames that it took.</summary>
    protected static int Until(Func<bool> condition, int seconds = 20, [CallerArgumentExpression(nameof(condition))] string text = "")
    {
        int frames = 0;
        for (; !condition(); frames++)
        {
            // The condition is tested before each step, so one that already holds gives 0. With
            // the default of 20 seconds the wait fails after 1200 steps and names the condition's
            // source text.
            if (frames == seconds * Second) Assert.Fail($"It never came to {text}.");
            Loop.Step();
        }

        return frames;
    }

    protected static int UntilState(HeroActor body, HeroActorStateType type) => Until(() => body.actorState.type == type, text: type.ToString());

    protected static SkillSpec Skill(string name) => Game.SkillSpec.FindByNameAndLevel(name, 1)!;

    protected static void AssertNear(Vector3 expected, Vector3 actual, float distance = .001f) =>
        Assert.True(Vector3.Distance(expected, actual) <= distance, $"{actual} is not at {expected}.");

    protected LevelData Room(string spec, bool isSeen = true)
    {
        // Hunting levels get -1, other rooms one more than the number built so far: 1 for the
        // first, 2 for the second.
        LevelData level = inn.Build(spec, spec.StartsWith("Hunting", StringComparison.Ordinal) ? -1 : levels.Count + 1);
        levels.Add(level);
        level.Status.SetIsMainCamVisible(isSeen);
        return level;
    }

    protected LevelData Cave() => Room("HuntingCave_01");

    /// <summary>In the middle of the room, facing +z.</summary>
    protected HeroActor Body(LevelData level, string name = "Bodo_01", ActorFoeType side = ActorFoeType.Friend)
    {
        HeroDataManager manager = Game.PlayerData.HeroManager;
        HeroData hero = manager.CreateHeroDataWithActor(name, ClientConstants.GenerateTempID(), level: 1);
        heroes.Add(hero);
        // The figure is created over several frames, so hero.Actor can be used only after this
        // wait.
        Inn.Finish(manager.WaitForActorCreationgDone(hero));
        LevelActorPropMatrix grid = level.LvRendering!.BoxConnector.PropMatrix!;
        Vector3 middle = grid.UnitIndexToRealPosition((grid.MatrixWidth / 2, grid.MatrixHeight / 3), level.LvRendering.Owner.Position.Y);
        level.AddActor(hero.Actor!, side, middle, spawnRot: default);
        Inn.Frames(2);
        return hero.Actor!;
    }
}
