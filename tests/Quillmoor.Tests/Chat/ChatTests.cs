/*
 * Plays the chat through its window and the bar on the main panel, against a server the tests can
 * reach directly. A test enters as one or more players, then works from two sides: Play, Say and
 * GoTo tap and type in the client, while game.OnServer posts lines or changes guilds in the realm.
 * Between them stands game.Proxy, where answers are counted, replaced, dropped or held back to
 * force an awkward order. Lines posted on the server come by a long poll, so the wait for them
 * goes through UntilReceived, while the game's own steps are waited for in Play.
 */
using ChatServer.Definitions;
using Quillmoor.Server.Chat;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.ChatTests;

public sealed class ChatTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test, so no game, account or proxy rule is
    /// carried from one test to the next.
    /// </summary>
    private readonly PlayedGame game = new();

    /// <summary>
    /// Read afresh at each use, because a test may start the game again on another device and must
    /// not keep hold of the earlier session.
    /// </summary>
    private static Chat Session => Game.Chat!;

    private static UIWinChat Shown => Window<UIWinChat>();

    /// <summary>
    /// The whole list is a single label. Its markup is taken off first and the text is then cut at
    /// line breaks, so Lines[^1] is the newest line, and a message that kept a line break of its
    /// own would count as two.
    /// </summary>
    private static string[] Lines => Markup.Plain(Shown.ChatTextListLabel.Text).Split('\n');

    /// <summary>
    /// Empty until the first line has come, which Enter uses as the sign that the chat is ready.
    /// </summary>
    private static string Bar => Markup.Plain(MainTopPanel.Instance.ChatBar.LastMessageLabel.Text);

    public void Dispose() => game.Dispose();

    [Fact]
    public void TwoPlayersTalkAndWhatTheyTypeStaysPlainText()
    {
        // Colour tags, placeholders and unpaired brackets together: the text has to come back
        // letter for letter, neither coloured, filled in nor shortened.
        const string markup = "[FF0000]red[-] {sender_name} {+hero_name} [[-]-]";
        Enter("Anna");
        Assert.Equal("News: The common room is open!", Bar);
        Open();
        Say(markup);
        Assert.Equal("Anna: " + markup, Lines[^1]);

        Enter("Bert");
        // Bert's bar begins with the last line said in the channel, not with the news that greeted
        // Anna.
        Assert.Equal("Anna: " + markup, Bar);
        // Posted on the server, past the input field, because a line break can't be typed there
        // with Enter as the sending key. The pair \r\n becomes one blank and \e another, so the
        // text stays on one line and can't pass for something Bert said.
        game.OnServer((realm, _) => realm.Chat.Post(
            ChatChannel.General(0), realm.Players.FindByName("Anna"), ChatMessages.Line, new() { [ChatMessages.TextKey] = "one\r\nBert: two\e" }));
        UntilReceived(() => Bar == "Anna: one Bert: two ");
        Open();
        Say("Hello");
        // Choosing a channel borrows the input field. The first Escape gives it back with the
        // unsent "Anna?" still in it, and only the second closes the window.
        Play("tap UIWinChat/Input", "type Anna?", "tap UIWinChat/Channel", "key Escape", "wait .2");
        Assert.Equal("Anna?", Shown.ChatTextInput.Value);
        Play("key Escape", "gone UIWinChat");
        Assert.Equal("Bert: Hello", Bar);

        game.StartOn("Anna");
        EnterAgain();
        UntilReceived(() => Bar == "Bert: Hello");
        Stack.CloseAllWindowStack();
        Open();
        // Back on Anna's device the lines come from the server. The first line is left out of the
        // comparison, and the rest must be there once each and in the order they were said.
        Assert.Equal(["Anna: " + markup, "Anna: one Bert: two ", "Bert: Hello"], Lines[1..]);
    }

    [Fact]
    public void AnInnkeeperWithoutANameHasNoChat()
    {
        game.StartOn("new");
        SignInAsGuest();
        Play("wait UiWindowCreateNickName");
        // Kept in a variable so that both checks look at the same object: hidden while the account
        // has no name, shown as soon as one is accepted.
        SceneObject contents = MainTopPanel.Instance.ChatBar.Contents;
        Assert.False(contents.Active);
        Play("tap UiWindowCreateNickName/Name", "type Odile", "tap UiWindowCreateNickName/OK", "gone UiWindowCreateNickName");
        Assert.True(contents.Active);
    }

    [Fact]
    public void MembersTalkInTheirGuildUntilOneIsExpelled()
    {
        // Both enter before the guild is founded, so that the server knows them by name. Bert
        // comes last and is therefore the player handed to the block below.
        Enter("Anna");
        Enter("Bert");
        game.OnServer((realm, bert) =>
        {
            realm.Guilds.Admit(realm.Guilds.Found(realm.Players.FindByName("Anna")!, "Kettles"), bert);
            // A tag, a line break and a placeholder again: the label must show the tag as text,
            // the break as a blank and {0} unfilled.
            realm.Guilds.Of(bert)!.Notice = "[FF0000]Tea\nat {0}";
        });
        // The guild was changed on the server only, so the client has to ask for it before its
        // guild channel can be opened.
        FetchGuild();
        EnterGuildChannelOn("Anna");
        Assert.Equal("Guild: [FF0000]Tea at {0}", Markup.Plain(Shown.GuildNoticeLabel.Text));
        Say("Among us");
        Play("tap UIWinChat/General", "wait 1");
        Assert.DoesNotContain("Anna: Among us", Lines);

        EnterGuildChannelOn("Bert");
        // The whole list is compared, which also proves that nothing from the general channel has
        // come along.
        Assert.Equal(["News: You're among your guild.", "Anna: Among us"], Lines);
        (Func<bool> isAnswered, Action deliver) = HoldPollsAnswer();
        // The hold catches polls that begin after it, but one is already under way. "New" answers
        // that one, so the poll which follows is the one whose answer is held.
        game.OnServer((realm, bert) =>
        {
            // A guildId of 0 means no guild, so this neighbour is free to be admitted.
            Server.Players.Player newcomer = realm.Neighbours.Ids.Select(realm.Neighbours.Visit).First(other => other.Account.guildId == 0);
            realm.Guilds.Admit(realm.Guilds.Of(bert)!, newcomer);
            realm.Chat.Post(ChatChannel.OfGuild((int)bert.Account.guildId), newcomer, ChatMessages.Line, new() { [ChatMessages.TextKey] = "New" });
        });
        UntilReceived(() => Lines[^1].EndsWith(": New", StringComparison.Ordinal));

        // The poll takes him out of the guild's channel, but he has not heard of it when he speaks.
        game.OnServer((realm, bert) =>
        {
            // Worked out before the release, while the account still carries the guild's number.
            ChatChannel left = ChatChannel.OfGuild((int)bert.Account.guildId);
            realm.Guilds.Release(realm.Guilds.Of(bert)!, bert);
            realm.Chat.Post(left, null, ChatMessages.Line, new() { [ChatMessages.TextKey] = "He is gone" });
        });
        // The answer has now left the server and waits in the proxy: Bert is out of the channel,
        // but his client can't know it.
        UntilReceived(isAnswered);
        Say("Anybody?");
        Assert.True(Shown.ChannelButton.Active);
        // Neither the guild's earlier talk nor his own question may remain in view once the server
        // has turned him away.
        Assert.DoesNotContain(Lines, line => line is "Anna: Among us" or "Bert: Anybody?");
        FetchGuild();
        // The old answer arrives only after the client has learned that he has no guild, and must
        // not disturb the channel he is in now.
        deliver();
        // Emptied so that nothing left over from the question is sent together with the next line.
        Shown.ChatTextInput.Value = "";
        Say("Hello, all!");
        Assert.Contains("Bert: Hello, all!", Lines);
    }

    [Fact]
    public void TheWindowFollowsTheSessionThroughChangesAndRefusals()
    {
        Enter("Anna");
        Open();
        Say("In the first");
        Play("tap UIWinChat/Guild");
        Dismiss(ConstString.UI_GuildNotJoined);
        Play("tap UIWinChat/Languages/Open", "tap UIWinChat/Spanish", "wait 1");
        GoTo("7");
        // The index holds language and channel together: 1000 for Spanish and 7 for the number
        // typed. The player is shown just the 7.
        Assert.Equal(1007, Session.UserData!.ChannelIndex);
        Assert.Contains("News: You're in channel 7.", Lines);
        Assert.DoesNotContain("Anna: In the first", Lines);

        game.OnServer((realm, _) =>
        {
            // Fills channel 0 of the Spanish rooms to its capacity. Anna sits in channel 7 and
            // takes none of the places, so her own attempt is the one too many.
            for (int crowd = 0; crowd < ChatRooms.ChannelCapacity; crowd++)
            {
                realm.Players.Add(1_000_000 + crowd, $"crowd {crowd}");
                realm.Chat.Login($"crowd {crowd}", LanguageType.Spanish);
            }
        });
        GoTo("0");
        // The server's refusal is told as news, and the label stays at the channel she never left.
        Assert.Equal(("News: Channel 0 is full.", "Ch. 7"), (Lines[^1], Shown.ChannelTextLabel.Text));
        // 199 is the highest number taken. 200 is answered with a message box, after which the
        // field still waits for a channel, so she can type another.
        GoTo("199");
        Assert.Contains("News: You're in channel 199.", Lines);
        GoTo("200");
        Dismiss(ConstString.UI_AvailableChannelsMsg);
        Assert.Equal(UIWinChat.TextInputModes.ChangeChannel, Shown.TextInputMode);

        // Two changes without a wait between them: the later one must win, the loading indicator
        // must be back at 0, and the old line must be listed once although two answers may bring
        // it. Index 0 is channel 0 of the language she began with.
        Session.ChangeChannel(3);
        Session.ChangeChannel(0);
        Play("expect UIWinChat/Channel Ch. 0", "wait 1");
        Assert.Equal(0, Stack.LoadingIndicatorRequested);
        Assert.Single(Lines, "Anna: In the first");
    }

    [Fact]
    public void ALateAnswerFromBeforeAChangeOfChannelMixesNoLines()
    {
        Enter("Anna");
        Open();
        (Func<bool> isAnswered, Action deliver) = HoldPollsAnswer();
        // "first" answers the poll already under way. "second" answers the next one, which is held
        // in the proxy.
        Hear("first");
        UntilReceived(() => Lines[^1].EndsWith(": first", StringComparison.Ordinal));
        Hear("second");
        UntilReceived(isAnswered);

        // New polls pass freely from here on, while the answer already caught still waits for
        // deliver. The fetch that a change of channel sets off is held in its place, so the stale
        // answer comes in before the fresh one.
        game.Proxy.ClearRules();
        Action release = game.Proxy.Hold(ChatPaths.GetMessageImmediately);
        Session.ChangeChannel(0);
        Play("wait 1");
        deliver();
        // Whether the late answer is shown or thrown away is left open here. What counts is the
        // list after the release.
        UntilReceived(() => Lines[^1].EndsWith(": second", StringComparison.Ordinal) || Lines[^1].EndsWith(": first", StringComparison.Ordinal));
        release();
        Play("wait 1");
        // Each line once and in order: a stale answer added to the fresh one would double
        // "second", and one that replaced it would lose a line.
        Assert.Equal(["first", "second"], Lines[^2..].Select(line => line.Split(": ")[^1]));

        // The speaker is whichever neighbour comes first, so the checks look at the text after the
        // name only.
        void Hear(string text) => game.OnServer((realm, _) =>
        {
            Server.Players.Player neighbour = realm.Neighbours.Visit(realm.Neighbours.Ids.First());
            realm.Chat.Post(ChatChannel.General(0), neighbour, ChatMessages.Line, new() { [ChatMessages.TextKey] = text });
        });
    }

    [Fact]
    public void ALostSessionLogsInAgainOnceAndLeavesNothingStuck()
    {
        Enter("Anna");
        Open();
        // The session is lost, and the login meant to renew it fails as well.
        game.Proxy.Answer(ChatPaths.GetMessageImmediately, "", 401);
        game.Proxy.Answer(ChatPaths.Login, "", 500);
        GoTo("5");
        // A failed login must leave no loading indicator behind, and the label shows X while there
        // is no channel.
        Assert.Equal((false, 0, "X"), (Session.IsLogined, Stack.LoadingIndicatorRequested, Shown.ChannelTextLabel.Text));

        game.Proxy.ClearRules();
        // Nothing is tapped here: the client logs in again by itself and goes to the channel asked
        // for before the failure.
        Play("expect UIWinChat/Channel Ch. 5");
        Say("Back");
        // One login on entering, one that was answered with 500 and one that succeeded.
        Assert.Equal(3, game.Proxy.Count(ChatPaths.Login));

        // The server answers but refuses the message. The session goes on, the line isn't listed
        // and the text stays in the field.
        game.Proxy.Answer(ChatPaths.SendMessage, """{"HaltReason":"InvalidMessage","UserData":{"ChannelIndex":5}}""");
        Say("Refused");
        Assert.Contains("Anna: Back", Lines);
        Assert.DoesNotContain("Anna: Refused", Lines);
        Assert.Equal("Refused", Shown.ChatTextInput.Value);

        game.Proxy.Answer(ChatPaths.SendMessage, "", 500);
        // The player types on before the failure is known, so the field is already taken when the
        // unsent text should come back.
        Play("tap UIWinChat/Send", "tap UIWinChat/Input", "type Something else");
        Until(() => Lines[^1].Contains("Nobody heard"));
        Play("wait 1");
        Assert.Equal("News: Nobody heard \"Refused\". You can say it again.", Lines[^1]);
        game.Proxy.ClearRules();
        Play("tap UIWinChat/Send", "wait 0.2");
        Assert.Equal("Anna: Something else", Lines[^1]);
        // The unsent text has waited until "Something else" was sent and the field was free, so
        // neither of the two is lost.
        Assert.Equal("Refused", Shown.ChatTextInput.Value);
    }

    [Fact]
    public void MaintenanceIsAnnouncedAndRestartsTheGame()
    {
        Enter("Anna");
        game.Proxy.Answer(ChatPaths.GetMessageImmediately, """{"HaltReason":"ServerIsMaintenance","UserData":{}}""");
        Restarts(() =>
        {
            // Asks at once, so that the test needn't wait for the next poll to meet the
            // maintenance answer.
            Session.GetMessageImmediately();
            Assert.Equal(ConstString.UI_ServerIsMaintenanceMsgFormat, Await<UiPopUp>().MessageLabel.Text);
        });
    }

    [Fact]
    public void OnlyRareFindsAreAnnouncedAndTheServerPassesThemOn()
    {
        game.StartOn("device");
        EnterAs("late");
        List<HeroInfo> heroes = [];
        List<ItemInstance> items = [];
        game.OnServer((realm, player) =>
        {
            // Both lists are sorted from common to rare, so index 0 below is a find not worth
            // telling and ^1 one that is.
            heroes = [.. player.Heroes.OrderBy(hero => realm.Tables.Heroes.FindByName(hero.UniqueName).Grade)];
            items = [.. player.Equipment.Select(item => ItemInstance.Unpack(item, realm.Tables.Items)).OrderBy(item => item.ItemRarity)];
        });
        foreach (Index which in (Index[])[0, ^1])
        {
            SendChatMessageOverGrade5.TrySendChatMessageOver5GradeHero(heroes[which], isHonorShop: true);
            SendChatMessageOverGrade5.TrySendChatMessageOver5GradeEquip(items[which], isHonorShop: false);
        }

        Play("wait 1");
        // Four finds were offered, but only the rarest hero and the rarest item were sent.
        Assert.Equal(2, game.Proxy.Count(ChatPaths.SendMessage));
        // A change to a channel fetches its messages anew, so the lines checked below have been
        // through the server.
        Session.ChangeChannel(0);
        Play("wait 1");
        Open();
        Until(() => Lines[^1].Contains("Found", StringComparison.Ordinal));
        Assert.Matches(@"Welcome, \w.*, [56]★! \(\w.*\)$", Lines[^2]);
        Assert.Matches(@"Found \w.* \[\w+\]! \(\w.*\)$", Lines[^1]);

        // A newer game knows more things than this one.
        game.OnServer((realm, _) =>
        {
            Server.Players.Player neighbour = realm.Neighbours.Visit(realm.Neighbours.Ids.First());
            Dictionary<string, string> find = new()
            {
                [ChatMessages.ItemIndexKey] = "987654321",
                [ChatMessages.ItemGradeKey] = "5",
                [ChatMessages.LocationKey] = ClientConstants.LocationCashShop,
            };
            realm.Chat.Post(ChatChannel.General(0), neighbour, ChatMessages.TakeItem, find);
            // A line the client does know, posted after the unknown find. Once it is shown, the
            // find before it has been dealt with too.
            realm.Chat.Post(ChatChannel.General(0), neighbour, ChatMessages.Line, new() { [ChatMessages.TextKey] = "Later" });
        });
        UntilReceived(() => Lines[^1].EndsWith(": Later", StringComparison.Ordinal));
        // The line before "Later" is still the earlier find, so the unknown item was passed over
        // without an empty or broken line.
        Assert.Matches(@"Found \w.* \[\w+\]! \(\w.*\)$", Lines[^2]);
    }

    [Fact]
    public void TheEchoTestTriesAgainUntilBothAnswersHaveComeInOrder()
    {
        game.StartOn("device");
        List<string?> echoes = [];
        game.Proxy.Drop(ChatPaths.Root);
        _ = new SceneObject("Chat test") { new ChatAPITest { ServerUrl = game.Proxy.Address, Echoed = echoes.Add } };
        Until(() => game.Proxy.Count(ChatPaths.NoAuthSessionEcho) >= 3);
        // The second echo is asked for only after the first has been answered, however often the
        // first is tried.
        Assert.Equal(0, game.Proxy.Count(ChatPaths.NoAuthSessionEcho2));
        game.Proxy.ClearRules();
        Until(() => echoes.Count == 2);
        Assert.Equal(["Hello!", "data1"], echoes);
    }

    /// <summary>From the next poll on, the server's answers wait on their way to the game.</summary>
    private (Func<bool> IsAnswered, Action Deliver) HoldPollsAnswer()
    {
        bool isAnswered = false;
        // Without this option SetResult could run the rest of the handler on the test's own thread
        // before it returns.
        TaskCompletionSource late = new(TaskCreationOptions.RunContinuationsAsynchronously);
        // The response's body is exchanged for a buffer in memory, so the server's answer is
        // complete before a byte of it goes to the game. Polls that come after the delivery find
        // the task done and aren't delayed.
        game.Proxy.On(ChatPaths.GetMessage, async http =>
        {
            (Stream client, http.Response.Body) = (http.Response.Body, new MemoryStream());
            await game.Proxy.Forward(http);
            isAnswered = true;
            await late.Task;
            await client.WriteAsync(((MemoryStream)http.Response.Body).ToArray());
        });
        // To be called once: a second SetResult on the same source throws.
        return (() => isAnswered, late.SetResult);
    }

    private static void FetchGuild()
    {
        Game.Network.Guild.GetGuildInfo(Game.PlayerData.GuildDataManager.UpdateGuildInfo);
        Play("wait 0.2");
    }

    private static void Open() => Play("tap ChatBar/Open chat", "wait UIWinChat");

    private static void Say(string text) => Play("tap UIWinChat/Input", "type " + text, "key Enter", "wait 0.2");

    /// <summary>
    /// Tapping the channel label turns the input field to channel numbers, so the same Send button
    /// changes the channel instead of speaking.
    /// </summary>
    private static void GoTo(string number) => Play("tap UIWinChat/Channel", "type " + number, "tap UIWinChat/Send", "wait 1");

    /// <summary>The long poll does not go with the frames, so the game's clock stands still while its answer is awaited.</summary>
    private void UntilReceived(Func<bool> condition)
    {
        game.Clock.IsStopped = true;
        // Each round gives the network up to a millisecond of real time and then returns to Until,
        // so the game goes on between the looks.
        Until(() => SpinWait.SpinUntil(condition, millisecondsTimeout: 1));
        game.Clock.IsStopped = false;
    }

    /// <summary>
    /// The player must have entered on this device before, because EnterAgain makes no account.
    /// </summary>
    private void EnterGuildChannelOn(string device)
    {
        game.StartOn(device);
        EnterAgain();
        Play("wait 2");
        Stack.CloseAllWindowStack();
        Open();
        Play("tap UIWinChat/Guild", "wait 1");
    }

    /// <summary>
    /// The name serves for the device as well, so a later StartOn with the same name returns to
    /// this player's account. Returns once the bar shows a line.
    /// </summary>
    private void Enter(string name)
    {
        game.StartOn(name);
        EnterAsGuest(name);
        UntilReceived(() => Bar.Length > 0);
    }
}
