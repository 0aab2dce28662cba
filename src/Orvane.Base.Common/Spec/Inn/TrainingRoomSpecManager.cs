namespace Orvane.Base.Common.Spec;

/// <summary>What the training room offers at each of its levels.</summary>
public sealed class TrainingRoomSpecManager(ISpecLoader<TrainingRoomSpec> dataSpecLoader)
{
    private readonly Dictionary<int, TrainingRoomSpec> levels = dataSpecLoader.GetAllSpecList().ToDictionary(row => row.TrainingRoomLevel);

    public TrainingRoomSpec GetSpec(int level) => levels[level];
}
