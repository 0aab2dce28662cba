/*
 * Checks that the server's time is independent of the machine's zone and culture, does not run
 * backwards, starts no earlier than the game calendar and changes day at midnight UTC. The tests
 * steer a fake clock: Now is moved to let time pass, and Error makes the machine's clock wrong.
 * Servers are stopped and started over the same data folder, so what a later server knows of time
 * comes from the saved game.
 */
namespace Quillmoor.Server.Tests;

public sealed class ServerTimeTests : DataFolderTest
{
    /// <summary>The saved game travels with its machine, through the night in which Europe's clocks go back.</summary>
    [Theory]
    [InlineData("Asia/Seoul", "ko-KR", "America/Bogota", "de-DE")]
    [InlineData("Europe/Berlin", "de-DE", "Europe/Berlin", "")]
    [InlineData("Europe/Dublin", "en-IE", "Europe/Dublin", "ar-SA")]
    [InlineData("America/Anchorage", "tr-TR", "Pacific/Honolulu", "")]
    public async Task Saved_times_and_numbers_are_the_same_in_every_zone_and_culture(string zone, string culture, string nextZone, string nextCulture)
    {
        // Central Europe's clocks go back at 01:00 UTC on this date. In Berlin 00:30 UTC reads
        // 02:30, and so does 01:30 UTC an hour later, so a saved local time would be ambiguous.
        DateTimeOffset evening = clock.Now = new(2026, 10, 25, 0, 30, 0, TimeSpan.Zero);
        using (new DeviceSettings(zone, culture))
        {
            await using GameServer first = await Start();
            using TestClient guest = await new TestClient(first.Address).Login();
            long userId = (await guest.Call<AccountInfo>("/account/retrieve")).userId;
            // Emptied so that the stamina read later is exactly what the passing hour supplies.
            first.Realm.Transact(() => first.Realm.Players[userId].Account.stamina = 0);
        }

        // The hour passes while no server runs, so the points regained must be worked out from the
        // saved time.
        clock.Now += TimeSpan.FromHours(1);
        using DeviceSettings device = new(nextZone, nextCulture);
        await using GameServer server = await Start();
        using TestClient client = await new TestClient(server.Address).Login();
        AccountInfo account = await client.Call<AccountInfo>("/account/retrieve");
        Assert.Equal(evening.UtcDateTime, account.AccountCreateTime.ToUniversalTime());
        Assert.Equal(60 / server.Realm.Tables.Constants.StaminaSupplyIntervalMinutes, account.stamina);
        Assert.Equal("2026-10-25T01:30:00.0000000+00:00", (await client.Send("/version", client.Body(null))).Headers["server_time"]);
    }

    /// <summary>In hours, by the machine's clock and by the server's.</summary>
    [Theory]
    [InlineData(new[] { 0, -5, -4, 2 }, new[] { 0, 0, 1, 2 })]
    [InlineData(new[] { 0, -50, -200, -198, 1, 2, 3 }, new[] { 0, 0, 0, 2, 2, 2, 3 })]
    [InlineData(new[] { 0, 100, 1, 3, 2, 50 }, new[] { 0, 100, 100, 102, 102, 149 })]
    [InlineData(new[] { 0, 10, 1, 5, 25, 26 }, new[] { 0, 10, 10, 14, 25, 26 })]
    public async Task The_time_never_goes_back(int[] shown, int[] expected)
    {
        // The rows run once against a single running server and once with a restart before each
        // reading. The second pass fails if the latest time given out is not saved.
        foreach (bool restarts in (bool[])[false, true])
        {
            clock.Error = default;
            GameServer server = await Start();
            List<int> hours = [];
            foreach (int hour in shown)
            {
                // In the first row the clock falls to -5 and the answer holds at 0. Moving on to
                // -4 is an hour's progress and gives 1, and at 2 the server agrees with the clock
                // again.
                clock.Error = TimeSpan.FromHours(hour);
                if (restarts)
                {
                    await server.DisposeAsync();
                    server = await Start();
                }

                // What is refused has been answered with a time, too.
                Assert.Throws<GameServerException>(() => server.Realm.Transact(() => throw new GameServerException(ServerFailureType.NoSpec)));
                using TestClient client = await new TestClient(server.Address).Login();
                string time = (await client.Send("/version", client.Body(null))).Headers["server_time"];
                // clock.Now stays put throughout the loop, so the difference is the server's own
                // shift in whole hours.
                hours.Add((int)(DateTimeOffset.Parse(time) - clock.Now).TotalHours);
            }

            await server.DisposeAsync();
            // The saved time must go before the next pass, or that pass would start from the last
            // hour of this one. The server is disposed first because it works in this folder.
            Directory.Delete(Path.Combine(Folder, "server"), recursive: true);
            Assert.Equal(expected, hours);
        }
    }

    [Fact]
    public async Task An_inn_that_is_founded_before_the_calendar_begins_with_it()
    {
        // This lies before GameCalendar.Epoch. The server must count from the epoch instead, so an
        // hour on the clock gives epoch plus one hour.
        clock.Now = new(2015, 1, 1, 0, 0, 0, TimeSpan.Zero);
        await using GameServer server = await Start();
        clock.Now += TimeSpan.FromHours(1);
        using TestClient client = await new TestClient(server.Address).Login();
        Assert.Equal(GameCalendar.Epoch.AddHours(1), (await client.Call<AccountInfo>("/account/retrieve")).AccountCreateTime.ToUniversalTime());
    }

    [Fact]
    public async Task The_day_ends_at_midnight_UTC()
    {
        await using GameServer server = await Start();
        using TestClient client = await new TestClient(server.Address).Login();
        clock.Now = new(2026, 3, 2, 23, 59, 59, TimeSpan.Zero);
        AttendInfo today = await client.Call<AttendInfo>("/attendcheck/updateandget");
        Assert.Equal(new DateTime(2026, 3, 3, 0, 0, 0, DateTimeKind.Utc), today.NextCheckTime.ToUniversalTime());
        // One second crosses from 23:59:59 to midnight, which moves the next check from 3 March to
        // 4 March.
        clock.Now += TimeSpan.FromSeconds(1);
        AttendInfo tomorrow = await client.Call<AttendInfo>("/attendcheck/updateandget");
        Assert.Equal(new DateTime(2026, 3, 4, 0, 0, 0, DateTimeKind.Utc), tomorrow.NextCheckTime.ToUniversalTime());
    }
}
