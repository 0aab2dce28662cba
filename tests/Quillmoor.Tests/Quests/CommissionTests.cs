/*
 * Checks pub commissions by tapping through the pub window: accepting, progress, handing in,
 * series, and the renewal of the board by day or for gems. EnterWith puts chosen commission ids on
 * the board, and helpers such as Accept, HandIn and RowOf then act on the open window. Results are
 * read from the Pub data, from the row widgets and from the number of calls that game.Proxy has
 * seen, a count that runs on through restarts. Refusals set on the proxy are lifted with
 * ClearRules.
 */
using static Orvane.Network.API.Definitions.Spec.QuestSpec.MissionTypes;
using static Quillmoor.Tests.JobSteps;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.QuestsTests;

public sealed class CommissionTests : PubTest
{
    private const int RatPatrol = 9, RudeMushrooms = 10, FieldTrip = 11, ThreeNaps = 17, TimedGame = 19, FirstOfSeries = 23;
    private const int WantedItem = 500010, Wanted = 1;

    private static int Owned => PlayerHoldings.Current.CountOf(WantedItem);

    [Fact]
    public void OnlyWhatIsDoneAfterAcceptingCountsAndItIsPaidOnce()
    {
        EnterWith([ThreeNaps]);
        game.ExpectCounted(CompletedUsingBedCount, CompletedPubRequestCount);
        // Bed 0 is emptied before the commission is accepted and must not count; bed 1, after it,
        // does, and its progress of 1 survives the kill.
        WakeSleeper(bed: 0);
        OpenPub();
        Accept(ThreeNaps);
        Assert.Equal((0, false), (Commission(ThreeNaps).CurrentProgress, RowOf(ThreeNaps).CompleteButton.Active));
        Play("tap UiWinPub/Close");
        WakeSleeper(bed: 1);
        Kill(game);
        Assert.Equal((1, false), (Commission(ThreeNaps).CurrentProgress, IsPubMarked));

        // Server and client are both set to 3 by hand, which spares two more sleepers. Setting
        // only one side would let them disagree, and the icon is brought up to date by hand too.
        game.ChangeOnServer(account => account.PubRequestInfo.PurchasedCommissionList.Values.Single().CurrentProgress = 3);
        Commission(ThreeNaps).CurrentProgress = 3;
        Pub.SetNewIcon();
        Kill(game);
        Assert.True(IsPubMarked);
        // Read after the restart, so the 618 added at the end is the commission's pay and nothing
        // earned before.
        long gold = PlayedGame.Account.GoldCount;
        Play("tap InnMenu/To do", "expect QuestInfo/Point ✓", "tap QuestListItem", "wait PubListItem", "wait 1");
        Assert.Equal("Goal: Let heroes sleep x3 (3/3)", RowOf(ThreeNaps).CommissionClearCondition.Text);
        HandIn(ThreeNaps);
        Assert.Equal((gold + 600 + 18, false), (PlayedGame.Account.GoldCount, IsPubMarked));

        Kill(game);
        OpenPub();
        PubListItem row = RowOf(ThreeNaps);
        Assert.Equal((true, false, false), (row.CompleteMark.Active, row.CompleteButton.Active, row.ReceiveButton.Active));
    }

    [Fact]
    public void AGoalNamesItsDifficultyAndWorldOnceAStageOfTheSameNameIsOpen()
    {
        EnterWith([RatPatrol, RudeMushrooms, FieldTrip],
            (_, player) => player.Account.UnlockedScenarioDungeonStageNames.AddRange("Cave_Normal_25", "HonorAbbey_Easy_05"));
        // Board order and wording are compared together. With the two stages above unlocked, two
        // of the goals name more than the stage, while The Big Cap, which shares its name with no
        // open stage, stays plain.
        Assert.Equal(
            ["Clear The Rat Throne (Easy) on the map", "Clear The Big Cap on the map", "Clear The Bone Crypt (Easy, first world) on the map"],
            Pub.CurrentCommissionList.Select(commission => RequestConditionStringMaker.GetClearCondition(commission.Spec, isCompleted: false)));
    }

