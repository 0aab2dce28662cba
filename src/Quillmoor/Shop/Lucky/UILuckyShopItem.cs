/*
 * Shows one lucky shop product and runs its purchase. Init fills the tile and decides through
 * Fader whether the product is blocked; a click reads that same flag and then takes one of three
 * ways: the name change window, a ticket check with the arena, or straight to the gem question.
 * PurchaseHandler books what the server sent. A reply may come when the tile is gone or shows
 * another product, so the callbacks that touch the tile check both first.
 */
namespace Quillmoor;

public sealed class UILuckyShopItem : ShopTile
{
    private const int FaderFont = 24, CountFont = 20, CountHeight = 30;

    public SceneObject PurchaseLimitArea, Fader;
    public Label PurchaseLimitCountLabel, FaderLabel;

    private LuckyShopSpec? shopSpec;

    public static SceneObject Build()
    {
        // The out parameters fill the tile's fields while its parts are built, so Init can rely on
        // them.
        UILuckyShopItem tile = new();
        return Form(tile, Kit.IconOf(CostType.Gem),
            Kit.Picture("Left", "purse", PictureSize, CountHeight).At(PictureX, (CountHeight - PictureSize) / 2f)
                .With(Kit.Text("Count", CountFont, width: PictureSize - CountFont, color: Hue.Cream).Into(out tile.PurchaseLimitCountLabel))
                .Taken(out tile.PurchaseLimitArea),
            Kit.Group("Fader",
                Kit.Picture("Shade", "card", Width, Height, Hue.Plum.WithAlpha(.6f)),
                Kit.Text("Why", FaderFont, width: TextWidth, height: DescHeight, pivot: Pivot.Left, color: Hue.White, outline: 3)
                    .Into(out tile.FaderLabel)).Taken(out tile.Fader));
    }

    public override void OnSetItemData(int index, object obj)
    {
        shopSpec = obj as LuckyShopSpec;
        if (shopSpec is null) DebugPellix.LogError("Failed to convert to UILuckyShopItem.Data");
        else Init(shopSpec);
    }

    public override void PurchaseButtonClicked()
    {
        if (shopSpec is not { } product) return;
        bool isName = product.PackageType == LuckyShopPackageType.Nickname;
        // Fader is both the cover over the tile and the record of whether the product is blocked.
        if (Fader.Active)
        {
            UiWinSimpleNotification.CreateA1(isName ? NickNameCheck.HowOften : ConstString.UI_LuckyShop_AlreadyBought);
        }
        else if (isName)
        {
            UiWinPopupChangeUserName.Create(() =>
            {
                // Init works out the wait for the next name again.
                if (this.Exists() && shopSpec == product) Init(product);
            });
        }
        else if (HoldsTickets(product))
        {
            ArenaService arena = new(product.PackageType == LuckyShopPackageType.HonorArenaTicket);
            arena.Status(status =>
            {
                // The question follows only when CheckTicketMissing returns true, and only for the
                // product that was clicked.
                if (ArenaProcedure.CheckTicketMissing(status, arena) && this.Exists() && shopSpec == product) AskToPay(product);
            });
        }
        else
        {
            AskToPay(product);
        }
    }

    private void AskToPay(LuckyShopSpec product)
    {
        // The name is read off the tile, so the tile must still show this product.
        string question = string.Format(ConstString.UI_LuckyShop_PackagePurchaseMsgFormat, NameLabel.Text);
        UiWinSimpleConfirmUseGem.Create(product.GemCost, question, () => PurchaseHandler(product), cancelHandler: null);
    }

    /// <summary>
    /// Static, because the tile may be gone when the server answers. Only ticket products hand over
    /// a handler for a refusal.
    /// </summary>
    private static void PurchaseHandler(LuckyShopSpec product) => Game.Network.LuckyShop.Purchase(product.UniqueIndex, bought =>
    {
        // The gems are paid first, whatever was bought. Then an item goes before an amount, an
        // amount below 1 is taken as tickets, and gold is added and shown.
        AccountProcedure.Pay(CostType.Gem, product.GemCost);
        if (bought.PurchasedItem?.Unpack(Game.ItemGenSpec) is { } item)
        {
            Game.PlayerData.InventoryData.AddItem(item, isNew: true);
            UIWinPopUpLuckyShopGoodsGained.Create(item);
        }
        else if (bought.PurchasedCostAmount < 1)
        {
            TellOfTickets(product.PackageType);
        }
        else if (bought.CostType == CostType.Gold)
        {
            AccountProcedure.IncreaseGold(bought.PurchasedCostAmount, needSoundExplicitly: true);
            WinAmountOfGoodsGained.CreateGold(bought.PurchasedCostAmount);
        }
    }, HoldsTickets(product) ? ArenaProcedure.OnRefillRefused : null);

