/*
 * Covers the title screen and what can stand between a start and the inn: maintenance, a damaged
 * save, an outdated client, a server that is away. A test prepares the clock, the stored settings
 * or the replies of the proxy first, since the start reads them, and only then calls StartOn. It
 * goes on by script, and the proxy's request counts show what the client asked for. Several
 * settings are static and are put back in Dispose.
 */
using Kestrom.Engine.Tests;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.AppTests;

public sealed class TitleTests : IDisposable
{
    /// <summary>
    /// Pieces of request paths, by which the proxy picks what to answer and what to count.
    /// </summary>
    private const string Maintenance = "/maintenancestatus/", Versions = "/compatibleversion/";

    private readonly PlayedGame game = new();

    public void Dispose()
    {
        // These are static and would otherwise reach the tests that run afterwards.
        ClientConstants.StoreLink = ClientConstants.SupportWebURL = ClientConstants.GameServerAPIBaseQA = "";
        (Launch.DamagedFile, Launch.BackupTime, Launch.ForgetRescue) = (null, default, () => { });
        game.Dispose();
    }

    /// <summary>
    /// The end is 13:05 UTC: nine hours on in Tokyo gives 22:05, five hours back in Bogota gives
    /// 08:05.
    /// </summary>
    [Theory]
    [InlineData("Asia/Tokyo", "~ 22:05")]
    [InlineData("America/Bogota", "~ 08:05")]
    public void MaintenanceTellsItsEndOnThePlayersClockAndATouchAsksAgain(string zone, string end)
    {
        using DeviceSettings device = new(zone);
        game.Clock.Now = new(2026, 5, 2, 12, 0, 0, TimeSpan.Zero);
        game.Proxy.Reply(Maintenance, """{"EndTime":"2026-05-02T13:05:00+00:00","Message":""}""");
        game.StartOn("device");
        Assert.Equal(end, Await<WinMaintenanceNotificationForTitle>().MaintenanceTimeLabel.Text);
        Play("tap WinMaintenanceNotificationForTitle/OK", "wait Try again", "wait 2");
        // Closing the notice asks nothing by itself, and the versions aren't asked for while
        // maintenance lasts.
        Assert.Equal((1, 0), (game.Proxy.Count(Maintenance), game.Proxy.Count(Versions)));

        // 12:00 becomes 14:00, past the end at 13:05. The proxy still gives the same reply, so the
        // client has to judge by the clock.
        game.Clock.Skip(TimeSpan.FromHours(2));
        Play("tap Start", "wait Touch");
    }

    [Fact]
    public void EachStartNamesADamagedFileUntilThePlayerHasReadOfIt()
    {
        const string file = "game.db.damaged-1";
        int readings = 0;
        using DeviceSettings device = new("Asia/Tokyo");
        (Launch.DamagedFile, Launch.ForgetRescue) = (file, () => readings++);
        // 12:05 UTC is 21:05 in Tokyo, the time that the notice must show.
        Launch.BackupTime = new DateTime(2026, 5, 2, 12, 5, 0, DateTimeKind.Utc);
        // The first notice is left unanswered, so the second start has to show it again.
        for (int start = 0; start < 2; start++)
        {
            game.StartOn("device");
            Assert.Matches("as it was on 5/2 21:05. .*\n.*\n" + file, Await<UiWinSimpleNotification>().MessageLabel.Text);
        }

        Assert.Equal(0, readings);
        Play("tap UiWinSimpleNotification/OK", "wait Touch", "wait 1");
        // Only OK counts as reading: it calls ForgetRescue once and clears the name of the file.
        Assert.Equal((1, null), (readings, Launch.DamagedFile));
    }

    [Fact]
    public void AnOutdatedClientIsLedToTheStoreOrToTheServerOfItsReview()
    {
        ClientConstants.StoreLink = "https://store.example/quillmoor";
        // With this reply the client takes itself for outdated and opens the store page, until the
        // review status below says otherwise.
        game.Proxy.Reply(Versions, """{"1":"2833054360"}""");
        game.StartOn("device");
        Dismiss(ConstString.UI_ErrorMsgBinaryVersionVerification);
        Assert.Equal([ClientConstants.StoreLink], Device.Pages);

        using ServerProxy review = new() { Server = game.Proxy.Server };
        // A second proxy before the same server, so that the counts tell which address the client
        // used.
        ClientConstants.GameServerAPIBaseQA = review.Address;
        game.Proxy.Reply("/applereviewstatus/", "true");
        Play("wait Try again", "tap Start");
        EnterAsGuest("Marla");
        // The sign-in went through the review address alone: none by the usual proxy, one by the
        // other.
        Assert.Equal((true, 0, 1), (Game.IsAppleReview, game.Proxy.Count("/auth/"), review.Count("/auth/")));
    }

