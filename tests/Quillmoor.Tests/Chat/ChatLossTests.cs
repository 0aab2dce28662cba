/*
 * Disturbs the chat's requests through the proxy and checks that lines are neither lost, doubled
 * nor reordered. Fail puts a rule on a path that spoils a number of requests and then lets the
 * rest through. Say types and sends as a player would, with Insist trying again while the window
 * reports no connection. Afterwards the server's history, read by Said, and the text on the
 * screen, read by Lines, are compared with what was typed.
 */
using ChatServer.Definitions;
using Microsoft.AspNetCore.Http;
using Quillmoor.Server.Chat;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.ChatTests;

/// <summary>Requests and answers of the chat get lost on their way, in all the orders that matter.</summary>
public sealed class ChatLossTests : IDisposable
{
    /// <summary>After so many failures the game logs in anew.</summary>
    private const int Many = 5;

    private static readonly string[] Paths =
    [
        ChatPaths.SendMessage, ChatPaths.Login, ChatPaths.ChangeChannel, ChatPaths.ChangeToGuildChannel, ChatPaths.GetMessageImmediately,
        ChatPaths.GetMessage,
    ];

    private readonly PlayedGame game = new();

    private static Chat Session => Game.Chat!;

    private static string[] Lines => Markup.Plain(Window<UIWinChat>().ChatTextListLabel.Text).Split('\n');

    public void Dispose() => game.Dispose();

    [Fact]
    public void WhateverGetsLostEachLineIsSaidAndShownOnceInItsOrder()
    {
        Enter();
        game.OnServer((realm, anna) => realm.Guilds.Found(anna, "Kettles"));
        // The guild was founded on the server only, so the game has to fetch it before its channel
        // can be used.
        Game.Network.Guild.GetGuildInfo(Game.PlayerData.GuildDataManager.UpdateGuildInfo);
        Play("wait 0.2", "tap ChatBar/Open chat", "wait UIWinChat");
        List<string> faults = [];
        int number = 0;
        // Six paths with four kinds of loss make 24 rounds.
        foreach ((string path, (string name, RequestDelegate loss, int times)) in Paths.SelectMany(_ => Losses(), ValueTuple.Create))
        {
            // Odd rounds talk in the general channel and even ones in the guild's, so the channel
            // changes in every round and the paths for changing it are used.
            bool isInGuild = ++number % 2 == 0;
            // The first and third lines are alike on purpose: dropping repeats by their text alone
            // would lose one of them.
            string[] lines = [$"hello {number}", $"bye {number}", $"hello {number}"];
            // A session that is logged in has no need to log in again, so a refused message
            // provokes the login that is to be disturbed.
            if (path == ChatPaths.Login) Fail(ChatPaths.SendMessage, Answer(StatusCodes.Status401Unauthorized), 1);
            Fail(path, loss, times);
            Insist(isInGuild ? "tap UIWinChat/Guild" : "tap UIWinChat/General");
            Array.ForEach(lines, Say);
            // The rules may only be cleared once the game has recovered by itself, with the
            // session restored and no line waiting.
            Until(() => Session.IsLogined && !Session.WaitingLines.Any());
            game.Proxy.ClearRules();
            Play("wait 2");

            string when = $"{path.Split('/')[^1]} {name}: ";
            // Only the last three lines are compared. A doubled line is still noticed, because it
            // pushes the others along: the end would read bye, hello, hello.
            string[] said = Said(isInGuild)[^lines.Length..], shown = Lines[^lines.Length..];
            if (!said.SequenceEqual(lines)) faults.Add(when + "said " + string.Join(", ", said));
            if (!shown.SequenceEqual(lines.Select(line => "Anna: " + line))) faults.Add(when + "shown " + string.Join(", ", shown));
            if (Stack.LoadingIndicatorRequested > 0) faults.Add(when + "the star turns for ever");
        }

        // Faults are gathered over all rounds, so one run shows each combination that fails.
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Fact]
    public void WithItsServerAwayTheChatOpensSaysSoAndComesAliveByItself()
    {
        game.Proxy.Drop(ChatPaths.Root);
        Enter();
        for (int i = 0; i < 5; i++) Play("tap ChatBar/Open chat", "wait UIWinChat", "wait 0.5", "key Escape", "gone UIWinChat");
        Play("tap ChatBar/Open chat", "wait UIWinChat");
        // Opening the window again and again must not pile up the message: it stands there once.
        Assert.Equal([ConstString.UI_ChatServerConnectFailed], Lines);
        int logins = game.Proxy.Count(ChatPaths.Login);
        Play("wait 60");
        // About 20 attempts in 60 seconds means a new login every three seconds or so.
        Assert.InRange(game.Proxy.Count(ChatPaths.Login) - logins, 19, 21);

        game.Proxy.ClearRules();
        Play("expect UIWinChat/Channel Ch. 0");
        Say("Here again");
        Play("wait 0.2");
        Assert.Equal("Anna: Here again", Lines[^1]);
    }

    private void Enter()
    {
        game.StartOn("Anna");
        EnterAsGuest("Anna");
    }

    private static void Say(string text)
    {
        Play("tap UIWinChat/Input", "type " + text);
        Insist("tap UIWinChat/Send");
    }

    /// <summary>Without a connection the window says so, keeps the line in the field, and the player tries again.</summary>
    private static void Insist(string tap)
    {
        // The line stays in its field after a failure, so only the tap is repeated. This goes on
        // until no notification is on top, and therefore relies on the rules running out.
        for (Play(tap, "wait 0.2"); Stack.Peek() is UiWinSimpleNotification; Play("wait 2", tap, "wait 0.2"))
            Dismiss(ConstString.UI_ChatServerConnectFailed);
    }

    private IEnumerable<(string Name, RequestDelegate Loss, int Times)> Losses()
    {
        yield return ("refused", Answer(StatusCodes.Status500InternalServerError), Many);
        // Once is enough here, since this answer sends the game to log in at once.
        yield return ("logged out", Answer(StatusCodes.Status401Unauthorized), 1);
        yield return ("lost", Break, Many);
        yield return ("answered in vain", game.Proxy.LoseAnswer, Many);
    }

    private static RequestDelegate Answer(int status) => http =>
    {
        http.Response.StatusCode = status;
        return Task.CompletedTask;
    };

    private static Task Break(HttpContext http)
    {
        // The connection is cut without an answer, unlike the refusals, which do return a status.
        http.Abort();
        return Task.CompletedTask;
    }

    /// <summary>
    /// The captured counter belongs to this one rule. With times at 1, the first request brings it
    /// to 0 and is spoiled, the second brings it to -1 and is forwarded. The decrement is atomic
    /// because requests may overlap.
    /// </summary>
    private void Fail(string path, RequestDelegate loss, int times) =>
        game.Proxy.On(path, http => Interlocked.Decrement(ref times) >= 0 ? loss(http) : game.Proxy.Forward(http));

    private string[] Said(bool isInGuild)
    {
        string[] lines = [];
        game.OnServer((realm, anna) =>
        {
            var histories = realm.Map<ChatHistory>("chat");
            long key = (isInGuild ? ChatChannel.OfGuild((int)anna.Account.guildId) : ChatChannel.General(0)).Key;
            // Without a history for the channel the result stays empty.
            if (histories.Contains(key)) lines = [.. histories[key].Lines.Select(line => line.MessageParameters[ChatMessages.TextKey])];
        });
        return lines;
    }
}
