/*
 * Runs a whole game server and talks to its chat as one or more ChatSpeakers, each with a chat
 * session and a game client. A poll opened with BeginPoll stays open until something happens in
 * the speaker's channel, while Lines fetches what is there. The tests cover who hears a line,
 * guild membership, repeated packets, malformed or untrue messages, restarts and maintenance. They
 * share the data folder and the clock of the base class, so a second server finds what the first
 * one saved.
 */
using System.Net;
using ChatServer.Definitions;
using static ChatServer.Definitions.ChatMessages;

namespace Quillmoor.Server.Tests;

public sealed class ChatTests : DataFolderTest
{
    [Fact]
    public async Task A_line_wakes_the_polls_of_its_channel_under_the_name_of_the_account()
    {
        await using GameServer server = await Start();
        using ChatSpeaker anna = await ChatSpeaker.Enter(server, "Anna"), bert = await ChatSpeaker.Enter(server, "Bert");
        using ChatSpeaker carla = await ChatSpeaker.Enter(server, "Carla", LanguageType.Spanish);
        Task<ReceiveMessagePacket[]> poll = await bert.BeginPoll();
        // A game request by the same user must not end his open poll.
        await bert.Game.Call<AccountInfo>("/account/retrieve");
        Assert.False(poll.IsCompleted);

        await anna.Say("Hello");

        // Single also rules out that the poll brings anything besides the new line.
        ReceiveMessagePacket line = Assert.Single(await poll);
        Assert.Equal(("Anna", anna.User.GameUserID, ChatChannels.General), (line.SenderName, line.GameUserID, line.ChannelType));
        // Carla entered with Spanish and was put into channel 1000, so she misses the line at
        // first. After changing to channel 0 she receives it although it was said before she came.
        Assert.Equal(1000, carla.User.ChannelIndex);
        Assert.Empty(await carla.Lines());
        Assert.Null(await carla.Ask(ChatPaths.ChangeChannel, 0));
        Assert.Equal(["Anna: Hello"], await carla.Lines());
        Assert.Equal(ServerFailureType.UserNameNotVerified, await carla.Game.Fail("/account/isexistusername", "GMCarla"));
    }

    [Fact]
    public async Task Only_members_enter_a_guild_channel_and_who_leaves_hears_no_more()
    {
        await using GameServer server = await Start();
        using ChatSpeaker anna = await ChatSpeaker.Enter(server, "Anna"), bert = await ChatSpeaker.Enter(server, "Bert");
        anna.Change(player => player.Account.guildId = 7);
        // Bert is in none of these: 7 is Anna's guild, and neither 0 nor a negative number may
        // pass as a guild.
        foreach (int guild in (int[])[7, 0, -1]) Assert.Equal(HaltReasons.NotGuildMember, await bert.Ask(ChatPaths.ChangeToGuildChannel, guild));
        await anna.Ask(ChatPaths.ChangeToGuildChannel, 7);
        await anna.Say("Among us");
        // The open channel 7 shares only its number with guild 7, and the guild's line must not
        // show up there.
        await bert.Ask(ChatPaths.ChangeChannel, 7);
        Assert.Empty(await bert.Lines());

        bert.Change(player => player.Account.guildId = 7);
        await bert.Ask(ChatPaths.ChangeToGuildChannel, 7);
        Assert.Equal(["Anna: Among us"], await bert.Lines());

        Task<ReceiveMessagePacket[]> poll = await bert.BeginPoll();
        // Membership ends while the poll is open. Anna's line must not reach him, so membership
        // has to be checked when a line is delivered and not just on entry. He is then found in
        // general channel 0.
        bert.Change(player => player.Account.guildId = 0);
        await anna.Say("He is gone");
        Assert.Empty(ChatSpeaker.LinesOf(await poll));
        Assert.Equal((ChatChannels.General, 0), (bert.User.ChannelType, bert.User.ChannelIndex));

        anna.Change(player => player.Account.guildId = 0);
        // Anna has lost her guild too, so her line is refused. Bert, now in channel 0, hears
        // nothing, which shows that it was not diverted there.
        Assert.Equal(HaltReasons.NotJoinedChannel, await anna.Say("A secret"));
        Assert.Empty(await bert.Lines());
    }

    [Fact]
    public async Task A_packet_that_comes_twice_is_carried_out_once()
    {
        await using GameServer server = await Start();
        using ChatSpeaker anna = await ChatSpeaker.Enter(server, "Anna");
        await anna.Say("Once");
        SendMessagePacket again = new() { MessageType = Line, MessageParameters = { [TextKey] = "Once" } };
        // Repeated under number 0 the packet is answered with OK but adds no line, while the
        // unexpected number 5 is a bad request.
        Assert.Equal(HttpStatusCode.OK, (await anna.Post(ChatPaths.SendMessage, 0, again)).Status);
        Assert.Equal(HttpStatusCode.BadRequest, (await anna.Post(ChatPaths.SendMessage, 5, again)).Status);
        Assert.Equal(["Anna: Once"], await anna.Lines());

        Task<ReceiveMessagePacket[]> poll = await anna.BeginPoll();
        // The same poll sent twice conflicts while the first is still open. Once that has been
        // answered, the repeat gets the same answer, with "Twice" in it.
        Assert.Equal(HttpStatusCode.Conflict, (await anna.Post(ChatPaths.GetMessage, 0)).Status);
        await anna.Say("Twice");
        await poll;
        Assert.Contains("Twice", (await anna.Post(ChatPaths.GetMessage, 0)).Text);

        await anna.Say("Thrice", id: "3");
        using ChatSpeaker later = await ChatSpeaker.Enter(server, "Anna");
        // The message id is recognised across logins: the second session gets no error, yet
        // "Thrice" appears only once below.
        Assert.Null(await later.Say("Thrice", id: "3"));
        Assert.Equal(["Anna: Once", "Anna: Twice", "Anna: Thrice"], await later.Lines());
    }

