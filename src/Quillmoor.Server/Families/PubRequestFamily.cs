/*
 * Runs the pub's board of commissions through collections on the account that share instance ids:
 * the current board, the accepted, the completed and the canceled. Refresh redraws the board,
 * Start accepts from it, and Count or WinGame moves the progress that Complete checks before it
 * takes the wanted items and pays. Completed and canceled marks last until the next refresh, while
 * finished unique requests are remembered beyond it and kept out of later draws. A step of a
 * series puts the following one on the board when it is completed.
 */
using static Orvane.Network.API.Definitions.Types.ServerFailureType;

namespace Quillmoor.Server.Families;

/// <summary>The pub's commissions: a list of which all that is not accepted is drawn anew with each day, counted here, and paid once.</summary>
internal sealed class PubRequestFamily(Realm realm) : Family(realm)
{
    /// <summary>
    /// Leaves an existing state alone. A new one is due at once, so the first free refresh needs no
    /// waiting.
    /// </summary>
    public override void Prepare(Player player) => player.Account.PubRequestInfo ??= new()
    {
        NextFreeCommissionTime = Clock.Now,
        CurrentCommissionList = [],
        PurchasedCommissionList = [],
        CompletedCommissionList = [],
        CanceledCommissionList = [],
        ClearedUniqueRequests = [],
    };

    public override void AtLogin(Player player)
    {
        PubRequestInfo pub = player.Account.PubRequestInfo;
        // Older games waited a whole day from the last visit.
        if (pub.NextFreeCommissionTime > Clock.NextMidnight) pub.NextFreeCommissionTime = Clock.NextMidnight;
        Dictionary<long, PurchasedPubRequestInfo> accepted = pub.PurchasedCommissionList;
        // A game that was left unfinished loses its acceptance but stays on the board, to be
        // started again. A .NET dictionary allows removing while it is enumerated; adding here
        // would throw.
        foreach ((long id, PurchasedPubRequestInfo commission) in accepted)
        {
            if (IsUnfinishedGame(commission)) accepted.Remove(id);
        }
    }

    public override void Count(Player player, Deed deed)
    {
        if (!deed.CountsForCommissions()) return;
        foreach (PurchasedPubRequestInfo commission in player.Account.PubRequestInfo.PurchasedCommissionList.Values)
        {
            PubRequestSpec? spec = Tables.PubRequests.FindRequestByIndex(commission.RequestSpecIndex);
            // The spec is null when the table no longer has the request, and is passed on as such.
            commission.CurrentProgress = RequestRules.Advance(spec, commission.CurrentProgress, deed, HoldingsOf(player));
        }
    }

    /// <summary>
    /// Accepted commissions stay, and take no place from the new ones. Who was on the board comes again when nobody new is left.
    /// A paid refresh leaves the time of the next free one as it is.
    /// </summary>
    [Operation("/pubrequest/refresh")]
    public RefreshPubRequestResultInfo Refresh(Player player, RefreshPubRequestInfo request)
    {
        AccountInfo account = player.Account;
        PubRequestInfo pub = account.PubRequestInfo;
        // Must be worked out before the completed and canceled lists are cleared below, because
        // IsKept reads them. Besides the accepted ones it keeps later steps of a series that are
        // still open.
        Dictionary<long, int> kept = pub.CurrentCommissionList.Where(IsKept).ToDictionary();
        // The number of new commissions to draw; kept ones come on top.
        int places = Tables.PubRequests.GetRequestMax(PubLevel(player));
        bool isPaid = request.UseGem != 0;
        bool isDue = pub.NextFreeCommissionTime <= Clock.Now + ServerClock.Tolerance;
        // A paid refresh asks only whether one was already bought, a free one only whether its
        // time has come.
        Require.That(isPaid ? !account.PubRequestRefreshed : isDue, PubRequest_AlreadyRefreshed);
        List<int> seen = player.Record<Board>("pub-board").Seen;
        // Moves the present board to the end of the list, so the front holds those seen longest
        // ago. With 9 seen and 4 of them on the board, the loop below may forget 3, then 1, then
        // 1, and stops there, so the present board is not forgotten.
        seen.RemoveAll(pub.CurrentCommissionList.ContainsValue);
        seen.AddRange(pub.CurrentCommissionList.Values);
        // Half of them at once, or the same ones would always come together.
        while (seen.Count - pub.CurrentCommissionList.Count is > 0 and var away && Appearing(account, seen).Count < places)
            seen.RemoveRange(0, (away + 1) / 2);
        // Only those not seen lately. This may be fewer than there are places; the rest are filled
        // in further down.
        List<PubRequestSpec> drawn = Draw(Appearing(account, seen), places);
        if (isPaid)
        {
            // The client names the price it showed, and a different one is refused rather than
            // charged.
            Require.That(request.UseGem == Tables.Constants.PubRequestRefreshGemCost, InvalidMoneyAmount);
            // A paid refresh has to bring at least one commission not seen lately. This is checked
            // before the gems are taken.
            Require.That(drawn.Count > 0, PubRequest_AlreadyRefreshed);
            Wallet.Pay(player, CostType.Gem, request.UseGem);
        }
        else
        {
            // A client that is a moment early has begun the new day.
            pub.NextFreeCommissionTime = CommonCalculator.NextDailyMissionStartTime(Clock.Now + ServerClock.Tolerance);
        }

        // Bars a second paid refresh; the next free one sets it back to false.
        account.PubRequestRefreshed = isPaid;
        // Fills the places still empty from all but the kept and the just drawn, so here recently
        // seen ones can return. With 5 places and 3 drawn, 2 more are sought.
        drawn.AddRange(Draw(Appearing(account, kept.Values.Concat(drawn.Select(spec => spec.Id))), places - drawn.Count));
        foreach (PubRequestSpec spec in drawn) kept.Add(Realm.NewId(), spec.Id);
        pub.CurrentCommissionList = kept;
        // Drops acceptances whose commission is no longer on the board, such as those whose
        // request has left the table.
        pub.PurchasedCommissionList = pub.PurchasedCommissionList.Where(accepted => kept.ContainsKey(accepted.Key)).ToDictionary();
        // The ids in these two lists have left the board by now, so the marks have nothing left to
        // refer to.
        pub.CompletedCommissionList.Clear();
        pub.CanceledCommissionList.Clear();
        return new() { CommissionList = pub.CurrentCommissionList, NextFreeCommissionTime = pub.NextFreeCommissionTime };

        // The next step of a series would never come again.
        bool IsKept(KeyValuePair<long, int> commission) => Tables.PubRequests.FindRequestByIndex(commission.Value) is { } spec
            && (pub.PurchasedCommissionList.ContainsKey(commission.Key) || (spec.QuestGroupLine > 1
                && !pub.CompletedCommissionList.Contains(commission.Key) && !pub.CanceledCommissionList.Contains(commission.Key)));
    }

