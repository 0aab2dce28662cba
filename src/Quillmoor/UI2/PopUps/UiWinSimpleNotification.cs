/*
 * Shows a message with one button, or returns the equal notification that is already on the window
 * stack. The overloads fill in defaults and end in the five-argument CreateA1. The button and the
 * back key both go through OnClicked_OK, so the handler runs either way.
 */
namespace Quillmoor;

/// <summary>A message with one button.</summary>
public sealed partial class UiWinSimpleNotification : UiPopUp
{
    private const string Template = "UI2/Window/PopUp/WinSimpleNotification";
    private const string TitleTemplate = "UI2/Window/PopUp/TitleScene/WinSimpleNotificationForTitle";

    public Label ButtonLabel;
    private Action? okHandler;
    /// <summary>
    /// Kept as it was passed in, so that IsSame can compare it with the next message.
    /// </summary>
    private string message = "";

    /// <summary>The one that is open, if it says and does the same: a server that refuses everything would pile them up.</summary>
    public static UiWinSimpleNotification CreateA1(string? title, string message, string buttonLabel, Action? handler, bool hideBack)
    {
        if (MainUiConnector.Instance.WindowStack.FindWindow<UiWinSimpleNotification>(IsSame) is { } same) return same;
        UiWinSimpleNotification window = Push<UiWinSimpleNotification>(AtlasLoader.IsUiReady ? Template : TitleTemplate, hideBack);
        window.TitleLabel.Text = TitleOr(title);
        window.SetMessage(window.message = message);
        window.ButtonLabel.Text = buttonLabel;
        window.okHandler = handler;
        window.BindBackKey(window.OnClicked_OK);
        window.Show();
        return window;

        // The title is compared as displayed, so a null title matches a window that shows what
        // TitleOr makes of null. Delegates are equal if target and method are: the same method of
        // the same object matches, but a lambda that captures new variables at each call does not,
        // and opens another window.
        bool IsSame(UiWinSimpleNotification open) =>
            open.message == message && open.TitleLabel.Text == TitleOr(title) && Equals(open.okHandler, handler);
    }

    public static UiWinSimpleNotification CreateA1(string message, Action? handler = null) =>
        CreateA1(null, message, ConstString.Confirm, handler, true);

    /// <summary>
    /// Two strings are title and message here; with a handler as third argument they are message
    /// and button label.
    /// </summary>
    public static UiWinSimpleNotification CreateA1(string title, string message) => CreateA1(title, message, ConstString.Confirm, null, true);

    public static UiWinSimpleNotification CreateA1(string message, string buttonLabel, Action? handler) =>
        CreateA1(null, message, buttonLabel, handler, true);

    /// <summary>The window below stays visible.</summary>
    public static UiWinSimpleNotification CreateForMaxLevelHero(string message) => CreateA1(null, message, ConstString.Confirm, null, false);

    public void OnClicked_OK() => Dismiss(okHandler);

    protected override void PlayOpeningSound() => UiSoundManager.Instance?.PlayNotice();
}
