/*
 * Ties the shared confirm window to mileage: Create passes the mileage sentence to Open, and
 * Layout builds the form whose price sets Cost.
 */
namespace Quillmoor;

public sealed class UiWinSimpleConfirmUseMileage : UiWinSimpleConfirmUse
{
    public CheckCost MileageCost => Cost;

    public static UiWinSimpleConfirmUseMileage Create(int cost, string message, Action? okHandler, Action? cancelHandler) =>
        Open<UiWinSimpleConfirmUseMileage>(ConstString.UI_UseMileageMessageTemplate, cost, message, okHandler, cancelHandler);

    [Layout("UI2/Window/PopUp/WinSimpleConfirmUseMileage")]
    private static SceneObject Layout() => Form(new UiWinSimpleConfirmUseMileage(), CostType.Mileage);

    /// <summary>
    /// Null handlers are allowed by Create.
    /// </summary>
    [Sample]
    private static void Sample() => Create(600, ConstString.UI_Gacha_ConfirmRandomHireHeroByGemMsg, null, null);
}
