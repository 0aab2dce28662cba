/*
 * Starts servers and questions them from outside about the requests of a starting client,
 * maintenance, the error log, time zones, the end of the day and the chat. The tests start their
 * own servers, because they differ in settings or must stop one midway. Time moves only when a
 * test sets the clock, which is why exact times can be expected. The chat test speaks plain HTTP
 * and uses AskedFor to learn when its request has reached the server.
 */
using System.Net;
using System.Text;
using System.Text.Json.Nodes;
using Kestrom.Engine.Log;

namespace Quillmoor.Server.Tests;

public sealed class FamilyTests : TestHome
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
        // Call fails the test on a refusal and names the path. The rating is recorded last in the
        // list, and the line below looks for its trace.
        foreach (string question in questions) await client.Call<object>(question);
        Assert.True((await client.Call<AccountInfo>("/account/retrieve")).HasRatedThisGame);
    }

    [Fact]
    public async Task During_maintenance_only_the_title_is_answered()
    {
        // The client is not signed in, so its questions go out as plain JSON without session
        // headers.
        await using GameServer server = await Start(isForDevelopers: false, closedUntil: clock.Now.AddHours(1));
        using TestClient client = new(server.Address);
        MaintenanceStatusInfo status = await client.Call<MaintenanceStatusInfo>("/maintenancestatus/getstatus2", LanguageType.English);
        Assert.Equal(clock.Now.AddHours(1).UtcDateTime, status.EndTime.ToUniversalTime());
        Assert.NotEmpty(status.Message);
        Assert.NotEqual(status.Message, (await client.Call<MaintenanceStatusInfo>("/maintenancestatus/getstatus2", LanguageType.Spanish)).Message);
        // Korean gets the same text as English, while Spanish has its own.
        Assert.Equal(status.Message, (await client.Call<MaintenanceStatusInfo>("/maintenancestatus/getstatus2", LanguageType.Korean)).Message);
        Assert.Equal(ServerFailureType.ServerIsMaintenance, await client.Fail("/auth/login", new LoginRequestInfo { AccessToken = "local:early" }));
        // The clock now stands exactly on the announced end, which already counts as open.
        clock.Now += TimeSpan.FromHours(1);
        await client.Login();
    }

    [Fact]
    public async Task Reported_errors_stand_in_the_log_under_their_number_and_forge_no_entry()
    {
        await using GameServer server = await Start();
        using TestClient client = new(server.Address);
        // The text after the line break looks like an entry of its own, and must not become one.
        long first = await client.Call<long>("/log/errorbeforelogin", new LogContent { Message = "early\n2026-03-02 20:00:00 [1] forged" });
        long second = await (await client.Login()).Call<long>("/log/error", new LogContent { Message = "late" });
        // Lines that begin with a space continue an entry and are left out. Exactly two entries
        // must remain, the first ending in "early", so the forged line has to be indented below
        // it.
        Assert.Collection(File.ReadLines(Path.Combine(Folder, "server", "server.log")).Where(line => line[0] != ' '),
            entry => Assert.Matches($@"\[{first}\] .*early$", entry), entry => Assert.Matches($@"\[{second}\] .*late$", entry));
    }

    /// <summary>The saved game travels with its machine, through the night in which Europe's clocks go back.</summary>
    [Theory]
    [InlineData("Asia/Seoul", "ko-KR", "America/Bogota", "de-DE")]
    [InlineData("Europe/Berlin", "de-DE", "Europe/Berlin", "")]
    public async Task Saved_times_and_numbers_are_the_same_in_every_zone_and_culture(string zone, string culture, string nextZone, string nextCulture)
    {
        // In Berlin 00:30 UTC is 02:30 summer time, and an hour later 01:30 UTC is 02:30 again, in
        // winter time. A time saved as local time without its offset could not tell the two apart.
        DateTimeOffset evening = clock.Now = new(2026, 10, 25, 0, 30, 0, TimeSpan.Zero);
        using (new DeviceSettings(zone, culture))
        {
            // Server and client are disposed at the end of this block, before the device settings
            // are, so the saving is also done in the first zone and culture.
            await using GameServer first = await Start();
            using TestClient guest = await new TestClient(first.Address).Login();
            long userId = (await guest.Call<AccountInfo>("/account/retrieve")).userId;
            // Starting from zero, the stamina found later shows just how much time the second
            // server thinks has passed.
            first.Realm.Carry(() => first.Realm.Players[userId].Account.stamina = 0, _ => { });
        }

        clock.Now += TimeSpan.FromHours(1);
        using DeviceSettings device = new(nextZone, nextCulture);
        await using GameServer server = await Start();
        using TestClient client = await new TestClient(server.Address).Login();
        AccountInfo account = await client.Call<AccountInfo>("/account/retrieve");
        Assert.Equal(evening.UtcDateTime, account.AccountCreateTime.ToUniversalTime());
        // One hour's supply: with an interval of 6 minutes that is 10. An hour lost or gained in
        // the saved time would change the figure.
        Assert.Equal(60 / server.Realm.Tables.Constants.StaminaSupplyIntervalMinutes, account.stamina);
        // Send is used because Call does not hand out the headers. The time must keep this form
        // and the offset +00:00 whatever the device's zone and culture.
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
        // This second reaches midnight exactly, which already belongs to 3 March, so the next
        // check moves on to 4 March.
        clock.Now += TimeSpan.FromSeconds(1);
        AttendInfo tomorrow = await client.Call<AttendInfo>("/attendcheck/updateandget");
        Assert.Equal(new DateTime(2026, 3, 4, 0, 0, 0, DateTimeKind.Utc), tomorrow.NextCheckTime.ToUniversalTime());
    }

    [Fact]
    public async Task The_chat_knows_who_it_has_signed_in_and_lets_go_of_them_when_the_server_stops()
    {
        // Not declared with await using, because stopping the server is a step of the test.
        GameServer server = await Start();
        using HttpClient http = new(new SocketsHttpHandler { Expect100ContinueTimeout = TimeSpan.FromMinutes(1) });
        // The closing slash is needed, or the last segment would be replaced by the relative paths
        // below.
        http.BaseAddress = new(server.Address, "/ChatServer/Implementation/Services/");
        Task<HttpResponseMessage> Post(string service, string body) => http.PostAsync(service, new StringContent(body, Encoding.UTF8));

        HttpResponseMessage login =
            await Post("AuthService/Login", """{"PacketIndex":0,"Parameters":["GOOGLE","local:x","7","Anna","Spanish","0"]}""");
        JsonNode user = JsonNode.Parse(await login.Content.ReadAsStringAsync())!["UserData"]!;
        Assert.Equal(("Anna", 1000), ((string?)user["DisplayName"], (int)user["ChannelIndex"]!));
        HttpResponseMessage messages =
            await Post("LongPollingChannelService/GetMessageImmediately", $$"""{"Token":"{{user["Token"]}}","Parameters":[]}""");
        Assert.Contains("\"GeneralChannelMessages\":[]", await messages.Content.ReadAsStringAsync());
        HttpResponseMessage stranger = await Post("LongPollingChannelService/GetMessageImmediately", """{"Token":"?","Parameters":[]}""");
        Assert.Equal(HttpStatusCode.Unauthorized, stranger.StatusCode);

        using AskedFor poll = new($$"""{"Token":"{{user["Token"]}}","Parameters":[]}""");
        // Set only now, so that the earlier requests are sent in the ordinary way.
        http.DefaultRequestHeaders.ExpectContinue = true;
        Task<HttpResponseMessage> waiting = http.PostAsync("LongPollingChannelService/GetMessage", poll);
        // The body goes out after the server has asked for it, so from here on the server is known
        // to be dealing with the poll.
        await poll.Sent.Task;
        Assert.False(waiting.IsCompleted);
        // Stopping must answer the poll that is still held, and with an ordinary OK, not a broken
        // connection.
        await server.DisposeAsync();
        Assert.Equal(HttpStatusCode.OK, (await waiting).StatusCode);
    }

    /// <summary>Sent only when the server asks for it, so that a test knows that the request has arrived.</summary>
    private sealed class AskedFor(string text) : StringContent(text)
    {
        /// <summary>
        /// Without this option the waiting test could go on inside SetResult, on the thread that is
        /// still sending the request.
        /// </summary>
        public TaskCompletionSource Sent { get; } = new(TaskCreationOptions.RunContinuationsAsynchronously);

        protected override async Task SerializeToStreamAsync(Stream stream, TransportContext? context, CancellationToken cancellationToken)
        {
            await base.SerializeToStreamAsync(stream, context, cancellationToken);
            // Flushed before the signal, so that the text does not linger in a buffer when the
            // test goes on.
            await stream.FlushAsync(cancellationToken);
            // A second call would throw, so one instance serves one request.
            Sent.SetResult();
        }
    }
}
