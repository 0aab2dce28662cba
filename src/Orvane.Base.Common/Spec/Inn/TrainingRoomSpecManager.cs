namespace Orvane.Base.Common.Spec;

/// <summary>What the training room offers at each of its levels.</summary>
public sealed class TrainingRoomSpecManager(ISpecLoader<TrainingRoomSpec> dataSpecLoader)
{
    private readonly Dictionary<int, TrainingRoomSpec> levels = dataSpecLoader.GetAllSpecList().ToDictionary(row => row.TrainingRoomLevel);

    /// <summary>Of all levels.</summary>
    public int MostDummies => levels.Values.Max(row => row.MaxTraineeCount);

    public TrainingRoomSpec GetSpec(int level) => levels[level];

    /// <summary>The level that brings this dummy.</summary>
    /// <param name="dummy">From 0.</param>
    public int LevelFor(int dummy) => levels.Values.Where(row => row.MaxTraineeCount > dummy).Min(row => row.TrainingRoomLevel);
}
