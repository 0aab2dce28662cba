/*
 * Plays the package offers through a running client: the starter offer at login, the weekly one at
 * the dungeon, and the monthly and dungeon master packages. The tests enter through the base
 * class, set the login count or skip days to bring an offer about, then drive the windows by text
 * commands and check balances, mails and open windows. The two IsOffered helpers are more than
 * questions: they press Start and so use up that day's showing, which makes their order within a
 * test matter.
 */
using static Orvane.Base.Common.Constant.SharedConstants;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.ShopTests;

public sealed class PackageOfferTests : ShopTest
{
    private const string Accept = "tap UiWinSimpleConfirm/OK", Thank = "tap UIWinPackageGoodsGained/OK";

    [Fact]
    public void TheStarterOfferComesAtLoginUntilItIsTickedAwayOrOver()
    {
        Enter();
        game.ChangeOnServer(account => account.LoginCount = 3);
        Assert.True(IsOfferedAtLogin());
        Play("tap First/PurchaseButton", Accept, Thank, "wait First/Fader", "tap Skip today", "gone UiWinPackagePurchaseLargeItemNA");
        Assert.Equal(Gems + 10, Account.GemCount);
        Assert.Equal((1, 1, 1), (Mails(MailType_PackageRewardHero), Mails(MailType_PackageRewardEquip), Mails(MailType_DailyReceiptProductGem)));
        Assert.False(IsOfferedAtLogin());
        Play("skip 1d");
        Assert.True(IsOfferedAtLogin());
        Assert.False(IsOfferedAtLogin(), "Once a day is enough.");
        Restarts(Game.RestartMainScene);
        Assert.False(IsOfferedOnEntering());
        // With the day skipped above this makes 1 + 7 = 8 days, after which the offer is over,
        // although this day's showing has not been spent.
        Play("skip 7d");
        Assert.False(IsOfferedAtLogin());

        static int Mails(string type) => Game.PlayerData.MailBox.MailList.Count(mail => mail.MailType == type);
    }

    [Fact]
    public void TheWeeklyOfferWaitsAtTheDungeonForARegular()
    {
        Enter();
        MainViewTargetGroupController views = MainViewTargetGroupController.Instance!;
        Account.LoginCount = 9;
        views.ChangeViewTo(ScreenType.ScenarioDungeon);
        Play("wait 1");
        Assert.Equal(0, game.Proxy.Count("/cashshop/getweeklyheroclass"));

        // Nine logins sent no request and ten open the window, so the limit lies between the two.
        Account.LoginCount = 10;
        views.ChangeViewTo(ScreenType.ScenarioDungeon);
        long gold = Account.GoldCount;
        Play("tap UISmallNAItem/PurchaseButton", Accept, Thank, "expect UISmallNAItem Back next week");
        Assert.Equal(gold + 4000, Account.GoldCount);
    }

    [Fact]
    public void AFightThatBeginsOrIsTakenUpAgainIsNotCoveredByTheWeeklyOffer()
    {
        Enter();
        game.RestartAfter((_, player) => player.Account.LoginCount = 10);
        Play("enter Cave_Easy_01");
        Until(() => PlayedRun.IsInBattle);
        Assert.Equal(0, Stack.Count);

        // The client starts anew in mid-battle. OK answers the question that follows, and the
        // fight must come back with no window over it.
        Restart();
        Play("tap UiWinSimpleConfirm/OK");
        Until(() => PlayedRun.IsInBattle);
        Assert.Equal(0, Stack.Count);
    }

    [Fact]
    public void MonthlyAndDungeonMasterPackagesAreBoughtAndTheCallerGoesOnOnce()
    {
        Enter();
        Play("open UiWinPackagePurchaseSmallItemNA", "tap UISmallNAItem/PurchaseButton", Accept, Thank);
        Play("expect UISmallNAItem Back in 14h", "skip 1d", "expect UISmallNAItem 1 left");
        // The first purchase left one of two, and this one uses up the month. After 1 + 27 = 28
        // skipped days the count is back at two.
        Play("tap UISmallNAItem/PurchaseButton", Accept, Thank, "expect UISmallNAItem Back next month", "skip 27d", "gone UISmallNAItem/Fader");
        Assert.All(Scene.FindAll<UISmallNAItem>(), row => Assert.Equal("2 left", row.PurchaseCountRemainLabel.Text));
        Play("key Escape");
        int calls = 0, stamina = Account.Stamina;
        UiWinPackagePurchaseLargeItemNA.Create(
            Game.CashShopSpecManager.GetPackageProductList(CashShopPackageType.DungeonMasterPackage_NA), fromHotkey: false, () => calls++);
        Play("expect Second/Name Ring of Keys", "tap Second/PurchaseButton");
        Assert.StartsWith("Take Ring of Keys?", Await<UiWinSimpleConfirm>().MessageLabel.Text);
        Play(Accept, Thank, "wait 1", "key Escape", "gone UiWinPackagePurchaseLargeItemNA");
        // Gems is the balance at the start of the test, so the 60 spans the monthly purchases too,
        // while stamina is measured from just before this window.
        Assert.Equal((1, stamina + 120, Gems + 60), (calls, Account.Stamina, Account.GemCount));
    }

    private bool IsOfferedAtLogin()
    {
        // Starting on the same device keeps what the client saved there, such as the tick at "Skip
        // today".
        game.StartOn("device");
        return IsOfferedOnEntering();
    }

    private static bool IsOfferedOnEntering()
    {
        Play("wait Touch", "tap Start");
        Until(() => GameInitializer.IsInitialized);
        // The offer opens some time after initialisation, so an answer taken at once could be a
        // false no.
        Play("wait 1");
        return Stack.FindWindow<UiWinPackagePurchaseLargeItemNA>() is not null;
    }
}
