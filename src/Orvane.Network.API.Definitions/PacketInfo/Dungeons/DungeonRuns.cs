namespace Orvane.Network.API.Definitions.PacketInfo;

/// <summary>A run that was cut off, with all it takes to go on.</summary>
public class RetryDungeonInfo
{
    public long PartyID;
    public long FormID;
    public RetryDungeonType Type;
    public string TargetStageSpec;
    public List<long> PartyMembers;
    public int HelpItemUniqueIndex;
    public ArenaPlayerInfo ArenaBattlePlayer;
    public PartyInfo MyPartyInfo;
    public int MyArenaScore;
    public long MyArenaRank;
    public int InfiniteRound;
    public List<long> SkipWaveMembers;
    public int MaxWave;
    public List<int> CurHPs;
    public int ReachedWaveCount;
    public int EarnedScore;
    public List<long> HeroesInBattle;
}

public class DungeonHeroDeathInfo
{
    public PartyType PartyType;
    public long PartyID;
    public long HeroID;
}

public class DungeonHeroDeathAllInfo
{
    public PartyType PartyType;
    public long PartyID;
}

/// <summary>The kind of stage whose automatic skills are switched.</summary>
public class AutoSkillInfo { public StageType StageType { get; set; } }
