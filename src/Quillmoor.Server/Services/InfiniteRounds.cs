namespace Quillmoor.Server.Services;

/// <summary>A player's part in the endless dungeon.</summary>
internal sealed class InfiniteRounds
{
    /// <summary>The day that the records are of; none before the first.</summary>
    public int? Season { get; set; }

    /// <summary>By round, from 1.</summary>
    public Dictionary<int, InfiniteRecord> Records { get; set; } = [];

    /// <summary>Of all days.</summary>
    public int MaxWave { get; set; }
}
