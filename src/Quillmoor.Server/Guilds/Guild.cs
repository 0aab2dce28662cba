namespace Quillmoor.Server.Guilds;

/// <summary>All that is saved of a guild. Players stand in it by id, so that they can change their names.</summary>
internal sealed class Guild
{
    public long Id { get; set; }
    public string Name { get; set; } = "";
    public string CountryCode { get; set; } = "";
    public int LogoId { get; set; }

    /// <summary>The row of what neighbours say about it. Each text holds until somebody has written another.</summary>
    public string? Charter { get; set; }

    public string? Description { get; set; }
    public string? Notice { get; set; }
    public bool IsPrivate { get; set; }
    public UTCDateTime NextRename { get; set; }

    public int Level { get; set; } = 1;
    public long Exp { get; set; }
    public long Points { get; set; }

    /// <summary>A floor that is not named has its first level.</summary>
    public Dictionary<GuildFloorType, int> FloorLevels { get; set; } = [];

    public Dictionary<GuildFloorType, GuildWork> Works { get; set; } = [];

    public long MasterId { get; set; }
    public List<GuildMember> Members { get; set; } = [];

    /// <summary>Who has asked to join, and when.</summary>
    public Dictionary<long, UTCDateTime> Applicants { get; set; } = [];

    /// <summary>The number of the day up to which the guild has caught up.</summary>
    public int Day { get; set; }
    public int CheckInsToday { get; set; }
    public int CheckInsYesterday { get; set; }

    public int LevelOf(GuildFloorType floor) => FloorLevels.GetValueOrDefault(floor, 1);

    public GuildMember? FindMember(long userId) => Members.Find(member => member.UserId == userId);

    public int RecentPoints() => Members.Sum(member => member.RecentCheckIns.Values.Sum());
}
