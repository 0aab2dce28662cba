/*
 * Buys single and tenfold draws of heroes and gear in the cash shop, and checks prices, gems, what
 * is kept and how results are shown. The shop tests tap through the client's windows and compare
 * its account with the requests counted by the proxy; some also reach into the server, and then
 * client and server have to be kept in step by hand. The last two tests leave the shop aside and
 * open the card window and the book directly.
 */
using Quillmoor.Server.Families;
using Quillmoor.Server.Services;
using static Orvane.Network.API.Definitions.Spec.QuestSpec.MissionTypes;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.ShopTests;

public sealed class DrawTests : ShopTest
{
    private const int OneHero = 1, TenHeroes = 2, OnePiece = 3, TenPieces = 4;
    private const string Heroes = "UiWinPopUpCashShopHeroGachaResult", Gear = "UiWinPopUpCashShopEquipGachaResult";
    private const string Pay = "tap UiWinSimpleConfirmUseGem/OK", Accept = "tap UiWinSimpleConfirm/OK";

    /// <summary>
    /// Counted anew at each reading, so a test must copy it before buying to have something to
    /// compare with.
    /// </summary>
    private static (int Heroes, int Gear) Owned =>
        (Game.PlayerData.HeroManager.AllHiredHeroes.Count, Game.PlayerData.InventoryData.EquipItemList.Count);

    [Fact]
    public void FreeSingleAndTenfoldDrawsArePaidAndKept()
    {
        Enter();
        game.ExpectCounted(NewGainedHeroCount, NewGainedEquipmentCount);
        (int heroes, int gear) = Owned;
        Play("tap TopPanel/Shop");
        Buy(OneHero);
        Play(Accept, $"tap {Heroes}/Again", Pay, $"tap {Heroes}/OK");
        Assert.StartsWith("Free in 19:59:", Tile(OneHero)!.DescLabel.Text);
        Buy(TenHeroes);
        Play(Pay, "wait 12", $"tap {Heroes}/OK");
        Buy(OnePiece);
        Play(Accept, $"tap {Gear}/Again", Pay, $"tap {Gear}/OK");
        Buy(TenPieces);
        Play(Pay, "wait 12", $"tap {Gear}/OK");

        Restart();
        // Heroes and gear each grow by 13: the free one, one paid through Again, and eleven from
        // the tenfold draw, which adds a bonus. That costs 30 + 300 and 20 + 200, 550 gems in all.
        // Comparing after the restart shows that the draws were kept and not only displayed.
        Assert.Equal(((heroes + 13, gear + 13), Gems - 30 - 300 - 20 - 200), (Owned, Account.GemCount));
        Play("tap TopPanel/Shop");
        Assert.Equal("30", Tile(OneHero)!.CostLabel.Text);
        Play("skip 1d", "wait 0.1");
        Assert.Equal(ConstString.UI_FreePurchaseDefault, Tile(OneHero)!.CostLabel.Text);
    }

    [Fact]
    public void ASaleThatEndsUnderItsQuestionIsNotPaidDearer()
    {
        game.Clock.Skip(TimeSpan.FromDays(11));
        Enter();
        Play("tap TopPanel/Shop");
        Assert.Equal("240", Tile(TenHeroes)!.CostLabel.Text);
        long gems = Account.GemCount;
        Buy(TenHeroes);
        // The sale runs out while the question stands open. OK must then take nothing and ask
        // again at 300 instead of the 240 first shown.
        Play("wait UiWinSimpleConfirmUseGem", "skip 14h1s", "tap UiWinSimpleConfirmUseGem/OK", "wait 1");
        Assert.Equal(gems, Account.GemCount);
        Play("expect UiWinSimpleConfirmUseGem 300", "tap UiWinSimpleConfirmUseGem/Cancel");
        Until(() => Tile(TenHeroes)?.CostLabel.Text == "300");
    }

    [Fact]
    public void TheTilesNameTheStarsThatTheServerDraws()
    {
        Enter();
        Play("tap TopPanel/Shop");
        game.OnServer((realm, _) =>
        {
            foreach (UICashShopItem tile in (UICashShopItem[])[Tile(TenHeroes)!, Tile(TenPieces)!])
            {
                CashShopFamily shop = new(realm);
                // The last of each set is the bonus and is held against its own range. The labels
                // must equal the lowest and highest stars drawn, which relies on 2000 sets being
                // enough for the rarest to turn up.
                List<int[]> sets = [.. Enumerable.Range(0, 2000).Select(_ => StarsOf(shop.Draw(tile.ConnectedData!.Spec, new())))];
                AssertShows(tile.GachaStarControl, [.. sets.SelectMany(set => set[..^1])]);
                AssertShows(tile.GachaBonusStarControl, sets.ConvertAll(set => set[^1]));
            }
        });

        static int[] StarsOf(Goods goods) =>
        [
            .. goods.Heroes.Select(name => (int)Game.HeroSpec.FindByName(name).Grade + 1),
            .. goods.Items.Select(item => (int)Game.ItemGenSpec.FindBaseSpec(item.BaseItemIndex)!.Rarity + 1),
        ];

        static void AssertShows(StarRangeControl range, List<int> stars) =>
            Assert.Equal(($"{stars.Min()} -", $"{stars.Max()}"), (range.MinStarLabel.Text, range.MaxStarLabel.Text));
    }

