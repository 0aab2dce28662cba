/*
 * Checks the lucky, infinite, honor and guild shops: when they refuse, what a purchase changes and
 * whether their random draws match the tables. Refused takes a snapshot of the state around a
 * failing call, so a refusal that charges or grants something fails the test. The draw tests
 * bypass the client and sample the tables directly, comparing observed shares with the weights and
 * reachable stars with those promised. OpenLuckyShop moves the clock forward to a day on which
 * that shop is open, and must run before buying there.
 */
using static Orvane.Network.API.Definitions.Types.ServerFailureType;

namespace Quillmoor.Server.Tests;

public sealed class SmallShopTests : RealmTest
{
    private const int Draws = 100_000, LuckyWeapon = 1, LuckyTickets = 7, LuckyName = 9;

    [Fact]
    public async Task The_lucky_shop_keeps_its_days_and_limits_and_a_refusal_costs_nothing()
    {
        // The gems come first, so the refusals below cannot be put down to an empty purse.
        Do(player => Realm.Wallet.Earn(player, CostType.Gem, 1000));
        while (CommonCalculator.IsLuckyShopOpened(new(clock.GetUtcNow().UtcDateTime))) clock.Now += TimeSpan.FromDays(1);
        await Refused(LuckyShop_ShopClosed, "/luckyshop/purchase", LuckyWeapon);

        OpenLuckyShop();
        await Refused(LuckyShop_InvalidItem, "/luckyshop/purchase", 99);
        // This product exists, unlike 99, but its package type cannot be bought through this path.
        await Refused(LuckyShop_InvalidPackageType, "/luckyshop/purchase", LuckyName);
        await client.Call<LuckyShopBoughtInfo>("/luckyshop/purchase", LuckyWeapon);
        // The purchase count must be in the saved game, or a restart would allow a second
        // purchase.
        await Restart();
        await Refused(LuckyShop_PurchaseCountExceeded, "/luckyshop/purchase", LuckyWeapon);

        // Leaves the day of the purchase before looking for an open one, as OpenLuckyShop does not
        // move the clock if the shop is already open.
        clock.Now += TimeSpan.FromDays(1);
        OpenLuckyShop();
        Assert.Empty((await client.Call<LuckyShopInfo>("/luckyshop/getlist")).ProductPurchasedCount);
        // No arena ticket is missing yet, so there is nothing to refill. Spending one makes the
        // same purchase valid.
        await Refused(InvalidOperation, "/luckyshop/purchase", LuckyTickets);
        Do(player => Realm.ArenaTickets.Spend(player, isHonor: false));
        await client.Call<LuckyShopBoughtInfo>("/luckyshop/purchase", LuckyTickets);
        Assert.Equal(0, Read(player => Realm.ArenaTickets.Of(player, isHonor: false).Missing));
    }

    [Fact]
    public async Task The_lucky_shop_has_a_better_quality_than_other_draws()
    {
        const int days = 12;
        Do(player => Realm.Wallet.Earn(player, CostType.Gem, 1000));
        for (int day = 0; day < days; day++)
        {
            OpenLuckyShop();
            ItemInfo weapon = (await client.Call<LuckyShopBoughtInfo>("/luckyshop/purchase", LuckyWeapon)).PurchasedItem;
            // A quality whose LuckyShopFrequency is zero must not come out of this shop, whatever
            // other draws may give.
            Assert.True(Realm.Tables.Items.GetQualitySpec(weapon.InnerGrade)!.LuckyShopFrequency > 0);
            // The weapon can be bought once in a shop day, so the next purchase needs a later one.
            clock.Now += TimeSpan.FromDays(1);
        }
    }

    [Fact]
    public async Task Nothing_is_drawn_for_an_empty_purse_or_into_an_overfull_inventory()
    {
        InfiniteShopRequestInfo box = new() { GachaType = InfiniteGachaType.WoodMimicBox };
        await Refused(NotEnoughInfiniteCoin, "/infiniteshop/purchase", box);
        await Refused(HonorShop_NoSuchItem, "/honorshop/gacha", 99);
        Do(player => Realm.Wallet.Earn(player, CostType.Mileage, 5000));
        // The tutorial draw is granted once, and repeating it is refused although mileage remains.
        await client.Call<HonorShopResponseInfo>("/honorshop/tutogacha", 3);
        await Refused(InvalidOperation, "/honorshop/tutogacha", 3);

        // Extends by the difference between heroes and places, which may be negative: 30 heroes in
        // 50 places would give -20. The inventory is then exactly full.
        Do(player => Realm.Inventory.Extend(player, InventoryType.Hero, player.Heroes.Count() - Realm.Inventory.SizeOf(player, InventoryType.Hero)));
        // A draw is still allowed at the exact limit and takes the roster over it. Only the
        // following one is refused.
        await client.Call<HonorShopResponseInfo>("/honorshop/gacha", 1);
        await Refused(NoHeroInventorySpace, "/honorshop/gacha", 1);
    }

