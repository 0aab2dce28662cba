namespace Quillmoor;

public sealed class UiWinSimpleConfirmUseDungeonTicket : UiWinSimpleConfirmUse
{
    private const string Template = UiWindowStack.WinPrefabPath_PopUp_UseDungeonTicket;

    public static UiWinSimpleConfirmUseDungeonTicket Create(int cost, string message, Action? okHandler, Action? cancelHandler) =>
        Open<UiWinSimpleConfirmUseDungeonTicket>(Template, ConstString.UI_ScenarioDungeon_UseTicketTemplate, cost, message, okHandler, cancelHandler);

    [Layout(Template)]
    private static SceneObject Layout() => Form(new UiWinSimpleConfirmUseDungeonTicket(), CostType.DungeonTicket);

    [Sample]
    private static void Sample() => Create(cost: 10, string.Format(ConstString.UI_ScenarioDungeon_UseTicketConfirm, 10), null, null);
}
