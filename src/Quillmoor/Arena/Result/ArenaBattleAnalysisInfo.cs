namespace Quillmoor;

/// <summary>One hero's part in an arena fight.</summary>
/// <param name="ResultValue">The damage that the hero has dealt.</param>
/// <param name="ResultRatio">Its share of the party's.</param>
public sealed record ArenaBattleAnalysisInfo(HeroData Hero, int ResultValue, float ResultRatio);
