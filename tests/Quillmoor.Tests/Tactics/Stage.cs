/*
 * Gives the tactics tests an inn to build rooms in, guests to put there and short scripts for them
 * to follow. A test calls Room, then Guest, then Begin or Do, and Until steps the game loop until
 * a condition holds. The inn and the launch seed last for one test: the constructor sets them up
 * and Dispose takes them down and checks the log.
 */
using System.Runtime.CompilerServices;

namespace Quillmoor.Tests.TacticsTests;

/// <summary>Real rooms and bodies that follow the scripts of a test. Nobody else comes in, and no error may be logged.</summary>
public abstract class Stage : IDisposable
{
    protected const int FramesPerSecond = 60;

    private readonly Inn inn;
    private int floors;

    protected Stage()
    {
        // The seed is static, so it is set before the inn is built and cleared again in Dispose.
        Launch.Seed = 1;
        inn = new();
        Errors = new();
    }

    private protected HeardLog Errors { get; }

    public void Dispose()
    {
        // Taken before the log is disposed and asserted last, so that a failure does not keep the
        // inn and the seed from being cleaned up.
        List<string> errors = Errors.Take();
        Errors.Dispose();
        inn.Dispose();
        Launch.Seed = null;
        GC.SuppressFinalize(this);
        Assert.Empty(errors);
    }

    protected static HeroActor Guest(LevelData room, string kind = "Bodo_01", ActorFoeType side = ActorFoeType.Friend)
    {
        HeroDataManager heroes = Game.PlayerData.HeroManager;
        HeroData hero = heroes.CreateHeroDataWithActor(kind, ClientConstants.GenerateTempID(), level: 1);
        Inn.Finish(heroes.WaitForActorCreationgDone(hero));
        room.AddActor(hero.Actor!, side);
        return hero.Actor!;
    }

    protected static Tactics Script(params string[] lines) =>
        TacticsSpecLoader.LoadFromTextAsset("Test", new Dictionary<string, string> { ["Test"] = string.Join('\n', lines) })!;

    /// <summary>Starts the actions one after the other, whatever becomes of each; then the body stays.</summary>
    protected static void Begin(HeroActor actor, params string[] actions) => actor.Tactics.StartTactics(
        Script([">SuccessType SuccNext", .. actions.Select(action => "Always " + action), "Always Stay -1"]), clearAttachments: false);

    /// <summary>Gives the frames that the actions took.</summary>
    protected static int Do(HeroActor actor, params string[] actions)
    {
        Begin(actor, actions);
        // Settings are not statements, so with two actions the closing Stay has index 2, the
        // number of actions.
        return Until(() => actor.Tactics.Index == actions.Length);
    }

    protected static bool Holds(HeroActor actor, string condition) =>
        TacticsSpecLoader.CreateCondition(TacticsLexer.CreateFrom(condition))!.Evaluate(actor.Tactics) != TacticsReturn.Failed;

    protected static void CallAway(HeroActor actor, string script = "JustStay") =>
        actor.Tactics.SetInterrupt(TacticsContext.InterruptFlagType.EscapeToSafePosition, script);

    protected static T? Doing<T>(HeroActor actor) where T : ActionProcBase => actor.Tactics.ActiveAction?.CurrentAction as T;

    protected static int Until(Func<bool> condition, [CallerArgumentExpression(nameof(condition))] string text = "")
    {
        int frames = 0;
        for (; !condition(); frames++)
        {
            // The limit is 3600 frames, a minute of play. The condition is tested before each
            // step, so one that already holds gives 0.
            if (frames == 60 * FramesPerSecond) Assert.Fail($"It never came to {text}.");
            Loop.Step();
        }

        return frames;
    }

    protected LevelData Room(string spec) => inn.Build(spec, ++floors);
}
