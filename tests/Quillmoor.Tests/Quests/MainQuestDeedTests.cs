/*
 * Plays quest deeds through the interface and checks that client and server count them alike. The
 * constructor brings the "mid" player into the game, and JumpTo then sets the quest to be tested,
 * with an optional hook that prepares the server's side. After the deed, AssertProgress reads the
 * count, restarts the game and reads it again. Whatever follows it therefore starts from a fresh
 * client, without the windows and table changes of before. Further tests cover the message for a
 * finished quest, leftover quest items, a late reward and a quest that follows the lowest floor.
 */
using static Orvane.Network.API.Definitions.Spec.QuestSpec.MissionTypes;
using static Quillmoor.Tests.JobSteps;
using static Quillmoor.Tests.MainQuestSteps;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.QuestsTests;

/// <summary>Does what a quest asks for by taps. The server counts by itself, so what comes back after a restart is its count.</summary>
public sealed class MainQuestDeedTests : IDisposable
{
    /// <summary>
    /// TrainingRoom ends with a separator and goes in front of other commands; PayGems has none, so
    /// its users add their own.
    /// </summary>
    private const string PayGems = "tap UiWinSimpleConfirmUseGem/OK", TrainingRoom = "tap MenuCategory_Inn; tap MenuItem_TrainingRoom; ";

    private readonly PlayedGame game = new(patches: true);