    [Fact]
    public void ItemsLeaveTheBagOnlyWhenTheServerTakesThemAndTheSeriesGoesOn()
    {
        EnterWith([FirstOfSeries], (realm, player) => realm.Rewards.Grant(player, new() { Items = realm.Rewards.Make(WantedItem, Wanted) }));
        int owned = Owned;
        OpenPub();
        Assert.EndsWith("1/3", RowOf(FirstOfSeries).CommissionTitle.Text);
        Accept(FirstOfSeries);

        // The server's consent is withheld, and the bag must still hold the item: the client may
        // remove it only on success.
        game.Proxy.Refuse("/pubrequest/complete", ServerFailureType.NotYet);
        Tap(RowOf(FirstOfSeries).CompleteButton);
        Dismiss(ConstString.UI_Handle_QuestNotYet);
        Assert.Equal(owned, Owned);

        game.Proxy.ClearRules();
        HandIn(FirstOfSeries);
        Assert.Equal(owned - Wanted, Owned);
        Assert.True(RowOf(FirstOfSeries + 1).ReceiveButton.Active);
        Kill(game);
        Assert.Equal(FirstOfSeries + 1, Assert.Single(Pub.CurrentCommissionList).Spec.Id);
    }

    [Fact]
    public void NoRowMovesWhileTheBoardIsOpen()
    {
        EnterWith([FirstOfSeries, ThreeNaps, TimedGame],
            (realm, player) => realm.Rewards.Grant(player, new() { Items = realm.Rewards.Make(WantedItem, Wanted) }));
        OpenPub();
        Assert.Equal([FirstOfSeries, ThreeNaps, TimedGame], Order());
        Accept(ThreeNaps);
        Accept(FirstOfSeries);
        HandIn(FirstOfSeries);
        // The successor takes the place of the finished row, and the accepted ThreeNaps stays
        // where it was.
        Assert.Equal([FirstOfSeries + 1, ThreeNaps, TimedGame], Order());

        Play("tap UiWinPub/Close", "wait 1");
        OpenPub();
        // Sorting shows when the board is opened again: the accepted ThreeNaps now comes after
        // TimedGame, which is still free to take.
        Assert.Equal([FirstOfSeries + 1, TimedGame, ThreeNaps], Order());

        static IEnumerable<int> Order() =>
            Window<UiWinPub>().PubRequestList.GetItemDataDirectly()!.Cast<PubListItem.Data>().Select(row => row.Request.Spec.Id);
    }

    [Fact]
    public void AnAcceptedCommissionOutlivesTheDay()
    {
        EnterWith([FirstOfSeries], (realm, player) => realm.Rewards.Grant(player, new() { Items = realm.Rewards.Make(WantedItem, Wanted) }));
        OpenPub();
        Accept(FirstOfSeries);
        PubRequest accepted = Commission(FirstOfSeries);
        Play("skip 1d", "wait 5");
        Assert.Equal((1, accepted), (game.Proxy.Count("/pubrequest/refresh"), Commission(FirstOfSeries)));
        Kill(game);
        Play("skip 1d");
        OpenPub();
        // The count includes the call from before the restart, so 2 means one refresh for each
        // day.
        Until(() => game.Proxy.Count("/pubrequest/refresh") == 2);
        Play("wait 1");
        HandIn(FirstOfSeries);
    }

    [Fact]
    public void TheNextStepOfASeriesWaitsUntilItIsGivenUp()
    {
        const int next = FirstOfSeries + 1;
        EnterWith([next, ThreeNaps]);
        PubRequest step = Commission(next);
        OpenPub();
        Play("skip 1d", "wait 5");
        // The refresh count tells the renewals apart: 1 is the free one of the first day, 2 the
        // one bought with gems, 3 the free one after giving up. The step must outlast the first
        // two, though nobody has accepted it yet, and be missing after the third.
        Until(() => game.Proxy.Count("/pubrequest/refresh") == 1);
        Play("tap UiWinPub/Refresh", "tap UiWinSimpleConfirmUseGem/OK");
        Until(() => Pub.PubRequestRefreshed);
        Assert.Same(step, Commission(next));

        Accept(next);
        Tap(RowOf(next).DetailViewButton);
        Play("tap UiWinPopUpPubCommisionDetail/Give up", "tap UiWinSimpleConfirm/OK", "skip 1d", "wait 5");
        Until(() => game.Proxy.Count("/pubrequest/refresh") == 3);
        Play("wait 1");
        Assert.DoesNotContain(Pub.CurrentCommissionList, commission => commission.Spec.Id == next);
    }

