namespace Orvane.Base.Common.Heroes;

/// <summary>What evolving into each form costs.</summary>
public sealed class HeroEvolutionSpecManager
{
    private readonly Dictionary<(HeroGrade, int, ClassType), HeroEvolutionSpec> specMap;

    public HeroEvolutionSpecManager(ISpecLoader<HeroEvolutionSpec> loader)
    {
        specMap = loader.GetAllSpecList().ToDictionary(row => (row.HeroGrade, row.EvolutionLevel, row.HeroClassType));
        foreach (HeroEvolutionSpec row in specMap.Values)
        {
            row.Materials = [row.Material1, row.Material2, row.Material3, row.Material4, row.Material5];
            row.Quantitiies = [row.Quantity1, row.Quantity2, row.Quantity3, row.Quantity4, row.Quantity5];
        }
    }

    /// <param name="evolutionLevel">The level that the hero reaches.</param>
    public HeroEvolutionSpec? GetSpec(HeroGrade grade, ClassType classType, int evolutionLevel) =>
        specMap.GetValueOrDefault((grade, evolutionLevel, classType));

    /// <summary>The row of the step from this form to the next.</summary>
    public HeroEvolutionSpec? GetStepFrom(HeroSpec kind) => GetSpec(kind.Grade, kind.HeroClassType, kind.EvolutionLevel + 1);
}
