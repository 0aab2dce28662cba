using System.Text.Json.Nodes;

namespace Quillmoor.Server.Chat;

internal sealed class ChatRequest
{
    public string? Token { get; set; }
    public List<JsonNode?> Parameters { get; set; } = [];
}
