namespace Quillmoor;

/// <summary>The home of either arena: the player's season, the leaders, the reward at stake, the tickets and the way into a fight.</summary>
public abstract partial class ArenaHomeWindow : UiWindow
{
    private const int LastShownRank = 29, WholeShare = 10000;

    /// <summary>The server must have passed the end too when it is asked about the next season.</summary>
    private static readonly TimeSpan AfterSeason = TimeSpan.FromSeconds(2);

    public Label MainTitleLabel, RankingTitleLabel, EmptyLabel, ArenaRecordTitleLabel, PointToNextRewardLabel;
    public Label RewardListButtonLabel, EnterButtonLabel;
    public AdvenceListContent RankingList;
    public SceneObject DisableObjectForFirstRanker;
    public UIArenaRewardInfo CurrentReward, NextReward;
    public UIArenaInfoUpdater ArenaInfoUpdator;
    public UIArenaKeyInfoUpdater ArenaKeyInfoUpdator;

    /// <summary>Shared with the panels and with the popups that are opened from here.</summary>
    public ArenaStatusInfo currentStatus { get; private set; } = null!;

    private UTCDateTime? endedSeason;

    protected abstract bool IsHonorArena { get; }

    protected virtual string NoLeadersText => ConstString.UI_PvP_EmptyLeaderBoard;

    protected abstract string HelpId { get; }

    public void OnClickConfirm()
    {
        if (ArenaProcedure.CheckSeasonOpen(currentStatus)) OpenPartySelection();
    }

    public abstract void OnClickShowRewardInfo();

    public void OnMoreInfoButtonClicked() => UiWinMoreInfo.Create(MainTitleLabel.Text, HelpId);

    public void OnArenaTicketRefillButtonClicked() => ArenaProcedure.ArenaTicketRefill(currentStatus, IsHonorArena, ShowStatus);

    /// <summary>Settles what the server still owes, and fetches the leaders.</summary>
    protected static void Fetch(bool isHonorArena, Action<ArenaStatusInfo, ArenaRankerShortProfile[]> fetched) => ArenaProcedure.SettleStatus(
        isHonorArena, status => new ArenaService(isHonorArena).SelectLeaderboard(0, LastShownRank, leaders => fetched(status, leaders)));

    protected abstract void OpenPartySelection();

    /// <summary>The player's tier, if they have one, and the next better, if there is one.</summary>
    protected abstract (Tier? Current, Tier? Next) FindTiers();

    protected (Tier? Current, Tier? Next) FindTiers<TRanking, TScore>(RankRewardSpecManager<TRanking, TScore> rewards, Func<TRanking, Tier> tierOf)
        where TRanking : class
        where TScore : class
    {
        TRanking? current = rewards.TryGetRewardFromRank(currentStatus.Rank, currentStatus.TotalRank);
        TRanking? next = rewards.TryGetNextRankingData(current, currentStatus.TotalRank);
        return (current is null ? null : tierOf(current), next is null ? null : tierOf(next));
    }

    protected void Open(string title, ArenaStatusInfo status, ArenaRankerShortProfile[] leaderboard)
    {
        MainTitleLabel.Text = title;
        RankingTitleLabel.Text = ConstString.UI_PvP_RankingInfoTitle;
        ArenaRecordTitleLabel.Text = ConstString.UI_PvP_MyInfoTitle;
        RewardListButtonLabel.Text = ConstString.UI_Pvp_RewardPopUpTitle;
        EnterButtonLabel.Text = ConstString.BattleMenu_DungeonsEnterButtonLabel;
        ShowSeason(status, leaderboard);
        Show();
    }

    /// <summary>Looks once for the next season when this one ends, which also brings the reward of the last one by mail.</summary>
    protected override void EachFrame()
    {
        if (currentStatus is not { SeasonEndTime: var end } || endedSeason == end || TimeManager.Now < end + AfterSeason) return;
        endedSeason = end;
        Fetch(IsHonorArena, (status, leaderboard) =>
        {
            if (IsInStack) ShowSeason(status, leaderboard);
        });
    }

    private void ShowSeason(ArenaStatusInfo status, ArenaRankerShortProfile[] leaderboard)
    {
        EmptyLabel.Text = leaderboard.Length == 0 ? NoLeadersText : "";
        RankingList.SetData([.. leaderboard], resetScroll: true);
        ShowStatus(status);
    }

    private void ShowStatus(ArenaStatusInfo status)
    {
        currentStatus = status;
        ArenaInfoUpdator.UpdateForm(status, IsHonorArena);
        ArenaKeyInfoUpdator.UpdateForm(status);
        (Tier? current, Tier? next) = FindTiers();
        CurrentReward.Init(current?.Reward, isNext: false, IsHonorArena);
        DisableObjectForFirstRanker.Active = next is not null;
        CurrentReward.Owner.At(next is null ? 0 : -RewardX, 0);
        if (next is null) return;
        NextReward.Init(next.Reward, isNext: true, IsHonorArena);
        long lastRank = next.Type == RankingRewardDataRankType.Percentage ? next.Ranking * status.TotalRank / WholeShare : next.Ranking - 1;
        PointToNextRewardLabel.Text =
            current is null ? ConstString.UI_Pvp_Applies : string.Format(ConstString.UI_Pvp_PlusRankFormat, status.Rank - lastRank);
    }

    /// <summary>A row of either arena's rewards by rank.</summary>
    protected sealed record Tier(RankingRewardDataRankType Type, long Ranking, int Reward);
}
