namespace Quillmoor;

public sealed class UiWinSimpleConfirmUseMedal : UiWinSimpleConfirmUse
{
    public CheckCost MedalCost => Cost;

    public static UiWinSimpleConfirmUseMedal Create(int cost, string message, Action? okHandler, Action? cancelHandler) =>
        Open<UiWinSimpleConfirmUseMedal>(
            UiWindowStack.WinPrefabpath_PopUp_UseMedal, ConstString.UI_UseMedalMessageTemplate, cost, message, okHandler, cancelHandler);

    [Layout(UiWindowStack.WinPrefabpath_PopUp_UseMedal)]
    private static SceneObject Layout() => Form(new UiWinSimpleConfirmUseMedal(), CostType.Medal);
}
