/*
 * Looks up rows by training room level; a duplicate level throws at construction, an unknown one
 * in GetSpec.
 */
namespace Orvane.Base.Common.Spec;

public sealed class TrainingRoomSpecManager(ISpecLoader<TrainingRoomSpec> dataSpecLoader)
{
    private readonly Dictionary<int, TrainingRoomSpec> levels = dataSpecLoader.GetAllSpecList().ToDictionary(row => row.TrainingRoomLevel);

    public TrainingRoomSpec GetSpec(int level) => levels[level];
}