    [Fact]
    public void DuringASaleTheShownPriceIsEnough()
    {
        Enter(ToSummoningSale);
        // 250 gems cover 240 but not 300. Server and client are both set so that they agree. The
        // purchase leaves 10, so Again must end without a second request.
        game.ChangeOnServer(account => account.gem = 250);
        Account.SetGem(250);
        Play("tap TopPanel/Shop");
        Assert.Equal(("240", "300"), (Tile(TenHeroes)!.CostLabel.Text, Tile(TenHeroes)!.BeforeDiscountPriceLabel.Text));
        Buy(TenHeroes);
        Play(Pay, "wait 12", $"tap {Heroes}/Again", Pay, Accept);
        Assert.Equal((10, 1), (Account.GemCount, game.Proxy.Count("/cashshop/buyproduct")));
        Assert.NotNull(Tile(101));
        Assert.Equal(1, Stack.Count);
    }

    [Fact]
    public void AFullBagAndAWrongPriceAreExplainedAndCostNothing()
    {
        Enter();
        Play("tap TopPanel/Shop");
        // Only the client's price changes, so the server refuses the purchase, and afterwards the
        // tile must be back at 200.
        Tile(TenPieces)!.ConnectedData!.Spec.Price = 1;
        Buy(TenPieces);
        Play(Pay);
        Dismiss(ConstString.UI_CashProductDiscount_NotValid);
        Assert.Equal(200, Tile(TenPieces)!.ConnectedData!.Spec.Price);

        game.OnServer((realm, player) =>
        {
            // Hires until the count is one above the limit and gives each hero to the client too,
            // which has to notice the full bag itself: the request count below stays at 1, from
            // the wrong price.
            while (player.Heroes.Count <= player.Account.invenSizeHero)
            {
                var hired = realm.Roster.Hire(player, realm.Tables.Heroes.FindByName("Pip_01"));
                Game.PlayerData.HeroManager.CreateHeroDataFromHeroInfo(hired, isMine: true);
            }
        });
        Buy(OneHero);
        Assert.StartsWith(ConstString.UI_NotEnoughHeroInventorySizeMsg, Await<UiWinSimpleConfirmUseGem>().MessageLabelCustom.Text);
        Assert.Equal((Gems, 1), (Account.GemCount, game.Proxy.Count("/cashshop/buyproduct")));
    }

    [Fact]
    public void RareAndHonorCardsTurnAfterTheOthersAndTheBonusLast()
    {
        Enter();
        string[] names = ["Thorben_01", "HonorSquireDob_01", "Bodo_01", "Korva_01", "Pott_01"];
        UiWinPopUpCashShopHeroGachaResult result = UiWinPopUpCashShopHeroGachaResult.Create(
            [.. names.Select(name => HeroDataManager.CreateDummyHeroData(Game.HeroSpec.FindByName(name), 1))], null, null);
        GachaCard[] cards = [.. result.MultipleResultIcon.Take(4), result.BonusResultIcon];
        List<int> turned = [];
        Play("wait 1", "key Escape");
        // Each poll notes the cards whose name has newly appeared, which gives the order of
        // turning. Cards 2 and 3 must come first, in that order; 0 and 1 may come either way round
        // and are sorted; the bonus, 4, is last.
        Until(() =>
        {
            turned.AddRange(Enumerable.Range(0, cards.Length).Where(i => cards[i].NameLabel.Text != "" && !turned.Contains(i)));
            return result.TutorialEventDone();
        });
        Assert.Equal([2, 3, 0, 1, 4], [.. turned[..2], .. turned[2..4].Order(), turned[4]]);
        Assert.Equal((false, 0, true),
            (result.AgainButtonObject.Active, result.ConfirmButtonObject.LocalPosition.X, result.FBShareButton.Contents.Active));
        Play("key Escape", $"gone {Heroes}");
    }

    [Fact]
    public void TheBookCallsItsHandlerOnceAndGivesTheCamerasBackWhateverThatDoes()
    {
        Enter();
        GachaPresentationManager book = Game.GlobalObjects.GachaPresentationManager;
        int calls = 0;
        book.StartOpenBook(() => calls++);
        Play("wait 1", "key Escape", "wait 0.5");
        Assert.Equal((false, true, 0), (Game.CameraManager.InnCamera.Enabled, book.ClickShield.Active, Stack.Count));
        Play("wait 3");
        Assert.Equal((1, true, false, false, 0),
            (calls, Game.CameraManager.InnCamera.Enabled, Game.CameraManager.DungeonCamera.Enabled, book.ClickShield.Active, book.Flash.Alpha));

        game.AllowErrors("a faulty handler");
        // An exception in the handler must not leave the shield up or the book's camera on.
        book.StartOpenBook(() => throw new InvalidOperationException("a faulty handler"));
        Until(() => !book.ClickShield.Active && !book.GachaCamera.Enabled);
    }
}
