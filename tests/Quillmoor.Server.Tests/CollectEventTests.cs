/*
 * Trades collected items for mailed rewards during the seasonal events. GoTo starts the visit of
 * an event, Give and Owned set up and count the items, and RewardLetters counts the rewards that
 * arrived. One test goes through every exchange in the table up to its limit, and the other checks
 * refusals and that a new visit resets the limit.
 */
namespace Quillmoor.Server.Tests;

public sealed class CollectEventTests : RealmTest
{
    private const string Path = "/collectevent/getreward";
    private const int Shell = 800001, Herb = 500019, GemsForShells = 2, HeroForShellsAndHerbs = 3, GoldForPumpkins = 4;

    [Fact]
    public async Task Every_exchange_takes_its_items_and_mails_its_reward_once_a_visit()
    {
        foreach (CollectEventSpec exchange in Realm.Tables.CollectEvents.SpecList)
        {
            await GoTo(exchange.CollaborationType);
            int letters = RewardLetters(), times = Realm.Tables.EventRewards.GetRewardSpec(exchange.RewardID)!.MaxRepeatCount;
            // Tops each item up to one exchange more than allowed. With 5 wanted and 3 repeats
            // that makes 20, of which 15 are spent and 5 remain, so the extra attempt fails on the
            // limit and not for want of items.
            foreach ((int item, int count) in exchange.CollectItemCounts) Give(item, count * (times + 1) - Owned(item));
            for (int i = 0; i < times; i++) await client.Call<object>(Path, exchange.UniqueID);

            Assert.Equal(ServerFailureType.AlreadyReceivedEventReward, await client.Fail(Path, exchange.UniqueID));
            Assert.Equal(letters + times, RewardLetters());
            Assert.All(exchange.CollectItemCounts, wanted => Assert.Equal(wanted.Value, Owned(wanted.Key)));
            // Removes the remainder, so that the next exchange does not start with items left from
            // this one.
            Do(player => exchange.CollectItemIndexs.ForEach(item => Realm.Inventory.Take(player, item, exchange.CollectItemCounts[item])));
        }
    }

    [Fact]
    public async Task A_refusal_takes_nothing_and_the_next_visit_starts_anew()
    {
        await GoTo(CollaborationType.Summer);
        Give(Shell, 70);
        // Without herbs the exchange must fail as a whole, and the shells that are there must not
        // be taken.
        Do(player => Realm.Inventory.Take(player, Herb, Realm.Inventory.Count(player, Herb)));
        Assert.Equal(ServerFailureType.NotEnoughMaterial, await client.Fail(Path, HeroForShellsAndHerbs));
        // This exchange belongs to another event than the one being visited.
        Assert.Equal(ServerFailureType.AlreadyTerminatedEvent, await client.Fail(Path, GoldForPumpkins));
        Assert.Equal(ServerFailureType.NoSpec, await client.Fail(Path, 999));
        Assert.Equal(70, Owned(Shell));

        await client.Call<object>(Path, GemsForShells);
        await GoTo(CollaborationType.None);
        Assert.Equal(ServerFailureType.AlreadyTerminatedEvent, await client.Fail(Path, GemsForShells));
        await GoTo(CollaborationType.Summer);
        await client.Call<object>(Path, GemsForShells);
        // Two exchanges, one in each visit, took 20 shells apiece from the 70.
        Assert.Equal(30, Owned(Shell));
    }

    private int Owned(int item) => Read(player => Realm.Inventory.Count(player, item));

    private void Give(int item, int count) => Do(player => Realm.Rewards.Grant(player, new() { Items = Realm.Rewards.Make(item, count) }));

    /// <summary>
    /// Recognises the letters by a part of their mail type, so other mail does not disturb the
    /// count.
    /// </summary>
    private int RewardLetters() => Read(player => player.Letters.Count(letter => letter.View.MailType.Contains("CollectEventReward")));
}
