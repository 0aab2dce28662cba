namespace Orvane.Base.Common.Heroes;

public static class HeroGradeToRarityProcedure
{
    /// <summary>The rarity whose colours a hero of that grade wears.</summary>
    public static Rarity HeroGradeToRarity(HeroGrade grade) =>
        grade is >= HeroGrade.Grade2 and <= HeroGrade.Grade6 ? (Rarity)grade : Rarity.Grade1;
}
