/*
 * Asks who is to cook a recipe and how many batches. Create runs Init before Show, since Init sets
 * the recipe from which the costs are read, and turns off clicks on the product icon in between.
 */
namespace Quillmoor;

public sealed class UiWinPopUpSelectCookWorker() : ProductionStartPopUp(Workshop.Restaurant)
{
    public static UiWinPopUpSelectCookWorker Create(RestaurantSpec spec, IEnumerable<HeroData>? workers)
    {
        var window = Push<UiWinPopUpSelectCookWorker>();
        window.Init(spec, workers);
        window.TargetItemHolder.Icon.SetClickHandlerType(StandardIconClickHandler.NoClick);
        window.Show();
        return window;
    }

    [Sample]
    private static void Sample() => Create(Game.RestaurantSpecManager.GetAllSpecs()[^1], workers: null);

    [Layout("UI2/Window/Restaurant/WinPopUpSelectCookWorker")]
    private static SceneObject Layout() => new UiWinPopUpSelectCookWorker().Build();
}
