/*
 * Holds one row of the chat template table, looked up by MessageType.
 */
namespace Quillmoor;

public sealed class ChatMessageTemplateData
{
    public string MessageType { get; set; } = "";
    public string ActionType { get; set; } = "";
    public string MessageTemplateName { get; set; } = "";
}
