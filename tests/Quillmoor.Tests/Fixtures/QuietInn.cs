/*
 * Starts a played game, enters its inn as "new" and then takes away what would disturb a test. The
 * constructor removes three managers' objects, silences speech, lets the game run on, and only
 * then stops the bodies already on a level and destroys the props. Tests add their own guests with
 * AddGuest and must dispose the inn, which disposes the game under it.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests;

/// <summary>A played inn in which nobody moves or speaks unasked, with room for guests of the test's own.</summary>
public sealed class QuietInn : IDisposable
{
    public QuietInn()
    {
        Played.StartOn("device");
        EnterAs("new");
        Game.InnHeroCountManager.Owner.Remove(Game.InnHeroCountManager);
        Game.InnCitizenCountManager.Owner.Remove(Game.InnCitizenCountManager);
        Game.HeroSpawnManager.Owner.Remove(Game.HeroSpawnManager);
        // Picking speech keeps its rate, so a tapped body can still answer.
        foreach (SpeechSpec row in Game.SpeechSpecManager.SpecList.Where(row => row.SpeechType != SpeechType.Picking)) row.SpeechRate = 0;
        Play("wait 6");
        foreach (HeroActor body in Scene.FindAll<HeroActor>().Where(body => body.ContainingLevel is not null))
        {
            body.HeroData.StopTactics();
            body.moveControl.Stop();
            if (body.HeroData.FoeType != ActorFoeType.NPC) body.DisablePicking();
        }

        foreach (PropActor prop in Scene.FindAll<PropActor>(inactive: true)) prop.Destroy();
        Step();
    }

    public static LevelData Lobby => Game.PlayerData.LevelManager.LobbyLevel!;

    public PlayedGame Played { get; } = new();

    /// <summary>Stands in the front of the lobby, so far from its middle.</summary>
    public static HeroActor AddGuest(string kind = "Bodo_01", float x = 0, ActorFoeType side = ActorFoeType.Friend)
    {
        HeroData hero = HeroDataManager.CreateDummyHeroData(Game.HeroSpec.FindByName(kind), level: 1);
        FrameTask making = Game.PlayerData.HeroManager.StartCreatingActor(hero);
        Until(() => making.IsDone);
        // The actor may be read only now, after the loop has run until its creation task is done.
        Lobby.AddActor(hero.Actor!, side, Lobby.LvRendering!.Owner.Position + new Vector3(x, 0, 1), default);
        Play("wait .5");
        return hero.Actor!;
    }

    public void Dispose() => Played.Dispose();
}
