namespace Quillmoor;

public sealed class UiWinPopUpSelectAlchemyWorker() : ProductionStartPopUp(Workshop.AlchemyRoom)
{
    public static UiWinPopUpSelectAlchemyWorker Create(AlchemySpec spec, ProductionLabor? former)
    {
        var window = Push<UiWinPopUpSelectAlchemyWorker>(UiWindowStack.WinPrefabPath_SelectAlchemyWorker);
        window.Init(spec, former);
        window.Show();
        return window;
    }

    [Sample]
    private static void Sample() => Create(Game.AlchemySpecManager.GetAllSpecs()[^1], former: null);

    [Layout(UiWindowStack.WinPrefabPath_SelectAlchemyWorker)]
    private static SceneObject Layout() => new UiWinPopUpSelectAlchemyWorker().Build();
}
