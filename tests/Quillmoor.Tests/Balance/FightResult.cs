namespace Quillmoor.Tests.Balance;

/// <param name="Seconds">From the first battle to the fall of the boss or of the party.</param>
/// <param name="LongestWait">In seconds without a foe on the field.</param>
/// <param name="ShareWithFoe">Of the fight, the time with a foe on the field.</param>
/// <param name="MostFoes">At once.</param>
/// <param name="LowestHealth">The share of their health that the heroes together had left at the worst moment.</param>
/// <param name="HasUsedSkill">Somebody's mana was full at least once.</param>
public readonly record struct FightResult(
    bool IsWon, double Seconds, double LongestWait, double ShareWithFoe, int MostFoes, double LowestHealth, bool HasUsedSkill);
