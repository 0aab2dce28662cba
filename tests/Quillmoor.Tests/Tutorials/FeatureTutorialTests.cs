/*
 * Checks the tutorials that come with the quests for the shop, the honor shop and exploration.
 * Each test jumps to its quest, takes it in the pub, confirms the window for the newly opened
 * content and follows the pointer to the end. The account and the hired heroes then show what it
 * cost and brought.
 */
using Orvane.Base.Common.Constant;
using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.Quests.MainQuestSteps;

namespace Quillmoor.Tests.Tutorials;

/// <summary>The tutorials that main quests start.</summary>
public sealed class FeatureTutorialTests : IDisposable
{
    private const string Opened = "tap UIWinOpenContentConfirm/OK";

    private readonly PlayedGame game = new();

    public FeatureTutorialTests()
    {
        game.StartOn("device");
        EnterAs("new");
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void AHeroIsDrawnAndGoesTravelling()
    {
        JumpTo(game, SharedConstants.TutorialQuestShop);
        // Kept from before the draw: the gems must be the same afterwards, while the honor must
        // have grown.
        long gems = PlayedGame.Account.GemCount, honor = PlayedGame.Account.Mileage;
        OpenPub();
        Take();
        Play(Opened, "tap WinAmountOfGoodsGained/OK", "follow Shop", "tap UiWinMercenaryTradeResult/OK", "wait 1");
        Assert.Equal((gems, true), (PlayedGame.Account.GemCount, PlayedGame.Account.IsShopTutoCleared));
        Assert.True(PlayedGame.Account.Mileage > honor);
        Assert.Equal(4, GameInstance.Instance.PlayerData.HeroManager.AllHiredHeroes.Count);
    }

    [Fact]
    public void HonorBuysAHero()
    {
        // The account gets 600 honor before the jump; 350 are left at the end, so the hero costs
        // 250.
        JumpTo(game, SharedConstants.TutorialQuestHonorShop, prepare: (_, player) => player.Account.mileage = 600);
        OpenPub();
        Take();
        Play(Opened, "follow HonorShop", "wait 1");
        Assert.Equal((350, 5), (PlayedGame.Account.Mileage, GameInstance.Instance.PlayerData.HeroManager.AllHiredHeroes.Count));
    }

    [Fact]
    public void APartyExploresAndIsBackAtOnce()
    {
        JumpTo(game, SharedConstants.TutorialQuestExploration);
        OpenPub();
        Take();
        Play(Opened, "follow Exploration", "wait 1");
        Assert.Equal(ScreenType.Inn, MainUiConnector.Instance.CurrentView);
    }
}
