namespace Quillmoor;

/// <summary>All in which the windows of the restaurant and of the alchemy room differ. It keeps no state.</summary>
public abstract class Workshop(LevelType room, HeroMasteryType mastery, string picture)
{
    public static readonly Workshop Restaurant = new RestaurantWorkshop(), AlchemyRoom = new AlchemyWorkshop();

    public LevelType Room => room;

    public HeroMasteryType Mastery => mastery;

    /// <summary>Stands for the craft.</summary>
    public string Picture => picture;

    public int RoomLevel => Game.PlayerData.LevelManager.FindLevel(room)?.Level ?? 0;

    public abstract WorkshopTexts Texts { get; }

    public abstract int MostBatches { get; }

    /// <summary>The whole table.</summary>
    public abstract IEnumerable<RecipeSpec> AllRecipes { get; }

    /// <summary>What is offered at this time, whatever the room's level.</summary>
    public abstract IEnumerable<RecipeSpec> AvailableRecipes { get; }

    /// <summary>Those of them that the grid shows, in its order.</summary>
    public abstract IEnumerable<RecipeSpec> ListedRecipes { get; }

    public abstract ProductionLabor? FindWork(RecipeSpec recipe);

    /// <param name="workers">Those who are proposed.</param>
    public abstract void ChooseWorkers(RecipeSpec recipe, IEnumerable<HeroData>? workers = null);

    public abstract void Start(RecipeSpec recipe, List<HeroData> workers, int count, Action started);

    public abstract void Complete(ProductionLabor labor, Action completed);

    public abstract void Cancel(ProductionLabor labor, Action cancelled);
}
