namespace Quillmoor;

/// <summary>The counters of one period, and the missions that have been claimed in it.</summary>
internal sealed class MissionTally
{
    private Dictionary<QuestSpec.MissionTypes, int> counters = [];

    public List<int> Claimed { get; private set; } = [];

    public int this[QuestSpec.MissionTypes type]
    {
        get => counters.GetValueOrDefault(type);
        set => counters[type] = value;
    }

    public void Load(Dictionary<string, int> countersByName, List<int> claimed) =>
        Replace(countersByName.ToDictionary(pair => Enum.Parse<QuestSpec.MissionTypes>(pair.Key), pair => pair.Value), claimed);

    public void Replace(Dictionary<QuestSpec.MissionTypes, int> newCounters, List<int> claimed)
    {
        counters = newCounters;
        Claimed = claimed;
    }

    public void Clear() => Replace([], []);
}
