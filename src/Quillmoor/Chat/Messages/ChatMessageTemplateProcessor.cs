/*
 * Turns a received message into display text: it finds the template row for a type, formats it
 * with the message and runs the result through the swear filter. The table is loaded at the first
 * lookup and then kept by this instance.
 */
namespace Quillmoor;

/// <summary>Turns messages into texts, by the table of templates.</summary>
public sealed class ChatMessageTemplateProcessor
{
    private const string Fallback = "unknown";

    private List<ChatMessageTemplateData>? templates;

    public static List<ChatMessageTemplateData> LoadMailTemplate() =>
        JsonSpecLoader.Load<List<ChatMessageTemplateData>>(GameTables.Source, SharedConstants.SpecName_ChatMessageTemplate) ?? [];

    public ChatMessageTemplateData? GetMessageTemplate(string? messageType)
    {
        templates ??= LoadMailTemplate();
        // A type without a row of its own falls back to the "unknown" row; null comes back only
        // when the table lacks that one too.
        return templates.Find(row => row.MessageType == messageType) ?? templates.Find(row => row.MessageType == Fallback);
    }

    public ChatMessageListItem GenerateChatMessageListItem(ReceiveMessagePacket message) => GenerateChatMessageListItem(message.MessageType, message);

    /// <summary>With the template of another type, as for what stands before a line.</summary>
    public ChatMessageListItem GenerateChatMessageListItem(string messageType, ReceiveMessagePacket message)
    {
        ChatMessageTemplateData template = GetMessageTemplate(messageType)
            ?? throw new KeyNotFoundException($"No chat template for '{messageType}'.");
        string text = MessageFormatter.ChatMessageFormat(template.MessageTemplateName, message)
            ?? throw new KeyNotFoundException("It names something that this game doesn't know.");
        // Comes after formatting, so that words brought in by the message's parameters are
        // filtered too.
        text = Game.SwearFilter.Replace(text);
        return new(text, template.ActionType, message.MessageParameters, message.GameUserID, message.SenderName);
    }
}
