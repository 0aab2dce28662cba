/*
 * Covers cooking and brewing from start to completion or cancellation: what a job needs, what it
 * costs to hurry, and what becomes of its workers and materials. BuildRooms adds the two floors,
 * Stock grants a recipe's materials and Dish builds a cooking request that leaves one hero free.
 * Each request sees what the former ones used, so the checks within a test depend on their order.
 */
using static Orvane.Network.API.Definitions.Types.ServerFailureType;

namespace Quillmoor.Server.Tests;

public sealed class WorkshopTests : RealmTest
{
    private const string Cook = "/restaurant/start", Brew = "/alchemy/start";
    /// <summary>
    /// These must agree with the game's tables: Soup is open from the start, DishOfLevelTwo is not,
    /// and Ladle is the item that LadleQuest asks to cook with.
    /// </summary>
    private const int Soup = 101, DishOfLevelTwo = 103, Ladle = 500201, LadleQuest = 13;

    [Fact]
    public async Task A_job_needs_its_room_an_open_recipe_a_fitting_count_materials_and_free_workers()
    {
        Assert.Equal(NoLevel, await client.Fail(Cook, Dish(Soup)));
        BuildRooms();
        Assert.Equal(NotEnoughMaterial, await client.Fail(Cook, Dish(Soup)));
        // Ample stock, so that none of the refusals below can be due to materials.
        Stock(Realm.Tables.Restaurant.FindByIndex(Soup)!, batches: 9);
        Assert.Equal(Restaurant_WrongProductionSpec, await client.Fail(Cook, Dish(DishOfLevelTwo)));
        Assert.Equal(Restaurant_WrongProductionSpec, await client.Fail(Cook, Dish(999)));
        // One to three portions are allowed: 4 is refused here and 3 is accepted next.
        foreach (int count in (int[])[-1, 0, 4]) Assert.Equal(Restaurant_WrongCountRequest, await client.Fail(Cook, Dish(Soup, count)));

        RestaurantProductionInfo job = await client.Call<RestaurantProductionInfo>(Cook, Dish(Soup, count: 3));
        // Names all heroes, among them those who are cooking by now. Workers are therefore shared
        // between the two rooms.
        Assert.Equal(BusyHero, await client.Fail(Brew, new StartAlchemyProductionRequestInfo { SpecIndex = 1, Count = 1, WorkersID = Heroes }));
        // Uses only the last hero, whom Dish has left free. The refusal is thus due to the same
        // dish being already in work and not to a busy worker.
        StartRestaurantProductionRequestInfo sameDish = new() { RestaurantSpecIndex = Soup, Count = 1, WorkersID = Heroes[^1..] };
        Assert.Equal(Restaurant_WrongProductionSpec, await client.Fail(Cook, sameDish));

        // The negative gem amount must not become a gain: the server works out its own price, and
        // that is what leaves the 300 gems.
        CompleteRestaurantProductionRequestInfo forNothing = new() { WorkInstanceID = job.InstanceID, UseGem = -5 };
        // A cooking job cannot be completed through the alchemy, even with a valid id.
        Assert.Equal(InvalidTarget, await client.Fail("/alchemy/complete", forNothing));
        RestaurantProductInfo product = await client.Call<RestaurantProductInfo>("/restaurant/complete", forNothing);
        Assert.True(product.UseGem > 0);
        Assert.Equal(300 - product.UseGem, Read(player => player.Account.gem));
        Assert.Equal(InvalidTarget, await client.Fail("/restaurant/complete", forNothing));
    }

