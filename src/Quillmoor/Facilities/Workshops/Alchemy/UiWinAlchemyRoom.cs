/*
 * Opens the alchemy room's window, which joins a recipe page and a jobs page. Layout hands the
 * first a grid builder and the second a ready item, and the samples go through Create before they
 * change what is shown.
 */
namespace Quillmoor;

public sealed class UiWinAlchemyRoom() : WorkshopWindow(Workshop.AlchemyRoom)
{
    /// <summary>
    /// Only the recipe tab is paired with a quest check; the jobs tab is left out.
    /// </summary>
    protected override IEnumerable<(LayerTab, bool)> QuestTabs =>
        [(LayTabController.TabList[RecipeTab], IsWantedByMainQuest(PubRareRequestMissionType.Alchemy, "Available"))];

    public static UiWinAlchemyRoom Create() => Open<UiWinAlchemyRoom>(MainQuestDescType.QuestVisitAlchemy);

    [Sample]
    private static void Sample() => Create();

    [Sample(Variant = "Chosen")]
    private static void ChosenSample() => Create().AvailableList.SelectSample();

    [Sample(Variant = "Working")]
    private static void WorkingSample() => Create().MoveToWorkingList();

    [Layout("UI2/Window/AlchemyRoom/WinAlchemyRoom")]
    private static SceneObject Layout() => new UiWinAlchemyRoom().Build(
        new UiWinAlchemyAvailableList().Build(new UiAlchemyAvailableRow().BuildGrid),
        new UiWinAlchemyWorkingList().Build(new UiAlchemyItem().Build()));
}
