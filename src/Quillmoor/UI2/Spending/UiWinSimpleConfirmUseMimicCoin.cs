/*
 * Ties the shared confirm window to the currency that CostType calls InfiniteCoin: Create passes
 * the sentence to Open, and Layout builds the price that sets Cost.
 */
namespace Quillmoor;

public sealed class UiWinSimpleConfirmUseMimicCoin : UiWinSimpleConfirmUse
{
    public CheckCost MimicCoinCost => Cost;

    public static UiWinSimpleConfirmUseMimicCoin Create(int cost, string message, Action? okHandler, Action? cancelHandler) =>
        Open<UiWinSimpleConfirmUseMimicCoin>(ConstString.UI_UseMimicCoinMessageTemplate, cost, message, okHandler, cancelHandler);

    [Layout("UI2/Window/PopUp/WinSimpleConfirmUseMimicCoin")]
    private static SceneObject Layout() => Form(new UiWinSimpleConfirmUseMimicCoin(), CostType.InfiniteCoin);
}
