namespace Quillmoor;

/// <summary>
/// What the player has had of a returning event, by the ids of its offers. Each time the event begins anew, as on the server, also while the game
/// runs. So every entry keeps its moment: the client may hear of the new time only after it has noted something for it.
/// </summary>
public sealed class EventTally(LimitedEventType type)
{
    private readonly List<(int Id, UTCDateTime Time)> entries = [];

    /// <summary>One for each time.</summary>
    public List<int> Ids
    {
        get
        {
            UTCDateTime begin = CommonCalculator.EventBeginTime(Game.EventInfo, type);
            return [.. entries.Where(entry => entry.Time >= begin).Select(entry => entry.Id)];
        }
    }

    public Dictionary<int, int> Counts => Ids.CountBy(id => id).ToDictionary();

    public void Add(int id) => entries.Add((id, Game.NetworkEnvironment.DoneAt));

    /// <summary>Takes over what the server has noted of its present or next time.</summary>
    public void Load(IEnumerable<int>? ids)
    {
        entries.Clear();
        foreach (int id in ids ?? []) Add(id);
    }

    public void Load(Dictionary<int, int>? counts) => Load(counts?.SelectMany(entry => Enumerable.Repeat(entry.Key, entry.Value)));
}
