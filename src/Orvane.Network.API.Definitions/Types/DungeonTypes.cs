namespace Orvane.Network.API.Definitions.Types;

public enum StageType
{
    Field = 0,
    Hunting = 1,
    Scenario = 2,
    Weekly = 3,
    Guerrilla = 4,
    Pvp = 5,
    Hidden = 6,
    Advent = 7,
    Infinite = 8,
    Event = 9,
}

public enum PartyType
{
    Invalid = 0,
    ScenarioDungeon = 1,
    WeeklyDungeon = 2,
    GuerrillaDungeon = 3,
    AdventDungeon = 4,
    Pvp = 5,
    Exploration = 6,
    InfiniteDungeon = 7,
    EventDungeon = 8,
}

public enum RetryDungeonType
{
    ScenarioDungeon = 0,
    WeeklyDungeon = 1,
    GuerrillaDungeon = 2,
    Arena = 3,
    HonorArena = 4,
    InfiniteDungeon = 5,
    EventDungeon = 6,
    AdventDungeon = 7,
}

/// <summary>How a reward row counts: by rank, or by share of all ranked players in 1/10000.</summary>
public enum RankingRewardDataRankType { Rank, Percentage }
