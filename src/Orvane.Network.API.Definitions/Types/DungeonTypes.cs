namespace Orvane.Network.API.Definitions.Types;

public enum StageType { Field, Hunting, Scenario, Weekly, Guerrilla, Pvp, Hidden, Advent, Infinite, Event }

public enum PartyType
{
    Invalid, ScenarioDungeon, WeeklyDungeon, GuerrillaDungeon, AdventDungeon, Pvp, Exploration, InfiniteDungeon, EventDungeon
}

public enum RetryDungeonType
{
    ScenarioDungeon, WeeklyDungeon, GuerrillaDungeon, Arena, HonorArena, InfiniteDungeon, EventDungeon
}

public enum DungeonAttributeType { None, Fire, Water, Tree, Dark, Light }

/// <summary>How a reward row counts: by rank, or by share of all ranked players in 1/10000.</summary>
public enum RankingRewardDataRankType { Rank, Percentage }
