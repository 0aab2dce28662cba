namespace Quillmoor;

/// <summary>Writes a letter to one player, or from a guild's master to all its members.</summary>
public sealed partial class UiWinPopUpSendTextMail : UiWindow
{
    public Label TitleLabel, ReceiverLabel, ReceiverNameLabel, ConfirmButtonLabel, CancelButtonLabel;
    public InputField MailTitle, Message;
    private string receiverName = "", unsentPath = "";
    private bool entireGuild;

    private static GameInstance Game => GameInstance.Instance;

    private string Subject => BBCodeProcedure.RemoveBBCode(MailTitle.Value);

    private string Body => BBCodeProcedure.RemoveBBCode(Message.Value);

    /// <param name="receiverName">Without one the letter is for the whole guild, or else for the player.</param>
    public static UiWinPopUpSendTextMail Create(string? receiverName, bool entireGuild)
    {
        UiWinPopUpSendTextMail window =
            MainUiConnector.Instance.WindowStack.PushWindow<UiWinPopUpSendTextMail>(UiWindowStack.WinPrefabPath_PopUpSendTextMail);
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
        window.TakeUpUnsent();
        window.Show();
        return window;
    }

    public static bool IsMessageEmpty(string title, string message) => InvisibleSigns.IsBlank(title) || InvisibleSigns.IsBlank(message)
        || title == ConstString.UI_SendTextMailTitleExample || message == ConstString.UI_SendTextMailBodyExample;

    public void OnClicked_SendButton()
    {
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
            letter.ReceiverName = receiverName;
            Game.Network.MailBox.SendTextMail(
                letter, () => SaySent(string.Format(ConstString.UI_SendTextMailCompletedMsgFormat, receiverName)), OnSendRefused);
        }
    }

    public void OnClicked_CancelButton()
    {
        if (InvisibleSigns.IsBlank(Subject + Body)) Hide();
        else UiWinSimpleConfirm.CreateB1(ConstString.UI_DeleteWrittenTextMailMsg, Hide);
    }

    /// <summary>Open at its end is only a letter around which the game has started anew, as it does when the server is gone.</summary>
    protected override void Destroyed()
    {
        if (CurrentState == WindowState.Open && MailTitle.Value + Message.Value != "") KeepUnsent();
    }

    private void KeepUnsent()
    {
        TextMailSendRequestInfo unsent = new() { ReceiverName = receiverName, Title = MailTitle.Value, Message = Message.Value };
        LocalFile.Write(unsentPath, unsent);
    }

    /// <summary>What was written to the same receiver, and never sent.</summary>
    private void TakeUpUnsent()
    {
        unsentPath = LocalFile.PathForAccount("unsent_letter");
        if (LocalFile.Read<TextMailSendRequestInfo>(unsentPath) is not { } unsent || unsent.ReceiverName != receiverName) return;
        MailTitle.Value = unsent.Title;
        Message.Value = unsent.Message;
        Message.IsTyped = true;
        LocalFile.Delete(unsentPath);
    }

    private FailoverActions OnSendRefused(ServerFailureType failure)
    {
        string? reason = failure switch
        {
            ServerFailureType.NonexistentAccount => ConstString.UI_CannotFindUser,
            ServerFailureType.InvalidMailAction => ConstString.UI_EmptyTitleOrBodyTextMail,
            ServerFailureType.Packet_LimitExceeded => ConstString.UI_TooManyTextMails,
            _ => null,
        };
        if (reason is null)
        {
            // The player may close the program instead of starting anew.
            if (failure == ServerFailureType.TimeOut) KeepUnsent();
            return FailoverActions.RunDefaultFailover;
        }

        UiWinSimpleNotification.CreateA1(reason);
        return FailoverActions.NONE;
    }

    private void SaySent(string message)
    {
        MailTitle.Value = Message.Value = "";
        UiWinSimpleNotification.CreateA1(message, Hide);
    }
}
