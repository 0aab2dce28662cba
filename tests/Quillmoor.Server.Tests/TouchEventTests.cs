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
        DateTimeOffset restart = new DateTimeOffset(clock.Now.Date, TimeSpan.Zero).AddDays(1).AddHours(restartHour);
        clock.Now = restart.AddSeconds(-1);
        Assert.Equal(0, await client.Call<int>(path));
        Assert.Equal(expected, Read(player => Realm.Wallet.Balance(player, currency)));
        Assert.Equal(limit, await CountInAccount());

        clock.Now = restart;
        Assert.Equal(0, await CountInAccount());
        Assert.NotEqual(0, await client.Call<int>(path));

        async Task<int> CountInAccount()
        {
            AccountInfo account = await client.Call<AccountInfo>("/account/retrieve");
            return account.TouchEventGoldAcquiredCount + account.TouchEventGemAcquiredCount;
        }
    }

    [Fact]
    public async Task Trash_brings_one_cheap_thing_or_nothing_and_cannot_be_farmed_without_end()
    {
        Dictionary<int, int> before = Read(player => player.Materials.Ids.Select(id => player.Materials[id]).ToDictionary(
            stack => stack.BaseItemIndex, stack => stack.StackCount));
        List<int> found = [];
        for (int i = 0; i < 230; i++) found.Add(await client.Call<int>("/touchevent/gettrash"));

        Assert.InRange(found.Count(item => item != 0), 90, 150);
        Assert.All(found[200..], item => Assert.Equal(0, item));
        foreach ((int item, int count) in found.Where(item => item != 0).CountBy(item => item))
            Assert.Equal(before.GetValueOrDefault(item) + count, Read(player => Realm.Inventory.Count(player, item)));
    }

    [Theory]
    [InlineData(null, "2026-03-02", false)]
    [InlineData(null, "2026-03-20", false)]
    [InlineData(0, "2026-03-02", true)]
    [InlineData(3, "2026-03-05", true)]
    [InlineData(10, "2026-03-12", false)]
    public async Task An_event_item_is_found_only_in_a_collecting_event_without_a_visitor_or_with_Gorvath(int? eventDay, string date, bool isFound)
    {
        const int Postcard = 800004;
        if (eventDay is { } day)
            Realm.Tables.Calendar.SpecList.Add(
                new() { EventType = LimitedEventType.ItemCollect, FirstDay = day, Days = 1, EveryDays = GameCalendar.CycleDays, English = "Finds" });
        clock.Now = DateTimeOffset.Parse(date + "T21:00Z", System.Globalization.CultureInfo.InvariantCulture);

        Assert.Equal(isFound ? Postcard : 0, await client.Call<int>("/collectevent/getitem"));
        Assert.Equal(isFound ? 1 : 0, Read(player => Realm.Inventory.Count(player, Postcard)));
    }
}
