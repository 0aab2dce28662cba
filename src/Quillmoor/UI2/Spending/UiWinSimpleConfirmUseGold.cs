namespace Quillmoor;

public sealed class UiWinSimpleConfirmUseGold : UiWinSimpleConfirmUse
{
    public CheckCost GoldCost => Cost;

    public static UiWinSimpleConfirmUseGold Create(int cost, string message, Action? okHandler, Action? cancelHandler) =>
        Open<UiWinSimpleConfirmUseGold>(
            UiWindowStack.WinPrefabPath_PopUp_UseGold, ConstString.UI_UseGoldMessageTemplate, cost, message, okHandler, cancelHandler);

    [Layout(UiWindowStack.WinPrefabPath_PopUp_UseGold)]
    private static SceneObject Layout() => Form(new UiWinSimpleConfirmUseGold(), CostType.Gold);
}
