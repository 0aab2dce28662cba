/*
 * Shows the equipment from a draw as cards. Create turns the items into prizes and leaves dealing
 * and turning to the base class, whose Form also gives the layout.
 */
namespace Quillmoor;

public sealed class UiWinPopUpCashShopEquipGachaResult : UiWinPopUpGachaResult
{
    /// <param name="newEquipData">Of several, the last is the bonus.</param>
    /// <param name="productSpec">With it, the same can be bought again.</param>
    public static UiWinPopUpCashShopEquipGachaResult Create(ItemInstance[] newEquipData, CashShopSpec? productSpec)
    {
        UiWinPopUpCashShopEquipGachaResult window = Push<UiWinPopUpCashShopEquipGachaResult>();
        // The offer is made before the reveal starts. Without a product there is none.
        if (productSpec is not null) window.OfferAgain(productSpec);
        window.Reveal(ConstString.UI_Gacha_NewEquipments, newEquipData.Select(GachaPrize.Of), lastIsBonus: true, FacebookShareType.GachaEquip);
        return window;
    }

    [Layout("UI2/Window/CashShop/WinPopUpCashShopEquipGachaResult")]
    private static SceneObject Layout() => Form(new UiWinPopUpCashShopEquipGachaResult());

    [Sample]
    private static void Sample()
    {
        const int count = 11, stride = 9;
        ItemGenSpecManager items = Game.ItemGenSpec;
        // The second filter counts only items that can be drawn and takes places 0, 9, 18 and so
        // on; eleven of them need at least 91 such items.
        IEnumerable<ItemGenBaseSpec> drawn = items.GetAllIItemSpecs().Where(item => item.EquipGachaID > 0).Where((_, i) => i % stride == 0);
        Create([.. drawn.Take(count).Select(item => items.CreateVanillaItem(item, fromGacha: true))], productSpec: null);
    }
}
