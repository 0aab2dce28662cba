namespace Quillmoor;

/// <summary>What yesterday's attendance has earned each member.</summary>
public sealed partial class UiWinPopUpGuildAttendCheck : UiWindow
{
    public Label TitleLabel, TodayAttendCheckStatusLabel, YesterdayAttendCheckStatusLabel;
    public Label AttendRewardListButtonLabel, GetRewardButtonLabel, ConfirmButtonLabel, NoRewardLabel;
    public SceneObject GetRewardButton, ConfirmButton;
    public ProgressBar ProgressBar;
    public UiGuildAttendReward[] RewardItems;

    private GuildInfo guild = null!;

    /// <param name="specList">The tiers of the guild's level, the lowest first.</param>
    public static void Create(List<GuildAttendSpec> specList, GuildInfo guild)
    {
        UiWinPopUpGuildAttendCheck window =
            MainUiConnector.Instance.WindowStack.PushWindow<UiWinPopUpGuildAttendCheck>(UiWindowStack.WinPrefabPath_WinPopUpGuildAttendCheck);
        window.guild = guild;
        window.Init(specList);
        window.Show();
    }

    /// <summary>The bar runs from the first tier to the last, with equal stretches between them.</summary>
    public static float ProgressOf(List<GuildAttendSpec> tiers, int attended)
    {
        int reached = ReachedTier(tiers, attended);
        if (reached < 0) return 0;
        if (reached == tiers.Count - 1) return 1;
        int from = tiers[reached].AttendCheckedMembers, to = tiers[reached + 1].AttendCheckedMembers;
        return (reached + (float)(attended - from) / (to - from)) / (tiers.Count - 1);
    }

    public void OnClicked_AttendRewardListButton() => UiWinPopUpGuildAttendCheckList.Create();

    public void OnClicked_GetRewardButton() => GameInstance.Instance.Network.Guild.AttendReward(_ =>
    {
        GuildProcedure.Say(ConstString.UI_GuildAttendRewardReceived);
        GameInstance.Instance.PlayerData.MailBox.UpdateNow();
        ShowAsTaken();
    }, failure =>
    {
        if (failure == ServerFailureType.GuildAttendRewardIsNull) return GuildProcedure.Refuse(ConstString.UI_CannotReceiveGuildAttendReward);
        if (failure != ServerFailureType.AlreadyGuildAttendRewardReceived) return FailoverActions.RunDefaultFailover;
        ShowAsTaken();
        return GuildProcedure.Refuse(ConstString.UI_AlreadyGuildAttendRewardReceived);
    });

    private static int ReachedTier(List<GuildAttendSpec> tiers, int attended) => tiers.FindLastIndex(tier => tier.AttendCheckedMembers <= attended);

    private void ShowAsTaken()
    {
        guild.NextAttendRewardTime = CommonCalculator.NextDailyMissionStartTime(GameInstance.Instance.NetworkEnvironment.DoneAt);
        if (!this.Exists()) return;
        OfferReward(ConstString.UI_AlreadyGuildAttendRewardReceived);
        Owner.Find<FittedSheet>()!.Arrange();
    }

    /// <param name="refusal">Why there is nothing to collect; empty when there is.</param>
    private void OfferReward(string refusal)
    {
        NoRewardLabel.Text = refusal;
        NoRewardLabel.Owner.Active = refusal.Length > 0;
        GetRewardButton.Active = refusal.Length == 0;
        if (refusal.Length > 0) ConfirmButton.At(0, 0);
    }

    private void Init(List<GuildAttendSpec> tiers)
    {
        int yesterday = guild.LastAttendCheckedUserCount, members = guild.MemberInfos.Count;
        for (int i = 0; i < RewardItems.Length; i++)
        {
            RewardItems[i].Owner.Active = i < tiers.Count;
            if (i < tiers.Count) RewardItems[i].Init(tiers[i], isEnabled: i == ReachedTier(tiers, yesterday));
        }

        ProgressBar.Value = ProgressOf(tiers, yesterday);
        TitleLabel.Text = ConstString.UI_AttendReward;
        AttendRewardListButtonLabel.Text = ConstString.UI_GuildAttendRewardList;
        TodayAttendCheckStatusLabel.Text = string.Format(ConstString.UI_TodayAttendCheckStatusFormat, guild.AttendCheckedUserCount, members);
        YesterdayAttendCheckStatusLabel.Text = string.Format(ConstString.UI_YesterdayAttendCheckStatusFormat, yesterday, members);
        GetRewardButtonLabel.Text = ConstString.UI_GuildAttendCheck_GetReward;
        ConfirmButtonLabel.Text = ConstString.Confirm;
        if (guild.NextAttendRewardTime > TimeManager.Now) OfferReward(ConstString.UI_AlreadyGuildAttendRewardReceived);
        else OfferReward(ReachedTier(tiers, yesterday) < 0 ? ConstString.UI_CannotReceiveGuildAttendReward : "");
    }
}
