namespace ChatServer.Definitions;

public class ResponsePacket<T>
{
    public T? ReturnValue { get; set; }
    /// <summary>Why the server did not do what was asked; null when it did.</summary>
    public string? HaltReason { get; set; }
    public UserData? UserData { get; set; }
}
