/*
 * Shows a friend request with buttons to accept or decline it. A request carries only its mail, so
 * Init hides the contents, asks the server for the sender by name, stores the answer in the
 * PendingRequest and then fills the card. Accepting or declining brings friends and mail box up to
 * date before the player is told and the callback runs. If the sender cannot be found, the mail
 * box alone is updated and OnInvalidUserFound follows.
 */
namespace Quillmoor;

/// <summary>A friend request. It shows nothing until the server has said who its sender is.</summary>
public sealed class UIFriendPrepareAcceptItem : UIFriendItem
{
    public SceneObject Contents;
    public Label AcceptButtonLabel, DeclineButtonLabel;
    public Action? OnFriendAccepted, OnFriendDeclined, OnInvalidUserFound;

    private PendingRequest connectedData = null!;

    public static SceneObject Build(Action onSettled)
    {
        UIFriendPrepareAcceptItem row = new() { OnFriendAccepted = onSettled, OnFriendDeclined = onSettled, OnInvalidUserFound = onSettled };
        SceneObject card = row.Card("Request",
            RowButton("Accept", Tone.Leaf, row.OnClickAcceptButton).Into(out row.AcceptButtonLabel),
            RowButton("Decline", Tone.Coral, row.OnClickDeclineButton).Into(out row.DeclineButtonLabel));
        // Card puts its parts into one group, taken here as the card's first child. Hiding that
        // group leaves the empty card in its place.
        row.Contents = card.Children[0];
        return card;
    }

    public override void OnSetItemData(int index, object obj)
    {
        // The base finds no account in a PendingRequest and does nothing; the row is filled by
        // Init below.
        base.OnSetItemData(index, obj);
        connectedData = (PendingRequest)obj;
        Init();
    }

    public void Init()
    {
        // The callbacks need the request they were asked for, while connectedData may have changed
        // by then.
        PendingRequest request = connectedData;
        // Keeps the previous sender from showing under a new request while the answer is awaited.
        Contents.Active = false;
        // A sender already known is shown at once, so scrolling back to a request asks the server
        // nothing.
        if (request.Sender is { } known) Init(known);
        else Game.Network.Account.EnquiryAccount(request.Mail.SenderName, sender =>
        {
            // Stored even if the row has moved on, for whichever row shows this request next.
            request.Sender = sender;
            if (Shows(request)) Init(sender);
        }, failure =>
        {
            // A failure for a request no longer shown here is dropped without a message.
            if (!Shows(request)) return FailoverActions.NONE;
            if (failure != ServerFailureType.CouchbaseReadFailed) return FailoverActions.RunDefaultFailover;
            CatchUpWithSender();
            return FailoverActions.NONE;
        });
    }

    public override void Init(AccountEnquiryResult account)
    {
        Contents.Active = true;
        base.Init(account);
        AcceptButtonLabel.Text = ConstString.UI_Accept;
        DeclineButtonLabel.Text = ConstString.UI_Decline;
    }

    public void OnClickAcceptButton()
    {
        if (!FriendProcedure.CheckRoomForFriend()) return;
        // The mail's ID goes out with the call, so a later change of row does not affect which
        // request is accepted.
        Game.Network.MailBox.RunAction([connectedData.Mail.ID], _ => CatchUp(OnAcceptDone), OnAcceptRefused);
    }

    public void OnAcceptDone() => UiWinSimpleNotification.CreateA1(ConstString.UI_Friend_AcceptDone, OnFriendAccepted);

    public void OnClickDeclineButton()
    {
        // Taken before the question opens, as the row may hold another request by the time it is
        // answered.
        long mailId = connectedData.Mail.ID;
        UiWinSimpleConfirm.CreateB1(ConstString.UI_Friend_Decline, () => Game.Network.MailBox.Delete([mailId],
            () => CatchUp(() => UiWinSimpleNotification.CreateA1(ConstString.UI_Friend_DeclineDone, OnFriendDeclined))));
    }

    /// <summary>By the time of an answer the list may have given this row to another request.</summary>
    private bool Shows(PendingRequest request) => this.Exists() && connectedData == request;

    private FailoverActions OnAcceptRefused(ServerFailureType failure)
    {
        switch (failure)
        {
            case ServerFailureType.FriendServerDocumentKeyNotFound or ServerFailureType.CouchbaseReadFailed:
                UiWinSimpleNotification.CreateA1(ConstString.UI_CannotFindUser, CatchUpWithSender);
                return FailoverActions.NONE;
            case ServerFailureType.MaxFriendCountOverFlow:
                // The request stays in the list, since a full friend list says nothing against its
                // sender.
                UiWinSimpleNotification.CreateA1(ConstString.UI_FriendCountMaxCount);
                return FailoverActions.NONE;
            default: return FailoverActions.RunDefaultFailover;
        }
    }

    /// <summary>
    /// One after the other: friends first, then the mail box, then the message, so that the lists
    /// are redrawn from fresh data.
    /// </summary>
    private static void CatchUp(Action then) => FriendProcedure.Friends.SyncAndGoOn(() => Game.PlayerData.MailBox.UpdateNow(then));

    /// <summary>Who has gone or has another name by now: the server takes the request away, or puts that name on it.</summary>
    private void CatchUpWithSender() => Game.PlayerData.MailBox.UpdateNow(OnInvalidUserFound);
}
