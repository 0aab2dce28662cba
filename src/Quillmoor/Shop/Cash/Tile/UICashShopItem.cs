/*
 * Draws one product of the cash shop and keeps the drawing current. OnSetItemData stores the row's
 * data and calls Init, which resets the parts, fills what the products share and leaves the rest
 * to one Show method for the shop type. Those methods save the state they have drawn; EachFrame
 * compares it with the present state and calls Init again when they differ, while the
 * free-purchase countdown is rewritten in place. Since a tile is drawn many times, what a Show
 * method turns on has to be undone by ResetParts or set anew in each Init.
 */
namespace Quillmoor;

/// <summary>Any product of the cash shop. It draws itself anew when a purchase or the clock changes what it offers.</summary>
public sealed partial class UICashShopItem : CashShopTile
{
    /// <summary>
    /// Values of shownSecondsToFree that a countdown of 0 or more can't take: Free while the
    /// purchase costs nothing, NotShown after a reset, so that the next call writes the texts in
    /// any case.
    /// </summary>
    private const long Free = -1, NotShown = long.MinValue;
    private const float PairedScale = .8f;

    private static readonly Vector3 PairedTextureLocation = new(-40, -10, 0);

    public Label BonusLabel, DescLabel, DailyRemainTimeLabel, DailyGemLabel, LimitedLabel, BeforeDiscountPriceLabel, DiscountPercentageLabel;
    public UITexture SecondItemBackgroundTexture, EventTexture;
    public UICashShopItemGachaStarDescControl GachaStarControl;
    public UICashShopItemGachaBonusStarDescControl GachaBonusStarControl;
    public SceneObject ProductDescArea, DiscountArea, LimitedArea, GrowthPackageDetailedInfoButtonObejct;
    public QuestNotiIconControl MainQuestNotiIcon;

    /// <summary>
    /// What ShowGems and ShowPackage drew last, for EachFrame to compare.
    /// </summary>
    private bool isBonusPurchaseGemPackage, isPackagePurchaseEnable;
    private DailyReceiptProductServiceInfo? targetServiceInfo;
    private long shownSecondsToFree;

    public Data? ConnectedData { get; private set; }

    private static AccountData Account => Game.PlayerData.AccountData;

    public override void OnSetItemData(int index, object obj)
    {
        // An object of another type leaves null here. The old drawing then stays, but clicks and
        // frame updates do nothing.
        ConnectedData = obj as Data;
        if (ConnectedData is null) DebugPellix.LogError("Failed to convert to UICashShopItem.Data");
        else Init(ConnectedData.Spec);
    }

    /// <summary>
    /// Draws the spec without storing it. Clicks and frame updates go by ConnectedData, so a direct
    /// call with another spec doesn't change what they work on.
    /// </summary>
    public void Init(CashShopSpec spec)
    {
        ResetParts();
        Owner.Name = $"Product {spec.UniqueIndex}";
        ItemNameLabel.Text = CashShopHelper.NameOf(spec);
        ShowPicture(spec.IconName);
        // Has to come before the free-purchase text, which overwrites the price, and before the
        // Show methods, which may hide the discount or move the price below a banner.
        SetDiscountArea(spec);
        // The default text; SetCanFreePurchaseText replaces it when the purchase is free.
        PurchaseButtonLabel.Text = ConstString.UI_CashshopPurchaseButton;
        if (spec.FreePurchaseIntervalHour >= 1) SetCanFreePurchaseText(spec);
        switch (spec.ShopType)
        {
            case CashShopType.GachaShop: ShowGacha(spec); break;
            case CashShopType.GemShop: ShowGems(spec); break;
            case CashShopType.GoldShop: ShowAmount(spec, "GoldAmount"); break;
            case CashShopType.DailyShop: ShowDailyGems(spec); break;
            case CashShopType.PackageShop: ShowPackage(spec); break;
            case CashShopType.CollborationShop: ShowCollaboration(spec); break;
        }

        // Set in each Init, which is why ResetParts leaves it out.
        GrowthPackageDetailedInfoButtonObejct.Active = spec.UniqueIndex == SharedConstants.GrowthPackageCashShopSpecUniqueID;
    }

