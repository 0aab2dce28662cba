/*
 * Damages the saved records of a ready-made account with SQL, starts a new server on the same
 * folder and checks that the player can go on. Damage runs first in every test: it creates the
 * account, returns it as it was and shuts its server down. The next Start then meets the damaged
 * records. What cannot be read is put aside in the table unread, and Rows reads both tables in one
 * shape for comparison.
 */
namespace Quillmoor.Server.Tests;

public sealed class UnreadableSaveTests : DataFolderTest
{
    /// <summary>
    /// An SQL expression that turns the zero of dates beginning with 2026 into a letter O. The text
    /// stays valid JSON but those values are no dates any more, so it only works while the saves
    /// are written in that year.
    /// </summary>
    private const string Token = "local:preset", NoDates = "replace(data, '\"2026-', '\"2O26-')";

    /// <summary>Each damage strikes all records of all players at once.</summary>
    [Theory]
    [InlineData(NoDates)]
    [InlineData("replace(data, ':1,', ':\"much\",')")]
    [InlineData("replace(replace(data, '\"Grade', '\"Unheard'), '_', '')")]
    [InlineData("substr(data, 1, length(data) / 2)")]
    [InlineData("substr(data, 9)")]
    [InlineData("'{}'")]
    [InlineData("iif(part = 'heroes', data, replace(replace(data, ':[{', ':[null,{'), ':{\"', ':{\"nobody\":null,\"'))")]
    [InlineData("replace(replace(data, 'ID\":', 'lD\":'), '\"Id\":', '\"ld\":')")]
    public async Task Whatever_cannot_be_read_shuts_nobody_out_and_is_kept(string damage)
    {
        await Damage($"UPDATE saves SET data = {damage}");
        await using GameServer server = await Start();
        // Read before the login, so that the rows put aside can be compared with the text as it
        // was damaged.
        List<(long, string, long, string)> damaged = Rows(server.Realm.Database, "saves");
        using TestClient client = await new TestClient(server.Address).Login(Token);
        await client.Call<AccountInfo>("/account/retrieve");
        // Tries the operations that need a login and have no content type of their own, with an
        // empty body. Ordinary refusals are fine; only a fatal error or an unprocessible status
        // counts as failure.
        foreach (Operation operation in OperationTable.Find(server.Realm).Values.Where(one => one.ContentType is null && !one.BeforeLogin))
        {
            TestClient.Reply reply = await client.Send(operation.Path, client.Body(null));
            Assert.False(reply.Failure is ServerFailureType.FatalError or ServerFailureType.ServerStatus_NotProcessible, operation.Path + Log);
            // The sequence moves on with accepted requests alone. Raising the index after a
            // refusal would put the following requests out of step.
            if (reply.Failure is null) client.PacketIndex++;
        }

        Assert.NotEmpty(Rows(server.Realm.Database, "unread"));
        // Owner, part, id and text must all match a damaged row, so the record is kept unaltered.
        // The line before makes sure that this is not true merely because nothing was put aside.
        Assert.Empty(Rows(server.Realm.Database, "unread").Except(damaged));
    }

    [Fact]
    public async Task Only_the_value_is_lost_and_only_once()
    {
        // Only dates are spoiled and only in two parts, so numbers, heroes and floors must come
        // through unchanged.
        AccountInfo before = await Damage($"UPDATE saves SET data = {NoDates} WHERE part IN ('account', 'heroes')");
        int kept = 0;
        // The first start puts the unreadable records aside. The second must find nothing more to
        // put aside, so the count stays the same.
        for (int start = 0; start < 2; start++)
        {
            await using GameServer server = await Start();
            using TestClient client = await new TestClient(server.Address).Login(Token);
            AccountInfo after = await client.Call<AccountInfo>("/account/retrieve");
            Assert.Equal((before.gold, before.gem, before.level, before.guildId), (after.gold, after.gem, after.level, after.guildId));
            Assert.Equal(before.HeroInventory.Keys, after.HeroInventory.Keys);
            Assert.Equal(before.LevelInventory.Values.Select(floor => floor.SpecName), after.LevelInventory.Values.Select(floor => floor.SpecName));
            int now = Rows(server.Realm.Database, "unread").Count;
            if (start > 0) Assert.Equal(kept, now);
            kept = now;
        }
    }

    /// <summary>An account needs a level, floors and room, and some of what it had is remembered elsewhere.</summary>
    [Fact]
    public async Task Who_has_lost_the_whole_account_goes_on_with_heroes_things_and_guild()
    {
        // Empties the account and the clock but leaves the heroes and other parts whole.
        AccountInfo before = await Damage("UPDATE saves SET data = '' WHERE part IN ('account', 'clock')");
        await using GameServer server = await Start();
        using TestClient client = await new TestClient(server.Address).Login(Token);
        AccountInfo after = await client.Call<AccountInfo>("/account/retrieve");
        Assert.Equal((before.userId, before.accountId, before.name, before.guildId), (after.userId, after.accountId, after.name, after.guildId));
        Assert.Equal(before.HeroInventory.Keys, after.HeroInventory.Keys);
        // Level and floors are not recovered: the account begins again at level 1 with four
        // floors.
        Assert.Equal((1, 4), (after.level, after.LevelInventory.Count));
        // Heroes that were collected before and are still owned must be in the collection again.
        // Those collected but no longer owned are not asked for.
        Assert.Empty(before.CollectedHeroSet.Intersect(after.HeroInventory.Values.Select(hero => hero.UniqueName)).Except(after.CollectedHeroSet));
    }

    /// <summary>
    /// The first case leaves no counter at all, the second one that stands far behind the ids in
    /// use.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("{\"Last\":1}")]
    public async Task No_id_is_given_twice_where_the_counter_is_lost_or_older_than_the_records(string counter)
    {
        await Damage($"UPDATE saves SET data = '{counter}' WHERE part = 'ids'");
        await using GameServer server = await Start();
        long newId = server.Realm.Transact(server.Realm.NewId);
        // The new id must be strictly greater than the highest one among the records with an owner
        // above 0; an equal one would be given twice.
        Assert.True(newId > server.Realm.Database.Read("SELECT max(id) FROM saves WHERE owner > 0", row => row.GetInt64(0)).Single());
    }

    private string Log => "\n" + File.ReadAllText(Path.Combine(Folder, "server", "server.log"));

    /// <returns>The ready-made account whose inn is damaged, as it was before.</returns>
    private async Task<AccountInfo> Damage(string sql)
    {
        await using GameServer server = await Start();
        using TestClient client = new(server.Address);
        PresetRequestInfo preset = new() { AccessToken = Token, PlatformType = PlatformTypes.GOOGLE, Preset = AccountPreset.Mid };
        // The preset is requested before the login, which then opens the account it has made.
        await client.Call<object>("/hotkey/preset", preset);
        await client.Login(Token);
        // Fetched before the SQL runs, so the caller gets the undamaged values to compare with.
        AccountInfo account = await client.Call<AccountInfo>("/account/retrieve");
        server.Realm.Database.Run(sql);
        // Otherwise one would take the game's place.
        Array.ForEach(Database.BackupsOf(server.Realm.Database.FilePath), File.Delete);
        return account;
    }

    /// <summary>
    /// Rows become tuples, which compare by value. Except relies on that.
    /// </summary>
    private static List<(long Owner, string Part, long Id, string Data)> Rows(Database database, string table) => database.Read(
        $"SELECT owner, part, id, data FROM {table}", row => (row.GetInt64(0), row.GetString(1), row.GetInt64(2), row.GetString(3)));
}
