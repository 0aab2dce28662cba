/*
 * Describes the restaurant to the shared workshop pages and pop-ups: its texts, recipes, batch
 * limit and job manager. They read all this through Workshop, so they need not know which room
 * they serve.
 */
namespace Quillmoor;

public sealed class RestaurantWorkshop() : Workshop<RestaurantLabor>(LevelType.Restaurant, HeroMasteryType.Cook, "chefhat")
{
    public override WorkshopTexts Texts => new(
        Room: ConstString.UI_MainTitle_Restaurant,
        RecipeTab: ConstString.UI_RestaurantTab_Available,
        WorkingTab: ConstString.UI_RestaurantTab_Working,
        RecipesTitle: ConstString.UI_AvailableCookList,
        Start: ConstString.UI_ToCook_Text,
        ChooseRecipe: ConstString.UI_Restaurant_SelectItem,
        NoWork: ConstString.UI_Restaurant_NoWorking,
        Completed: ConstString.UI_CompletedCook,
        AskToCancel: ConstString.UI_Restaurant_CancelCookMsg,
        InsufficientMastery: ConstString.UI_Restaurant_InsufficientCookMastery);

    /// <summary>
    /// Looks up the row for the room's level; a level without a row allows 1 batch.
    /// </summary>
    public override int MostBatches => Game.RestaurantReinforceSpecManager.Find(RoomLevel)?.MakeCount ?? 1;

    public override IEnumerable<RecipeSpec> AllRecipes => Game.RestaurantSpecManager.GetAllSpecs();

    /// <summary>
    /// Worked out on each read with the current time, so a recipe may be gone by the next read. The
    /// retry button of the result pop-up relies on this.
    /// </summary>
    public override IEnumerable<RecipeSpec> AvailableRecipes =>
        Game.RestaurantSpecManager.AvailableSpec(Game.EventInfo, onlyOpened: true, TimeManager.Now);

    public override IEnumerable<RecipeSpec> ListedRecipes => AvailableRecipes.OrderByDescending(recipe => recipe.Key);

    protected override ProductionManager<RestaurantLabor> Jobs => Game.PlayerData.RestaurantDataManager;

    /// <summary>
    /// The cast throws for another room's recipe, so pass only restaurant recipes.
    /// </summary>
    public override void ChooseWorkers(RecipeSpec recipe, IEnumerable<HeroData>? workers = null) =>
        UiWinPopUpSelectCookWorker.Create((RestaurantSpec)recipe, workers);
}
