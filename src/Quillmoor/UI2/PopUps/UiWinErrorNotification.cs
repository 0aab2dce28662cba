namespace Quillmoor;

/// <summary>The last word of a broken session: stops game time, and its button starts the game anew.</summary>
public sealed partial class UiWinErrorNotification : UiPopUp
{
    private const string Template = "UI2/Window/PopUp/WinErrorNotification";
    private const string TitleTemplate = "UI2/Window/PopUp/TitleScene/WinErrorNotificationForTitle";

    public SceneObject ConfirmButton;
    public Label ConfirmButtonLabel;

    /// <summary>Null once an error popup has been shown: only the first one of a session counts.</summary>
    public static UiWinErrorNotification? Create(string? title, string message)
    {
        if (Game.IsExit) return null;
        UiWinErrorNotification window = Push<UiWinErrorNotification>(AtlasLoader.IsUiReady ? Template : TitleTemplate);
        window.TitleLabel.Text = TitleOr(title);
        window.MessageLabel.Text = message;
        window.ConfirmButtonLabel.Text = ConstString.Confirm;
        window.Insist();
        window.Show();
        Game.IsExit = true;
        window.ConfirmButton.Active = true;
        return window;
    }

    public static UiWinErrorNotification? Create(string message) => Create(null, message);

    public void OnConfirmButtonClicked()
    {
        GameTime.Scale = 1;
        Game.RestartMainScene();
    }

    protected override void OnOpenEvent(bool isByRefresh) => GameTime.Scale = 0;
}
