/*
 * Checks when heroes and bosses turn their faces to the viewer in a real dungeon run. The visible
 * model can turn apart from the body that holds it, so the tests compare the directions of the
 * two. Waves are cleared by slaying foes directly.
 */
using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.PlayedRun;

namespace Quillmoor.Tests.ActorsTests;

public sealed class GlanceTests : IDisposable
{
    private readonly PlayedRun run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void APartyShowsItsFacesBetweenWavesWithoutTurningItsBodies()
    {
        run.Enter("Cave_Easy_15");
        Until(() => Figures().All(figure => figure.LocalAngles.Y == 0));

        // the viewer looks along z, and so does a hero who waits for foes
        Foes.ForEach(Slay);
        // The model looks back at the viewer while its parent still looks along the path. Checking
        // both rules out that the whole body has turned.
        Until(() => Figures().All(figure => figure.Forward.Z < -.7f && figure.Parent!.Forward.Z > .9f));
        Until(() => Foes.Count > 0);
        Until(() => Figures().All(figure => figure.LocalAngles.Y == 0));
    }

    [Fact]
    public void ABossShowsHisFaceWhoeverStandsBehindHim()
    {
        run.Enter("Cave_Easy_05");
        // The boss may come after other foes, so those are slain in every frame until he appears.
        Until(() =>
        {
            Foes.FindAll(foe => !foe.HeroData.HeroSpec.IsBoss).ForEach(Slay);
            return Foes.Exists(foe => foe.HeroData.HeroSpec.IsBoss);
        });
        HeroActor boss = Foes.Find(foe => foe.HeroData.HeroSpec.IsBoss)!;
        // Without tactics, and with his last attack over, the boss keeps the directions that the
        // loop gives him.
        Dungeon.LevelData.StopTacticsOfAllActors();
        Until(() => !boss.actorState.IsAttacking);
        // Tries 24 directions, 15 degrees apart, with half a second each for the model to turn.
        for (int turn = 0; turn < 360; turn += 15)
        {
            boss.moveControl.ImmediateRotate(turn);
            Play("wait 0.5");
            Assert.True(boss.BaseModelObjects[0].Forward.Z < -.6f, $"At {turn} degrees he looks away.");
        }
    }

    private static IEnumerable<SceneObject> Figures() => Dungeon.AllFriendList.Where(hero => hero.AmIAlive).Select(hero => hero.BaseModelObjects[0]);
}
