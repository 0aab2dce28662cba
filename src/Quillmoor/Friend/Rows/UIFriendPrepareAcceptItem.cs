namespace Quillmoor;

/// <summary>A friend request. It is a mail, and shows nothing until the server has said who its sender is.</summary>
public sealed class UIFriendPrepareAcceptItem : UIFriendItem
{
    public SceneObject Contents;
    public Label AcceptButtonLabel, DeclineButtonLabel;
    public Action? OnFriendAccepted, OnFriendDeclined, OnInvalidUserFound;

    private MailInfoViewOnly connectedData = null!;

    private static GameInstance Game => GameInstance.Instance;

    public static SceneObject Build(Action onSettled)
    {
        UIFriendPrepareAcceptItem row = new() { OnFriendAccepted = onSettled, OnFriendDeclined = onSettled, OnInvalidUserFound = onSettled };
        SceneObject card = row.Card("Request",
            RowButton("Accept", Tone.Leaf, row.OnClickAcceptButton).Into(out row.AcceptButtonLabel),
            RowButton("Decline", Tone.Coral, row.OnClickDeclineButton).Into(out row.DeclineButtonLabel));
        row.Contents = card.Children[0];
        return card;
    }

    public override void OnSetItemData(int index, object obj)
    {
        base.OnSetItemData(index, obj);
        connectedData = (MailInfoViewOnly)obj;
        Init();
    }

    public void Init()
    {
        MailInfoViewOnly mail = connectedData;
        Contents.Active = false;
        Game.Network.Account.EnquiryAccount(mail.SenderName, sender =>
        {
            if (Shows(mail)) Init(sender);
        }, failure =>
        {
            if (!Shows(mail)) return FailoverActions.NONE;
            if (failure != ServerFailureType.CouchbaseReadFailed) return FailoverActions.RunDefaultFailover;
            Delete(mail, OnInvalidUserFound);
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
        MailInfoViewOnly mail = connectedData;
        Game.Network.MailBox.RunAction([mail.ID], _ => CatchUp(OnAcceptDone), failure => OnAcceptRefused(mail, failure));
    }

    public void OnAcceptDone() => UiWinSimpleNotification.CreateA1(ConstString.UI_Friend_AcceptDone, OnFriendAccepted);

    public void OnClickDeclineButton()
    {
        long mailId = connectedData.ID;
        UiWinSimpleConfirm.CreateB1(ConstString.UI_Friend_Decline, () => Game.Network.MailBox.Delete([mailId],
            () => CatchUp(() => UiWinSimpleNotification.CreateA1(ConstString.UI_Friend_DeclineDone, OnFriendDeclined))));
    }

    /// <summary>By the time of an answer the list may have given this row to another request.</summary>
    private bool Shows(MailInfoViewOnly mail) => this.Exists() && connectedData == mail;

    private FailoverActions OnAcceptRefused(MailInfoViewOnly mail, ServerFailureType failure)
    {
        switch (failure)
        {
            case ServerFailureType.FriendServerDocumentKeyNotFound or ServerFailureType.CouchbaseReadFailed:
                UiWinSimpleNotification.CreateA1(ConstString.UI_CannotFindUser, () => Delete(mail, OnInvalidUserFound));
                return FailoverActions.NONE;
            case ServerFailureType.MaxFriendCountOverFlow:
                UiWinSimpleNotification.CreateA1(ConstString.UI_FriendCountMaxCount);
                return FailoverActions.NONE;
            default: return FailoverActions.RunDefaultFailover;
        }
    }

    private static void CatchUp(Action then) => FriendProcedure.Friends.SyncAndGoOn(() => Game.PlayerData.MailBox.UpdateNow(then));

    /// <summary>Nobody can accept it any more. The sender's letters and gifts stay.</summary>
    private static void Delete(MailInfoViewOnly request, Action? then) =>
        Game.Network.MailBox.Delete([request.ID], () => Game.PlayerData.MailBox.UpdateNow(then));
}
