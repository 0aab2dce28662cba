namespace Quillmoor;

public sealed class UiWinPopUpSelectAlchemyWorker() : ProductionStartPopUp(Workshop.AlchemyRoom)
{
    public static UiWinPopUpSelectAlchemyWorker Create(AlchemySpec spec, List<HeroData>? partyMembers)
    {
        var window = Push<UiWinPopUpSelectAlchemyWorker>(UiWindowStack.WinPrefabPath_SelectAlchemyWorker);
        window.Init(spec, partyMembers);
        window.Show();
        return window;
    }

    [Sample]
    private static void Sample() => Create(Game.AlchemySpecManager.GetAllSpecs()[^1], partyMembers: null);

    [Layout(UiWindowStack.WinPrefabPath_SelectAlchemyWorker)]
    private static SceneObject Layout() => new UiWinPopUpSelectAlchemyWorker().Build();
}
