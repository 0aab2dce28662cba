namespace Quillmoor;

/// <summary>What a sale brings, on the icon of the item.</summary>
public sealed class ItemSellCostControl : SceneComponent
{
    public SceneObject SellCostGroup;
    public Label SellCostLabel;

    public void SetSellCost(ItemInstance item, int count)
    {
        SellCostGroup.Active = true;
        SellCostLabel.Text = ((long)item.SellPrice * count).ToString("#,##0", CultureInfo.CurrentCulture);
    }

    public void ClearSellCost() => SellCostGroup.Active = false;
}
