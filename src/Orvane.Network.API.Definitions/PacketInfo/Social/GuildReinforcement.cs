/*
 * Describes how guild members reinforce the floors of their guild. GuildFloorStatusInfo is the
 * root for one floor: it lists all helpers in short form and the player's own part in detail.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class GuildFloorStatusInfo
{
    public GuildFloorType FloorType;
    public int Level;
    public bool IsReinforcing;
    public UTCDateTime ReinforceEndTime;
    public List<GuildReinforceShortUserInfo> ReinforceUserInfos;
    public GuildReinforceDetailUserInfo MyReinforceInfo;
}

public class GuildReinforceShortUserInfo
{
    public long UserID { get; set; }
    public string UserName { get; set; }
    public AccountMascotInfo Mascot { get; set; }
    public GuildFloorType FloorType { get; set; }
    public int AccelerationCount { get; set; }
    /// <summary>As of <see cref="LastPointUpdatedTime"/>.</summary>
    public float ReinforcePoint { get; set; }
    /// <summary>Points a minute.</summary>
    public float ReinforceSpeed { get; set; }
    /// <summary>
    /// The moment for which ReinforcePoint holds. A later value is the points plus the speed times
    /// the minutes since: 100 points at 2.5 a minute are 125 after ten minutes.
    /// </summary>
    public UTCDateTime LastPointUpdatedTime { get; set; }
    public UTCDateTime CompletedTime { get; set; }
}

public class GuildReinforceDetailUserInfo
{
    public long UserID { get; set; }
    public string UserName { get; set; }
    public AccountMascotInfo Mascot { get; set; }
    public int AccelerationCount { get; set; }
    /// <summary>
    /// Comes without a time of its own, unlike the short form, so it can't be carried forward from
    /// this object alone.
    /// </summary>
    public float ReinforcePoint { get; set; }
    /// <summary>Points a minute.</summary>
    public float ReinforceSpeed { get; set; }
    public List<HeroInfo> Heroes { get; set; }
    public GuildFloorType FloorType { get; set; }
    public bool TopAccelerator { get; set; }
}

public class GuildReinforceCompleteInfo
{
    public GuildFloorType FloorType { get; set; }
    public int FloorLevel { get; set; }
    public List<GuildReinforceDetailUserInfo> ParticipatedUserInfos { get; set; }
}

public class GuildReinforceRequestInfo
{
    public GuildFloorType FloorType;
    /// <summary>
    /// Plain numbers, whereas GuildReinforceDetailUserInfo.Heroes holds whole HeroInfo objects.
    /// </summary>
    public List<long> Heroes;
}

public class GuildReinforceUserDetailRequestInfo
{
    public long UserID;
    public GuildFloorType FloorType;
}
