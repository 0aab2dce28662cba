/*
 * Buys products with test receipts and checks what is delivered, how often, and when it may be
 * bought again. Receipt numbers the orders and signs a token for the default user, and Buy sends
 * it for verification and returns the goods. Time limits are tested by moving the clock, and
 * restarts show that purchases are remembered. Since a product is handed out once a day, tests
 * that buy it again must first move to another day.
 */
using Server.Definitions.PacketInfo;
using static Orvane.Base.Common.Constant.SharedConstants;
using static Orvane.Network.API.Definitions.Types.ServerFailureType;

namespace Quillmoor.Server.Tests;

public sealed class InAppPurchaseTests : RealmTest
{
    private const string Verify = "/iap/verifygoogle", Take = "/account/takedailyreceiptproduct";
    private const string Gems = "quillmoor.gem.02", DiscountedGems = Gems + ".event", DailyGems = "quillmoor.daily.gem";
    private const string Growth = "quillmoor.package.01", Starter = "quillmoor.package.02", Monthly = "quillmoor.package.03";
    private const string Weekly = "quillmoor.package.04";

    /// <summary>
    /// Raised by Receipt for each new order, so two receipts of one test never share an order id.
    /// </summary>
    private int orders;

    [Fact]
    public async Task A_forged_receipt_is_invalid_and_a_repeated_one_adds_nothing()
    {
        IAPRequestInfo receipt = Receipt(Gems);
        Assert.False((await client.Call<IAPResponseInfo>(Verify, receipt)).WasDeliveredBefore);
        await Restart();
        Assert.True(await client.Call<IAPResponseInfo>(Verify, receipt) is { IsValidPurchase: true, WasDeliveredBefore: true });

        // In turn: an empty receipt, a genuine token under another product, a token made out to
        // another user, a used order id for a new product, and a product that does not exist.
        IAPRequestInfo[] forgeries =
        [
            new(),
            new() { ProductId = "quillmoor.gem.06", OrderId = "9", PurchaseToken = receipt.PurchaseToken },
            new() { ProductId = Gems, OrderId = "9", PurchaseToken = TestStore.PurchaseToken(userId + 1, Gems, "9") },
            new() { ProductId = Starter, OrderId = receipt.OrderId, PurchaseToken = TestStore.PurchaseToken(userId, Starter, receipt.OrderId) },
            Receipt("quillmoor.nothing"),
        ];
        foreach (IAPRequestInfo forged in forgeries) Assert.False((await client.Call<IAPResponseInfo>(Verify, forged)).IsValidPurchase);
        GemGoldDetailInfo purse = await client.Call<GemGoldDetailInfo>("/gemgolddetail/getinfo");
        // One delivery of 8 gems, split into 7 charged and 1 free, on top of the 300 free gems.
        // The repeated receipt and the forgeries add nothing.
        Assert.Equal((7, 300 + 1), (purse.ChargedGem, purse.FreeGem));
    }

    [Fact]
    public async Task Events_double_a_first_purchase_and_limit_a_discount_each_time_anew()
    {
        // Outside its event the discounted product is not for sale at all.
        Assert.Equal(CashShop_CannotBuyPackageProductInDuration, await client.Fail(Verify, Receipt(DiscountedGems)));
        clock.Now = new(2026, 3, 21, 12, 0, 0, TimeSpan.Zero);
        // Each turn spends 1 + 6 + 1 = 8 days inside the loop, so adding CycleDays - 8 lands on
        // the same point of the next cycle, where the bonus and the limit must be fresh.
        for (int turn = 0; turn < 2; turn++, clock.Now += TimeSpan.FromDays(TestClock.CycleDays - 8))
        {
            // The first purchase adds the 7 charged gems once more, 15 in all; the next day's
            // purchase gives the plain 8.
            Assert.Equal(8 + 7, (await Buy(Gems)).ReceivedMoneys[CostType.Gem]);
            clock.Now += TimeSpan.FromDays(1);
            Assert.Equal(8, (await Buy(Gems)).ReceivedMoneys[CostType.Gem]);

            clock.Now += TimeSpan.FromDays(6);
            await Buy(DiscountedGems);
            clock.Now += TimeSpan.FromDays(1);
            await Buy(DiscountedGems);
            Assert.False(await client.Call<bool>("/cashshop/checkeventproduct", 10001));
            // Two discounted purchases on different days use up the event, so the third is refused
            // for the period and not for the day.
            Assert.Equal(CashShop_CannotBuyPackageProductInDuration, await client.Fail(Verify, Receipt(DiscountedGems)));
        }
    }

