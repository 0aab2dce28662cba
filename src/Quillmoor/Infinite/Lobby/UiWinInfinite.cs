/*
 * Runs the home window of the endless dungeon. Create fetches the status and then the leaders, and
 * Open pushes the window, fills it through Init and shows it. Init is also the way back in for a
 * reset round and for a new day, so what depends on the status is drawn there. EachFrame watches
 * for the end of the day and fetches again. The round rows hold the round numbers, and the status
 * decides which of them are played.
 */
namespace Quillmoor;

/// <summary>The home of the endless dungeon: the day's leaders, the player's rounds, the rewards, the shop and the way in.</summary>
public sealed partial class UiWinInfinite : UiWindow
{
    /// <summary>
    /// Ranks count from 0, so 0 to 29 are 30 places.
    /// </summary>
    private const int LastShownRank = 29, NoRound = -1;

    /// <summary>The server must have passed midnight too when it is asked about the new day.</summary>
    private static readonly TimeSpan AfterMidnight = TimeSpan.FromSeconds(2);

    public Label MainTitleLabel, RankingTitleLabel, EmptyLabel, MyInfoTitleLabel, TodayTitleLabel, RoundTitleLabel;
    public Label RankRewardListButtonLabel, FirstClearRewardListButtonLabel, ShopButtonLabel, RoundEnterLabel;
    public Label MyRankingTitleLabel, MyScoreTitleLabel, MyWaveTitleLabel, MyRankingLabel, MyScoreLabel, MyWaveLabel;
    public AdvenceListContent RankingList;
    public Button EnterButton;
    public UiInfiniteInfoUpdater InfiniteInfoUpdator;
    public UiWinInfiniteRoundInfo[] RoundInfo;

    /// <summary>
    /// Kept so that a reset can redraw the window before the new ranking has come.
    /// </summary>
    private InfiniteRankerShortProfile[] currentLeaderboard = [];
    /// <summary>
    /// The day for which EachFrame has already sent a request. Without it a request would go out in
    /// each frame until the answer arrives.
    /// </summary>
    private (string Season, UTCDateTime End)? askedAbout;

    /// <summary>Shared with the windows that are opened from here.</summary>
    public InfiniteStatusInfo? currentStatus { get; private set; }

    public static void Create() => Fetch(Open);

    /// <summary>The round that would be played next; below 1 when none is left.</summary>
    public int GetAvailableRound() => Array.Find(RoundInfo, row => !IsPlayed(row.Round))?.Round ?? NoRound;

    public void OnEnterButtonClicked()
    {
        int round = GetAvailableRound();
        if (round == NoRound) UiWinSimpleNotification.CreateA1(ConstString.UI_Infinite_UnavailableRound);
        else UiWinPopupInfiniteDungeonPartySelection.Create(currentStatus!, Game.InfiniteDungeonDataManager.GetStageSpec(), round);
    }

