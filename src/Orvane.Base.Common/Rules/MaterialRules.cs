namespace Orvane.Base.Common.Rules;

/// <summary>What a piece of work uses up, without the empty cells of its row.</summary>
public static class MaterialRules
{
    public static List<(int Item, int Count)> Of(RecipeSpec recipe) => Filled(recipe.MaterialId.Zip(recipe.Quantity));

    public static List<(int Item, int Count)> Of(ItemCraftSpec row) => Filled(
    [
        (row.Material1, row.Quantity1), (row.Material2, row.Quantity2), (row.Material3, row.Quantity3), (row.Material4, row.Quantity4),
        (row.Material5, row.Quantity5),
    ]);

    /// <summary>For the step that reaches a floor's row.</summary>
    public static List<(int Item, int Count)> Of(InnManagementSpec row) => Filled(
    [
        (row.MaterialItemIndex1, row.MaterialItemAmount1), (row.MaterialItemIndex2, row.MaterialItemAmount2),
        (row.MaterialItemIndex3, row.MaterialItemAmount3), (row.MaterialItemIndex4, row.MaterialItemAmount4),
    ]);

    /// <summary>What a quest asks for in place of the usual materials.</summary>
    public static List<(int Item, int Count)> Of(PubQuestItemRequestSpec row) => Filled(
    [
        (row.MaterialItemID1, row.MaterialItemCount1), (row.MaterialItemID2, row.MaterialItemCount2),
        (row.MaterialItemID3, row.MaterialItemCount3), (row.MaterialItemID4, row.MaterialItemCount4),
        (row.MaterialItemID5, row.MaterialItemCount5),
    ]);

    private static List<(int Item, int Count)> Filled(IEnumerable<(int Item, int Count)> cells) =>
        [.. cells.Where(cell => cell.Item != ItemGenBaseSpec.InvalidIndex && cell.Count > 0)];
}
