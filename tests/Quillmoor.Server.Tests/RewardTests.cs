/*
 * Checks how goods, items, experience and heroes reach a player and leave again. The tests work on
 * the realm directly: Do and Read run an action on the player, and AssertRefused expects a failure
 * that leaves no change behind. Where saving matters, Restart comes between the change and the
 * check, so that the values come from the saved game. Some results are also fetched through the
 * client, to see them as a player would.
 */
namespace Quillmoor.Server.Tests;

public sealed class RewardTests : RealmTest
{
    /// <summary>
    /// Wood is a material and stacks; swords are equipment, and each is an item of its own with its
    /// own Id.
    /// </summary>
    private const int Wood = 500001, Sword = 211010;

    [Fact]
    public async Task Goods_arrive_stacked_and_numbered_even_in_a_full_bag_and_are_kept()
    {
        Granted granted = Read(player =>
        {
            // Leaves room for one piece of equipment, while two swords are about to arrive.
            player.Account.invensizeequip = 1;
            Goods goods = new() { Items = [.. Make(Wood, 3), .. Make(Sword, 2), .. Make(Wood, 4)], Heroes = ["Bodo_01"] };
            return Realm.Rewards.Grant(player, goods);
        });
        await Restart();

        // Each call of Make keeps its own entry: 3 wood, two single swords, 4 wood. Only the bag
        // joins the wood, to one stack of 7.
        Assert.Equal([3, 1, 1, 4], granted.Items.Select(item => item.StackCount));
        InventoryRefreshResultInfo bag = await client.Call<InventoryRefreshResultInfo>("/inventory/refreshinventory", InventoryType.Equipment);
        // The Ids handed out by Grant must be those under which the bag lists the swords.
        Assert.Equal([granted.Items[1].Id, granted.Items[2].Id], bag.ItemInventory.Keys);
        Assert.Equal((1, 7), Read(player => (player.Materials.Count, Realm.Inventory.Count(player, Wood))));
        // Four heroes from the start and the new one make five. The collected heroes are a set,
        // and may be fewer.
        Assert.Equal((5, 4), Read(player => (player.Heroes.Count, player.Account.CollectedHeroSet.Count)));
        // Grant goes past the limit, but RequireRoom still refuses, so whatever needs free room
        // has to ask for it first.
        AssertRefused(ServerFailureType.NoEquipmentInventorySpace, player => Realm.Inventory.RequireRoom(player, InventoryType.Equipment));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Honor_heroes_come_only_where_they_are_promised(bool isHonor)
    {
        List<HeroSpec> heroes = Realm.Rewards.DrawableHeroes(HeroGrade.Grade1, HeroGrade.Grade6, isHonor);
        // Assert.All passes on an empty list and would then prove nothing.
        Assert.NotEmpty(heroes);
        Assert.All(heroes, hero => Assert.Equal(isHonor, hero.HonorGachaID > 0));
    }

    [Fact]
    public void Materials_are_taken_all_or_not_at_all()
    {
        Do(player => Realm.Rewards.Grant(player, new() { Items = Make(Wood, 5) }));
        // Of 5 wood the first 3 can be taken, but then only 2 are left for the second 3. The
        // refusal has to undo the first step too, or taking all 5 further down would fail.
        AssertRefused(ServerFailureType.NotEnoughMaterial, player =>
        {
            Realm.Inventory.Take(player, Wood, 3);
            Realm.Inventory.Take(player, Wood, 3);
        });
        // A negative count would otherwise add wood.
        AssertRefused(ServerFailureType.MinusCount, player => Realm.Inventory.Take(player, Wood, -1));
        Do(player => Realm.Inventory.Take(player, Wood, 5));
        // A stack that is used up disappears and doesn't stay with a count of zero.
        Assert.Equal(0, Read(player => player.Materials.Count));
    }

    [Fact]
    public async Task Equipment_is_found_where_it_is_and_only_leaves_from_the_bag()
    {
        long hero = Heroes[0], first = Read(player => player.Heroes[hero].EquipmentsPacked[0].Id);
        long second = Read(player => Realm.Inventory.Add(player, Make(Sword, 1)[0]).Id);
        // Slot 0 is already taken by the first item, which has to go back to the bag.
        Do(player => Realm.Inventory.PutOn(player, player.Heroes[hero], 0, second));
        // Find also reaches items that are worn, and gives the item itself, so the change must
        // show on the hero after the restart.
        Do(player => Realm.Inventory.Find(player, second).Item.ReinforceLevel = 3);
        await Restart();

        Assert.Equal(3, Read(player => player.Heroes[hero].EquipmentsPacked[0].ReinforceLevel));
        Assert.Null(Read(player => Realm.Inventory.Find(player, first).Wearer));
        AssertRefused(ServerFailureType.MaterialAlreadyOwnByHero, player => Realm.Inventory.Remove(player, second));
        // A hero's number is no item's, and is refused as such.
        AssertRefused(ServerFailureType.ItemOwnership, player => Realm.Inventory.Remove(player, hero));
    }

    [Fact]
    public async Task Each_new_level_fills_the_stamina_and_sends_mail_that_expires()
    {
        List<long> needs = Realm.Tables.PlayerLevels.LevelUpExp.ExpTable;
        // Spends some stamina first, as otherwise nobody could see it being filled.
        Do(player => Realm.Wallet.Pay(player, CostType.Stamina, 30));
        // Enough for the steps from level 1 to 2 and from 2 to 3, and one point over, which must
        // remain as experience.
        Do(player => Realm.Rewards.Grant(player, new() { Experience = (int)(needs[1] + needs[2]) + 1 }));

        Assert.Equal((3, 1, Realm.Tables.MaxStamina(3)), Read(player => (player.Account.level, player.Account.exp, player.Account.stamina)));
        List<MailInfoViewOnly> mail = await client.Call<List<MailInfoViewOnly>>("/mailbox/getall");
        // Two new levels bring four letters.
        Assert.Equal(["300", "10", "200", "10"], mail.Select(letter => letter.Parameters["count"]));
        clock.Now += TimeSpan.FromDays(30);
        Assert.Empty(await client.Call<List<MailInfoViewOnly>>("/mailbox/getall"));
    }

    [Fact]
    public void A_hero_stops_at_the_highest_level_and_the_first_of_a_kind_brings_more_gems()
    {
        long twin = Read(player => Realm.Roster.Hire(player, Realm.Roster.SpecOf(player.Heroes.First())).InstanceID);
        // The first hero reaches the top and brings 30 gems, the twin of the same kind only 5, and
        // the twin's second turn nothing, as no level is left. The largest int also shows that the
        // sum doesn't overflow.
        foreach (long hero in (long[])[Heroes[0], twin, twin]) Do(player => Realm.Roster.AddExperience(player, player.Heroes[hero], int.MaxValue));

        Assert.Equal((20, 0), Read(player => (player.Heroes[twin].CurrentLevel, player.Heroes[twin].CurrentExp)));
        Assert.Equal([30, 5], Read(player => Realm.Mail.Waiting(player).ConvertAll(letter => letter.Goods.Money[CostType.Gem])));
    }

    [Fact]
    public void A_hero_who_leaves_is_in_no_party_any_more()
    {
        List<long> heroes = Heroes;
        Do(player =>
        {
            player.Account.PartyInfo[1] = new(1, new() { [1] = heroes[0] });
            // The first party has nobody else and must vanish with its hero; this one must go on
            // with the second hero alone.
            player.Account.PartyInfo[2] = new(1, new() { [1] = heroes[0], [2] = heroes[1] });
            player.Heroes[heroes[1]].IsLocked = true;
        });
        AssertRefused(ServerFailureType.TrainingRoom_HeroIsLocked, player => Remove(player, heroes[1]));
        Do(player => Remove(player, heroes[0]));
        AssertRefused(ServerFailureType.NoHero, player => Remove(player, heroes[0]));
        Assert.Equal([heroes[1]], Read(player => Assert.Single(player.Account.PartyInfo).Value.HeroList.Values.ToList()));

        // The caller chooses the failure that is reported for a locked hero.
        void Remove(Player player, long hero) => Realm.Roster.Remove(player, hero, ServerFailureType.TrainingRoom_HeroIsLocked);
    }

    private List<ItemInfo> Make(int index, int count) => Realm.Rewards.Make(index, count);
}
