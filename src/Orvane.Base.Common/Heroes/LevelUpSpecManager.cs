using Orvane.Base.Common.Spec;

namespace Orvane.Base.Common.Heroes;

/// <summary>Experience that heroes need, by grade and level.</summary>
public sealed class LevelUpSpecManager(ISpecLoader<LevelUpSpec> loader)
{
    private readonly Dictionary<(int Level, HeroGrade Grade), LevelUpSpec> rows =
        loader.GetAllSpecList().ToDictionary(row => (row.Level, row.Grade));

    /// <summary>The row of a level: what it takes to reach it from the one before.</summary>
    public LevelUpSpec? GetExp(HeroGrade grade, int currentLevel) => rows.GetValueOrDefault((currentLevel, grade));
}