    [Operation("/pubrequest/start")]
    public StartPubRequestResultInfo Start(Player player, StartPubRequestInfo request)
    {
        PubRequestInfo pub = player.Account.PubRequestInfo;
        long id = request.InstanceID;
        PubRequestSpec spec = OpenCommission(pub, id);
        // Nobody may have told us of a lost game.
        PurchasedPubRequestInfo? accepted = pub.PurchasedCommissionList.GetValueOrDefault(id);
        // Starting twice is refused, except for a game that isn't won yet, which begins anew.
        Require.That(accepted is null || IsUnfinishedGame(accepted), InvalidOperation);
        // A canceled commission may be taken up again. Without this its mark would remain, and
        // Refresh would treat it as given up once it is no longer accepted.
        pub.CanceledCommissionList.Remove(id);
        pub.PurchasedCommissionList[id] = new()
        {
            InstanceID = id,
            RequestSpecIndex = spec.Id,
            RequestType = spec.RequestType,
            RequestEndTime = Clock.Now.AddSeconds(spec.RunningTime),
        };
        return new() { InstanceID = id };
    }

    /// <summary>The taps of a game in the inn are seen by the client alone, which tells when it is won.</summary>
    [Operation("/pubrequest/updatecount")]
    public void WinGame(Player player, long instanceId)
    {
        PurchasedPubRequestInfo? accepted = player.Account.PubRequestInfo.PurchasedCommissionList.GetValueOrDefault(instanceId);
        PubRequestSpec? spec = Tables.PubRequests.FindRequestByIndex(Require.Present(accepted, PubRequestNotStarted).RequestSpecIndex);
        // Fails for a missing spec too, since null doesn't equal Playing.
        Require.That(spec?.RequestType == PubRequestType.Playing, WrongPubRequestType);
        // Only fills the progress up to the goal; the reward still has to be fetched through
        // Complete.
        accepted.CurrentProgress = spec.PlayingSpec.ClearConditionNum;
    }

    [Operation("/pubrequest/complete")]
    public CompletePubRequestResultInfo Complete(Player player, CompletePubRequestInfo request)
    {
        PubRequestInfo pub = player.Account.PubRequestInfo;
        PubRequestSpec spec = OpenCommission(pub, request.InstanceID);
        int progress = TakeAccepted(pub, request.InstanceID).CurrentProgress;
        Require.That(RequestRules.IsCompleted(spec, progress, HoldingsOf(player)), PubRequestNotCleared);
        foreach ((int item, int count) in RequestRules.ItemsWanted(spec)) Inventory.Take(player, item, count);
        // From here on OpenCommission refuses this id, so it can be neither started nor paid
        // again.
        pub.CompletedCommissionList.Add(request.InstanceID);
        if (spec.AppearType is PubRequestAppearType.UniqueMainScenario or PubRequestAppearType.UniqueStageClear)
            pub.ClearedUniqueRequests.Add(spec.Id);
        Progress.Report(player, QuestSpec.MissionTypes.CompletedPubRequestCount);

        CompletePubRequestResultInfo result = Pay(player, spec);
        // The next step takes the place of this one under a new id and has to be started like any
        // other. The last step finds no row, and its commission stays on the board as completed.
        if (Tables.PubRequests.SpecList.Find(row => row.QuestGroup == spec.QuestGroup && row.QuestGroupLine == spec.QuestGroupLine + 1) is { } next)
        {
            result.NextRequestInstanceID = Realm.NewId();
            result.NextRequestSpecIndex = next.Id;
            pub.CurrentCommissionList.Remove(request.InstanceID);
            pub.CurrentCommissionList.Add(result.NextRequestInstanceID, next.Id);
        }

        return result;
    }

