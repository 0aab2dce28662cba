namespace Quillmoor;

/// <summary>A job that makes batches of a recipe.</summary>
public abstract class ProductionLabor : FacilityLabor
{
    public int SpecIndex { get; init; }

    public int Count { get; init; }

    /// <summary>Null when the table has no such row; such a job is never listed.</summary>
    public abstract RecipeSpec? Spec { get; }

    protected override int PricedSeconds => Spec!.RunningTime;
}
