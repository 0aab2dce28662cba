namespace Orvane.Base.Common.Heroes;

/// <summary>Experience that heroes need, by grade and level.</summary>
public sealed class LevelUpSpecManager(ISpecLoader<LevelUpSpec> loader)
{
    private readonly Dictionary<(int Level, HeroGrade Grade), LevelUpSpec> rows =
        loader.GetAllSpecList().ToDictionary(row => (row.Level, row.Grade));

    /// <summary>The row of a level: what it takes to reach it from the one before.</summary>
    public LevelUpSpec? GetExp(HeroGrade grade, int currentLevel) => rows.GetValueOrDefault((currentLevel, grade));

    /// <summary>Climbs as many levels as the experience reaches. What is left at the hero's highest level is dropped.</summary>
    public ExpGain AddExp(HeroSpec hero, int level, long exp, long gained)
    {
        List<long> needs = [];
        while (gained > 0 && level < hero.MaxLevel)
        {
            long need = GetExp(hero.Grade, level + 1)?.Exp ?? 0;
            needs.Add(need);
            if (need <= 0) return new(level, 0, needs);
            if (exp + gained < need) return new(level, exp + gained, needs);
            gained -= need - exp;
            exp = 0;
            level++;
        }
        return new(level, exp, needs);
    }
}
