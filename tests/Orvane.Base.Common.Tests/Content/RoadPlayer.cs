namespace Orvane.Base.Common.Tests.Content;

/// <summary>What a player has who follows the main quests and does nothing else.</summary>
internal sealed class RoadPlayer
{
    /// <summary>Floors and features, by the names under which quests open them.</summary>
    public HashSet<string> Opened { get; } = [];

    /// <summary>Counted among the easy stages.</summary>
    public int OpenStages { get; set; }

    public int ClearedStages { get; set; }

    /// <summary>Those that were open while an earlier quest left time to fight.</summary>
    public int StagesInReach { get; set; }

    public int OpenSpots { get; set; }

    public long Gold { get; set; }

    public long Honor { get; set; }

    /// <summary>Of a hero who has been in every fight.</summary>
    public long HeroExp { get; set; }

    public Dictionary<int, int> Items { get; } = [];

    public Dictionary<LevelType, int> FloorLevels { get; } = [];
}