    /// <summary>
    /// Runs before every test and every InlineData row, so no deed is counted on top of another.
    /// </summary>
    public MainQuestDeedTests()
    {
        game.StartOn("device");
        EnterAs("mid");
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Each row is a quest number and a script that does its deed just once, from the main screen
    /// on. Some scripts first skip time or scroll, so that what they tap is ready and in view.
    /// </summary>
    [Theory]
    [InlineData(2, "drag BaseUIPanel -500 0; tap Normal/Dungeon 1/Button; tap Cave_Easy_03; tap Ready; tap AllTickets; "
        + "tap UiWinSimpleConfirmUseDungeonTicket/OK; tap UiWinPopupDungeonTicketResult/OK; wait 3")]
    [InlineData(6, "tap MenuCategory_Inn; tap MenuItem_Blacksmith; tap Reinforce tab/Picture; tap Reinforce/Items/StandardIcon; "
        + "tap Reinforce/Start; wait WinItemReinforceResultPopup")]
    [InlineData(8, "skip 2h; tap MenuCategory_Inn; tap MenuItem_Bedroom; tap Bed/Collect; tap UiWinPopUpUsingBedResult/OK")]
    [InlineData(10, TrainingRoom + "tap Reinforce/StandardIcon; tap Reinforce/OK; wait WinPopUpHeroReinforceResult")]
    [InlineData(15, "drag BaseUIPanel 400 0; tap Spot 1/Finish; tap UiWinSimpleConfirmUseGem/OK unless Retry; wait Retry")]
    [InlineData(17, "tap MenuCategory_Inn; tap MenuItem_AlchemyRoom; wait 1; tap Grid/StandardIcon; tap Bar/Start; tap Heroes/StandardIcon; "
        + "tap Bar/OK; tap UiWinSimpleConfirm/OK unless Job/Finish; tap Job/Finish; " + PayGems + "; tap UiWinPopUpAlchemyResult/OK")]
    [InlineData(22, TrainingRoom + "tap Evolve tab/Picture; tap Evolve/StandardIcon; tap Evolve/OK; wait WinPopUpHeroEvolutionResult 30")]
    [InlineData(28, "drag BaseUIPanel -500 0; tap Arenas/Group; wait 1; tap Arenas/Arena; tap FightButton; tap EnterButton; wait Teams 60; "
        + "wait 5; tap ExitButton; tap UiWinSimpleConfirm/OK; wait UiWinPopupArenaResult")]
    [InlineData(30, TrainingRoom + "tap Train tab/Picture; tap Dummy/Start; wait 1; tap Heroes/StandardIcon; "
        + "tap UiWinPopUpSelectTrainee/OK; tap Dummy/Finish; " + PayGems
        + "; wait WinPopUpHeroTrainingResult")]
    [InlineData(39, "open UiWinHeroManagement; tap Return; tap UiWinMercenaryTrade/StandardIcon; tap UiWinMercenaryTrade/OK; "
        + "tap WinHighGradeIncludedNotification/OK; wait 20")]
    public void ADeedCountsOnceOnBothSides(int quest, string commands)
    {
        JumpTo(game, quest, isStarted: true);
        // Splits at a semicolon followed by a blank; without the blank, two commands would stay
        // stuck together as one.
        Play(commands.Split("; "));
        AssertProgress(1);
    }

    [Fact]
    public void AQuestThatIsDoneSaysSoOnce()
    {
        const string done = nameof(UiSysMsgRequestClear);
        Deed summon = new(PubRareRequestMissionType.CashShop, WorkNames.Hero);
        game.AllowDrift();
        JumpTo(game, 3, isStarted: true);
        DeedProcedure.Report(summon);
        // The first message must have come and gone before the second report, or the check at the
        // end would find the old one.
        Play("wait " + done, "gone " + done);
        DeedProcedure.Report(summon);
        Play("wait 1");
        Assert.Null(Stack.Owner.Find<UiSysMsgRequestClear>());
    }

    [Fact]
    public void AnyDailyDungeonCounts()
    {
        JumpTo(game, 19, isStarted: true);
        game.ExpectCounted(DailyDungeonPlayCount);
        Play("drag BaseUIPanel -500 0", "tap DungeonMenu/Daily", "tap Ready", "tap EnterButton");
        // The waves can be slain only once the battle has begun, and entering takes a while.
        Until(() => PlayedRun.IsInBattle);
        PlayedRun.SlayAllWaves();
        Play("tap GetRewardButton", "wait 5");
        AssertProgress(1);
    }

    /// <summary>The tables have no such quest yet, so another one changes its goal on both sides.</summary>
    [Fact]
    public void APotionTakenIntoADungeonCounts()
    {
        const int quest = 19;
        // The goal is changed in the server's tables here and in the client's on the next line.
        // With one side left out, the two would count by different goals.
        JumpTo(game, quest, isStarted: true, (realm, _) => AskForPotion(realm.Tables.MainQuests));
        AskForPotion(Game.MainQuestSpecManager);
        Play("drag BaseUIPanel -500 0", "tap DungeonMenu/Daily", "tap Ready", "tap PotionButton");
        Play("tap UiWinPopUpSelectHelpItem/InventoryIconConsumable", "tap UiWinPopUpSelectHelpItem/OK");

        // Who is refused has drunk nothing.
        game.Proxy.Refuse("/weeklydungeon/enter", ServerFailureType.AlreadyTerminatedEvent);
        // The refused entry ends in a notice that has to be dismissed. The count is then read
        // without AssertProgress, whose restart would lose the prepared dungeon window that the
        // second attempt taps again.
        Play("tap EnterButton");
        Dismiss(ConstString.UI_EventTerminated);
        Assert.Equal(0, Story.CurrentProgress);

        game.Proxy.ClearRules();
        Play("tap EnterButton");
        Until(() => PlayedRun.IsInBattle);
        // The restart in here loads the client's tables anew, so the potion goal has to be set
        // once more before the run is taken up again. The server's tables are not touched a second
        // time.
        AssertProgress(1);

        // The run that is taken up again counts once more.
        AskForPotion(Game.MainQuestSpecManager);
        Play("tap UiWinSimpleConfirm/OK");
        Until(() => PlayedRun.IsInBattle);
        AssertProgress(2);

        // Changes the quest's spec in place. A goal of 2 leaves the quest unfinished after the
        // first potion, so the second count can still be seen.
        static void AskForPotion(MainQuestSpecManager quests)
        {
            PubActingRequestSpec goal = quests.FindQuestByIndex(quest)!.ActingSpec;
            goal.PlayType = PubRareRequestPlayType.InnSuccess;
            goal.MissionType = PubRareRequestMissionType.UsePotion;
            goal.MissionTarget = WorkNames.Dungeon;
            goal.ClearConditionNum = 2;
        }
    }

    [Fact]
    public void ADishCountsAndWhatIsLeftOfItsQuestItemsGoes()
    {
        const int Spice = 500201;
        JumpTo(game, 13, isStarted: true, (realm, player) => realm.Rewards.Grant(player, new() { Items = realm.Rewards.Make(Spice, 1) }));
        Play("tap MenuCategory_Inn", "tap MenuItem_Restaurant", "tap Jobs tab/Picture", "tap Job/Finish", PayGems, "tap UiWinPopUpCookResult/OK");
        // One spice must outlast the cooking. Otherwise the 0 at the end would prove nothing about
        // what collecting the reward takes away.
        Assert.Equal(1, PlayerHoldings.Current.CountOf(Spice));
        AssertProgress(1);

        OpenPub();
        Play($"tap {Board}/Collect", "tap UIWinOpenContentConfirm/OK", $"tap {Result}/OK", "wait UiWinStoryPlayer", "dismiss greetings");
        Assert.Equal(0, PlayerHoldings.Current.CountOf(Spice));
    }

    [Fact]
    public void ARewardThatWaitsForThePlayerCountsForTheDayOfTheServer()
    {
        // With the count already at 1 on the server's side, the quest is ready to be handed in
        // without any cooking.
        JumpTo(game, 13, isStarted: true, (_, player) => player.Account.MainQuestInfo.CurrentProgress = 1);
        game.ExpectCounted(AcquiredGoldAmount);
        OpenPub();
        // The five days pass between the opening of the confirmation and its OK, so the day on
        // which the window appeared is no longer the day on which the reward is taken.
        Play($"tap {Board}/Collect", "wait UIWinOpenContentConfirm", "skip 5d", "tap UIWinOpenContentConfirm/OK", $"tap {Result}/OK");
    }

    [Fact]
    public void AQuestForAllFloorsFollowsTheLowest()
    {
        JumpTo(game, 36, prepare: (realm, player) =>
        {
            // Single demands that exactly one floor is being reinforced. Lifting all others to 5
            // makes that one the lowest, as long as it is below 5 itself.
            long rising = player.Account.FloorReinforceStatus.Keys.Single();
            foreach (var floor in player.Account.LevelInventory.Values.Where(floor => floor.InstanceID != rising)) floor.Level = 5;
        });
        OpenPub();
        Take();
        // The day that passes lets the reinforcement run its time, so that it can be completed
        // below with no gems.
        Play("tap UiWinPub/Close", "skip 1d");
        int lowest = Story.CurrentProgress;
        LevelType type = Game.PlayerData.LevelManager.FindById(PlayedGame.Account.FloorReinforceStatus.Keys.Single()).Spec.Type;
        // Taking the quest must set its progress to the lowest level at once. With the rising
        // floor at 3 and the rest at 5, it starts at 3 and stands at 4 once the floor is done.
        Assert.Equal(PlayerHoldings.Current.LevelOf(type), lowest);

        FloorReinforce.CompleteFloorReinforce(type, useGem: 0, onSuccess: null);
        Play("wait 1");
        AssertProgress(lowest + 1);
    }

    /// <summary>
    /// The first reading is the client's own count, the second what the server hands back after the
    /// restart. A deed counted on one side alone fails at one of the two.
    /// </summary>
    private void AssertProgress(int expected)
    {
        Assert.Equal(expected, Story.CurrentProgress);
        Kill(game);
        Assert.Equal(expected, Story.CurrentProgress);
    }
}
