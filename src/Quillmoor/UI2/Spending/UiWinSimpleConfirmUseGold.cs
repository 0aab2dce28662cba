/*
 * Ties the shared confirm window to gold: Create passes the gold sentence to Open, and Layout
 * builds the form whose price sets Cost.
 */
namespace Quillmoor;

public sealed class UiWinSimpleConfirmUseGold : UiWinSimpleConfirmUse
{
    public CheckCost GoldCost => Cost;

    public static UiWinSimpleConfirmUseGold Create(int cost, string message, Action? okHandler, Action? cancelHandler) =>
        Open<UiWinSimpleConfirmUseGold>(ConstString.UI_UseGoldMessageTemplate, cost, message, okHandler, cancelHandler);

    [Layout("UI2/Window/PopUp/WinSimpleConfirmUseGold")]
    private static SceneObject Layout() => Form(new UiWinSimpleConfirmUseGold(), CostType.Gold);
}
