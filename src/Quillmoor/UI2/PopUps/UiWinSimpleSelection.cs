/*
 * Offers two actions and a way out, each with an optional handler. CreateB2 stores the three
 * handlers before the window is shown, and each click method passes its own one to Dismiss, so one
 * answer never runs another's handler.
 */
namespace Quillmoor;

/// <summary>A choice between two things, or neither.</summary>
public sealed partial class UiWinSimpleSelection : UiPopUp, IWantsToBeRead
{
    public Label LeftText;
    public Label RightText;
    private Action? leftHandler, rightHandler, cancleHandler;

    public static UiWinSimpleSelection CreateB2(
        string? title, string message, string leftText, Action? leftHandler, string rightText, Action? rightHandler, Action? cancleHandler)
    {
        UiWinSimpleSelection window = Push<UiWinSimpleSelection>();
        window.TitleLabel.Text = TitleOr(title);
        window.SetMessage(message);
        window.LeftText.Text = leftText;
        window.RightText.Text = rightText;
        window.leftHandler = leftHandler;
        window.rightHandler = rightHandler;
        window.cancleHandler = cancleHandler;
        window.Show();
        return window;
    }

    /// <summary>
    /// CreateB2 binds no back key, so these three ask Dismiss not to reset one.
    /// </summary>
    public void OnClicked_Left() => Dismiss(leftHandler, resetsBackKey: false);

    public void OnClicked_Right() => Dismiss(rightHandler, resetsBackKey: false);

    public void OnClicked_Cancle() => Dismiss(cancleHandler, resetsBackKey: false);
}
