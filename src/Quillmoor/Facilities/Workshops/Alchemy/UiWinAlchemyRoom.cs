namespace Quillmoor;

public sealed class UiWinAlchemyRoom() : WorkshopWindow(Workshop.AlchemyRoom)
{
    public static UiWinAlchemyRoom Create() => Open<UiWinAlchemyRoom>(UiWindowStack.WinPrefabPath_AlchemyRoom, MainQuestDescType.QuestVisitAlchemy);

    protected override void SetNotiIcon()
    {
        base.SetNotiIcon();
        LayerTab recipes = LayTabController.TabList[RecipeTab];
        Menu.Set_OnMainQuestCleared(recipes.ClearMainQuestNoti);
        if (MainQuestNotifyIconChecker.NeedMainQuestNotification(PubRareRequestPlayType.InnSuccess, PubRareRequestMissionType.Alchemy, "Available"))
            recipes.SetMainQuestNoti();
    }

    protected override void OnClosingEvent()
    {
        base.OnClosingEvent();
        Menu.Clear_OnMainQuestCleared();
    }

    [Sample]
    private static void Sample() => Create();

    [Sample(Variant = "Chosen")]
    private static void ChosenSample() => Create().AvailableList.SelectSample();

    [Sample(Variant = "Working")]
    private static void WorkingSample() => Create().MoveToWorkingList();

    [Layout(UiWindowStack.WinPrefabPath_AlchemyRoom)]
    private static SceneObject Layout() => new UiWinAlchemyRoom().Build(
        new UiWinAlchemyAvailableList().Build(new UiAlchemyAvailableRow().BuildGrid),
        new UiWinAlchemyWorkingList().Build(new UiAlchemyItem().Build()));
}
