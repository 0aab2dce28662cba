namespace Quillmoor.Server.Storage;

/// <summary>How late it is for the server, and what it must know to go on from there.</summary>
internal sealed record ClockReading
{
    public UTCDateTime Time { get; set; }

    /// <summary>By how much the server is ahead of the machine's date, and has been before. The last holds, and is the longest.</summary>
    public ClockLead[] Leads { get; set; } = [];

    /// <summary>From then until it was last put right, the machine's date was behind.</summary>
    public UTCDateTime BehindSince { get; set; }

    /// <summary>By how much the server's time went ahead when the machine's date was last put right.</summary>
    public TimeSpan CaughtUp { get; set; }

    /// <summary>For a game that doesn't say how late it is. The latest supply of stamina was never far off; unset in a new game.</summary>
    public static UTCDateTime Estimate(Database database) => database
        .Read("SELECT json_extract(data, '$.stamina_next_supply_time') FROM saves WHERE part = 'account' AND json_valid(data)",
            row => UTCDateTime.TryParse(row.GetValue(0) as string, out UTCDateTime time) ? time : UTCDateTime.MinValue)
        .Append(UTCDateTime.MinValue).Max();
}

internal sealed record ClockLead
{
    public TimeSpan Length { get; set; }

    /// <summary>The server's time when the machine's date was found behind.</summary>
    public UTCDateTime Since { get; set; }
}
