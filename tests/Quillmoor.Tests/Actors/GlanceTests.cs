using Hearth;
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
        Until(() => Figures().All(figure => figure.Forward.Z < -.7f && figure.Parent!.Forward.Z > .9f));
        Until(() => Foes.Count > 0);
        Until(() => Figures().All(figure => figure.LocalAngles.Y == 0));
    }

    private static IEnumerable<SceneObject> Figures() => Dungeon.AllFriendList.Where(hero => hero.AmIAlive).Select(hero => hero.BaseModelObjects[0]);
}
