using Quillmoor.Tests.Balance;

namespace Quillmoor.Bench;

/// <summary>One fight of a <see cref="FightSeries"/>.</summary>
/// <param name="Answers">The player has broken great blows instead of only watching.</param>
/// <param name="ThreadSeconds">The processor's.</param>
internal sealed record FightEntry(
    string Stage, string Group, StageTarget Target, bool Answers, bool IsAtHalfPower, int Power, FightResult Result, double ThreadSeconds,
    long Allocated);
