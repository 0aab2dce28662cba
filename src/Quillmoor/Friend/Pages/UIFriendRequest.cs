/*
 * Shows the page that looks for new friends: a search line with a card for the player found, and
 * below it a list of suggested players. Init asks the server for suggestions and fills in the
 * texts; the reply goes into recommendList, from which SetFriendList draws the list. Once a
 * request is sent from either place, that player leaves recommendList and the list is drawn again.
 * A request from the search card also resets the search form.
 */
namespace Quillmoor;

/// <summary>Finding friends: by name, or among those whom the server suggests.</summary>
public sealed class UIFriendRequest : UIFriendSearchPage<UIFriendRequestItem>
{
    public Label FindFriendNameLabel, RefreshButtonLabel, EmptyLabel;
    public AdvenceListContent FriendListContent;

    /// <summary>
    /// The last suggestions, less those asked since. A refresh replaces them whole.
    /// </summary>
    private List<AccountEnquiryResult> recommendList = [];

    public static SceneObject Build()
    {
        UIFriendRequest page = new();
        SceneObject form = Kit.Vertical("Form", Gap,
            Kit.Text("Hint", 22, width: Inside, pivot: Pivot.Left, color: Hue.Plum).Into(out page.FindFriendNameLabel),
            page.SearchLine("Name", TextRule.UserName, page.OnClickSearch));
        SceneObject found = UIFriendRequestItem.Build("Found", page.SendRequestDoneFromSearching).Into(out page.SearchingFriendInfo);
        return Kit.Page("Find",
            Head(Heading("Title", out page.TitleLabel)),
            page.Body(form, found, UIFriendItem.Cell, UIFriendRequestItem.Build("Stranger", page.SendRequestDone), out page.SubTitleLabel)
                .Into(out page.FriendListContent),
            Empty(ClientConstants.UI_SpriteName_FriendshipPoint, out page.EmptyLabel).At(0, -260).Hidden(),
            Bar(Kit.Button("Refresh", 300, Tone.Wood, page.OnClickRefresh, icon: "swirl").Into(out page.RefreshButtonLabel))).With(page);
    }

    public void Init()
    {
        OnClickRefresh();
        TitleLabel.Text = ConstString.UI_Friend_SearchFriend;
        SubTitleLabel.Text = ConstString.UI_Friend_RecommendedFriendList;
        FindFriendNameLabel.Text = ConstString.UI_Friend_TypeInFriendId;
        SearchButtonLabel.Text = ConstString.UI_Search;
        RefreshButtonLabel.Text = ConstString.UI_Refresh;
        EmptyLabel.Text = ConstString.UI_Frined_NoFriendsToRecommend;
        ResetSearchingForm();
    }

    public void CloseTab() => FriendListContent.SetData(null, resetScroll: true);

    public void OnClickRefresh() => Game.Network.Friend.GetRecommendFriendList(strangers =>
    {
        recommendList = [.. strangers];
        SetFriendList(isFirst: true);
    });

    public void OnClickSearch()
    {
        // An empty search line brings up the hint instead of asking the server.
        if (Wanted.Length == 0) UiWinSimpleNotification.CreateA1(ConstString.UI_Friend_TypeInFriendId);
        else FriendProcedure.FindFriend(Wanted, ShowFound);
    }

    public void SetFriendList(bool isFirst)
    {
        // The server's reply can come after the page has been closed.
        if (!this.Exists()) return;
        // The list gets a collection of its own, so that RemoveAll on recommendList does not
        // change what it is showing.
        FriendListContent.SetData([.. recommendList], resetScroll: isFirst);
        EmptyLabel.Owner.Active = recommendList.Count == 0;
    }

    public void SendRequestDone(AccountEnquiryResult asked)
    {
        // Compares by ID, as a player found by name is another object than the same player among
        // the suggestions. Somebody who was not suggested removes nothing.
        recommendList.RemoveAll(stranger => stranger.UserID == asked.UserID);
        SetFriendList(isFirst: false);
    }

    public void SendRequestDoneFromSearching(AccountEnquiryResult asked)
    {
        ResetSearchingForm();
        SendRequestDone(asked);
    }
}
