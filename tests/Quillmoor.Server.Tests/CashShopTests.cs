/*
 * Buys from the cash shop in two ways. Tests of prices, free draws and bag space send requests
 * through the client and look at the account afterwards. Tests of chances call the shop's Draw
 * directly through DrawOften, many thousand times, and compare the results with the weights in the
 * tables. The events that apply follow from the clock, so a test moves the clock before it buys or
 * draws.
 */
using System.Globalization;
using Orvane.Network.API.Definitions.Spec.CashShop;
using Quillmoor.Server.Families;
using static Orvane.Base.Common.Constant.SharedConstants;
using static Orvane.Network.API.Definitions.Types.ServerFailureType;

namespace Quillmoor.Server.Tests;

public sealed class CashShopTests : RealmTest
{
    private const string Buy = "/cashshop/buyproduct";
    /// <summary>
    /// Draws is divided by the product's AmountPerSupply to get the number of simulated purchases,
    /// so products of different size are tested on about as many pieces.
    /// </summary>
    private const int OneHero = 1, TenHeroes = 2, TenPieces = 4, Gold = 202, Draws = 100_000;

    private static readonly DateTimeOffset DiscountDay = new(2026, 3, 14, 12, 0, 0, TimeSpan.Zero);

    /// <summary>
    /// The amount is the price the client claims, and a wrong or negative one is refused rather
    /// than charged. The row with 1000 gems claims more than the 300 a new account holds.
    /// </summary>
    [Theory]
    [InlineData(TenHeroes, CostType.Gem, 1, Gacha_InvalidCost)]
    [InlineData(TenHeroes, CostType.Gem, -300, Gacha_InvalidCost)]
    [InlineData(TenHeroes, CostType.Gold, 300, CashShop_CostTypeInvalid)]
    [InlineData(TenHeroes, CostType.FreePurchase, 0, CashShop_CannotFreePurchase)]
    [InlineData(Gold, CostType.FreePurchase, 0, CashShop_CannotFreePurchase)]
    [InlineData(204, CostType.Gem, 1000, NotEnoughGem)]
    [InlineData(101, CostType.Cash, 99, CashShop_NotProperApiForCashProduct)]
    [InlineData(401, CostType.PaidGem, 240, AlreadyTerminatedEvent)]
    [InlineData(77, CostType.Gem, 30, NoSpec)]
    public async Task A_refused_purchase_costs_nothing(int index, CostType currency, int amount, ServerFailureType failure)
    {
        // Set before the snapshot, so that the flag itself does not count as a change.
        Do(player => player.Account.IsShopTutoCleared = true);
        string before = Snapshot();
        Assert.Equal(failure, await client.Fail(Buy, Request(index, currency, amount)));
        Assert.Equal(before, Snapshot());
    }

    [Fact]
    public async Task A_discount_is_taken_off_the_list_price_of_draws_only()
    {
        clock.Now = DiscountDay;
        // 340 gems are exactly the 240 for the discounted draw and the 100 for the gold, so a
        // wrong charge for either would show in the final zero.
        Do(player => player.Account.gem = 340);
        // The client still sends the list price of 300, and the server takes off the discount,
        // which leaves 240. The gold is charged in full at 100.
        BoughtCashShopProductInfo heroes = await client.Call<BoughtCashShopProductInfo>(Buy, Request(TenHeroes, CostType.Gem, 300));
        BoughtCashShopProductInfo gold = await client.Call<BoughtCashShopProductInfo>(Buy, Request(Gold, CostType.Gem, 100));
        Assert.Equal((240, 11, 100, 60_000), (heroes.UsedAmount, heroes.NewHeroes.Count, gold.UsedAmount, gold.ReceivedMoneys[CostType.Gold]));
        Assert.Equal(0, Read(player => player.Account.gem));
    }

    [Fact]
    public async Task The_free_draw_waits_for_the_tutorial_and_then_for_its_interval()
    {
        BuyCashShopProductRequestInfo free = Request(OneHero, CostType.FreePurchase, 0);
        Assert.Equal(CashShop_CannotFreePurchase, await client.Fail(Buy, free));
        // The same request is refused before this and accepted after it, so progress in the main
        // quest is what opens the free draw.
        Do(player => player.Account.MainQuestInfo.CurrentQuestIndex = 4);
        await client.Call<object>(Buy, free);
        // The wait has to survive a restart, so the time of the last free draw must have been
        // saved.
        await Restart();
        // After 19.9 hours the draw is still refused, and the further 0.1 completes the interval
        // of 20 hours.
        clock.Now += TimeSpan.FromHours(19.9);
        Assert.Equal(CashShop_CannotFreePurchase, await client.Fail(Buy, free));
        clock.Now += TimeSpan.FromHours(.1);
        await client.Call<object>(Buy, free);
        // Two free draws add two heroes to the four at the start, and the 300 gems are untouched.
        Assert.Equal((6, 300), (Heroes.Count, Read(player => player.Account.gem)));
    }

    [Fact]
    public async Task A_bag_that_is_just_full_takes_one_more_draw()
    {
        // With the size equal to the count, the first draw passes and leaves one hero too many,
        // which blocks the second. Pieces of equipment are not held up by the full hero bag. The
        // gems confirm it: 300 - 30 - 200 = 70.
        Do(player => player.Account.invenSizeHero = player.Heroes.Count);
        await client.Call<object>(Buy, Request(OneHero, CostType.Gem, 30));
        Assert.Equal(NoHeroInventorySpace, await client.Fail(Buy, Request(OneHero, CostType.Gem, 30)));
        await client.Call<object>(Buy, Request(TenPieces, CostType.Gem, 200));
        Assert.Equal(70, Read(player => player.Account.gem));
    }

