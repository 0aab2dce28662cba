/*
 * Shows the ways in and runs the one handler that the player's choice stands for. A subclass calls
 * Open, which pushes the window, stores the handlers, fills in texts and shows it. Clicks, the
 * close button and the escape key then all meet in Choose, which closes the window before it goes
 * on.
 */
namespace Quillmoor;

/// <summary>The ways in, for a player who has not chosen one yet. Phones differ in the game service that they come with.</summary>
public abstract partial class UIWinSelectLoginType : UiWindow
{
    public Label TitleLabel;
    public Label GusetLoginLabel;
    public Label FacebookLoginLabel;
    public Label DataTransferLoginLabel;

    /// <summary>Says why the buttons below it are switched off.</summary>
    public Label NotAvailableLabel;

    public Button SocialButton, FacebookButton;
    protected Label SocialLoginLabel = null!;
    private Action? socialHandler, localHandler, facebookHandler, dataTransferHandler, cancelHandler;

    public override void OnButtonClicked_Base_Close() => Choose(cancelHandler);

    protected static T Open<T>(
        string socialText, Action socialHandler, Action localHandler, Action fbHandler, Action dataTransferHandler, Action cancelHandler)
        where T : UIWinSelectLoginType
    {
        T window = Push<T>();
        window.socialHandler = socialHandler;
        window.localHandler = localHandler;
        window.facebookHandler = fbHandler;
        window.dataTransferHandler = dataTransferHandler;
        window.cancelHandler = cancelHandler;
        window.TitleLabel.Text = TitleTexts.WhoIsThere;
        window.GusetLoginLabel.Text = ConstString.UI_GameStart;
        window.SocialLoginLabel.Text = socialText;
        window.FacebookLoginLabel.Text = ConstString.UI_GameStartWithFacebook;
        window.DataTransferLoginLabel.Text = ConstString.UI_GameStartWithDataTransfer;
        // Read once, here: a service that becomes available while the window is open stays
        // switched off in it.
        window.SocialButton.Enabled = PlatformAccountProcedure.GameServices.IsAvailable;
        window.FacebookButton.Enabled = PlatformAccountProcedure.SocialNetwork.IsInitialized;
        // The note is empty as soon as one of the two buttons works.
        window.NotAvailableLabel.Text = window.SocialButton.Enabled || window.FacebookButton.Enabled ? "" : TitleTexts.NotAvailableHere;
        window.Show();
        // Escape counts as closing, so cancelHandler runs and the title can take a touch again.
        ExternalInputController.Instance?.SetEscapeKeyEvent(window.OnButtonClicked_Base_Close, window);
        return window;
    }

    private void OnGuestClicked()
    {
        // An empty refused identifier refuses nobody. A refused device gets a notice and the
        // window stays open for another choice.
        if (ClientConstants.RefusedDeviceIdentifier.Length > 0 && ClientConstants.RefusedDeviceIdentifier == DeviceIdentifier.Known)
            UiWinSimpleNotification.CreateA1(ConstString.UI_LocalLoginNotAccepted);
        else
            Choose(localHandler);
    }

    private void OnSocialClicked() => Choose(socialHandler);

    private void OnFacebookClicked() => Choose(facebookHandler);

    private void OnDataTransferClicked() => Choose(dataTransferHandler);

    private void Choose(Action? handler)
    {
        // A press in any other state is dropped.
        if (CurrentState != WindowState.Open) return;
        // The escape key is released and the window hidden first, because a handler may open a
        // window of its own, as the guest's warning does.
        ExternalInputController.Instance?.ResetEscapeKeyEvent();
        Hide();
        handler?.Invoke();
    }
}
