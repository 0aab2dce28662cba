namespace Quillmoor;

public sealed class UiWinPopUpSelectCookWorker() : ProductionStartPopUp(Workshop.Restaurant)
{
    public static UiWinPopUpSelectCookWorker Create(RestaurantSpec spec, IEnumerable<HeroData>? workers)
    {
        var window = Push<UiWinPopUpSelectCookWorker>(UiWindowStack.WinPrefabPath_SelectCookWorker);
        window.Init(spec, workers);
        window.TargetItemHolder.Icon.SetClickHandlerType(StandardIconClickHandler.NoClick);
        window.Show();
        return window;
    }

    [Sample]
    private static void Sample() => Create(Game.RestaurantSpecManager.GetAllSpecs()[^1], workers: null);

    [Layout(UiWindowStack.WinPrefabPath_SelectCookWorker)]
    private static SceneObject Layout() => new UiWinPopUpSelectCookWorker().Build();
}
