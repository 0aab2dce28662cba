/*
 * Shows a title and the price of a number of units in an item panel. Build fills both labels
 * before it attaches the helper; the title is written once on creation, the price at each
 * selection through UpdateFrom.
 */
namespace Quillmoor;

/// <summary>What the sale of an item would bring.</summary>
public sealed class UiEquipSalePriceHelper : SceneComponent
{
    private const int TitleFont = 20, TitleHeight = 32, PurseWidth = 160;

    public Label TitleLabel;
    public Label PriceLabel;

    public static SceneObject Build(string name, int width)
    {
        UiEquipSalePriceHelper helper = new();
        return Kit.Vertical(name, 0,
            Kit.Text("Title", TitleFont, width: width, height: TitleHeight, color: Hue.Second).Into(out helper.TitleLabel),
            Kit.Purse("Gold", PurseWidth, Kit.IconOf(CostType.Gold)).Into(out helper.PriceLabel)).With(helper);
    }

    /// <summary>
    /// The cast comes before the multiplication, so 3,000,000 times 1,000 shows as 3,000,000,000
    /// instead of overflowing an int.
    /// </summary>
    public void UpdateFrom(ItemInstance targetItem, int count) =>
        PriceLabel.Text = ((long)targetItem.SellPrice * count).ToString("#,##0", CultureInfo.CurrentCulture);

    protected override void Created() => TitleLabel.Text = ConstString.UI_EquipSalePrice_Title;
}
