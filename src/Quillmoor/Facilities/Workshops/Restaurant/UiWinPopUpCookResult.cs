namespace Quillmoor;

public sealed class UiWinPopUpCookResult() : ProductionResultPopUp(Workshop.Restaurant)
{
    public static UiWinPopUpCookResult Create(RestaurantLabor work, ItemInstance item)
    {
        var window = Push<UiWinPopUpCookResult>(UiWindowStack.WinPrefabPath_CookResult);
        window.Open(work, item, ConstString.UI_PopUp_NotificationTitle, ConstString.UI_CookMasteryIncreased);
        return window;
    }

    [Sample]
    private static void Sample()
    {
        RestaurantSpec recipe = Game.RestaurantSpecManager.GetAllSpecs()[^1];
        Create(new() { SpecIndex = recipe.Key }, SampleProductOf(recipe));
    }

    [Layout(UiWindowStack.WinPrefabPath_CookResult)]
    private static SceneObject Layout() => new UiWinPopUpCookResult().Build();
}
