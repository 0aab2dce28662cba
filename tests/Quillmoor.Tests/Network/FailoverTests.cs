/*
 * Plays the game against a proxy that refuses, delays, holds, drops or alters answers, and checks
 * what the player sees and how often the client asks. The constructor brings a guest into the inn
 * before each test. A test then sets a rule on the proxy, sends a rating request, mostly through
 * Ask, and compares the proxy's count, the open windows and the number of answers. Rules stay in
 * force until they are cleared or replaced, so they are cleared before steps that need a working
 * server.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.NetworkTests;

public sealed class FailoverTests : IDisposable
{
    private const string Rating = "/gamerate/";

    private readonly PlayedGame game = new();
    /// <summary>
    /// Counts the callbacks of rating requests. The test framework makes a new instance for each
    /// test, so it starts at 0.
    /// </summary>
    private int answers;

    public FailoverTests()
    {
        game.StartOn("device");
        EnterAsGuest("Marla");
    }

    /// <summary>
    /// Looked up on each use, because a restart replaces the game instance in the middle of a test.
    /// </summary>
    private static NetworkEnvironment Network => Game.NetworkEnvironment;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// A null message means that the refusal must pass without any notice. In each case no window
    /// and no request for the indicator may remain.
    /// </summary>
    [Fact]
    public void ARefusalIsExplainedOnceAndTheSessionGoesOn()
    {
        (ServerFailureType Failure, string? Message)[] refusals =
        [
            (ServerFailureType.PubRequest_AlreadyRefreshed, null),
            (ServerFailureType.AlreadyCleared, ConstString.UI_Handle_QuestAlreadyCleared),
            (ServerFailureType.InvalidBoostRequest_ItemModify, ConstString.UI_InvalidBoostRequest),
            (ServerFailureType.AlreadyTerminatedEvent, ConstString.UI_EventTerminated),
        ];
        foreach ((ServerFailureType failure, string? message) in refusals)
        {
            game.Proxy.Refuse(Rating, failure);
            Ask();
            if (message is not null) Dismiss(message);
            Assert.Equal((0, 0), (Stack.Count, Stack.LoadingIndicatorRequested));
        }

        game.Proxy.ClearRules();
        Ask();
        // Four refused requests and one that gets through make 5 sent, but only the last runs its
        // callback, so a refusal neither repeats a request nor answers it.
        Assert.Equal((refusals.Length + 1, 1), (game.Proxy.Count(Rating), answers));
    }

    [Fact]
    public void ARefusalThatNobodyHandlesEndsTheRequestAndBringsWhatThePlayerHas()
    {
        game.Proxy.Refuse(Rating, ServerFailureType.NoSpec);
        HeroData lost = Game.PlayerData.HeroManager.AllHiredHeroes[0];
        // The hero is removed on the server alone. That it has vanished from the client after the
        // notice shows that the player's data was fetched again.
        game.OnServer((realm, player) => realm.Roster.Remove(player, lost.InstanceID, ServerFailureType.InvalidHero));
        Ask();
        Dismiss(ConstString.UI_FailureText);
        Assert.DoesNotContain(lost, Game.PlayerData.HeroManager.AllHiredHeroes);
        Assert.Equal((1, 0, 0), (game.Proxy.Count(Rating), Stack.Count, Stack.LoadingIndicatorRequested));

        // Now everything is refused, the fetching of the player's data included. Three more
        // requests bring the count from 1 to 4, yet a single Dismiss must leave no window open.
        game.Proxy.Refuse("/", ServerFailureType.NoSpec);
        for (int i = 0; i < 3; i++) Ask();
        Dismiss(ConstString.UI_FailureText);
        Assert.Equal((4, 0), (game.Proxy.Count(Rating), Stack.Count));
        game.Proxy.ClearRules();
    }

    [Fact]
    public void WhatTheInnAsksForByItselfIsAskedForAgainWithoutAWord()
    {
        string[] questions =
        [
            "/friend/", "/attendcheck/", "/guild/", "/mailbox/", "/cashshop/", "/honorarena/getwinnermascot", "/honorarena/getsupergrandslamrune",
        ];
        // The rules are set before the program starts, so these questions are refused from the
        // first time on. The inn must still open, without a notice on top.
        foreach (string question in questions) game.Proxy.Refuse(question, ServerFailureType.NoSpec);
        game.StartOn("device");
        Play("wait Touch", "tap Start");
        Until(() => GameInitializer.IsInitialized);
        Play("wait 5");
        Assert.IsNotType<UiWinSimpleNotification>(Stack.Peek());
        game.Proxy.ClearRules();
        // Clearing the rules leaves the counts as they are, so these serve as the baseline: a
        // minute later each question must have been sent at least once more.
        int[] asked = [.. questions.Select(game.Proxy.Count)];
        Play("skip 1m", "wait 1");
        Assert.All(questions.Zip(asked), question => Assert.True(game.Proxy.Count(question.First) > question.Second, question.First));
    }

    [Fact]
    public void WhatIsRefusedAllEveningIsNotAskedForMoreAndMoreOften()
    {
        game.Proxy.Refuse("/mailbox/", ServerFailureType.NoSpec);
        int asked = 0;
        for (int minute = 0; minute < 20; minute++)
        {
            // Overwritten in each round, so after the loop it holds the count before the twentieth
            // minute. That last minute may bring 1 or 2 requests, which would fail if the pace
            // grew with each refusal.
            asked = game.Proxy.Count("/mailbox/");
            Play("skip 1m", "wait 1");
        }

        Assert.InRange(game.Proxy.Count("/mailbox/") - asked, 1, 2);
    }

    [Fact]
    public void LateAnswersOpenTheInnAllTheSame()
    {
        game.StartOn("device");
        // Set after the start and before the login, so that the answers on the way into the inn
        // come late as well.
        game.Proxy.Delay(frames: 60);
        EnterAgain();
        Play("tap InnMenu/Mail", "tap UiWinMailBox/Close");
        Assert.Equal((0, 0), (Stack.Count, Stack.LoadingIndicatorRequested));
        game.Proxy.ClearRules();
    }

    [Fact]
    public void ASlowServerIsToldOfAfterTenSeconds()
    {
        Action release = game.Proxy.Hold(Rating);
        // Sent directly and not through Ask, which would wait for an idle client while the answer
        // is held back.
        Network.NetworkAPI.GameRateRecord.Record(() => answers++);
        // Nine seconds in, the label is still empty; two seconds more pass the tenth, and the text
        // must be there.
        Play("wait 9");
        Assert.Empty(Stack.LoadingIndicatorWindow!.DebugLabel.Text);
        Play("wait 2");
        Assert.Equal(Text("Title_Slow"), Stack.LoadingIndicatorWindow!.DebugLabel.Text);
        release();
        Until(() => answers == 1);
    }

    [Fact]
    public void AServerThatGoesAwayClosesOrCannotSaveLeadsBackToTheTitleByOneNotice()
    {
        (Action Trouble, string Message)[] troubles =
        [
            (() => game.Proxy.Drop("/"), string.Format(ConstString.UI_ServerTimeOutMsg, 288)),
            (() => game.Proxy.Refuse("/", ServerFailureType.ServerIsMaintenance), ConstString.UI_ServerIsMaintenanceMsgFormat),
            (() => game.Proxy.Refuse("/", ServerFailureType.CouchbaseDocumentWriteFailed), Text("Title_DiskFull")),
            (() => game.Proxy.Refuse("/", ServerFailureType.ServerStatus_NotProcessible), Text("Title_SaveUnreadable")),
        ];
        foreach ((Action trouble, string message) in troubles)
        {
            trouble();
            Ask();
            // The second request is made while the notice of the first is still open, and must not
            // add another window.
            Ask();
            Assert.Equal((1, 0), (Stack.Count, Stack.LoadingIndicatorRequested));
            // Has to come before the restart, since the new session needs a server that answers.
            game.Proxy.ClearRules();
            Restarts(() => Dismiss(message));
            EnterAgain();
        }
    }

    [Theory]
    [InlineData(ServerFailureType.ServerIsMaintenance)]
    [InlineData(ServerFailureType.BinaryVersionVerification)]
    public void RequestsThatWaitBehindAFinalRefusalLeaveItsNoticeAlone(ServerFailureType failure)
    {
        game.Proxy.Refuse("/", failure);
        // Two requests go ahead of the one in Ask, so three are under way when the refusal comes.
        // None may be answered, and only one window may open.
        Network.NetworkAPI.GameRateRecord.Record(() => answers++);
        Network.NetworkAPI.GameRateRecord.Record(() => answers++);
        Ask();
        Play("wait 1");
        Assert.IsNotType<UiWinErrorNotification>(Stack.Peek());
        Assert.Equal((1, 0, 0), (Stack.Count, Stack.LoadingIndicatorRequested, answers));
    }

    [Fact]
    public void AShortLossOfTheConnectionEndsNothingThatNobodyHasAskedFor()
    {
        game.Proxy.On(Rating, http =>
        {
            // The count includes the request at hand, so the first two are aborted and the third
            // gets through.
            if (game.Proxy.Count(Rating) == 3) return game.Proxy.Forward(http);
            http.Abort();
            return Task.CompletedTask;
        });
        Network.InBackground(() => Network.NetworkAPI.GameRateRecord.Record(() => answers++));
        Until(() => answers == 1);
        Assert.Equal(0, Stack.Count);

        // A server that is silent takes a minute for each attempt.
        int asked = game.Proxy.Count(Rating);
        game.Proxy.Drop(Rating);
        Network.InBackground(() => Network.NetworkAPI.GameRateRecord.Record(() => answers++));
        Ask();
        // The background request and the one from Ask add one sending each, and only one window
        // opens for the two.
        Assert.Equal((asked + 2, 1), (game.Proxy.Count(Rating), Stack.Count));
    }

    [Fact]
    public void ASecondLoginEndsTheFirstSession()
    {
        using HttpClient other = new(new SocketsHttpHandler { UseProxy = false });
        // Three dollar signs make three braces mark an inserted value, so the single and double
        // braces of the JSON stay as they are.
        string login = $$$"""{"Content":{"AccessToken":"{{{PlayedGame.Account.AccessToken}}}","LoginPlatformType":"GOOGLE"}}""";
        other.Send(new(HttpMethod.Post, game.Proxy.Address + "/auth/login") { Content = new StringContent(login) }).EnsureSuccessStatusCode();
        Ask();
        Restarts(() => Dismiss(ConstString.UI_PacketIDUnmatched));
        EnterAgain();
        Ask();
        // The request before the restart got no answer, so the one after it makes 1. The name
        // shows that the same account is entered again.
        Assert.Equal(("Marla", 1), (PlayedGame.Account.UserName, answers));
    }

    [Fact]
    public void AnUnknownFailureIsSentAgainThreeTimesBehindTheIndicatorThenTheSessionEnds()
    {
        game.AllowErrors("(Unknown)");
        game.Proxy.On(Rating, http =>
        {
            http.Response.StatusCode = 500;
            // Only the third request is forwarded. Those before and after it get an empty reply
            // with status 500.
            return game.Proxy.Count(Rating) == 3 ? game.Proxy.Forward(http) : Task.CompletedTask;
        });
        Network.NetworkAPI.GameRateRecord.Record(() => answers++);
        Until(() =>
        {
            // Checked in each frame: the indicator is requested once while the answer is awaited,
            // and no longer when it has come.
            Assert.Equal(1 - answers, Stack.LoadingIndicatorRequested);
            return answers == 1;
        });

        Ask();
        // The first request took 3 sendings. The second is past the one that is forwarded, so it
        // is sent once and repeated three times, which makes 7.
        Assert.Equal(3 + 4, game.Proxy.Count(Rating));
        Assert.Equal(ConstString.UI_ErrorMsgDefault, Await<UiWinErrorNotification>().MessageLabel.Text);
        Ask();
        // The count stays at 7, so a request after the end of the session no longer reaches the
        // server.
        Assert.Equal((3 + 4, 0), (game.Proxy.Count(Rating), Stack.LoadingIndicatorRequested));
    }

    [Theory]
    [InlineData("packetindex", 1)]
    [InlineData("server_time", 0)]
    public void AReplyWithAWrongIndexIsUsedAndOneWithoutATimeEndsTheSession(string header, int used)
    {
        game.AllowErrors("String '99'");
        game.Proxy.On("/", http =>
        {
            // Headers are replaced at the moment the reply starts, so the value wins over whatever
            // forwarding has set. The callback must be registered before the request is forwarded.
            http.Response.OnStarting(() =>
            {
                http.Response.Headers[header] = "99";
                return Task.CompletedTask;
            });
            return game.Proxy.Forward(http);
        });
        Ask();
        string message = used == 1 ? "Network Error:" + ConstString.ServerResponseUnmatchedPacketID : ConstString.UI_ErrorMsgDefault;
        Assert.Equal(message, Await<UiPopUp>().MessageLabel.Text);
        int reports = game.Proxy.Count("/log/");
        Play("wait 2");
        // A wrong index still lets the callback run, an unreadable time does not. The unchanged
        // count of log requests shows that no further report is sent while the notice is open.
        Assert.Equal((used, reports), (answers, game.Proxy.Count("/log/")));
    }

    private static string Text(string name) => Game.IntroLangSpec.FindByName(name);

    /// <summary>
    /// Sends one rating request and returns when the client is idle, so counts and windows can be
    /// compared right after it. It returns after a failure too, and then answers has not grown.
    /// </summary>
    private void Ask()
    {
        Network.NetworkAPI.GameRateRecord.Record(() => answers++);
        Until(() => Network.RawClient.IsIdle);
    }
}
