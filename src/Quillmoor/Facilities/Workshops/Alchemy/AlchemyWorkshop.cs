/*
 * Describes alchemy to the shared Workshop: texts, batch limit, recipes, job manager and the
 * window for choosing workers. The recipes narrow in steps, from all specs to the opened ones and
 * then to the listed ones, which leave out a range of IDs and are sorted by OrderIndex.
 */
namespace Quillmoor;

public sealed class AlchemyWorkshop() : Workshop<AlchemyLabor>(LevelType.Shop, HeroMasteryType.Alchemy, "potion")
{
    /// <summary>
    /// Both ends belong to the range left out: 89 and 105 are listed, 90 and 104 are not.
    /// </summary>
    private const int FirstUnlistedRecipe = 90, LastUnlistedRecipe = 104;

    public override WorkshopTexts Texts => new(
        Room: ConstString.UI_Alchemy_ShortName,
        RecipeTab: ConstString.UI_AlchemyTab_Available,
        WorkingTab: ConstString.UI_AlchemyTab_Working,
        RecipesTitle: ConstString.UI_AvailableProductList,
        Start: ConstString.UI_ToProduct_Text,
        ChooseRecipe: ConstString.UI_Alchemy_SelectItem,
        NoWork: ConstString.UI_Alchemy_NoWorking,
        Completed: ConstString.ProductComplete,
        AskToCancel: ConstString.UI_Alchemy_CancelProductMsg,
        InsufficientMastery: ConstString.UI_Alchemy_InsufficientMastery);

    /// <summary>
    /// A room level without a spec allows one batch.
    /// </summary>
    public override int MostBatches => Game.AlchemyReinforceSpecManager.Find(RoomLevel)?.MakeCount ?? 1;

    public override IEnumerable<RecipeSpec> AllRecipes => Game.AlchemySpecManager.GetAllSpecs();

    public override IEnumerable<AlchemySpec> AvailableRecipes => Game.AlchemySpecManager.AvailableSpec(onlyOpened: true);

    public override IEnumerable<RecipeSpec> ListedRecipes =>
        AvailableRecipes.Where(recipe => recipe.UniqueID is < FirstUnlistedRecipe or > LastUnlistedRecipe).OrderBy(recipe => recipe.OrderIndex);

    protected override ProductionManager<AlchemyLabor> Jobs => Game.PlayerData.AlchemyDataManager;

    /// <summary>
    /// The recipe has to be an AlchemySpec, otherwise the cast throws.
    /// </summary>
    public override void ChooseWorkers(RecipeSpec recipe, IEnumerable<HeroData>? workers = null) =>
        UiWinPopUpSelectAlchemyWorker.Create((AlchemySpec)recipe, workers);
}
