/*
 * Plays quests of the main story through the client's windows and checks what the player sees,
 * what is locked and what the account holds afterwards. xUnit makes a new instance for each case,
 * so the constructor starts a game on "device" and Dispose ends it. A test enters with a prepared
 * account, often moves it to a certain quest with JumpTo, then takes the quest in the pub and
 * collects there. Steps such as OpenPub, Take and ReadScene come in through the static usings.
 * Order matters, since a step plays on whatever the earlier ones left on the screen.
 */
using static Orvane.Network.API.Definitions.Spec.QuestSpec.MissionTypes;
using static Quillmoor.Tests.JobSteps;
using static Quillmoor.Tests.MainQuestSteps;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.QuestsTests;

public sealed class MainQuestTests : IDisposable
{
    /// <summary>
    /// Joined into a hand-in that opens new content. A quest that opens nothing leaves it out, and
    /// the next tap then goes straight to the result.
    /// </summary>
    private const string Opened = "tap UIWinOpenContentConfirm/OK";

    private readonly PlayedGame game = new(patches: true);

    public MainQuestTests() => game.StartOn("device");

    /// <summary>
    /// Evaluated anew at each enumeration, so a check after Kill reads the rooms from the level map
    /// of that moment and not from an earlier list.
    /// </summary>
    private static IEnumerable<LevelActor> Rooms => Game.PlayerData.LevelManager.LevelIdMap.Values
        .Where(level => level.IsInnLevel).Select(level => level.LvRendering!);

    private static bool IsMapMarked => MainViewTargetGroupController.Instance!.ScenarioDungeonView.WorldMap.MainQuestNotis[0].Owner.Active;

    public void Dispose() => game.Dispose();

    [Fact]
    public void ANewInnFollowsTheStoryToItsFirstNewFloor()
    {
        EnterAs("new");
        Assert.True(IsGuidedTo(MenuItemType.Pub));
        Assert.All(Rooms, room => Assert.True(room.LampsAreOut));
        OpenPub();
        Take();
        Assert.Contains("candles", ReadScene()[0]);
        // That the other window is absent says little before the greetings have begun, so the
        // calendar is awaited first.
        Until(() => Stack.FindWindow<UiWinAttendCheckCalendar>() is not null);
        Assert.Null(Stack.FindWindow<UIWinD5Retention>());
        Play("dismiss greetings", "tap UiWinPub/Close", "drag BaseUIPanel -500 0");
        // Taking the quest moves the mark from the pub to the map. The pair is compared as one, so
        // a failure shows both values.
        Assert.Equal((false, true), (IsGuidedTo(MenuItemType.Pub), IsMapMarked));
        Win("Cave_Easy_01");
        // One stage is not enough: progress is still 0 after Cave_Easy_01, and the mark leaves the
        // map after Cave_Easy_02.
        Assert.Equal(0, Story.CurrentProgress);
        Win("Cave_Easy_02");
        Assert.False(IsMapMarked);

        Kill(game);
        Assert.True(IsMarked(MenuItemType.Pub));
        // Read before the hand-in, because the check below wants exactly 325 more; any other
        // income in between would break it.
        long gold = PlayedGame.Account.GoldCount;
        OpenPub();
        Play($"tap {Board}/Collect", "expect UIWinOpenContentConfirm/Message The way is open as far as Ratway!", Opened, $"tap {Result}/OK");
        Assert.Equal(gold + 325, PlayedGame.Account.GoldCount);
        // ReadScene plays a scene out and returns its lines, so these two calls read two scenes
        // that follow each other.
        Assert.Contains("The lamp is lit", ReadScene()[0]);
        Assert.Contains("burped", ReadScene()[0]);

        Take();
        // Taking the quest does not light the lamps yet. They come on some time after the pub is
        // closed, which is why that is polled and not asserted at once.
        Assert.All(Rooms, room => Assert.True(room.LampsAreOut));
        Play("tap UiWinPub/Close");
        Until(() => !Rooms.Any(room => room.LampsAreOut));
        Win("Cave_Easy_03");
        Kill(game);
        // The light has to outlast Kill, so it may not hang on the scene that was just played.
        Assert.DoesNotContain(Rooms, room => room.LampsAreOut);
        OpenPub();
        Play($"tap {Board}/Collect", Opened, $"tap {Result}/OK");
        SkipScenes();

        // Noted before the quest is taken, so that the later comparison covers the whole trade in
        // the shop: it must leave the gems as they were.
        long gems = PlayedGame.Account.GemCount;
        Take();
        Play(Opened, "tap UiWinStoryPlayer/Skip", "tap WinAmountOfGoodsGained/OK", "follow Shop", "tap UiWinMercenaryTradeResult/OK");
        Assert.True(IsMarked(MenuItemType.Pub));
        Assert.Equal(gems, PlayedGame.Account.GemCount);
        OpenPub();
        // The result is left by the Escape key here instead of its OK button. SkipScenes then
        // waits for the story window, so the key has to lead on to the scenes too.
        Play($"tap {Board}/Collect", "wait " + Result, "wait 1", "key Escape");
        SkipScenes();

        Take();
        Play(Opened, "follow HonorShop", "tap UIWinHonorShop/Close");
        OpenPub();
        Play($"tap {Board}/Collect", $"tap {Result}/OK");
        SkipScenes();

        Take();
        Play("tap UiWinPub/Close");
        Win("Cave_Easy_04");
        Win("Cave_Easy_05");
        Kill(game);
        OpenPub();
        Play($"tap {Board}/Collect", Opened);
        // The new floor is shown before the result: once it has its UI, no window may lie over it
        // for a while, and the result is awaited only after that.
        Until(() => Game.PlayerData.LevelManager.FindLevel(LevelType.Blacksmith) is { LevelUi: not null });
        Play("wait 3");
        Assert.Equal(0, Stack.Count);
        Play($"wait {Result} 2");
        // The feature stays locked while the result is on screen and opens once that is confirmed
        // and the scenes are over.
        Assert.True(ContentUnlockConditionChecker.IsContentLocked(MainQuestLockContentType.Blacksmith, notify: false));
        Play($"tap {Result}/OK");
        SkipScenes();
        Assert.False(ContentUnlockConditionChecker.IsContentLocked(MainQuestLockContentType.Blacksmith, notify: false));
        Assert.True(Game.GlobalObjects.InnBottomMenu.HasMenuItem(MenuItemType.Blacksmith));
        // Five quests were taken and handed in above, so a story that counts from 1 stands at 6.
        Assert.Equal(6, Story.CurrQuestIndex);
    }

