/*
 * Describes runs of the infinite dungeon and the standings that come from them. A run starts with
 * a stage, a party and a round, reports waves, score and hero HP while it lasts, and ends with an
 * InfiniteRecord that the return message carries. The status and leaderboard types then show
 * records and ranks. Some types here use properties and others fields, so a serializer has to
 * handle both or it would drop values.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class InfiniteDungeonEnterInfo
{
    public string TargetStageSpec;
    public List<long> PartyMembers;
    /// <summary>The group that skips waves.</summary>
    public List<long> SkipWaveMembers;
    public int HelpItemUniqueIndex;
    public int Round;
}

public class InfiniteDungeonEnterPermitInfo { public long PartyID; }

public class InfiniteDungeonProgressInfo
{
    public int ReachedWaveCount;
    public int EarnedScore;
    public List<long> PartyMembers;
    /// <summary>
    /// Bare numbers without hero ids, so position is the sole link to a hero; sorting or filtering
    /// this list alone would lose it.
    /// </summary>
    public List<int> CurrentHPs;
    public List<long> HeroesInBattle;
    public long PartyID;
}

public class InfiniteDungeonReturnInfo
{
    public long PartyID;
    public List<long> PartyMembers;
    public int Round;
    public InfiniteRecord Record;
}

public class InfiniteDungeonReturnPermitInfo
{
    public long PartyID;
    public InfiniteStatusInfo StatusInfo;
    public UTCDateTime ClearedTime;
}

public class InfiniteRecord
{
    public int Score;
    public int Wave;
}

public class InfiniteStatusInfo
{
    public Dictionary<int, InfiniteRecord> Records { get; set; }
    public long Rank { get; set; }
    public long TotalRank { get; set; }
    public string SeasonID { get; set; }
    public int MaxWave { get; set; }
    public UTCDateTime TimeStamp { get; set; }
    /// <summary>
    /// Kept apart from SeasonID, so a status can belong to a season other than the current one.
    /// </summary>
    public string CurrentSeasonID { get; set; }
    public UTCDateTime SeasonEndTime { get; set; }
}

public class InfinitePlayerInfo
{
    public long UserID { get; set; }
    public int Score { get; set; }
    public int Wave { get; set; }
    public long Rank { get; set; }
    public AccountMascotInfo Mascot { get; set; }
    public HeroInfo[] Party { get; set; }
    public bool IsDummy { get; set; }
    public string UserName { get; set; }
    /// <summary>
    /// Gives the formation and the hero ids by position, while Party holds the heroes themselves.
    /// </summary>
    public InfinitePartyInfo PartyInfo { get; set; }
}

public class InfiniteLeaderboardSelectRequestInfo
{
    public long Start { get; set; }
    public long End { get; set; }
}

public class InfiniteRankerShortProfile
{
    public AccountMascotInfo Mascot;
    public long Rank;
    public long UserID;
    public string UserName;
    public int Score;
    public int Wave;
    public int AchievedSeasonIndex;
}
