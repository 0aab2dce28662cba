namespace Quillmoor.Tests.Balance;

/// <param name="Seconds">From the first battle to the fall of the boss or of the party.</param>
/// <param name="SecondsWithoutFoe">The longest time for which the field was empty.</param>
/// <param name="LowestHealth">The share of their health that the heroes together had left at the worst moment.</param>
public readonly record struct FightResult(bool IsWon, double Seconds, double SecondsWithoutFoe, double LowestHealth);
