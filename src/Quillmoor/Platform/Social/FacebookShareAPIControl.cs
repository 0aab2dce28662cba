namespace Quillmoor;

/// <summary>The way of one picture to the social network: sign in, ask for the right, take it, post it.</summary>
public sealed class FacebookShareAPIControl
{
    /// <summary>The message window is still leaving the screen.</summary>
    private const float SettleSeconds = .3f;

    private static ISocialSharing Network => Game.SocialSharing;

    /// <summary>If it ends without a picture, the button can be used again.</summary>
    public void TryShare(string msg, Action<string> onSuccess, FacebookShareButton shareButton)
    {
        if (Network.IsLoggedIn) OnLoggedIn(true);
        else Network.LogIn(OnLoggedIn);

        void OnLoggedIn(bool isIn)
        {
            if (isIn && !Network.MayPublish) Network.AskToPublish(OnAllowed);
            else OnAllowed(isIn);
        }

        void OnAllowed(bool isAllowed)
        {
            if (isAllowed) shareButton.Run(TakeScreenShot());
            else shareButton.OnCanceled();
        }

        IEnumerator<Wait> TakeScreenShot()
        {
            while (!shareButton.IsAbleToTakeScreenShot) yield return Wait.Frame;
            yield return Wait.RealSeconds(SettleSeconds);
            Host.Current.Capture(Post);
        }

        void Post(byte[]? png)
        {
            if (png is null) OnPosted(null);
            else Network.PostPhoto(png, msg, OnPosted);
        }

        void OnPosted(string? place)
        {
            if (place is not null)
            {
                onSuccess(place);
                return;
            }

            shareButton.OnCanceled();
            UiWinSimpleNotification.CreateA1(ConstString.UI_FailureText);
        }
    }
}
