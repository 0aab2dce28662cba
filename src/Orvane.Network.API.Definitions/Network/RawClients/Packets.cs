namespace Orvane.Network.API.Definitions.Network.RawClients;

/// <summary>The envelope of every request.</summary>
public class RequestPacket<T>
{
    public VersionInfo Version { get; set; }
    public T Content { get; set; }
}

/// <summary>The envelope of every reply.</summary>
public class ResponsePacket<T>
{
    public T ReturnValue { get; set; }
}
