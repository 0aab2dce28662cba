/*
 * Reports a gain with an icon and an amount. The public factories choose the icon and, in their
 * short forms, the sale message without a handler; the private Create fills and shows the window.
 * Every close ends in RunHandler, reached through Hide or through OnClosedEvent, and the handler
 * field is emptied there so that the second way finds nothing left.
 */
namespace Quillmoor;

/// <summary>Says how much of a currency was gained. Its handler runs however it is closed, and before it leaves the stack.</summary>
public sealed partial class WinAmountOfGoodsGained : UiPopUp
{
    public Label ButtonLabel;
    public Sprite GoodsIcon;
    public Label CountLabel;
    private Action? okHandler;

    public static WinAmountOfGoodsGained CreateGem(string message, int count, Action? okHandler) =>
        Create(message, ClientConstants.UI_SpriteName_GemIcon, count, okHandler);

    public static WinAmountOfGoodsGained CreateGold(string message, int count, Action? okHandler) =>
        Create(message, ClientConstants.UI_SpriteName_CoinIcon, count, okHandler);

    public static WinAmountOfGoodsGained CreateStamina(string message, int count, Action? okHandler) =>
        Create(message, ClientConstants.UI_SpriteName_Stamina, count, okHandler);

    public static WinAmountOfGoodsGained CreateMileage(string message, int count, Action? okHandler) =>
        Create(message, ClientConstants.UI_SpriteName_MileageIcon, count, okHandler);

    public static WinAmountOfGoodsGained CreateMimicCoin(string message, int count, Action? okHandler) =>
        Create(message, ClientConstants.UI_SpriteName_MimicCoinIcon, count, okHandler);

    public static WinAmountOfGoodsGained CreateGem(int count) => CreateGem(ConstString.UI_SellItem_Result, count, null);

    public static WinAmountOfGoodsGained CreateGold(int count) => CreateGold(ConstString.UI_SellItem_Result, count, null);

    public static WinAmountOfGoodsGained CreateMimicCoin(int count) => CreateMimicCoin(ConstString.UI_SellItem_Result, count, null);

    /// <summary>
    /// The handler isn't passed on here, because Hide runs it.
    /// </summary>
    public void OnClicked_OK() => Hide();

    public override void Hide()
    {
        // In any other state the call does nothing, so a second tap while the window is closing
        // has no effect.
        if (CurrentState != WindowState.Open) return;

        RunHandler();
        // The handler may already have taken this window off the stack; hiding it again is then
        // skipped.
        if (IsInStack) base.Hide();
    }

    /// <summary>A window below may have taken it along.</summary>
    protected override void OnClosedEvent() => RunHandler();

    /// <summary>Once, although the handler may close windows itself, this one among them.</summary>
    private void RunHandler()
    {
        (Action? handler, okHandler) = (okHandler, null);
        // The field is null by now, so if the handler closes this window, the nested call runs
        // nothing.
        handler?.Invoke();
    }

    private static WinAmountOfGoodsGained Create(string message, string iconName, int count, Action? okHandler)
    {
        WinAmountOfGoodsGained window = Push<WinAmountOfGoodsGained>();
        window.TitleLabel.Text = ConstString.UI_PopUp_NotificationTitle;
        window.MessageLabel.Text = message;
        window.ButtonLabel.Text = ConstString.Confirm;
        window.GoodsIcon.SpriteName = iconName;
        // Groups by thousands in the player's culture: 12500 becomes "12,500" in US English, and 0
        // stays "0".
        window.CountLabel.Text = count.ToString("#,##0", CultureInfo.CurrentCulture);
        window.okHandler = okHandler;
        window.Show();
        return window;
    }
}