    [Theory]
    [InlineData(TenHeroes)]
    [InlineData(TenPieces)]
    public void Draws_follow_the_weights_of_the_table(int index)
    {
        // Each array holds the groups of one purchase in the order drawn, with the bonus draw at
        // the end.
        List<int[]> sets = DrawOften(index).ConvertAll(GroupsOf);
        // The weights are read afresh from the table folder, so the expectation does not come from
        // the shop that is being tested.
        FolderTableSource tables = new(Realm.Options.TablesFolder);
        List<(int Group, int Normal, int Bonus)> rows = index == TenHeroes
            ? new SpecLoader<GachaHeroSpec>(tables, SpecName_CashShopGachaHeroSpec).GetAllSpecList()
                .ConvertAll(row => (row.HeroGachaID, row.NormalGachaFrequency_NA, row.BonusGachaFrequency_NA))
            : new SpecLoader<GachaEquipSpec>(tables, SpecName_CashShopGachaEquipSpec).GetAllSpecList()
                .ConvertAll(row => (row.EquipGachaID, row.NormalGachaFrequency_NA, row.BonusGachaFrequency_NA));
        // The last entry of a purchase follows the bonus weights and the others the normal ones.
        // Mixed together they would fit neither column.
        AssertFollows(rows.ToDictionary(row => row.Group, row => row.Normal), [.. sets.SelectMany(set => set[..^1])]);
        AssertFollows(rows.ToDictionary(row => row.Group, row => row.Bonus), sets.ConvertAll(set => set[^1]));
    }

    [Theory]
    [InlineData(TenHeroes, "2026-04-18")]
    [InlineData(TenPieces, "2026-04-25")]
    public void During_its_event_five_and_six_stars_come_twice_as_often(int index, string saturday)
    {
        // The usual share must be measured before the clock moves, because DrawOften looks up the
        // events at the current time.
        double usual = ShareOfBest();
        clock.Now = DateTimeOffset.Parse(saturday + "T12:00Z", CultureInfo.InvariantCulture);
        // The share should double. The margin of a tenth either way leaves room for chance in both
        // measurements.
        Assert.InRange(ShareOfBest() / usual, 1.8, 2.2);

        // The average number of high grades per purchase, without the bonus draw at the end. A
        // purchase fills one of the two lists, and skipping the last of an empty list gives an
        // empty list, so the other adds zero.
        double ShareOfBest() => DrawOften(index).Average(goods =>
            goods.Heroes.SkipLast(1).Count(name => Realm.Tables.Heroes.FindByName(name).Grade >= HeroGrade.Grade5)
            + goods.Items.SkipLast(1).Count(item => Realm.Tables.Items.FindBaseSpec(item.BaseItemIndex)!.Rarity >= Rarity.Grade5));
    }

    [Fact]
    public void Honor_heroes_come_out_of_the_book_only_during_their_event()
    {
        Assert.Equal(0, HonorHeroes());
        clock.Now = new(2026, 4, 11, 12, 0, 0, TimeSpan.Zero);
        // Every collectable honor hero has to turn up at least once, which relies on the number of
        // draws being large enough for the rarest of them.
        Assert.Equal(Realm.Tables.Heroes.CollectableHeroSpecs.Count(hero => hero.HonorGachaID > 0), HonorHeroes());

        int HonorHeroes() => DrawOften(TenHeroes).SelectMany(goods => goods.Heroes).Distinct()
            .Count(name => Realm.Tables.Heroes.FindByName(name).HonorGachaID > 0);
    }

    private static BuyCashShopProductRequestInfo Request(int index, CostType currency, int amount) =>
        new() { ProductIndex = index, PurchaseCostType = currency, CostAmount = amount };

    /// <summary>Each group comes within four and a half standard deviations of its share, and one without weight never.</summary>
    private static void AssertFollows(Dictionary<int, int> weights, List<int> drawn)
    {
        Dictionary<int, int> counts = drawn.CountBy(group => group).ToDictionary();
        // A drawn group that the table does not list fails here, since the loop below only visits
        // listed groups.
        Assert.Subset(weights.Keys.ToHashSet(), counts.Keys.ToHashSet());
        foreach ((int group, int weight) in weights)
        {
            // With 10,000 draws and a weight of 10 out of 100, 1,000 are expected and the slack is
            // about 142, so 858 to 1,142 pass. A weight of zero gives a slack of zero, so even one
            // such draw fails. The cast comes first so that the product is not computed in int.
            double expected = (double)drawn.Count * weight / weights.Values.Sum(), slack = 4.5 * Math.Sqrt(expected);
            Assert.InRange(counts.GetValueOrDefault(group), expected - slack, expected + slack);
        }
    }

    /// <summary>
    /// Draws without a purchase request, so neither price nor bag space matters. ToList makes the
    /// draws happen inside Read, rather than later when the caller goes through the result.
    /// </summary>
    private List<Goods> DrawOften(int index) => Read(_ =>
    {
        CashShopSpec product = Realm.Tables.CashShop.GetCashShopSpecByIndex(index)!;
        EventInfo events = Realm.Tables.Calendar.EventsAt(Realm.Clock.Now);
        CashShopFamily shop = new(Realm);
        return Enumerable.Range(0, Draws / product.AmountPerSupply).Select(_ => shop.Draw(product, events)).ToList();
    });

    /// <summary>
    /// Translates goods into the group ids that the weight tables use. The order within each list
    /// is kept, which the callers need to find the bonus draw.
    /// </summary>
    private int[] GroupsOf(Goods goods) =>
    [
        .. goods.Heroes.Select(name => Realm.Tables.Heroes.FindByName(name).HeroGachaID),
        .. goods.Items.Select(item => Realm.Tables.Items.FindBaseSpec(item.BaseItemIndex)!.EquipGachaID),
    ];
}
