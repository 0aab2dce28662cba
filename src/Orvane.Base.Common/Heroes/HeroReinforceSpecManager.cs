namespace Orvane.Base.Common.Heroes;

/// <summary>Materials of each reinforcement step of a hero.</summary>
public sealed class HeroReinforceSpecManager
{
    private readonly List<HeroReinforceSpec> specList;

    public HeroReinforceSpecManager(ISpecLoader<HeroReinforceSpec> loader)
    {
        specList = loader.GetAllSpecList();
        foreach (HeroReinforceSpec row in specList)
        {
            row.Materials = [row.Material1, row.Material2, row.Material3, row.Material4, row.Material5];
            row.Quantitiies = [row.Quantity1, row.Quantity2, row.Quantity3, row.Quantity4, row.Quantity5];
        }
    }

    /// <summary>The row for the step that reaches this level.</summary>
    public HeroReinforceSpec? GetSpec(ClassType type, HeroGrade grade, int reinforceLevel) => specList.Find(row =>
        row.HeroClassType == type && row.HeroGrade == grade && row.ReinforceLvMin <= reinforceLevel && reinforceLevel <= row.ReinforceLvMax);

    /// <summary>The share that reinforcement adds to health, attack and defence.</summary>
    public static float GetBonusIncrementRatioByReinforceLevel(QuillmoorConstants constants, int reinforceLv) =>
        (float)(constants.EnchantBonus * Math.Pow((double)reinforceLv / SharedConstants.MaxHeroReinforceLevel, constants.EnchantFactor));
}
