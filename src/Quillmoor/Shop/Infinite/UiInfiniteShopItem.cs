/*
 * Shows one box with its price and the range of stars it can give, and passes a click to
 * InfiniteShopConfirmBuyingProcedure.
 */
namespace Quillmoor;

public sealed class UiInfiniteShopItem : ShopTile
{
    private InfiniteShopSpec? spec;

    public static SceneObject Build() => Form(new UiInfiniteShopItem(), Kit.IconOf(CostType.InfiniteCoin));

    public override void OnSetItemData(int index, object obj)
    {
        spec = obj as InfiniteShopSpec;
        if (spec is null) DebugPellix.LogError("Failed to convert to UIInfiniteShopItem.Data");
        else Init(spec);
    }

    public override void PurchaseButtonClicked()
    {
        // After a failed cast in OnSetItemData the spec is null, and a click does nothing.
        if (spec is not null) InfiniteShopConfirmBuyingProcedure.ConfirmBuying(spec);
    }

    private void Init(InfiniteShopSpec box)
    {
        ShowProduct(box.IconName, Game.InfiniteShopLang.FindByName(box.UiNameID), Game.InfiniteShopLang.FindByName(box.UiNameSubTextID), box.Price);
        (int least, int most) = Game.InfiniteShopGachaTypeSpec.StarRange(box.GachaType);
        ShowStars(least, most, ConstString.UI_Acquireable);
    }
}
