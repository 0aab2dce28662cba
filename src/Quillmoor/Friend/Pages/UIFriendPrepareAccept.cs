/*
 * Lists the mails that are friend requests and lets the player decline all of them together. The
 * mail box is the source, and shown is what the rows currently display. Init has the mail box
 * updated and then draws through OnDataUpdated, whereas the rows report through ShowChanges, which
 * redraws only if the set of requests has changed.
 */
namespace Quillmoor;

/// <summary>The friend requests that wait in the mail box.</summary>
public sealed class UIFriendPrepareAccept : TabPage
{
    public Label PreapareAcceptListLabel, EmptyLabel, DeleteAllRequestsButtonLabel;
    public Button DeleteAllRequestsButton;
    public AdvenceListContent FriendRequestListContent;

    /// <summary>
    /// Holds one PendingRequest per row, in mail box order. ShowChanges relies on that order when
    /// it compares the two.
    /// </summary>
    private List<PendingRequest> shown = [];

    public static bool HasRequests => Game.PlayerData.MailBox.MailList.Exists(IsRequest);

    /// <summary>
    /// Filtered anew at each read, so keep the result in a local where several steps must agree.
    /// </summary>
    private static List<MailInfoViewOnly> Requests => [.. Game.PlayerData.MailBox.MailList.Where(IsRequest)];

    public static SceneObject Build()
    {
        UIFriendPrepareAccept page = new();
        return Kit.Page("Requests",
            Head(Heading("Title", out page.PreapareAcceptListLabel)),
            List(TallList, UIFriendItem.Cell, UIFriendPrepareAcceptItem.Build(page.ShowChanges)).Into(out page.FriendRequestListContent),
            Empty("mail", out page.EmptyLabel).Hidden(),
            Bar(Kit.Button("Decline all", 340, Tone.Coral, page.DeleteAllRequests)
                .Into(out page.DeleteAllRequestsButtonLabel).Into(out page.DeleteAllRequestsButton))).With(page);
    }

    public void Init()
    {
        DeleteAllRequestsButtonLabel.Text = ConstString.UI_DeleteAllFriendRequests;
        PreapareAcceptListLabel.Text = ConstString.UI_Friend_WaitingRequestListLabel;
        EmptyLabel.Text = ConstString.UI_Frined_NoFriendsRequests;
        Game.PlayerData.MailBox.UpdateNow(OnDataUpdated);
    }

    public void CloseTab()
    {
        // Forgetting the entries makes the next opening create new ones.
        shown = [];
        FriendRequestListContent.SetData(null, resetScroll: true);
    }

    public void OnDataUpdated()
    {
        if (!this.Exists()) return;
        // The lookup still sees the old list, as the assignment comes after the whole conversion.
        // A request that was already shown therefore keeps its PendingRequest, and only new mails
        // get a new one.
        shown = Requests.ConvertAll(mail => shown.Find(known => known.IsOf(mail)) ?? new(mail));
        EmptyLabel.Owner.Active = DeleteAllRequestsButton.LooksOff = shown.Count == 0;
        FriendRequestListContent.SetData([.. shown], resetScroll: false);
    }

    /// <summary>The same requests keep their rows.</summary>
    public void ShowChanges()
    {
        List<MailInfoViewOnly> requests = Requests;
        // The counts must be compared too, because Zip stops at the shorter list: with 2 shown and
        // 3 waiting, the third would go unnoticed.
        if (shown.Count != requests.Count || shown.Zip(requests).Any(pair => !pair.First.IsOf(pair.Second))) OnDataUpdated();
    }

    public void DeleteAllRequests()
    {
        // Fixed before the question is asked, so the number in it matches what is deleted. A
        // request that arrives while the question is open is kept.
        long[] ids = [.. Requests.Select(mail => mail.ID)];
        if (ids.Length == 0) UiWinSimpleNotification.CreateA1(ConstString.UI_Frined_NoFriendsRequests);
        else UiWinSimpleConfirm.CreateB1(
            string.Format(ConstString.UI_DeleteAllFriendRequestsQuestion, ids.Length), () => Game.Network.MailBox.Delete(ids, OnDeleted));

        void OnDeleted()
        {
            // Has the mail box updated again, so the deleted requests leave the list through
            // OnDataUpdated.
            Init();
            UiWinSimpleNotification.CreateA1(ConstString.UI_DeleteAllFriendRequestsMsg);
        }
    }

    private static bool IsRequest(MailInfoViewOnly mail) => MailBox.KindOf(mail) == MailBoxType.FriendRequest;
}
