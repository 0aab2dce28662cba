namespace Quillmoor.Server.Tests;

public sealed class LoginRehearsalTests : RealmTest
{
    private string Saved => string.Join('\n', ((string[])["players", "sessions", "saves", "names", "scores"]).SelectMany(table => Realm.Database.Read(
        $"SELECT * FROM {table} ORDER BY 1, 2, 3", row => string.Join('|', Enumerable.Range(0, row.FieldCount).Select(row.GetValue)))));

    [Fact]
    public async Task Nothing_is_left_of_a_rehearsal()
    {
        await client.Call<object>("/account/changeusername", "Marla");
        await client.Call<object>("/friend/sendfriendrequest", Realm.Transact(() => Realm.Neighbours.Ids.First()));
        // A new day gives neighbours and player something to do.
        clock.Now += TimeSpan.FromDays(1);
        string before = Saved;
        server.ExpectLogin(PlatformTypes.GOOGLE, "local:test");
        server.ExpectLogin(PlatformTypes.GOOGLE, "local:newcomer");
        Assert.Equal(before, Saved);
        Assert.Equal(userId, (await client.Call<AccountInfo>("/account/retrieve")).userId);
    }

    [Fact]
    public async Task Chance_falls_as_it_would_have_without_one()
    {
        int[] drawn = await Draw(isRehearsed: false);
        Assert.Equal(drawn, await Draw(isRehearsed: true));
        Assert.NotEqual(drawn, Realm.Transact(Roll));
    }

    private int[] Roll() => [.. Enumerable.Range(0, 5).Select(_ => Realm.Random.Next(1000))];

    /// <summary>What a server of the same seed draws at first.</summary>
    private async Task<int[]> Draw(bool isRehearsed)
    {
        await Restart();
        if (isRehearsed) server.ExpectLogin(PlatformTypes.GOOGLE, "local:newcomer");
        return Realm.Transact(Roll);
    }
}
