/*
 * Plays the tutorials that follow the opening fight by doing what the pointer asks. BeginWith
 * prepares an account in the realm and enters with it, so that a test can start at the tutorial it
 * names.
 */
using Orvane.Network.API.Definitions.PacketInfo;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.Tutorials;

/// <summary>A new innkeeper does only what the game points at.</summary>
public sealed class FirstEveningTests : IDisposable
{
    private readonly PlayedGame game = new();

    public FirstEveningTests() => game.StartOn("device");

    private static GameInstance Game => GameInstance.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheWizardSitsDownAndAsksForAName()
    {
        BeginWith("Tutorial2", name: "");
        Play("follow Tutorial2");
        Assert.Equal(("Mira", "Mira"), (PlayedGame.Account.UserName, MainTopPanel.Instance.AccountNameLabel.Text));
    }

    [Fact]
    public void TheFirstStageIsWonAndTheFirstQuestTaken()
    {
        BeginWith("Tutorial3");
        Play("follow Tutorial3");
        Assert.Equal(4, Assert.Single(Game.PlayerData.FormationDataManager.Parties).Heroes.Count);
        // Tutorial4 is not prepared: it has to follow by itself once Tutorial3 has ended.
        Play("follow Tutorial4");
        Assert.Equal(1, Game.PlayerData.MainQuestDataManager.StartedQuest!.Id);
        Play("tap UiWinStoryPlayer/Skip", "wait UIWinD5Retention", "dismiss greetings", "tap UiWinPub/Close");
    }

    /// <summary>
    /// Name and tutorial are set on the realm's player as part of entering, so the game meets them
    /// as the account's own state.
    /// </summary>
    private void BeginWith(string tutorial, string name = "Mira") => game.EnterAs(AccountPreset.New, (realm, player) =>
    {
        realm.Players.Rename(player, name);
        player.Account.CurrentTutorialName = tutorial;
    });
}