    [Fact]
    public void WhoeverHasAcceptedEverythingFindsNewOnesTheNextDay()
    {
        EnterWith([1, 2, 3, 4, 5, 6, 7, 8]);
        OpenPub();
        for (int id = 1; id <= 8; id++)
        {
            // Started through the data manager instead of taps, one at a time: the wait for
            // IsPurchased ends one purchase before the next begins.
            Pub.StartCommission(Commission(id), Window<UiWinPub>().RefreshItems);
            Until(() => Commission(id).IsPurchased);
        }

        List<PubRequest> accepted = Pub.AcceptedCommissions;
        Play("skip 1d", "wait 5");
        Until(() => game.Proxy.Count("/pubrequest/refresh") == 1);
        Play("wait 1");
        Assert.Equal(accepted, Pub.AcceptedCommissions);
        Assert.True(Pub.CurrentCommissionList.Count > accepted.Count);
    }

    [Fact]
    public void NoGemsAreAskedForWhenEverybodyWhoCanComeIsOnTheBoardEvenIfAllIsDone()
    {
        EnterWith([], (realm, player) =>
        {
            PubRequestInfo pub = player.Account.PubRequestInfo;
            IEnumerable<PubRequestSpec> firstSteps = realm.Tables.PubRequests.SpecList.Where(row => row.QuestGroupLine == 1);
            pub.CurrentCommissionList = firstSteps.ToDictionary(_ => realm.NewId(), row => row.Id);
            pub.CompletedCommissionList = [.. pub.CurrentCommissionList.Keys];
        });
        OpenPub();
        Play("tap UiWinPub/Refresh");
        Dismiss(ConstString.UI_PubHasNoOtherRequests);
    }

    [Fact]
    public void TheOpenBoardSeesWhatARewardOnTopOfItHasBrought()
    {
        game.AllowDrift();
        EnterWith([FirstOfSeries]);
        Game.PlayerData.InventoryData.RemoveMiscItem(WantedItem, Owned);
        OpenPub();
        Accept(FirstOfSeries);
        Assert.False(RowOf(FirstOfSeries).CompleteButton.Active);

        UiWinSimpleNotification.CreateA1("A cart has come.");
        ItemGenBaseSpec wanted = Game.ItemGenSpec.FindBaseSpec(WantedItem)!;
        // The item arrives on the client alone, while a notification covers the board. Closing
        // that must make the board look at the bag again.
        Game.PlayerData.InventoryData.AddItem(Game.ItemGenSpec.CreateMiscItem(wanted, Wanted), isNew: true);
        Play("tap UiWinSimpleNotification/OK", "wait 1");
        Assert.True(RowOf(FirstOfSeries).CompleteButton.Active);
    }

    [Fact]
    public void OneRefreshCanBeBoughtBetweenTwoFreeOnes()
    {
        EnterWith([ThreeNaps]);
        long gems = PlayedGame.Account.GemCount;
        OpenPub();
        Assert.Equal("New in 14h 0m", Window<UiWinPub>().RemainTimeLabel.Text);
        Play("tap UiWinPub/Refresh", "tap UiWinSimpleConfirmUseGem/OK");
        Until(() => Pub.PubRequestRefreshed);
        Assert.Equal(gems - Game.QuillmoorConstantSpecManager.Constants.PubRequestRefreshGemCost, PlayedGame.Account.GemCount);
        // One refresh has been bought in this period, so the second is turned down without a call:
        // the count below is 2 with the bought one and the refused free one.
        Play("tap UiWinPub/Refresh");
        Dismiss(ConstString.UI_PubRequstRefreshLimitReached);

        List<PubRequest> bought = Pub.CurrentCommissionList;
        game.Proxy.Refuse("/pubrequest/refresh", ServerFailureType.PubRequest_AlreadyRefreshed);
        Play("skip 14h", "wait 5");
        Assert.Same(bought, Pub.CurrentCommissionList);
        Assert.Equal(2, game.Proxy.Count("/pubrequest/refresh"));

        game.Proxy.ClearRules();
        // A refused free refresh is tried again: after the skipped minute the third call has gone
        // out, and its success clears the flag that marks a bought refresh.
        Play("skip 1m", "wait 3");
        Assert.Equal((false, 3), (Pub.PubRequestRefreshed, game.Proxy.Count("/pubrequest/refresh")));
    }

    /// <summary>
    /// Moves the clock on by an hour so that the sleeper is ready to be woken, then finds the bed
    /// by ItemIndex; Single throws unless exactly one row has it.
    /// </summary>
    private static void WakeSleeper(int bed)
    {
        Play("skip 1h", "tap MenuCategory_Inn", "tap MenuItem_Bedroom", "wait Bed", "wait 1");
        Tap(Window<UiWinBedroom>().Owner.FindAll<UiBedItem>().Single(row => row.ItemIndex == bed).OnDoneButtonGroup);
        Play("tap UiWinPopUpUsingBedResult/OK", "tap UiWinBedroom/Close");
    }
}
