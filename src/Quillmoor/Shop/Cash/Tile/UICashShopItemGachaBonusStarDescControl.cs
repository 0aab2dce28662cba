/*
 * Shows the stars that a draw's bonus can bring.
 */
namespace Quillmoor;

public sealed class UICashShopItemGachaBonusStarDescControl : StarRangeControl
{
    public void Set(CashShopSpec spec) => Show(ConstString.UI_GachaBonusDesc, GachaStarRange.Of(spec, isBonus: true));
}
