/*
 * Shows which attendance tier the guild reached yesterday and lets the player ask for the reward.
 * Create pushes the window, and Init fills it from the guild and the specs of its level.
 * ReachedTier decides both which tier is lit and how far the bar runs, so the two agree. The
 * reward itself is requested from the server, whose answer becomes a message.
 */
namespace Quillmoor;

/// <summary>What yesterday's attendance has earned each member.</summary>
public sealed partial class UiWinPopUpGuildAttendCheck : UiWindow
{
    public Label TitleLabel, TodayAttendCheckStatusLabel, YesterdayAttendCheckStatusLabel;
    public Label AttendRewardListButtonLabel, GetRewardButtonLabel, ConfirmButtonLabel;
    public ProgressBar ProgressBar;
    public UiGuildAttendReward[] RewardItems;

    /// <param name="specList">The tiers of the guild's level, the lowest first.</param>
    public static void Create(List<GuildAttendSpec> specList, GuildInfo guild)
    {
        UiWinPopUpGuildAttendCheck window = Push<UiWinPopUpGuildAttendCheck>();
        window.Init(specList, guild);
        window.Show();
    }

    /// <summary>The bar runs from the first tier to the last, with equal stretches between them.</summary>
    public static float ProgressOf(List<GuildAttendSpec> tiers, int attended)
    {
        int reached = ReachedTier(tiers, attended);
        // No tier is reached, or there are none at all.
        if (reached < 0) return 0;
        // Past the last tier there is no next one to measure against. This also catches a single
        // tier, for which the division below would be by zero.
        if (reached == tiers.Count - 1) return 1;
        int from = tiers[reached].AttendCheckedMembers, to = tiers[reached + 1].AttendCheckedMembers;
        // With tiers at 5, 10 and 20 and 12 attended, reached is 1 and the result is (1 + 2/10) /
        // 2 = 0.6. The next tier lies above attended, so to - from is at least 1. The cast keeps
        // the fraction from being cut to 0.
        return (reached + (float)(attended - from) / (to - from)) / (tiers.Count - 1);
    }

    public void OnClicked_AttendRewardListButton() => UiWinPopUpGuildAttendCheckList.Create();

    /// <summary>
    /// The server's answer decides whether a reward is due. The two expected refusals get their own
    /// message and no further failover; any other failure takes the default one. On success the
    /// mailbox is updated at once.
    /// </summary>
    public void OnClicked_GetRewardButton() => Game.Network.Guild.AttendReward(_ =>
    {
        GuildProcedure.Say(ConstString.UI_GuildAttendRewardReceived);
        Game.PlayerData.MailBox.UpdateNow();
    }, failure => failure switch
    {
        ServerFailureType.GuildAttendRewardIsNull => GuildProcedure.Refuse(ConstString.UI_CannotReceiveGuildAttendReward),
        ServerFailureType.AlreadyGuildAttendRewardReceived => GuildProcedure.Refuse(ConstString.UI_AlreadyGuildAttendRewardReceived),
        _ => FailoverActions.RunDefaultFailover,
    });

    /// <summary>
    /// The index of the highest tier reached, or -1 below the first. It counts on ascending tiers:
    /// with 5, 10 and 20, 4 gives -1 and 10 gives 1.
    /// </summary>
    private static int ReachedTier(List<GuildAttendSpec> tiers, int attended) => tiers.FindLastIndex(tier => tier.AttendCheckedMembers <= attended);

    private void Init(List<GuildAttendSpec> tiers, GuildInfo guild)
    {
        int yesterday = guild.LastAttendCheckedUserCount, members = guild.MemberInfos.Count;
        for (int i = 0; i < RewardItems.Length; i++)
        {
            RewardItems[i].Owner.Active = i < tiers.Count;
            // Only the highest tier reached is lit, not those below it; at -1 none is.
            if (i < tiers.Count) RewardItems[i].Init(tiers[i], isEnabled: i == ReachedTier(tiers, yesterday));
        }

        ProgressBar.Value = ProgressOf(tiers, yesterday);
        TitleLabel.Text = ConstString.UI_AttendReward;
        AttendRewardListButtonLabel.Text = ConstString.UI_GuildAttendRewardList;
        TodayAttendCheckStatusLabel.Text = string.Format(ConstString.UI_TodayAttendCheckStatusFormat, guild.AttendCheckedUserCount, members);
        YesterdayAttendCheckStatusLabel.Text = string.Format(ConstString.UI_YesterdayAttendCheckStatusFormat, yesterday, members);
        GetRewardButtonLabel.Text = ConstString.UI_GuildAttendCheck_GetReward;
        ConfirmButtonLabel.Text = ConstString.Confirm;
    }
}
