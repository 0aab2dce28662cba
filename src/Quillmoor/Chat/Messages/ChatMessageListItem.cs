namespace Quillmoor;

/// <param name="Message">What is shown.</param>
public sealed record ChatMessageListItem(
    string Message, string ActionType, Dictionary<string, string> Parameters, string? GameUserID, string? SenderName);
