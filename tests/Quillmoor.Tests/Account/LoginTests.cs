/*
 * Checks which inn the title screen opens, or what it says instead, when keys, saved games, disk
 * or network are not as they should be. A device keeps its key in device.id and again in the token
 * file, and many tests damage, delete or swap these between two calls of StartOn.
 * SharesFolderWithDevice, PlaysElsewhere and RestartServer decide which saved game stands behind
 * the next start, so they have to come before it. The helpers GetMovingCode and BringInn carry an
 * inn from one device to another.
 */
using static Quillmoor.SettingDataLocalStorage;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.AccountTests;

public sealed class LoginTests : IDisposable
{
    private readonly PlayedGame game = new();

    private static string TokenFile => Path.Combine(Folder, "accesstoken_dev.dat");

    public void Dispose()
    {
        // SocialNetwork is static, so the Network of one test must not stay behind for the next.
        PlatformAccountProcedure.SocialNetwork = new NoSocialNetwork();
        game.Dispose();
    }

    [Fact]
    public void AGuestKeepsTheInnWhateverBecomesOfTheSmallFiles()
    {
        game.AllowErrors("is set aside");
        game.StartOn("device");
        EnterAsGuest("Marla");
        long inn = PlayedGame.Account.UserID;
        byte[] token = File.ReadAllBytes(TokenFile);
        Assert.Equal("\uFEFFlocal:" + File.ReadAllText(Path.Combine(Folder, "device.id")), System.Text.Encoding.UTF8.GetString(token));
        // Only the owner may read or write the key. Windows has no such modes, and asking for them
        // there throws.
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(TokenFile));

        string[] small = ["local_setting.dat", "policyagreement.dat", $"level_up_{inn}.dat", $"new_hero_{inn}.dat", "accesstoken_dev.dat"];
        // Three kinds of damage: an empty file, a token cut short, and JSON that breaks off into
        // zero bytes. Each goes into all five files, whether or not it suits their format.
        foreach (string damage in (string[])["", "local:12ab", "{\"BGM\":\0\0\0"])
        {
            // The key in device.id is not among them. From it the token file is written anew, byte
            // for byte as it was.
            Array.ForEach(small, name => File.WriteAllText(Path.Combine(Folder, name), damage));
            game.StartOn("device");
            Play("wait Touch", "tap Start", "tap Guest", "tap UiWinSimpleConfirm/OK");
            Until(() => GameInitializer.IsInitialized);
            // The inn is the same, while the last level shown falls back to 1 as its file is
            // unreadable.
            Assert.Equal((inn, 1), (PlayedGame.Account.UserID, PlayedGame.Account.LastShownLevelUp));
            Assert.Equal(token, File.ReadAllBytes(TokenFile));
        }

