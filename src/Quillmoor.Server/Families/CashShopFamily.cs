/*
 * Sells gold and random draws, and reports prices and balances. BuyProduct checks that the product
 * is on sale, prepares the goods, takes the payment or uses up a free purchase, and only then
 * grants the goods and reports progress. One reading of the calendar's events is handed through
 * all these steps. Draw neither checks nor charges a player, so its callers must do both.
 */
using Orvane.Network.API.Definitions.Spec.CashShop;
using Server.Definitions.PacketInfo;

namespace Quillmoor.Server.Families;

/// <summary>What the cash shop sells for the game's own money: gold, and draws of heroes and equipment.</summary>
internal sealed class CashShopFamily(Realm realm) : Family(realm)
{
    /// <summary>However the tutorial has ended.</summary>
    public override void CatchUp(Player player)
    {
        // UseFreePurchase refuses until this flag is set. Nothing here clears it again.
        if (Progress.HasEndedTutorial(player, SharedConstants.TutorialQuestShop)) player.Account.IsShopTutoCleared = true;
    }

    /// <summary>
    /// These are list prices without any discount, the same figures that Charge compares with the
    /// request. Products of the collaboration shop are not among them.
    /// </summary>
    [Operation("/cashshop/getallproductcost")]
    public ProductCostInfo GetAllProductCost() => new()
    {
        ProductCostList = Tables.CashShop.GetProductList(CashShopType.GoldShop).Concat(Tables.CashShop.GetProductList(CashShopType.GachaShop))
            .ToDictionary(product => product.UniqueIndex, product => KeyValuePair.Create(product.PriceType, product.Price)),
    };

    [Operation("/cashshop/buyproduct")]
    public BoughtCashShopProductInfo BuyProduct(Player player, BuyCashShopProductRequestInfo request)
    {
        // Read once, so that the sale check, the draw and the discount all judge by the same
        // events.
        EventInfo events = Tables.Calendar.EventsAt(Clock.Now);
        CashShopSpec product = OnSale(request.ProductIndex, events);
        BoughtCashShopProductInfo bought = new() { UsedType = request.PurchaseCostType };
        // The goods are ready before anything is paid, so a full inventory or a missing table row
        // refuses the purchase first. Gold needs no room and skips that check.
        Goods goods = product.ProductType == CashShopProductType.Gold
            ? Goods.Of(CostType.Gold, product.TotalSupplyAmount)
            : DrawFor(player, product, events);

        if (request.PurchaseCostType == CostType.FreePurchase) bought.UsedFreePurchase = UseFreePurchase(player, product);
        else bought.UsedAmount = Charge(player, product, request, events);

        Granted granted = Rewards.Grant(player, goods);
        // This deed is for draws that brought heroes; the count further down is reported for each
        // purchase, with 0 for gold or equipment.
        if (granted.Heroes.Count > 0) Progress.Report(player, new Deed(PubRareRequestMissionType.CashShop, WorkNames.Hero));
        bought.ReceivedMoneys = goods.Money;
        bought.NewHeroes = granted.Heroes;
        Progress.Report(player, QuestSpec.MissionTypes.NewGainedHeroCount, granted.Heroes.Count);
        bought.NewEquips = granted.Items;
        // Read after payment and grant, so the client gets the balances that the purchase leaves.
        bought.PaidGemAmount = player.Account.paidgem;
        bought.PaidGoldAmount = player.Account.paidgold;
        return bought;
    }

    /// <summary>
    /// gem and gold hold the totals, with the paid part included: 500 gems of which 120 are paid
    /// give 380 free ones.
    /// </summary>
    [Operation("/gemgolddetail/getinfo")]
    public GemGoldDetailInfo GetGemGoldDetail(Player player) => new()
    {
        ChargedGem = player.Account.paidgem,
        FreeGem = player.Account.gem - player.Account.paidgem,
        ChargedGold = player.Account.paidgold,
        FreeGold = player.Account.gold - player.Account.paidgold,
    };

    /// <summary>The heroes or the equipment of one purchase; a bonus comes last.</summary>
    public Goods Draw(CashShopSpec product, EventInfo events)
    {
        Goods goods = new();
        // A bonus adds one more round. With 10 per supply the bonus is round i = 10; without a
        // bonus the loop stops at 9, so isBonus is never true.
        int count = product.AmountPerSupply + (product.BonusType == CashShopBonusType.None ? 0 : 1);
        for (int i = 0; i < count; i++)
        {
            bool isBonus = i == product.AmountPerSupply;
            if (GachaSpecManager.IsHeroGacha(product.ProductType)) goods.Heroes.Add(DrawHero(product.ProductType, isBonus, events));
            else goods.Items.AddRange(DrawEquipment(product.ProductType, isBonus, events));
        }

        return goods;
    }

