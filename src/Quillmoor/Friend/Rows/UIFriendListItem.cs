/*
 * Shows a friend with a button that sends friendship points and one that removes the friend. Init
 * draws the first button gray or yellow by whether points have been sent to this friend, and a
 * finished greeting runs Init again to bring it up to date.
 */
namespace Quillmoor;

/// <summary>A friend, who can be greeted or removed.</summary>
public sealed class UIFriendListItem : UIFriendItem
{
    public Sprite SendFriendPointButtonSprite;
    public Label SendFriendPointButtonLabel, DeleteButtonLabel;

    /// <summary>Set on the list's template, from which every row inherits it.</summary>
    public Action? OnFriendDeleted;

    /// <summary>
    /// Belongs to the account now shown, so Init reads it afresh each time the row is given
    /// another.
    /// </summary>
    private bool hasRecentlySentFriendshipPoint;

    public static SceneObject Build(Action onFriendDeleted)
    {
        UIFriendListItem row = new() { OnFriendDeleted = onFriendDeleted };
        return row.Card("Friend",
            RowButton("Send", Tone.Honey, row.OnClickSendFriendPointButton, ClientConstants.UI_SpriteName_FriendshipPoint)
                .Into(out row.SendFriendPointButtonSprite).Into(out row.SendFriendPointButtonLabel),
            RowButton("Remove", Tone.Wood, row.OnClickDeleteButton).Into(out row.DeleteButtonLabel));
    }

    public override void Init(AccountEnquiryResult account)
    {
        base.Init(account);
        hasRecentlySentFriendshipPoint = FriendProcedure.IsFriendShipPointSended(account.UserID);
        SendFriendPointButtonLabel.Text = hasRecentlySentFriendshipPoint ? ConstString.SendDone : ConstString.Send;
        if (hasRecentlySentFriendshipPoint) ButtonSpriteProcedure.SetDivideButtonGray(SendFriendPointButtonSprite);
        else ButtonSpriteProcedure.SetDivideButtonYellow(SendFriendPointButtonSprite);
        DeleteButtonLabel.Text = ConstString.UI_Friend_DeleteFriend;
    }

    public void OnClickSendFriendPointButton()
    {
        // The gray button can still be clicked; this check is what makes the click do nothing.
        if (!hasRecentlySentFriendshipPoint) FriendProcedure.SendFriendShipPoint([AccountInfo.UserID], OnSendFriendshipPointDone);
    }

    public void OnSendFriendshipPointDone()
    {
        // The answer may come after the row has gone. Init with the same account asks
        // IsFriendShipPointSended again and redraws the button.
        if (this.Exists()) Init(AccountInfo);
    }

    public void OnClickDeleteButton() => FriendProcedure.DeleteFriend(AccountInfo, () => OnFriendDeleted?.Invoke());
}
