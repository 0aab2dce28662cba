/*
 * Shows what a finished restaurant job has made and taught. Create pushes the window and then
 * calls Open, which fills and presents it, so callers need no second step.
 */
namespace Quillmoor;

public sealed class UiWinPopUpCookResult() : ProductionResultPopUp(Workshop.Restaurant)
{
    public static UiWinPopUpCookResult Create(RestaurantLabor work, ItemInstance item, int learnt)
    {
        var window = Push<UiWinPopUpCookResult>();
        window.Open(work, item, learnt, ConstString.UI_PopUp_NotificationTitle, ConstString.UI_CookMasteryIncreased);
        return window;
    }

    [Sample]
    private static void Sample()
    {
        // Takes the last recipe of the list, which must not be empty.
        RestaurantSpec recipe = Game.RestaurantSpecManager.GetAllSpecs()[^1];
        Create(new() { SpecIndex = recipe.Key }, SampleProductOf(recipe), recipe.RewardMastery);
    }

    [Layout("UI2/Window/Restaurant/WinPopUpCookResult")]
    private static SceneObject Layout() => new UiWinPopUpCookResult().Build();
}