    public override void PurchaseButtonClicked()
    {
        if (ConnectedData?.Spec is not { } spec) return;
        // A listed discount may have ended since it was drawn, so the server is asked first and
        // Buy runs with its answer. The spec is held from the click on, so the answer concerns the
        // clicked product even if the tile shows another by then. Other products go straight to
        // the confirmation.
        if (CashShopSpecManager.DiscountProductIndexes.Contains(spec.UniqueIndex))
            Game.Network.CashShop.CheckEventProductPurchasable(spec.UniqueIndex, Buy);
        else Buy(isOnSale: true);

        void Buy(bool isOnSale)
        {
            if (isOnSale) CashShopConfirmBuyingProcedure.ConfirmBuying(spec);
            else UiWinSimpleNotification.CreateA1(ConstString.UI_CashProductDiscount_NotValid);
        }
    }

    public void OnGrowthPacakgeDetailedInfoButtonClicked() => UiWinNotice.Create()?.SetNotice(ClientConstants.GrowthPackageNoticeUniqueIndex);

    protected override void EachFrame()
    {
        if (ConnectedData?.Spec is not { } spec) return;
        // Runs each frame but returns early until the shown second changes.
        if (spec.FreePurchaseIntervalHour >= 1) SetCanFreePurchaseText(spec);
        MainQuestNotiIcon.SetShown(IsWantedByMainQuest(spec));
        // Each case compares with what its Show method saved. The other shop types save nothing to
        // compare and are not drawn again from here.
        bool hasChanged = spec.ShopType switch
        {
            CashShopType.GemShop =>
                HasStockChanged(spec) || Game.PlayerData.CashShopDataManager.IsBonusPurchase(spec.UniqueIndex) != isBonusPurchaseGemPackage,
            CashShopType.PackageShop => HasStockChanged(spec) || CashShopHelper.CanBuyPackage(spec) != isPackagePurchaseEnable,
            CashShopType.DailyShop => Account.DailyReceiptProductServiceManager.FindServiceInfo(spec.UniqueIndex) != targetServiceInfo,
            _ => false,
        };
        // Init saves the present state, so the same change doesn't set it off again in the next
        // frame.
        if (hasChanged) Init(spec);
    }

    /// <summary>
    /// Of the hero draws, only the one with an amount of 1 can carry the quest icon.
    /// </summary>
    private static bool IsWantedByMainQuest(CashShopSpec spec) => spec is { ProductType: CashShopProductType.HeroGacha, AmountPerSupply: 1 }
        && MainQuestNotifyIconChecker.NeedMainQuestNotification(
            PubRareRequestPlayType.InnSuccess, PubRareRequestMissionType.CashShop, WorkNames.Hero);

    /// <summary>
    /// Rounds to the nearest whole percent, as the cast alone would cut: .256 gives 25.6 + .5 =
    /// 26.1, so 26.
    /// </summary>
    private static int Percent(float share) => (int)(share * 100 + .5f);

    /// <summary>
    /// Undoes what the Show methods may have changed on a tile that is used again. The discount
    /// area and the package lines aren't touched beyond hiding the latter, because SetDiscountArea
    /// and ShowPackage set them themselves.
    /// </summary>
    private void ResetParts()
    {
        DailyGemLabel.Text = DailyRemainTimeLabel.Text = BonusLabel.Text = DescLabel.Text = FaderLabel.Text = "";
        Fader.Active = LimitedArea.Active = PackageDescArea.Active = ClearTicketPackageDescArea.Active = false;
        SecondItemBackgroundTexture.Owner.Active = EventTexture.Owner.Active = false;
        PurchaseArea.Active = PurchaseButton.Active = ProductDescArea.Active = true;
        GachaStarControl.Clear();
        GachaBonusStarControl.Clear();
        BackgroundSprite.SpriteName = PlainFrame;
        ItemBackgroundTexture.Owner.Scaled(1).LocalPosition = FirstTextureLocation;
        // Makes SetCanFreePurchaseText write its texts again, since Init has just replaced them.
        shownSecondsToFree = NotShown;
    }

