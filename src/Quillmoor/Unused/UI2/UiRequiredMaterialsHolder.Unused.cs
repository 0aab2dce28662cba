namespace Quillmoor;

public sealed partial class UiRequiredMaterialsHolder
{
    /// <summary>Unlike the others, adds to what is needed already.</summary>
    public void UpdateFrom(ItemGenRecipe row) =>
        Add([(row.Material1, row.Quantity1), (row.Material2, row.Quantity2), (row.Material3, row.Quantity3), (row.Material4, row.Quantity4)]);
}
