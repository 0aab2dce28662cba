/*
 * Carries guild data at two depths: GuildInfo with members, join requests and floors, and
 * GuildShortInfo with just enough for one entry in a list. CreateGuildRequestInfo brings what the
 * founder chooses and has no ID, level or master.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class GuildInfo
{
    public long ID;
    public string Name;
    public string CountryCode;
    public int LogoID;
    public string Description;
    public string Notice;
    public bool IsPrivateGuild;
    public string MasterUserName;
    public int Level;
    public int MaxMemberCount;
    public long GuildExp;
    public long GuildPoint;
    public int RecentGuildPoint;
    public int LastAttendCheckedUserCount;
    public int AttendCheckedUserCount;
    public long Rank;
    public List<GuildMemberInfo> MemberInfos;
    public List<long> JoinRequestUserIDs;
    /// <summary>
    /// Keyed by floor type, which the value carries as well, so key and FloorType have to agree.
    /// </summary>
    public Dictionary<GuildFloorType, GuildFloorStatusInfo> FloorStatus;
    public bool CompletedReinforceExists;
}

public class GuildMemberInfo
{
    public string UserName;
    public int AccountLevel;
    public AccountMascotInfo Mascot;
    public GuildMemberType MemberType;
    /// <summary>
    /// A long here but an int in GuildInfo and GuildShortInfo; copying it there takes a narrowing
    /// cast.
    /// </summary>
    public long RecentGuildPoint;
    public int RecentAttendCheckCount;
    public UTCDateTime LastLoginTime;
}

public class GuildShortInfo
{
    public long ID;
    public string Name;
    public string CountryCode;
    public int LogoID;
    public string Description;
    public bool IsPrivateGuild;
    public string MasterUserName;
    public int Level;
    public int MaxMemberCount;
    public long Rank;
    public int RecentGuildPoint;
    /// <summary>
    /// A bare number, where GuildInfo carries the members themselves.
    /// </summary>
    public int MemberCount;
    public bool IsJoinRequested;
}

public class CreateGuildRequestInfo
{
    public string Name;
    public string CountryCode;
    public int LogoID;
    public string Description;
    public string Notice;
    public bool IsPrivateGuild;
}
