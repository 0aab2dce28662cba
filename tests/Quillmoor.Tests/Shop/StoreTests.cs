/*
 * Buys gems, gold and daily gems in the store and follows each order through confirmation, the
 * server's check and delivery. Many tests disturb that path: the proxy refuses, drops or rewrites
 * the check, or an order is planted in the client's file. They then restart, since a start is when
 * the client takes up orders left pending. The recurring proof is a pair: the gem balance shows
 * that goods came once or not at all, and an unchanged number of checks shows that the order is
 * settled.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.ShopTests;

public sealed class StoreTests : ShopTest
{
    private const int Pinch = 101, Spoonful = 102, Daily = 301, DiscountedSpoonful = 10001;
    private const string Verify = "/iap/verifygoogle", Accept = "tap UiWinSimpleConfirm/OK", Thank = "tap WinAmountOfGoodsGained/OK";

    /// <summary>
    /// Where a purchase is cut off: with the question still unanswered, with the request lost on
    /// its way, or with the server done but its answer lost.
    /// </summary>
    public enum Cut { BeforeTheOrder, BeforeTheServer, BeforeTheReply }

    /// <summary>
    /// Named after the user, so it can be read only once an account has entered.
    /// </summary>
    private static string OrdersFile => LocalFile.PathOf($"store_orders_{Account.UserID}.dat");

    [Fact]
    public void GoldGemsAndDailyGemsAreBoughtAndKept()
    {
        Enter();
        long gold = Account.GoldCount;
        Play("tap TopPanel/Gold/More");
        Buy(201);
        Play("tap UiWinSimpleConfirmUseGem/OK", Thank);
        // Opens the store at another page, where the gold tile must not be found. The tab then
        // leads to the gems.
        UiWinCashShop.Create(ShopPageType.PackageShop);
        Assert.Null(Tile(201));
        Play("tap Gems tab/Picture");
        Assert.Equal("Free", Tile(Spoonful)!.CostLabel.Text);
        Buy(Spoonful);
        Play(Accept, "expect WinAmountOfGoodsGained 8", Thank);
        Assert.Equal(("Back in 14h", false), (Tile(Spoonful)!.FaderLabel.Text, Tile(Spoonful)!.PurchaseArea.Active));
        Buy(Daily);
        Play(Accept, Thank);
        Assert.Equal(("30d left", false), (Tile(Daily)!.DailyRemainTimeLabel.Text, Tile(Daily)!.PurchaseButton.Active));
        Play("skip 1d", "wait 1");
        // One skipped day takes a day off the service and makes the once-a-day product available
        // again.
        Assert.Equal("29d left", Tile(Daily)!.DailyRemainTimeLabel.Text);
        Assert.False(Tile(Spoonful)!.Fader.Active);

        Restart();
        // 1200 - 20 for the gold + 8 + 10 = 1198. The gems in the breakfast mails are not part of
        // the sum.
        Assert.Equal((gold + 10_000, Gems - 20 + 8 + 10, 17), (Account.GoldCount, Account.GemCount, Account.ChargedGemCount));
        // Two mails after one skipped day: one for the day of purchase and one for the next.
        Until(() => Game.PlayerData.MailBox.Items.Count(mail => mail.Message == "With your breakfast: 3 gems") == 2);
    }

    [Fact]
    public void WhoBoughtDailyGemsOnOtherTermsReadsWhatIsPaid()
    {
        Enter();
        // Plants a running service that pays 25 gems a day, unlike the 3 that a purchase brings
        // now. The tile must show the terms of the service, before and after a payment.
        game.RestartAfter((realm, player) => player.Account.DailyReceiptProductServices[Daily] = new()
        {
            ProductIndex = Daily,
            NextReceiveTime = realm.Clock.NextMidnight,
            ServiceEndTime = realm.Clock.NextMidnight.AddDays(3),
            GemsADay = 25,
        });
        Play("tap TopPanel/Gems/More", "wait 1");
        Assert.Equal("25 a day for 30 days", Tile(Daily)!.DailyGemLabel.Text);
        Play("skip 1d", "wait 1");
        Until(() => Game.PlayerData.MailBox.Items.Any(mail => mail.Message == "With your breakfast: 25 gems"));
        Assert.Equal("25 a day for 30 days", Tile(Daily)!.DailyGemLabel.Text);
    }

    /// <summary>
    /// An unanswered question orders nothing, so 0 gems. A lost request leaves an order that the
    /// next start has checked and delivered, so 5. After a lost answer the server has already paid:
    /// the next start is told so, and the balance is still 5, not 10.
    /// </summary>
    [Theory]
    [InlineData(Cut.BeforeTheOrder, 0)]
    [InlineData(Cut.BeforeTheServer, 5)]
    [InlineData(Cut.BeforeTheReply, 5)]
    public void AKilledPurchaseIsDeliveredOnceOrNotAtAll(Cut cut, int gained)
    {
        Enter();

        // A client that is killed before the reply is behind the server; it must agree afterwards.
        game.AllowDrift();
        if (cut == Cut.BeforeTheReply) game.Proxy.On(Verify, game.Proxy.LoseAnswer);
        else game.Proxy.Drop(Verify);
        Play("tap TopPanel/Gems/More");
        Buy(Pinch);
        UiWinSimpleConfirm question = Await<UiWinSimpleConfirm>();
        if (cut != Cut.BeforeTheOrder)
        {
            question.OnClicked_OK();
            // Restarting before the request has reached the proxy would test an earlier cut than
            // the one named.
            Until(() => game.Proxy.Count(Verify) > 0);
        }

        game.StartOn("device");
        // Lifted before entering, as the pending order is checked again there and has to get
        // through this time.
        game.Proxy.ClearRules();
        EnterAgain();
        if (cut == Cut.BeforeTheServer) Play(Thank);
        if (cut == Cut.BeforeTheReply) Dismiss(ConstString.UI_InAppPurchaseDeliveredBefore);
        Assert.Equal(Gems + gained, Account.GemCount);
        Assert.Empty(game.Differences());

        // A further restart must send no check at all, which shows that the order has left the
        // pending ones.
        int checks = game.Proxy.Count(Verify);
        Restart();
        Assert.Equal((Gems + gained, checks), (Account.GemCount, game.Proxy.Count(Verify)));
    }

    [Fact]
    public void WhatTheServerRefusesToListOrToCheckIsBoughtByTheNextTap()
    {
        // The prefix covers the listing of products as well as the check, so the client enters
        // without a list from the store.
        game.Proxy.Refuse("/iap/", ServerFailureType.NoSpec);
        Enter();
        game.Proxy.ClearRules();
        Play("tap TopPanel/Gems/More");
        Buy(Pinch);
        game.Proxy.Refuse(Verify, ServerFailureType.NoSpec);
        Play(Accept);
        Dismiss(ConstString.UI_FailureText);
        game.Proxy.ClearRules();
        // No Accept follows: the order kept from the refused check is delivered on this tap
        // instead of a new one being made. Hence 5 gems, not 10, with just the store window open.
        Buy(Pinch);
        Play(Thank, "wait 1");
        Assert.Equal((Gems + 5, 1), (Account.GemCount, Stack.Count));
    }

    /// <summary>
    /// The first row replaces the receipt with nonsense. The second keeps the issued receipt, but
    /// names a discount product that is not valid at the time.
    /// </summary>
    [Theory]
    [InlineData("quillmoor.gem.06", "no receipt at all", true)]
    [InlineData("quillmoor.gem.02.event", null, false)]
    public void AnOrderThatTheServerRefusesIsExplainedAndSettled(string product, string? receipt, bool isForged)
    {
        Enter();
        StoreOrder order = StoreOrder.Issue(Account.UserID, product, "7");
        order.Receipt = receipt ?? order.Receipt;
        // Written as the client keeps its pending orders, so the next start finds this one and
        // sends it to the server.
        LocalFile.Write(OrdersFile, new { Pending = new[] { order } });
        Restart();
        Assert.Equal(isForged ? ConstString.UI_InAppPurchaseInvalidMsg : ConstString.UI_CashProductDiscount_NotValid,
            Await<UiWinSimpleNotification>().MessageLabel.Text);
        Restart();
        // Still one check after the second restart: a refusal settles an order just as a delivery
        // does.
        Assert.Equal((Gems, 1), (Account.GemCount, game.Proxy.Count(Verify)));
    }

    [Fact]
    public void WhoeverAsksTheStoreTwiceADayLearnsWhenToComeAgain()
    {
        Enter();
        Play("tap TopPanel/Gems/More");
        Buy(Pinch);
        Play(Accept, Thank);
        // Goes straight to the purchaser, past the tile, so that the server has to refuse the
        // second order of the day. Both orders are checked, hence 2, but only one pays.
        Game.GlobalObjects.Purchaser.BuyProduct("quillmoor.gem.01");
        Play(Accept);
        Dismiss("On the house once a day. Back in 14h.");
        Restart();
        Assert.Equal((Gems + 5, 2), (Account.GemCount, game.Proxy.Count(Verify)));
    }

    /// <summary>
    /// Both rows alter the server's answer, not the purchase. The first slips the unknown id 999999
    /// into today's list and the client still gives thanks; the second makes the product's own name
    /// unknown and an error is shown. The server has paid either way, so the restart brings 5 gems.
    /// </summary>
    [Theory]
    [InlineData("TodayPurchasedIAPList\":[", "TodayPurchasedIAPList\":[999999,", "are unknown", "tap WinAmountOfGoodsGained/OK")]
    [InlineData("ProductId\":\"", "ProductId\":\"new.", "cannot be here", "wait UiWinErrorNotification")]
    public void APurchaseThatThisClientDoesNotKnowIsSettledAllTheSame(string part, string other, string error, string outcome)
    {
        game.AllowErrors(error);
        game.AllowDrift();
        Enter();
        game.Proxy.Rewrite(Verify, part, other);
        Play("tap TopPanel/Gems/More");
        Buy(Pinch);
        Play(Accept, outcome);
        game.Proxy.ClearRules();
        int checks = game.Proxy.Count(Verify);
        Restart();
        Assert.Equal((Gems + 5, checks), (Account.GemCount, game.Proxy.Count(Verify)));
    }

    [Fact]
    public void AFirstPurchaseOnTheGemWeekendIsDoubled()
    {
        // Day 17 is in the first gem weekend; the two skips of 56 days lead to days 73 and 129,
        // each in a later one.
        Enter(ToGemWeekend);
        Play("tap TopPanel/Gems/More");
        Assert.Equal(("5 + 5 gems", true), (Tile(Pinch)!.BonusLabel.Text, Tile(Pinch)!.LimitedArea.Active));
        Buy(Pinch);
        Play(Accept, "expect WinAmountOfGoodsGained 10", Thank);
        Assert.Equal(("5 gems", false), (Tile(Pinch)!.BonusLabel.Text, Tile(Pinch)!.LimitedArea.Active));

        // The next one begins while the game runs.
        Play("skip 56d", "wait 3");
        Assert.Equal(("5 + 5 gems", true), (Tile(Pinch)!.BonusLabel.Text, Tile(Pinch)!.LimitedArea.Active));
        Buy(Pinch);
        Play(Accept, "expect WinAmountOfGoodsGained 10", Thank);

        // The client does not hear of the one after that.
        game.Proxy.Refuse("/eventinforetrieve/retrieve", ServerFailureType.NoExplorationInfo);
        Play("skip 56d", "wait 1");
        Buy(Spoonful);
        Play(Accept, Thank);
        // Pinch is still listed from the second weekend: without news of the third, the client
        // adds Spoonful to the old list instead of beginning a new one.
        Assert.Equal([Pinch, Spoonful], Game.PlayerData.CashShopDataManager.FirstPurchases.Ids);
    }

    [Fact]
    public void ADiscountStandsInForItsProductUntilItIsUsedUpAndCancellingUsesNone()
    {
        Enter(ToMarketDays);
        Play("tap TopPanel/Gems/More");
        Buy(DiscountedSpoonful);
        Play("tap UiWinSimpleConfirm/Cancel");
        // Starts at 2 because the cancelled purchase used none. The product sells once a day, so a
        // day is skipped between the purchases, but not after the last: the ordinary tile must
        // return at once.
        for (int left = 2; left > 0; left--)
        {
            Assert.Equal(($"{left} left", null), (Tile(DiscountedSpoonful)!.LimitedLabel.Text, Tile(Spoonful)));
            Buy(DiscountedSpoonful);
            Play(Accept, Thank);
            if (left > 1) Play("skip 1d", "wait 1");
        }

        Assert.Equal((false, true), (Tile(DiscountedSpoonful).Exists(), Tile(Spoonful).Exists()));
    }

    [Fact]
    public void ACouponIsCorrectedAndItsGiftMailed()
    {
        Enter();
        Play("tap InnMenu/Arrow", "tap InnMenu/Coupon", "tap Code", "type welcom", "tap WinCouponCodeEnter/OK");
        Dismiss(ConstString.UI_WinCouponCodeEnter_InvalidCode);
        // The field keeps its text after the refusal, so one more letter turns "welcom" into
        // "welcome".
        Play("tap Code", "type e", "tap WinCouponCodeEnter/OK");
        Dismiss(ConstString.UI_CouponReceivedInMailBox);
        Play("gone WinCouponCodeEnter", "tap InnMenu/Mail", "wait UiWinMailBoxItem");
        Assert.Contains(Game.PlayerData.MailBox.Items, mail => mail.Message == "Your coupon: 60 gems");
    }
}
