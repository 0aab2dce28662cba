namespace Quillmoor;

public sealed class UiWinPopUpSelectAlchemyWorker() : ProductionStartPopUp(Workshop.AlchemyRoom)
{
    public static UiWinPopUpSelectAlchemyWorker Create(AlchemySpec spec, IEnumerable<HeroData>? workers)
    {
        var window = Push<UiWinPopUpSelectAlchemyWorker>(UiWindowStack.WinPrefabPath_SelectAlchemyWorker);
        window.Init(spec, workers);
        window.Show();
        return window;
    }

    [Sample]
    private static void Sample() => Create(Game.AlchemySpecManager.GetAllSpecs()[^1], workers: null);

    [Layout(UiWindowStack.WinPrefabPath_SelectAlchemyWorker)]
    private static SceneObject Layout() => new UiWinPopUpSelectAlchemyWorker().Build();
}
