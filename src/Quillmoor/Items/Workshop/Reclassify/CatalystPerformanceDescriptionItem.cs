/*
 * Shows the mark of one inner grade above its chance, which SetDescription gets from
 * CatalystPerformanceProcedure for a catalyst's rarity.
 */
namespace Quillmoor;

/// <summary>The odds of one inner grade.</summary>
public sealed class CatalystPerformanceDescriptionItem : SceneComponent
{
    public const int Height = 96;

    private const int MarkHeight = 40, WideMark = 54, OddsHeight = 30, Inset = 4;

    public Sprite InnerGradeMark;
    public Label Probability;

    public static SceneObject Build(ItemInnerGrade grade, int width)
    {
        CatalystPerformanceDescriptionItem odds = new();
        string mark = EquipmentInnerGradeSpriteNameProcedure.GetInnerGradeSpriteName(grade);
        // The mark of Grade6 is given 54 in width instead of 40, at the same height.
        return Kit.Picture($"{grade}", "row-even", width, Height).With(odds).With(Kit.Vertical("Parts", Inset,
            Kit.Picture("Mark", mark, grade == ItemInnerGrade.Grade6 ? WideMark : MarkHeight, MarkHeight).Into(out odds.InnerGradeMark),
            SmithyKit.Cell("Odds", 22, width - Inset * 2, OddsHeight, Pivot.Center, Hue.Ink, out odds.Probability)));
    }

    public void SetDescription(ItemInnerGrade grade, Rarity catalystGrade)
    {
        float percent = CatalystPerformanceProcedure.Probability(grade, catalystGrade);
        // A chance of 0 becomes a dash, not "0.0%". Others have one or two decimals: 5 gives
        // "5.0%" and 3.256 gives "3.26%".
        if (percent > 0) Probability.Text = $"{percent:0.0#}%";
        else Clear();
    }

    public void Clear() => Probability.Text = "-";
}