    [Fact]
    public async Task Every_potion_can_be_brewed_and_is_free_to_collect_on_time()
    {
        BuildRooms();
        Do(player =>
        {
            // Raises the shop to the highest level of its reinforcement table, so that no potion
            // is closed for want of level.
            Floors.Find(player, LevelType.Shop)!.Level = Realm.Tables.AlchemyReinforce.SpecList.Count;
            Realm.Wallet.Earn(player, CostType.Gold, 100_000);
            // Hires another hero of the first one's kind, so one more worker is at hand.
            Realm.Roster.Hire(player, Realm.Roster.SpecOf(player.Heroes.First()));
        });
        foreach (AlchemySpec potion in Realm.Tables.Alchemy.GetAllSpecs())
        {
            Stock(potion, batches: 1);
            AlchemyProductionInfo job = await client.Call<AlchemyProductionInfo>(
                Brew, new StartAlchemyProductionRequestInfo { SpecIndex = potion.Key, Count = 1, WorkersID = Heroes });
            // Ends the job at once instead of moving the clock. The gem offered below is then not
            // taken, which the expected 0 checks.
            Do(player => player.Account.AlchemyProductionInfo[job.InstanceID].FinishTime = Realm.Clock.Now);
            AlchemyProductInfo product = await client.Call<AlchemyProductInfo>(
                "/alchemy/complete", new CompleteAlchemyProductionRequestInfo { WorkInstanceID = job.InstanceID, UseGem = 1 });
            Assert.Equal((potion.RewardItemIndex, 0), (product.ResultProduct.BaseItemIndex, product.UseGem));
            // The stock equals this one product, so nothing of it was there before. That holds
            // only while no two potions yield the same item.
            Assert.Equal(product.ResultProduct.StackCount, Read(player => Realm.Inventory.Count(player, potion.RewardItemIndex)));
        }
    }

    [Fact]
    public async Task The_quests_dish_is_made_of_its_item_which_comes_back_by_mail_when_it_is_cancelled()
    {
        BuildRooms();
        Do(player =>
        {
            player.Account.MainQuestInfo.CurrentQuestIndex = LadleQuest;
            // The quest has to be in progress as well as reached, hence an instance id.
            player.Account.MainQuestInfo.CurrentInstanceID = Realm.NewId();
            Realm.Rewards.Grant(player, new() { Items = Realm.Rewards.Make(Ladle, 1) });
        });
        // Nothing was stocked, so the quest's item alone stands in for the usual materials, and it
        // is used up at the start.
        RestaurantProductionInfo job = await client.Call<RestaurantProductionInfo>(Cook, Dish(Soup));
        Assert.Equal(0, Read(player => Realm.Inventory.Count(player, Ladle)));

        await client.Call<RestaurantProductInfo>("/restaurant/cancel", new CancelRestaurantProductionRequestInfo { WorkInstanceID = job.InstanceID });
        Assert.Single(await MailOf(client, SharedConstants.MailType_QuestItemReturned));
    }

    [Fact]
    public async Task A_job_whose_recipe_is_gone_lets_its_workers_go()
    {
        List<long> heroes = Heroes;
        // Written straight into the account, since a request with an unknown recipe would be
        // refused. The restart then loads it from the save.
        Do(player => player.Account.AlchemyProductionInfo[1] = new() { InstanceID = 1, SpecIndex = 999, WorkersID = heroes });
        await Restart();
        Assert.Empty(Read(Realm.Roster.Busy));
    }

    /// <summary>
    /// Leaves out the last hero, so a test has someone free while the dish is cooking.
    /// </summary>
    private StartRestaurantProductionRequestInfo Dish(int recipe, int count = 1) =>
        new() { RestaurantSpecIndex = recipe, Count = count, WorkersID = Heroes[..^1] };

    private void BuildRooms() => Do(player =>
    {
        Floors.Add(Realm, player, LevelType.Restaurant);
        Floors.Add(Realm, player, LevelType.Shop);
    });

    /// <summary>
    /// Works for both rooms, as it takes the materials from the common RecipeSpec and multiplies
    /// each count by the batches.
    /// </summary>
    private void Stock(RecipeSpec recipe, int batches) => Do(player =>
    {
        foreach ((int item, int count) in MaterialRules.Of(recipe))
            Realm.Rewards.Grant(player, new() { Items = Realm.Rewards.Make(item, count * batches) });
    });
}
