/*
 * Asks a question and runs one of two optional handlers, depending on the button. The other
 * factories end in CreateB1, which fills the window and stores the handlers before showing it; the
 * click methods then pass the matching handler to Dismiss.
 */
namespace Quillmoor;

/// <summary>A question with two buttons.</summary>
public sealed partial class UiWinSimpleConfirm : UiPopUp, IWantsToBeRead
{
    private const string Template = "UI2/Window/PopUp/WinSimpleConfirm";
    private const string TitleTemplate = "UI2/Window/PopUp/TitleScene/WinSimpleConfirmForTitle";

    public Label ConfirmButtonLabel;
    public Label CancelButtonLabel;
    public Sprite ConfirmButtonSprite;
    public Sprite CancelButtonSprite;
    private Action? okHandler, cancelHandler;

    public static UiWinSimpleConfirm CreateB1(string message, Action? okHandler = null, Action? cancelHandler = null)
    {
        // Until the UI atlases are ready, the title scene's template is used instead.
        UiWinSimpleConfirm window = Push<UiWinSimpleConfirm>(AtlasLoader.IsUiReady ? Template : TitleTemplate);
        window.TitleLabel.Text = ConstString.UI_PopUp_NotificationTitle;
        window.SetMessage(message);
        window.okHandler = okHandler;
        window.cancelHandler = cancelHandler;
        window.ConfirmButtonLabel.Text = ConstString.Confirm;
        window.CancelButtonLabel.Text = ConstString.Cancel;
        // The back key counts as Cancel only if the caller gave a cancel handler; otherwise this
        // method leaves the key unbound.
        if (cancelHandler is not null) window.BindBackKey(window.OnClicked_Cancel);
        window.Show();
        return window;
    }

    public static UiWinSimpleConfirm CreateLogoutPopup(string message, Action? okHandler, Action? cancelHandler) =>
        CreateB1(message, okHandler, cancelHandler);

    /// <summary>
    /// OK leads to the gem page of the shop; Cancel has no handler.
    /// </summary>
    public static UiWinSimpleConfirm CreateNotEnoughGemPopUp() =>
        CreateB1(ConstString.UI_NotEnoughGemSoThenWouldYouWantToBuyGemMsg, () => UiWinCashShop.Create(ShopPageType.GemChargeShop));

    public void SetMessageColor(Color color) => MessageLabel.Color = color;

    public void OnClicked_OK() => Dismiss(okHandler);

    public void OnClicked_Cancel() => Dismiss(cancelHandler);
}
