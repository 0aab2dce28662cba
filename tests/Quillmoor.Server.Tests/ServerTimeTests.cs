namespace Quillmoor.Server.Tests;

public sealed class ServerTimeTests : DataFolderTest
{
    /// <summary>The saved game travels with its machine, through the night in which Europe's clocks go back.</summary>
    [Theory]
    [InlineData("Asia/Seoul", "ko-KR", "America/Bogota", "de-DE")]
    [InlineData("Europe/Berlin", "de-DE", "Europe/Berlin", "")]
    public async Task Saved_times_and_numbers_are_the_same_in_every_zone_and_culture(string zone, string culture, string nextZone, string nextCulture)
    {
        DateTimeOffset evening = clock.Now = new(2026, 10, 25, 0, 30, 0, TimeSpan.Zero);
        using (new DeviceSettings(zone, culture))
        {
            await using GameServer first = await Start();
            using TestClient guest = await new TestClient(first.Address).Login();
            long userId = (await guest.Call<AccountInfo>("/account/retrieve")).userId;
            first.Realm.Transact(() => first.Realm.Players[userId].Account.stamina = 0);
        }

        clock.Now += TimeSpan.FromHours(1);
        using DeviceSettings device = new(nextZone, nextCulture);
        await using GameServer server = await Start();
        using TestClient client = await new TestClient(server.Address).Login();
        AccountInfo account = await client.Call<AccountInfo>("/account/retrieve");
        Assert.Equal(evening.UtcDateTime, account.AccountCreateTime.ToUniversalTime());
        Assert.Equal(60 / server.Realm.Tables.Constants.StaminaSupplyIntervalMinutes, account.stamina);
        Assert.Equal("2026-10-25T01:30:00.0000000+00:00", (await client.Send("/version", client.Body(null))).Headers["server_time"]);
    }

    [Fact]
    public async Task The_day_ends_at_midnight_UTC()
    {
        await using GameServer server = await Start();
        using TestClient client = await new TestClient(server.Address).Login();
        clock.Now = new(2026, 3, 2, 23, 59, 59, TimeSpan.Zero);
        AttendInfo today = await client.Call<AttendInfo>("/attendcheck/updateandget");
        Assert.Equal(new DateTime(2026, 3, 3, 0, 0, 0, DateTimeKind.Utc), today.NextCheckTime.ToUniversalTime());
        clock.Now += TimeSpan.FromSeconds(1);
        AttendInfo tomorrow = await client.Call<AttendInfo>("/attendcheck/updateandget");
        Assert.Equal(new DateTime(2026, 3, 4, 0, 0, 0, DateTimeKind.Utc), tomorrow.NextCheckTime.ToUniversalTime());
    }
}