    [Fact]
    public void WhatIsLockedLooksLockedUntilItsQuestIsTaken()
    {
        const int shopQuest = 3;
        EnterAs("new");
        Play("open UiWinHeroManagement", "tap UiWinHeroManagement/StandardIcon", "wait 1");
        HeroInfoPanel panel = Window<UiWinHeroManagement>().HeroInfoPanel;
        Assert.All([panel.ReinforceButton, panel.EvolutionButton, panel.SkillEnhanceButton, panel.TrainingButton], way => Assert.True(way.LooksOff));
        Play("close windows");
        Assert.True(IsShopLocked());

        // A started quest with progress 1 can be collected at once, which spares the test from
        // playing it.
        JumpTo(game, shopQuest, isStarted: true, (_, player) => player.Account.MainQuestInfo.CurrentProgress = 1);
        Assert.False(IsShopLocked());
        OpenPub();
        Play($"tap {Board}/Collect", "wait " + Result);
        // Collecting leaves the quest in this state until the result is confirmed, and the shop
        // must not lock again in between.
        Assert.True(Story.IsHandingIn);
        Assert.False(IsShopLocked());

        static bool IsShopLocked() => Game.GlobalObjects.InnBottomMenu.ShopMenuCategoryForTutorial.LockSprite.Owner.Active;
    }

    [Fact]
    public void ALockedFeatureNamesItsQuestAndLeadsToThePub()
    {
        EnterAs("new");
        Play("drag BaseUIPanel -500 0", "tap DungeonMenu/Daily");
        Assert.Contains("18, \"The Big Cap\"", Await<UiWinSimpleSelection>().MessageLabel.Text);
        Await<UiWinSimpleSelection>().OnClicked_Right();
        Await<UiWinPub>();
        // The test went over to the dungeon menu first, so the button has to bring the view back
        // to the inn as well as open the pub.
        Assert.Equal(ScreenType.Inn, MainUiConnector.Instance.CurrentView);
    }

    [Fact]
    public void ALevelGainedByTheRewardDoesNotBringTheOldQuestBack()
    {
        EnterAs("new");
        JumpTo(game, 6, isStarted: true, (realm, player) =>
        {
            player.Account.MainQuestInfo.CurrentProgress = 1;
            // The blacksmith's floor comes with the hand-in of quest 5. A jump to 6 passes that
            // over, so the floor is added by hand.
            Server.Players.Floors.Add(realm, player, LevelType.Blacksmith);
        });
        game.ExpectCounted(InnLevel, ClearedMainQuestIndex);
        OpenPub();
        Play($"tap {Board}/Collect", Opened, $"tap {Result}/OK");
        // Makes sure that the reward did raise the level; without that the rest would prove
        // nothing.
        Assert.True(PlayedGame.Account.AccountLevel > 1);
        Assert.Contains("soup", ReadScene()[0]);
        Play("wait 1");

        game.StartOn("device");
        Play("wait Touch", "tap Start");
        Until(() => GameInitializer.IsInitialized);
        Assert.Null(Stack.FindWindow<UiWinStoryPlayer>());
    }

    [Fact]
    public void AQuestThatOpensNothingGoesStraightToItsReward()
    {
        EnterAs("mid");
        JumpTo(game, 27, isStarted: true, (_, player) => player.Account.MainQuestInfo.CurrentProgress = 1);
        OpenPub();
        Play($"tap {Board}/Collect", $"tap {Result}/OK");
        Assert.Contains(ReadScene(), line => line.Contains("six"));
    }

