/*
 * Holds the counts of one period by mission type, together with its claimed list. Load turns named
 * counts into enum keys and skips unknown names; Load and Clear both end in Replace, so counts and
 * claims are swapped together.
 */
namespace Quillmoor;

/// <summary>The counters of one period, and the missions that have been claimed in it.</summary>
internal sealed class MissionTally
{
    private Dictionary<QuestSpec.MissionTypes, int> counters = [];

    public List<int> Claimed { get; private set; } = [];

    /// <summary>
    /// A type without a counter reads as 0.
    /// </summary>
    public int this[QuestSpec.MissionTypes type]
    {
        get => counters.GetValueOrDefault(type);
        set => counters[type] = value;
    }

    public void Load(Dictionary<string, int> countersByName, List<int> claimed)
    {
        Dictionary<QuestSpec.MissionTypes, int> known = [];
        foreach ((string name, int count) in countersByName)
        {
            if (Enum.TryParse(name, out QuestSpec.MissionTypes type)) known.Add(type, count);
            else LoggerQM.Error($"The counter '{name}' is left out: the game has no such mission.");
        }

        Replace(known, claimed);
    }

    /// <summary>
    /// Keeps the very collections it is given, without copying them.
    /// </summary>
    public void Replace(Dictionary<QuestSpec.MissionTypes, int> newCounters, List<int> claimed)
    {
        counters = newCounters;
        Claimed = claimed;
    }

    public void Clear() => Replace([], []);
}
