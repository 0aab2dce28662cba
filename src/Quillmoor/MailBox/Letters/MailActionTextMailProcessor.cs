namespace Quillmoor;

public static class MailActionTextMailProcessor
{
    /// <summary>Shows a letter that the server has marked as read.</summary>
    public static void Process(MailInfoViewOnly mail) => UiWinPopUpReceiveTextMail.Create(mail);

    /// <summary>In one line, whatever the sender has put into it.</summary>
    public static string TitleOf(MailInfoViewOnly mail) => Parameter(mail, SharedConstants.MailParameter_Title).ReplaceLineEndings(" ");

    public static string BodyOf(MailInfoViewOnly mail) => Parameter(mail, SharedConstants.MailParameter_Message);

    private static string Parameter(MailInfoViewOnly mail, string name) => mail.Parameters?.GetValueOrDefault(name) ?? "";
}
