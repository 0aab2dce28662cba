/*
 * Checks the small rewards for touching things: gold and gems with a daily limit, trash that may
 * hold a cheap item, and drops from event guests. The rewards are claimed through the client, then
 * compared with the wallet, the inventory and the counters in the account, so that an answered
 * amount must also have been credited.
 */
namespace Quillmoor.Server.Tests;

public sealed class TouchEventTests : RealmTest
{
    [Theory]
    [InlineData("/touchevent/getgold", CostType.Gold, 100, 9)]
    [InlineData("/touchevent/getgem", CostType.Gem, 10, 0)]
    public async Task Money_is_paid_up_to_its_limit_for_the_day_which_outlasts_a_restart(string path, CostType currency, int limit, int restartHour)
    {
        long expected = Read(player => Realm.Wallet.Balance(player, currency));
        for (int i = 0; i < limit; i++)
        {
            int amount = await client.Call<int>(path);
            Assert.InRange(amount, 1, 100);
            expected += amount;
        }

        await Restart();
        // The moment the daily count begins again: the next day at 09:00 UTC for gold and at
        // midnight UTC for gems.
        DateTimeOffset restart = new DateTimeOffset(clock.Now.Date, TimeSpan.Zero).AddDays(1).AddHours(restartHour);
        clock.Now = restart.AddSeconds(-1);
        // One second earlier the limit still holds, although the server was restarted in between.
        // Nothing is paid and the balance stays as it was.
        Assert.Equal(0, await client.Call<int>(path));
        Assert.Equal(expected, Read(player => Realm.Wallet.Balance(player, currency)));
        Assert.Equal(limit, await CountInAccount());

        clock.Now = restart;
        // The count already reads zero when the account is fetched, before a new payment is made.
        Assert.Equal(0, await CountInAccount());
        Assert.NotEqual(0, await client.Call<int>(path));

        async Task<int> CountInAccount()
        {
            AccountInfo account = await client.Call<AccountInfo>("/account/retrieve");
            // A run of this test touches one currency, so the sum is that currency's count.
            return account.TouchEventGoldAcquiredCount + account.TouchEventGemAcquiredCount;
        }
    }

    [Fact]
    public async Task Trash_brings_one_cheap_thing_or_nothing_and_cannot_be_farmed_without_end()
    {
        // ToDictionary throws on a repeated key, so this needs a single stack for each kind of
        // material.
        Dictionary<int, int> before = Read(player => player.Materials.Ids.Select(id => player.Materials[id]).ToDictionary(
            stack => stack.BaseItemIndex, stack => stack.StackCount));
        List<int> found = [];
        for (int i = 0; i < 230; i++) found.Add(await client.Call<int>("/touchevent/gettrash"));

        Assert.InRange(found.Count(item => item > 0), 90, 150);
        // The first 200 tries of the day are real draws, and the last 30 must report that the
        // day's trash is used up.
        Assert.All(found[200..], item => Assert.Equal(SharedConstants.NoTrashItemsToday, item));
        foreach ((int item, int count) in found.Where(item => item > 0).CountBy(item => item))
            Assert.Equal(before.GetValueOrDefault(item) + count, Read(player => Realm.Inventory.Count(player, item)));
    }

    [Theory]
    [InlineData(CollaborationType.Gorvath, 800003)]
    [InlineData(CollaborationType.Lindelle, 0)]
    [InlineData(CollaborationType.None, 0)]
    public async Task Guests_drop_what_the_running_event_collects(CollaborationType visitor, int item)
    {
        await GoTo(visitor);
        Assert.Equal(item, await client.Call<int>("/collectevent/getitem"));
        // An answer of 0 means that nothing was dropped, so there is no item to look for.
        if (item != 0) Assert.Equal(1, Read(player => Realm.Inventory.Count(player, item)));
    }
}
