using System.Text.Json.Nodes;

namespace Quillmoor.Server.Chat;

/// <summary>A request as it arrives: the types of its parameters depend on the service.</summary>
internal sealed class ChatRequest
{
    public long PacketIndex { get; set; }
    public int IdempotentChannel { get; set; }
    public string? Token { get; set; }
    public List<JsonNode?> Parameters { get; set; } = [];

    /// <exception cref="FormatException">It is missing.</exception>
    public T Parameter<T>(int index) => Parameters?.ElementAtOrDefault(index) is { } sent && JsonSerializer.ParseJsonData<T>(sent) is { } value
        ? value
        : throw new FormatException($"Parameter {index} is missing.");
}