        // One sign-up in all: the three starts with damaged files logged in to the inn that was
        // there.
        Assert.Equal(1, File.ReadLines(Path.Combine(Folder, "events.log")).Count(line => line.Contains("Sign Up")));
    }

    [Fact]
    public void WithoutItsKeyTheInnIsMissedBeforeANewOneBegins()
    {
        game.SharesFolderWithDevice();
        game.StartOn("device");
        EnterAsGuest("Marla");
        long inn = PlayedGame.Account.UserID;
        string keyFile = Path.Combine(Folder, "device.id"), key = File.ReadAllText(keyFile);

        File.Delete(keyFile);
        game.StartOn("device");
        // Only device.id is missing here. The key is taken from the token file and written back,
        // so the player notices nothing.
        EnterAgain();
        Assert.Equal((inn, key), (PlayedGame.Account.UserID, File.ReadAllText(keyFile)));

        // Too short in three ways: empty, the first nine characters, and a single character less
        // than a whole key.
        foreach (string damaged in (string[])["", key[..9], new string('0', key.Length - 1)])
        {
            // With the token file still there, the key would be restored from it as above and no
            // question would come.
            File.Delete(TokenFile);
            File.WriteAllText(keyFile, damaged);
            game.StartOn("device");
            int logins = game.Proxy.Count("/auth/");
            Play("wait Touch", "tap Start");
            Assert.StartsWith("There is an inn here", Await<UiWinSimpleConfirm>().MessageLabel.Text);
            Play("tap UiWinSimpleConfirm/Cancel", "wait Touch", "tap Start", "tap DataTransfer", "tap UiWinDataTransferLogin/Cancel", "wait Touch");
            // Turning back, at the question or at the transfer window, must leave no trace: no
            // login sent, the damaged key not overwritten, no token written.
            Assert.Equal((logins, damaged, false), (game.Proxy.Count("/auth/"), File.ReadAllText(keyFile), File.Exists(TokenFile)));

            // There is no StartOn in between, so signing in has to read the key file again rather
            // than rely on what it found at the start.
            File.WriteAllText(keyFile, key);
            SignInAsGuest();
            Until(() => GameInitializer.IsInitialized);
            Assert.Equal(inn, PlayedGame.Account.UserID);
        }

        File.Delete(TokenFile);
        File.Delete(keyFile);
        game.StartOn("device");
        // With both copies gone, a new inn begins only by OK on the question.
        Play("wait Touch", "tap Start", "tap UiWinSimpleConfirm/OK", "wait UiWindowCreateNickName");
        Assert.NotEqual(inn, PlayedGame.Account.UserID);
    }

    [Fact]
    public void WhereAnInnHasMovedAwayTheTitleSaysSoAndOffersToBringItBack()
    {
        game.StartOn("old");
        EnterAsGuest("Marla");
        long inn = PlayedGame.Account.UserID;
        string code = GetMovingCode();
        // A code that has merely been issued moves nothing: the old device still opens its inn.
        game.StartOn("old");
        EnterAgain();
        Assert.Equal(inn, PlayedGame.Account.UserID);

        game.StartOn("new");
        Play("wait Touch", "tap Start");
        BringInn(code);
        Assert.Equal(inn, PlayedGame.Account.UserID);
        // The second code is issued on the new device and will bring the inn back to the old one.
        code = GetMovingCode();

        // Two starts, since the notice must come again as long as the inn is away, and not just
        // the first time.
        for (int start = 0; start < 2; start++)
        {
            game.StartOn("old");
            Play("wait Touch", "tap Start");
            Assert.StartsWith("Your inn has moved", Await<UiWinSimpleNotification>().MessageLabel.Text);
        }

        // Once the notice is dismissed, the next touch leads to the choice, where DataTransfer can
        // bring the inn home.
        Play("tap UiWinSimpleNotification/OK", "wait Touch", "tap Start");
        BringInn(code);
        Assert.Equal(inn, PlayedGame.Account.UserID);
    }

    [Fact]
    public void WhoWasCutOffBeforeTheFirstLoginMissesNoInn()
    {
        game.SharesFolderWithDevice();
        game.StartOn("device");
        // The login is held at the proxy, so the game is restarted after the guest has signed in
        // but before any inn was confirmed.
        game.Proxy.Hold("/auth/login");
        SignInAsGuest();
        Until(() => game.Proxy.HeldCount > 0);
        game.StartOn("device");
        game.Proxy.ClearRules();
        // Neither the choice nor a question about a missing inn may appear. The way in is already
        // remembered, and the name window shows that the inn begins now.
        Play("wait Touch", "tap Start", "wait UiWindowCreateNickName");

        // Gone with the whole saved game, an inn has neither moved, nor is it where the player has been since.
        GetMovingCode();
        PlaysElsewhere();
        game.StartOn("device");
        Play("wait Touch", "tap Start", "wait UiWindowCreateNickName");
        // RestartServer hands the path of the saved game to its callback, so File.Delete wipes the
        // game and leaves the device's key without an inn.
        game.RestartServer(File.Delete);
        game.SharesFolderWithDevice();
        game.StartOn("device");
        Play("wait Touch", "tap Start");
        Assert.StartsWith("Here is the key to an inn", Await<UiWinSimpleConfirm>().MessageLabel.Text);
    }

    [Fact]
    public void WhateverIsPutBackNoInnBeginsUnasked()
    {
        // Each start has another saved game behind it.
        game.AllowDrift();
        game.SharesFolderWithDevice();
        game.StartOn("device");
        EnterAsGuest("Marla");
        string keyFile = Path.Combine(Folder, "device.id"), account = PlayedGame.Account.PrivateID;
        // The foreign keys are as long as the right one, so they can be told apart by their
        // content alone and not by their form.
        string right = File.ReadAllText(keyFile).Trim(), wrong = new('7', right.Length), another = new('8', right.Length);
        byte[] inn = [], stranger = [];
        game.StartOn("friend");
        // Marla's saved game is kept as bytes and then deleted, so that Ned's inn below begins in
        // a game that knows nothing of hers.
        game.RestartServer(path =>
        {
            inn = File.ReadAllBytes(path);
            File.Delete(path);
        });
        EnterAsGuest("Ned");
        game.StartOn("device");
        game.RestartServer(path => stranger = File.ReadAllBytes(path));

        (byte[], string)[] games = [(inn, "There is an inn here"), (stranger, "There is an inn here"), ([], "Here is the key to an inn")];
        // Three saved games, three keys and three tokens make 27 combinations. One is skipped, and
        // the other 26 are started twice each.
        foreach ((byte[] saved, string missed) in games)
        {
            foreach (string device in (string[])[right, wrong, ""])
            {
                foreach (string token in (string[])[right, another, ""])
                {
                    game.RestartServer(path => File.WriteAllBytes(path, saved));
                    Put(keyFile, device);
                    Put(TokenFile, token.Length > 0 ? "local:" + token : "");
                    // Either copy of the key is enough: with Marla's game, a wrong device.id and
                    // the right token, the inn opens. The arrays are compared by reference, which
                    // works because games holds the very array that inn refers to.
                    bool opens = saved == inn && (device == right || token == right), hasAny = device.Length + token.Length > 0;
                    // With no inn and no key there is nothing to miss, so no question would come.
                    if (saved.Length == 0 && !hasAny) continue;
                    // The second start shows that the first one changed nothing that matters to
                    // the answer.
                    for (int start = 0; start < 2; start++)
                    {
                        game.StartOn("device");
                        Play("wait Touch", "tap Start");
                        // Waits for either outcome, so that a wrong one fails at the assertion
                        // below with both values instead of running out of time.
                        Until(() => Stack.Peek() is UiWinSimpleConfirm || PlayedGame.Account.UserID > 0);
                        if (opens) Assert.Equal(account, PlayedGame.Account.PrivateID);
                        else Assert.StartsWith(missed, Await<UiWinSimpleConfirm>().MessageLabel.Text);
                        // A key that was there must not be rewritten, even where the other copy
                        // opened the inn. One that was absent is not looked at.
                        if (device.Length > 0) Assert.Equal(device, File.ReadAllText(keyFile));
                        if (token.Length > 0) Assert.Equal("local:" + token, File.ReadAllText(TokenFile));
                    }
                }
            }
        }

        static void Put(string path, string key)
        {
            // An empty key means no file at all here, unlike an existing file without content.
            if (key.Length > 0) File.WriteAllText(path, key);
            else File.Delete(path);
        }
    }

    /// <param name="inn">What has become of the host's own. Only while it stays at home, the host goes to another server.</param>
    /// <param name="key">The host's.</param>
    /// <param name="told">How the title's answer to a touch begins. Without one, an inn opens.</param>
    [Theory]
    [InlineData("there", "known", "")]
    [InlineData("there", "lost", "There is an inn here")]
    [InlineData("there", "unreadable", "Your key to the inn is here")]
    [InlineData("moved", "known", "Your inn has moved")]
    [InlineData("moved", "lost", "")]
    [InlineData("moved", "unreadable", "Your key to the inn is here")]
    [InlineData("deleted", "known", "")]
    [InlineData("deleted", "lost", "")]
    [InlineData("deleted", "unreadable", "Your key to the inn is here")]
    [InlineData("elsewhere", "known", "Your inn is on another server")]
    [InlineData("elsewhere", "lost", "")]
    [InlineData("elsewhere", "unreadable", "Your key to the inn is here")]
    [InlineData("not begun", "lost", "")]
    [InlineData("at home", "known", "")]
    public void TheTitleSpeaksOfTheHostsInnAndNeverOfAGuests(string inn, string key, string told)
    {
        game.AllowDrift();
        game.AllowErrors("can't be read");
        // The second round lets a guest play on the other server before the host starts, and the
        // title must answer just as in the first.
        foreach (bool hasGuest in (bool[])[false, true])
        {
            // The flag becomes part of the name, as in hostFalse and hostTrue, so the second round
            // finds none of the first one's files.
            string host = "host" + hasGuest, friend = "friend" + hasGuest;
            game.RestartServer(File.Delete);
            long own = Prepare(host, friend);
            if (hasGuest) Visit("guest");

            // Both copies have to go or be blocked, since the game can restore one from the other.
            string[] keys = [Path.Combine(game.FolderOf(host), "device.id"), Path.Combine(game.FolderOf(host), "accesstoken_dev.dat")];
            if (key == "lost") Array.ForEach(keys, File.Delete);
            List<FileStream> held = [];
            // Opened without sharing, the files exist but cannot be read by the game. After a
            // deletion the token file is already gone, hence the check for existence. The handles
            // stay open until the title has answered.
            if (key == "unreadable")
                held.AddRange(keys.Where(File.Exists).Select(path => File.Open(path, FileMode.Open, FileAccess.Read, FileShare.None)));
            if (inn == "at home") PlaysElsewhere();
            else game.SharesFolderWithDevice();
            game.StartOn(host);
            Play("wait Touch", "tap Start", "wait 1");
            // Where no way in is remembered, the choice comes first. It is passed as a guest, so
            // that all cases end in a popup or an inn.
            if (Stack.Peek() is UIWinSelectLoginTypeGoogle) Play("tap Guest", "tap UiWinSimpleConfirm/OK");
            Until(() => Stack.Peek() is UiWinSimpleConfirm or UiWinSimpleNotification || PlayedGame.Account.UserID > 0);
            // No popup on top gives an empty text, which is what the cases without a message
            // expect.
            string text = (Stack.Peek() as UiPopUp)?.MessageLabel.Text ?? "";
            if (told.Length == 0) Assert.Empty(text);
            else Assert.StartsWith(told, text);
            // The other cases that open an inn begin a new one, so its id is not compared with the
            // old.
            if (inn == "there" && key == "known") Assert.Equal(own, PlayedGame.Account.UserID);
            held.ForEach(file => file.Dispose());
        }

        long Prepare(string host, string friend)
        {
            // The -1 is never compared, because the id only counts for an inn that is "there".
            if (inn == "not begun") return -1;
            if (inn == "elsewhere") PlaysElsewhere();
            else game.SharesFolderWithDevice();
            game.StartOn(host);
            EnterAsGuest("Marla");
            long own = PlayedGame.Account.UserID;
            // Issued in all cases that get this far, though only "moved" uses it. For the others
            // it shows that an unused code does not count as a move.
            string code = GetMovingCode();
            // The inn's own server loses its saved game, and the host then starts on the other
            // one.
            if (inn is "elsewhere" or "at home") game.RestartServer(File.Delete);
            if (inn == "deleted")
            {
                OpenSettings();
                Play("tap UiWinSettingPopup/Delete", "tap UiWinSimpleConfirm/OK", "tap UiWinSimpleNotification/OK", "wait 3");
            }

            if (inn == "moved")
            {
                PlaysElsewhere();
                game.StartOn(friend);
                Play("wait Touch", "tap Start");
                BringInn(code);
            }

            return own;
        }

        void Visit(string guest)
        {
            PlaysElsewhere();
            game.StartOn(guest);
            EnterAsGuest("Ned");
        }
    }

    [Fact]
    public void ADiskThatTakesNothingBeginsNoInnButStopsNoneThatIsBegun()
    {
        game.AllowErrors("can't be written");
        // A directory under the name of the file to be written makes the writing fail. This one
        // blocks the key and is removed halfway, while those below remain to the end.
        DirectoryInfo obstacle = Directory.CreateDirectory(Path.Combine(game.FolderOf("device"), "device.id.new"));
        foreach (string name in (string[])["local_setting.dat.new", "accesstoken_dev.dat.new", "events.log", "Client_Log.txt"])
            Directory.CreateDirectory(Path.Combine(game.FolderOf("device"), name));
        game.StartOn("device");
        Play("wait Touch", "tap Start", "tap Guest", "tap UiWinSimpleConfirm/OK");
        Dismiss(Game.IntroLangSpec.FindByName("Title_GuestNotKept"));
        // A key that cannot be kept would lose the inn at the next start, so the game stops before
        // it asks the server for one.
        Assert.Equal(0, game.Proxy.Count("/auth/"));

        // From here the key can be written while settings, token and logs still cannot, and that
        // must not keep the player out.
        obstacle.Delete();
        EnterAsGuest("Marla");
        OpenSettings();
        Play("tap Music/Off");
        // The setting takes effect in the running game although its file cannot be saved.
        Assert.Equal(0, Game.GlobalObjects.SettingHolder.GetSettingValue(SettingTypes.BGM));
        Assert.False(Game.IsExit);
    }

    [Fact]
    public void EveryWayInThatEndsNowhereLeadsBackToTheChoice()
    {
        game.StartOn("device");
        Play("wait Touch", "tap Start");
        UIWinSelectLoginTypeGoogle choice = Await<UIWinSelectLoginTypeGoogle>();
        Assert.Equal((false, false), (choice.SocialButton.Enabled, choice.FacebookButton.Enabled));
        Assert.NotEmpty(choice.NotAvailableLabel.Text);
        Play("tap UIWinSelectLoginTypeGoogle/Close", "wait Touch", "tap Start", "tap Guest", "tap UiWinSimpleConfirm/Cancel",
            "wait Touch", "tap Start", "tap DataTransfer", "tap UiWinDataTransferLogin/Cancel");
        // A remembered service that is not available is refused and then forgotten, or each start
        // would end at the same message without offering the choice.
        foreach (LoginType stored in (LoginType[])[LoginType.Google, LoginType.Facebook, LoginType.Twitter])
        {
            LoginProcedure.Remember(stored);
            Play("wait Touch", "tap Start");
            Dismiss(ConstString.UI_CannotLoginSocialAccount);
            Assert.Equal(LoginType.Invalid, LoginProcedure.Remembered);
        }

        // This network calls back without a usable id, so the login ends before any request is
        // sent.
        PlatformAccountProcedure.SocialNetwork = new Network("");
        Play("wait Touch", "tap Start", "tap Facebook");
        Dismiss(ConstString.UI_CannotLoginSocialAccount);
        Assert.Equal(0, game.Proxy.Count("/auth/"));

        PlatformAccountProcedure.SocialNetwork = new Network("marla");
        Play("wait Touch", "tap Start", "tap Facebook", "wait UiWindowCreateNickName");
        Assert.Equal(("FACEBOOK:marla", LoginType.Facebook), (PlayedGame.Account.PrivateID, LoginProcedure.Remembered));
    }

    [Theory]
    [InlineData("/auth/login", ServerFailureType.TimeOut)]
    [InlineData("/auth/login", ServerFailureType.IsSuspiciousAccount)]
    [InlineData("/auth/login", ServerFailureType.BinaryVersionVerification)]
    [InlineData("/account/retrieve", ServerFailureType.TimeOut)]
    [InlineData("/account/retrieve", ServerFailureType.CouchbaseLockFailed)]
    public void ALoginThatFailsSaysSoAndTheNextTouchWorks(string path, ServerFailureType failure)
    {
        game.SharesFolderWithDevice();
        game.StartOn("device");
        // A timeout is not an answer the server could give, so the request is dropped instead of
        // refused.
        if (failure == ServerFailureType.TimeOut) game.Proxy.Drop(path);
        else game.Proxy.Refuse(path, failure);
        Play("wait Touch", "tap Start", "tap Guest", "tap UiWinSimpleConfirm/OK");
        Await<UiWinSimpleNotification>();
        // The rules go before the popup does, because whatever the game asks after it is closed
        // has to get through.
        game.Proxy.ClearRules();
        while (Stack.Count > 0) Play("tap UiWinSimpleNotification/OK", "wait 0.1");
        EnterAgain();
    }

    [Fact]
    public void ANameThatIsRefusedLeavesTheWindowOpenAndALostSessionDoesNot()
    {
        game.StartOn("first");
        EnterAsGuest("Marla");
        game.StartOn("second");
        Play("wait Touch", "tap Start", "tap Guest", "tap UiWinSimpleConfirm/OK");
        (string Name, string Button, string Message)[] tries =
        [
            ("", "OK", string.Format(ConstString.UI_UserNameNotVerified, 24)),
            ("Marla", "OK", ConstString.UI_UserNameExists),
            ("Ned ", "Check", ConstString.UI_YouCanUseThatUserName),
        ];
        // An empty name, one taken on the first device, and one with a trailing space, which
        // passes. Check only answers, and the window must still be there for the next round.
        foreach ((string name, string button, string message) in tries)
        {
            Await<UiWindowCreateNickName>().UserIDText.Value = name;
            Play("tap UiWindowCreateNickName/" + button);
            Dismiss(message);
        }

        game.Proxy.Drop("/account/");
        Play("tap UiWindowCreateNickName/OK");
        Await<UiWinSimpleNotification>();
        game.Proxy.ClearRules();
        // Here the session is lost, not just the name refused, so closing the message restarts the
        // game. The account has no name yet and the window comes again.
        Restarts(() => Play("tap UiWinSimpleNotification/OK"));
        EnterAgain();
        Await<UiWindowCreateNickName>();
    }

    [Fact]
    public void AQuestionThatCoversTheNameWindowAsItOpensKeepsTheKeys()
    {
        game.StartOn("device");
        Play("wait Touch", "tap Start", "tap Guest", "tap UiWinSimpleConfirm/OK");
        // The key is pressed as soon as the loading indicator has gone, so the question covers the
        // window just as it opens.
        Until(() => Stack.Peek() is UiWindowCreateNickName && Stack.LoadingIndicatorWindow is null);
        Touch.Press(Key.Back);
        Await<UiWinSimpleConfirm>();
        Play("key Escape");
        // Escape reached the question alone. Had the window below heard it too, it would not be on
        // top now in its usual state.
        Assert.IsType<UiWindowCreateNickName>(Stack.Peek());
    }

    [Fact]
    public void AnInviteIsTriedAtEachStartUntilTheServerCallsItNoLink()
    {
        game.StartOn("device");
        EnterAsGuest("Marla");
        FirebaseInit.DeepLinkURL = "https://invite.example/soup";
        // An expired coupon says nothing against the link itself, so the link is kept and tried
        // again at the next start.
        game.Proxy.Refuse("/coupon/", ServerFailureType.ExpiredCouponCode);
        game.StartOn("device");
        EnterAgain();
        Dismiss(ConstString.UI_ExpiredCouponCode);

        game.Proxy.Refuse("/coupon/", ServerFailureType.InvaildDeepLinkURL);
        game.StartOn("device");
        EnterAgain();
        Dismiss(ConstString.UI_Friend_WrongInviteCode);
        Assert.Empty(FirebaseInit.DeepLinkURL);
        // One request for each of the two starts since the link was set, and no window left open.
        Assert.Equal((2, 0), (game.Proxy.Count("/coupon/"), Stack.Count));
    }

    private static string GetMovingCode()
    {
        UiWinDataTransferCodeIssue window = UiWinDataTransferCodeIssue.Create();
        Play("tap UiWinDataTransferCodeIssue/Issue");
        // The copy button becomes usable only with the code, so waiting for it keeps an empty text
        // from being returned.
        Until(() => window.CodeCopyButton.Enabled);
        return window.TransferCodeText.Text;
    }

    /// <summary>
    /// Expects the login choice to be open and the inn to be Marla's. It confirms whatever question
    /// the transfer asks.
    /// </summary>
    private static void BringInn(string code)
    {
        Play("tap DataTransfer", "tap UiWinDataTransferLogin/Name", "type Marla", "tap UiWinDataTransferLogin/Code", "type " + code,
            "tap UiWinDataTransferLogin/OK", "tap UiWinSimpleConfirm/OK");
        Until(() => GameInitializer.IsInitialized);
        Play("dismiss greetings");
    }

    private sealed class Network(string id) : ISocialNetwork
    {
        public bool IsInitialized => true;

        public bool IsLoggedIn { get; private set; }

        public string? UserID => IsLoggedIn ? id : null;

        public void LogIn(Action<string?> callback)
        {
            // Set before the callback runs, so that UserID already gives the id to whoever reads
            // it from there.
            IsLoggedIn = true;
            callback(id);
        }

        public void LogOut() => IsLoggedIn = false;
    }
}