    [Fact]
    public void TheGameRoomOpensAtTheLevelOfTheStudy()
    {
        EnterAs("mid");
        JumpTo(game, 31, isStarted: true, (_, player) => player.Account.MainQuestInfo.CurrentProgress = 1);
        OpenPub();
        Play($"tap {Board}/Collect", Opened, $"tap {Result}/OK");
        SkipScenes();
        // A missing game room turns the right side into null, so the comparison fails instead of
        // throwing.
        Assert.Equal(Game.PlayerData.LevelManager.FindLevel(LevelType.InnOwnerRoom)!.Level, Game.GameMachineManager.Gameroom?.LvData?.Level);
    }

    [Fact]
    public void CollectedItemsAreGivenUpOnlyWhenTheServerHasTakenThem()
    {
        const int Silk = 500023;
        EnterAs("mid");
        JumpTo(game, 33, prepare: (realm, player) =>
        {
            // The wanted items are read from the quest's own table entry, so the grant follows the
            // table if its counts change.
            foreach ((int item, int count) in Orvane.Base.Common.Quests.RequestRules.ItemsWanted(realm.Tables.MainQuests.FindQuestByIndex(33)!))
                realm.Rewards.Grant(player, new() { Items = realm.Rewards.Make(item, count) });
        });
        int owned = PlayerHoldings.Current.CountOf(Silk);
        OpenPub();
        Take();
        Play($"wait {Board}/Collect");
        Assert.True(IsMarked(MenuItemType.Pub));

        // Holds until ClearRules. The refused hand-in must leave the silk untouched; the accepted
        // one takes 6, so 10 would become 4.
        game.Proxy.Refuse("/mainquest/complete", ServerFailureType.CouchbaseLockFailed);
        Play($"tap {Board}/Collect");
        Dismiss(ConstString.UI_CouchBaseLockFailedErrorMsg);
        Assert.Equal(owned, PlayerHoldings.Current.CountOf(Silk));
        game.Proxy.ClearRules();
        Play($"tap {Board}/Collect", Opened, $"tap {Result}/OK");
        SkipScenes();
        Assert.Equal(owned - 6, PlayerHoldings.Current.CountOf(Silk));
        Assert.True(Game.PlayerData.ExplorationRegionDataManager.IsUnlocked(9));
    }

    [Fact]
    public void AGameInTheInnThatARestartHasCutOffIsOfferedAgain()
    {
        EnterAs("mid");
        JumpTo(game, 24);
        OpenPub();
        Take();
        Until(() => MainTopPanel.Instance.EmergencyController.IsRunning);
        Assert.Equal(0, Stack.Count);

        Kill(game);
        // A quest cut off in its game does not stay started, so it can be taken once more and the
        // game has to run again.
        Assert.Null(Story.StartedQuest);
        OpenPub();
        Take();
        Until(() => MainTopPanel.Instance.EmergencyController.IsRunning);
    }

    [Fact]
    public void TheStoryEndsWithAFullInnAndTheRoadWithItsLastQuest()
    {
        EnterAs("mid");
        // With the floors at level 10 the quest's demand is already met, and Collect can follow
        // Take directly.
        JumpTo(game, 44, prepare: (_, player) => player.Account.LevelInventory.Values.ToList().ForEach(floor => floor.Level = 10));
        OpenPub();
        Take();
        Play($"tap {Board}/Collect", $"tap {Result}/OK");
        Assert.EndsWith("I am surprised.", ReadScene()[^1]);

        // Quests are numbered from 1, so with n of them n + 1 is the first index without a quest,
        // and the current spec is null there.
        JumpTo(game, Game.MainQuestSpecManager.SpecList.Count + 1);
        OpenPub();
        Play($"wait {Board}/All cleared");
        Assert.Null(Story.CurrentQuestSpec);
        Assert.False(IsGuidedTo(MenuItemType.Pub));
    }

    /// <summary>
    /// Single throws unless exactly one menu item has the type, so a missing or doubled item fails
    /// the test as well.
    /// </summary>
    private static bool IsGuidedTo(MenuItemType type) => Game.GlobalObjects.InnBottomMenu.CategoryList
        .SelectMany(category => category.Items).Single(item => item.MenuItemType == type).MainQuestNotiControl.Owner.Active;

    /// <summary>
    /// Waits for the story window first; dismissing too early would find nothing and leave the
    /// scene standing.
    /// </summary>
    private static void SkipScenes() => Play("wait UiWinStoryPlayer", "dismiss greetings");

    private static void Win(string stage)
    {
        Play("enter " + stage);
        // Scenes can open in the middle of a run. While one is on top it is skipped, otherwise the
        // foes are slain. The boss is checked after the act, so the pass that fells him also ends
        // the loop.
        Until(() =>
        {
            if (Stack.Peek() is UiWinStoryPlayer scene) scene.OnButtonClicked_SkipToNextPart();
            else PlayedRun.Foes.ForEach(PlayedRun.Slay);
            return PlayedRun.Dungeon.IsBossDefeated;
        });
        PlayedRun.TakeReward();
        Play("dismiss greetings");
    }
}
