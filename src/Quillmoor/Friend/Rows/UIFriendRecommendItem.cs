/*
 * Shows the player whose invitation code was found, with a button to thank them. A click asks for
 * confirmation first; the handler given to SetCallback is passed on to RecommendFriend with the
 * account.
 */
namespace Quillmoor;

/// <summary>The owner of an invitation code, who can be thanked for it.</summary>
public sealed class UIFriendRecommendItem : UIFriendItem
{
    public Label RecommendButtonLabel;

    private Action? onSendRecommendDone;

    public static SceneObject Build(string name)
    {
        UIFriendRecommendItem row = new();
        return row.Card(name, RowButton("Thank", Tone.Leaf, row.OnClickRecommendButton).Into(out row.RecommendButtonLabel));
    }

    public override void Init(AccountEnquiryResult account)
    {
        base.Init(account);
        RecommendButtonLabel.Text = ConstString.UI_Friend_RecommendButton;
    }

    public void SetCallback(Action handler) => onSendRecommendDone = handler;

    /// <summary>
    /// The message reads markup, so the name is made literal before it goes into the format.
    /// </summary>
    public void OnClickRecommendButton() => UiWinSimpleConfirm.CreateB1(
        string.Format(ConstString.UI_FriendRecommendMsgFormat, Markup.Literal(AccountInfo.UserName)),
        () => FriendProcedure.RecommendFriend(AccountInfo, onSendRecommendDone));
}
