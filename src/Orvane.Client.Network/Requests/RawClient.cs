namespace Orvane.Client.Network.RawClients;

/// <summary>The one request queue of the client.</summary>
public class RawClient
{
    public RawClientRequestHelper RequestHelper => throw new NotImplementedException();

    public int PacketIndex { get; set; }

    public string? ApiKey { get; set; } = "";

    public void SetHeader(string key, string value) => throw new NotImplementedException();
}