    [Fact]
    public void AServerThatIsAwayIsAskedOnceForEachPressOfTheButton()
    {
        // The rule answers requests with a timeout status, and the same "/" counts them below.
        game.Proxy.Answer("/", "", status: 408);
        game.StartOn("device");
        for (int asked = 1; asked <= 2; asked++)
        {
            Await<UiWinSimpleNotification>();
            Play("wait 3");
            // Three seconds bring no further request and no second window: the client doesn't
            // retry by itself.
            Assert.Equal((asked, 1), (game.Proxy.Count("/"), Stack.Count));
            // Lifted before the second press, so that the restart it causes reaches the server.
            if (asked == 2) game.Proxy.ClearRules();
            Restarts(() => Dismiss(string.Format(ConstString.UI_ServerTimeOutMsg, 288)));
        }

        Play("wait Touch");
    }

    /// <summary>
    /// Korean is stored but not offered, so the title falls back to English; Spanish is offered and
    /// kept.
    /// </summary>
    [Theory]
    [InlineData(LanguageType.Korean, LanguageType.English, "Tap to come in")]
    [InlineData(LanguageType.Spanish, LanguageType.Spanish, "Toca para entrar")]
    public void TheTitleSpeaksTheStoredLanguageIfTheGameHasIt(LanguageType stored, LanguageType spoken, string prompt)
    {
        // Written before the start, which reads it. The language is stored as its number.
        File.WriteAllText(Path.Combine(game.FolderOf("device"), "local_setting.dat"), $$"""{"Language":{{(int)stored}}}""");
        game.StartOn("device");
        Assert.Equal((spoken, prompt), (Game.Language, MainTitlePanel.Instance!.TouchTheScreenLabel.Text));
    }

    [Fact]
    public void TheBackKeyClosesTheWindowsOfTheTitleAndDoesNothingWithoutOne()
    {
        game.StartOn("device");
        // With no window open the key must neither open one nor leave the title.
        Play("wait Touch", "key Escape", "wait 1");
        Assert.Equal(0, Stack.Count);
        Play("tap Language", "wait UiWinLanguageSettingPopup", "wait 1", "key Escape", "gone UiWinLanguageSettingPopup");
        Play("tap Start", "tap Guest", "wait UiWinSimpleConfirm", "wait 1", "key Escape", "gone UiWinSimpleConfirm");
        // The choice of sign-ins closes by the key too, and Start must be able to bring it back.
        Play("tap Start", "wait Guest", "wait 1", "key Escape", "gone Guest", "tap Start", "wait Guest");
    }

    [Fact]
    public void TheButtonsThatThisEditionHidesWorkWhereTheyAreShown()
    {
        game.StartOn("device");
        EnterAsGuest("Marla");
        // The first start made a guest account, so this title belongs to a player who is already
        // known.
        game.StartOn("device");
        Play("wait Touch");
        MainTitlePanel title = MainTitlePanel.Instance!;
        ClientConstants.SupportWebURL = "https://help.example/guide";
        // Shown by hand, since this edition keeps them hidden.
        title.SupportButton.Show();
        title.DataTransferButton.Show(PlatformTypes.GOOGLE, new());
        title.LogoutButton.Owner.Active = title.ResetAccountButton.Owner.Active = true;
        Play("tap Support", "tap Bring my inn", "tap UiWinDataTransferLogin/Cancel");
        Assert.StartsWith(ClientConstants.SupportWebURL, Assert.Single(Device.Pages));
        Play("tap Reset", "tap UiWinSimpleConfirm/OK");
        // Reset is turned down with a message; the sign-out after it goes through and restarts the
        // scene.
        Dismiss(ConstString.UI_CannotLogout);
        Play("tap Sign out");
        Restarts(() => Dismiss(ConstString.UI_LogoutAccountCompleteMsg));
        // Of the .dat files only the settings outlast a sign-out, so Start then offers the
        // sign-ins again.
        Assert.Equal(["local_setting.dat"], Directory.GetFiles(Folder, "*.dat").Select(Path.GetFileName));
        Play("wait Touch", "tap Start", "wait Guest");
    }

    [Fact]
    public void TheLoadingBarShowsWhatItsTextSays()
    {
        game.StartOn("device");
        Play("wait Touch");
        LoadingScreen screen = MainUiConnector.Instance.LoadingScreen;
        screen.PrepareLoading();
        // A maximum of 0 must give 0% and not a division by zero, 30 of 80 is 37.5%, and 90 of 80
        // stops at 100%. The 5 added in the first row must not count in the second.
        foreach ((int most, int done, string text, float filled) in new[] { (0, 5, "0.0%", 0f), (80, 30, "37.5%", .375f), (80, 90, "100.0%", 1f) })
        {
            screen.SetLoadingMaxValue(most);
            screen.AddCurrentLoadingValue(done);
            Loop.Step();
            Sprite fill = screen.LoadingProgressBar.Owner.FindObject("Fill")!.Get<Sprite>()!;
            Assert.Equal((text, filled), (screen.LoadingProgressValueLabel.Text, fill.FillAmount));
        }
    }
}