    /// <summary>
    /// The price is read once, so the sum that is confirmed is also the sum that is paid.
    /// </summary>
    public void OnResetButtonClicked(UiWinInfiniteRoundInfo roundInfo)
    {
        if (!IsPlayed(roundInfo.Round))
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_Infinite_UnavailableResetRound);
            return;
        }

        int gems = Game.QuillmoorConstantSpecManager.Constants.InfiniteResetRoundGemCost;
        UiWinSimpleConfirmUseGem.Create(gems, ConstString.UI_Infinite_ResetRoundQuestion, Reset, cancelHandler: null);

        // Gems are taken off in the answer to the request, not when the question is confirmed. The
        // round is shown as free at once beside the old leaders; the ranking is then fetched, as
        // the reset may have changed it.
        void Reset() => Game.Network.Infinite.ResetRound(roundInfo.Round, status =>
        {
            AccountProcedure.Pay(CostType.Gem, gems);
            Init(status, currentLeaderboard);
            UiWinSimpleNotification.CreateA1(ConstString.UI_Infinite_ResetRoundComplete);
            Game.Network.Infinite.SelectLeaderboard(0, LastShownRank, leaders => Init(status, leaders));
        });
    }

    public void OnRankRewardListButtonClicked() => UiWinPopupInfiniteRankRewardInfo.Create(currentStatus);

    public void OnFirstClearRewardListButtonClicked() => UiWinPopupInfiniteFirstClearRewardInfo.Create(currentStatus);

    public void OnShopButtonClicked() => UiWinInfiniteShop.Create();

    /// <summary>
    /// The help takes its heading from the title label, which Created has filled.
    /// </summary>
    public void OnMoreInfoButtonClicked() => UiWinMoreInfo.Create(MainTitleLabel.Text, "Battle_Infinite");

    protected override void Created()
    {
        MainTitleLabel.Text = ConstString.UI_Infinite_Title;
        RankingTitleLabel.Text = ConstString.UI_Infinite_RankingTitle;
        MyInfoTitleLabel.Text = ConstString.UI_Infinite_MyInfoTitle;
        RankRewardListButtonLabel.Text = ConstString.UI_Infinite_RankRewardPopupTitle;
        FirstClearRewardListButtonLabel.Text = ConstString.UI_Infinite_FirstClearRewardPopupTitle;
        ShopButtonLabel.Text = ConstString.UI_InfiniteShop_Title;
        TodayTitleLabel.Text = ConstString.UI_Infinite_TodayTitle;
        RoundTitleLabel.Text = ConstString.UI_Infinite_RoundTitle;
        MyRankingTitleLabel.Text = ConstString.UI_Infinite_MyRankingTitle;
        MyScoreTitleLabel.Text = ConstString.UI_Infinite_MyScoreTitle;
        MyWaveTitleLabel.Text = ConstString.UI_Infinite_MyWaveTitle;
    }

    /// <summary>Looks once for the new day when this one ends, and once for any day to which the player's record doesn't belong.</summary>
    protected override void EachFrame()
    {
        // An answer with the same season and end matches the pair and asks nothing more. A new end
        // makes a different pair, so the next day is asked about in its turn.
        if (currentStatus is not { } status || askedAbout == (status.CurrentSeasonID, status.SeasonEndTime)) return;
        // A day that ends at 00:00:00 is asked about from 00:00:02 on. A record from another
        // season doesn't wait for that.
        if (status.SeasonID == status.CurrentSeasonID && TimeManager.Now < status.SeasonEndTime + AfterMidnight) return;
        askedAbout = (status.CurrentSeasonID, status.SeasonEndTime);
        Fetch(Init);
    }

    /// <summary>The first look at a new day brings the reward of the last one by mail.</summary>
    private static void Fetch(Action<InfiniteStatusInfo, InfiniteRankerShortProfile[]> fetched) => Game.Network.Infinite.Status(status =>
    {
        Game.PlayerData.MailBox.UpdateNow();
        // The second request is sent from the answer to the first, so the receiver gets status and
        // leaders together.
        Game.Network.Infinite.SelectLeaderboard(0, LastShownRank, leaders => fetched(status, leaders));
    });

    /// <summary>
    /// Push has to come first, because Init does nothing for a window that isn't in the stack.
    /// </summary>
    private static void Open(InfiniteStatusInfo status, InfiniteRankerShortProfile[] leaderboard)
    {
        UiWinInfinite window = Push<UiWinInfinite>();
        window.Init(status, leaderboard);
        window.Show();
    }

    /// <summary>
    /// A missing status, list or round counts as not played, and so does a score below 0. A score
    /// of 0 is a played round.
    /// </summary>
    private bool IsPlayed(int round) => currentStatus?.Records?.GetValueOrDefault(round) is { Score: >= 0 };

    /// <summary>The answer may come when the window has been closed.</summary>
    private void Init(InfiniteStatusInfo status, InfiniteRankerShortProfile[] leaderboard)
    {
        if (!IsInStack) return;
        currentStatus = status;
        currentLeaderboard = leaderboard;
        InfiniteInfoUpdator.UpdateForm(status, isHonorArena: false);
        EmptyLabel.Text = currentLeaderboard.Length == 0 ? ConstString.UI_Infinite_EmptyLeaderBoard : "";
        RankingList.SetData([.. currentLeaderboard], resetScroll: true);
        InfiniteTexts.ShowDay(status, MyRankingLabel, MyScoreLabel, MyWaveLabel);
        // The index starts at 0 and rounds at 1. This must run before GetAvailableRound, which
        // reads the numbers that SetInfo gives the rows.
        foreach ((int index, UiWinInfiniteRoundInfo row) in RoundInfo.Index()) row.SetInfo(index + 1, status);
        int next = GetAvailableRound();
        // OnEnterButtonClicked answers a press in this state with a notice.
        EnterButton.LooksOff = next == NoRound;
        RoundEnterLabel.Text =
            next == NoRound ? ConstString.BattleMenu_DungeonsEnterButtonLabel : string.Format(ConstString.UI_Infinite_RoundEnter, next);
    }
}
