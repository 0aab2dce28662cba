/*
 * Shows a player with a button that sends a friend request. Once it is sent, the callback given to
 * Build receives the account that was asked.
 */
namespace Quillmoor;

/// <summary>Somebody who could be asked to be a friend.</summary>
public sealed class UIFriendRequestItem : UIFriendItem
{
    public Label RequestButtonLabel;
    public Action<AccountEnquiryResult>? OnSendRequestDone;

    public static SceneObject Build(string name, Action<AccountEnquiryResult> onSendRequestDone)
    {
        UIFriendRequestItem row = new() { OnSendRequestDone = onSendRequestDone };
        return row.Card(name, RowButton("Add", Tone.Leaf, row.OnClickRequestButton).Into(out row.RequestButtonLabel));
    }

    public override void Init(AccountEnquiryResult account)
    {
        base.Init(account);
        RequestButtonLabel.Text = ConstString.UI_Friend_RequestButton;
    }

    public void OnClickRequestButton()
    {
        // Held apart from AccountInfo, since the row may show another player before the request is
        // done.
        AccountEnquiryResult asked = AccountInfo;
        FriendProcedure.SendFriendRequest(asked, () => OnSendRequestDone?.Invoke(asked));
    }
}
