/*
 * Shows the player's friends with their count, a choice of order and a button that greets all of
 * them. Everything visible is redrawn by ShowFriends from the FriendSyncronizer's current list;
 * the page itself holds only the sort type, the direction and the time of the next daily redraw.
 * Opening the tab or changing the order scrolls back to the top, while data changes and the new
 * day keep the scroll position.
 */
namespace Quillmoor;

/// <summary>The player's friends, in an order of the player's choice.</summary>
public sealed class UIFriendList : TabPage, IOwnedThingsView
{
    /// <summary>
    /// The order of the values is the order in which the sort button steps through them, and MAX
    /// must stay last because it serves as their count. The names are also keys for the button's
    /// text, so renaming one breaks its lookup.
    /// </summary>
    public enum ListSortType
    {
        UserName,
        LastLoginTime,
        InnLevel,
        MAX,
    }

    public Label FriendCountValueLabel, SendAllButtonLabel, EmptyLabel, SortButtonLabel;
    public Button SendAllButton;
    public Sprite SortTypeButtonSprite;
    public AdvenceListContent FriendListContent;

    private ListSortType currentSortType;
    private bool isDescendingSort;
    /// <summary>
    /// Null until the first ShowFriends. A comparison with null is false, so EachFrame does nothing
    /// before that.
    /// </summary>
    private UTCDateTime? nextDay;

    public static SceneObject Build()
    {
        const int sortWidth = 220;
        UIFriendList page = new();
        return Kit.Page("Friends",
            Head(Kit.Horizontal("Order", Gap,
                Heading("Count", out page.FriendCountValueLabel, Inside - sortWidth - SmallButton - Gap * 2, Pivot.Left),
                Kit.Button("Sort", sortWidth, Tone.Wood, page.OnClicked_SortTypeButton, height: SmallButton).With(new QuickTaps())
                    .Into(out page.SortButtonLabel),
                Kit.Picture("Direction", ClientConstants.SpriteName_AscendingButton, SmallButton).Into(out page.SortTypeButtonSprite)
                    .With(new Button { Clicked = page.OnClicked_DescendAscendButton }))),
            List(TallList, UIFriendItem.Cell, UIFriendListItem.Build(page.OnFriendDataUpdated)).Into(out page.FriendListContent),
            Empty(ClientConstants.UI_SpriteName_FriendshipPoint, out page.EmptyLabel),
            Bar(Kit.Button("Send to all", 380, Tone.Honey, page.OnClickSendAll, icon: ClientConstants.UI_SpriteName_FriendshipPoint)
                .Into(out page.SendAllButtonLabel).Into(out page.SendAllButton)))
            .With(page);
    }

    /// <summary>Equal values are told apart by the name, in the same direction.</summary>
    public static List<AccountEnquiryResult> SortMemberList(IEnumerable<AccountEnquiryResult> members, ListSortType type, bool isDescending)
    {
        // Sorting by UserName gives every member the same value 0, so the name alone decides.
        List<AccountEnquiryResult> sorted =
            [.. members.OrderBy(member => GetSortingValue(type, member)).ThenBy(member => member.UserName, StringComparer.CurrentCulture)];
        // Reverses the names along with the values. Ann 3, Bob 5, Cid 3 by level is Ann, Cid, Bob
        // ascending and Bob, Cid, Ann descending.
        if (isDescending) sorted.Reverse();
        return sorted;
    }

    public void Init()
    {
        UpdateSortTypeButtonSprite();
        ShowFriends(resetScroll: true);
    }

    public void CloseTab() => FriendListContent.SetData(null, resetScroll: true);

    public void OnFriendDataUpdated()
    {
        // Serves as a callback of rows and server calls, which can outlive the page.
        if (this.Exists()) ShowFriends(resetScroll: false);
    }

    /// <summary>Each day, all friends can be greeted again.</summary>
    protected override void EachFrame()
    {
        // ShowFriends takes a new nextDay, which rearms this check.
        if (nextDay <= TimeManager.Now) ShowFriends(resetScroll: false);
    }

    private void ShowFriends(bool resetScroll)
    {
        nextDay = TimeManager.GetMidnightOfToday();
        SendAllButtonLabel.Text = ConstString.UI_FriendShipPointSendAll;
        EmptyLabel.Text = ConstString.UI_Frined_NoFriends;
        SortButtonLabel.Text = Game.SortTypeLang.FindByName(currentSortType.ToString());
        // Before the server's first answer the list is absent and the page shows no friends.
        AccountEnquiryResult[] members = FriendProcedure.Friends?.FriendList ?? [];
        // Where the limit is unknown, the count stands alone.
        FriendCountValueLabel.Text = FriendProcedure.FriendLimit is { } limit
            ? FactText.Of(ConstString.Friend, members.Length, limit)
            : FactText.Of(ConstString.Friend, $"{members.Length}");
        FriendListContent.SetData([.. SortMemberList(members, currentSortType, isDescendingSort)], resetScroll);
        EmptyLabel.Owner.Active = members.Length == 0;
        ReadAgain();
    }

    /// <summary>Friends may have been greeted one by one.</summary>
    public void ReadAgain() => SendAllButton.LooksOff = FriendProcedure.NotGreetedToday.Length == 0;

    public void UpdateSortTypeButtonSprite() =>
        SortTypeButtonSprite.SpriteName = isDescendingSort ? ClientConstants.SpriteName_DescendingButton : ClientConstants.SpriteName_AscendingButton;

    /// <summary>
    /// Its callback runs after the points are recorded, so the redraw also updates the look of this
    /// button.
    /// </summary>
    public void OnClickSendAll() => FriendProcedure.SendFriendShipPointToAllFriends(OnFriendDataUpdated);

    public void OnClicked_SortTypeButton()
    {
        // The remainder wraps the last choice to the first: InnLevel is 2, 3 % 3 is 0, and that is
        // UserName.
        currentSortType = (ListSortType)((int)(currentSortType + 1) % (int)ListSortType.MAX);
        // Each type starts in its usual direction, names from A and logins and levels from the
        // highest, which drops a direction chosen before.
        isDescendingSort = currentSortType != ListSortType.UserName;
        Init();
    }

    public void OnClicked_DescendAscendButton()
    {
        isDescendingSort = !isDescendingSort;
        Init();
    }

    /// <summary>
    /// Gives a number for OrderBy. Logins are compared in universal time, so that differing time
    /// zones don't disturb the order.
    /// </summary>
    private static long GetSortingValue(ListSortType type, AccountEnquiryResult member) => type switch
    {
        ListSortType.LastLoginTime => member.LastLoginTime.ToUniversalTime().Ticks,
        ListSortType.InnLevel => member.AccountLevel,
        _ => 0,
    };
}
