/*
 * Offers the sign-in button and runs a stored callback once the player is signed in. The page
 * calls WhenLoggedIn first, which stores the callback and may run it straight away; otherwise a
 * click on the button leads to it.
 */
namespace Quillmoor;

/// <summary>Stands in front of the social friends until the player has signed in there.</summary>
public sealed class UIFriendInviteFacebookFriendLoginControl : SceneComponent
{
    public SceneObject FacebookLoginButton;
    public Label LogInLabel;

    /// <summary>
    /// True from a click until its answer, so further clicks start no second sign-in.
    /// </summary>
    private bool isProcessing;
    private Action? logInCallback;

    public static SceneObject Build()
    {
        UIFriendInviteFacebookFriendLoginControl control = new();
        return Kit.Group("Login",
            Kit.Button("Sign in", 320, Tone.Sky, control.OnClicked).Into(out control.LogInLabel).Taken(out control.FacebookLoginButton))
            .With(control);
    }

    /// <summary>At once for a player who is signed in.</summary>
    public void WhenLoggedIn(Action callback)
    {
        logInCallback = callback;
        LogInLabel.Text = ConstString.UI_FacebookLogIn;
        FacebookLoginButton.Active = !Game.SocialSharing.IsLoggedIn;
        // An inactive button means the player is already signed in.
        if (!FacebookLoginButton.Active) callback();
    }

    public void OnClicked()
    {
        if (isProcessing) return;
        isProcessing = true;
        Game.SocialSharing.LogIn(isIn =>
        {
            // Cleared before the checks below, so that a failed or cancelled sign-in can be tried
            // again.
            isProcessing = false;
            if (!isIn || !this.Exists()) return;
            FacebookLoginButton.Active = false;
            logInCallback?.Invoke();
        });
    }
}