    [Fact]
    public async Task Each_product_is_handed_out_once_a_day_until_midnight()
    {
        // Two seconds before midnight UTC, so that the step below lands exactly on the new day.
        clock.Now = new(2026, 3, 4, 23, 59, 58, TimeSpan.Zero);
        IAPRequestInfo cutOff = Receipt(Gems);
        await client.Call<IAPResponseInfo>(Verify, cutOff);
        await Buy("quillmoor.gem.03");
        Assert.Equal(CashShop_AlreadyHandedOutToday, await client.Fail(Verify, Receipt(Gems)));

        clock.Now += TimeSpan.FromSeconds(2);
        await Restart();
        // Yesterday's receipt is still known as delivered, and sending it again does not use up
        // today's purchase.
        Assert.True((await client.Call<IAPResponseInfo>(Verify, cutOff)).WasDeliveredBefore);
        await Buy(Gems);
        Assert.Equal(CashShop_AlreadyHandedOutToday, await client.Fail(Verify, Receipt(Gems)));
    }

    [Fact]
    public async Task Daily_gems_come_once_for_each_day_also_for_those_that_were_missed()
    {
        TakeDailyReceiptProductRequestInfo take = new() { ProductIndex = 301 };
        Assert.Equal(DailyReceiptProduct_InvalidService, await client.Fail(Take, take));
        Assert.Equal(10, (await Buy(DailyGems)).FirstReceivedAmount);
        Assert.Equal(DailyReceiptProduct_AlreadyBought, await client.Fail(Verify, Receipt(DailyGems)));
        // The first call pays 3, the next day 3, a repeat on the same day nothing, and three days
        // later 3 × 3 = 9.
        foreach (int days in (int[])[0, 1, 0, 3]) await TakeAfter(days);
        Assert.Equal(["3", "3", "9"], await CountsOf(MailType_DailyReceiptProductGem));

        await TakeAfter(40);
        // Five days have been paid by now, and the rest is 75, or 25 days of 3, not 40. The
        // service therefore covers 30 days, after which the product can be bought again.
        Assert.Equal(["75"], await CountsOf(MailType_DailyReceiptProductGem));
        await Buy(DailyGems);

        Task TakeAfter(int days)
        {
            clock.Now += TimeSpan.FromDays(days);
            return client.Call<object>(Take, take);
        }
    }

    [Fact]
    public async Task Who_bought_before_purchases_kept_their_terms_gets_what_was_promised_then()
    {
        // Writes a service that holds only its index and two times, without any amount, as if it
        // had been saved before the terms were kept with it.
        Do(player => player.Account.DailyReceiptProductServices[506] =
            new() { ProductIndex = 506, NextReceiveTime = Realm.Clock.Now, ServiceEndTime = Realm.Clock.Now.AddDays(7) });
        await Restart();
        clock.Now += TimeSpan.FromDays(1);
        await client.Call<object>(Take, new TakeDailyReceiptProductRequestInfo { ProductIndex = 506 });
        Assert.Equal(["120"], await CountsOf(MailType_DailyReceiptProductGem));
    }

