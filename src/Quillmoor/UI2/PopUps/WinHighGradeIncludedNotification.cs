/*
 * Warns about precious things in one text and asks for confirmation in another. Create fills both
 * texts and stores the handlers before showing the window, and the two buttons pass the matching
 * handler to Dismiss. The layout stands in the same class and fills the label fields that Create
 * relies on.
 */
namespace Quillmoor;

/// <summary>Names what is precious and asks whether it should go.</summary>
public sealed class WinHighGradeIncludedNotification : UiPopUp, IWantsToBeRead
{
    public Label GradeIncludedMessageLabel;
    public Label ConfirmButtonLabel;
    public Label CancelButtonLabel;

    /// <summary>
    /// Read when the button is clicked, so a handler that is replaced after Create still takes
    /// effect. Null is allowed.
    /// </summary>
    public Action? OkHandler { get; set; }

    public Action? CancelHandler { get; set; }

    public static WinHighGradeIncludedNotification Create(string notification, string confirmation, Action? okHandler, Action? cancelHandler)
    {
        WinHighGradeIncludedNotification window = Push<WinHighGradeIncludedNotification>();
        window.TitleLabel.Text = ConstString.UI_PopUp_NotificationTitle;
        window.GradeIncludedMessageLabel.Text = notification;
        // The question goes to the common message row, while the warning has its own label above
        // it.
        window.MessageLabel.Text = confirmation;
        window.ConfirmButtonLabel.Text = ConstString.Confirm;
        window.CancelButtonLabel.Text = ConstString.Cancel;
        window.OkHandler = okHandler;
        window.CancelHandler = cancelHandler;
        window.Show();
        return window;
    }

    public static void ShowBuyGemPage() => UiWinCashShop.Create(ShopPageType.GemChargeShop);

    public void OnClicked_OK() => Dismiss(OkHandler, resetsBackKey: false);

    public void OnClicked_Cancel() => Dismiss(CancelHandler, resetsBackKey: false);

    [Layout("UI2/Window/PopUp/WinHighGradeIncludedNotification/WinHighGradeIncludedNotification")]
    private static SceneObject Layout()
    {
        WinHighGradeIncludedNotification win = new();
        // No close action is given here, unlike in the selection popup, so the layout wires only
        // its two buttons to an answer.
        return Kit.PopUp(win, null,
            Kit.Message("Warning", color: Hue.Heading).Into(out win.GradeIncludedMessageLabel),
            MessageRow(win),
            Kit.Answers(
                Kit.Answer("Cancel", Tone.Wood, win.OnClicked_Cancel).Into(out win.CancelButtonLabel),
                Kit.Answer("OK", Tone.Coral, win.OnClicked_OK).Into(out win.ConfirmButtonLabel))).Into(out win.TitleLabel);
    }

    /// <summary>
    /// Comes in through PreciousProcedure with one hero and an amount of 120, so the texts are made
    /// there and not here.
    /// </summary>
    [Sample]
    private static void Sample() => PreciousProcedure.ConfirmFarewell(
        [HeroSamples.Veteran()], PreciousProcedure.Amount(ConstString.Mileage, 120), () => { });
}
