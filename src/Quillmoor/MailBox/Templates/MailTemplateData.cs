namespace Quillmoor;

/// <summary>How mails of one type are shown. Its texts are names in LangSpecMessageTemplate_Data.</summary>
public sealed class MailTemplateData
{
    public string MailType { get; set; } = "";
    public MailBoxType MailBoxType { get; set; }
    public string RewardIcon { get; set; } = "";
    public string ActionText { get; set; } = "";
    public string MessageTemplateName { get; set; } = "";
}
