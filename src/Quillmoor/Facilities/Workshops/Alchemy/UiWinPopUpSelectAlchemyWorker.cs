/*
 * Asks who is to make an alchemy recipe and how many batches. Create runs Init before Show, since
 * Init sets the recipe from which costs and required mastery are read.
 */
namespace Quillmoor;

public sealed class UiWinPopUpSelectAlchemyWorker() : ProductionStartPopUp(Workshop.AlchemyRoom)
{
    public static UiWinPopUpSelectAlchemyWorker Create(AlchemySpec spec, IEnumerable<HeroData>? workers)
    {
        var window = Push<UiWinPopUpSelectAlchemyWorker>();
        window.Init(spec, workers);
        window.Show();
        return window;
    }

    [Sample]
    private static void Sample() => Create(Game.AlchemySpecManager.GetAllSpecs()[^1], workers: null);

    [Layout("UI2/Window/AlchemyRoom/WinPopUpSelectAlchemyWorker")]
    private static SceneObject Layout() => new UiWinPopUpSelectAlchemyWorker().Build();
}