    [Operation("/pubrequest/cancel")]
    public CompletePubRequestResultInfo Cancel(Player player, CompletePubRequestInfo request)
    {
        TakeAccepted(player.Account.PubRequestInfo, request.InstanceID);
        // The commission stays on the board, but the mark means that even a later step of a series
        // is dropped at the next refresh unless it is started again.
        player.Account.PubRequestInfo.CanceledCommissionList.Add(request.InstanceID);
        return new() { RewardItems = [] };
    }

    /// <summary>
    /// Gives up the acceptance without a canceled mark, so a lost game can be tried again and a
    /// series isn't broken off.
    /// </summary>
    [Operation("/pubrequest/fail")]
    public void Fail(Player player, long instanceId) =>
        Require.That(TakeAccepted(player.Account.PubRequestInfo, instanceId).RequestType == PubRequestType.Playing, WrongPubRequestType);

    private bool IsUnfinishedGame(PurchasedPubRequestInfo accepted) =>
        RequestRules.IsUnfinishedGame(Tables.PubRequests.FindRequestByIndex(accepted.RequestSpecIndex), accepted.CurrentProgress);

    /// <summary>
    /// Looks up and removes in one step, so a second call for the same id ends in
    /// PubRequestNotStarted.
    /// </summary>
    private static PurchasedPubRequestInfo TakeAccepted(PubRequestInfo pub, long id)
    {
        Require.That(pub.PurchasedCommissionList.Remove(id, out PurchasedPubRequestInfo? accepted), PubRequestNotStarted);
        return accepted;
    }

    private static int PubLevel(Player player) => Require.Present(Floors.Find(player, LevelType.Pub), NoLevel).Level;

    /// <summary>One that is on the list and has not been handed in.</summary>
    private PubRequestSpec OpenCommission(PubRequestInfo pub, long id)
    {
        Require.That(!pub.CompletedCommissionList.Contains(id), AlreadyCleared);
        // An id that isn't on the board looks up request 0, so the refusal depends on the table
        // having no such row.
        return Require.Present(Tables.PubRequests.FindRequestByIndex(pub.CurrentCommissionList.GetValueOrDefault(id)),
            PubRequest_WrongCommissionSpec);
    }

    /// <summary>
    /// Leaves out both the ids passed in and the unique requests already finished.
    /// </summary>
    private List<PubRequestSpec> Appearing(AccountInfo account, IEnumerable<int> listed) =>
        Tables.PubRequests.FindAppearing(account.ClearedScenarioDungeonStageNames, listed.Concat(account.PubRequestInfo.ClearedUniqueRequests));

    /// <summary>
    /// Draws without putting back, weighted by RequestFrequency. Asked for 5 out of 3, it returns
    /// all 3.
    /// </summary>
    private List<PubRequestSpec> Draw(List<PubRequestSpec> from, int count)
    {
        List<PubRequestSpec> drawn = [];
        while (drawn.Count < count && drawn.Count < from.Count)
            drawn.Add(Rewards.Draw(from.Except(drawn), spec => spec.RequestFrequency));
        return drawn;
    }

    private CompletePubRequestResultInfo Pay(Player player, PubRequestSpec spec)
    {
        // The percentage is a fraction: 50 gold at 0.25 makes 12.5, which becomes 12, because
        // MathF.Round takes halves to the even number.
        int bonus = (int)MathF.Round(spec.DefaultRewardGold * Tables.PubRequests.GetAdditionalRewardGoldPercentage(PubLevel(player)));
        Granted granted = Rewards.Grant(player, new()
        {
            Money = { [CostType.Gold] = spec.DefaultRewardGold + bonus },
            Experience = spec.PlayerExp,
            Items = [.. RequestRules.ItemsPaid(spec).SelectMany(slot => Rewards.Make(slot.Item, slot.Count))],
        });
        // Base and bonus were granted as one sum and are told apart only for the client.
        return new() { RewardGold = spec.DefaultRewardGold, RewardBonusGold = bonus, RewardAccountExp = spec.PlayerExp, RewardItems = granted.Items };
    }

    /// <summary>
    /// Holds the ids of requests, not of their instances, as those are new with each draw.
    /// </summary>
    private sealed class Board
    {
        /// <summary>The longest ago first.</summary>
        public List<int> Seen { get; set; } = [];
    }
}
