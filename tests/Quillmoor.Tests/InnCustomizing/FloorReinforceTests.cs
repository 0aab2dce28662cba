/*
 * Plays the upgrades of the inn's floors: a work is started with chosen heroes, boosted, finished
 * early, cancelled or collected, either in the upgrades window or at the sign on the floor. The
 * constructor enters the "mid" account, where a work on the pub is already running. OpenUpgrades
 * has to come before RowOf, CancelWorkOn and Collect, which look for rows in the open window.
 * Tests at the sign turn the camera to the floor instead. One more test changes the mascot from
 * the same library menu.
 */
using Quillmoor.Server.Players;
using static Orvane.Network.API.Definitions.Spec.QuestSpec.MissionTypes;
using static Quillmoor.Tests.JobSteps;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.InnCustomizingTests;

public sealed class FloorReinforceTests : IDisposable
{
    private const string Selection = nameof(UiWinFloorReinforceHeroSelection), Result = nameof(UiWinPopUpFloorReinforceResult);

    private readonly PlayedGame game = new(patches: true);

    public FloorReinforceTests()
    {
        game.StartOn("device");
        EnterAs("mid");
    }

    /// <summary>
    /// Looked up on each use, so that it gives the present floor after a restart too.
    /// </summary>
    private static LevelData Lobby => Game.PlayerData.LevelManager.LobbyLevel!;

    private static LevelData Pub => Game.PlayerData.LevelManager.FindLevel(LevelType.Pub)!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void AWorkTakesWhatItsPopupSaysAndIsCollectedAfterAKill()
    {
        game.ExpectCounted(LobbyLevel, PubLevel);
        int level = Lobby.Level;
        long gold = PlayedGame.Account.GoldCount, gems = PlayedGame.Account.GemCount;
        OpenUpgrades();
        Tap(RowOf(LevelType.Lobby).StartGroup);
        UiWinFloorReinforceHeroSelection popup = Await<UiWinFloorReinforceHeroSelection>();
        Play($"tap {Selection}/OK");
        Dismiss(ConstString.UI_InnCustom_InsufficientMastery);
        // The popup's figures are read once the heroes are chosen and before OK closes it. The id
        // and mastery of the first hero are kept for the comparison after the restarts.
        HeroData worker = Pick(popup, 4)[0];
        (long workerId, int mastery, string promised, int price) =
            (worker.InstanceID, worker.BuildPoint, popup.DurationLabel.Text, popup.NecessaryGold.Amount);
        Play($"tap {Selection}/OK", $"gone {Selection}", "wait Upgrade/Finish");

        FloorReinforceStatusInfo work = FloorReinforce.StatusOf(Lobby)!;
        // The label may hold more than the time, so it only has to contain the length of the work,
        // its end minus its beginning.
        Assert.Contains(TimeManager.GenTimeStringFromTimeSpan(work.EndTime - work.BeginTime), promised);
        Assert.Equal(gold - price, PlayedGame.Account.GoldCount);

        Kill(game);
        Assert.False(IsMarked(MenuItemType.Library));
        Play("skip 1d");
        Until(() => IsMarked(MenuItemType.Library));
        Kill(game);
        // The workers' parties are dissolved once the time is up, before either floor is
        // collected.
        Assert.Empty(PlayedGame.Account.FloorReinforceLaborParties);
        OpenUpgrades();
        Collect(LevelType.Lobby);
        Assert.True(IsMarked(MenuItemType.Library), "The pub is still to be collected.");
        Collect(LevelType.Pub);

        Assert.False(IsMarked(MenuItemType.Library));
        // Waiting a work out costs no gems, and the level rises by one.
        Assert.Equal((level + 1, gems), (Lobby.Level, PlayedGame.Account.GemCount));
        Assert.True(Game.PlayerData.HeroManager.FindById(workerId).BuildPoint > mastery);
    }

    [Fact]
    public void ThousandsArePartedInWhatAFloorDoes()
    {
        const FloorInfoDataType exp = FloorInfoDataType.TrainingGainExp;
        string now = FloorTexts.GetUiValue(LevelType.TrainingRoom, exp, 1), next = FloorTexts.GetNextLevelValue(LevelType.TrainingRoom, exp, 2);
        // At level 1 the value 1000 is shown as "1,000" without a unit; as the next level, 2 shows
        // 6240 as "6,240 EXP/h".
        Assert.Equal(("1,000", "6,240 EXP/h"), (now, next));
    }

