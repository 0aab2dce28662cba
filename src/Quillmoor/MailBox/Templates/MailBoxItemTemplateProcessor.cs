/*
 * Turns a mail into the data of a list row. GenerateMailBoxItemData looks up the template by mail
 * type, then takes the tab and icon from it directly and resolves its text names into words.
 */
namespace Quillmoor;

/// <summary>A mail brings only its type and parameters; its tab, icon and words come from the template of that type.</summary>
public static class MailBoxItemTemplateProcessor
{
    private const string UnknownType = "Unknown_MailType";

    public static List<MailTemplateData> LoadMailTemplate() =>
        JsonSpecLoader.Load<List<MailTemplateData>>(GameTables.Source, SharedConstants.SpecName_MailTemplate) ?? [];

    /// <summary>
    /// A type without a template gets the row named by UnknownType. The table must hold that row,
    /// since First throws if it is missing.
    /// </summary>
    public static MailTemplateData GetMailTemplate(string mailType) =>
        Game.MailTemplates.Find(template => template.MailType == mailType) ?? Game.MailTemplates.First(template => template.MailType == UnknownType);

    public static MailBoxItemData GenerateMailBoxItemData(MailInfoViewOnly mailData)
    {
        // Looked up once, so that the message, icon, tab and button text agree.
        MailTemplateData template = GetMailTemplate(mailData.MailType);
        return new()
        {
            SourceData = mailData,
            SenderName = string.IsNullOrEmpty(mailData.SenderName) ? ConstString.MailSender_System_Text : mailData.SenderName,
            Message = MessageFormatter.MailMessageFormat(template.MessageTemplateName, mailData),
            RewardIconSpriteName = template.RewardIcon,
            MailBoxType = template.MailBoxType,
            ActionButtonText = Game.MessageTemplateNameLangSpec.FindByName(template.ActionText),
        };
    }
}