    [Fact]
    public async Task Strangers_nonsense_and_boasts_are_refused()
    {
        await using GameServer server = await Start();
        using ChatSpeaker anna = await ChatSpeaker.Enter(server, "Anna");
        // A valid token goes into the later bodies, so they are refused for their other contents
        // and not for an unknown speaker.
        string own = $"\"Token\":\"{anna.User.Token}\"";
        (string Path, string Body, int Status)[] refused =
        [
            (ChatPaths.Login, "", 400),
            (ChatPaths.Login, "{}", 400),
            (ChatPaths.Login, """{"Parameters":["GOOGLE","local:nobody","7","Anna","Spanish","0"]}""", 401),
            (ChatPaths.Login, """{"Parameters":["GOOGLE","local:Anna","7","Anna",99,"0"]}""", 400),
            (ChatPaths.GetMessageImmediately, """{"Token":"?"}""", 401),
            (ChatPaths.SendMessage, $$"""{{{own}},"Parameters":null}""", 400),
            (ChatPaths.SendMessage, $$"""{{{own}},"Parameters":[5]}""", 400),
            (ChatPaths.ChangeChannel, $$"""{{{own}},"Parameters":[99999999999]}""", 400),
            (ChatPaths.ChangeChannel, $$"""{{{own}},"IdempotentChannel":9,"Parameters":[1]}""", 400),
        ];
        // The body stands on both sides of the comparison only so that a failure names the case.
        foreach ((string path, string body, int status) in refused)
            Assert.Equal((body, status), (body, (int)(await anna.PostText(path, body)).Status));

        Assert.Equal(HaltReasons.NoSuchChannel, await anna.Ask(ChatPaths.ChangeChannel, -5));
        Assert.Equal(HaltReasons.NoSuchChannel, await anna.Ask(ChatPaths.ChangeChannel, 9000));

        // The hero exists in the tables, so what is refused is the claim to have drawn it, which
        // Anna has not done here.
        string rare = server.Realm.Tables.Heroes.HeroList.First(hero => hero.Grade == HeroGrade.Grade5).UniqueName;
        (string Type, Dictionary<string, string> Parameters)[] invalid =
        [
            (Line, new() { [TextKey] = "  " }),
            (Line, new() { [TextKey] = new('a', LongestLine + 1) }),
            (Welcome, []),
            (TakeHero, new() { [HeroNameKey] = rare, [LocationKey] = "cash_shop" }),
            (TakeItem, new() { [ItemIndexKey] = "-1", [ItemGradeKey] = "6", [LocationKey] = "cash_shop" }),
            (GuildShopProduct, new() { [ProductKey] = server.Realm.Tables.GuildShop.SpecList[0].TitleNameID }),
        ];
        foreach ((string type, Dictionary<string, string> parameters) in invalid)
            Assert.Equal((type, HaltReasons.InvalidMessage), (type, await anna.Send(type, parameters)));
        // None of the refused messages may have left a line behind.
        Assert.Empty(await anna.Lines());
    }

    [Fact]
    public async Task A_stopping_server_lets_polls_go_and_keeps_thirty_lines_for_a_day()
    {
        // Not declared with await using, because this server is stopped in the middle of the test.
        GameServer first = await Start();
        using ChatSpeaker anna = await ChatSpeaker.Enter(first, "Anna");
        for (int i = 1; i <= 32; i++) await anna.Say($"{i}");
        Task<ReceiveMessagePacket[]> poll = await anna.BeginPoll();
        await first.DisposeAsync();
        // Stopping must complete the open poll with an empty answer instead of leaving the client
        // waiting.
        Assert.Empty(await poll);

        await using GameServer second = await Start();
        using ChatSpeaker back = await ChatSpeaker.Enter(second, "Anna");
        // Of 32 lines the newest thirty are kept, so 3 to 32 come back after the restart.
        Assert.Equal(Enumerable.Range(3, 30).Select(i => $"Anna: {i}"), await back.Lines());
        clock.Now += TimeSpan.FromHours(25);
        // After 25 hours the lines are gone, and only the messages that greet a newcomer remain.
        Assert.Equal([Welcome, Notice], (await back.Receive()).Select(message => message.MessageType));
    }

    [Fact]
    public async Task Maintenance_halts_sending_and_receiving()
    {
        await using GameServer server = await Start(isForDevelopers: false, closedUntil: clock.Now.AddHours(-1));
        using ChatSpeaker anna = await ChatSpeaker.Enter(server, "Anna");
        // The closure ended an hour before the start, so Anna could enter. Two hours back puts the
        // clock an hour before that end, and the server counts as closed.
        clock.Now -= TimeSpan.FromHours(2);
        Assert.Equal(HaltReasons.ServerIsMaintenance, await anna.Say("Anybody?"));
        Assert.Equal(HaltReasons.ServerIsMaintenance, (await anna.Call<object>(ChatPaths.GetMessage)).HaltReason);
    }
}