    /// <summary>
    /// Finds a product that may be sold now, or refuses. A missing row fails the first check too,
    /// because null doesn't match the pattern, so the later lines can rely on a product. A sort
    /// number of 0 or less keeps a row off sale.
    /// </summary>
    private CashShopSpec OnSale(int index, EventInfo events)
    {
        CashShopSpec? product = Tables.CashShop.GetCashShopSpecByIndex(index);
        Require.That(product is { BuildType: SharedConstants.Edition, SortNumber: > 0 }, ServerFailureType.NoSpec);
        Require.That(product!.PriceType != CostType.Cash, ServerFailureType.CashShop_NotProperApiForCashProduct);
        // Only products of the collaboration shop depend on a running event; the others are open
        // at any time.
        bool isOpen = product.ShopType != CashShopType.CollborationShop
            || CommonCalculator.IsEventActivated(events, LimitedEventType.PaidGemShopOpen, Clock.Now);
        Require.That(isOpen, ServerFailureType.AlreadyTerminatedEvent);
        return product;
    }

    private Goods DrawFor(Player player, CashShopSpec product, EventInfo events)
    {
        // Room is required before the draw, so nobody learns a result that can't be stored.
        Inventory.RequireRoomForPurchase(player, GachaSpecManager.IsHeroGacha(product.ProductType) ? InventoryType.Hero : InventoryType.Equipment);
        return Draw(product, events);
    }

    /// <summary>
    /// Draws in two steps: the table picks a row for the product, the events and the bonus, then
    /// one of the row's heroes is drawn. The constant 1 gives each of them the same weight.
    /// </summary>
    private string DrawHero(CashShopProductType product, bool isBonus, EventInfo events)
    {
        GachaHeroSpec row = Require.Present(
            Tables.Gacha.SelectRandomGachaHeroSpec(events, Clock.Now, product, isBonus, SharedConstants.Edition), ServerFailureType.NoSpec);
        return Rewards.Draw(GachaSpecManager.HeroesOf(row, Tables.Heroes, events, Clock.Now), _ => 1).UniqueName;
    }

    private List<ItemInfo> DrawEquipment(CashShopProductType product, bool isBonus, EventInfo events)
    {
        GachaEquipSpec row = Require.Present(
            Tables.Gacha.SelectRandomGachaEquipSpec(events, Clock.Now, product, isBonus, SharedConstants.Edition), ServerFailureType.NoSpec);
        return Rewards.Make(Rewards.Draw(GachaSpecManager.ItemsOf(row, Tables.Items), _ => 1).UniqueIndex, count: 1);
    }

    /// <summary>A request names the list price, also during a discount. Who names another has seen another shop.</summary>
    private int Charge(Player player, CashShopSpec product, BuyCashShopProductRequestInfo request, EventInfo events)
    {
        Require.That(request.PurchaseCostType == product.PriceType, ServerFailureType.CashShop_CostTypeInvalid);
        Require.That(request.CostAmount == product.Price, ServerFailureType.Gacha_InvalidCost);
        // What is paid may be less than the request names: with a list price of 100 and 30 percent
        // off, the request says 100 and 70 is taken and returned.
        int price = CommonCalculator.CashShopPrice(product, events, Clock.Now);
        Wallet.Pay(player, product.PriceType, price);
        return price;
    }

    private FreePurchaseHistoryInfo UseFreePurchase(Player player, CashShopSpec product)
    {
        AccountInfo account = player.Account;
        // Due when this product has no free purchase on record, or when the next one is at most
        // the tolerance away.
        bool isDue = !account.FreePurchaseHistory.TryGetValue(product.UniqueIndex, out FreePurchaseHistoryInfo? last)
            || last.NextPurchaseTime <= Clock.Now + ServerClock.Tolerance;
        // An interval of 0 marks a product that is never free. The three conditions share one
        // failure, so the client can't tell which of them refused.
        Require.That(account.IsShopTutoCleared && product.FreePurchaseIntervalHour > 0 && isDue, ServerFailureType.CashShop_CannotFreePurchase);
        return account.FreePurchaseHistory[product.UniqueIndex] = new()
        {
            CashShopSpecIndex = product.UniqueIndex,
            LastPurchaseTime = Clock.Now,
            NextPurchaseTime = Clock.Now + TimeSpan.FromHours(product.FreePurchaseIntervalHour),
            LastIntervalHour = product.FreePurchaseIntervalHour,
        };
    }
}
