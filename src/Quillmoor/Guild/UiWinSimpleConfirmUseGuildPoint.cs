/*
 * Shows a price in guild points with a message and two answers. Create fills the texts, keeps the
 * two handlers and shows the popup; each button then dismisses it and hands over its own handler.
 * Nothing is spent here, so the actual purchase belongs in okHandler.
 */
namespace Quillmoor;

/// <summary>Asks before guild points are spent. Whether the guild has them is the caller's concern.</summary>
public sealed class UiWinSimpleConfirmUseGuildPoint : UiPopUp
{
    public Label UseMessageTemplateLabel, GuildPointCostLabel, ConfirmButtonLabel, CancelButtonLabel;

    /// <summary>
    /// Either may be null, as in the sample, when an answer needs no further action.
    /// </summary>
    private Action? okHandler, cancelHandler;

    public static UiWinSimpleConfirmUseGuildPoint Create(int cost, string message, Action? okHandler, Action? cancelHandler)
    {
        UiWinSimpleConfirmUseGuildPoint window = Push<UiWinSimpleConfirmUseGuildPoint>();
        window.TitleLabel.Text = ConstString.UI_PopUp_NotificationTitle;
        window.UseMessageTemplateLabel.Text = ConstString.UI_UseGuildPointMessageTemplate;
        window.MessageLabel.Text = message;
        // Groups the digits by the current culture and drops decimals: 12500 becomes 12,500 in
        // English.
        window.GuildPointCostLabel.Text = $"{cost:n0}";
        window.ConfirmButtonLabel.Text = ConstString.Confirm;
        window.CancelButtonLabel.Text = ConstString.Cancel;
        // The handlers are stored before Show, so that they are in place when a button can be
        // pressed.
        window.okHandler = okHandler;
        window.cancelHandler = cancelHandler;
        window.Show();
        return window;
    }

    /// <summary>
    /// The handler goes to Dismiss instead of being called here, which leaves closing and calling
    /// to one place for both answers.
    /// </summary>
    public void OnClicked_Confirm() => Dismiss(okHandler, resetsBackKey: false);

    public void OnClicked_Cancel() => Dismiss(cancelHandler, resetsBackKey: false);

    [Sample]
    private static void Sample() => Create(12_500, string.Format(ConstString.UI_GuildShopPurchaseFormat, ConstString.Gem), null, null);

    [Layout("UI2/Window/PopUp/WinSimpleConfirmUseGuildPoint")]
    private static SceneObject Layout()
    {
        UiWinSimpleConfirmUseGuildPoint win = new();
        return Form(win,
            Kit.Message("Sentence", 21, Hue.Second).Into(out win.UseMessageTemplateLabel),
            Kit.Purse("Price", 160, "token").Into(out win.GuildPointCostLabel),
            Kit.Answers(
                Kit.Answer("Cancel", Tone.Wood, win.OnClicked_Cancel).Into(out win.CancelButtonLabel),
                Kit.Answer("OK", Tone.Leaf, win.OnClicked_Confirm).Into(out win.ConfirmButtonLabel)));
    }
}
