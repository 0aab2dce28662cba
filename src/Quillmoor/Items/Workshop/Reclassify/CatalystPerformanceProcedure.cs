namespace Quillmoor;

public static class CatalystPerformanceProcedure
{
    /// <summary>The best first.</summary>
    public static readonly ItemInnerGrade[] Grades =
        [ItemInnerGrade.Grade6, ItemInnerGrade.Grade5, ItemInnerGrade.Grade4, ItemInnerGrade.Grade3, ItemInnerGrade.Grade2, ItemInnerGrade.Grade1];

    /// <summary>In percent; 0 for a rarity that no catalyst has.</summary>
    public static float Probability(ItemInnerGrade innerGrade, Rarity catalystGrade) =>
        FrequencyTotal(catalystGrade) is > 0 and var total ? (float)Frequency(innerGrade, catalystGrade) / total * 100 : 0;

    /// <summary>For a quality to become a worse or a better one, in percent.</summary>
    public static (float Worse, float Better) Odds(ItemInnerGrade today, Rarity catalystGrade) => (
        Grades.Where(grade => grade < today).Sum(grade => Probability(grade, catalystGrade)),
        Grades.Where(grade => grade > today).Sum(grade => Probability(grade, catalystGrade)));

    public static int FrequencyTotal(Rarity catalystGrade) => Grades.Sum(grade => Frequency(grade, catalystGrade));

    private static int Frequency(ItemInnerGrade innerGrade, Rarity catalystGrade) =>
        SmithyRules.CatalystWeight(Game.ItemGenSpec.GetQualitySpec(innerGrade)!, catalystGrade);
}
