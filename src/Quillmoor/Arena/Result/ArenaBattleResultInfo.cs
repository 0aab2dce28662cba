namespace Quillmoor;

/// <summary>What an arena fight has changed.</summary>
public sealed class ArenaBattleResultInfo
{
    public bool IsVictory { get; init; }

    public int CurrentScore { get; init; }

    public int ScoreDelta { get; init; }

    /// <summary>-1 before the first fight of a season.</summary>
    public long PrevRank { get; init; }

    public long CurrentRank { get; init; }

    public required ArenaBattleAnalysisInfo[] EnemyBattleAnalysis { get; init; }

    public required ArenaBattleAnalysisInfo[] MyBattleAnalysis { get; init; }

    /// <summary>Negative for a climb.</summary>
    public long RankDelta => PrevRank < 0 ? 0 : CurrentRank - PrevRank;
}
