namespace Orvane.Base.Common.Spec;

/// <summary>What each level of the account needs and allows.</summary>
public sealed class PlayerLevelSpecManager(ISpecLoader<PlayerLevelSpec> loader)
{
    private readonly List<PlayerLevelSpec> levels = loader.GetAllSpecList();

    public int MaxLevel => levels.Count;

    /// <summary>The need from a level to the next stands at the number of the lower one.</summary>
    public PlayerLevelExpSpec LevelUpExp => field ??= new() { ExpTable = [.. levels.Select(level => (long)level.Exp)] };

    /// <summary>Nothing for a level that the table lacks.</summary>
    public PlayerLevelSpec? Find(int level) => level >= 1 && level <= MaxLevel ? levels[level - 1] : null;

    /// <summary>Levels above the table are like its last one.</summary>
    public PlayerLevelSpec GetPlayerLevelSpec(int playerLevel) => levels[Math.Min(playerLevel, MaxLevel) - 1];

    /// <summary>Climbs as many levels as the experience reaches; at the highest one it goes on gathering.</summary>
    public ExpGain AddExp(int level, long exp, long gained)
    {
        List<long> needs = [];
        for (exp += gained; level < MaxLevel; level++)
        {
            needs.Add(LevelUpExp.ExpTable[level]);
            if (exp < needs[^1]) break;
            exp -= needs[^1];
        }
        return new(level, exp, needs);
    }
}
