/*
 * Opens a window that shows what a bought package contained. Each Create method passes Open a
 * layout path and an action that fills the parts of that layout. Open pushes the window, writes
 * the common texts, runs the action and then shows the window, so the contents are in place before
 * Show. The nullable fields exist only in some layouts, and the action may use just those its path
 * provides.
 */
namespace Quillmoor;

/// <summary>Lists what a package has brought. Each kind has a layout with only some of the parts; a missing thing leaves its slot empty.</summary>
public sealed partial class UIWinPackageGoodsGained : UiWindow
{
    /// <summary>
    /// These paths tie the Create methods to the Layout attributes; a path used in Push needs a
    /// layout registered under the same constant.
    /// </summary>
    private const string Monthly = "UI2/Window/PopUp/WinPackageGoodsGained";
    private const string Transcend = "UI2/Window/PopUp/WinTranscendPackageGoodsGained";
    private const string Catalyst = "UI2/Window/PopUp/WinCatalystPackageGoodsGained";
    private const string ClearTicket = "UI2/Window/PopUp/WinClearTicketPackageGoodsGained";
    private const string ClearTicketNA = "UI2/Window/PopUp/WinClearTicketPackageGoodsGainedNA";
    private const string Purse = "UI2/Window/PopUp/WinPackageMultipleMoneyGained";

    public Label TitleLabel, SubTitleLabel, ConfirmLabel, MoneyCountLabel, MessageLabel;
    public Sprite MoneySprite;
    /// <summary>
    /// Null unless the layout has the part. The Create methods use "!" on the strength of the path
    /// they pass, so changing a path means checking each field its action touches.
    /// </summary>
    public Sprite? MoneySprite2;
    public Label? MoneyCountLabel2, MessageLabel2, NotificationMessageLabel;
    public StandardIconDefaultHolder? HeroIcon, ItemIcon;
    public StandardIconDefaultHolders? ItemIcons;

    public static UIWinPackageGoodsGained CreateMonthlyPackage(int gemCount, HeroData? hero, ItemInstance? item) =>
        Open(Monthly, window =>
        {
            window.ShowMoney(CostType.Gem, gemCount);
            if (hero is not null) window.HeroIcon!.Icon.UpdateFrom(hero, forDisplay: false);
            else ShowItem(window.HeroIcon!.Icon, item: null);
            ShowItem(window.ItemIcon!.Icon, item);
        });

    public static UIWinPackageGoodsGained CreateTranscendPackage(int goldCount, List<ItemInstance> items) =>
        Open(Transcend, window =>
        {
            // A lookup gives an empty group for a missing key, so a package without equipment or
            // without stones needs no case of its own.
            ILookup<bool, ItemInstance> isEquipment = items.ToLookup(item => item.BaseSpec!.ItemCategory == ItemCategory.Equipment);
            window.ShowMoney(CostType.Gold, goldCount);
            // The layout has one slot for equipment: the first piece fills it, and with none it is
            // cleared.
            ShowItem(window.HeroIcon!.Icon, isEquipment[true].FirstOrDefault());
            // Zip stops at the shorter side: with two items the first two icons are set and the
            // rest left alone, and items beyond the last icon are not shown.
            foreach ((StandardIconHandler icon, ItemInstance item) in window.ItemIcons!.Icons.Zip(isEquipment[false])) ShowItem(icon, item);
        });

    public static UIWinPackageGoodsGained CreateCatalystPackage(int goldCount, ItemInstance? item) =>
        Open(Catalyst, window =>
        {
            window.ShowMoney(CostType.Gold, goldCount);
            ShowItem(window.ItemIcon!.Icon, item);
        });

    public static UIWinPackageGoodsGained CreateClearTicketPackage(int gemCount, int staminaUnit, int staminaCount, ItemInstance? item) =>
        Open(ClearTicket, window =>
        {
            window.ShowTickets(item);
            // Keeps the division below from failing on zero. The tickets are already shown by
            // then, but both amounts keep their layout text.
            if (staminaUnit <= 0) return;
            // Shows the unit and how many fit into the total: 300 in units of 60 gives "60 x 5".
            // Integer division drops a remainder, so 310 gives the same.
            window.MoneyCountLabel.Text = $"{staminaUnit:n0} x {staminaCount / staminaUnit}";
            window.MoneyCountLabel2!.Text = $"{gemCount:n0}";
        });

    public static UIWinPackageGoodsGained CreateStarterAndMonthlyPackage_ForNA(int gemCount, int goldCount) =>
        Open(Purse, window =>
        {
            window.ShowMoney(CostType.Gem, gemCount);
            window.MoneyCountLabel2!.Text = $"{goldCount:n0}";
            window.MessageLabel.Text = window.MessageLabel2!.Text = ConstString.UI_SellItem_Result;
            window.NotificationMessageLabel!.Text = ConstString.UI_PackageWillArriveInMailBox;
        });

    public static UIWinPackageGoodsGained CreateClearTicketPackage_ForNA(int staminaCount, ItemInstance? item) =>
        Open(ClearTicketNA, window =>
        {
            window.ShowMoney(CostType.Stamina, staminaCount);
            window.ShowTickets(item);
        });

    /// <summary>
    /// Borrows the monthly layout: the stone takes the hero's slot, and ShowMoney changes the gem
    /// icon to gold.
    /// </summary>
    public static UIWinPackageGoodsGained CreateWeeklyPackage_ForNA(int goldCount, ItemInstance? stone, ItemInstance? equip) =>
        Open(Monthly, window =>
        {
            window.ShowMoney(CostType.Gold, goldCount);
            ShowItem(window.HeroIcon!.Icon, stone);
            ShowItem(window.ItemIcon!.Icon, equip);
        });

    /// <summary>
    /// Runs fill after the common texts, so an action could replace them, and before Show.
    /// </summary>
    private static UIWinPackageGoodsGained Open(string path, Action<UIWinPackageGoodsGained> fill)
    {
        UIWinPackageGoodsGained window = Push<UIWinPackageGoodsGained>(path);
        window.TitleLabel.Text = ConstString.UI_PopUp_NotificationTitle;
        window.SubTitleLabel.Text = ConstString.UI_PackageProductPurchased;
        window.ConfirmLabel.Text = ConstString.Confirm;
        fill(window);
        window.Show();
        return window;
    }

    /// <summary>
    /// Draws a null item as an empty slot, so callers can pass on what they have without a check.
    /// </summary>
    private static void ShowItem(StandardIconHandler icon, ItemInstance? item)
    {
        if (item is null) icon.ClearAndShowBaseBackgroundImage();
        else icon.UpdateFrom(item, forDisplay: false);
    }

    private void ShowMoney(CostType currency, int amount)
    {
        MoneySprite.SpriteName = Kit.IconOf(currency);
        MoneyCountLabel.Text = $"{amount:n0}";
    }

    /// <summary>
    /// Needs both ItemIcon and NotificationMessageLabel, which only the two ticket layouts have
    /// together.
    /// </summary>
    private void ShowTickets(ItemInstance? tickets)
    {
        ShowItem(ItemIcon!.Icon, tickets);
        NotificationMessageLabel!.Text = ConstString.UI_ClearTicketPackageNotificationMessage;
    }
}