    private static bool HoldsTickets(LuckyShopSpec product) =>
        product.PackageType is LuckyShopPackageType.ArenaTicket or LuckyShopPackageType.HonorArenaTicket;

    private static void TellOfTickets(LuckyShopPackageType type)
    {
        QuillmoorConstants constants = Game.QuillmoorConstantSpecManager.Constants;
        if (type == LuckyShopPackageType.HonorArenaTicket)
            UiWinSimpleNotification.CreateA1(string.Format(ConstString.UI_LuckyShop_HonorArenaTicketPurchasedFormat, constants.MaxHonorArenaTicket));
        if (type == LuckyShopPackageType.ArenaTicket)
            UiWinSimpleNotification.CreateA1(string.Format(ConstString.UI_LuckyShop_ArenaTicketPurchasedFormat, constants.MaxArenaTicket));
    }

    private static string Describe(LuckyShopSpec product)
    {
        // The text is a format: gold takes the least and the greatest amount, an item its count.
        // If no package is found the count is null, which string.Format writes as nothing.
        string text = Game.LuckyShopLang.FindByName(product.UiDescID);
        LuckyShopGachaSpecManager gacha = Game.LuckyShopGachaSpecManager;
        return product.PackageType switch
        {
            LuckyShopPackageType.GoldGacha => string.Format(text, gacha.GoldGachaMinValue, gacha.GoldGachaMaxValue),
            LuckyShopPackageType.Item => string.Format(text, Game.LuckyShopSpecManager.GetLuckyShopPackageSpecByIndex(product.PackageID)?.ItemCount),
            _ => text,
        };
    }

    private void Init(LuckyShopSpec product)
    {
        LuckyShopInfo? history = Game.PlayerData.AccountData.LuckyShopInfo;
        bool isName = product.PackageType == LuckyShopPackageType.Nickname;
        // A nickname has its own rule in ShowNameWait, which must come after Fader and its label
        // are set here, as it overwrites both.
        Fader.Active = !isName && !CommonCalculator.LuckyShopProductEnable(
            product, history?.ProductPurchasedTime, history?.ProductPurchasedCount, TimeManager.Now);
        FaderLabel.Text = ConstString.UI_LuckyShop_AlreadyBought;
        if (isName) ShowNameWait();

        // The reason takes the description's place.
        string description = Fader.Active ? "" : Describe(product);
        ShowProduct(product.UiTextureName, Game.LuckyShopLang.FindByName(product.UiNameID), description, product.GemCost);
        LuckyShopGachaSpecManager gacha = Game.LuckyShopGachaSpecManager;
        // The + binds before the ??, so a null stays null and becomes 0, while grades counted from
        // 0 become stars: 2 gives 3.
        ShowStars(
            gacha.LuckyShopEquipGachaMinStarBySlotID(product.UniqueIndex) + 1 ?? 0,
            gacha.LuckyShopEquipGachaMaxStarBySlotID(product.UniqueIndex) + 1 ?? 0,
            Fader.Active ? "" : ConstString.UI_Acquireable);
        FaderLabel.Owner.LocalPosition = DescLabel.Owner.LocalPosition;
        PurchaseLimitArea.Active = product.ShopType == LuckyShopShopType.PackageShop && !isName;
        // A missing history or product counts as nothing bought: a limit of 3 with one bought
        // leaves 2, and without a history 3.
        int left = product.PurchaseLimit - (history?.ProductPurchasedCount?.GetValueOrDefault(product.UniqueIndex) ?? 0);
        PurchaseLimitCountLabel.Text = string.Format(ConstString.UI_CashProductDiscount_CountFormat, left);
    }

    private void ShowNameWait()
    {
        TimeSpan left = CommonCalculator.NextUserNameTime(Game.PlayerData.AccountData.UserName_Timestamp) - TimeManager.Now;
        // A moment already past gives a negative span and leaves the tile uncovered; the label is
        // still written, but hidden along with Fader.
        Fader.Active = left > TimeSpan.Zero;
        FaderLabel.Text = string.Format(ConstString.UI_LuckyShop_CannotChangeNickname, DurationUIProcedure.InWords(left, DurationUnit.Minute));
    }
}
