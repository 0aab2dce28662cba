/*
 * Holds the messages of the honor arena: choosing an opponent from candidates, refreshing that
 * choice, starting the battle, the season's reward and the records of its top players. It borrows
 * ArenaPlayerInfo and ArenaRankerShortProfile from the ordinary arena, so a change to those
 * reaches both.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class HonorArenaBeginRequestInfo
{
    public PartyInfo PartyInfo { get; set; }
    public long[] DungeonPartyInfo { get; set; }
    public bool UseGem { get; set; }
    public int HelpItemUniqueIndex { get; set; }
    /// <summary>
    /// The one member that ArenaBeginRequestInfo lacks: the chosen opponent goes along with the
    /// request.
    /// </summary>
    public ArenaPlayerInfo MatchingTargetUser { get; set; }
}

public class HonorArenaSeasonRewardInfo
{
    public string SeasonID { get; set; }
    public long Rank { get; set; }
    public long Total { get; set; }
    /// <summary>
    /// Honor points, where ArenaSeasonRewardInfo gives gems; the other members of the two types
    /// match.
    /// </summary>
    public int HonorPointReward { get; set; }
}

public class HonorArenaMatchingCandidatesInfo { public ArenaPlayerInfo[] Candidates; }

public class HonorArenaFreeRefreshMatchingCountCheckInfo
{
    public int Count;
    public UTCDateTime NextRefreshTime;
}

public class HonorArenaRefreshMatchingResultInfo
{
    public long ResultGem;
    public int ResultFreeRefreshCount;
    public UTCDateTime NextRefreshTime;
}

public class HonorArenaRankerListInfo { public ArenaRankerShortProfile[] RankerList; }

public class HonorArenaRankerPartyInfo
{
    public AccountMascotInfo Mascot;
    public string UserName;
    public HeroInfo[] Party;
}

public class HonorArenaSuperGrandSlamRankerParyInfo { public Dictionary<HeroGrade, HeroInfo[]> PartyRecords; }

public class HonorArenaSuperGrandSlamRuneInfo
{
    public string NamePrefix;
    public int RuneUniqueIndex;
    public int AchievedSeasonIndex;
    public UTCDateTime SaleEndTime;
    public bool HasNewRune;
}

public class HonorArenaWinnerMascotInfo
{
    public string CharacterUniqueName;
    public string UserName;
    public int SeasonIndex;
}