    [Fact]
    public void TheGameRoomRisesWithTheStudy()
    {
        game.StartOn("another device");
        game.EnterAs(AccountPreset.Late, (realm, player) =>
        {
            // Both rooms start at level 1 and no work is running. The only work started below is
            // on the study, so the game room's level 2 at the end shows that it rose along with
            // it.
            Floors.Find(player, LevelType.GameRoom)!.Level = Floors.Find(player, LevelType.InnOwnerRoom)!.Level = 1;
            player.Account.FloorReinforceStatus.Clear();
        });
        OpenUpgrades();
        Tap(RowOf(LevelType.InnOwnerRoom).StartGroup);
        Pick(Await<UiWinFloorReinforceHeroSelection>(), 2);
        Play($"tap {Selection}/OK", $"gone {Selection}", "skip 1h", "wait 2");
        Collect(LevelType.InnOwnerRoom);
        Assert.Equal(2, Game.PlayerData.LevelManager.FindLevel(LevelType.GameRoom)!.Level);
    }

    [Fact]
    public void AWorkIsBoostedOverAWorkerAndFinishedEarlyAtTheSign()
    {
        int level = Pub.Level;
        long gems = PlayedGame.Account.GemCount;
        FloorReinforceStatusInfo work = FloorReinforce.StatusOf(Pub)!;
        var end = work.EndTime;
        // The button and the sign are tapped in the inn itself, so the pub has to be brought into
        // view first.
        MainUiConnector.Instance.CameraDragHandler.TriggerViewChangeToLevel(Pub, null, snapY: true, yOffset: -7, tweenDuration: .1f);
        Play("tap BoostFloorReinforceIndicator/Button within 100");
        // One boost takes 30 seconds off the work. The same work object is watched, while end
        // still holds the value from before the tap.
        Until(() => work.EndTime == end.AddSeconds(-30));
        Assert.Contains(Pub.FriendActors, body => body.CurrentActorSpeed > 1);

        Play("tap Reinforcing/Finish");
        int price = Await<UiWinSimpleConfirmUseGem>().Cost.Amount;
        // The wait gives the workers time to lose their extra speed and their labour tactics, both
        // of which are checked below.
        Play("tap UiWinSimpleConfirmUseGem/OK", $"tap {Result}/OK", "gone Reinforcing/Gauge", "wait 35");
        Assert.Equal((level + 1, gems - price), (Pub.Level, PlayedGame.Account.GemCount));
        Assert.DoesNotContain(Pub.FriendActors, body => body.CurrentActorSpeed > 1 || body.Tactics.TacticsName.StartsWith("Labor"));
    }

    [Fact]
    public void NoButtonOverAHeadLiesOverTheSignOfAWork()
    {
        OpenUpgrades();
        Tap(RowOf(LevelType.InnOwnerRoom).StartGroup);
        Pick(Await<UiWinFloorReinforceHeroSelection>(), 5);
        Play($"tap {Selection}/OK", $"gone {Selection}", "close windows");
        LevelData study = Game.PlayerData.LevelManager.FindLevel(LevelType.InnOwnerRoom)!;
        MainUiConnector.Instance.CameraDragHandler.TriggerViewChangeToLevel(study, null, snapY: true, yOffset: -7, tweenDuration: .1f);
        Play("wait 2");
        ChampionIndicator trophy = Scene.Find<ChampionIndicator>()!;
        // The upper edge is the trophy's position plus half its height, turned from interface
        // units into world units.
        float top = trophy.Owner.Position.Y + trophy.UiHeight / 2 / InterfaceRoot.UnitsPerWorldUnit;
        // The edge may touch the foot of the work's sign but not pass it; .001 allows for
        // rounding.
        Assert.InRange(top, 0, FloorReinforceLevelUI.Of(study)!.Foot + .001f);
    }

