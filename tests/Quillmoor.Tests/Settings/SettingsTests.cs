/*
 * Drives the client through its settings, language, agreement, review and support windows, and
 * checks texts, buttons and what reaches the server. A test sets the static ClientConstants it
 * needs before the step that reads them, starts the game, signs in where it needs to, and steers
 * by Play scripts. The constants outlive a game, so Dispose sets the page addresses and the
 * agreement switch back for the next test.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.SettingsTests;

public sealed class SettingsTests : IDisposable
{
    private readonly PlayedGame game = new();

    public void Dispose()
    {
        ClientConstants.AsksForAgreement = false;
        SetPages("");
        game.Dispose();
    }

    /// <summary>
    /// The change of language restarts the client, so the script waits for the title's Touch a
    /// second time. OK without the tick only brings a notice; with it the login window follows. The
    /// second start on the same device must reach that window with no agreement in between.
    /// </summary>
    [Fact]
    public void TheHouseRulesAreAgreedToOnceAndTheChosenLanguageStays()
    {
        ClientConstants.AsksForAgreement = true;
        game.StartOn("device");
        Play("wait Touch 60", "tap Title/Language", "tap Portuguese");
        Assert.Equal("O jogo vai reiniciar agora em português.", Window<UiWinSimpleNotification>().MessageLabel.Text);
        Play("tap UiWinSimpleNotification/OK", "wait 3", "wait Touch 60", "tap Start", "tap UiWinPolicyAgreement/OK", "wait UiWinSimpleNotification");
        Assert.Equal("Primeiro marque a caixa para aceitar.", Window<UiWinSimpleNotification>().MessageLabel.Text);
        Play("tap UiWinSimpleNotification/OK", "tap UiWinPolicyAgreement/Agree", "tap UiWinPolicyAgreement/OK", "wait UIWinSelectLoginTypeGoogle");

        game.StartOn("device");
        Assert.Equal(LanguageType.Portuguese, Game.Language);
        Play("wait Touch 60", "tap Start", "wait UIWinSelectLoginTypeGoogle");
    }

    /// <summary>
    /// Gathers the cut labels of all windows and languages before the one assertion, so a failure
    /// lists them all. The messages are read from ConstString when an action runs, which is after
    /// Reload, so they come in the language being checked.
    /// </summary>
    [Fact]
    public void EveryTextFitsInEveryLanguage()
    {
        // The review request puts up its question only if there is a page; otherwise Peek would
        // look at whatever lies beneath.
        SetPages("https://inn.example/");
        game.StartOn("device");
        EnterAsGuest("Wolfgangamadeus");
        Action[] windows =
        [
            OpenSettings, () => UiWinLanguageSettingPopup.Create(), () => UiWinDataTransferCodeIssue.Create(),
            () => UiWinPolicyAgreement.Create(() => { }),
            () => UiWinDataTransferLogin.Create(PlatformTypes.GOOGLE, null, null), () => UiWinReviewRequest.CreateReviewPopup(),
            () => UiWinSimpleConfirm.CreateB1(ConstString.UI_QuestionForResetAccount),
            () => UiWinSimpleConfirm.CreateB1(ConstString.UI_LogoutWarningMsg),
            () => UiWinSimpleConfirm.CreateB1(ConstString.UI_DataTransferConfirmMsg_SNS),
            () => UiWinSimpleConfirm.CreateB1(string.Format(ConstString.UI_AccountConnect_AlreadyHaveInn, "Facebook", "Wolfgangamadeus")),
        ];
        List<string> cut = [];
        foreach (LanguageType language in new[] { LanguageType.English, LanguageType.Spanish, LanguageType.Portuguese })
        {
            foreach (Action open in windows)
            {
                Game.ConstStringDataSpecManager.Reload(language);
                open();
                Play("wait 0.5");
                UiWindow window = MainUiConnector.Instance.WindowStack.Peek()!;
                cut.AddRange(window.Owner.FindAll<Label>().Where(label => label.IsCut)
                    .Select(label => $"{language} {window.GetType().Name}/{label.Owner.Name}: {label.Text}"));
                window.HideImmediately();
            }
        }

        Assert.True(cut.Count == 0, string.Join("\n", cut));
    }

    [Fact]
    public void TheSettingsShowNoSecretButCopyItAndTellTheServerOfNightMessages()
    {
        game.StartOn("device");
        EnterAsGuest("Marla");
        OpenSettings();
        Play("tap Private ID/Copy", "tap Night messages/On", "wait 1");
        string id = Host.Current.Clipboard;
        // The clipboard holds the ID without the prefix that the account keeps, while the label
        // shows dots and only the last four characters.
        Assert.Equal("GOOGLE:local:" + id, PlayedGame.Account.PrivateID);
        Assert.Matches($"^•+{id[^4..]}$", Window<UiWinSettingPopup>().AccountIDLabel.Text);
        Assert.Equal(2, game.Proxy.Count("/account/updatemidnightpush"));
        Assert.Contains("\"PushNoti\":1", File.ReadAllText(SettingDataLocalStorage.SavePath));

        Play("close windows", "wait 1");
        // The value is set in the holder and not by a button, so a count that stays at 2 shows
        // that opening the window sends nothing.
        Game.GlobalObjects.SettingHolder.SetSettingValue(SettingDataLocalStorage.SettingTypes.PushNoti, 2);
        OpenSettings();
        Play("wait 1");
        Assert.Equal(2, game.Proxy.Count("/account/updatemidnightpush"));
    }

    /// <summary>
    /// The length of the address decides what is expected at every step. IsShown needs the object
    /// to exist in both cases and asks only whether it is active, so a button has to be hidden and
    /// not removed.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("https://inn.example/")]
    public void OnlyAPageThatExistsHasAButton(string address)
    {
        SetPages(address);
        game.StartOn("device");
        EnterAsGuest("Marla");
        Play("tap TopLeftSubMenu/Arrow", "wait 1");
        bool isThere = address.Length > 0;
        Assert.All((string[])["Social", "Forum", "Support"], name => Assert.Equal(isThere, IsShown(MenuPanel.Instance!, name)));
        WindowSamples.All[nameof(UiWinCashShop)]();
        Assert.All((string[])["Seller", "Payment"], name => Assert.Equal(isThere, IsShown(Window<UiWinCashShop>(), name)));
        OpenSettings();
        Assert.Equal(isThere, IsShown(Window<UiWinSettingPopup>(), "Forum"));
        UiWinReviewRequest.CreateReviewPopup();
        Assert.Equal(isThere, Stack.Peek() is UiWinSimpleConfirm);

        static bool IsShown(SceneComponent place, string name) => place.Owner.FindObject(name)!.ActiveInTree;
    }

    [Fact]
    public void AReviewIsAskedForUntilThePlayerHasGoneToTheStore()
    {
        ClientConstants.ReviewLink = "https://store.example/review";
        game.StartOn("device");
        EnterAsGuest("Marla");
        // Cancel must not end the asking, or the second round would find no window to tap. Only OK
        // opens the page, so Device.Pages has the link once.
        foreach (string answer in (string[])["Cancel", "OK"])
        {
            UiWinReviewRequest.CreateReviewPopup();
            Play("tap UiWinSimpleConfirm/" + answer, "wait 1");
        }

        Assert.Equal([ClientConstants.ReviewLink], Device.Pages);
        game.StartOn("device");
        EnterAgain();
        UiWinReviewRequest.CreateReviewPopup();
        Assert.Null(Stack.FindWindow<UiWinSimpleConfirm>());
    }

    [Fact]
    public void MessagesSayWhatTheServersNumbersMean()
    {
        game.StartOn("device");
        EnterAsGuest("Marla");
        GameInstance loaded = Game;
        ItemGenBaseSpec item = loaded.ItemGenSpec.FindBaseSpec(ItemSubCategory.Weapon, Rarity.Grade1)!;
        string name = loaded.ItemNameLangSpec.FindByName(item.UiNameId), index = item.UniqueIndex.ToString();
        // The item index is sent in two spellings. The expected name belongs to baseitemindex,
        // which therefore goes before base_item_index with its 1. Grade 5 becomes [S], and {who},
        // for which nothing is sent, stays as it is.
        Dictionary<string, string?> sent =
            new() { ["sender_name"] = "Ann", ["baseitemindex"] = index, ["base_item_index"] = "1", ["item_grade"] = "5" };
        Assert.Equal($"Ann sent you {name} [S] ({loaded.ItemKindLang.FindByName("Weapon")}) {{who}}", MessageFormatter.FormatWithPreDefinedKeyWords(
            "{sender_name} sent you {+base_item_ui_name} {+item_grade} ({+item_sub_category_name}) {who}", sent));
        // What cannot be looked up, here grade 7 and index x, leaves its placeholder standing;
        // only {+base_item_index} gives the plain x.
        Assert.Equal("{+item_grade} {+base_item_ui_name} x", MessageFormatter.FormatWithPreDefinedKeyWords(
            "{+item_grade} {+base_item_ui_name} {+base_item_index}",
            new Dictionary<string, string?> { ["item_grade"] = "7", ["baseitemindex"] = "x" }));
        Assert.Equal("Hi Marla {+hero_name}", MessageFormatter.FormatWithPreDefinedKeyWords("Hi {player_name} {+hero_name}", PlayedGame.Account));

        MailInfoViewOnly mail = new() { SenderName = "Ann", MailType = "Gift", Parameters = new() { ["count"] = "20" } };
        Assert.Equal("First win: 20 gems", MessageFormatter.MailMessageFormat("Mail_StageFirstClearGem", mail));
        // Formatting must not add entries of its own to the mail's parameters.
        Assert.Single(mail.Parameters);

        mail.Parameters["count"] = "2,500";
        NumberStyle.Use(LanguageType.Spanish);
        // Both texts are made first and compared when English is back, so a failed comparison does
        // not leave Spanish numbers to later tests. The count 2,500 is read as a number and
        // written as 2.500.
        string gift = MessageFormatter.MailMessageFormat("Mail_StageFirstClearGem", mail), accuracy = StatRows.PercentText(95);
        NumberStyle.Use(LanguageType.English);
        Assert.Equal(("First win: 2.500 gems", "95,0%"), (gift, accuracy));
    }

    [Fact]
    public void SupportLearnsWhoAsksAndANameCannotAddToTheAddress()
    {
        game.StartOn("device");
        ClientConstants.SupportWebURL = "https://help.example/guide";
        PlayedGame.Account.UserName = "A & B=1";
        // Unescaped, the & and = in the name would begin a field of their own. From the title the
        // four fields stay empty, although the account has a name.
        Assert.Contains("&name=A%20%26%20B%3D1&lv=1&os=", SupportButtonControl.GenUrlWithQuery(fromTitle: false));
        Assert.StartsWith("https://help.example/guide?private_id=&name=&lv=&os=", SupportButtonControl.GenUrlWithQuery(fromTitle: true));
    }

    private static void SetPages(string address)
    {
        ClientConstants.SupportWebURL = ClientConstants.ReviewLink = address;
        ClientConstants.NAFacebookForumLink = ClientConstants.NARedditForumLink = address;
        ClientConstants.CommerceLawWebURL = ClientConstants.BillingLawWebURL = address;
    }
}
