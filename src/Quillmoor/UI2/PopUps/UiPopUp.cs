namespace Quillmoor;

/// <summary>What the common popups share: a title, a message, and dismissing before the caller's handler runs.</summary>
public abstract partial class UiPopUp : UiWindow
{
    public Label TitleLabel;
    public Label MessageLabel;

    /// <summary>Null for a popup that the back key only closes.</summary>
    public Action? BackKeyHandler { get; private set; }

    /// <summary>
    /// The game can't go on without its answer: it stays until then, and no scene, shield or indicator keeps anybody from its button.
    /// </summary>
    public void Insist()
    {
        MustBeAnswered = true;
        WindowStack.PutAboveEverything(this);
    }

    protected static string TitleOr(string? title) => string.IsNullOrEmpty(title) ? ConstString.UI_PopUp_NotificationTitle : title;

    protected void SetMessage(string message)
    {
        MessageLabel.Text = message;
        BBCodeProcedure.ReconfigureBBCodeWithinColor(MessageLabel);
    }

    protected void BindBackKey(Action handler)
    {
        BackKeyHandler = handler;
        ExternalInputController.Instance?.SetEscapeKeyEvent(handler, this);
    }

    /// <summary>The window has left the stack when the handler runs, so that it can open the next one.</summary>
    protected void Dismiss(Action? handler, bool resetsBackKey = true)
    {
        if (CurrentState != WindowState.Open || !IsInStack) return;
        if (resetsBackKey) ExternalInputController.Instance?.ResetEscapeKeyEvent();
        Hide();
        handler?.Invoke();
    }
}
