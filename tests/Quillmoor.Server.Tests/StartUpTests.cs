/*
 * Checks that a server answers what a client asks while starting, and that during maintenance it
 * shows its notice but refuses logins until the closing time has passed. Both tests start a real
 * server and talk to it through TestClient, the second with a server that is not for developers.
 */
namespace Quillmoor.Server.Tests;

public sealed class StartUpTests : DataFolderTest
{
    [Fact]
    public async Task Every_question_of_a_starting_client_is_answered()
    {
        await using GameServer server = await Start();
        using TestClient client = await new TestClient(server.Address).Login();
        string[] questions =
        [
            "/version", "/compatibleversion/getversionsinfo", "/maintenancestatus/getstatus", "/applereviewstatus/getstatus", "/account/retrieve",
            "/eventinforetrieve/retrieve", "/friend/getfriendsystemdata", "/friend/enquiryallfriend", "/attendcheck/updateandget",
            "/d5retntionreward/getinfo", "/guild/getinfo", "/mailbox/getall", "/mainquest/getdialogstatus", "/honorarena/status",
            "/honorarena/getwinnermascot", "/honorarena/getsupergrandslamrune", "/cashshop/getallproductcost", "/iap/getsku",
            "/stamina/updateandgetstamina", "/gamerate/record",
        ];
        // The questions are sent in this order on one session, and a failure of any one ends the
        // test. The last records a rating, which the account must then show.
        foreach (string question in questions) await client.Call<object>(question);
        Assert.True((await client.Call<AccountInfo>("/account/retrieve")).HasRatedThisGame);
    }

    [Fact]
    public async Task During_maintenance_only_the_title_is_answered()
    {
        // A first server saves a time, then the clock is set back a day. The next server's time
        // therefore runs ahead of the machine's, and the end of maintenance must still be one hour
        // off by the server's clock.
        await using (GameServer ahead = await Start()) await new TestClient(ahead.Address).Login();
        clock.Now -= TimeSpan.FromDays(1);
        await using GameServer server = await Start(isForDevelopers: false, closedUntil: clock.Now.AddHours(1));
        using TestClient client = new(server.Address);
        MaintenanceStatusInfo status = await client.Call<MaintenanceStatusInfo>("/maintenancestatus/getstatus2", LanguageType.English);
        Assert.Equal(TimeSpan.FromHours(1), status.EndTime - server.Realm.Clock.Now);
        Assert.NotEmpty(status.Message);
        Assert.NotEqual(status.Message, (await client.Call<MaintenanceStatusInfo>("/maintenancestatus/getstatus2", LanguageType.Spanish)).Message);
        // Spanish has a text of its own, while Korean gets the same one as English.
        Assert.Equal(status.Message, (await client.Call<MaintenanceStatusInfo>("/maintenancestatus/getstatus2", LanguageType.Korean)).Message);
        Assert.Equal(ServerFailureType.ServerIsMaintenance, await client.Fail("/auth/login", new LoginRequestInfo { AccessToken = "local:early" }));
        // The closing time is reached while the server runs, so login must open without a restart.
        clock.Now += TimeSpan.FromHours(1);
        await client.Login();
    }
}
