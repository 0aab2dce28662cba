namespace Quillmoor.Server.Tests;

/// <summary>A server with one signed-in player, for tests of what families are built from.</summary>
public abstract class RealmTest : DataFolderTest, IAsyncLifetime
{
    private protected GameServer server = null!;
    private protected TestClient client = null!;
    private protected long userId;

    private protected Realm Realm => server.Realm;

    private protected List<long> Heroes => Read(player => player.Heroes.Ids.ToList());

    public async Task InitializeAsync()
    {
        server = await Start();
        client = await new TestClient(server.Address).Login();
        userId = (await client.Call<AccountInfo>("/account/retrieve")).userId;
    }

    public async Task DisposeAsync()
    {
        client.Dispose();
        await server.DisposeAsync();
    }

    /// <summary>Works on the player as one operation would.</summary>
    private protected T Read<T>(Func<Player, T> work) => Realm.Transact(() => work(Realm.CatchUp(Realm.Players[userId])));

    private protected void Do(Action<Player> work) => Realm.Transact(() => work(Realm.CatchUp(Realm.Players[userId])));

    /// <summary>The work is refused for this reason and leaves everything as it was.</summary>
    private protected void AssertRefused(ServerFailureType failure, Action<Player> work)
    {
        string before = Snapshot();
        Assert.Equal(failure, Assert.Throws<GameServerException>(() => Do(work)).FailureType);
        Assert.Equal(before, Snapshot());
    }

    /// <summary>All that is saved of all players, and the signed-in account as it is in memory.</summary>
    private protected string Snapshot() => Read(player => JsonSerializer.Serialize(player.WholeAccount()))
        + Read(_ => string.Join('\n', Realm.Database.Read("SELECT data FROM saves ORDER BY owner, part, id", row => row.GetString(0))));

    /// <summary>Another player, signed in and named.</summary>
    private protected async Task<(TestClient, long)> Meet(string name)
    {
        TestClient other = await new TestClient(server.Address).Login("local:" + Guid.NewGuid());
        await other.Call<object>("/account/changeusername", name);
        return (other, (await other.Call<AccountInfo>("/account/retrieve")).userId);
    }

    /// <summary>In the order in which it was sent.</summary>
    private protected static async Task<List<MailInfoViewOnly>> MailOf(TestClient who, string type) =>
        [.. (await who.Call<List<MailInfoViewOnly>>("/mailbox/getall")).Where(mail => mail.MailType == type).Reverse()];

    /// <summary>Winds on by days until this visitor is there, and signs in again.</summary>
    private protected async Task GoTo(CollaborationType visitor)
    {
        clock.Now = Enumerable.Range(0, TestClock.CycleDays).Select(days => clock.Now.AddDays(days)).First(day =>
            CommonCalculator.GetCollaborationStatus(Realm.Tables.Calendar.EventsAt(new(day.UtcDateTime)), new(day.UtcDateTime)) == visitor);
        await client.Login();
    }

    /// <summary>A player's first heroes on their way into an arena.</summary>
    private protected ArenaBeginRequestInfo Entry(long owner) => Read(_ =>
    {
        Player player = Realm.Players[owner];
        int formation = player.Account.FormationInventory[0];
        Dictionary<int, long> members = Realm.Tables.Formations.FindByIndex(formation)!.PositionNumbers.Zip(player.Heroes.Ids).ToDictionary();
        return new ArenaBeginRequestInfo { PartyInfo = new(formation, members), DungeonPartyInfo = [.. members.Values] };
    });

    private protected async Task Restart()
    {
        await server.DisposeAsync();
        server = await Start();
        using TestClient old = client;
        client = old.MoveTo(server.Address);
    }
}
