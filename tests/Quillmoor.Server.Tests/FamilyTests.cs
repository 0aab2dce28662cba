using System.Net;
using System.Text;

namespace Quillmoor.Server.Tests;

public sealed class FamilyTests : TestHome
{
    [Fact]
    public async Task Every_question_of_a_starting_client_is_answered()
    {
        await using var server = await Start();
        using var client = await new TestClient(server.Address).Login();
        string[] questions =
        [
            "/version", "/compatibleversion/getversionsinfo", "/maintenancestatus/getstatus", "/applereviewstatus/getstatus", "/account/retrieve",
            "/eventinforetrieve/retrieve", "/friend/getfriendsystemdata", "/friend/enquiryallfriend", "/attendcheck/updateandget",
            "/d5retntionreward/getinfo", "/guild/getinfo", "/mailbox/getall", "/mainquest/getdialogstatus", "/honorarena/status",
            "/honorarena/getwinnermascot", "/honorarena/getsupergrandslamrune", "/cashshop/getallproductcost", "/iap/getsku",
            "/stamina/updateandgetstamina", "/gamerate/record",
        ];
        foreach (var question in questions) await client.Call<object>(question);
        Assert.True((await client.Call<AccountInfo>("/account/retrieve")).HasRatedThisGame);
    }

    [Fact]
    public async Task The_day_ends_at_midnight_UTC()
    {
        await using var server = await Start();
        using var client = await new TestClient(server.Address).Login();
        clock.Now = new(2026, 3, 2, 23, 59, 59, TimeSpan.Zero);
        var today = await client.Call<AttendInfo>("/attendcheck/updateandget");
        Assert.Equal(new DateTime(2026, 3, 3, 0, 0, 0, DateTimeKind.Utc), today.NextCheckTime.ToUniversalTime());
        clock.Now += TimeSpan.FromSeconds(1);
        var tomorrow = await client.Call<AttendInfo>("/attendcheck/updateandget");
        Assert.Equal(new DateTime(2026, 3, 4, 0, 0, 0, DateTimeKind.Utc), tomorrow.NextCheckTime.ToUniversalTime());
    }

    [Fact]
    public async Task The_chat_knows_who_it_has_signed_in_and_lets_go_of_them_when_the_server_stops()
    {
        var server = await Start();
        using var http = new HttpClient { BaseAddress = new(server.Address, "/ChatServer/Implementation/Services/") };
        Task<HttpResponseMessage> Post(string service, string body) => http.PostAsync(service, new StringContent(body, Encoding.UTF8));

        var login = await Post("AuthService/Login", """{"PacketIndex":0,"Parameters":["GOOGLE","local:x","7","Anna","Spanish","0"]}""");
        var user = System.Text.Json.Nodes.JsonNode.Parse(await login.Content.ReadAsStringAsync())!["UserData"]!;
        Assert.Equal(("Anna", 1000), ((string?)user["DisplayName"], (int)user["ChannelIndex"]!));
        var messages = await Post("LongPollingChannelService/GetMessageImmediately", $$"""{"Token":"{{user["Token"]}}","Parameters":[]}""");
        Assert.Contains("\"GeneralChannelMessages\":[]", await messages.Content.ReadAsStringAsync());
        var stranger = await Post("LongPollingChannelService/GetMessageImmediately", """{"Token":"?","Parameters":[]}""");
        Assert.Equal(HttpStatusCode.Unauthorized, stranger.StatusCode);

        var waiting = Post("LongPollingChannelService/GetMessage", $$"""{"Token":"{{user["Token"]}}","Parameters":[]}""");
        await Task.Delay(50);
        Assert.False(waiting.IsCompleted);
        await server.DisposeAsync();
        Assert.Equal(HttpStatusCode.OK, (await waiting).StatusCode);
    }
}