    /// <summary>The price, and above it the one that would be asked without the discount.</summary>
    private void SetDiscountArea(CashShopSpec spec)
    {
        int percent = CommonCalculator.GachaDiscountPercent(spec, Game.EventInfo, TimeManager.Now);
        // A discount from the events goes first; the product's own share counts when there is
        // none.
        if (percent == 0) percent = Percent(spec.DiscountPercentage);
        if (spec.PriceType == CostType.Cash)
        {
            StoreProduct? product = Game.GlobalObjects.Purchaser.FindProductById(spec.PurchaseProductID);
            ShowPrice(CostType.Cash, StoreProduct.PriceTextOf(product));
            BeforeDiscountPriceLabel.Text = product?.PriceBefore(spec.DiscountPercentage) ?? "";
            // Without the store's product there is no old price to strike through, and 0 keeps the
            // discount area hidden below.
            if (product is null) percent = 0;
        }
        else
        {
            ShowPrice(spec.PriceType, $"{CashShopHelper.PriceOf(spec):n0}");
            // For a draw, Price is the full price. Elsewhere it is taken as already reduced, so
            // the old one is worked back: 800 at a share of .2 gives 800 / .8 = 1000.
            float before = spec.ShopType == CashShopType.GachaShop ? spec.Price : MathF.Round(spec.Price / (1 - spec.DiscountPercentage));
            BeforeDiscountPriceLabel.Text = $"{before:n0}";
        }

        DiscountPercentageLabel.Text = $"{percent}%\n{ConstString.UI_CashProductDiscount_Mark}";
        // A share under half a percent rounds to 0 and shows no discount: .004 gives .4 + .5, cut
        // to 0.
        DiscountArea.Active = percent >= 1;
        PlacePurchase(hasBanner: DiscountArea.Active);
    }

    private void SetCanFreePurchaseText(CashShopSpec spec)
    {
        bool isFree = CashShopHelper.CheckCanFreePurchase(spec);
        // Until IsShopTutoCleared is set, the time left counts as zero and no countdown is written
        // below.
        TimeSpan left = isFree || !Account.IsShopTutoCleared ? TimeSpan.Zero : CashShopHelper.TimeToFreePurchase(spec);
        long seconds = isFree ? Free : (long)left.TotalSeconds;
        // Fractions are cut, so 59.8 and 59.2 seconds both count as 59 and the texts are written
        // once for the two.
        if (seconds == shownSecondsToFree) return;
        shownSecondsToFree = seconds;

        PurchaseButtonLabel.Text = isFree ? ConstString.UI_FreeSummon : ConstString.UI_CashshopPurchaseButton;
        // Replaces the price that SetDiscountArea wrote, so this method has to run after it.
        CostLabel.Text = isFree ? ConstString.UI_FreePurchaseDefault : $"{CashShopHelper.PriceOf(spec):n0}";
        if (isFree) DescLabel.Text = ConstString.UI_FreeSummonNow;
        else if (Account.IsShopTutoCleared)
            DescLabel.Text = string.Format(ConstString.UI_CashShop_RemainingFreePurchaseTimeFormat, DurationUIProcedure.GetDurationLabel(left));
    }

    private void ShowGacha(CashShopSpec spec)
    {
        GachaStarControl.Set(spec);
        if (spec.BonusType != CashShopBonusType.None) GachaBonusStarControl.Set(spec);
        // Two events give a hero draw the banner and one gives it to an equipment draw; other
        // kinds of draw never get it.
        bool hasEvent = spec.ProductType == CashShopProductType.HeroGacha
            ? CashShopDataManager.IsActive(LimitedEventType.NewHeroGacha) || CashShopDataManager.IsActive(LimitedEventType.HeroGachaUP)
            : spec.ProductType == CashShopProductType.EquipGacha && CashShopDataManager.IsActive(LimitedEventType.EquipGachaUp);
        if (!hasEvent) return;
        EventTexture.Owner.Active = true;
        Game.TextureResourceManager.SetTexture(EventTexture, PaintedWords.Translate("ui_img_shop_event"));
        // Repeated because SetDiscountArea made room only if there was a discount.
        PlacePurchase(hasBanner: true);
    }

    private void ShowCollaboration(CashShopSpec spec)
    {
        GachaStarControl.Set(spec);
        DescLabel.Text = spec.BonusType switch
        {
            CashShopBonusType.CollaboHeroBonusGacha => ConstString.UI_BonusCollaboHeroGacha,
            CashShopBonusType.CollaboPaidHeroBonusGacha => ConstString.UI_BonusCollaboPaidHeroGacha,
            CashShopBonusType.CollaboEquipBonusGacha => ConstString.UI_BonusCollaboEquipGacha,
            CashShopBonusType.CollaboPaidEquipBonusGacha => ConstString.UI_BonusCollaboPaidEquipGacha,
            _ => "",
        };
    }

    private void ShowAmount(CashShopSpec spec, string amountKey)
    {
        BonusLabel.Text = CashShopHelper.Text(amountKey, spec.AmountPerSupply);
        // With no bonus the note is left as it is, so a text written before by
        // SetCanFreePurchaseText survives.
        if (spec.BonusPerSupply != 0) DescLabel.Text = CashShopHelper.Text(spec.UiNameSubTextID, spec.BonusPerSupply);
    }

