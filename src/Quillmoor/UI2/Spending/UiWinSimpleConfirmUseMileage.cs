namespace Quillmoor;

public sealed class UiWinSimpleConfirmUseMileage : UiWinSimpleConfirmUse
{
    public CheckCost MileageCost => Cost;

    public static UiWinSimpleConfirmUseMileage Create(int cost, string message, Action? okHandler, Action? cancelHandler) =>
        Open<UiWinSimpleConfirmUseMileage>(
            UiWindowStack.WinPrefabPath_PopUp_UseMileage, ConstString.UI_UseMileageMessageTemplate, cost, message, okHandler, cancelHandler);

    [Layout(UiWindowStack.WinPrefabPath_PopUp_UseMileage)]
    private static SceneObject Layout() => Form(new UiWinSimpleConfirmUseMileage(), CostType.Mileage);

    [Sample]
    private static void Sample() => Create(600, ConstString.UI_Gacha_ConfirmRandomHireHeroByGemMsg, null, null);
}
