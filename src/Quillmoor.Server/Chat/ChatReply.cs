namespace Quillmoor.Server.Chat;

internal sealed class ChatReply
{
    public object? ReturnValue { get; set; }

    /// <summary>Why the server did not do what was asked; null when it did.</summary>
    public string? HaltReason { get; set; }

    public ChatUser? UserData { get; set; }
}
