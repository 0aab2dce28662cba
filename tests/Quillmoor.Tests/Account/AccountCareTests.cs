/*
 * Takes an inn through what can befall its account outside of play: moving by code, signing out,
 * deletion, and linking to a platform account. Each test starts one or more named devices through
 * the shared PlayedGame, taps through the windows with Play scripts, then looks at
 * PlayedGame.Account, at the files in Folder or at the requests the proxy has counted. The usual
 * yardstick is the first inn's UserID, kept in a local and compared after later starts. The
 * platform services are static state, so a test may replace them freely only because Dispose puts
 * others in their place.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.AccountTests;

public sealed class AccountCareTests : IDisposable
{
    private readonly PlayedGame game = new();

    public void Dispose()
    {
        // GameServices is static, so a SignedIn left here would go on answering in tests that run
        // later in the same process.
        PlatformAccountProcedure.GameServices = new GoogleAccountAPI();
        game.Dispose();
    }

    [Fact]
    public void AnInnMovesToAnotherDeviceByItsCode()
    {
        game.StartOn("old");
        EnterAsGuest("Marla");
        long inn = PlayedGame.Account.UserID;
        OpenSettings();
        // After 48 hours the first code has run out and the time left reads "-". The second tap
        // issues another, and two seconds later its 48 hours have shrunk to 47:59 and some
        // seconds, which is what the assertion on the text looks for.
        Play("tap Moving code", "tap UiWinDataTransferCodeIssue/Issue", "skip 48h", "expect \"UiWinDataTransferCodeIssue/Time left\" -",
            "tap UiWinDataTransferCodeIssue/Issue", "wait 2", "tap UiWinDataTransferCodeIssue/Code/Copy");
        string code = Host.Current.Clipboard;
        Assert.Equal(10, code.Length);
        Assert.Contains("47:59:", Window<UiWinDataTransferCodeIssue>().ValidityPeriodText.Text);

        game.StartOn("new");
        // Ned gives the new device an inn of its own, so that the transfer has something to
        // overwrite and must warn.
        EnterAsGuest("Ned");
        game.StartOn("new");
        // With 0 stored as the login type, Start shows the choice that holds DataTransfer.
        // Otherwise it would go straight into Ned's inn.
        Game.GlobalObjects.SettingHolder.SetSettingValue(SettingDataLocalStorage.SettingTypes.LoginType, 0);
        Play("wait Touch 60", "tap Start", "tap DataTransfer", "tap UiWinDataTransferLogin/OK", "wait UiWinSimpleNotification");
        Assert.Equal(ConstString.UI_DataTransferTypeUserID, Window<UiWinSimpleNotification>().MessageLabel.Text);

        Play("tap UiWinSimpleNotification/OK", "tap UiWinDataTransferLogin/Name", "type Marla", "key Enter", "type WRONG",
            "key Enter", "key Enter", "wait UiWinSimpleConfirm 100");
        // The script presses Enter once more than needed, and still only one question may reach
        // the server.
        Assert.Equal(1, game.Proxy.Count("/datatransfer/checkaccount"));
        Assert.Equal(ConstString.UI_DataTransferConfirmMsg_Overwrite, Window<UiWinSimpleConfirm>().MessageLabel.Text);
        // A wrong code is not reported by the check, which already offers to overwrite, but only
        // once the player has confirmed.
        Play("tap UiWinSimpleConfirm/OK", "wait UiWinSimpleNotification 100");
        Assert.Equal(ConstString.UI_DataTransferErrorCode, Window<UiWinSimpleNotification>().MessageLabel.Text);

        Play("tap UiWinSimpleNotification/OK", "wait 1");
        // The login window has stayed open beneath the error, so only the code has to be replaced
        // and the name is kept.
        Window<UiWinDataTransferLogin>().TransferCodeText.Value = code;
        Play("tap UiWinDataTransferLogin/OK", "tap UiWinSimpleConfirm/OK", "wait TopLeftSubMenu 600", "wait 2");
        Assert.Equal((inn, "Marla"), (PlayedGame.Account.UserID, PlayedGame.Account.UserName));
        Assert.Equal("[true]", File.ReadAllText(Path.Combine(Folder, "policyagreement.dat")));

        game.StartOn("new");
        // No choice appears at this start: the transfer has also stored the way in.
        Play("wait Touch 60", "tap Start", "wait TopLeftSubMenu 600", "wait 2");
        Assert.Equal(inn, PlayedGame.Account.UserID);

        // It is here already, so nothing would be replaced.
        game.StartOn("new");
        LoginProcedure.Remember(SettingDataLocalStorage.LoginType.Invalid);
        // The name is given in lower case and the code for the second time, and both are still
        // accepted.
        Play("wait Touch 60", "tap Start", "tap DataTransfer", "tap UiWinDataTransferLogin/Name", "type marla", "key Enter",
            "type " + code, "key Enter", "wait UiWinSimpleConfirm 100");
        Assert.Equal(ConstString.UI_DataTransferConfirmMsg, Window<UiWinSimpleConfirm>().MessageLabel.Text);
    }

    [Fact]
    public void AGuildIsHandedOverBeforeAnotherInnTakesThePlaceOfItsLeaders()
    {
        game.StartOn("device");
        EnterAs("late");
        game.StartOn("device");
        LoginProcedure.Remember(SettingDataLocalStorage.LoginType.Invalid);
        // No code was issued in this test. The refusal over the guild comes all the same, so it
        // does not hang on a valid name and code.
        Play("wait Touch 60", "tap Start", "tap DataTransfer", "tap UiWinDataTransferLogin/Name", "type Marla", "key Enter",
            "type ABCDEFGHJK", "key Enter");
        Dismiss(ConstString.UI_GuildMasterCannotDeleteAccount);
    }

    [Fact]
    public void WhoSignsOutComesBackToTheSameInnAndWhoDeletesTheAccountToANewOne()
    {
        game.StartOn("device");
        EnterAsGuest("Marla");
        long inn = PlayedGame.Account.UserID;
        OpenSettings();
        // Guest leads back to the same inn because signing out leaves the device's key in place.
        Play("tap Sign out", "tap UiWinSimpleConfirm/OK", "tap UiWinSimpleNotification/OK", "wait 3",
            "wait Touch 60", "tap Start", "tap Guest", "tap UiWinSimpleConfirm/OK", "wait TopLeftSubMenu 600", "wait 2");
        Assert.Equal(inn, PlayedGame.Account.UserID);

        string device = File.ReadAllText(Path.Combine(Folder, "device.id"));
        OpenSettings();
        Play("tap UiWinSettingPopup/Delete", "tap UiWinSimpleConfirm/OK", "wait UiWinSimpleNotification 100");
        Assert.Equal(ConstString.UI_ResetAccountCompleteMsg, Window<UiWinSimpleNotification>().MessageLabel.Text);
        Play("tap UiWinSimpleNotification/OK", "wait 3", "wait Touch 60");
        // Deletion takes the token, the agreement and the files named after the inn, and leaves
        // only these two with the .dat ending.
        Assert.Equal(["local_setting.dat", "newcomer.dat"], Directory.GetFiles(Folder, "*.dat").Select(Path.GetFileName).Order());
        EnterAsGuest("Ned");
        Assert.NotEqual(inn, PlayedGame.Account.UserID);
        // The key outlives the deletion, so Ned's new inn belongs to the same key that opened
        // Marla's before.
        Assert.Equal(device, File.ReadAllText(Path.Combine(Folder, "device.id")));
    }

    [Fact]
    public void ALinkedInnOpensByItsLinkAndReplacesAnotherOnlyAfterAWarning()
    {
        // Whatever id is given here comes back as the access token, and the linked account then
        // carries it behind "GOOGLE:".
        PlatformAccountProcedure.GameServices = new SignedIn("marla-at-games");
        game.StartOn("device");
        EnterAsGuest("Marla");
        long inn = PlayedGame.Account.UserID;
        OpenSettings();
        Play("tap Google", "tap UiWinSimpleConfirm/OK", "tap UiWinSimpleNotification/OK", "wait 3", "wait Touch 60", "tap Start",
            "wait TopLeftSubMenu 600", "wait 2");
        Assert.Equal((inn, "GOOGLE:marla-at-games"), (PlayedGame.Account.UserID, PlayedGame.Account.PrivateID));

        // The device's guest begins an inn of his own, which unlinking would replace.
        OpenSettings();
        Assert.Equal($"Google [{ConstString.UI_AccountConnected}]", Window<UiWinSettingPopup>().AccountConnectController.SocialButtonLabel.Text);
        Play("tap Sign out", "tap UiWinSimpleConfirm/OK", "tap UiWinSimpleNotification/OK", "wait 3");
        EnterAsGuest("Ned");
        game.StartOn("device");
        // Ned's guest inn remains on the server, while the remembered login type makes Start open
        // Marla's by its link.
        LoginProcedure.Remember(SettingDataLocalStorage.LoginType.Google);
        Play("wait Touch 60", "tap Start", "wait TopLeftSubMenu 600", "wait 2");
        OpenSettings();
        Play("tap Google", "tap UiWinSimpleConfirm/OK", "wait 2");
        Assert.Equal(ConstString.UI_DataTransferConfirmMsg_Overwrite, Window<UiWinSimpleConfirm>().MessageLabel.Text);
        Play("tap UiWinSimpleConfirm/OK", "tap UiWinSimpleNotification/OK", "wait 3", "wait Touch 60", "tap Start", "wait TopLeftSubMenu 600",
            "wait 2");
        Assert.Equal(inn, PlayedGame.Account.UserID);
        // The prefix stays after unlinking. What follows it shows the change: a local key instead
        // of the platform's id.
        Assert.StartsWith("GOOGLE:local:", PlayedGame.Account.PrivateID);
    }

    [Fact]
    public void ALinkThatNobodyHearsOfLosesNoInn()
    {
        const string link = "/account/linkaccount";
        PlatformAccountProcedure.GameServices = new SignedIn("marla-at-games");
        game.StartOn("device");
        EnterAsGuest("Marla");
        long inn = PlayedGame.Account.UserID;
        // The server carries out the link but the game never learns of it. That is why the guest
        // key is told below that the inn has moved, and why Google opens it.
        game.Proxy.On(link, game.Proxy.LoseAnswer);
        OpenSettings();
        Play("tap Google", "tap UiWinSimpleConfirm/OK");
        Await<UiWinSimpleNotification>();
        game.Proxy.ClearRules();
        Restarts(() => Play("tap UiWinSimpleNotification/OK"));
        Play("wait Touch", "tap Start");
        Dismiss(Game.IntroLangSpec.FindByName("Title_InnMoved"));
        Play("wait Touch", "tap Start", "tap Google");
        Until(() => GameInitializer.IsInitialized);
        Assert.Equal(inn, PlayedGame.Account.UserID);

        int asked = game.Proxy.Count(link);
        // Only the request that brings the count to asked + 1 loses its answer. The next one is
        // forwarded, so the unlinking is completed by a repeated request and reported as done.
        game.Proxy.On(link, http => game.Proxy.Count(link) == asked + 1 ? game.Proxy.LoseAnswer(http) : game.Proxy.Forward(http));
        OpenSettings();
        Play("tap Google", "tap UiWinSimpleConfirm/OK");
        Restarts(() => Dismiss(ConstString.UI_AccountDisconnectComplete));
        EnterAgain();
        Assert.Equal(inn, PlayedGame.Account.UserID);
    }

    /// <summary>
    /// Calls back before Login returns, and does nothing on Logout, so the same id is at hand again
    /// after the player has signed out.
    /// </summary>
    private sealed class SignedIn(string id) : IPlatformAccountAPI
    {
        public bool IsAvailable => true;

        public void Login(PlatformTypes platform, Action<PlatformAccountInfo?> callback) => callback(new() { Platform = platform, AccessToken = id });

        public void Logout() { }
    }
}
