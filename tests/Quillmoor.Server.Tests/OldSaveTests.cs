/*
 * Opens saved games of earlier layouts and checks that nothing is lost, paid twice or set back in
 * time. The constructor fills the database from a fixture before any server runs. Tests then alter
 * its rows with Execute, some after one start that brings the layout up to date, and start the
 * server to let it load or upgrade them. Setting user_version back makes the next start run the
 * later upgrades again.
 */
using System.Text.Json.Nodes;
using Microsoft.Data.Sqlite;

namespace Quillmoor.Server.Tests;

public sealed class OldSaveTests : DataFolderTest
{
    private readonly string path;

    public OldSaveTests()
    {
        // Must be the place where the server looks for its database under Folder, or it would
        // begin a new game and leave the fixture unread.
        path = Path.Combine(Directory.CreateDirectory(Path.Combine(Folder, "server")).FullName, "game.db");
        Execute(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "Fixtures", "SaveOfVersion0.sql")));
    }

    [Fact]
    public async Task An_account_of_the_first_release_keeps_what_it_had_and_gets_what_is_new_once()
    {
        // The second round opens the save that the first has upgraded, so a gift made on each
        // start would show up in the counts.
        for (int start = 0; start < 2; start++)
        {
            await using GameServer server = await Start();
            using TestClient client = await new TestClient(server.Address).Login("local:first");
            AccountInfo account = await client.Call<AccountInfo>("/account/retrieve");

            Assert.Equal(("Émile", 250, 105), (account.name, account.gem, account.invenSizeHero));
            Assert.Equal(["Bodo_01", "Pott_01", "Pip_01", "Barley_01"], account.HeroInventory.Values.Select(hero => hero.UniqueName));
            // Counts the mascots stored under their own SetID; one filed under another key would
            // be missing from the four.
            Assert.Equal(4, account.AccountMascotUnlockState.Count(mascot => mascot.Key == mascot.Value.SetID));
            Assert.Equal((4, 5), (account.BoostTimeController.Count, account.FormationInventory.Count));
            Assert.Equal(["Cave_Easy_01"], account.UnlockedScenarioDungeonStageNames);
            Assert.Equal(new bool[5], (await client.Call<MainQuestDialogStatusInfo>("/mainquest/cleardialogstatus")).DialogStatus);
            // The search ignores case for letters beyond ASCII too, and the reply spells the name
            // as it was asked for.
            foreach (string twin in (string[])["Émile", "émile"])
                Assert.Equal(twin, (await client.Call<AccountEnquiryResult>("/account/enquiryaccountbyname", twin)).UserName);
        }
    }

    /// <summary>Lists told the days that were paid. A clock that had been ahead left some there that are yet to come.</summary>
    [Fact]
    public async Task What_a_guild_has_paid_before_there_was_a_saved_clock_stays_paid_and_no_more()
    {
        const string reward = "/guild/attendreward";
        // Starting once upgrades the fixture, so the statements below can work on the newer layout
        // before the version is set back.
        await (await Start()).DisposeAsync();
        // Whole UTC days since the first day of year 1, so 2 January of that year is day 1.
        long today = clock.Now.UtcTicks / TimeSpan.TicksPerDay;
        // Lists today and the day 365 days on as paid, with no check-ins, and removes the saved
        // clock. The space between the closing braces is needed: two together would be read as the
        // end of an interpolation.
        Execute($$"""
            UPDATE saves SET data = json_set(data, '$.stamina_next_supply_time', '{{clock.Now.AddMinutes(3):O}}') WHERE part = 'account';
            INSERT INTO saves SELECT owner, 'guild-attendance', 0, '{"CheckIns":{"Days":[]},"Rewards":{"Days":[{{today}},{{today + 365}}]} }'
                FROM saves WHERE part = 'account';
            DELETE FROM saves WHERE part = 'clock';
            PRAGMA user_version = 4;
            """);

        await using GameServer server = await Start();
        using TestClient client = await new TestClient(server.Address).Login("local:first");
        Assert.Equal(ServerFailureType.AlreadyGuildAttendRewardReceived, await client.Fail(reward));
        // The steps of 1 and 364 reach tomorrow and then day 365, which the list called paid. Both
        // answer that there is no reward, not that it was received, so the entry for the future
        // has been dropped.
        foreach (int days in (int[])[1, 364])
        {
            clock.Now += TimeSpan.FromDays(days);
            Assert.Equal(ServerFailureType.GuildAttendRewardIsNull, await client.Fail(reward));
        }
    }

    [Fact]
    public async Task Neighbours_keep_their_words_in_each_language_when_the_English_ones_have_changed()
    {
        // This start creates the guild whose row is changed below. It is closed before that, so
        // that the running server cannot write over the change.
        await using (GameServer first = await Start())
        {
            using TestClient founder = await new TestClient(first.Address).Login("local:first");
            await founder.Call<GuildShortInfo>("/guild/search", "Lantern Lane");
        }

        // Leaves the guild with plain English texts and no Charter, so the upgrade has nothing but
        // those words from which to find the Spanish ones.
        Execute("""
            UPDATE saves SET data = json_set(data, '$.Charter', null, '$.Description', 'Good neighbours, short walks.', '$.Notice', 'Check in daily.')
                WHERE part = 'guilds';
            PRAGMA user_version = 6;
            """);
        await using GameServer server = await Start();
        using TestClient client = await new TestClient(server.Address).Login("local:first");
        await client.Call<object>("/account/updatelanguage", LanguageType.Spanish);
        Assert.Equal("Buenos vecinos, paseos cortos.", (await client.Call<GuildShortInfo>("/guild/search", "Lantern Lane")).Description);
    }

    [Fact]
    public async Task A_game_that_was_left_while_the_clock_was_ahead_goes_on_from_there()
    {
        DateTimeOffset ahead = clock.Now.AddYears(1);
        // The fixture has no saved clock, so the supply time is what tells how far ahead the game
        // had been.
        Execute($"UPDATE saves SET data = json_set(data, '$.stamina_next_supply_time', '{ahead:O}') WHERE part = 'account'");
        await using GameServer server = await Start();
        // The hour passes after the start: the game's clock must keep its lead of a year and still
        // run along with the device's, which gives a year and an hour.
        clock.Now += TimeSpan.FromHours(1);
        using TestClient client = await new TestClient(server.Address).Login("local:first");
        Assert.Equal(ahead.AddHours(1).UtcDateTime, server.Realm.Clock.Now.ToUniversalTime());
    }

    [Fact]
    public async Task A_lead_from_before_others_were_remembered_still_holds()
    {
        await (await Start()).DisposeAsync();
        DateTimeOffset ahead = clock.Now.AddYears(1);
        // Writes a clock with the time reached, a lead of one year in ticks and the moment since
        // which it holds, and none of the members that came later.
        Execute($$"""
            UPDATE saves SET data = '{"Time":"{{ahead:O}}","Lead":{{(ahead - clock.Now).Ticks}},"LeadSince":"{{ahead:O}}"}' WHERE part = 'clock';
            PRAGMA user_version = 5;
            """);
        // Here the hour passes while the server is closed, and it must count all the same.
        clock.Now += TimeSpan.FromHours(1);
        await using GameServer server = await Start();
        Assert.Equal(ahead.AddHours(1).UtcDateTime, server.Realm.Clock.Now.ToUniversalTime());
    }

    /// <summary>Unset times were saved with the offset that the device's zone had in the first year.</summary>
    [Fact]
    public async Task A_game_that_was_left_in_Alaska_opens_in_Hawaii()
    {
        await (await Start()).DisposeAsync();
        // Midnight of the first day at +14:00 lies fourteen hours before the earliest time that
        // UTC can hold, so it has no UTC equivalent. The account must still load, with the time
        // read as unset.
        Execute("UPDATE saves SET data = replace(data, '0001-01-01T00:00:00+00:00', '0001-01-01T00:00:00+14:00')");
        using DeviceSettings device = new("Pacific/Honolulu");
        await using GameServer server = await Start();
        using TestClient client = await new TestClient(server.Address).Login("local:first");
        AccountInfo account = await client.Call<AccountInfo>("/account/retrieve");
        Assert.Equal(("Émile", UTCDateTime.MinValue), (account.name, account.name_timestamp));
    }

    /// <summary>Fails when a saved member or enumeration value is renamed without an upgrade.</summary>
    [Theory]
    [InlineData("account", typeof(AccountInfo))]
    [InlineData("heroes", typeof(HeroInfo))]
    [InlineData("friends", typeof(FriendSystemData))]
    [InlineData("attendance", typeof(AttendInfo))]
    [InlineData("visits", typeof(Visits))]
    public void Every_member_that_was_saved_is_still_read(string part, Type record)
    {
        using DeviceSettings where = new("UTC");
        using Database database = Database.Open(path);
        List<string> texts = database.Read("SELECT data FROM saves WHERE part = $1", row => row.GetString(0), part);
        // Without a row the loop below would pass and prove nothing.
        Assert.NotEmpty(texts);
        // Reads each text into its type and writes it out again; whatever the type does not know
        // is missing from the second text.
        foreach (string text in texts)
            AssertKept(JsonNode.Parse(text), JsonNode.Parse(JsonSerializer.Serialize(JsonSerializer.Deserialize(text, record))));

        // Follows the saved side, so members that are new in the type are ignored. If "gem": 250
        // were now called otherwise, the read side would give null for "gem", and 250 against null
        // fails at that leaf.
        static void AssertKept(JsonNode? saved, JsonNode? read)
        {
            if (saved is JsonObject members) Assert.All(members, member => AssertKept(member.Value, read?[member.Key]));
            else if (saved is JsonArray entries) Assert.All(entries, (entry, index) => AssertKept(entry, read?[index]));
            else Assert.Equal(saved?.ToString(), read?.ToString());
        }
    }

    [Fact]
    public async Task A_game_that_a_newer_version_has_saved_is_left_alone()
    {
        // One above the latest version is the smallest number that the server cannot know.
        Execute($"PRAGMA user_version = {Upgrades.LatestVersion + 1}");
        Assert.Contains("newer version", (await Assert.ThrowsAsync<SavedGameException>(Start)).Message);
    }

    /// <summary>
    /// Runs one or more statements on the file while no server has it open. Without pooling the
    /// file is released as soon as the connection is disposed, so the next start finds it free.
    /// </summary>
    private void Execute(string sql)
    {
        using SqliteConnection connection = new($"Data Source={path};Pooling=False");
        connection.Open();
        using SqliteCommand command = new(sql, connection);
        command.ExecuteNonQuery();
    }
}
