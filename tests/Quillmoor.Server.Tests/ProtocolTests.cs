/*
 * Checks from a client's side which requests the server carries out, answers again or refuses.
 * Each test starts a server on its data folder and talks to it through TestClient objects: Send
 * takes a finished body and gives the raw reply, Call gives the result, and Fail the failure type.
 * Some tests also read the server's log while it is still running, because the reply alone doesn't
 * show what was noted there.
 */
namespace Quillmoor.Server.Tests;

public sealed class ProtocolTests : DataFolderTest
{
    private static readonly HotkeyForTestInfo oneGold = new() { command = HotkeyForTestInfo.CommandType.GetGold, value = 1 };

    [Fact]
    public async Task A_resend_changes_nothing_twice_and_another_request_under_its_index_is_carried_out()
    {
        await using GameServer server = await Start();
        using TestClient client = await new TestClient(server.Address).Login();
        long before = (await client.Call<AccountInfo>("/account/retrieve")).gold;

        TestClient.Reply first = await client.Send("/hotkey", client.Body(oneGold));
        TestClient.Reply again = await client.Send("/hotkey", client.Body(oneGold));
        // The second answer must equal the first letter for letter, and carry the index at which
        // the client still stands.
        Assert.Equal(first.Body, again.Body);
        Assert.Equal(client.PacketIndex.ToString(), again.Headers["packetindex"]);

        // The client never saw an answer, gave up and went on to something else.
        await client.Call<object>("/hotkey", new HotkeyForTestInfo { command = HotkeyForTestInfo.CommandType.GetGold, value = 10 });
        // The pair of equal requests brings 1 and the different one 10. A resend carried out twice
        // would make it 12, and a different request taken for a resend only 1.
        Assert.Equal(before + 11, (await client.Call<AccountInfo>("/account/retrieve")).gold);
    }

    [Fact]
    public async Task Requests_that_nobody_signed_properly_are_refused()
    {
        await using GameServer server = await Start();
        using TestClient client = await new TestClient(server.Address).Login();
        string token = client.Body(oneGold);
        // Swaps the eleventh character for one that surely differs: an A becomes B, and anything
        // else A. The length stays the same.
        string changed = (token[10] == 'A' ? 'B' : 'A') + token[11..];
        Assert.Equal(ServerFailureType.AccountValidationError, (await client.Send("/hotkey", token[..10] + changed)).Failure);

        // Jumps so far ahead that the index is neither a repeat nor the next in line.
        client.PacketIndex += 2;
        Assert.Equal(ServerFailureType.PacketIDUnmatched, await client.Fail("/hotkey", oneGold));

        using TestClient second = await new TestClient(server.Address).Login();
        // The second login has ended the first client's session, and that is what is now reported.
        Assert.Equal(ServerFailureType.SessionExpired, await client.Fail("/hotkey", oneGold));

        // No session at all is answered like one that has ended.
        second.Session = null;
        Assert.Equal(ServerFailureType.SessionExpired, await second.Fail("/hotkey", oneGold));
    }

    [Fact]
    public async Task Half_a_character_is_refused_and_logged()
    {
        await using GameServer server = await Start();
        using TestClient client = new(server.Address);
        // A raw string keeps the backslash, so the server gets the JSON escape of a high surrogate
        // without its second half.
        TestClient.Reply reply = await client.Send("/auth/login", """{"Content":"\ud800"}""");
        Assert.Equal(ServerFailureType.Packet_WrongPacket, reply.Failure);
        // A lone surrogate has no form in UTF-8, so the log shows the replacement character in its
        // place.
        Assert.Contains("\uFFFD", File.ReadAllText(Path.Combine(Folder, "server", "server.log")));
    }

    /// <summary>A new path that needs no login has to be added here on purpose.</summary>
    [Fact]
    public async Task Only_what_comes_before_the_login_is_open_to_strangers()
    {
        await using GameServer server = await Start();
        using TestClient stranger = new(server.Address);
        List<string> open = [];
        foreach (string? path in OperationTable.Find(server.Realm).Keys.Order(StringComparer.Ordinal))
        {
            // A path counts as open if it answers anything but SessionExpired, even with another
            // failure, which an empty request may well bring.
            if ((await stranger.Send(path, stranger.Body(null))).Failure != ServerFailureType.SessionExpired) open.Add(path);
        }
        // Stands in ordinal order like the paths above, so a new entry has to go to its sorted
        // place.
        Assert.Equal(
            [
                "/account/create", "/account/isexistusername", "/account/resetaccount_for_dev", "/applereviewstatus/getstatus", "/auth/login",
                "/compatibleversion/getversionsinfo", "/datatransfer/checkaccount", "/datatransfer/transfer", "/hotkey/preset",
                "/log/errorbeforelogin",
                "/maintenancestatus/getstatus", "/maintenancestatus/getstatus2", "/version",
            ],
            open);
    }

    [Fact]
    public async Task Developer_commands_need_the_switch()
    {
        await using GameServer server = await Start(isForDevelopers: false);
        using TestClient client = await new TestClient(server.Address).Login();
        using TestClient stranger = new(server.Address);
        // This is the account that the client above has logged in with, so the refusal can't come
        // from a missing account.
        LoginRequestInfo identity = new() { AccessToken = "local:test", LoginPlatformType = PlatformTypes.GOOGLE };
        Assert.Equal(ServerFailureType.HotkeyNotAllowed, await stranger.Fail("/account/resetaccount_for_dev", identity));
        Assert.Equal(ServerFailureType.HotkeyNotAllowed, await client.Fail("/hotkey", oneGold));
        Assert.Equal(ServerFailureType.HotkeyNotAllowed, await stranger.Fail("/hotkey/preset", new PresetRequestInfo { AccessToken = "x" }));
    }

    [Fact]
    public async Task What_is_not_built_is_dropped_quietly_by_clients_and_logged_here()
    {
        await using GameServer server = await Start();
        using TestClient client = await new TestClient(server.Address).Login();
        Assert.Equal(ServerFailureType.PubRequest_AlreadyRefreshed, await client.Fail("/peddler/dance"));
        // The client gets the same failure whatever it asked for, so the log has to name the path.
        Assert.Contains("/peddler/dance", File.ReadAllText(Path.Combine(Folder, "server", "server.log")));
    }
}