    /// <summary>
    /// Each row gives the product, the purchases allowed, the days to wait and whether it is then
    /// for sale again. The starter package is still refused after 400 days, while the weekly one is
    /// back after exactly 7.
    /// </summary>
    [Theory]
    [InlineData(Starter, 1, 400, false)]
    [InlineData(Monthly, 2, 31, true)]
    [InlineData(Monthly, 2, 365, true)]
    [InlineData(Weekly, 1, 7, true)]
    [InlineData("quillmoor.package.07", 1, 6, false)]
    public async Task A_package_is_limited_within_its_period(string product, int limit, int daysLater, bool isBack)
    {
        await BuyAll();
        // The wait is split, 31 days into 15 and 16, so that a request in the middle of the period
        // can show that it does not upset the limit.
        clock.Now += TimeSpan.FromDays(daysLater / 2);
        await client.Call<object>("/account/retrieve");
        clock.Now += TimeSpan.FromDays(daysLater - daysLater / 2);
        if (isBack) await BuyAll();
        else Assert.Equal(CashShop_CannotBuyPackageProductInDuration, await client.Fail(Verify, Receipt(product)));

        async Task BuyAll()
        {
            // With a limit of 2 it buys, is refused for the same day, moves on a day and buys
            // again. The last purchase skips the daily check, because from then on the refusal is
            // for the period.
            for (int left = limit; left > 0; left--)
            {
                await Buy(product);
                if (left == 1) continue;
                Assert.Equal(CashShop_AlreadyHandedOutToday, await client.Fail(Verify, Receipt(product)));
                clock.Now += TimeSpan.FromDays(1);
            }

            Assert.Equal(CashShop_CannotBuyPackageProductInDuration, await client.Fail(Verify, Receipt(product)));
        }
    }

    [Fact]
    public async Task The_weekly_package_serves_each_class_in_turn()
    {
        HashSet<ClassType> served = [];
        for (int week = 0; week < 5; week++, clock.Now += TimeSpan.FromDays(7))
        {
            ClassType heroClass = await client.Call<ClassType>("/cashshop/getweeklyheroclass");
            BoughtCashShopProductInfo bought = await Buy(Weekly);
            // Add returns false for a class already served, so five weeks must bring five
            // different classes.
            Assert.True(served.Add(heroClass));
            Assert.Equal(heroClass, Realm.Tables.Items.FindBaseSpec(bought.NewEquips.Single().BaseItemIndex)!.UseClass1);
            // The subcategory of the extra item starts with the name of the class, which ties it
            // to the same hero class as the equipment.
            Assert.StartsWith($"{heroClass}", $"{Realm.Tables.Items.FindBaseSpec(bought.NewMiscItems.Single().BaseItemIndex)!.ItemSubCategory}");
        }
    }

    [Fact]
    public async Task The_growth_package_pays_each_goal_once_also_those_reached_before()
    {
        // The level is reached before the package is bought and the stage is cleared after it, so
        // both orders of events are covered.
        Do(player => player.Account.level = 10);
        await Buy(Growth);
        Do(player => player.Account.ClearedScenarioDungeonStageNames.Add(Realm.Tables.ScenarioStages.FindByIndex(15).UniqueName));
        await Restart();
        Assert.Equal(["100", "150", "100"], await CountsOf(MailType_GrowthPackageRewardGem));
    }

    /// <summary>
    /// Initialisers run from top to bottom, so the counter is raised for OrderId first and the
    /// token then uses the same number.
    /// </summary>
    private IAPRequestInfo Receipt(string product) =>
        new() { ProductId = product, OrderId = $"{++orders}", PurchaseToken = TestStore.PurchaseToken(userId, product, $"{orders}") };

    private async Task<BoughtCashShopProductInfo> Buy(string product) =>
        (await client.Call<IAPResponseInfo>(Verify, Receipt(product))).BoughtProductInfo;

    private async Task<List<string>> CountsOf(string mailType) =>
        (await MailOf(client, mailType)).ConvertAll(mail => mail.Parameters[MailType_IssueMoneyParam_Count]);
}
