/*
 * Lets the player type a coupon code and sends it to the server. Create pushes the window, sets
 * its texts and shows it; confirming hands the code to the network with two callbacks. OnRedeemed
 * announces the gifts and refreshes the mail box, while OnRefused explains the refusals it knows
 * and leaves the rest to the default handling.
 */
namespace Quillmoor;

/// <summary>Sends a typed code. Its gifts come by mail; a refused code stays in the field to be corrected.</summary>
public sealed class WinCouponCodeEnter : UiWindow
{
    public Label TitleLabel, Description, ConfirmLabel, CancelLabel;
    public InputField CodeInput;

    public static WinCouponCodeEnter Create()
    {
        WinCouponCodeEnter window = Push<WinCouponCodeEnter>();
        window.SetTexts();
        window.Show();
        return window;
    }

    public void SetTexts()
    {
        TitleLabel.Text = ConstString.UI_WinCouponCodeEnter_Title;
        Description.Text = ConstString.UI_WinCouponCodeEnter_Desc;
        CodeInput.Placeholder = ConstString.UI_WinCouponCodeEnter_InputGuide;
        ConfirmLabel.Text = ConstString.Confirm;
        CancelLabel.Text = ConstString.Cancel;
    }

    /// <summary>
    /// Nothing closes here: the window stays open while the answer is awaited, and only the success
    /// path leads to Close.
    /// </summary>
    public void OnClicked_Confirm() => Game.Network.Coupon.GetCouponRewardsFromUserInputCode(CodeInput.Value, OnRedeemed, OnRefused);

    public void OnClicked_Cancle() => Close();

    public void Close() => Hide();

    /// <summary>
    /// The returned value tells the network code whether the failure still needs handling: NONE
    /// after a message was shown here, RunDefaultFailover for a failure type without a message of
    /// its own.
    /// </summary>
    private static FailoverActions OnRefused(ServerFailureType failure)
    {
        string? message = failure switch
        {
            ServerFailureType.InvalidCouponCode => ConstString.UI_WinCouponCodeEnter_InvalidCode,
            ServerFailureType.AlreadyReceivedCouponCode => ConstString.UI_AlreadyReceivedCoupon,
            ServerFailureType.ExpiredCouponCode => ConstString.UI_ExpiredCouponCode,
            ServerFailureType.AlreadyReceivedCouponCodeByOtherPlayer => ConstString.UI_AlreadyReceivedCouponByOtherPlayer,
            _ => null,
        };
        if (message is null) return FailoverActions.RunDefaultFailover;
        UiWinSimpleNotification.CreateA1(message);
        return FailoverActions.NONE;
    }

    [Layout("UI2/Window/Coupon/WinCouponCodeEnter")]
    private static SceneObject Layout()
    {
        // Made first, because the parts below write themselves into its fields and the buttons
        // bind to its methods.
        WinCouponCodeEnter win = new();
        return Kit.PopUp(win, close: null,
            Kit.Picture("Ticket", "ticket", 88),
            Kit.Message("Description", 25).Into(out win.Description),
            Kit.Field("Code", Kit.PopUpInside, TextRule.Code).Into(out win.CodeInput),
            Kit.Answers(
                Kit.Answer("Cancel", Tone.Wood, win.OnClicked_Cancle).Into(out win.CancelLabel),
                Kit.Answer("OK", Tone.Leaf, win.OnClicked_Confirm).Into(out win.ConfirmLabel))).Into(out win.TitleLabel);
    }

    [Sample]
    private static void Sample() => Create();

    private void OnRedeemed()
    {
        // Close is handed to the notification as its callback, whereas the mail box is updated
        // right after this call without waiting for that callback.
        UiWinSimpleNotification.CreateA1(ConstString.UI_CouponReceivedInMailBox, Close);
        Game.PlayerData.MailBox.UpdateNow();
    }
}
