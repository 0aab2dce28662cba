/*
 * Provokes errors, failed loading and presses of Escape, and checks what the player sees and what
 * reaches the server. Each test has its own PlayedGame, which is told through AllowErrors which
 * messages to expect, and whose Proxy counts requests, answers them itself or drops them. Where an
 * error ends in a popup, dismissing it has to restart the game, and EnterAgain then shows that the
 * account can still be entered.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.AppTests;

public sealed class ErrorTests : IDisposable
{
    private const string BeforeLogin = "/log/errorbeforelogin", AnyReport = "/log/error";

    private readonly PlayedGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheFirstExceptionOfASessionIsReportedAndItsPopupStartsAnew()
    {
        game.AllowErrors("a spilt mug", "a burnt soup");
        game.StartOn("device");
        Play("wait Touch");
        // The same exception is logged four times, possibly from several threads at once, and
        // still only one report may go out. The time scale of 0 shows that the game stands still
        // behind the popup.
        Parallel.For(0, 4, i => Log.Exception(new InvalidOperationException("a spilt mug")));
        Assert.Matches("^Error [0-9]+$", Await<UiWinErrorNotification>().TitleLabel.Text);
        Assert.Equal((1, 0f), (game.Proxy.Count(BeforeLogin), GameTime.Scale));
        Restarts(() => Dismiss(ConstString.UI_ErrorNotificationMessage));

        EnterAsGuest("Marla");
        // The prefix is cut off the token, so that the secret part is found in a log even without
        // it.
        string[] secrets = [PlayedGame.Account.APIKey!, PlayedGame.Account.AccessToken["local:".Length..]];
        // Thrown from a time event, the exception comes up inside the game's own loop and not in
        // the test.
        Game.RealTimeEventManager.RegisterInstantEvent(TimeManager.Now, () => throw new InvalidOperationException("a burnt soup"));
        Restarts(() => Dismiss(ConstString.UI_ErrorNotificationMessage));
        // Still 1, because the second error came after the login and isn't reported by that route.
        Assert.Equal(1, game.Proxy.Count(BeforeLogin));
        string[] logs = [game.ServerLog, File.ReadAllText(Path.Combine(Folder, "Client_Log.txt"))];
        Assert.All(logs, log => Assert.Contains("a burnt soup", log));
        Assert.All(secrets, secret => Assert.DoesNotContain(secret, string.Concat([.. logs, File.ReadAllText(Path.Combine(Folder, "events.log"))])));
        EnterAgain();
    }

    [Fact]
    public void LoggedErrorsGoToTheServerAndTheGameGoesOnWhenAReportFails()
    {
        game.AllowErrors("a loose shingle", "a spilt mug");
        game.StartOn("device");
        EnterAsGuest("Marla");
        LoggerQM.Warning("a creaking stair");
        LoggerQM.Error("a loose shingle");
        // The server's log can only be read once the report has been sent and the client has no
        // request open.
        Until(() => game.Proxy.Count(AnyReport) > 0 && Game.NetworkEnvironment.RawClient.IsIdle);
        Assert.Contains("Error: a loose shingle", game.ServerLog);
        Assert.DoesNotContain("a creaking stair", game.ServerLog);
        string log = File.ReadAllText(Path.Combine(Folder, "Client_Log.txt"));
        Assert.Contains("Warning: a creaking stair", log);
        Assert.Contains("Error: a loose shingle", log);

        int reports = game.Proxy.Count(AnyReport);
        game.Proxy.Answer(AnyReport, "", status: 500);
        Log.Exception(new InvalidOperationException("a spilt mug"));
        Until(() => game.Proxy.Count(AnyReport) > reports && Game.NetworkEnvironment.RawClient.IsIdle);
        Play("wait 1");
        // Exactly one more: the failed report is neither sent again nor reported as an error
        // itself, and no window opens.
        Assert.Equal((0, reports + 1), (Stack.Count, game.Proxy.Count(AnyReport)));
        // Opening the mailbox must send one request, which shows that the failed report hasn't
        // blocked the network.
        int requests = game.Proxy.Count("/mailbox/getall");
        Play("open UiWinMailBox", "wait 1", "tap UiWinMailBox/Close");
        Assert.Equal(requests + 1, game.Proxy.Count("/mailbox/getall"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void LoadingThatFailsAlwaysEndsInAPopup(bool serverIsAway)
    {
        game.AllowErrors("The disk has lost it", "The game data can't be read");
        ITableSource tables = GameTables.BuiltIn;
        game.StartOn("device");
        GameTables.BuiltIn = new Without("WaveSpec_Data", tables);
        // With the report dropped on its way, the popup has to come without an answer from the
        // server.
        if (serverIsAway) game.Proxy.Drop(AnyReport);
        Play("wait Touch", "tap Start", "tap Guest", "tap UiWinSimpleConfirm/OK");
        Await<UiWinErrorNotification>();
        // The source is static, so the whole tables are put back before the restart, which has to
        // load them.
        GameTables.BuiltIn = tables;
        Restarts(() => Dismiss(Game.IntroLangSpec.FindByName("Title_DataBroken")));
        EnterAgain();
    }

    [Fact]
    public void TheBackKeyClosesAWindowOrAsksToLeaveButNeverSkipsTheName()
    {
        game.StartOn("device");
        Play("wait Touch", "tap Start", "tap Guest", "tap UiWinSimpleConfirm/OK");
        // With the focus taken from the text field, Escape goes to the window.
        Await<UiWindowCreateNickName>().UserIDText.HasFocus = false;
        Play("key Escape");
        Assert.Equal(ConstString.UI_ApplicationExitMsg, Await<UiWinSimpleConfirm>().MessageLabel.Text);
        // The second Escape closes the question, and the window for the name has to be there
        // again.
        Play("key Escape");
        Await<UiWindowCreateNickName>();
        Play("type Marla", "key Enter");
        Await<UiWinStoryPlayer>();
        Play("key Escape", "wait 1", "tap UiWinStoryPlayer/Skip");
        Until(() => Stack.Count == 0);

        OpenSettings();
        Await<UiWinSettingPopup>();
        Play("key Escape");
        Assert.Equal(0, Stack.Count);
        // No window is open now, so the key asks whether to leave.
        Play("key Escape");
        // The host is exchanged before OK is clicked, so that the quit is recorded on this one.
        Host.Current = new HeadlessHost { DataFolder = Folder };
        Await<UiWinSimpleConfirm>().OnClicked_OK();
        Assert.True(Host.Current.HasQuit);
    }

    private sealed class Without(string table, ITableSource others) : ITableSource
    {
        /// <summary>
        /// Throws for the one table and doesn't return null, so it acts as a failed read and not as
        /// an absent table.
        /// </summary>
        public byte[]? Find(string name) => name == table ? throw new IOException("The disk has lost it.") : others.Find(name);
    }
}
