namespace Quillmoor;

public sealed class UiWinSimpleConfirmUseMimicCoin : UiWinSimpleConfirmUse
{
    public CheckCost MimicCoinCost => Cost;

    public static UiWinSimpleConfirmUseMimicCoin Create(int cost, string message, Action? okHandler, Action? cancelHandler) =>
        Open<UiWinSimpleConfirmUseMimicCoin>(
            UiWindowStack.WinPrefabPath_PopUp_UseMimicCoin, ConstString.UI_UseMimicCoinMessageTemplate, cost, message, okHandler, cancelHandler);

    [Layout(UiWindowStack.WinPrefabPath_PopUp_UseMimicCoin)]
    private static SceneObject Layout() => Form(new UiWinSimpleConfirmUseMimicCoin(), CostType.InfiniteCoin);
}
