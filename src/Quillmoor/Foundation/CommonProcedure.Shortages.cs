namespace Quillmoor;

// What the player reads when something is lacking, and the way to get more.
public static partial class CommonProcedure
{
    public static void CreateNotEnoughGoldPopUp() => OfferShop(ConstString.Gold, ShopPageType.GoldChargeShop);

    public static void CreateNotEnoughGemPopUp() => OfferShop(ConstString.Gem, ShopPageType.GemChargeShop);

    public static void CreateNotEnoughMileagePopUp() => Refuse(ConstString.Mileage);

    public static void CreateNotEnoughMimicCoinPopUp() => Refuse(ConstString.MimicCoin);

    public static void CreateNotEnoughFriendshipPointPopUp() => UiWinSimpleNotification.CreateA1(ConstString.UI_ShortageFriendshipPoint);

    public static void CreateNotEnoughStaminaPopUp() =>
        UiWinSimpleConfirm.CreateB1(ConstString.UI_NotEnoughStaminaDesc, () => MainTopPanel.Instance.OnBuyStaminaClicked());

    public static void CreateNotEnoughDungeonTicketPopup() =>
        UiWinSimpleConfirm.CreateB1(ConstString.UI_ScenarioDungeon_NotEnoughDungeonTicket, () => UiWinCashShop.Create(ShopPageType.PackageShop));

    public static void CreateNotEnoughInventoryPopUp(InventoryType type) => UiWinSimpleNotification.CreateA1(type switch
    {
        InventoryType.Hero => ConstString.UI_NotEnoughHeroInventorySizeMsg,
        InventoryType.Miscellaneous => ConstString.UI_NotEnoughMiscInventorySizeMsg,
        _ => ConstString.UI_NotEnoughEquipInventorySizeMsg,
    });

    private static void OfferShop(string what, ShopPageType page) =>
        UiWinSimpleConfirm.CreateB1(string.Format(ConstString.UI_CashShop_MoveToChargePagePopUpMsgFormat, what), () => UiWinCashShop.Create(page));

    private static void Refuse(string what) =>
        UiWinSimpleNotification.CreateA1(string.Format(ConstString.UI_CashShop_CannotBuyMsg_NotEnoughFormat, what));
}
