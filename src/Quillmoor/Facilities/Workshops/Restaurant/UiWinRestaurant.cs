/*
 * Opens the restaurant's window, which joins a recipe page and a jobs page. Layout hands the first
 * a grid builder and the second a ready item. The samples start from Create, then choose a recipe
 * or move to the jobs.
 */
namespace Quillmoor;

public sealed class UiWinRestaurant() : WorkshopWindow(Workshop.Restaurant)
{
    public static UiWinRestaurant Create() => Open<UiWinRestaurant>(MainQuestDescType.QuestVisitRestaurant);

    [Sample]
    private static void Sample() => Create();

    [Sample(Variant = "Chosen")]
    private static void ChosenSample() => Create().AvailableList.SelectSample();

    [Sample(Variant = "Working")]
    private static void WorkingSample() => Create().MoveToWorkingList();

    [Layout("UI2/Window/Restaurant/WinRestaurant")]
    private static SceneObject Layout() => new UiWinRestaurant().Build(
        new UiWinRestaurantAvailableList().Build(new UiRestaurantAvailableRow().BuildGrid),
        new UiWinRestaurantWorkingList().Build(new UiRestaurantItem().Build()));
}
