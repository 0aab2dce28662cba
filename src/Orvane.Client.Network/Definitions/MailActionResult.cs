using System.Text.Json.Nodes;
using Kestrom.Engine.Serialize;

namespace Orvane.Client.Network.Definitions;

/// <summary>What running one mail did. <see cref="ActionType"/> tells the shape of <see cref="Result"/>.</summary>
public class MailActionResult
{
    public MailActionTypes ActionType { get; set; }
    public long MailID { get; set; }
    public JsonNode? Result { get; set; }

    public T? GetResult<T>() => JsonSerializer.ParseJsonData<T>(Result);
}
