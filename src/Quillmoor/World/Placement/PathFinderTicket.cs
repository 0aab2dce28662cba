namespace Quillmoor;

/// <summary>A place in the queue of path requests. Its holder repeats the request with it until none comes back.</summary>
public sealed class PathFinderTicket(long id)
{
    public long ID { get; } = id;

    /// <summary>Game time of the holder's last request.</summary>
    internal double LastAskedAt { get; set; }
}
