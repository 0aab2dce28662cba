/*
 * Shows what a finished alchemy job has made and taught. Create pushes the window and then calls
 * Open, which fills and presents it, so callers need no second step.
 */
namespace Quillmoor;

public sealed class UiWinPopUpAlchemyResult() : ProductionResultPopUp(Workshop.AlchemyRoom)
{
    public static UiWinPopUpAlchemyResult Create(AlchemyLabor work, ItemInstance item, int learnt)
    {
        var window = Push<UiWinPopUpAlchemyResult>();
        window.Open(work, item, learnt, ConstString.ProductComplete, ConstString.UI_AlchemyMasteryIncreased);
        return window;
    }

    [Sample]
    private static void Sample()
    {
        // Takes the last recipe of the list, which must not be empty.
        AlchemySpec recipe = Game.AlchemySpecManager.GetAllSpecs()[^1];
        Create(new() { SpecIndex = recipe.Key }, SampleProductOf(recipe), recipe.RewardMastery);
    }

    [Layout("UI2/Window/AlchemyRoom/WinPopUpAlchemyResult")]
    private static SceneObject Layout() => new UiWinPopUpAlchemyResult().Build();
}
