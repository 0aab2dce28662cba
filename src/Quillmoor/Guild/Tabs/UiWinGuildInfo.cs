/*
 * Shows a guild and lets the player sort its members, check in, open the shop and, as master,
 * rewrite the notice. Initialize takes a GuildInfo, which the other methods then read from info,
 * so it must run before any button is used. The sort buttons change the two sort fields and
 * rebuild the list through CreateMemberList. A check-in fetches the guild again and passes it back
 * through Initialize, while a new notice replaces info and redraws the notice alone.
 */
namespace Quillmoor;

/// <summary>The guild at a glance: its card, its notice, its members, and the daily check-in.</summary>
public sealed partial class UiWinGuildInfo : TabPage
{
    /// <summary>
    /// The first four values must keep the order of SortTypes, since the sort button uses the
    /// number as an index there. The names are also the keys for the button's caption, so renaming
    /// one, even to mend its spelling, needs the same change in the language data.
    /// </summary>
    public enum ListSortType
    {
        RecentPoint,
        RecendAttendCheck,
        InnLevel,
        LastLoginTime,
        MemberType,
    }

    /// <summary>The orders that the player can choose; they also break ties, in this order.</summary>
    private static readonly ListSortType[] SortTypes =
        [ListSortType.RecentPoint, ListSortType.RecendAttendCheck, ListSortType.InnLevel, ListSortType.LastLoginTime];

    public GuildIconHandler GuildIcon, FlagIcon;
    public Label GuildNameLabel, GuildMasterTitleLabel, GuildMasterNameLabel, GuildPointTextLabel, GuildPointLabel;
    public Label GuildExpTextLabel, GuildExpBarLabel;
    public ProgressBar GuildExpBar;
    public Label GuildNoticeTitleLabel, GuildNoticeLabel, NoticeModifyButtonLabel, NoticeModifyConfirmButtonLabel, NoticeModifyCancelButtonLabel;
    public InputField GuildNoticeInput;
    public SceneObject NoticeShowArea, NoticeModifyArea, NoticeModifyButton, OnlyMasterArea;
    public Label GuildMemberLabel, SortButtonLabel, ShopButtonLabel, AttendCheckButtonLabel;
    public Sprite SortTypeButtonSprite;
    public AdvenceListContent MemberList;

    private GuildInfo info = null!;
    /// <summary>
    /// Starts as RecentPoint, the value zero. Initialize leaves the sort fields alone, so a refresh
    /// keeps the player's order.
    /// </summary>
    private ListSortType currentSortType;
    private bool isDescendingSort = true;

    /// <summary>
    /// Sorts the given list in place, so the caller's own list changes its order.
    /// </summary>
    public static void SortMemberList(List<GuildMemberInfo> members, ListSortType type, bool isDescending)
    {
        // The chosen key comes first and the others follow as tie-breakers: InnLevel gives
        // InnLevel, RecentPoint, RecendAttendCheck, LastLoginTime.
        ListSortType[] keys = [type, .. SortTypes.Where(key => key != type)];
        // The first key that differs decides, and the direction turns tie-breakers too.
        // Descending, 50 against 30 compares as 1, becomes -1, and 50 goes first. Members equal in
        // every key give 0 and may land in either order.
        members.Sort((one, other) => (isDescending ? -1 : 1)
            * keys.Select(key => GetSortingValue(key, one).CompareTo(GetSortingValue(key, other))).FirstOrDefault(order => order != 0));
    }

    public void Initialize(GuildInfo shown)
    {
        info = shown;
        ShowCard();
        ShowNotice();
        GuildMemberLabel.Text = FactText.Of(ConstString.UI_GuildMember, info.MemberInfos.Count, info.MaxMemberCount);
        ShopButtonLabel.Text = ConstString.UI_GuildShop;
        AttendCheckButtonLabel.Text = ConstString.UI_AttendCheck;
        CreateMemberList(resetScroll: false);
    }

    public void OnClicked_SortTypeButton()
    {
        // Wraps round: from LastLoginTime, (3 + 1) % 4 = 0 leads back to RecentPoint.
        currentSortType = SortTypes[((int)currentSortType + 1) % SortTypes.Length];
        isDescendingSort = true;
        CreateMemberList(resetScroll: true);
    }

    public void OnClicked_DescendAscendButton()
    {
        isDescendingSort = !isDescendingSort;
        CreateMemberList(resetScroll: true);
    }

    public void OnClicked_NoticeModifyButton() => SetEditing(isEditing: true);

    public void OnClicked_NoticeCancelButton() => Owner.FindAbove<UiWindow>()!.LeaveUnlessWriting(EndEditing);