    [Fact]
    public void NothingOffersToSpeedAFinishedWorkUp()
    {
        MainUiConnector.Instance.CameraDragHandler.TriggerViewChangeToLevel(Pub, null, snapY: true, yOffset: -7, tweenDuration: .1f);
        // Seeing the indicator first proves that this pub does offer a boost while its work runs.
        // After the day the work is finished, and one look a second for a minute must find no
        // offer.
        Play("wait BoostFloorReinforceIndicator 100", "skip 1d", "wait 3");
        for (int second = 0; second < 60; second++)
        {
            Assert.DoesNotContain(Pub.FriendActors, body => body.IsBoostButtonActivated);
            Play("wait 1");
        }
    }

    [Fact]
    public void AFinishedWorkIsCollectedAtTheSign()
    {
        int level = Pub.Level;
        MainUiConnector.Instance.CameraDragHandler.TriggerViewChangeToLevel(Pub, null, snapY: true, yOffset: -7, tweenDuration: .1f);
        // The sign is enough to collect a work: the upgrades window is never opened here.
        Play("skip 1d", "dismiss greetings", "tap Reinforcing/Done", $"tap {Result}/OK", "gone Reinforcing/Gauge");
        Assert.Equal(level + 1, Pub.Level);
    }

    [Fact]
    public void ARefusalChangesNothingAndACancelledWorkLeavesNoMark()
    {
        int level = Pub.Level;
        OpenUpgrades();
        // The refused cancel must leave the row as it was, which catches a client that drops the
        // work before the server agrees.
        game.Proxy.Refuse("/inncustomize/cancel", ServerFailureType.CannotFindReinforceStatus);
        CancelWorkOn(LevelType.Pub);
        Assert.Equal(JobListItem.StateType.OnGoing, RowOf(LevelType.Pub).CurrentState);

        game.Proxy.ClearRules();
        CancelWorkOn(LevelType.Pub);
        // A day is longer than the pub's work needs, so a work that had survived the cancel would
        // now show as a mark or as a row that is not Ready.
        Play("skip 1d", "wait 2");
        Assert.Equal((JobListItem.StateType.Ready, level), (RowOf(LevelType.Pub).CurrentState, Pub.Level));
        Assert.False(IsMarked(MenuItemType.Library));
    }

    [Fact]
    public void TheProfileChangesTheMascot()
    {
        AccountMascotInfo? before = PlayedGame.Account.AccountMascot;
        Play("tap MenuCategory_Inn", "tap MenuItem_Library", "tap Innkeeper/Change", "wait 1");
        // An unchecked icon is not the present mascot, so choosing it is sure to be a change.
        Tap(Await<UIWinPopupAccountMascotSelection>().HeroController.Icons.First(icon => icon.CurrentIconContext is { IsChecked: false }).Owner);
        Play("tap UIWinPopupAccountMascotSelection/OK", "wait 1");
        Kill(game);
        // Compared after a restart, so the choice must have been stored and not merely shown.
        Assert.NotEqual(before!.SetID, PlayedGame.Account.AccountMascot!.SetID);
    }

    private static void OpenUpgrades() => Play("tap MenuCategory_Inn", "tap MenuItem_Library", "tap Upgrades tab/Picture", "wait Upgrade", "wait 1");

    private static FloorReinforceListItem RowOf(LevelType type) =>
        Window<UiWinInnManagement>().Owner.FindAll<FloorReinforceListItem>().Single(row => row.FloorType == type);

    /// <summary>
    /// The search starts at the label and climbs to the Button around it, which is what takes the
    /// tap. Whether the work really ends depends on the server's answer, so callers check the row
    /// themselves.
    /// </summary>
    private static void CancelWorkOn(LevelType type)
    {
        Tap(RowOf(type).CancelButtonLabel.Owner.FindAbove<Button>()!.Owner);
        Play("tap UiWinSimpleConfirm/OK", "wait 1");
    }

    /// <summary>
    /// Needs a finished work, whose row offers the done button. Waiting until the result window is
    /// gone keeps it out of the way of the next tap.
    /// </summary>
    private static void Collect(LevelType type)
    {
        Tap(RowOf(type).OnDoneButtonGroup);
        Play($"tap {Result}/OK", $"gone {Result}", "wait 1");
    }
}
