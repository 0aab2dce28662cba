/*
 * Lays out and runs the tab for social friends and invitation rewards. Init resets the texts,
 * draws the rewards and hands SetFacebookFriendList to the login control, which calls it at once
 * or after a sign-in. From there the friend list is fetched and shown, and its ids go to
 * FacebookInvitedFriends. That answer brings the count, the empty notice and a second drawing of
 * the rewards.
 */
namespace Quillmoor;

/// <summary>The player's friends on the social network, and the rewards for bringing them here.</summary>
public sealed class UIFriendInviteFacebookFriend : TabPage
{
    private const int RewardSteps = 5, RewardsHeight = 196, CountHeight = 50;

    public UIFriendInviteFacebookFriendRewardItem[] RewardItems;
    public AdvenceListContent FriendList;
    public SceneObject InviteButton;
    public Label InviteButtonLabel, CodeButtonLabel, EmptyFriendLabel, InvitedFrinedsCountLabel;
    public UIFriendInviteFacebookFriendLoginControl LogInControl;

    public static SceneObject Build(Action showCode)
    {
        // The list gets what is left of the page's height after the rewards, the count, the bar
        // and four gaps, so a change to any of those heights resizes it.
        const int listHeight = Height - RewardsHeight - CountHeight - BarHeight - Gap * 4, buttonWidth = 290, stepGap = 4;
        UIFriendInviteFacebookFriend page = new();
        int stepWidth = Kit.Share(Inside + Gap * 2, RewardSteps, stepGap);
        SceneObject[] steps = [.. Enumerable.Range(1, RewardSteps)
            .Select(step => UIFriendInviteFacebookFriendRewardItem.Build($"Step {step}", stepWidth, RewardsHeight))];
        // Kept in the order of the steps, since SetRewardInfo matches items to rewards by index.
        page.RewardItems = [.. steps.Select(step => step.Get<UIFriendInviteFacebookFriendRewardItem>()!)];
        return Kit.Page("Social page",
            Kit.Vertical("Head", 0,
                Kit.Horizontal("Rewards", stepGap, steps),
                Kit.Box("Count", Inside, CountHeight, Heading("Label", out page.InvitedFrinedsCountLabel)))
                .Against(Pivot.Top, Width, Height, Gap * 2),
            List(listHeight, UIFriendInviteFacebookFriendListItem.Cell, UIFriendInviteFacebookFriendListItem.Build(Inside)).Into(out page.FriendList),
            Empty("gift", out page.EmptyFriendLabel).At(0, -130),
            UIFriendInviteFacebookFriendLoginControl.Build().Into(out page.LogInControl),
            Bar(
                Kit.Button("My code", buttonWidth, Tone.Wood, showCode).Into(out page.CodeButtonLabel),
                Kit.Button("Send invitation", buttonWidth, Tone.Leaf, page.OnInviteButtonClicked, icon: "mail")
                    .Into(out page.InviteButtonLabel).Taken(out page.InviteButton))).With(page);
    }

    public void Init()
    {
        Owner.Active = true;
        // Hidden until SetFacebookFriendList runs, which happens only for a signed-in player.
        InviteButton.Active = false;
        InviteButtonLabel.Text = ConstString.UI_FacebookInviteButtonLabel;
        CodeButtonLabel.Text = ConstString.UI_MyInviteCode;
        EmptyFriendLabel.Text = ConstString.UI_FacebookEmptyFriends;
        // Stays hidden until the count is known, so that the page doesn't claim there are no
        // friends while it is still loading.
        EmptyFriendLabel.Owner.Active = false;
        InvitedFrinedsCountLabel.Text = "";
        SetRewardInfo();
        // Comes last because the callback may run within this call, and the resets above would
        // then undo its work.
        LogInControl.WhenLoggedIn(SetFacebookFriendList);
    }

    public void CloseTab() => FriendList.SetData(null, resetScroll: true);

    public void OnInviteButtonClicked() =>
        FacebookInviteFriendsProcedure.InviteFriend(() => UiWinSimpleNotification.CreateA1(ConstString.UI_FacebookInviteDone));

    private void SetFacebookFriendList()
    {
        InviteButton.Active = true;
        FacebookGetFriendListProcedure.GetFriendList(SetFirnedList);
    }

    private void SetFirnedList(List<SocialFriend> friends)
    {
        FriendList.SetData([.. friends], resetScroll: true);
        Game.PlayerData.FacebookInvitedFriends.TryAddNewFriends(
            friends.Select(friend => friend.UserID), isRewarded => SetInvitedCountAndReward(friends.Count, isRewarded));
    }

    private void SetInvitedCountAndReward(int count, bool isRewarded)
    {
        // The answer comes through a callback, and the page may have been destroyed by then.
        if (!this.Exists()) return;
        InvitedFrinedsCountLabel.Text = string.Format(ConstString.UI_FacebookInvitedFriendCountTitleLabelFormat, count);
        EmptyFriendLabel.Owner.Active = count == 0;
        // Drawn again because the achieved marks depend on InvitedCount, which may have changed
        // since Init.
        SetRewardInfo();
        if (!isRewarded) return;
        UiWinSimpleNotification.CreateA1(ConstString.UI_FacebookRewardedByInvitation);
        Game.PlayerData.MailBox.UpdateNow();
    }

    private void SetRewardInfo()
    {
        List<FacebookInviteRewardSpec> rewards = Game.FacebookInviteRewardSpecManager.AllSpecs;
        // Walks the items, not the rewards: with 3 rewards the first three items are filled and
        // the last two hidden, while a sixth reward would have no item to appear in.
        for (int i = 0; i < RewardItems.Length; i++)
        {
            RewardItems[i].Owner.Active = i < rewards.Count;
            if (i < rewards.Count) RewardItems[i].SetData(rewards[i]);
        }
    }
}
