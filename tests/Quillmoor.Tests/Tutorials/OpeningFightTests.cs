/*
 * Follows the pointer through the whole intro fight and expects to arrive in the inn. The
 * constructor signs in as a guest and waits until the tutorial runs, since it can't be followed
 * before.
 */
using Orvane.Network.API.Definitions.PacketInfo;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.Tutorials;

public sealed class OpeningFightTests : IDisposable
{
    private readonly PlayedGame game = new(firstTutorial: TutorialNames.IntroTutorial);

    public OpeningFightTests()
    {
        game.StartOn("device");
        SignInAsGuest();
        Until(() => Game.TutorialManager.IsPlayingTutorial);
    }

    private static GameInstance Game => GameInstance.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void ItIsPlayedByDoingWhatTheGamePointsAt()
    {
        Play("follow Tutorial1");
        Assert.Equal(ScreenType.Inn, MainUiConnector.Instance.CurrentView);
    }
}
