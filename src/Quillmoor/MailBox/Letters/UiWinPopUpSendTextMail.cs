/*
 * Lets the player write a letter and sends it to one receiver or to the whole guild. Create
 * settles who the receiver is and sets the texts before the window is shown. A click on Send
 * strips BBCode, refuses an empty letter and then picks the guild request or the single one. Both
 * requests share the same endings: SaySent clears the fields and closes the window after a notice,
 * while OnSendRefused turns known failures into a message and leaves the window open.
 */
namespace Quillmoor;

/// <summary>Writes a letter to one player, or from a guild's master to all its members.</summary>
public sealed partial class UiWinPopUpSendTextMail : UiWindow
{
    public Label TitleLabel, ReceiverLabel, ReceiverNameLabel, ConfirmButtonLabel, CancelButtonLabel;
    public InputField MailTitle, Message;
    private string receiverName = "";
    private bool entireGuild;

    protected override IEnumerable<InputField> Writings => [MailTitle, Message];

    protected override string LeavingQuestion => ConstString.UI_DeleteWrittenTextMailMsg;

    private string Subject => BBCodeProcedure.RemoveBBCode(MailTitle.Value);

    private string Body => BBCodeProcedure.RemoveBBCode(Message.Value);

    /// <param name="receiverName">Without one the letter is for the whole guild, or else for the player.</param>
    public static UiWinPopUpSendTextMail Create(string? receiverName, bool entireGuild)
    {
        UiWinPopUpSendTextMail window = Push<UiWinPopUpSendTextMail>();
        // An empty name counts as missing too. For a single letter this text is also the name sent
        // to the server; for a guild letter it is only shown.
        if (string.IsNullOrEmpty(receiverName)) receiverName = entireGuild ? ConstString.UI_AllGuildMember : Game.PlayerData.AccountData.UserName;
        window.receiverName = receiverName;
        window.ReceiverNameLabel.Text = receiverName;
        window.entireGuild = entireGuild;
        window.TitleLabel.Text = ConstString.UI_TextMailSendTitle;
        window.ConfirmButtonLabel.Text = ConstString.Send;
        window.CancelButtonLabel.Text = ConstString.Cancel;
        window.ReceiverLabel.Text = $"{ConstString.UI_Receiver}:";
        window.MailTitle.Placeholder = ConstString.UI_SendTextMailTitleExample;
        window.Message.Placeholder = ConstString.UI_SendTextMailBodyExample;
        window.Show();
        return window;
    }

    /// <summary>
    /// A text equal to its example counts as empty, so the placeholder can't be sent as a letter.
    /// Only an exact match counts: the example with one more word passes.
    /// </summary>
    public static bool IsMessageEmpty(string title, string message) => InvisibleSigns.IsBlank(title) || InvisibleSigns.IsBlank(message)
        || title == ConstString.UI_SendTextMailTitleExample || message == ConstString.UI_SendTextMailBodyExample;

    public void OnClicked_SendButton()
    {
        // Subject and Body strip the BBCode each time they are read, so the check below sees the
        // same text that is sent.
        TextMailSendRequestInfo letter = new() { Title = Subject, Message = Body };
        if (IsMessageEmpty(letter.Title, letter.Message))
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_EmptyTitleOrBodyTextMail);
        }
        else if (entireGuild)
        {
            Game.Network.Guild.SendMailToAll(letter, () => SaySent(ConstString.UI_SendTextMailToGuildMemberCompletedMsg), OnSendRefused);
        }
        else
        {
            // Only a letter to one player carries a receiver name; the guild request above goes
            // out without it.
            letter.ReceiverName = receiverName;
            Game.Network.MailBox.SendTextMail(
                letter, () => SaySent(string.Format(ConstString.UI_SendTextMailCompletedMsgFormat, receiverName)), OnSendRefused);
        }
    }

    public void OnClicked_CancelButton() => LeaveUnlessWriting(Hide);

    private FailoverActions OnSendRefused(ServerFailureType failure)
    {
        // Failures not listed give null and go on to the default failover. The others are told to
        // the player here, and what was written stays in the fields.
        string? reason = failure switch
        {
            ServerFailureType.NonexistentAccount => ConstString.UI_CannotFindUser,
            ServerFailureType.InvalidMailAction => ConstString.UI_EmptyTitleOrBodyTextMail,
            ServerFailureType.Packet_LimitExceeded => ConstString.UI_TooManyTextMails,
            _ => null,
        };
        if (reason is null) return FailoverActions.RunDefaultFailover;
        UiWinSimpleNotification.CreateA1(reason);
        return FailoverActions.NONE;
    }

    private void SaySent(string message)
    {
        // Emptied before the notice, so that no written text is left when closing the notice hides
        // the window.
        MailTitle.Value = Message.Value = "";
        UiWinSimpleNotification.CreateA1(message, Hide);
    }
}
