namespace Quillmoor;

/// <summary>The ways in, for a player who has not chosen one yet.</summary>
public sealed partial class UIWinSelectLoginTypeGoogle : UiWindow
{
    public Label TitleLabel;
    public Label GusetLoginLabel;
    public Label GoogleSocialLoginLabel;
    public Label FacebookLoginLabel;
    public Label DataTransferLoginLabel;

    /// <summary>Says why the buttons below it are switched off.</summary>
    public Label NotAvailableLabel;

    public Button GoogleButton, FacebookButton;
    private Action? socialHandler, localHandler, facebookHandler, dataTransferHandler, cancelHandler;

    public static UIWinSelectLoginTypeGoogle Create(
        Action socialHandler, Action localHandler, Action fbHandler, Action dataTransferHandler, Action cancelHandler)
    {
        UIWinSelectLoginTypeGoogle window = MainUiConnector.Instance.WindowStack.PushWindow<UIWinSelectLoginTypeGoogle>(
            UiWindowStack.WinPrefabPath_SelectLoginTypeGoogle);
        (window.socialHandler, window.localHandler, window.facebookHandler) = (socialHandler, localHandler, fbHandler);
        (window.dataTransferHandler, window.cancelHandler) = (dataTransferHandler, cancelHandler);
        window.TitleLabel.Text = TitleTexts.WhoIsThere;
        window.GusetLoginLabel.Text = ConstString.UI_GameStart;
        window.GoogleSocialLoginLabel.Text = ConstString.UI_GameStartWithGoogle;
        window.FacebookLoginLabel.Text = ConstString.UI_GameStartWithFacebook;
        window.DataTransferLoginLabel.Text = ConstString.UI_GameStartWithDataTransfer;
        window.GoogleButton.Enabled = PlatformAccountProcedure.GameServices.IsAvailable;
        window.FacebookButton.Enabled = PlatformAccountProcedure.SocialNetwork.IsInitialized;
        window.NotAvailableLabel.Text = window.GoogleButton.Enabled || window.FacebookButton.Enabled ? "" : TitleTexts.NotAvailableHere;
        window.Show();
        ExternalInputController.Instance?.SetEscapeKeyEvent(window.OnButtonClicked_Base_Close, window);
        return window;
    }

    public override void OnButtonClicked_Base_Close() => Choose(cancelHandler);

    private void OnGuestClicked()
    {
        if (ClientConstants.RefusedDeviceIdentifier.Length > 0 && ClientConstants.RefusedDeviceIdentifier == DeviceIdentifier.Get())
            UiWinSimpleNotification.CreateA1(ConstString.UI_LocalLoginNotAccepted);
        else
            Choose(localHandler);
    }

    private void OnGoogleClicked() => Choose(socialHandler);

    private void OnFacebookClicked() => Choose(facebookHandler);

    private void OnDataTransferClicked() => Choose(dataTransferHandler);

    private void Choose(Action? handler)
    {
        if (CurrentState != WindowState.Open) return;
        ExternalInputController.Instance?.ResetEscapeKeyEvent();
        Hide();
        handler?.Invoke();
    }
}
