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

    /// <summary>When the server did what was asked. An answer that was lost comes again much later.</summary>
    public UTCDateTime? DoneAt { get; set; }
}
