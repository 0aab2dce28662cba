/*
 * Shows the player's own invitation code and the rewards for it, and searches for the owner of a
 * code the player was given. Init fills the whole page and can be repeated; it also decides
 * whether a code may still be entered. A search goes through FriendProcedure.CheckInviteCode to
 * the inherited ShowFound, and the found entry gets Init as its callback, so the page redraws
 * itself when that entry is done.
 */
namespace Quillmoor;

/// <summary>The player's own invitation code with what it earns, and the search for the code of who has invited the player.</summary>
public sealed class UIFriendRecommend : UIFriendSearchPage<UIFriendRecommendItem>
{
    public Label MyCodeTextLabel, MyCodeLabel, CopyButtonLabel, AlreadyCodeInputLabel, BackButtonLabel;
    public SceneObject CodeInputArea;
    public AdvenceListContent RewardListContent;

    public static SceneObject Build(Action back)
    {
        // The two texts share what the copy button and two gaps leave of the line, so the three
        // parts together fill Inside.
        const int copyWidth = 170, copyHeight = 46, gap = 5, font = 23, half = (Inside - copyWidth) / 2 - Gap;
        UIFriendRecommend page = new();
        // The search line and the note about a used code lie in the same box, and Init lets only
        // one of them be seen.
        SceneObject form = Kit.Vertical("Form", gap,
            Kit.Horizontal("Own code", Gap,
                Kit.Text("Caption", font, width: half, pivot: Pivot.Left, color: Hue.Plum).Into(out page.MyCodeTextLabel),
                Kit.Title("Code", 31, width: half).Into(out page.MyCodeLabel),
                Kit.Button("Copy", copyWidth, Tone.Wood, page.OnCopyCodeButtonClicked, height: copyHeight).Into(out page.CopyButtonLabel)),
            Kit.Box("Other code", Inside, SmallButton,
                page.SearchLine("Code", TextRule.Code, page.OnSearchButtonClicked).Taken(out page.CodeInputArea),
                Kit.Text("Used", font, width: Inside).Into(out page.AlreadyCodeInputLabel)));
        // Built hidden, so nothing appears until Init makes it active.
        return Kit.Page("Code page",
            Head(Heading("Title", out page.TitleLabel)),
            page.Body(form, UIFriendRecommendItem.Build("Found").Into(out page.SearchingFriendInfo),
                UiWinNoticeEventItem.Cell, UiWinNoticeEventItem.Build(Inside), out page.SubTitleLabel).Into(out page.RewardListContent),
            Bar(Kit.Button("Back", 300, Tone.Wood, back, icon: "arrow-left").Into(out page.BackButtonLabel))).With(page).Hidden();
    }

    public void Init()
    {
        Owner.Active = true;
        ResetSearchingForm();
        OnClickRefresh();
        // Absent until the server's first answer; the page then shows a count of 0 and a blank
        // code.
        FriendSystemData? record = FriendProcedure.Friends?.FriendSystemData;
        TitleLabel.Text = ConstString.UI_InviteCodeTab_SubTitle;
        SubTitleLabel.Text = string.Format(ConstString.UI_FriendsCountInviteMeFormat, record?.InvitationCodeEnteredCount ?? 0);
        MyCodeTextLabel.Text = ConstString.UI_MyInviteCode;
        MyCodeLabel.Text = record?.InvitationCode ?? "";
        CopyButtonLabel.Text = ConstString.UI_DataTransferCopy;
        Input.Placeholder = ConstString.UI_TargetInviteCode;
        SearchButtonLabel.Text = ConstString.UI_Search;
        BackButtonLabel.Text = ConstString.UI_FacebookInviteFriend;
        // Once a code has been entered, a red note takes the place of the input. Otherwise the
        // note is emptied, which matters as Init may run several times.
        bool isEntered = Game.PlayerData.AccountData.InviteCodeEntered;
        AlreadyCodeInputLabel.Text = isEntered ? BBCodeProcedure.SetBBCode(BBCodeType.Red, ConstString.UI_AlreadyUsedInviteCode) : "";
        CodeInputArea.Active = !isEntered;
    }

    public void CloseTab() => RewardListContent.SetData(null, resetScroll: true);

    /// <summary>
    /// Reads the rewards from the specs the game already holds, without asking the server, and
    /// scrolls to the top.
    /// </summary>
    public void OnClickRefresh()
    {
        List<EventRewardSpec> rewards = Game.EventRewardSpecManager.GetEventRewardList(LimitedEventType.Invite);
        RewardListContent.SetData([.. rewards.Select(reward => new UiWinNoticeEventItem.Data(reward))], resetScroll: true);
    }

    public void OnCopyCodeButtonClicked() => ClipboardProcedure.Copy(MyCodeLabel.Text);

    public void OnSearchButtonClicked()
    {
        // An empty input gets a hint and no server call. Otherwise the code is sent in capitals,
        // so "ab12" goes out as "AB12", and the invariant form keeps this the same under every
        // language setting.
        if (Wanted.Length == 0) UiWinSimpleNotification.CreateA1(ConstString.UI_Friend_TypeInInviteCode);
        else FriendProcedure.CheckInviteCode(Wanted.ToUpperInvariant(), ShowFound);
    }

    public override void OnSearchingFriendAdded()
    {
        base.OnSearchingFriendAdded();
        // Set each time an entry is added. When it calls back, Init clears the search and reads
        // InviteCodeEntered again, which hides the input if a code has been accepted.
        SearchingFriendInfo.SetCallback(Init);
    }
}
