/*
 * Shows the rules and runs a callback once the player has ticked the box and confirmed. Create
 * pushes the window, fills it, shows it and then stores the callback. OnAgreed flips the flag that
 * OnConfirm checks, while OnCancel leads to a warning instead of the callback. The escape key is
 * held by an empty handler until OnConfirm gives it back.
 */
namespace Quillmoor;

/// <summary>The house rules, and the box to tick before the door opens.</summary>
public sealed partial class UiWinPolicyAgreement : UiWindow
{
    public Label TitleLabel;
    public UiScrollTextBox InfoText;
    public Label AgreeLabel;
    public Label ConfirmButtonText;
    public Label CancelButtonText;
    public Sprite CheckFlagSprite;
    /// <summary>
    /// Starts false, and Init hides the tick to match. After that OnAgreed changes both together.
    /// </summary>
    private bool agreed;
    private Action? callback;

    public static UiWinPolicyAgreement Create(Action callback)
    {
        UiWinPolicyAgreement window = Push<UiWinPolicyAgreement>();
        window.Init();
        window.Show();
        window.callback = callback;
        return window;
    }

    public override void Refresh()
    {
        base.Refresh();
        // Taken again on each refresh, so the empty handler is back in place if another one was
        // set in the meantime.
        DisableBackKey();
    }

    public void OnAgreed()
    {
        agreed = !agreed;
        CheckFlagSprite.Enabled = agreed;
    }

    public void OnConfirm()
    {
        // A press while the window is in any state but Open is ignored, so it can't run the
        // callback.
        if (CurrentState != WindowState.Open) return;
        if (!agreed)
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_AgreeFlagNotChecked);
            return;
        }

        Hide();
        // Comes before the callback, so that an escape handler set by whatever the callback opens
        // is not wiped out.
        ExternalInputController.Instance?.ResetEscapeKeyEvent();
        callback?.Invoke();
    }

    /// <summary>
    /// The agreement stays open under the warning. Accepting the warning closes the whole window
    /// stack, and the callback is not run.
    /// </summary>
    public void OnCancel() =>
        UiWinSimpleConfirm.CreateB1(ConstString.UI_PolicyDisagreeWarning, MainUiConnector.Instance.WindowStack.CloseAllWindowStack);

    private void Init()
    {
        DisableBackKey();
        TitleLabel.Text = ConstString.UI_PolicyAgreementTitle;
        InfoText.Set(ConstString.UI_PolicyTerm);
        AgreeLabel.Text = ConstString.UI_PolicyAgree;
        ConfirmButtonText.Text = ConstString.Confirm;
        CancelButtonText.Text = ConstString.Cancel;
        CheckFlagSprite.Enabled = false;
    }

    /// <summary>The window is left by its buttons only.</summary>
    private void DisableBackKey() => ExternalInputController.Instance?.SetEscapeKeyEvent(() => { }, this);
}