    private void ShowGems(CashShopSpec spec)
    {
        ShowAmount(spec, "GemAmount");
        // Gems can be bought when no wait is left, that is, at 0 minutes.
        ShowStock(spec, canBuy: CashShopHelper.MinutesToNextDelivery(spec) == 0);
        isBonusPurchaseGemPackage = Game.PlayerData.CashShopDataManager.IsBonusPurchase(spec.UniqueIndex);
        // The purchase bonus goes before the discount count, as both would use the same band. It
        // also replaces the name and the amount that were set before.
        if (isBonusPurchaseGemPackage)
        {
            int bonus = CommonCalculator.FirstPurchaseBonus(spec, Game.EventInfo);
            ItemNameLabel.Text = CashShopHelper.Text(spec.UiNameID + "X2", spec.TotalSupplyAmount, bonus);
            BonusLabel.Text = CashShopHelper.Text("GemAmountX2", spec.AmountPerSupply, bonus);
            ActivateOnePlusOne(spec);
        }
        else if (spec.PurchaseProductID.Contains(SharedConstants.EventGemProductPostfix, StringComparison.Ordinal))
        {
            // What is left of the limit: 3 allowed and 1 bought gives 2.
            int left = CommonCalculator.GetCashDiscountProductPurchaseLimit(Game.EventInfo, spec)
                - CommonCalculator.GetCashDiscountProductPurchaseCount(Account.BoughtDiscounts.Counts, spec.UniqueIndex);
            ActivateLimitedArea(string.Format(ConstString.UI_CashProductDiscount_CountFormat, left));
        }
    }

    private void ActivateOnePlusOne(CashShopSpec spec)
    {
        ActivateLimitedArea(ConstString.UI_CashShop_GemFirstPurchase);
        // Shrinks the first picture to .8 and shifts it to make room for the second. ResetParts
        // puts it back.
        ItemBackgroundTexture.Owner.Scaled(PairedScale).LocalPosition = PairedTextureLocation;
        SecondItemBackgroundTexture.Owner.Active = true;
        Game.TextureResourceManager.SetTexture(SecondItemBackgroundTexture, spec.IconName);
    }

    private void ActivateLimitedArea(string text)
    {
        BackgroundSprite.SpriteName = SpecialFrame;
        // The band takes the place of the old price, so the discount has to go even if
        // SetDiscountArea has just shown it.
        DiscountArea.Active = false;
        LimitedArea.Active = true;
        LimitedLabel.Text = text;
        PlacePurchase(hasBanner: true);
    }

    private void ShowDailyGems(CashShopSpec spec)
    {
        // The total adds what comes at once to all the supplies: 300 at once and 30 supplies of 40
        // give 300 + 1200 = 1500.
        DailyGemLabel.Text = string.Join('\n',
            CashShopHelper.Text(spec.UiNameSubTextID, spec.NumberOfSupply, spec.AmountPerSupply),
            CashShopHelper.Text("DailyGem_Desc_Once", spec.BonusPerSupply),
            CashShopHelper.Text("GemTotal", spec.BonusPerSupply + spec.NumberOfSupply * spec.AmountPerSupply));
        // Saved before the return below, even when null, so that EachFrame notices when a purchase
        // brings a service.
        targetServiceInfo = Account.DailyReceiptProductServiceManager.FindServiceInfo(spec.UniqueIndex);
        if (targetServiceInfo is null || targetServiceInfo.ServiceEndTime <= TimeManager.Now) return;
        // Whoever bought on other terms keeps them. What came at once was another amount, too.
        if (targetServiceInfo.GemsADay != spec.AmountPerSupply)
            DailyGemLabel.Text = CashShopHelper.Text(spec.UiNameSubTextID, spec.NumberOfSupply, targetServiceInfo.GemsADay);
        // A day that has begun counts in full: 2.3 days left show as 3, and half a day as 1.
        int days = (int)((targetServiceInfo.ServiceEndTime - TimeManager.Now).TotalDays + 1);
        DailyRemainTimeLabel.Text = string.Format(ConstString.UI_CashShop_DailyProductRemainingDayFormat, days);
        // Hidden while the service runs, as the days left stand in its place. The next ResetParts
        // brings it back.
        PurchaseButton.Active = false;
    }

    public sealed record Data(CashShopSpec Spec);
}
