/*
 * Answers a shortage with one of two popups: a plain notice where nothing can be offered, or a
 * confirmation whose action leads to a way of getting more. Except for the inventory, whose size
 * limit is looked up, the methods take the shortage for granted, so the caller must have found it
 * first. The amounts needed go into the text; for stamina the amount also picks the popup.
 */
namespace Quillmoor;

// What the player reads when something is lacking, and the way to get more.
public static partial class CommonProcedure
{
    public static void CreateNotEnoughGoldPopUp() => OfferShop(ConstString.Gold, ShopPageType.GoldChargeShop);

    public static void CreateNotEnoughGemPopUp() => OfferShop(ConstString.Gem, ShopPageType.GemChargeShop);

    public static void CreateNotEnoughMileagePopUp() => Refuse(ConstString.Mileage);

    public static void CreateNotEnoughMimicCoinPopUp() => Refuse(ConstString.MimicCoin);

    public static void CreateNotEnoughFriendshipPointPopUp() => UiWinSimpleNotification.CreateA1(ConstString.UI_ShortageFriendshipPoint);

    /// <summary>Offers to fill the stamina up, if that is enough.</summary>
    public static void CreateNotEnoughStaminaPopUp(int needed)
    {
        AccountData account = Game.PlayerData.AccountData;
        string shortage = string.Format(ConstString.UI_NotEnoughStaminaDesc, needed, account.Stamina);
        // A refill helps only if the maximum at this account level reaches the need. With a
        // maximum of 50, a need of 60 gets the notice alone, while a need of 50 still gets the
        // offer.
        if (Game.PlayerLevelSpec.GetPlayerLevelSpec(account.AccountLevel).MaxStamina < needed) UiWinSimpleNotification.CreateA1(shortage);
        else
            UiWinSimpleConfirm.CreateB1(shortage + "\n" + ConstString.UI_RefillStaminaQuestion, () => MainTopPanel.Instance.OnBuyStaminaClicked());
    }

    public static void CreateNotEnoughDungeonTicketPopup(int needed)
    {
        int owned = Game.PlayerData.InventoryData.GetMiscItemTotalCount(SharedConstants.DungeonTicketBaseIndex);
        string shortage = string.Format(ConstString.UI_ScenarioDungeon_NotEnoughDungeonTicket, needed, owned);
        UiWinSimpleConfirm.CreateB1(shortage, OfferDungeonTickets);
    }

    /// <summary>
    /// Types other than Hero and Miscellaneous fall to the default case and get the equipment
    /// texts.
    /// </summary>
    public static void CreateNotEnoughInventoryPopUp(InventoryType type)
    {
        (string shortage, string offer) = type switch
        {
            InventoryType.Hero => (ConstString.UI_NotEnoughHeroInventorySizeMsg, ConstString.UI_HeroInventoryExtendConfirmFormatMsg),
            InventoryType.Miscellaneous => (ConstString.UI_NotEnoughMiscInventorySizeMsg, ConstString.UI_MiscInventoryExtendConfirmFormatMsg),
            _ => (ConstString.UI_NotEnoughEquipInventorySizeMsg, ConstString.UI_EquipInventoryExtendConfirmFormatMsg),
        };
        // At the size limit nothing can be extended, so the player is only told; otherwise the
        // shortage stands above the question that the extension procedure asks.
        if (Game.PlayerData.InventoryData.IsSizeMax(type))
            UiWinSimpleNotification.CreateA1(shortage + "\n\n" + ConstString.UI_InventorySizeIsAlreadyMaxMsg);
        else
            InventoryExtendProcedure.Ask(type, shortage + "\n\n" + offer, extended: null, useCustom: true);
    }

    private static void OfferShop(string what, ShopPageType page) =>
        UiWinSimpleConfirm.CreateB1(string.Format(ConstString.UI_CashShop_MoveToChargePagePopUpMsgFormat, what), () => UiWinCashShop.Create(page));

    /// <summary>Tickets come in packages only, and packages have no page in the shop.</summary>
    private static void OfferDungeonTickets()
    {
        // While the main quest keeps the cash shop locked, the check is told to notify the player,
        // and no package window opens.
        if (ContentUnlockConditionChecker.IsContentLocked(MainQuestLockContentType.CashShop, notify: true)) return;
        UiWinPackagePurchaseLargeItemNA.Create(
            Game.CashShopSpecManager.GetPackageProductList(CashShopPackageType.DungeonMasterPackage_NA),
            fromHotkey: true, callback: null);
    }

    private static void Refuse(string what) =>
        UiWinSimpleNotification.CreateA1(string.Format(ConstString.UI_CashShop_CannotBuyMsg_NotEnoughFormat, what));
}