    [Fact]
    public async Task Only_the_master_spends_the_guilds_points_and_every_member_gets_a_letter()
    {
        (TestClient bram, long bramId) = await Meet("Bram");
        int price = Realm.Tables.GuildShop.GetProduct(1)!.Price;
        Do(player =>
        {
            Guild guild = Realm.Guilds.Found(player, "Night Owls");
            Realm.Guilds.Admit(guild, Realm.Players[bramId]);
            // The points cover exactly one purchase, so Bram is refused for his rank and not for
            // the price, and the master's second purchase fails for lack of points.
            guild.Points = price;
        });

        Assert.Equal(UnauthorizedGuildOperation, await bram.Fail("/guildshop/buyproduct", 1));
        await client.Call<object>("/guildshop/buyproduct", 1);
        await Refused(NotEnoughGuildPoint, "/guildshop/buyproduct", 1);
        Assert.Single(await MailOf(bram, SharedConstants.MailType_GuildShopHero));
        Assert.Single(await MailOf(client, SharedConstants.MailType_GuildShopHero));
    }

    [Fact]
    public void Draws_follow_the_weights_and_stay_within_the_stars_on_the_tiles()
    {
        GameTables tables = Realm.Tables;
        const InfiniteGachaType gold = InfiniteGachaType.GoldMimicBox;
        AssertShares(() => tables.InfiniteShopGachaTypes.SelectRandomGachaItem(gold), row => row.GoldMimicBoxFrequency);
        AssertShares(() => tables.HonorShop.SelectRandomGachaHeroSpec(HonorGachaType.HonorGacha_All), row => row.HonorGachaFrequency_All);
        AssertShares(() => tables.LuckyShopGacha.SelectRandomLuckyShopEquipGachaSpec(LuckyWeapon), row => row.Frequency);

        foreach (InfiniteShopSpec box in tables.InfiniteShop.SpecList)
        {
            // A box reaches items through the group ids in its table. The star range it shows must
            // equal the lowest and highest star found in those groups.
            IEnumerable<int> groups = tables.InfiniteShopGachaTypes.GetTableList(box.GachaType).Select(row => row.ItemGachaID);
            Assert.Equal(tables.InfiniteShopGachaTypes.StarRange(box.GachaType), ItemStars(item => groups.Contains(item.MimicGachaID)));
        }

        foreach (GuildShopSpec product in tables.GuildShop.OnSale)
        {
            // The reachable groups are found by sampling, so this relies on Draws being large
            // enough to hit even the rare ones.
            HashSet<int> groups = Seen(() => tables.GuildShop.GetGachaID(product.UniqueIndex));
            Assert.Equal((product.MinStar, product.MaxStar), product.GachaType == GuildShopGachaType.Hero
                ? HeroStars(hero => groups.Contains(hero.HeroGachaID))
                : ItemStars(item => groups.Contains(item.EquipGachaID)));
        }

        foreach (HonorGachaType type in tables.HonorShop.SpecList.Select(product => product.GachaType))
        {
            // For types other than HonorGacha_All the enum's number is itself the promised star,
            // so lowest and highest are the same.
            HashSet<int> groups = Seen(() => tables.HonorShop.SelectRandomGachaHeroSpec(type).HeroGachaID);
            (int, int) promised = type == HonorGachaType.HonorGacha_All ? (1, 5) : ((int)type, (int)type);
            Assert.Equal(promised, HeroStars(hero => groups.Contains(hero.HonorGachaID)));
        }
    }

    private static HashSet<int> Seen(Func<int> draw) => [.. Enumerable.Range(0, Draws).Select(_ => draw())];

    private static void AssertShares<T>(Func<T> draw, Func<T, int> weightOf) where T : notnull
    {
        List<KeyValuePair<T, int>> counts = [.. Enumerable.Range(0, Draws).CountBy(_ => draw())];
        // Sums the weights of the rows that were drawn. Two rows weighing 1 and 3 should have
        // shares of .25 and .75.
        double weights = counts.Sum(row => weightOf(row.Key));
        // With 100,000 draws the standard error of a share is at most about .0016, so .01 leaves
        // some six times that and chance failures are very unlikely.
        Assert.All(counts, row => Assert.Equal(weightOf(row.Key) / weights, (double)row.Value / Draws, tolerance: .01));
    }

    /// <summary>
    /// Grades count from zero and stars from one, so grades 0 to 4 become (1, 5). An empty
    /// selection makes Min throw, which fails the test.
    /// </summary>
    private static (int, int) StarsOf(IEnumerable<int> grades) => (grades.Min() + 1, grades.Max() + 1);

    private (int, int) ItemStars(Func<ItemGenBaseSpec, bool> isDrawn) =>
        StarsOf(Realm.Tables.Items.GetAllIItemSpecs().Where(isDrawn).Select(item => (int)item.Rarity));

    private (int, int) HeroStars(Func<HeroSpec, bool> isDrawn) =>
        StarsOf(Realm.Tables.Heroes.CollectableHeroSpecs.Where(isDrawn).Select(hero => (int)hero.Grade));

    private void OpenLuckyShop()
    {
        while (!CommonCalculator.IsLuckyShopOpened(new(clock.GetUtcNow().UtcDateTime))) clock.Now += TimeSpan.FromDays(1);
    }

    private async Task Refused(ServerFailureType failure, string path, object content)
    {
        // Asking for the list first puts any change that it makes into the snapshot, so a
        // difference afterwards comes from the refused call.
        await client.Call<object>("/luckyshop/getlist");
        string before = Snapshot();
        Assert.Equal(failure, await client.Fail(path, content));
        Assert.Equal(before, Snapshot());
    }
}
