/*
 * Asks before gems are spent, with the usual sentence and message or with a custom message in
 * their place. Create lets Open fill the shared parts and then chooses which labels are visible;
 * the price shows in both cases.
 */
namespace Quillmoor;

public sealed class UiWinSimpleConfirmUseGem : UiWinSimpleConfirmUse
{
    public Label MessageLabelCustom;

    public CheckCost GemCost => Cost;

    protected override bool TakesBackKey => true;

    /// <param name="useCustom">The message stands alone, without the sentence about the price.</param>
    public static UiWinSimpleConfirmUseGem Create(int cost, string message, Action? okHandler, Action? cancelHandler, bool useCustom = false)
    {
        UiWinSimpleConfirmUseGem window = Open<UiWinSimpleConfirmUseGem>(
            ConstString.UI_UseGemMessageTemplate, cost, message, okHandler, cancelHandler);
        // Both labels get the text, but only one is visible: useCustom true hides the normal
        // message and the sentence, false hides the custom one.
        window.MessageLabelCustom.Text = message;
        window.MessageLabelCustom.Owner.Active = useCustom;
        window.MessageLabel.Owner.Active = window.UseMessageTemplateLabel.Owner.Active = !useCustom;
        return window;
    }

    [Layout("UI2/Window/PopUp/WinSimpleConfirmUseGem")]
    private static SceneObject Layout()
    {
        UiWinSimpleConfirmUseGem win = new();
        return Form(win, CostType.Gem, Kit.Message("Custom message").Into(out win.MessageLabelCustom).Hidden());
    }
}
