/*
 * Ties the shared confirm window to medals: Create passes the medal sentence to Open, and Layout
 * builds the form whose price sets Cost.
 */
namespace Quillmoor;

public sealed class UiWinSimpleConfirmUseMedal : UiWinSimpleConfirmUse
{
    public CheckCost MedalCost => Cost;

    public static UiWinSimpleConfirmUseMedal Create(int cost, string message, Action? okHandler, Action? cancelHandler) =>
        Open<UiWinSimpleConfirmUseMedal>(ConstString.UI_UseMedalMessageTemplate, cost, message, okHandler, cancelHandler);

    [Layout("UI2/Window/PopUp/WinSimpleConfirmUseMedal")]
    private static SceneObject Layout() => Form(new UiWinSimpleConfirmUseMedal(), CostType.Medal);
}
