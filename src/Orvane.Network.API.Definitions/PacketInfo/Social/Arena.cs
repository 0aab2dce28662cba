/*
 * Describes the arena as data: a player's own standing, an opponent, the start of a battle, a
 * slice of the leaderboard and the reward of a season. ArenaStatusInfo embeds an ArenaPlayerInfo
 * for the opponent of a battle under way, so one message restores both the standing and the fight.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class ArenaStatusInfo
{
    public int Score { get; set; }
    public long Rank { get; set; }
    public long TotalRank { get; set; }
    public int Ticket { get; set; }
    public UTCDateTime NextTicketSupplyTime { get; set; }
    public int WinningStreak { get; set; }
    /// <summary>
    /// Travels beside CurrentSeasonID, so the two can differ; don't take one for the other.
    /// </summary>
    public string SeasonID { get; set; }
    public int LastReceiveRewardScore { get; set; }
    public bool IsCalculated { get; set; }
    public UTCDateTime TimeStamp { get; set; }
    public ArenaPlayerInfo CurrentInBattlePlayer { get; set; }
    public int HonorArenaSeasonIndex { get; set; }
    public bool ArenaRewardEventActivated { get; set; }
    public string CurrentSeasonID { get; set; }
    public UTCDateTime SeasonEndTime { get; set; }
}

public class ArenaPlayerInfo
{
    public long UserID { get; set; }
    public int Score { get; set; }
    public long Rank { get; set; }
    public AccountMascotInfo Mascot { get; set; }
    public HeroInfo[] Party { get; set; }
    public bool IsDummy { get; set; }
    public string UserName { get; set; }
    public PartyInfo PartyInfo { get; set; }
}

public class ArenaBeginRequestInfo
{
    public PartyInfo PartyInfo { get; set; }
    public long[] DungeonPartyInfo { get; set; }
    public bool UseGem { get; set; }
    public int HelpItemUniqueIndex { get; set; }
}

public class ArenaLeaderboardSelectRequestInfo
{
    public long Start { get; set; }
    public long End { get; set; }
}

/// <summary>
/// Uses public fields where the arena's other types here use properties, so it reaches the other
/// side only through a serializer that includes fields.
/// </summary>
public class ArenaRankerShortProfile
{
    public AccountMascotInfo Mascot;
    public long Rank;
    public long UserID;
    public string UserName;
    public int Score;
    public int AchievedSeasonIndex;
    public bool IsSuperGrandSlam;
}

public class ArenaSeasonRewardInfo
{
    public string SeasonID { get; set; }
    public long Rank { get; set; }
    public long Total { get; set; }
    public int GemReward { get; set; }
}
