/*
 * Shows one received letter in a pop-up, where the player can lock it or answer it. Create pushes
 * the window, fills it from the mail and then shows it. Fill runs again with the mail that a lock
 * request returns, and that mail is the one later clicks use. A reply opens the writing window
 * with the sender's name as its receiver.
 */
namespace Quillmoor;

/// <summary>A letter from another player, to read, lock and answer.</summary>
public sealed partial class UiWinPopUpReceiveTextMail : UiWindow
{
    public Label TitleLabel, SenderLabel, SenderNameLabel, MailTitleLabl, CloseButtonLabel, ReplyButtonLabel;
    public Sprite LockSprite;
    public UiScrollTextBox MailBody;
    private MailInfoViewOnly mail = null!;

    public static UiWinPopUpReceiveTextMail Create(MailInfoViewOnly mail)
    {
        UiWinPopUpReceiveTextMail window = Push<UiWinPopUpReceiveTextMail>();
        window.Fill(mail);
        window.Show();
        return window;
    }

    public void OnClicked_Lock() => Game.Network.MailBox.ChangeLockStatus(mail.ID, changed =>
    {
        Game.PlayerData.MailBox.ChangeLockStatusOfTextMail(changed.ID, changed.IsLocked);
        // The answer can come after the window has left the stack. The mail box takes the new lock
        // state either way, the labels only while the window is still there.
        if (IsInStack) Fill(changed);
    }, OnLockRefused);

    public void OnClicked_Reply() => UiWinPopUpSendTextMail.Create(mail.SenderName, entireGuild: false);

    /// <summary>A letter may expire while it is read.</summary>
    private FailoverActions OnLockRefused(ServerFailureType failure)
    {
        if (failure != ServerFailureType.InvalidMailAction) return FailoverActions.RunDefaultFailover;
        // For this failure the list is fetched again and the window closes, and NONE is returned
        // in place of the default failover.
        Game.PlayerData.MailBox.UpdateNow();
        Hide();
        return FailoverActions.NONE;
    }

    private void Fill(MailInfoViewOnly letter)
    {
        mail = letter;
        mail.TextMailRead = true;
        TitleLabel.Text = ConstString.UI_TextMailReceiveTitle;
        CloseButtonLabel.Text = ConstString.UI_CloseButton;
        ReplyButtonLabel.Text = ConstString.UI_ReplyButton;
        SenderLabel.Text = $"{ConstString.UI_Sender}:";
        SenderNameLabel.Text = mail.SenderName;
        MailTitleLabl.Text = MailActionTextMailProcessor.TitleOf(mail);
        MailBody.Set(MailActionTextMailProcessor.BodyOf(mail));
        MailBody.ScrollView.ContentPivot = Pivot.TopLeft;
        MailBody.ScrollView.ResetPosition();
        LockSprite.SpriteName = mail.IsLocked ? "ui_img_lock1" : "ui_img_lock2";
    }
}
