/*
 * Passes what the windows ask of a workshop on to its production manager, looking jobs up by the
 * recipe's key. Windows see jobs only as ProductionLabor, so they are cast back to TLabor here.
 */
namespace Quillmoor;

/// <summary>Hands the requests of a room's windows to its manager.</summary>
public abstract class Workshop<TLabor>(LevelType room, HeroMasteryType mastery, string picture)
    : Workshop(room, mastery, picture) where TLabor : ProductionLabor, new()
{
    protected abstract ProductionManager<TLabor> Jobs { get; }

    public override ProductionLabor? FindWork(RecipeSpec recipe) => Jobs.FindWorkBySpecID(recipe.Key);

    /// <summary>
    /// The manager's callback calls started and drops the value that comes with it.
    /// </summary>
    public override void Start(RecipeSpec recipe, List<HeroData> workers, int count, Action started) =>
        Jobs.AddWork(new() { SpecIndex = recipe.Key, Workers = workers, Count = count }, _ => started());

    /// <summary>
    /// The cast throws InvalidCastException for a job that isn't a TLabor, before the manager is
    /// asked.
    /// </summary>
    public override void Complete(ProductionLabor labor, Action completed) => Jobs.CompleteWork((TLabor)labor, completed.Invoke);

    public override void Cancel(ProductionLabor labor, Action cancelled) => Jobs.CancelWork((TLabor)labor, cancelled.Invoke);
}
