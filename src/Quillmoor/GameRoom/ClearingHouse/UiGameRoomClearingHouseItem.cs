/*
 * Shows one product of the medal shop as a tile, with its price and how often it was bought today
 * against its limit. OnSetItemData fills the tile for the product it is given. A click checks the
 * daily limit and the room in the inventory, and only then hands the product to the buying
 * procedure.
 */
namespace Quillmoor;

public sealed class UiGameRoomClearingHouseItem : ShopTile
{
    private const int CountFont = 22, CountY = -56, CountWidth = 90;

    public Label DailyCntLabel;
    private ArcadeShopDataSpec product = null!;

    /// <summary>
    /// Read from the account on each use, so a click sees the current count. A counter beyond the
    /// end of the stored counts gives 0, as for a product not yet bought.
    /// </summary>
    private int BoughtToday =>
        Game.PlayerData.AccountData.GameRoomClearingHouseItemPurchaseCnt.ElementAtOrDefault(ArcadeShopDataSpecManager.CounterOf(product));

    public static SceneObject Build()
    {
        UiGameRoomClearingHouseItem tile = new();
        // The count ends one margin left of the button: the button's centre less half its width,
        // with the text pivoted on its right.
        return Form(tile, Kit.IconOf(CostType.Medal),
            Kit.Text("Bought", CountFont, width: CountWidth, pivot: Pivot.Right, color: Hue.Second).At(ButtonX - ButtonWidth / 2f - Margin, CountY)
                .Into(out tile.DailyCntLabel));
    }

    public override void OnSetItemData(int index, object obj)
    {
        product = (ArcadeShopDataSpec)obj;
        Owner.Name = $"Product {product.UniqueIndex}";
        LangSpecManager texts = Game.ArcadeShopLang;
        ShowProduct(product.IconName, texts.FindByName(product.UiNameID), texts.FindByName(product.UiNameSubTextID), product.Price);
        ShowStars(least: 0, most: 0, caption: "");
        // Reads as bought/limit: 2 bought of 5 allowed gives 2/5.
        DailyCntLabel.Text = $"{BoughtToday}/{product.MaxPurchaseCount}";
    }

    public override void PurchaseButtonClicked()
    {
        // The part of the inventory that the prize would go to. Null stands for prizes such as
        // medals or gold, which take no slot.
        InventoryType? destination = product.GachaType switch
        {
            ArcadeShopGachaType.MaterialGacha => InventoryType.Miscellaneous,
            ArcadeShopGachaType.HeroGacha => InventoryType.Hero,
            ArcadeShopGachaType.EquipGacha => InventoryType.Equipment,
            _ => null,
        };
        // The limit comes first, so a used-up product does not send the player off to make room.
        // With a limit of 3, the third purchase passes at a count of 2 and a fourth is refused at
        // 3.
        if (BoughtToday >= product.MaxPurchaseCount) UiWinSimpleNotification.CreateA1(ConstString.UI_GameRoom_ShopDailyPurchaseCountOver);
        else if (destination is { } bag && Game.PlayerData.InventoryData.IsUsingTemporarySlots(bag))
            CommonProcedure.CreateNotEnoughInventoryPopUp(bag);
        else GameRoomClearingHouseItemGachaBuyProcedure.ConfirmBuying(product);
    }
}
