/*
 * Builds a row of three buttons for the services an inn can be linked to, and marks the one in
 * use. Build creates the controller and fills its fields from the buttons; Init needs those
 * fields, so it must run afterwards, to set the texts, the enabled states and the mark. Presses on
 * the first two go to the connect procedures, which link or unlink.
 */
using static Quillmoor.SettingDataLocalStorage;

namespace Quillmoor;

/// <summary>What the player's inn can be linked to, with a mark on what it is linked to.</summary>
public sealed class UiAccountConnectController : SceneComponent
{
    private const string Google = "Google", Facebook = "Facebook", Twitter = "Twitter";

    public Label SocialButtonLabel;
    public Sprite SocialButtonSprite;
    public Label FBButtonLabel;
    public Label TWButtonLabel;
    public Button SocialButton, FBButton, TWButton;

    /// <summary>This machine has none of the services.</summary>
    public bool IsAllOff => !SocialButton.Enabled && !FBButton.Enabled;

    public static SceneObject Build(string name, int width, out UiAccountConnectController made)
    {
        const int gap = 10;
        int each = Kit.Share(width, count: 3, gap);
        // Made before the buttons, because their click handlers are methods of this very instance.
        UiAccountConnectController control = made = new();
        return Kit.Horizontal(name, gap,
            Platform(Google, control.OnSocialAccountConnectButtonClicked)
                .Into(out control.SocialButtonLabel).Into(out control.SocialButtonSprite).Into(out control.SocialButton),
            Platform(Facebook, control.OnFBAccountConnectButtonClicked).Into(out control.FBButtonLabel).Into(out control.FBButton),
            Platform(Twitter, control.OnTWAccountConnectButtonClicked).Into(out control.TWButtonLabel).Into(out control.TWButton)).With(control);

        SceneObject Platform(string service, Action clicked) => Kit.Button(service, each, Tone.Sky, clicked, height: 62);
    }

    public void Init()
    {
        SocialButtonSprite.SpriteName = "ui_btn_login_google_normal";
        // The plain names are set again at each Init, so the mark added below doesn't pile up when
        // it runs twice.
        SocialButtonLabel.Text = Google;
        FBButtonLabel.Text = Facebook;
        TWButtonLabel.Text = Twitter;

        // A link can be taken away even where it can't be made.
        SocialButton.Enabled = PlatformAccountProcedure.GameServices.IsAvailable || LoginProcedure.Remembered == LoginType.Google;
        FBButton.Enabled = PlatformAccountProcedure.SocialNetwork.IsInitialized || LoginProcedure.Remembered == LoginType.Facebook;
        // Stays off whatever the login, which is why IsAllOff needs to look only at the other two.
        TWButton.Enabled = false;
        // The match is case-sensitive: an id with "local" in it counts as a guest's, one with
        // "Local" doesn't.
        bool isGuest = Game.PlayerData.AccountData.PrivateID.Contains("local", StringComparison.Ordinal);
        // The platform alone can't tell a guest, since AccountDisconnectProcedure links the local
        // login as GOOGLE too. Such a guest falls through to null and no button is marked.
        Label? linked = PlatformAccountProcedure.Platform switch
        {
            PlatformTypes.GOOGLE or PlatformTypes.APPLE when !isGuest => SocialButtonLabel,
            PlatformTypes.FACEBOOK => FBButtonLabel,
            PlatformTypes.TWITTER => TWButtonLabel,
            _ => null,
        };
        // Appends the mark to the name, as in "Google [...]"; with a null label the whole
        // assignment is skipped.
        linked?.Text = $"{linked.Text} [{ConstString.UI_AccountConnected}]";
    }

    private void OnSocialAccountConnectButtonClicked() => SocialAccountConnectProcedure.OnSocialAccountConnectButtonClicked(Google);

    private void OnFBAccountConnectButtonClicked() => FBAccountConnectProcedure.OnFBAccountConnectButtonClicked(Facebook);

    private void OnTWAccountConnectButtonClicked() => UiWinSimpleNotification.CreateA1(ConstString.UI_CannotLoginSocialAccount);
}
