/*
 * Shows the stars a draw can bring, captioned for heroes or for equipment.
 */
namespace Quillmoor;

public sealed class UICashShopItemGachaStarDescControl : StarRangeControl
{
    public void Set(CashShopSpec spec) => Show(
        GachaSpecManager.IsHeroGacha(spec.ProductType) ? ConstString.UI_AcquirableHero : ConstString.UI_AcquirableEquip,
        GachaStarRange.Of(spec, isBonus: false));
}