    public void OnClicked_NoticeConfirmButton()
    {
        string notice = GuildNoticeInput.Value;
        // A notice that breaks the rule is not sent, and the editor stays open with the text in
        // it.
        if (!TextRule.GuildNotice.Allows(notice))
        {
            GuildProcedure.Say(ConstString.UI_GuildNoticeInvalid);
            return;
        }

        Game.Network.Guild.ChangeGuildNotice(notice, changed =>
        {
            // The shared state is updated even if the page has gone by the time of the answer;
            // only the page's own fields and labels need it to exist.
            GuildProcedure.State.UpdateGuildInfo(changed);
            if (!this.Exists()) return;
            info = changed;
            EndEditing();
        });
    }

    public void OnClicked_GuildShopButton() => UiWinGuildShop.Create(info);

    /// <summary>
    /// After a check-in the guild is fetched again before the reward popup opens, because the popup
    /// reads the level from info. A player who has already checked in sees the same popup, with the
    /// guild as last shown, and no failure message.
    /// </summary>
    public void OnClicked_AttendCheckButton() => Game.Network.Guild.AttendCheck(_ => GuildProcedure.Fetch(this, guild =>
    {
        Initialize(guild);
        OpenAttendRewardPopup();
    }), failure =>
    {
        if (failure != ServerFailureType.AlreadyGuildAttendChecked) return FailoverActions.RunDefaultFailover;
        OpenAttendRewardPopup();
        return FailoverActions.NONE;
    });

    private void OpenAttendRewardPopup() => UiWinPopUpGuildAttendCheck.Create(Game.GuildAttendSpecManager.FindByLevel(info.Level), info);

    private void ShowCard()
    {
        GuildIcon.UpdateFrom(info.LogoID);
        FlagIcon.UpdateFrom(info.CountryCode);
        GuildNameLabel.Text = info.Name;
        GuildMasterTitleLabel.Text = ConstString.UI_GuildMasterTitle;
        GuildMasterNameLabel.Text = info.MasterUserName;
        GuildPointTextLabel.Text = ConstString.UI_GuildPointText;
        GuildPointLabel.Text = $"{info.GuildPoint:n0}";
        GuildExpTextLabel.Text = ShortLevel.Of(info.Level);
        int threshold = Game.GuildLevelSpecManager.ExpToNextLevel(info.Level);
        // A threshold below 1 means that there is no next level: the bar is full, and there is no
        // division by zero. Otherwise 250 of 1,000 gives 0.25.
        GuildExpBar.Value = threshold < 1 ? 1 : (float)info.GuildExp / threshold;
        GuildExpBarLabel.Text = threshold < 1 ? "MAX" : $"{info.GuildExp:n0}/{threshold:n0}";
    }

    private void ShowNotice()
    {
        GuildNoticeTitleLabel.Text = ConstString.UI_GuildNoticeSubTitle;
        NoticeModifyButtonLabel.Text = ConstString.Modify;
        NoticeModifyConfirmButtonLabel.Text = ConstString.Confirm;
        NoticeModifyCancelButtonLabel.Text = ConstString.Cancel;
        OnlyMasterArea.Active = GuildProcedure.IsPlayer(info.MasterUserName);
        GuildNoticeLabel.Text = info.Notice;

        // A notice that is being written outlives what lies on the window for a while.
        if (!NoticeModifyArea.Active) GuildNoticeInput.Value = info.Notice;
    }

    private void EndEditing()
    {
        // Must come before ShowNotice, which refills the input only when the editor is closed.
        // That is how a cancelled draft is dropped.
        SetEditing(isEditing: false);
        ShowNotice();
    }

    private void SetEditing(bool isEditing)
    {
        NoticeShowArea.Active = NoticeModifyButton.Active = !isEditing;
        NoticeModifyArea.Active = isEditing;
    }

    private void CreateMemberList(bool resetScroll)
    {
        SortTypeButtonSprite.SpriteName = isDescendingSort ? ClientConstants.SpriteName_DescendingButton : ClientConstants.SpriteName_AscendingButton;
        SortButtonLabel.Text = Game.SortTypeLang.FindByName(currentSortType.ToString());
        // Reorders the member list of the guild record itself; the rows below are then made in
        // that order.
        SortMemberList(info.MemberInfos, currentSortType, isDescendingSort);
        MemberList.SetData(
            [.. info.MemberInfos.Select(member => new UiGuildMemberListItem.Data(ForMemberManage: false, currentSortType, member))],
            resetScroll);
    }

    /// <summary>
    /// Every key becomes a long, so that one comparison serves them all. Login times are turned to
    /// UTC first, so that times of different kinds compare rightly.
    /// </summary>
    private static long GetSortingValue(ListSortType type, GuildMemberInfo member) => type switch
    {
        ListSortType.RecentPoint => member.RecentGuildPoint,
        ListSortType.RecendAttendCheck => member.RecentAttendCheckCount,
        ListSortType.InnLevel => member.AccountLevel,
        _ => member.LastLoginTime.ToUniversalTime().Ticks,
    };
}
