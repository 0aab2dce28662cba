/*
 * Shows and hides the count for sale next to the size of the stack, as in 3/1,200 where the
 * culture groups digits by commas.
 */
namespace Quillmoor;

/// <summary>How many of a stack are for sale.</summary>
public sealed class ItemSellCountControl : SceneComponent
{
    public SceneObject SellCostGroup;
    public Label SellCountLabel;

    public void SetSellCount(int sellCount, int stackCount)
    {
        SellCostGroup.Active = true;
        SellCountLabel.Text = $"{sellCount:n0}/{stackCount:n0}";
    }

    public void ClearSellCount() => SellCostGroup.Active = false;
}
