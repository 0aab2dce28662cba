namespace Quillmoor.Server.Storage;

/// <summary>How late it is for the server, and what it must know to go on from there.</summary>
internal sealed record ClockReading
{
    public UTCDateTime Time { get; set; }

    /// <summary>By how much the machine's clock is behind.</summary>
    public TimeSpan Lead { get; set; }

    /// <summary>When the machine's clock has gone back last.</summary>
    public UTCDateTime LeadSince { get; set; }
}
