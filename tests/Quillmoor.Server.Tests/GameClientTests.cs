/*
 * Runs the client's request queue against a started server over a channel that can lose answers,
 * to show that a command whose answer is lost still takes effect exactly once. Login comes first,
 * since its answer supplies the account ID and session index set on the API. Gold read before and
 * after then counts how often the commands took effect.
 */
using Orvane.Client.Network;
using Orvane.Client.Network.RawClients;
using Orvane.Network.API.Definitions;

namespace Quillmoor.Server.Tests;

public sealed class GameClientTests : DataFolderTest
{
    [Fact]
    public async Task A_swallowed_answer_changes_nothing_twice_and_holds_nothing_up()
    {
        await using GameServer server = await Start();
        using LossyChannel channel = new();
        RawClient queue = new(server.Address.ToString().TrimEnd('/'), new VersionInfo(), channel, _ => FailoverActions.Retry);
        NetworkAPI api = new(queue);
        AuthLoginToClient session = await channel.Receive<AuthLoginToClient>(reply =>
            api.Auth.Login(new() { AccessToken = "local:test", LoginPlatformType = PlatformTypes.GOOGLE }, reply));
        api.SetAccountID(session.AccountID);
        api.SetSessionIndex(session.SessionIndex);
        long gold = (await channel.Receive<AccountInfo>(api.Account.Retrieve)).gold;

        // Sent again by the queue's own rule.
        channel.AnswersToSwallow = 2;
        await channel.Receive<object?>(reply => api.Hotkey.Command(Gold(1), () => reply(null)));
        // With two answers lost the command is sent three times; a server that ran each copy would
        // end at gold + 3.
        Assert.Equal(gold + 1, (await channel.Receive<AccountInfo>(api.Account.Retrieve)).gold);

        // Given up by the caller; the next request takes over its index.
        channel.AnswersToSwallow = 1;
        queue.Request<HotkeyForTestInfo, object?>("/hotkey", Gold(10), null, _ => FailoverActions.NONE);
        await channel.Receive<object?>(reply => api.Hotkey.Command(Gold(100), () => reply(null)));
        // 111 is 1 + 10 + 100: the abandoned command counts although its caller never heard back,
        // and the one after it is not taken for its repeat.
        Assert.Equal(gold + 111, (await channel.Receive<AccountInfo>(api.Account.Retrieve)).gold);
    }

    private static HotkeyForTestInfo Gold(int amount) => new() { command = HotkeyForTestInfo.CommandType.GetGold, value = amount };
}
