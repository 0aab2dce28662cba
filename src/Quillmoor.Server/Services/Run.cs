namespace Quillmoor.Server.Services;

/// <summary>A party in a dungeon or an arena, from its entry to its return.</summary>
internal sealed class Run
{
    /// <summary>The party id of requests and replies.</summary>
    public long Id { get; set; }

    public PartyType Type { get; set; }

    public string Stage { get; set; } = "";

    public List<long> Members { get; set; } = [];

    public List<long> Dead { get; set; } = [];

    public int HelpItem { get; set; }

    /// <summary>The saved party that went in; 0 for one that was not saved.</summary>
    public long FormationId { get; set; }

    public bool WasReborn { get; set; }

    /// <summary>Missing in runs that an older version has saved.</summary>
    public UTCDateTime? EnteredAt { get; set; }

    /// <summary>A return says nothing else about its outcome: with somebody alive it is a clear.</summary>
    public bool IsDefeated() => Dead.Count == Members.Count;
}
