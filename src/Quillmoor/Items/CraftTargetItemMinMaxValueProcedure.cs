/*
 * Finds the range of main values that the base items of a set can have at reinforce level 0. Each
 * item is calculated once with the lowest quality and factor and once with the highest, both taken
 * from the non-gacha side of the tables.
 */
using Orvane.Network.API.Definitions.Spec.ItemGen;

namespace Quillmoor;

public static class CraftTargetItemMinMaxValueProcedure
{
    private const float NotSet = -1;

    /// <summary>The smallest and largest main value of a freshly crafted item of the set; -1 when it has none.</summary>
    public static void GetMinMaxValueOfItemsInDropSet(ItemDropSetSpec spec, out float min, out float max)
    {
        ItemGenSpecManager items = Game.ItemGenSpec;
        min = max = NotSet;
        foreach (int id in spec.baseItemIdList)
        {
            // Ids without a base spec are passed over.
            if (items.FindBaseSpec(id) is not { } item) continue;
            float low = ValueOf(item, items.GetMinQualitySpec(fromGacha: false), items.GetMinMainValueFactorSpec(fromGacha: false));
            float high = ValueOf(item, items.GetMaxQualitySpec(fromGacha: false), items.GetMaxMainValueFactorSpec(fromGacha: false));
            // A negative bound means none yet, so the first item sets both: ranges 10 to 20 and 8
            // to 15 give 8 and 20.
            if (min < 0 || low < min) min = low;
            if (max < 0 || high > max) max = high;
        }

        float ValueOf(ItemGenBaseSpec item, ItemGenInnerGradeSpec quality, ItemMainValueFactorSpec factor) =>
            CommonCalculator.CalculateItemMainValue(items, item, reinforceLevel: 0, quality.InnerGrade, factor.MainValueFactor);
    }
}
