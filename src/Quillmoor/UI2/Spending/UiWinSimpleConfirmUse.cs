/*
 * Holds what the confirm windows of the single currencies share. A subclass calls Open, which
 * pushes the window, fills in texts, handlers and amount, and shows it. The OK button is guarded
 * by the costs given to Form; both answers end in Dismiss, each with its own handler.
 */
namespace Quillmoor;

/// <summary>Asks before something is spent, and lets the answer through only if it can be paid. Paying is left to the caller's handler.</summary>
public abstract partial class UiWinSimpleConfirmUse : UiPopUp, IConditionCheckTarget, IOwnedThingsView, IWantsToBeRead
{
    /// <summary>Introduces the price.</summary>
    public Label UseMessageTemplateLabel;
    public Label ConfirmButtonLabel;
    public Label CancelButtonLabel;
    public Sprite ConfirmButtonSprite;
    public SceneObject ConfirmButton;
    public CheckCost Cost;
    private Action? okHandler, cancelHandler;

    protected virtual bool TakesBackKey => false;

    /// <summary>
    /// Decides only how the OK button looks. The press is guarded by the costs given to Form, so an
    /// override here must match that list.
    /// </summary>
    protected virtual bool CanPay => Cost.CanPass();

    /// <summary>The button stays pressable: it then tells what is lacking.</summary>
    public void RefreshConfirmButtonSprite()
    {
        if (CanPay) ButtonSpriteProcedure.SetOkButtonSprite(ConfirmButtonSprite);
        else ButtonSpriteProcedure.SetDisabledButtonSprite(ConfirmButtonSprite);
    }

    public void ConditionCheckSuccessHandler() => Dismiss(okHandler, TakesBackKey);

    public void OnClicked_Cancel() => Dismiss(cancelHandler, TakesBackKey);

    public virtual void ReadAgain() => RefreshConfirmButtonSprite();

    protected static T Open<T>(string sentence, int cost, string message, Action? okHandler, Action? cancelHandler)
        where T : UiWinSimpleConfirmUse
    {
        T window = Push<T>();
        window.TitleLabel.Text = ConstString.UI_PopUp_NotificationTitle;
        window.UseMessageTemplateLabel.Text = sentence;
        window.MessageLabel.Text = message;
        window.okHandler = okHandler;
        window.cancelHandler = cancelHandler;
        window.ConfirmButtonLabel.Text = ConstString.Confirm;
        window.CancelButtonLabel.Text = ConstString.Cancel;
        window.Cost.SetAmount(cost);
        // Comes after SetAmount, because CanPay asks Cost about the amount.
        window.RefreshConfirmButtonSprite();
        window.Show();
        // Back acts as Cancel. The same flag goes to Dismiss with either answer, so it must not
        // change while the window is open.
        if (window.TakesBackKey) window.BindBackKey(window.OnClicked_Cancel);
        return window;
    }
}
