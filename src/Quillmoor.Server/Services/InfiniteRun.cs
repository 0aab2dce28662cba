namespace Quillmoor.Server.Services;

/// <summary>What an open run of the endless dungeon has beyond other runs.</summary>
internal sealed class InfiniteRun
{
    public long RunId { get; set; }

    public int Round { get; set; }

    public List<long> SkipWaveMembers { get; set; } = [];

    /// <summary>As it was at the entry: it decides how many waves are skipped.</summary>
    public int MaxWave { get; set; }

    /// <summary>The latest save; null before the first.</summary>
    public InfiniteDungeonProgressInfo? Progress { get; set; }

    /// <summary>Null while the run is open.</summary>
    public UTCDateTime? Returned { get; set; }
}
